/*
 * Draws the things that tell the family's story in the parlour, from the photo in its frame to
 * toys, sewing, flowers and ice. Small helpers draw what occurs more than once, and the table at
 * the end combines them into pictures of fixed size. The crack and the hole share one drawing and
 * the same 96 by 150 box, so one can take the place of the other without a jump in the wall.
 */
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { brokenExcavator, excavator, mendedExcavator } from '../../../../art/excavator';
import { GOLD, GOLD_LIGHT, GOLD_SHADE } from '../../../../art/furniture/gold';
import { inked, rod, shadow, slab, spot } from '../../../../art/map';
import { couple } from '../../../../art/people/couple';
import { box, disc, faint, oval, repeat, shape, stroke } from '../../../../art/shapes';

/**
 * Shared by the shards and the icicles. The icicles hang 26, 62, 50 and 38 long in turn, which
 * looks irregular but comes out the same each time.
 */
const ICE = '#c4ecff';

/**
 * The frame leaves an opening of 182 by 130 that begins at 14, 14; the couple in the mended photo
 * is placed with exactly these numbers. What is passed in is drawn last and so lies over the brown
 * backing.
 */
const framed = (...inside: string[]) =>
  combine(
    210,
    160,
    box(0, 0, 210, 160, 6, GOLD_SHADE) + box(0, 0, 210, 155, 6, GOLD),
    box(7, 7, 196, 142, 3, GOLD_LIGHT) + box(14, 14, 182, 130, 0, '#8a6a58'),
    ...inside,
  );

/**
 * x and y are the middle of the strip, and it turns about this point, so a strip can be tilted
 * without moving off its tear. The last two digits of the colour let the photo shine through a
 * little.
 */
const tape = (x: number, y: number, turn: number) =>
  `<g transform="rotate(${turn} ${x} ${y})">${box(x - 15, y - 6, 30, 12, 1, '#ffe9a8dd')}</g>`;

/** Plaster has come off, and the bricks behind it gape. */
const crack = [
  stroke('M50 26l-6-10 7-12M46 122l7 11-6 13M14 62l-10-7M82 90l11 8', '#8a5c48', 2),
  shape('M50 22L70 34L74 52L88 66L82 98L64 108L48 128L28 110L10 96L14 60L28 48L30 32Z', '#fbeedd'),
  shape('M50 29L66 38L69 55L82 68L77 94L61 104L48 120L32 105L16 93L19 63L33 51L35 36Z', '#c8785c'),
  stroke('M32 52H68M19 70H81M17 88H78M33 105H60M36 52V70M66 70V88M34 88V105', '#f0d4bc', 2),
  shape('M52 30L46 48L58 66L49 86L56 98L48 120L45 98L38 85L48 66L39 48Z', '#46302c'),
].join('');

/**
 * The order of the shapes matters: legs, tail and mane come before the body, which covers their
 * roots, and the saddle lies over it. The legs end at y 156, about where the curved runner passes
 * below them, so a change to one needs a look at the other.
 */
const rockingHorse = combine(
  190,
  176,
  shadow(95, 166, 84, 9),
  rod('M62 112L46 156M126 112l18 44', '#f0d8b0', 11),
  rod('M12 142Q95 190 178 142', '#d8503c', 9),
  inked('M42 88Q12 80 14 122Q30 108 44 102Z', '#8a5634'),
  inked('M118 72Q112 28 146 10l4 20Z', '#8a5634'),
  inked(
    'M58 78H116L132 28l12-18l6 16l30 26q2 18-16 16l-14-6l-6 40q-4 18-24 18H60a21 21 0 0 1-2-42Z',
    '#fff0d8',
  ),
  inked('M68 76q20 8 40 0v16q-20 22-40 0Z', '#5b8cd0'),
  disc(152, 40, 3.6, '#4a3038') + stroke('M168 44L160 64M160 56L116 76', '#d8503c', 3),
);

/**
 * x is the middle and y the foot of the cup, which is 41 high with its lid. The rows of the pile
 * therefore stand about 41 apart: a cup at 82 rests on the lid of one at 124, whose top is at 83.
 */
const noodleCup = (x: number, y: number) =>
  inked(`M${x - 22} ${y - 36}h44l-6 36h-32Z`, '#e8503c') +
  slab(x - 25, y - 41, 50, 7, '#fff6e4', 3) +
  oval(x, y - 18, 11, 8, '#ffe08c');

