/*
 * Draws the parts of the contract sheet: the paper on its board, the landscape behind the goal,
 * the clip, the red seal and the hand stamp. In a drawing, later shapes lie over earlier ones, so
 * the board comes before the paper and the stamp's foot before its handle.
 */
import { combine, pictures } from '../../../../art/drawing';
import { inked, slab, spot } from '../../../../art/map';
import { box, disc, label, oval, shape, stroke } from '../../../../art/shapes';
import { sliced } from '../../../../art/ui';

/**
 * Shared by the seal's rings and letters and by the lowest band of the stamp, so that the print
 * has the colour of the stamp's foot.
 */
const SEAL = '#d8302c';

/**
 * Centred in the seal's 140 square. Half the stroke lies outside the radius: 65 with a width of 7
 * reaches 68.5, just inside the edge at 70.
 */
const ring = (radius: number, width: number) =>
  `<circle cx="70" cy="70" r="${radius}" fill="none" stroke="${SEAL}" stroke-width="${width}"/>`;

export default pictures({
  paper: sliced(
    combine(
      140,
      140,
      slab(2, 2, 136, 136, '#a8683c', 18),
      box(18, 22, 108, 106, 3, '#7a4828'),
      slab(15, 16, 110, 108, '#fffaea', 3),
      stroke('M27 28H113V112H27Z', '#e0b888', 2),
    ),
    44,
    44,
    44,
    44,
  ),
  view: combine(
    468,
    196,
    slab(1, 1, 466, 194, '#c8e9fa', 16),
    shape('M2 150Q120 126 240 148T466 142V179q0 15-15 15H17q-15 0-15-15Z', '#f0dcb8'),
  ),
  clip: combine(
    190,
    76,
    spot(95, 26, 23, '#f5c04a'),
    disc(95, 23, 9, '#7a4828'),
    inked('M12 72V52q0-16 16-16H162q16 0 16 16V72Z', '#f5c04a'),
    box(28, 43, 134, 6, 3, '#fff0b8'),
  ),
  seal: combine(
    140,
    140,
    ring(65, 7),
    ring(55, 2),
    label('★', 70, 48, 26, SEAL),
    label('顾氏', 70, 88, 42, SEAL),
    label('成交', 70, 114, 22, SEAL),
  ),
  stamp: combine(
    150,
    210,
    inked('M8 172v12a67 22 0 0 0 134 0v-12Z', SEAL),
    inked('M4 146v24a71 22 0 0 0 142 0v-24Z', '#e0a43c'),
    inked('M4 146a71 22 0 0 1 142 0a71 22 0 0 1-142 0Z', '#ffd873'),
    inked('M44 146q18-30 14-76h34q-4 46 14 76q-31 14-62 0Z', '#9a5230'),
    spot(75, 44, 40, '#b0603a'),
    oval(60, 28, 13, 9, '#dc9464'),
  ),
});
