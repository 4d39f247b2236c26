/*
 * Draws what stands still in the house and the larger pieces of the stall. The backdrop is put
 * together from upstairs, eaves and shop, on a width of 1000 units; counter, jar, bowl, oil and
 * sign are pictures of their own, so that the scene can layer, hide or add them. Within a drawing,
 * later shapes cover earlier ones. Shelf, basket, nail and hooks are painted into the backdrop,
 * while the things on them are nodes placed by the scene, so both places must change together.
 */
import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { at, awning, inked, lantern, rod, shadow, slab, spot } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { moved, round, solid } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const TIMBER = '#6c3c2c';
const BAMBOO = '#d8b060';
const CHINA_BLUE = '#2c54a0';

/**
 * 25 tiles, 40 apart, span the full 1000. Each is 32 wide with its round end at its middle: the
 * first covers x 4 to 36, with the end at 20.
 */
const eaves =
  box(0, 0, 1000, 130, 0, '#38406c') +
  repeat(
    25,
    (i) => slab(i * 40 + 4, -10, 32, 128, '#505c8c', 14) + spot(i * 40 + 20, 122, 15, '#6874a4'),
  );

/** The evening town, behind the curtain. */
const view =
  slab(384, 186, 196, 140, TIMBER) +
  box(394, 196, 176, 120, 0, '#303c7c') +
  disc(530, 228, 18, '#fff0b0') +
  shape('M394 316V276h30v-24h34v36h26v-16h40v20h46v24Z', '#1c2450') +
  stroke('M482 196V316', TIMBER, 6);

/**
 * The window spans x 384 to 580 and y 186 to 326. The scene hangs the curtain at 482, 254, close
 * to its middle, so it is covered until the curtain is dragged away. The box marked as fragile has
 * its top at 462, right where the television stands.
 */
const upstairs = [
  box(0, 110, 1000, 400, 0, '#f8dca4'),
  faint(0.5, oval(600, 330, 190, 170, '#fff4cc')),
  repeat(3, (i) => box(0, 420 + i * 28, 1000, 26, 0, '#dcb078')),
  [150, 820].map((x) => slab(x, 110, 30, 460, TIMBER)).join(''),
  box(0, 130, 1000, 26, 0, TIMBER),
  box(0, 500, 1000, 80, 0, '#a86840') + stroke('M0 502H1000M0 524H1000M0 550H1000', '#8c5030', 3),
  view + rod('M372 180H592', BAMBOO, 8),
  plaque('厕所', 282, 152, 25, '#4c84a0'),
  stroke('M614 156V236', '#4a2c24', 3) + spot(614, 262, 11, '#fff8c4'),
  inked('M590 258Q614 216 638 258Z', '#48906c'),
  rod('M604 516l-4 38M654 516l4 38M603 538h52', BAMBOO, 7) + slab(592, 510, 74, 11, BAMBOO, 5),
  shadow(482, 508, 72, 7) +
    slab(418, 462, 128, 46, '#d8a468') +
    label('易碎', 482, 495, 26, '#a06838'),
].join('');

/**
 * Sixteen chillies hang 13 apart, from 680 down to 875, tilted left and right in turn.
 */
const chillies = (x: number) =>
  stroke(`M${x} 660V900`, '#c8a060', 3) +
  repeat(16, (i) =>
    moved(
      `translate(${x} ${680 + i * 13}) rotate(${i % 2 ? 34 : -34})`,
      inked('M-6 0H6Q8 22 0 36Q-6 20-6 0Z', '#e03828'),
    ),
  );

/**
 * Odd rows of bricks shift by 45, half a brick. The awning, 520 wide at double size from x -20,
 * overhangs both edges by 20, and the beam with the shop's name comes last to cover its upper
 * edge.
 */
