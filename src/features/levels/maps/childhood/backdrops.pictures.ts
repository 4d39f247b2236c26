/** The flat under the roof, cut open like a doll's house, and the meadow that she longs for. */
import { backdrop } from '../../../../../art/backdrops';
import { pictures } from '../../../../../art/drawing';
import { at, bush, inked, rod, scatter, shadow, slab, spot, tree } from '../../../../../art/map';
import { cloud } from '../../../../../art/outdoors';
import { inside, moved } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import type { Colour } from '../../../../people/colour';

/**
 * SKY fills the strip behind the roof, the attic window and the meadow, so all three show the same
 * air. BEAM likewise ties the roof timber to the woodwork downstairs.
 */
const [SKY, BEAM, CREAM, RED] = ['#9cd8f8', '#a86c44', '#fff3da', '#c8483c'];
const BOOKS: Colour[] = ['#e8705c', '#5c94d0', '#f4c454', '#68b888', '#a884c8'];
/**
 * The wall is filled with this path and its wallpaper dots are kept inside the same one, so the
 * two cannot drift apart. It reaches from x = -40 to 1040, past both sides of the sky, which is
 * 1000 wide.
 */
const GABLE = 'M-40 380L500 96L1040 380V500H-40Z';
/**
 * 200 wide, with an arch 60 high over y = 320, so its top lies at 260. The bars follow from this:
 * at x = 500 and 600 the arch is at about 268, which is why the outer two start lower than the
 * middle one.
 */
const WINDOW = 'M450 440V320a100 60 0 0 1 200 0V440Z';

/**
 * Drawn around its own middle, with the tail hanging to 76 below it. The tail comes first, so that
 * the body covers its upper end.
 */
const farKite = (x: number, y: number, scale: number, colour: Colour) =>
  at(
    x,
    y,
    scale,
    stroke('M0 26q-14 14 0 24t-6 26', '#fff', 3),
    inked('M0-24L20-2L0 28L-20-2Z', colour),
    stroke('M0-24V28M-20-2H20', '#fff', 2),
  );

/** A tower of books that stands on (x, y). */
const books = (x: number, y: number, count: number) =>
  repeat(count, (i) => {
    // Counts from the bottom: with y = 492 the first book's top is at 468, the next one's at 444.
    // The sideways shift depends on x as well as on i, so two towers need not lean alike.
    const [left, top] = [x - 58 + scatter(i, x) * 18, y - (i + 1) * 24];
    return (
      slab(left, top, 100, 24, BOOKS[i % 5] as Colour, 4) +
      box(left + 14, top + 6, 84, 12, 2, CREAM)
    );
  });

/**
 * Turns about its own centre, because the move stands before the rotation. Downstairs they hang 80
 * apart and 62 below each other, which leaves 4 and 10 between frames of 76 by 52 before they are
 * turned.
 */
const certificate = (x: number, y: number, turn: number) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    slab(-38, -26, 76, 52, '#f6c860', 3) + box(-32, -20, 64, 40, 0, '#fff6dc'),
    label('奖状', 0, 9, 25, RED),
  );

/**
 * Painted from back to front, so the order is the depth: the view and its kites must come after
 * the window's sky and before its bars. The 90 dots make six rows of 15, with odd rows moved by
 * half a step; dot 17 is column 2 of row 1, at x = 140 + 35 and y = 228.
 */