/**
 * The folded cloths are drawn from the bottom up at y 82, 58 and 34. Each is 30 high but only 24
 * above the last, so it overlaps the one below by 6. The seams at 49, 73 and 97 run through their
 * middles.
 */
const sewing = combine(
  190,
  120,
  shadow(95, 110, 90, 9),
  repeat(3, (i) => slab(8, 82 - i * 24, 116, 30, i % 2 ? '#f07868' : '#e2574c', 15)),
  stroke('M24 49h84M24 73h84M24 97h84', '#ffd05a', 2) + spot(66, 36, 5, '#ffd05a'),
  place(thing('yarn', { size: 56, tint: '#ffd05a' }), 128, 60),
  place(thing('sewing-needle', { size: 44 }), 76, 0),
);

/**
 * x and y are the middle of the foot, which is 26 wide, and h is the full height. The tip moves
 * sideways by one and a half times lean: for 24, 122, 92, -8 the foot runs from 11 to 37 and the
 * tip is at 10, 30. A negative lean tilts it to the left.
 */
const shard = (x: number, y: number, h: number, lean: number) =>
  inked(
    `M${x - 13} ${y}l${lean} ${-h * 0.7}l${11 + lean / 2} ${-h * 0.3}L${x + 13 + lean} ${y - h * 0.66}L${x + 13} ${y}Z`,
    ICE,
  ) + stroke(`M${x - 4} ${y - 6}l${lean} ${-h * 0.55}`, '#fff', 3);

/** What the family leaves about in the mansion, as the story goes. */
export default pictures({
  emptyFrame: framed(
    shape('M14 14H70L54 30l-14 2l-8 18l-18 8ZM196 144H150l12-16l16-2l6-16l12-6Z', '#bfe4f5'),
  ),
  mendedPhoto: framed(
    place(couple, 14, 14, { width: 182, height: 130 }),
    stroke('M108 14l-8 30l12 24l-12 34l8 42M14 118l40 6l48-14M108 108l44 14l44-6', '#fff', 2.4),
    tape(104, 30, 12) + tape(103, 126, -14) + tape(48, 123, 80) + tape(166, 120, 100),
  ),
  crack: combine(96, 150, crack),
  hole: combine(96, 150, crack, shape('M36 52H66V70H76V88H60V105H34V88H24V70H36Z', '#46302c')),
  rockingHorse,
  excavator,
  brokenExcavator,
  mendedExcavator,
  noodles: combine(
    150,
    130,
    shadow(75, 122, 72, 8),
    noodleCup(28, 122) + noodleCup(76, 124) + noodleCup(122, 120),
    noodleCup(52, 82) + noodleCup(100, 82) + noodleCup(76, 42),
  ),
  sewing,
  flowers: combine(
    70,
    104,
    place(thing('bouquet', { size: 70 }), 0, 0),
    inked('M26 56h18l-2 10q16 14 4 36H24q-12-22 4-36Z', '#f4f8ff'),
    stroke('M22 84q6-8 13 0t13 0', '#3f6fb0', 3),
  ),
  scraps: combine(
    190,
    60,
    inked('M6 26l34-12l10 16l-30 14ZM130 12l36 4l-6 16l-34-2Z', '#bfe4f5'),
    inked('M66 38l28-8l12 18l-32 8Z', '#ffa9bf') + inked('M140 44l30-4l10 12l-34 4Z', '#fff'),
  ),
  shoe: thing('running-shoe', { size: 56, tint: '#e2574c' }),
  frost: combine(
    620,
    190,
    faint(
      0.75,
      shape(
        'M90 0H620V120l-70-8l-30 52l-80-36l-60 58l-50-62l-110 34l10-54L60 110l70-44L0 40Z',
        '#dcf2ff',
      ),
    ),
    stroke('M200 50l60 24l-20 30M380 70l-10 60M480 50l40 50', '#fff', 3),
  ),
  ice: combine(
    420,
    130,
    shard(24, 122, 92, -8) + shard(50, 126, 56, 4) + shard(150, 128, 36, -4),
    shard(176, 128, 52, 4) +
      shard(286, 128, 40, 2) +
      shard(362, 126, 66, -4) +
      shard(392, 124, 110, 6),
  ),
  icicles: combine(
    300,
    70,
    repeat(12, (i) => inked(`M${4 + i * 24} 4h22l-11 ${26 + ((i * 7) % 4) * 12}Z`, ICE)),
    box(0, 0, 300, 10, 5, '#fff'),
  ),
});
