/*
 * Draws the things in the house, most of the shabby ones beside the better one that can replace
 * them. Every picture is built in its own small frame, whose width and height come first, and its
 * parts are painted in the order given, so later parts cover earlier ones. Two colours tie the old
 * things together, and small helpers repeat the plates, buns and bags.
 */
import { courses } from '../../../../../art/courses';
import { combine, pictures, place } from '../../../../../art/drawing';
import { fluff } from '../../../../../art/fabrics';
import { casement, curtains } from '../../../../../art/furniture';
import { at, rod, shadow, spot } from '../../../../../art/map';
import { couplet } from '../../../../../art/notices';
import { GOLD, moved, round, slab, solid } from '../../../../../art/people/part';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

/**
 * Shared by the old window, door, table and bucket, so that the shabby things match.
 */
const OLD_WOOD = '#96785a';
const CRACK = '#5c4430';

/**
 * The frame leaves a border of 14 round the pane: it starts at 4 and the pane at 18, and they end
 * at 166 and 152. The board and its two nails turn as one group, so the nails stay at the ends of
 * the board.
 */
const brokenWindow = combine(
  170,
  190,
  solid(slab(4, 4, 162, 182), OLD_WOOD, 4),
  box(18, 18, 134, 154, 0, '#4c6484'),
  shape(
    'M18 18H90L60 50L70 76L40 70L18 104ZM152 172H84L112 140L104 112L134 120L152 84Z',
    '#c4dce4',
  ),
  stroke('M85 18V70M18 96H60', OLD_WOOD, 9),
  moved(
    'rotate(-24 85 110)',
    solid(slab(2, 98, 166, 26), '#b8946c', 3),
    disc(16, 111, 3, CRACK),
    disc(154, 111, 3, CRACK),
  ),
);

/**
 * The four planks stand 31 apart and get uneven ends from their index. Their tops start at 40, 77,
 * 44 and 81, and every second one stops at 292 instead of 338. Planks and crossbars tilt together
 * by 5 degrees about the foot of the door, while the frame stays upright.
 */
const brokenDoor = combine(
  170,
  350,
  solid(slab(4, 4, 162, 344), OLD_WOOD, 4) + box(18, 18, 134, 330, 0, '#3c3444'),
  moved(
    'rotate(5 20 340)',
    repeat(4, (i) =>
      solid(
        `M${14 + i * 31} ${40 + ((i * 37) % 70)}l14-14l14 20V${338 - (i % 2) * 46}h-28Z`,
        '#b08c64',
        4,
      ),
    ),
    solid('M10 140L140 128v22L10 162ZM10 250L140 264v22L10 272Z', OLD_WOOD, 3),
  ),
);

/** A bed of bricks under a straw mat, with a brick for a pillow. */
const strawBed = combine(
  420,
  220,
  shadow(210, 208, 208, 10) + courses([12, 110, 396, 98], '#9c7860', 25, 60),
  solid('M270 208V170Q304 128 338 170V208Z', '#342c30', 0),
  stroke(
    'M272 170L304 190L336 166M304 148V190M286 158q18 14 36 0M280 176q24 12 48-2',
    '#b0a8a8',
    1.5,
  ),
  solid(
    'M30 50H390L416 112l-30 14l-14-12l-40 16l-20-14H4Z',
    '#d8b868',
    3,
    stroke(
      repeat(20, (i) => `M${30 + i * 19} 50l${i - 10} 80`),
      '#ac8844',
      2,
    ),
  ),
  solid(slab(330, 36, 64, 36), '#b8704c', 4),
  solid(
    'M214 50Q270 20 322 50L330 122l-24-10l-20 16l-26-12l-24 10l-30-8Z',
    '#7c8c9c',
    5,
    box(230, 62, 34, 28, 2, '#c88c7c'),
    box(282, 80, 28, 22, 2, '#a8b878'),
  ),
  solid(fluff(290, 52, 12, 6, 6), '#f0ece0', 0),
);

/**
 * Has the same 420 by 220 frame and the same shadow as strawBed, so both beds cover the same
 * floor. The eight flowers on the quilt run from x = 40 to 278 and alternate between two rows, at
 * 78 and 130.
 */
