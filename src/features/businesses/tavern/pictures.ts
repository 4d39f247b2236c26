/*
 * Draws the tavern's furniture, its signs and icons, and the things that lie about in a storey
 * before it opens. The pictures are built from shape strings when the module loads, and the
 * storeys, the dining room and the scene share them. Most are drawn from their top left corner;
 * the hammer is drawn about its grip instead, because a hand holds it.
 */
import { combine, pictures } from '../../../../art/drawing';
import { thing, thingAt } from '../../../../art/emoji';
import { crate, inked, rod, shadow, slab, spot } from '../../../../art/map';
import { part, solid } from '../../../../art/people/part';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { GOLD } from '../../../../art/ui';

/**
 * For the stool and the cash desk, which stand in the same room.
 */
const WOOD = '#8a4c2c';

/**
 * Turns the note about a point near its lower edge, so that two notes with different angles spread
 * like a fan. `bill` lays one at 8 degrees over one at -12.
 */
const banknote = (turn: number) =>
  `<g transform="rotate(${turn} 46 52)">${slab(8, 14, 76, 40, '#f2687c', 4)}${box(13, 19, 66, 30, 2, '#ffb8c0')}${disc(46, 34, 13, '#fff3da')}${label('¥', 46, 42, 22, '#c8283c')}</g>`;

/**
 * Sizes given here matter elsewhere: the scene places the counter by its height. A tint colours a
 * whole picture, so the legs of the table take on some of the cloth's colour too. The ladder of
 * the site widens downwards with its rails: its top rung runs from 41 to 82, its fifth from 25 to
 * 74. The ten beads on the desk stand in two rows of five.
 */
export default pictures({
  bill: combine(92, 68, oval(46, 34, 46, 34, '#fff6b090'), banknote(-12), banknote(8)),
  /** White, to be tinted. */
  table: combine(
    124,
    76,
    shadow(62, 68, 58, 7),
    slab(24, 44, 9, 26, '#a88878') + slab(91, 44, 9, 26, '#a88878'),
    inked('M6 14L2 52q15 10 30 4q15 8 30 2q15 6 30-2q15 6 30-4L118 14Z', '#e8e0e0'),
    inked('M6 14a56 12 0 0 0 112 0a56 12 0 0 0-112 0Z', '#ffffff'),
  ),
  stool: combine(
    48,
    40,
    shadow(24, 35, 22, 4),
    inked('M8 6Q0 22 9 36H39Q48 22 40 6Z', WOOD),
    slab(5, 2, 38, 8, '#dc4a3f', 4),
  ),
  desk: combine(
    92,
    108,
    slab(6, 38, 80, 68, WOOD, 3),
    slab(1, 30, 90, 12, '#b8744a', 3),
    slab(14, 56, 64, 36, '#dc4a3f', 3),
    label('收银', 46, 83, 25, '#ffe9a0'),
    slab(36, 6, 48, 24, '#f8e4b8', 2),
    repeat(10, (i) => oval(43 + (i % 5) * 8.5, i < 5 ? 12 : 23, 3.4, 3, '#5a3020')),
  ),
  /** What the last tenant left behind. */
  junk: combine(
    580,
    250,
    stroke(
      'M0 0L90 20M0 0L64 64M0 0L20 90M30 7Q20 12 21 21Q12 20 7 30M60 13Q42 24 43 43Q24 42 13 60',
      '#fff',
      2,
    ),
    crate(14, 178, 80) + crate(28, 130, 58) + crate(98, 200, 54),
    inked('M440 242L452 176Q500 160 552 176L570 242Q540 250 506 243Q470 250 440 242Z', '#d8d0c8'),
    stroke('M474 184L468 236M530 184L538 236', '#b0a8a0', 3),
  ),
  site: combine(
    250,
    220,
    rod(
      `M22 214L44 8M74 214L84 8${repeat(5, (i) => `M${41 - i * 4} ${34 + i * 38}H${82 - i * 2}`)}`,
      '#e0b070',
      6,
    ),
    slab(196, 178, 40, 38, '#c8d0dc', 4),
    shape('M197 179h38v12q-6 12-10 0q-8 6-14 0q-8 16-14 2Z', '#dc4a3f'),
  ),
  hammer: part(
    80,
    solid('M-5-58H5V14H-5Z', '#c8905a', 2),
    solid('M-22-76H26V-52H-22Z', '#7c8494', 3),
  ),
  sign: combine(210, 50, slab(1, 1, 208, 48, '#3a2428', 6), stroke('M7 7H203V43H7Z', GOLD, 2)),
  counter: combine(
    1000,
    176,
    box(0, 0, 1000, 176, 0, '#5a2c20'),
    box(0, 0, 1000, 8, 0, GOLD),
    box(0, 8, 1000, 6, 0, '#3a1a14'),
  ),
  recipes: thing('open-book', { size: 92 }),
  cashier: combine(92, 92, spot(46, 46, 42, '#ffe9a0'), thingAt('abacus', 16, 16, 60)),
});
