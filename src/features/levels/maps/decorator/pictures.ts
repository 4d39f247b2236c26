/*
 * Draws the level's pictures from vector shapes: the room with its bathroom and winter view, the
 * things in it, their broken or opened states, and the loaded cart for the ending. Small helpers
 * build the shapes that recur, and finished drawings such as the piano and the gold serve both
 * alone and on the cart. What is painted into the room, such as the crack and the screed, has
 * fixed places that must agree with the coordinates in scene. Centred pictures are drawn around 0,
 * 0 and get their place there.
 */
import { room } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { tubBack, tubFoam, tubFront } from '../../../../../art/furniture/bathtub';
import { at, bunting, inked, pine, rod, shadow, slab, spot } from '../../../../../art/map';
import { endingBanner, note, plaque } from '../../../../../art/notices';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import type { Colour } from '../../../../people/colour';

const GOLD = '#f8c838';
const COBALT = '#3860b8';
/**
 * Shared by the whole tile and its broken pieces, so that they match.
 */
const TILE = '#68a8e8';
/**
 * Shared by the flat and the rolled-back carpet, which replace each other on one spot.
 */
const CARPET = '#c04858';
const DARK = '#4a3c40';

/**
 * The view is drawn around x 395 and moved by -128, which puts its centre at 267, 321, where scene
 * hangs the glass. The remainders scatter the snowflakes the same way each time: flake 4 gets 268
 * % 210 = 58 and 164 % 140 = 24, so it lies at 348, 240. They also keep x below 500 and y below
 * 356, inside the pane.
 */
const winter = at(
  -128,
  0,
  1,
  slab(264, 190, 262, 262, '#b87858') +
    box(277, 203, 236, 236, 0, '#7898c8') +
    shape('M277 439V386q118-44 236 0v53Z', '#f4f8ff') +
    pine(334, 406, 2, true) +
    pine(458, 398, 1.6, true) +
    repeat(14, (i) => disc(290 + ((i * 67) % 210), 216 + ((i * 41) % 140), 4.5, '#fff')),
);

/**
 * Colour of the joints on the bathroom wall only; the floor has its own. The floor's rows spread
 * towards the viewer with i * i: y is 726, 760, 862, 1032 and 1270. Their left ends move by 4.6
 * for each 34 down, which keeps them on the slanting edge, so change both factors together.
 */
const GROUT = '#e4f6f4';
/** Where the bathroom begins: a post on the wall, and a slanting edge on the floor. */
const bathroom =
  box(580, 0, 420, 610, 0, '#78c4c0') +
  stroke(
    repeat(9, (i) => `M580 ${40 + i * 66}H1000`) + repeat(6, (i) => `M${646 + i * 66} 0V610`),
    GROUT,
    3,
  ) +
  shape('M566 642H590L500 1334H460Z', '#fffaf0') +
  shape('M580 642H1000V1334H486Z', '#cfe8ee') +
  stroke(
    repeat(5, (i) => `M${568 - i * i * 4.6} ${726 + i * i * 34}H1000`) +
      repeat(5, (i) => `M${668 + i * 88} 642L${612 + i * 126} 1334`),
    '#a8ccd8',
    4,
  ) +
  slab(566, -10, 28, 654, '#fffaf0', 3);

/** Only she would turn on her shower with a steering wheel. */
const shower =
  rod('M722 560V236H826V272', '#b8c8d4', 13) +
  inked('M790 300Q792 270 826 270T862 300Z', '#b8c8d4') +
  stroke('M802 314v20M826 314v26M850 314v20', '#e8faff', 5);

/** What she has money for. */
const shopping = shadow(184, 1236, 54, 9) + thingAt('shopping-bags', 132, 1138, 100);

/**
 * The same path twice: the white stroke of 15 over the grey one of 20 leaves an outline of 2.5 on
 * either side. The whole and the broken window share it, so the frame stays put when the glass
 * goes.
 */
const sash =
  stroke('M-112-112H112V112H-112ZM0-112V112', '#a8a0a0', 20) +
  stroke('M-112-112H112V112H-112ZM0-112V112', '#fff', 15);

/**
 * The extra drawings come last and so lie over the front of the tub, as the foam and the label do.
 * Both tubs have the same size and can replace each other without a jump.
 */
const tub = (water: Colour, ...over: string[]) =>
  combine(
    330,
    242,
    at(0, 0, 1.1, place(tubBack(water), 0, 0), place(tubFront('#f8f0f4'), 0, 0), ...over),
  );

/**
 * The point given is the middle of the ingot, which is 68 wide and 32 high before its outline.
 */
const ingot = (x: number, y: number) =>
  at(x, y, 1, inked('M-34 16L-24-14H24L34 16Z', GOLD), stroke('M-18-6H14', '#fff4b0', 4));

