import { pictures } from '../../../art/drawing';
import { bodyOnFloor, onFloor, soft, surface } from '../../../art/furniture/carpentry';
import { box, disc, repeat, shape, stroke } from '../../../art/shapes';
import { BASE, DEEP, LIGHT, SHADE } from '../../../art/tones';

/** A quilt in tones, as it lies on a bed that stands on the floor. */
const quilt = (outline: string, ...details: string[]) =>
  bodyOnFloor(
    400,
    170,
    `<g transform="translate(0 5)">${soft(outline, DEEP, 2)}</g>`,
    soft(outline, BASE, 2),
    ...details,
  );
const dots = (x: number, y: number, count: number, gap = 24) =>
  repeat(count, (i) => disc(x + i * 22, y + (i % 2) * gap, 5, LIGHT));
const fold = (y: number) =>
  box(40, y, 136, 30, 14, DEEP) +
  box(40, y, 136, 26, 13, BASE) +
  stroke(`M54 ${y + 14}h96`, SHADE, 3);

export default pictures({
  mattress: onFloor(
    400,
    170,
    surface(376, -62, 40, '#fffaf0'),
    box(-190, -64, 380, 28, 10, '#e2d3c0'),
    box(-190, -66, 380, 23, 10, '#f4ead9'),
    soft(
      'M-182 -66Q-190 -96 -172 -120Q-122 -128 -80 -116Q-68 -90 -78 -64Q-130 -56 -182 -66Z',
      '#dccbb8',
    ),
    soft(
      'M-182 -72Q-190 -98 -172 -122Q-122 -130 -80 -118Q-70 -94 -79 -71Q-130 -63 -182 -72Z',
      '#ffffff',
    ),
    stroke('M-148 -98q20 8 40 0', '#ece2d4', 3),
  ),
  spread: quilt(
    'M-66 -104H160Q176 -102 186 -70V-36Q60 -28 -76 -36V-68Z',
    shape('M-76 -66H186V-36Q60 -28 -76 -36Z', SHADE),
    dots(-10, -94, 9, 17),
    soft('M-66 -105h32l-8 38V-34h-34V-68Z', LIGHT, 3),
  ),
  rumpled: quilt(
    'M-70 -72Q-64 -116 -16 -106Q14 -146 62 -116Q110 -134 136 -102Q182 -100 184 -62Q188 -30 150 -38Q120 -18 84 -28Q50 -44 10 -34Q-30 -26 -40 -50Q-74 -48 -70 -72Z',
    stroke(
      'M-16 -104q22 14 12 44M62 -114q-22 20 -4 48M136 -100q-20 16 -16 58M84 -32q4 -18 -6 -28',
      SHADE,
      6,
    ),
    soft('M-70 -72Q-64 -116 -16 -106Q-44 -86 -40 -50Q-74 -48 -70 -72Z', LIGHT, 2),
    dots(24, -98, 1) + dots(92, -100, 1) + dots(150, -70, 1) + dots(26, -56, 1) + dots(100, -52, 1),
  ),
  folded: bodyOnFloor(400, 170, fold(-96), fold(-120), box(42, -134, 132, 22, 11, LIGHT)),
  covering: quilt(
    'M-50 -140Q-10 -158 36 -148Q90 -164 130 -148Q182 -150 186 -80V-36Q60 -28 -60 -36Q-70 -90 -50 -140Z',
    shape('M-62 -58Q60 -46 186 -60V-36Q60 -28 -60 -36Z', SHADE),
    dots(6, -112, 8),
    soft('M-50 -140Q-34 -147 -18 -150Q-38 -90 -28 -33L-60 -35Q-70 -90 -50 -140Z', LIGHT, 3),
  ),
});