const shop = [
  box(0, 580, 1000, 754, 0, '#245450'),
  stroke(
    repeat(
      11,
      (row) =>
        `M0 ${660 + row * 40}H1000${repeat(12, (i) => `M${i * 90 + (row % 2) * 45} ${660 + row * 40}v40`)}`,
    ),
    '#1c4442',
    3,
  ),
  faint(0.2, disc(530, 860, 250, '#ffd878'), oval(530, 860, 330, 300, '#ffd87880')),
  faint(0.25, disc(530, 850, 170, '#ffd878')),
  chillies(130) + chillies(870) + lantern(50, 740, 5) + lantern(950, 740, 5),
  rod('M226 800v30l30-30M350 800v30l-30-30', TIMBER, 6) + slab(200, 790, 176, 14, BAMBOO, 4),
  spot(404, 700, 5, BAMBOO),
  // The hen's basket.
  solid(
    'M204 946H376L364 1070H216Z',
    BAMBOO,
    5,
    stroke(
      repeat(9, (i) => `M${130 + i * 30} 946l110 124M${240 + i * 30} 946l-110 124`),
      '#a87c38',
      3,
    ),
  ),
  solid(round(290, 944, 92, 15), '#f0d078', 0, oval(290, 944, 74, 8, '#c09848')),
  rod('M690 1070V700M690 742l-28-22M690 742l28-22', '#c08850', 9) + spot(690, 696, 9, '#c08850'),
  at(-20, 606, 2, awning(0, 0, 520, 24, '#dc3c30')),
  slab(-4, 572, 1008, 42, TIMBER) + label('幺妹钵钵鸡 · 食材全是自家的', 500, 604, 30, '#ffe08c'),
].join('');

/**
 * The keys are how the scene and the cover ask for a picture. On the bowl, five dots 1.26 radians
 * apart close a full circle and make a flower. The bowl's rim lies 54 above its middle, so the
 * scene sets the oil 54 higher than the bowl: 1096 against 1150. Specks in the oil advance 12 at a
 * time while `(i * 7) % 5` steps through 0, 2, 4, 1, 3, which scatters them over five heights
 * without chance; one in four is green.
 */
export default pictures({
  house: backdrop(upstairs, eaves, shop),
  counter: combine(
    1000,
    290,
    slab(-4, 2, 1008, 190, '#d89c5c'),
    stroke('M0 40H1000M0 86H1000M0 138H1000', '#bc8044', 3),
    slab(-4, 186, 1008, 110, '#b82c28') + box(0, 188, 1000, 14, 0, '#8c2020'),
    repeat(20, (i) => stroke(`M${i * 50 + 10} 276v-22h30v14h-16`, '#f0b848', 4)),
  ),
  jar: centred(
    110,
    110,
    solid('M-26-46H26V-32Q52-22 48 14L36 52H-36L-48 14Q-52-22-26-32Z', '#8c5434', 7),
    slab(-34, -52, 68, 12, '#a86c44', 6),
    inked('M0-24L26 2L0 28L-26 2Z', '#dc3c30') + label('泡', 0, 11, 26, '#fff3da'),
  ),
  钵: centred(
    380,
    190,
    shadow(0, 80, 140, 12),
    solid('M-70 60H70L76 84H-76Z', CHINA_BLUE, 0),
    solid(
      'M-184-54Q-174 66-70 72H70Q174 66 184-54Z',
      '#f4f8fc',
      12,
      stroke('M-184-34Q0 24 184-34', CHINA_BLUE, 5),
      [-128, 128]
        .map((x) =>
          repeat(5, (i) =>
            disc(x + Math.sin(i * 1.26) * 11, 12 - Math.cos(i * 1.26) * 11, 7, '#5c84c8'),
          ),
        )
        .join(''),
    ),
    solid(round(0, -54, 184, 36), CHINA_BLUE, 0) + oval(0, -54, 173, 29, '#c4d4e8'),
    oval(0, -44, 140, 18, '#e4ecf8'),
    label('钵钵鸡', 0, 50, 48, CHINA_BLUE),
  ),
  红油: centred(
    350,
    60,
    oval(0, 0, 172, 28, '#d8301c') + oval(-10, -3, 140, 18, '#ec5420'),
    repeat(24, (i) =>
      oval(-138 + i * 12, ((i * 7) % 5) * 7 - 14, 4, 2, i % 4 ? '#fff0c4' : '#68b848'),
    ),
  ),
  招牌: combine(460, 100, plaque('开张！一元一串', 230, 4, 56, '#c82c30')),
});
