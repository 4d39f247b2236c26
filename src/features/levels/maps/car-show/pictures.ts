/*
 * Draws the backgrounds, cards, badges, portraits and small props of the car show. Small helpers
 * return strings of shapes, which combine, centred or backdrop turn into pictures; within a
 * drawing, later shapes cover earlier ones. Several positions are repeated in the scene and the
 * level, such as the ice cream wall at 150,270 and the end of the chart's red line, so they have
 * to move together.
 */
import { backdrop } from '../../../../../art/backdrops';
import type { Colour } from '../../../../../art/colour';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { at, bunting, crate, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { endingBanner, note } from '../../../../../art/notices';
import { chest } from '../../../../../art/people/part';
import { portrait } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { REPORTER, SALESWOMAN, WOMAN_IN_RED } from './cast';

const BLUE = '#3878c8';
/**
 * Marks everything about the temporary worker: the second card, its badge and the peeling corner
 * that hints at it on the blue card.
 */
const ORANGE = '#e87828';
const STEEL = '#586078';

/**
 * The point x,y is the middle of the wafer's rim, not of the whole. The scoop reaches 27 above it
 * and the tip 40 below.
 */
const cone = (x: number, y: number, colour: Colour) =>
  inked(`M${x - 15} ${y}h30l-15 40Z`, '#e8b060') + spot(x, y - 8, 19, colour);
/**
 * The shelves run through all four; the small iceCreams picture takes the first three.
 */
const FLAVOURS = ['#f8a0c0', '#fff6d8', '#98e0b8', '#a87050'];
/**
 * Three rows of seven. Cone 8 is in column 1 of row 1, at 92,132. The shelves are painted last and
 * hide the cone tips: row 0 ends at 84 and its shelf covers 80 to 90.
 */
const iceCreams = combine(
  400,
  280,
  slab(2, 2, 396, 276, '#d8f4fc', 8),
  repeat(21, (i) =>
    cone(38 + (i % 7) * 54, 44 + Math.floor(i / 7) * 88, FLAVOURS[i % 4] as Colour),
  ),
  repeat(3, (i) => slab(6, 80 + i * 88, 388, 10, '#98b8d0')),
);

/** Half of the curtain; the right one is its mirror image. */
const curtain = combine(
  204,
  290,
  inked('M2 2H202V230Q196 270 160 286H2Z', '#9848a8'),
  stroke(
    repeat(4, (i) => `M${34 + i * 40} 8V274`),
    '#783488',
    6,
  ),
);

/**
 * Both cards share this layout, so one can lie exactly over the other. The mood comes after the
 * spread and replaces the saleswoman's own.
 */
const card = (title: string, colour: Colour, mood: 'smug' | 'crying', remark: string) =>
  combine(
    270,
    340,
    slab(4, 4, 262, 332, '#fff', 16) + slab(4, 4, 262, 76, colour, 16),
    label(title, 135, 60, 50, '#fff'),
    place(portrait({ ...SALESWOMAN, mood }), 50, 86, { width: 170 }),
    label(remark, 135, 312, 34, '#383444'),
  );
/**
 * The strap, plate and header are the same for both badges; only the letter and colour tell them
 * apart.
 */
const badge = (letter: string, colour: Colour) =>
  chest(
    stroke('M-10-102L6-88L20-102', '#f8d048', 4),
    slab(-18, -92, 48, 48, '#fff', 5),
    slab(-18, -92, 48, 12, colour, 5),
    label(letter, 6, -51, 30, colour),
  );

/** Visitors from behind, at the barrier; every third holds up a phone. */
const crowd = repeat(15, (i) => {
  // Four coats against three hair colours repeat only after 12 people, so neighbours differ.
  const coat = ['#7888c0', '#a888b8', '#68a0b0', '#b89898'][i % 4] as Colour;
  const hair = ['#484058', '#70504c', '#50506c'][i % 3] as Colour;
  // Made for everyone because the sleeve needs the coat's colour, but drawn only for numbers 0, 3,
  // 6, 9 and 12.
  const phone =
    rod('M26 50L40-6', coat, 14) +
    slab(26, -44, 30, 44, STEEL, 5) +
    box(30, -40, 22, 36, 2, '#fff0a8');
  // Doubling the number modulo 15 uses each of the 15 columns once. Numbers 0 to 7 take the even
  // columns in the back row, then 8 to 14 fill the odd ones, 24 units lower. The front row is thus
  // painted later and covers the back row.
  return at(
    10 + ((i * 2) % 15) * 70,
    (i < 8 ? 50 : 74) + (i % 3) * 5,
    1,
    slab(-38, 24, 76, 90, coat, 26) + (i % 3 ? '' : phone),
    spot(-30, 6, 7, '#f0c8b0') + spot(30, 6, 7, '#f0c8b0') + spot(0, 0, 31, hair),
  );
});
const warning =
  shadow(190, 700, 34, 7) +
  rod('M190 620V698', STEEL, 6) +
  slab(134, 574, 136, 46, '#fff', 8) +
  label('请勿敲打', 202, 608, 30, '#d03030');
const awards =
  repeat(2, (i) => thingAt('trophy', 716 + i * 70, 464, 66)) +
  slab(712, 528, 144, 28, '#885040', 3) +
  label('自评金奖', 784, 550, 22, '#ffe9a0');
/**
 * Here x is the left edge of the pot. The lid sticks out 3 units on either side, and the words are
 * centred at x + 37, half the width.
 */
const pot = (x: number, words: string, colour: Colour) =>
  slab(x, 352, 74, 68, colour, 8) +
  slab(x - 3, 346, 80, 12, '#c8d0dc', 4) +
  label(words, x + 37, 400, 30, '#383444');
/**
 * The pots end at 352 + 68 = 420, exactly where the bench top begins.
 */
const workshop =
  pot(150, '浆糊', '#fff6d8') +
  pot(238, '胶水', '#98e0b8') +
  thingAt('scissors', 322, 358, 62) +
  slab(136, 420, 256, 12, '#b88050') +
  note(448, 310, 4, '质检流程', '一、闭眼', '二、盖章', '三、下班') +
  note(60, 230, -5, '投诉电话', '已停机');

/**
 * The stand and the backstage paint the upper part, down to about 880, and the aisle fills the
 * rest, so its people stay in sight in both views. In the chart, the red line ends at 60,76;
 * measured from the centre of the 270 × 250 picture, that is -75,49, the start that SLUMP uses.
 * The slump picture is a plain 8 × 8 square because #plot gives it its width and height.
 */
export default pictures({
  crowd: combine(
    1000,
    270,
    crowd,
    slab(-4, 160, 1008, 104, '#b8c8e8') + slab(-4, 152, 1008, 16, '#e4f0fc'),
    stroke(
      repeat(7, (i) => `M${125 + i * 125} 170V262`),
      '#98a8c8',
      4,
    ),
  ),
  aisle: backdrop(
    box(0, 0, 1000, 1334, 0, '#8898b8'),
    stroke(
      repeat(9, (i) => `M${i * 125} 880L${i * 170 - 180} 1334M0 ${890 + i * i * 14}H1000`),
      '#98a8c8',
      4,
    ),
    box(0, 1130, 1000, 150, 0, '#c85868') + stroke('M0 1140H1000M0 1270H1000', '#f8d048', 4),
  ),
  stand: backdrop(
    box(0, 0, 1000, 570, 0, '#e4f0fc') +
      box(0, 570, 1000, 310, 0, '#c0d0e8') +
      box(0, 560, 1000, 14, 0, BLUE),
    box(0, 0, 1000, 150, 0, '#384870'),
    repeat(
      4,
      (i) =>
        shape(`M${185 + i * 200} 150h30l110 620h-250Z`, '#ffffff40') +
        oval(200 + i * 200, 150, 30, 12, '#fff8c8'),
    ),
    at(0, 150, 2.5, bunting(0, 0, 400, 4)),
    label('至尊车展 · 品质之选', 350, 240, 42, BLUE),
    place(iceCreams, 150, 270) + rod('M140 266H560', '#f8d048', 8),
    oval(505, 778, 366, 62, BLUE) + oval(505, 764, 366, 60, '#fff'),
    warning +
      awards +
      note(60, 300, -4, '免费领取', '冰淇淋') +
      note(940, 300, 4, '续航千里', '需要拖车'),
  ),
  backstage: backdrop(
    box(0, 0, 1000, 480, 0, '#68807c') + box(0, 480, 1000, 400, 0, '#a0a498'),
    stroke(
      repeat(20, (i) => `M${i * 52} 0V476`),
      '#587068',
      5,
    ) + box(0, 470, 1000, 14, 0, '#40504c'),
    slab(146, 200, 340, 76, '#f8d048', 6) + label('后台 禁止拍摄', 316, 254, 44, '#383444'),
    crate(0, 420, 116) + crate(8, 340, 100) + crate(884, 440, 116),
    thingAt('spider-web', 560, 112, 90) + workshop,
    shadow(540, 682, 60, 12) +
      slab(506, -4, 66, 686, '#c8c8c0') +
      stroke('M570 560l-30 16 14 20-34 22', '#585850', 4),
    repeat(3, (i) => shape(`M507 ${340 + i * 50}l64-24v22l-64 24Z`, '#f8d048')),
    thingAt('oil-drum', 740, 716, 104) + thingAt('toolbox', 640, 736, 80),
    box(0, 872, 1000, 12, 0, '#f8d048'),
  ),
  iceCreams: combine(
    120,
    90,
    repeat(3, (i) => cone(22 + i * 38, 36, FLAVOURS[i] as Colour)),
  ),
  curtain,
  chart: combine(
    270,
    250,
    slab(3, 3, 264, 244, '#283048', 12),
    label('今日股价', 135, 44, 32, '#fff'),
    stroke(
      repeat(4, (i) => `M20 ${76 + i * 50}H250`),
      '#485070',
      2,
    ),
    stroke('M20 120l14-20 10 8 16-32', '#f85850', 6),
  ),
  slump: combine(8, 8, box(0, 0, 8, 8, 0, '#48e088')),
  tripod: combine(
    130,
    330,
    shadow(65, 320, 56, 8) + rod('M65 150V270L24 320M65 270l41 50', STEEL, 7),
    slab(10, 4, 110, 160, '#303444', 14) + box(17, 12, 96, 144, 8, '#c8e8fc'),
    slab(22, 16, 86, 38, '#e8487c', 8) + label('直播', 65, 46, 30, '#fff'),
    thingAt('counterclockwise-arrows-button', 37, 58, 56) + label('切换', 65, 148, 30, BLUE),
  ),
  gongZuoZheng: card('工作证', BLUE, 'smug', '金牌销售'),
  linShiGong: card('临时工', ORANGE, 'crying', '今天刚上岗'),
  peelingCorner: centred(
    60,
    60,
    inked('M28-28V28H-28Z', ORANGE),
    inked('M28-28L-28 28L-22-22Z', '#e0e4ec'),
  ),
  staffBadge: badge('证', BLUE),
  tempBadge: badge('临', ORANGE),
  reporter: portrait(REPORTER),
  passenger: portrait({ ...WOMAN_IN_RED, mood: 'crying' }),
  wish: centred(
    100,
    120,
    spot(0, -12, 44, '#fff'),
    disc(-8, 42, 8, '#fff'),
    disc(-14, 55, 4, '#fff'),
    cone(0, -18, '#f8a0c0'),
  ),
  iceCream: centred(60, 110, cone(0, -20, '#f8a0c0')),
  banner: endingBanner('市值归零！'),
});
