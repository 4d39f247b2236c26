/*
 * Draws the movable and changing things of the flat, mostly in pairs of before and after: bed,
 * lock, toilet, wall, curtain, air conditioner, television. The scene places the first of a pair
 * and the level redraws that node with the other, so both are centred on the same origin and
 * mostly share one frame size. Parts common to a pair are built once above the export. Arguments
 * are painted in order, later ones on top.
 */
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { AIR_CONDITIONER } from '../../../../../art/furniture/air-conditioner';
import { safe } from '../../../../../art/furniture/safe';
import { at, inked, rod, scatter, shadow, slab, spot } from '../../../../../art/map';
import { endingBanner } from '../../../../../art/notices';
import { moved } from '../../../../../art/people/part';
import {
  box,
  disc,
  faint,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';
import { BRICK, CHINA, DARK, RED, WATER, WOOD } from './colours';

/**
 * Half a bed, running right from the join at x = 0. The board is painted last, so it covers the
 * ends of frame and bedding. Its top is at -end and its height is end + 84, so the feet reach y =
 * 84 whatever the height: 86 gives a board of 170, 46 one of 130.
 */
const bedHalf = (end: number, ...bedding: string[]) =>
  slab(0, 20, 170, 26, WOOD, 3) +
  slab(0, -26, 166, 48, '#f0e8d0', 8) +
  bedding.join('') +
  slab(160, -end, 20, end + 84, WOOD, 8);
const quilt =
  slab(0, -38, 150, 66, '#e87888', 8) +
  repeat(6, (i) => disc(18 + i * 23, i % 2 ? 8 : -18, 9, '#ffe8a0'));
/**
 * Drawn like the foot end and then flipped, so the pillow at 84 to 156 lands at -156 to -84. As
 * both halves keep the join at the origin, 床破损 can turn them by 15 and -15 degrees: the outer ends
 * lift by about 41 and the middle sags.
 */
const headEnd = moved(
  'scale(-1 1)',
  bedHalf(
    86,
    slab(84, -54, 72, 34, '#a8c8e8', 15),
    at(0, 0, 1, slab(0, -38, 70, 66, '#f8b8c0', 8)),
  ),
);
const footEnd = bedHalf(46, quilt);

/**
 * Runs round the origin, because the hole is this same path at 0.9 scale: the lowest point moves
 * from 88 to about 79 and leaves a rim of brick.
 */
const JAGGED =
  'M-20-84L10-62L52-80L58-40L88-16L64 18L76 62L28 60L0 88L-26 58L-72 66L-62 22L-90-12L-56-36L-58-70Z';
/**
 * Each of the five cracks starts on a corner of JAGGED. They are painted first, so the brick hides
 * where they begin.
 */
const brokenWall =
  stroke('M52-80L76-104L98-100M-90-12L-104-50M76 62L102 84M-58-70L-84-100M-72 66L-96 94', DARK, 5) +
  inked(JAGGED, BRICK);
/**
 * Has the 216 by 216 frame of both crack pictures, so the wall stays put through its four states.
 */
const hole = (...inside: string[]) =>
  centred(216, 216, brokenWall, at(0, 0, 0.9, shape(JAGGED, DARK)), ...inside);
const vase = thingAt('amphora', -46, -50, 92);

/**
 * The level is a height in drawing units, not the reading. The red column stands on y = 36 and
 * grows upwards: 30 puts its top at 6, 70 at -34. The tube is 110 high, so the 112 used for the
 * last picture runs past its top, and a level above 110 also gets the burst.
 */
const thermometer = (level: number, reading: string) =>
  centred(
    76,
    190,
    slab(-30, -84, 60, 172, '#fff8e0', 10),
    box(-7, -74, 14, 110, 7, '#d0d8e0') +
      box(-7, 36 - level, 14, level, 7, RED) +
      disc(0, 34, 14, RED),
    stroke(
      repeat(5, (i) => `M13 ${-64 + i * 19}h9`),
      DARK,
      2,
    ),
    label(reading, 0, 78, 29, RED),
    level > 110
      ? inked(
          'M0-56L-14-66L-34-60L-24-76L-32-92L-10-84L0-94L10-84L32-92L24-76L34-60L14-66Z',
          '#ff7838',
        )
      : '',
  );

/**
 * Left half only; mirrored adds the right. For 窗帘开 it is squeezed to .26, so 128 units become
 * about 33, and moved out by 100 to hang at the side of the window.
 */
const curtain =
  inked('M-128-108H0V112Q-32 100-64 112T-128 112Z', '#5880b0') +
  stroke('M-96-104V104M-62-104V108M-30-104V104', '#406498', 6) +
  slab(-84, 20, 40, 40, '#e8c878', 3);
const cooler = (...shown: string[]) =>
  centred(240, 170, at(-118, -80, 0.84, AIR_CONDITIONER), ...shown);
/**
 * What is passed in comes last and so lies over the dark screen, which spans -72 to 50. That is
 * why the caption of 电视开 is centred on -11.
 */
const telly = (...shown: string[]) =>
  centred(
    180,
    190,
    rod('M-36-88L0-46L44-84', '#a8b0c0', 4),
    slab(-84, -46, 168, 132, '#c85840', 14),
    slab(-72, -34, 122, 106, '#384850', 14),
    spot(67, -14, 8, CHINA) + spot(67, 14, 8, CHINA),
    ...shown,
  );
/**
 * Separate from the foot, since the broken toilet tilts the cistern but leaves the foot upright.
 */
const cistern = slab(-46, -86, 92, 78, CHINA, 8) + slab(-50, -92, 100, 16, CHINA, 6);
const toiletFoot = shadow(0, 90, 50, 8) + inked('M-26 40H26L34 88H-34Z', CHINA);
const lockBody = slab(-24, -8, 48, 42, '#f0c040', 7) + stroke('M0 6V20', DARK, 7);

/**
 * The keys are the names by which the scene puts these pictures, and players in the tests find the
 * nodes by them. reSpr is a mere 8 by 8, because the scene stretches it over the whole room; its
 * colour has an alpha of 90 hex, about 56 per cent, so the room shows through even at full
 * opacity.
 */
export default pictures({
  床完整: centred(
    370,
    190,
    headEnd,
    footEnd,
    slab(-30, 44, 60, 20, BRICK) + slab(-24, 64, 60, 20, BRICK),
  ),
  床破损: centred(
    400,
    200,
    moved('translate(-14 44) rotate(15)', headEnd) + moved('translate(14 44) rotate(-15)', footEnd),
    rod('M0 50l-14-10l26-10l-26-10l26-10l-26-10l20-12', '#c8ccd4', 4),
  ),
  红布: centred(
    210,
    264,
    inked(
      'M-46-126H46Q60-84 90-76Q102 0 100 122Q66 106 34 122T-34 122T-100 122Q-102 0-90-76Q-60-84-46-126Z',
      RED,
    ),
    stroke('M-40-100Q-60 0-62 110M40-100Q60 0 64 110', '#a82828', 6),
    slab(-22, -70, 44, 104, '#f8d860') + label('勿', 0, -28, 34, RED) + label('掀', 0, 14, 34, RED),
  ),
  chuziNode: thing('hammer', { size: 104 }),
  柜子关: centred(
    176,
    270,
    mirrored(
      0,
      slab(-84, -131, 84, 262, '#c89058', 3) +
        slab(-70, -116, 54, 90, WOOD, 4) +
        slab(-70, 40, 54, 76, WOOD, 4),
    ),
  ),
  锁完好: centred(84, 84, rod('M-14-6V-20a14 14 0 0 1 28 0V-6', '#c8ccd4', 7), lockBody),
  锁破损: centred(
    84,
    84,
    moved('rotate(35)', rod('M14-6V-22a12 12 0 0 1 22-4', '#c8ccd4', 7), lockBody),
  ),
  虫子: centred(
    160,
    240,
    repeat(6, (i) =>
      place(
        thing('cockroach', { size: 76, turn: scatter(i, 2) * 360 }),
        -80 + (i % 2) * 62 + scatter(i, 5) * 22,
        -120 + i * 32,
      ),
    ),
  ),
  马桶: centred(
    140,
    200,
    cistern,
    toiletFoot,
    inked('M-54 0H54Q50 58 0 58T-54 0Z', CHINA),
    oval(0, 0, 57, 19, '#d888a0') + oval(0, 0, 38, 10, WATER),
  ),
  碎马桶: centred(
    160,
    200,
    oval(0, 84, 78, 15, WATER),
    moved('rotate(-12)', cistern, stroke('M10-76L-6-54L12-40L0-10', DARK, 4)),
    toiletFoot + inked('M-50 14L-30 30L-16 6L4 34L24 12L44 28Q30 58 0 58T-50 14Z', CHINA),
    inked('M-72 88L-60 58L-42 86ZM40 90L54 60L74 84Z', CHINA),
  ),
  小裂缝: centred(
    216,
    216,
    inked('M-34-44L6-52L30-10L12 40L-10 8Z', '#c0a878'),
    stroke('M-10-80L4-48L-12-18L12 10L-2 40L14 72M-12-18L-42-6M12 10L44 0', DARK, 5),
  ),
  大裂缝: centred(
    216,
    216,
    brokenWall,
    stroke(
      'M-54-40H56M-76-10H80M-58 20H62M-64 50H68M-24-68V-40M30-40V-10M-36-10V20M34 20V50',
      '#e8c8a8',
      4,
    ),
    shape('M-14-106L16-56L0-24L30 14L8 46L18 106L-14 50L0 16L-30-22L-10-56Z', DARK),
  ),
  保险柜: hole(at(-66, -58, 0.7, place(safe(false), 0, 0))),
  保险柜开: hole(at(-66, -58, 0.7, place(safe(true), 0, 0)), vase),
  古董: centred(100, 100, vase),
  塞子: centred(
    70,
    80,
    rod('M0-2a13 13 0 1 1 .1 0', '#f0c040', 5),
    inked('M-26 0H26L18 28H-18Z', RED),
  ),
  喷泉: centred(
    200,
    260,
    oval(0, 112, 96, 15, WATER),
    mirrored(
      0,
      rod('M0-14Q4-124 44-110T84 0', WATER, 9) + disc(86, 28, 7, WATER) + disc(88, 62, 6, WATER),
    ),
    rod('M0-14V-118', WATER, 14),
  ),
  温度20: thermometer(30, '20'),
  温度50: thermometer(70, '50'),
  温度100: thermometer(112, '100'),
  窗帘: centred(
    270,
    240,
    mirrored(0, curtain),
    rod('M-130-110H130', WOOD, 8),
    stroke('M0-100V104', '#ffe050', 5),
  ),
  窗帘开: centred(
    280,
    240,
    mirrored(0, moved('translate(-100 0) scale(.26 1)', curtain)),
    rod('M-130-110H130', WOOD, 8),
  ),
  空调: cooler(),
  空调开: cooler(
    label('热', 78, -38, 26, '#ff7838'),
    repeat(5, (i) => rod(`M${-84 + i * 42} 4q-14 18 0 34t0 34`, '#ff6030', 7)),
  ),
  电视: telly(faint(0.3, stroke('M-50 10L-20-18M-44 34L6-14', '#fff', 6))),
  电视开: telly(
    box(-68, -30, 114, 98, 12, '#d8dce0'),
    repeat(70, (i) => box(-64 + scatter(i, 1) * 96, -26 + scatter(i, 2) * 86, 10, 4, 0, '#889098')),
    label('无信号', -11, 31, 34, RED),
  ),
  老鼠: thing('rat', { size: 130, flip: true }),
  reSpr: combine(8, 8, box(0, 0, 8, 8, 0, '#ff502090')),
  banner: endingBanner('一百万成交'),
});