const attic = [
  box(0, 0, 1000, 400, 0, SKY) + cloud(170, 220, 80, '#fff') + cloud(850, 200, 70, '#fff'),
  shape(GABLE, '#f4c8cc'),
  inside(
    GABLE,
    repeat(90, (i) =>
      disc(
        (i % 15) * 70 + (Math.floor(i / 15) % 2) * 35,
        170 + Math.floor(i / 15) * 58,
        6,
        '#fce4e0',
      ),
    ),
  ),
  rod('M-40 366L500 82L1040 366', '#d86450', 40) + rod('M-40 392L500 108L1040 392', BEAM, 16),
  // Other children's kites, behind bars.
  rod(WINDOW, '#fff', 18) + shape(WINDOW, SKY),
  inside(
    WINDOW,
    disc(480, 310, 26, '#ffe078'),
    oval(590, 460, 170, 62, '#90d070'),
    tree(484, 436, 1.1),
  ),
  farKite(622, 322, 1.1, '#f0584c') + farKite(526, 340, 0.8, '#ffd04a'),
  rod(
    repeat(3, (i) => `M${500 + i * 50} ${i === 1 ? 260 : 268}V440`),
    '#c8d0dc',
    3,
  ),
  slab(430, 438, 240, 16, '#fff', 5),
  // Her bed; even the pillow is a dictionary.
  box(146, 410, 250, 82, 0, '#5c4458'),
  slab(130, 336, 20, 158, CREAM, 9) + slab(392, 366, 20, 128, CREAM, 9),
  slab(150, 386, 242, 28, '#fff', 10) +
    slab(154, 350, 84, 38, RED, 5) +
    label('词典', 196, 379, 27, CREAM),
  inked('M246 388q-4-34 30-32h86q28 0 28 32Z', '#88b8e8'),
  label('a b c', 320, 382, 26, '#fff'),
  books(60, 492, 4) + books(950, 492, 3),
].join('');

/**
 * Also painted from back to front. The ladder's rungs move 1.6 to the right for every 52 down, to
 * keep up with rails that lean by 12 over 410; change one and the other must follow.
 */
const downstairs = [
  box(0, 500, 1000, 380, 0, '#7ca8a4') + box(0, 520, 1000, 20, 0, '#6c9494'),
  // The kitchen corner is tiled.
  box(0, 540, 350, 340, 0, '#e4f0e8'),
  stroke(
    repeat(7, (i) => `M${i * 50 + 50} 540v340M0 ${570 + i * 50}h350`),
    '#c4dcd4',
    3,
  ),
  slab(-10, 740, 136, 140, '#f4d8a0') +
    slab(-10, 726, 142, 18, '#fff', 4) +
    spot(100, 780, 6, BEAM),
  slab(20, 676, 80, 50, '#a8b4c4', 10) + label('补脑汤', 60, 710, 24, '#3c4858'),
  slab(-10, 490, 1020, 34, BEAM) + stroke('M0 499H1000', '#c88c5c', 5),
  // The ladder to the attic.
  rod(
    `M904 470L916 880M976 470L988 880${repeat(7, (i) => `M${906 + i * 1.6} ${520 + i * 52}h72`)}`,
    '#e0b078',
    10,
  ),
  slab(396, 546, 284, 132, '#c8945c', 6) + box(406, 556, 264, 112, 2, '#2c5448'),
  label('距高考仅剩', 538, 596, 32, '#fff') + label('3650天', 538, 654, 54, '#ffe070'),
  repeat(8, (i) =>
    certificate(410 + (i % 4) * 80, 722 + Math.floor(i / 4) * 62, scatter(i, 3) * 10 - 5),
  ),
  box(0, 868, 1000, 466, 0, '#ecd4a8') + slab(350, 854, 660, 16, CREAM),
  // Floor tiles, wider toward the front.
  repeat(32, (i) => {
    const [column, row] = [i % 8, Math.floor(i / 8)];
    // Each row is 20 deeper than the one behind it: the edges lie at 872, 960, 1068, 1196 and
    // 1344. The last is past the floor's end at 1334, so no strip is left bare.
    const [top, bottom] = [row, row + 1].map((n) => 872 + n * 78 + n * n * 10) as [number, number];
    // Edge 4 stays upright at x = 500 and the others fan out from it. At y = 872 a tile is 126
    // wide, so eight of them reach from -4 to 1004 and just cover the width.
    const x = (n: number, y: number) => 500 + (n - 4) * (126 + (y - 872) * 0.11);
    const corners = `M${x(column, top)} ${top}H${x(column + 1, top)}L${x(column + 1, bottom)} ${bottom}H${x(column, bottom)}Z`;
    // Half the tiles are left out, and the floor's own colour shows there as the lighter square.
    return (column + row) % 2 ? shape(corners, '#d8b888') : '';
  }),
  shadow(216, 886, 104, 14) + shadow(786, 884, 106, 12) + shadow(480, 1236, 250, 26),
  shadow(60, 1130, 70, 12) + books(60, 1130, 9) + shadow(944, 1060, 70, 12) + books(944, 1060, 6),
  // The television and its cabinet.
  rod('M712 868v14M860 868v14', BEAM, 10) + slab(688, 792, 196, 78, '#c8945c', 6),
  slab(704, 804, 164, 54, '#dcac74', 4) + slab(764, 824, 44, 12, '#f4c454', 6),
  rod('M750 790l10-16M822 790l-10-16', '#4a4858', 6),
  slab(694, 650, 184, 128, '#4a4858', 12) + box(704, 660, 164, 108, 6, '#2c2c3c'),
  moved(
    'rotate(-12 786 714)',
    slab(708, 694, 156, 42, CREAM),
    label('考完再看', 786, 726, 31, RED),
  ),
  // The violin's stand, and the stool for her mother's bag.
  shadow(196, 1190, 62, 10) +
    rod('M196 1010V1160M196 1156l-44 32M196 1156l44 32M166 1130v14h60v-14', '#5c5468', 6),
  shadow(804, 1228, 72, 12) + rod('M764 1130l-10 96M844 1130l10 96M760 1186h88', BEAM, 11),
  slab(738, 1112, 132, 24, '#c8945c', 11),
].join('');

