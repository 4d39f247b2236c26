/*
 * Draws the garden's backdrop as layers of shapes, and beside it the leaves of the beds and the
 * butterfly. The tree pits and the beds are drawn at the places of the layout, which also position
 * the plants, so a changed place moves both together.
 */
import { backdrop } from '../../../../art/backdrops';
import { darker, lighter } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { fan } from '../../../../art/goods/flora';
import {
  at,
  bush,
  inked,
  lantern,
  rod,
  scatter,
  shadow,
  slab,
  sweptRoof,
  tree,
} from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { box, disc, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { BED_PLACES, TREE_PLACES } from './layout';

const WALL = '#c8483c';
const TILES = '#f0b838';
const MARBLE = '#f4eee4';
const EARTH = '#7c5434';
const LAWN = '#8cc470';

/**
 * The wall is painted over this layer from y 320 down, so the feet of the palace's trees don't
 * show.
 */
const palace = [
  box(0, 0, 1000, 340, 0, '#fcdcc0'),
  shape('M0 170q250-40 500 0t500 0V340H0Z', '#ffecd0'),
  at(330, 270, 2.4, slab(-42, -6, 84, 30, '#d8705c'), sweptRoof(-62, 0, 124, 24, '#f4cc6c')),
  tree(110, 380, 3.4, '#f8acc4') + tree(560, 400, 3, '#f8acc4') + tree(850, 380, 3.4, '#f8acc4'),
];

/**
 * The patterns repeat across the width of 1000: the 17 joints at the foot stand 62 apart, from 0
 * to 992, and the 50 tiles 20 apart, from 10 to 990.
 */
const wall = [
  box(0, 320, 1000, 190, 0, WALL),
  box(0, 320, 1000, 22, 0, darker(WALL, 0.25)),
  box(0, 480, 1000, 30, 0, '#b4a8a0'),
  stroke(
    repeat(17, (i) => `M${i * 62} 482v26`),
    '#8c8080',
    2,
  ),
  slab(-4, 292, 1008, 32, TILES),
  repeat(
    50,
    (i) =>
      stroke(`M${i * 20 + 10} 296v24`, darker(TILES), 3) +
      disc(i * 20 + 10, 324, 7, darker(TILES, 0.1)),
  ),
  rod('M0 290H1000', lighter(TILES, 0.3), 8),
];

/**
 * Both large arcs are cut off at y 510, the foot of the wall. The one of radius 80 lies within the
 * one of radius 92, which leaves a marble ring around the opening.
 */
const gate = [
  inked('M580 510a92 92 0 1 1 120 0Z', MARBLE),
  inked('M590 510a80 80 0 1 1 100 0Z', '#d8ecd0'),
  bush(612, 490, 1.7, '#f49cbc') + bush(668, 490, 1.9),
  shape('M590 510L574 488H706L690 510Z', '#e8d8b4'),
  at(640, 292, 2, sweptRoof(-62, 0, 124, 22, TILES)),
  plaque('御花园', 640, 292, 32, '#2c4c8c'),
  at(768, 366, 2.2, lantern(0, 0)),
];

/** The way by which the player gets in. */
const dogHole = [
  inked('M226 510l2-34l14-8l4-16l26-6l20 12l2 14l14 10l-2 28Z', '#3c2424'),
  slab(300, 506, 30, 15, '#b4a8a0', 2) + slab(212, 514, 28, 14, WALL, 2),
];

/**
 * Lawn down to y 822, paving below. Odd rows of slabs are shifted by 62, half a slab's width, so
 * that their joints don't line up with those of the next row. The bushes stand in pairs at x 80
 * and 920, and numbers 0 and 3 are pink, one on each side.
 */
const grounds = [
  box(0, 510, 1000, 824, 0, LAWN),
  box(0, 510, 1000, 44, 0, '#e8d8b4'),
  repeat(46, (i) => {
    const [x, y] = [scatter(i, 1) * 1000, 570 + scatter(i, 2) * 200];
    return i % 3
      ? stroke(`M${x} ${y}l-4-9M${x + 5} ${y}l3-10`, '#68a858', 2.5)
      : disc(x, y, 4, '#ffd0dc');
  }),
  box(0, 822, 1000, 512, 0, '#e0d4bc'),
  stroke(
    repeat(
      8,
      (row) =>
        `M0 ${822 + row * 66}H1000${repeat(9, (i) => `M${i * 124 + (row % 2) * 62} ${822 + row * 66}v66`)}`,
    ),
    '#ccbc9c',
    3,
  ),
  box(0, 814, 1000, 12, 0, MARBLE),
  repeat(6, (i) =>
    bush(80 + (i % 2) * 840, 760 + (i >> 1) * 200, 4.4, i % 3 ? '#5cac58' : '#f49cbc'),
  ),
];

/** A ring of marble around a hollow, which shows once the tree is dug out. */
const treePit = ([x, y]: readonly [number, number]) =>
  inked(`M${x - 86} ${y}v14a86 26 0 0 0 172 0v-14Z`, darker(MARBLE, 0.14)) +
  inked(`M${x - 86} ${y}a86 26 0 0 1 172 0a86 26 0 0 1-172 0Z`, MARBLE) +
  oval(x, y, 72, 19, EARTH) +
  oval(x, y + 1, 26, 8, darker(EARTH, 0.5));

/**
 * The given point lies within the earth: for y 952 the earth reaches from 913 to 957, and the
 * marble front from 964 to 1008. The three hollows belong to the backdrop and so remain when the
 * herbs are picked.
 */
const bed = ([x, y]: readonly [number, number]) =>
  shadow(x, y + 56, 98, 10) +
  inked(`M${x - 92} ${y + 12}l14-58h156l14 58Z`, MARBLE) +
  shape(`M${x - 80} ${y + 5}l10-44h140l10 44Z`, EARTH) +
  repeat(3, (i) => oval(x - 48 + i * 48, y - 18 + (i % 2) * 8, 13, 5, darker(EARTH, 0.5))) +
  slab(x - 92, y + 12, 184, 44, darker(MARBLE, 0.08), 3) +
  stroke(`M${x - 80} ${y + 22}h160v24h-160ZM${x - 26} ${y + 34}q13-14 26 0t26 0`, '#c4b4a0', 2.5);

/**
 * Later layers cover earlier ones. The stones of the dog hole reach below y 510, so the grounds
 * must come before them.
 */
export default pictures({
  garden: backdrop(
    ...palace,
    ...wall,
    ...grounds,
    ...gate,
    ...dogHole,
    ...TREE_PLACES.map(treePit),
    ...BED_PLACES.map(bed),
  ),
  leaves: combine(
    190,
    36,
    repeat(6, (i) => fan(25 + i * 28, 30, 26, 4, 130, i % 2 ? '#4ca44c' : '#74c45c')),
  ),
  butterfly: thing('butterfly', { size: 44 }),
});