const softBed = combine(
  420,
  220,
  shadow(210, 208, 208, 10) + solid(slab(12, 130, 396, 76), '#a8442c', 5),
  repeat(4, (i) => stroke(slab(28 + i * 94, 162, 80, 32), GOLD, 3)),
  solid('M384 206V20Q400-10 416 20V206Z', '#a8442c', 4),
  solid('M30 50H380Q404 100 392 140H12Q-4 100 30 50Z', '#ffffff', 6),
  solid('M306 76Q290 20 320 22H370Q396 30 384 84Z', '#ffe08c', 5),
  solid(
    'M24 52Q160 24 300 46L310 156Q160 170 6 156Q-2 90 24 52Z',
    '#f06878',
    7,
    repeat(8, (i) => solid(fluff(40 + i * 34, i % 2 ? 130 : 78, 9, 9, 5), '#ffd878', 0)),
  ),
);

/**
 * The frame is 20 wider than the old door's, to make room for the couplets, which hang 77 to
 * either side of the middle at x = 95. The studs form four rows of four, from (50, 220) to (140,
 * 316).
 */
const newDoor = combine(
  190,
  350,
  solid(slab(30, 30, 130, 318), '#c8382e', 6) + solid(slab(4, 4, 182, 30), GOLD, 3),
  couplet('衣锦还乡', 18, 60, 22, '#e8483c', '#ffe9a0') +
    couplet('阖家团圆', 172, 60, 22, '#e8483c', '#ffe9a0'),
  repeat(16, (i) => disc(50 + (i % 4) * 30, 220 + Math.floor(i / 4) * 32, 6, GOLD)),
  solid('M95 66L145 116L95 166L45 116Z', '#ffd878', 0) + label('福', 95, 134, 48, '#c8382e'),
);

/** The table has lost a leg, and stands on bricks. */
const table = combine(
  310,
  190,
  shadow(155, 178, 150, 10) + rod('M36 80V176M272 80V126', OLD_WOOD, 18),
  repeat(2, (i) => solid(slab(240 - i * 6, 130 + i * 25, 62, 24), '#b8704c', 3)),
  solid('M26 4H284L306 72H4Z', '#b8946c', 0, stroke('M0 26H310M0 48H310', OLD_WOOD, 2)),
  solid(slab(4, 72, 302, 18), OLD_WOOD, 3),
);

/**
 * The height is 28 percent of the width, so the plates look as if seen from the same angle at any
 * size; a radius of 76 gives about 21.
 */
const plate = (x: number, y: number, radius: number) =>
  solid(round(x, y, radius, radius * 0.28), '#ffffff', 3);

/**
 * The hem is eight scallops of 38, which is 304 in all and leads from x = 308 back to x = 4, so
 * the cloth closes cleanly; another width needs another count. Its back edge runs from 26 to 284
 * like the table top's. The five balls make a heap: three at y = 82 and two above them at y = 58,
 * shifted by half a step.
 */
const feast = combine(
  310,
  200,
  solid(
    `M26 64H284L308 134V176${'q-19 24-38 0'.repeat(8)}V134Z`,
    '#d8403c',
    0,
    stroke('M0 136H310', '#ffd878', 4),
  ),
  plate(200, 84, 76) + solid('M146 80Q140 22 200 24T250 80Q200 98 146 80Z', '#d88434', 7),
  rod('M226 50L262 20', '#fff6e8', 8) + solid('M190 66Q196 30 238 36Q240 72 190 66Z', '#e8a048', 4),
  plate(80, 92, 62) +
    repeat(5, (i) =>
      solid(
        round(48 + (i % 3) * 32 + Math.floor(i / 3) * 16, 82 - Math.floor(i / 3) * 24, 19),
        '#b85438',
        4,
      ),
    ),
  plate(170, 118, 72) +
    solid('M112 112Q150 80 200 108L228 94V128L200 116Q150 138 112 112Z', '#f08858', 4),
  disc(128, 108, 3, CRACK) + stroke('M150 102v16M166 102v16M182 106v10', '#68a848', 4),
);

/**
 * Rim and water share the centre (70, 110), and the smaller water oval is drawn last so that a
 * ring of the rim is left round it.
 */