/**
 * Each rainbow band starts 26 further in and has a radius 26 smaller, so all share the centre x =
 * 500. A stroke of 27 makes neighbours overlap by 1 and leaves no gap. The petals stand 1.257
 * radians apart, a fifth of a turn.
 */
export default pictures({
  room: backdrop(attic, downstairs),
  meadow: backdrop(
    box(0, 0, 1000, 990, 0, SKY) +
      faint(0.4, disc(260, 300, 110, '#fff6c0')) +
      disc(260, 300, 70, '#ffe078'),
    ['#f89890', '#ffd880', '#a8e098', '#a8b8f8']
      .map((colour, i) =>
        stroke(
          `M${-60 + i * 26} 960a${560 - i * 26} ${460 - i * 26} 0 0 1 ${1120 - i * 52} 0`,
          colour,
          27,
        ),
      )
      .join(''),
    cloud(220, 560, 120, '#fff') + cloud(820, 660, 130, '#fff'),
    farKite(430, 260, 1.2, '#68b888') + farKite(190, 700, 1, '#a884c8'),
    oval(820, 980, 460, 190, '#b8e090') + oval(160, 1000, 520, 170, '#a0d880'),
    // Her house, far behind her.
    slab(150, 790, 90, 70, '#f4c8cc') +
      inked('M134 794L195 746L256 794Z', '#d86450') +
      slab(182, 822, 26, 38, BEAM),
    tree(790, 930, 3.6) +
      box(0, 980, 1000, 354, 0, '#8ccc70') +
      bush(640, 990, 3) +
      bush(130, 1000, 3.4),
    repeat(22, (i) =>
      at(
        scatter(i, 1) * 1000,
        1030 + scatter(i, 2) * 280,
        1,
        stroke('M0 0v26', '#58a050', 4),
        repeat(5, (n) =>
          disc(Math.cos(n * 1.257) * 11, Math.sin(n * 1.257) * 11, 8, i % 2 ? '#fff' : '#ffb0c4'),
        ),
        disc(0, 0, 7, '#ffd04a'),
      ),
    ),
  ),
});
