/*
 * Draws the backdrop and the loose pieces of a scene with a house, a privy and a kindergarten.
 * `yard` is one large painting, and `web` is a part of it that is built beforehand. The babies'
 * faces come from `face`, which adds the features it is given to a shared head. Within a picture
 * the later shapes cover the earlier ones, so the order of the arguments matters.
 */
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { casement } from '../../../../../art/furniture/windows';
import {
  bunting,
  bush,
  inked,
  rod,
  roof,
  scatter,
  shadow,
  slab,
  spot,
  tree,
} from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { moved, SKIN, solid } from '../../../../../art/people/part';
import { box, disc, faint, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const INK = '#5c3830';
const WOOD = '#b8804c';
/**
 * Shared by the kindergarten's wall in `yard` and by 窗台, so that the sill has the same colour as
 * the wall behind it.
 */
const SCHOOL = '#ffe08c';
const WATER = '#78c8f8';

/**
 * Eight spokes, 45 degrees apart and 112 units long, each with the threads that lead to the next
 * spoke, at radii 26, 50, 74 and 98. A thread ends at r times the square root of a half in both
 * directions, which is where the next spoke's thread of that radius begins. Its control point lies
 * nearer the middle than the straight line would, so the thread sags inward.
 */
const web = moved(
  'translate(470 300)',
  repeat(8, (i) =>
    moved(
      `rotate(${i * 45})`,
      stroke(
        `M0 0H112${repeat(4, (n) => {
          const r = 26 + n * 24;
          return `M${r} 0Q${r * 0.74} ${r * 0.3} ${r * Math.SQRT1_2} ${r * Math.SQRT1_2}`;
        })}`,
        '#fff',
        3,
      ),
    ),
  ),
);

/**
 * Sky, buildings, then ground: the walls reach down to 750 and the last brick joints to 766, and
 * the ground painted from 742 covers what hangs over. Odd rows of bricks are shifted by 46, half a
 * brick: row 0 has its first joint at x 380, row 1 at 426. The dark hole in the house comes last,
 * or the ground and bushes could cover it.
 */
const yard = combine(
  1400,
  1334,
  box(0, 0, 1400, 760, 0, '#b4e0f4'),
  thingAt('cloud', 110, 120, 130) + thingAt('sun', 1230, 100, 120),
  tree(46, 750, 3.4),
  // The house, with a pipe that runs into the crack.
  box(350, 180, 660, 570, 0, '#d8a488'),
  stroke(
    repeat(
      16,
      (y) =>
        `M350 ${190 + y * 36}h660${repeat(7, (x) => `M${380 + x * 92 + (y % 2) * 46} ${190 + y * 36}v36`)}`,
    ),
    '#c89074',
    3,
  ),
  roof(350, 190, 660, 76, '#687890'),
  place(casement(170, 170), 790, 260),
  rod('M984 200V480H700V590', '#98a8b8', 14),
  web,
  thingAt('spider', 496, 216, 60),
  // The privy and the kindergarten.
  box(90, 400, 230, 350, 0, '#e8e0d0'),
  roof(90, 404, 230, 64, '#a85c48'),
  box(1040, 290, 360, 460, 0, SCHOOL),
  roof(1040, 294, 360, 76, '#f07868'),
  plaque('阳光幼儿园', 1200, 304, 38, '#48a868'),
  slab(1062, 384, 276, 240, '#fff', 8) + box(1074, 396, 252, 228, 0, '#8cb4c8'),
  bunting(1078, 402, 244, 14),
  box(0, 742, 1400, 592, 0, '#a8d07c'),
  shape('M0 742H1400V800Q1300 1060 900 1080T0 1040Z', '#ecd8a8'),
  repeat(26, (i) =>
    stroke(
      `M${scatter(i, 1) * 1400} ${1100 + scatter(i, 2) * 220}l6 14l6-18l4 18l8-12`,
      '#80b458',
      3,
    ),
  ),
  bush(984, 760, 2.4) + bush(336, 760, 2),
  shape('M400 742v-26a24 26 0 0 1 48 0v26Z', '#44302c'),
);

/**
 * The origin is the middle of the picture, while the head is centred 26 units above it. Features
 * are painted last, over the cheeks, and use the same coordinates.
 */
const face = (...features: string[]) =>
  centred(
    92,
    132,
    solid(
      'M-31-26a31 29 0 1 0 62 0a31 29 0 1 0-62 0Z',
      { ...SKIN, fill: '#ffdcc0', shade: '#f8c8a8' },
      3,
    ),
    stroke('M-2-54q10 6 0 12', INK, 3),
    oval(-20, -17, 6, 4, '#f8a098') + oval(20, -17, 6, 4, '#f8a098'),
    ...features,
  );

/**
 * Pictures that belong together share a size and an origin. `blanket` and the faces are all 92 by
 * 132, so a face laid on the blanket at the same position falls in its upper half. `tubBack` and
 * `tubFront` are both 440 by 200 and meet at y -30, 212 units to each side, so whatever is put
 * between them seems to sit in the tub.
 */
export default pictures({
  yard,
  blanket: centred(
    92,
    132,
    solid('M0-63Q42-60 41-20Q44 62 0 63Q-44 62-41-20Q-42-60 0-63Z'),
    stroke('M-39 0Q0 14 32 42M39 0Q20 10 2 19', '#9c8a94', 2),
  ),
  crying: face(
    stroke('M-20-34l11 4l-11 4M20-34l-11 4l11 4', INK, 3),
    stroke('M-21-23v16M21-23v16', '#58b8f8', 5),
    oval(0, -12, 10, 10, '#a83038') + oval(0, -7, 6, 4, '#f88888'),
  ),
  asleep: face(
    stroke('M-21-29q7 7 14 0M21-29q-7 7-14 0', INK, 3),
    spot(0, -12, 7, '#68c0f0'),
    disc(0, -12, 3, '#fff'),
  ),
  tubBack: centred(
    440,
    200,
    shadow(0, 84, 200, 14),
    oval(0, -30, 212, 52, '#c8403c'),
    oval(0, -30, 198, 42, '#8c2c2c'),
  ),
  tubFront: centred(
    440,
    200,
    inked('M-212-30A212 52 0 0 0 212-30L180 62Q0 116-180 62Z', '#e85048'),
    stroke('M-208-26A208 50 0 0 0 208-26', '#ff9484', 10),
    thingAt('cherry-blossom', -140, 22, 44) + thingAt('cherry-blossom', 96, 22, 44),
  ),
  厕所牌: combine(130, 56, plaque('厕所', 65, 4, 28, '#5c94b0')),
  窗台: combine(
    320,
    130,
    box(0, 8, 320, 122, 0, SCHOOL),
    slab(10, 2, 300, 18, '#fff', 5),
    repeat(4, (i) => thingAt(i % 2 ? 'tulip' : 'sunflower', 16 + i * 74, 64, 66)),
  ),
  窗户: combine(
    256,
    220,
    slab(2, 2, 252, 216, '#fff', 4),
    box(12, 12, 232, 196, 0, '#c4e4f0'),
    faint(0.3, disc(128, 104, 54, '#303848'), box(70, 160, 116, 48, 20, '#303848')),
    stroke('M30 70l40-40M34 104l72-72', '#fff', 6),
    slab(16, 92, 12, 50, '#f0a040', 5),
  ),
  裂纹: centred(
    130,
    130,
    stroke('M0-50L-12-20L10 0L-6 24L8 54M10 0L44-14L58 6M-12-20L-48-12M-6 24L-40 40', '#54403c', 5),
    thingAt('droplet', 6, 10, 34),
  ),
  缺口: centred(
    130,
    130,
    inked('M-52-6L-34-40L12-48L50-24L54 20L20 46L-34 36Z', '#54403c'),
    rod('M0-46V-34M0 36V6', '#98a8b8', 16),
  ),
  水柱: combine(
    150,
    190,
    inked(
      'M66 188Q62 90 52 52Q26 40 8 70Q0 14 50 16Q75-6 100 16Q150 14 142 70Q124 40 98 52Q88 90 84 188Z',
      WATER,
    ),
    stroke('M75 170V50M40 30q-14 2-20 14M110 30q14 2 20 14', '#e4f6ff', 5),
  ),
  木马: combine(
    230,
    210,
    rod('M76 130L56 188M154 130L174 188', '#f8e8c8', 14),
    rod('M12 172Q115 232 218 172', '#e85048', 12),
    rod('M178 100q30-4 28 36', WOOD, 12),
    slab(56, 88, 126, 54, '#f8e8c8', 26),
    rod('M66 14Q98 30 98 84', WOOD, 16),
    inked('M60 108L56 66L24 76Q4 68 12 52L44 18L50 2L62 16Q90 36 94 96Z', '#f8e8c8'),
    disc(46, 40, 4, INK),
    slab(106, 84, 52, 32, '#48a8d8', 10),
  ),
  老鼠: thing('rat', { size: 110 }),
  锤子: thing('hammer', { size: 110 }),
  蛛丝: combine(6, 90, box(1, 0, 4, 90, 0, '#fff')),
});