/**
 * The turn is applied before the move, so a shard spins about its own middle and still lands on x,
 * y.
 */
const shard = (x: number, y: number, turn: number, colour: Colour) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${inked('M-30-16L24-22L32 8L4 20L-26 14Z', colour)}</g>`;

/**
 * The loop sets black keys 16.5 apart and leaves out numbers 2, 6 and 9, which gives the groups of
 * two and three of a real keyboard. Key 3, for example, starts at -104 + 49.5 = -54.5.
 */
const piano = centred(
  250,
  200,
  shadow(0, 90, 120, 9),
  slab(-110, -92, 220, 176, '#403848', 6) + slab(-118, -98, 236, 14, '#585064', 4),
  slab(-36, -72, 72, 48, '#fffaf0', 2) + label('♪♫', 0, -37, 30, DARK),
  slab(-116, -14, 232, 36, '#fff', 3),
  repeat(13, (i) => (i % 7 === 2 || i % 7 === 6 ? '' : box(-104 + i * 16.5, -14, 10, 22, 0, DARK))),
  rod('M-104 26V90M104 26V90', '#585064', 12) + stroke('M-14 76v8M14 76v8', GOLD, 9),
);

/**
 * The six discs form a flower around 0, 16: 1.047 radians is close to 60 degrees, so disc 3 lies
 * opposite disc 0, at about -17, 16.
 */
const vase = centred(
  96,
  160,
  shadow(0, 74, 36, 6),
  inked('M-24-76H24Q8-50 20-34Q62-6 26 74H-26Q-62-6-20-34Q-8-50-24-76Z', '#f8fcff'),
  stroke('M-15-58H15M-28-22H28M-28 60H28', COBALT, 6),
  repeat(6, (i) => disc(17 * Math.cos(i * 1.047), 16 + 17 * Math.sin(i * 1.047), 8, COBALT)),
);

/**
 * The rim's arc ends 0.1 beside its start, because an arc that ends exactly where it began isn't
 * drawn at all.
 */
const wheel = centred(
  124,
  124,
  rod('M0-50a50 50 0 1 0 .1 0M-48-4H48M0 0V48', '#484050', 14),
  spot(0, 0, 19, '#d84040') + disc(0, 0, 7, GOLD),
);

const egg = centred(
  76,
  96,
  inked('M0-44C26-44 34-2 34 12a34 32 0 0 1-68 0C-34-2-26-44 0-44Z', GOLD),
  oval(-12, -12, 6, 13, '#fff4b0'),
);

/**
 * The upper ingot comes last, so that it rests on the two below.
 */
const gold = centred(146, 90, ingot(-35, 22), ingot(35, 22), ingot(0, -8));

/**
 * In the house picture the crack runs from 476, 216 to 468, 420, and scene's crackArea has to
 * enclose it. Pieces of one picture are painted in the order given: the ingot comes before the
 * carpet that covers it, and the cart's bed and wheels come after the load. A thing and its later
 * state mostly share a size, as the two carpets do at 320 by 130, so that scene can put both on
 * one point.
 */
export default pictures({
  house: room(
    {
      wall: '#f8d888',
      paper: 'stripes',
      floor: '#d8a878',
      boards: 'planks',
      skirting: '#fffaf0',
      line: 642,
    },
    winter,
    stroke(
      'M476 216l-24 44 36 30-30 44 26 36-16 50M488 290l48 12 14-24M458 334l-34 8',
      '#685048',
      7,
    ),
    // The screed under the blue tiles.
    shape('M158 834H304L290 966H134Z', '#988c88'),
    bathroom,
    shower,
    bunting(0, 134, 580, 30),
    plaque('乔迁之喜', 728, 146, 38, '#c84040'),
    note(650, 290, 5, '装修尾款', '下次一定'),
    note(646, 420, -4, '今日开销', '美容八万'),
    shopping,
  ),
  window: centred(
    250,
    250,
    faint(0.45, box(-110, -110, 220, 220, 0, '#e0f4ff')),
    stroke('M-86-30L-36-86M26-20L84-84', '#fff', 7),
    sash,
  ),
  chuanghuSpine: centred(
    250,
    250,
    inked(
      'M-108-108H-20L-56-72L-62-30L-84-56L-108 0ZM108-108V10L80-40L56-30L30-108ZM-108 108V44L-70 70L-50 40L-20 108ZM108 108H20L60 50L78 76L108 50Z',
      '#d0ecfc',
    ),
    sash,
  ),
  lanQiang: centred(
    200,
    240,
    inked(
      'M-10-114L40-84L88-74L72-20L94 36L50 66L20 114L-30 84L-80 70L-68 10L-94-44L-50-66Z',
      '#c87050',
    ),
    stroke(
      `M-48-60H80M-76-20H70M-66 20H84M-74 60H52${repeat(4, (i) => `M${i % 2 ? -30 : -8} ${-100 + i * 40 + (i ? 0 : 8)}v${i ? 40 : 32}`)}M40-60v40M30 20v40`,
      '#f0d8c0',
      4,
    ),
  ),
  suiQiangXie: centred(
    140,
    100,
    shard(-32, 22, 10, '#f8e8d8'),
    shard(32, 22, -20, '#c87050'),
    shard(0, -14, 30, '#fff4e8'),
  ),
  gangQin: piano,
  qingHuaCi: vase,
  fangXiangPan: wheel,
  fridgeIcon: centred(
    64,
    110,
    slab(-30, -53, 60, 106, '#f08070', 8),
    stroke('M-29-14H29M-18-38v14M-18-2v22', '#b85048', 4),
  ),
  maTong: thing('toilet', { size: 170 }),
  jinDan: egg,
  yuGang: tub('#a8d8f0'),
  niuNaiYuGang: tub(
    '#fffdf4',
    place(tubFoam('#fffdf4'), 0, 0),
    label('牛奶浴', 150, 170, 40, '#e06890'),
  ),
  beiZi: centred(
    170,
    140,
    inked(
      'M-44-56Q0-40 44-56Q66-10 82 50Q56 44 36 62Q4 50-26 64Q-50 46-82 54Q-66-10-44-56Z',
      '#fffdf4',
    ),
    stroke(
      'M-52-30L40 56M-68 14L-24 58M-8-46L72 28M52-30L-44 52M66 10L18 54M8-46L-72 30',
      '#e0d0c0',
      2.5,
    ),
    // Patched like a cow: it is what turns the bath to milk.
    shape(
      'M-50-28q26-12 26 8t-34 14ZM30-34q24-4 28 20t-26 0ZM-70 30q22-14 30 14l-34 4ZM42 34q20-16 32 8l-28 6Z',
      DARK,
    ),
    inked('M-46-60Q0-44 46-60L54-36Q24-36 4-14Q-22-36-54-36Z', '#98d0f0'),
    label('牛奶被', 0, 26, 30, '#e06890'),
  ),
  lanDiBan: centred(
    190,
    150,
    inked('M-66-70H88L74 70H-90Z', TILE),
    stroke('M-77 0H81M11-70L-8 70', '#e8f4ff', 4) +
      stroke('M-44-44l20 18-8 18 30 22 24-4 16 30', '#284878', 4),
  ),
  lanDiBanChaDian: centred(
    170,
    130,
    shard(-36, -30, 20, TILE),
    shard(42, -26, -40, TILE),
    shard(-42, 34, -15, TILE),
    shard(32, 32, 60, TILE),
  ),
  diTan: centred(
    320,
    130,
    // The bulge and a glint at its edge give the gold away.
    ingot(30, -36),
    inked('M-124-44H-30Q20-52 60-36Q90-46 124-44L154 58H-154Z', CARPET),
    stroke('M-110-28H-30Q20-36 60-22L112-28L132 44H-132Z', '#f0d8a0', 5),
    oval(0, 10, 44, 16, '#f0d8a0'),
  ),
  diTanKai: centred(
    320,
    130,
    inked('M-124-44H-70L-84 58H-154Z', CARPET),
    rod('M-64-38L-78 46', '#d86874', 30),
    spot(-78, 46, 10, '#f0d8a0'),
  ),
  huangJin: gold,
  chanZi: centred(
    90,
    230,
    rod('M0-30V84', '#c89050', 11) + rod('M-15 108H15L0 84Z', '#d84040', 6),
    inked('M-36-26V-76Q-26-104 0-112Q26-104 36-76V-26Z', '#b0bcc8'),
    stroke('M0-28V-78', '#8490a0', 7),
  ),
  // His wages, ready to go.
  haul: combine(
    360,
    320,
    shadow(180, 306, 170, 12),
    slab(20, 30, 120, 216, '#f08070', 12) +
      stroke('M22 104H138M116 50v36M116 124v50', '#b85048', 6),
    place(piano, 96, 60, { width: 230 }),
    place(vase, 262, 4, { width: 76 }),
    place(egg, 60, 150, { width: 76 }),
    place(gold, 130, 158, { width: 140 }),
    place(wheel, 232, 150, { width: 104 }),
    rod('M22 262V150H-10', '#788490', 10),
    slab(14, 244, 332, 26, '#4878a8', 6),
    spot(80, 286, 22, '#484050') + spot(280, 286, 22, '#484050'),
  ),
  banner: endingBanner('两不相欠！'),
});
