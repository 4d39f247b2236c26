import { backdrop } from '../../../../art/backdrops';
import { darker, LAMPLIGHT, lighter, underLight } from '../../../../art/colour';
import { pictures } from '../../../../art/drawing';
import { halo } from '../../../../art/furniture';
import {
  at,
  awning,
  crate,
  inked,
  lantern,
  litWindows,
  rod,
  scatter,
  shadow,
  slab,
  spot,
} from '../../../../art/map';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

const SNOW = '#dfe6fa';
const PAVING = '#5c6490';
const CLOTH = '#c2453f';
/** Where the shops stand. */
const KERB = 610;

const sky = [
  box(0, 0, 1000, KERB, 0, '#1f2a5c'),
  shape('M0 200q250-30 500 0t500 0V600H0Z', '#293872'),
  repeat(26, (i) =>
    disc(scatter(i, 1) * 1000, 110 + scatter(i, 2) * 110, 1.4 + (i % 2), '#fdf2c4'),
  ),
  repeat(9, (i) => {
    const [x, y] = [i * 116 - 10, 205 + scatter(i, 3) * 50];
    return (
      box(x, y, 92, 200, 3, '#34427e') + faint(0.5, litWindows(x + 12, y + 14, 4, 5, 18, i + 1))
    );
  }),
];

/** A shop that is still open, 220 units wide, under a roof with snow on it. */
function shop(x: number, top: number, wall: string, colour: string, sign: string): string {
  const ware = (i: number) =>
    box(x + 30 + i * 24, 512 - (i % 2) * 8, 16, 22 + (i % 2) * 8, 5, i % 3 ? '#e8a05c' : colour);
  return [
    slab(x, top, 220, KERB - top, wall),
    inked(`M${x - 10} ${top + 14}l20-40h200l20 40Z`, '#3c4470'),
    shape(`M${x + 8} ${top - 30}h204l10 22${repeat(4, () => 'q-28 16-56 0')}Z`, SNOW),
    slab(x + 34, top + 26, 152, 54, darker(colour, 0.25), 8),
    label(sign, x + 110, top + 66, 36, '#fff0c0'),
    slab(x + 20, 440, 112, 96, '#d8a868', 4) + repeat(4, ware),
    slab(x + 146, 440, 56, KERB - 440, '#c08c58', 4),
    underLight('#b8b0d0', awning(x + 8, 410, 204, 38, colour)),
    stroke(`M${x + 174} 448V${KERB}M${x + 166} 524v22M${x + 182} 524v22`, '#9a6438', 3),
    shape(`M${x + 146} ${KERB}h56l26 56h-108Z`, '#ffe08c22'),
  ].join('');
}

const shops = [
  shop(-50, 310, '#5a5488', '#4c9a78', '五金店'),
  shop(170, 296, '#74587c', '#d8584c', '烤红薯'),
  shop(610, 300, '#6c5a80', '#d88a3c', '热馄饨'),
  shop(390, 280, '#546490', '#4c8ac8', '理发馆'),
  shop(830, 314, '#546490', '#b85c9c', '糖葫芦'),
];

/** Lanterns on a wire across the street. */
const lanterns =
  stroke('M0 140Q500 290 1000 140', '#141a3c', 3) +
  repeat(9, (i) => {
    const share = (i + 1) / 10;
    const y = 164 + 300 * share * (1 - share);
    return halo(share * 1000, y, 38, 0.09) + lantern(share * 1000, y, 2.1);
  });

const paving = [
  box(0, KERB, 1000, 730, 0, PAVING),
  oval(500, 930, 560, 290, '#76719a') +
    oval(490, 930, 450, 235, '#9a86a0') +
    oval(480, 920, 370, 185, '#bc9ca0'),
  faint(
    0.2,
    stroke(
      repeat(9, (row) => {
        const [y, next] = [row, row + 1].map((n) => KERB + 30 * n + 6 * n * n) as [number, number];
        const pitch = 90 + row * 12;
        return `M0 ${y}H1000${repeat(12, (i) => `M${(i + (row % 2) / 2) * pitch} ${y}V${next}`)}`;
      }),
      '#2a2c58',
      3,
    ),
  ),
];

const drifts = repeat(5, (i) =>
  shape(`M${i * 220 - 80} ${KERB + 8}q30-30 70-18q40-10 76 18Z`, SNOW),
);

/** A brick holds down each corner. */
const brick = (x: number, y: number) =>
  slab(x, y, 50, 24, '#8c8498', 4) + box(x + 4, y + 3, 42, 7, 3, SNOW);

const cloth = [
  shape('M196 822H806L852 1172Q500 1186 150 1172Z', '#2a1c3040'),
  inked('M200 808Q500 816 800 808L846 1162Q500 1174 154 1162Z', '#f4dcb0'),
  shape('M208 818Q500 826 792 818L833 1153Q500 1164 167 1153Z', CLOTH),
  faint(
    0.1,
    stroke(
      repeat(13, (i) => `M${230 + i * 45} 832L${194 + i * 51} 1146`) +
        repeat(7, (i) => `M${212 - i * 5.5} ${846 + i * 48}H${788 + i * 5.5}`),
      lighter(CLOTH, 0.8),
      14,
    ),
  ),
  brick(178, 796) + brick(772, 796) + brick(140, 1140) + brick(810, 1140),
];

/** What only wide screens show. */
const baggage = [
  shadow(84, 960, 84, 14) + crate(20, 864, 120) + crate(36, 792, 90, '#c88a58'),
  shadow(920, 1040, 70, 12) + crate(866, 956, 106),
  rod('M150 812V470q0-30 40-30', '#b89a58', 8),
  halo(190, 462, 60, 0.14) + spot(190, 462, 14, LAMPLIGHT),
];

export default pictures({
  street: backdrop(
    ...sky,
    ...paving,
    ...shops,
    drifts,
    lanterns,
    at(0, 40, 1, ...cloth),
    ...baggage,
  ),
});