const toilet = combine(
  140,
  190,
  shadow(70, 180, 56, 8) +
    solid(slab(22, 14, 96, 84), GOLD, 6) +
    solid(slab(16, 4, 108, 16), '#ffe08c', 2),
  solid('M14 112H126Q124 150 96 158L102 182H38L44 158Q16 150 14 112Z', GOLD, 7),
  solid(round(70, 110, 60, 22), '#fff0b8', 3) + oval(70, 110, 40, 11, '#78d0f0'),
  stroke('M36 34v34M96 36h12', '#fffaf0', 6),
);

/**
 * The printed rows shrink by 5 each, from 56 to 36, which keeps them clear of the slanting lower
 * right corner.
 */
const newspaper = combine(
  160,
  140,
  solid('M6 8L154 4L150 104L124 134L8 130Z', '#ece0c0', 3),
  label('旧报', 80, 42, 32, '#54434a'),
  box(18, 56, 52, 58, 2, '#b0a48c') +
    disc(44, 78, 11, '#70645c') +
    oval(44, 104, 18, 10, '#70645c'),
  stroke(
    repeat(5, (i) => `M82 ${60 + i * 12}h${56 - i * 5}`),
    '#8c8070',
    4,
  ),
);

/**
 * The dark opening comes after the pale rim and is smaller by 12 on either side, which leaves the
 * rim showing as a ring.
 */
const bucket = combine(
  130,
  150,
  oval(65, 140, 58, 9, '#6c5844'),
  solid(
    'M10 40H120L108 138Q65 150 22 138Z',
    OLD_WOOD,
    7,
    stroke('M0 62Q65 78 130 62M0 124Q65 140 130 124', CRACK, 5),
  ),
  solid(round(65, 40, 55, 16), '#b08c64', 0) + oval(65, 41, 43, 10, '#3c3030'),
  box(32, 80, 66, 40, 4, '#ece0c0') + label('茅厕', 65, 110, 27, '#8f1f2c'),
);

/**
 * The point given is the middle of the flat base; the bun is 52 wide and rises 50 above it.
 */
const bun = (x: number, y: number) => solid(`M${x - 26} ${y}q6-50 26-50t26 50Z`, '#d8b04c', 5);

/**
 * Drawn around its own origin, so the three bags differ in place and colour alone. The handle
 * comes first and its ends, at -30, lie under the top of the bag at -32.
 */
const carrierBag = (x: number, y: number, colour: string) =>
  at(
    x,
    y,
    1,
    rod('M-14-30q14-36 28 0', '#fff6e8', 3),
    solid('M-28-32H28L33 36H-33Z', colour, 5),
    spot(0, 2, 11, '#fff6e8'),
  );

/**
 * In newWindow the casement is 160 wide and set 25 in, which centres it in 210, and the curtains
 * are drawn over it at full size. In buns the bowl comes last, so its rim at y = 62 hides the
 * bases of the buns at y = 70.
 */
export default pictures({
  shopping: combine(
    140,
    150,
    carrierBag(54, 56, '#f890b4'),
    carrierBag(102, 82, '#68d0c8'),
    carrierBag(38, 108, '#ffd05a'),
  ),
  brokenWindow,
  newWindow: combine(
    210,
    240,
    place(casement(160, 180), 25, 34),
    place(curtains(210, 240, '#e0705c'), 0, 0),
  ),
  brokenDoor,
  newDoor,
  strawBed,
  softBed,
  table,
  newspaper,
  shelf: combine(190, 22, solid(slab(2, 2, 186, 18), '#b87848', 3)),
  bucket,
  toilet,
  buns: combine(
    150,
    110,
    bun(48, 70) + bun(102, 70) + bun(75, 58),
    solid('M8 62H96l10 12l8-12H142Q134 106 75 106T8 62Z', '#9cb0b8', 5),
  ),
  feast,
  suitcase: combine(
    240,
    130,
    solid('M20 4H220L226 60H14Z', '#7c4830', 4, box(30, 14, 180, 46, 4, '#c8404c')),
    solid('M14 56H226L236 104H4Z', '#5c2830', 0),
    solid(slab(4, 100, 232, 26), '#7c4830', 4) + box(106, 104, 28, 16, 3, GOLD),
  ),
});
