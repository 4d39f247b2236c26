import { centred, combine, pictures } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { inked, rod, slab } from '../../../../art/map';
import { box, disc, faint, oval, repeat, shape, stroke } from '../../../../art/shapes';

// Heads are drawn in greys: each screw tints its own with the colour of its number.

const EDGE = '#585058';
const STEEL = '#c8d2de';

/** The corners of a hexagon that is turned by some degrees and seen at a slant. */
const corners = (radius: number, turn: number, slant: number, y = 0) =>
  Array.from({ length: 6 }, (_, i): [number, number] => {
    const angle = ((i * 60 + turn) * Math.PI) / 180;
    return [radius * Math.cos(angle), y + radius * slant * Math.sin(angle)];
  });

const through = (points: number[][]) => `M${points.join(' ')}Z`;

/** A head from the side and above; its sides are lit from the left. */
function head(turn: number) {
  const top = corners(33, turn, 0.76, -6);
  const sides = top.map(([x, y], i) => {
    const [nextX, nextY] = top[(i + 1) % 6] as [number, number];
    const grey = Math.round(172 - (x + nextX) * 0.8).toString(16);
    const path = `M${x} ${y}L${nextX} ${nextY}v14L${x} ${y + 14}Z`;
    return { path, fill: nextX < x ? shape(path, `#${grey.repeat(3)}`) : '' };
  });
  return centred(
    74,
    72,
    ...sides.map(({ path }) => stroke(path, EDGE, 4)),
    ...sides.map(({ fill }) => fill),
    shape(through(top), '#fff'),
    oval(0, -6, 25, 18.5, '#e2e2e2'),
  );
}

const CROSSING =
  'M-28-15h10C0-15 0 15 18 15h10m-10-11l11 11-11 11M-28 15h10C0 15 0-15 18-15h10m-10-11l11 11-11 11';

const flat = through(corners(27, 0, 1));

export default pictures({
  head0: head(0),
  head1: head(20),
  head2: head(40),
  shaft: combine(
    34,
    64,
    slab(4, 0, 26, 62, STEEL, 8) + box(21, 2, 8, 57, 4, '#9aa6b8') + box(8, 2, 4, 56, 2, '#f0f4f8'),
    stroke(
      repeat(8, (i) => `M3 ${6 + i * 7}q14 5 28-3`),
      '#687488',
      2.4,
    ),
  ),
  flatHead: centred(
    62,
    62,
    stroke(flat, EDGE, 5),
    shape(flat, '#c4c4c4'),
    shape(
      through(
        corners(27, 0, 1)
          .slice(3)
          .concat([[27, 0]]),
      ),
      '#fff',
    ),
    disc(0, 0, 20, '#eaeaea'),
  ),
  hole: centred(50, 50, faint(0.6, disc(0, 2, 22, '#fff')), disc(0, 0, 22, '#3c3448')),
  /** Its jaws lie about the middle, and the handle points left, so that it always stays on the screen. */
  wrench: centred(
    380,
    110,
    inked('M-30-15H-166a15 15 0 0 0 0 30H-30Z', STEEL),
    slab(-184, -18, 100, 36, '#ea5c4c', 17) + box(-170, -11, 74, 7, 3, '#f8a094'),
    inked('M30-26H-15L-29 0L-15 26H30A44 44 0 1 1 30-26Z', STEEL),
  ),
  chain: combine(
    20,
    124,
    repeat(5, (i) => rod(`M10 ${14 + i * 22}v14`, i % 2 ? '#8894a8' : STEEL, i % 2 ? 4 : 9)),
    slab(0, 0, 20, 20, '#f4bc48', 8),
  ),
  glass: {
    ...combine(
      610,
      346,
      faint(0.18, shape('M42 4H568L594 340H16Z', '#d8f4ff')),
      faint(
        0.22,
        shape('M150 4h70L90 340H16ZM240 4h22L132 340h-22ZM520 4h30L440 340h-30Z', '#fff'),
      ),
      stroke('M42 4H568L594 340H16Z', '#d8f4ff', 6),
    ),
    scale: 1,
  },
  lock: thing('locked', { size: 50 }),
  finger: thing('backhand-index-pointing-up', { size: 84 }),
  shuffle: centred(76, 76, stroke(CROSSING, '#1e6b34', 15), stroke(CROSSING, '#fff', 8)),
});
