/*
 * Draws the three stages of earth that cover a piece, plus its shadow. The crusts share one frame
 * of 320 by 310 and a common ground line, so one can replace another without the piece seeming to
 * move. They get lower from step to step, and the height also sets the number of crumbs: 80, 45
 * and 18 give 9, 5 and 2.
 */
import { combine, pictures } from '../../../../art/drawing';
import { inked, scatter, shadow } from '../../../../art/map';
import { oval, repeat, shape, stroke } from '../../../../art/shapes';

/**
 * The crumbs are a lighter and a darker shade around this one, so a change here should carry over
 * to them.
 */
const EARTH = '#b08458';

/** Earth around the foot of a piece of 300 units, which stands on y = 290. */
const clod = (outline: string, height: number, cracks: string) =>
  combine(
    320,
    310,
    inked(outline, EARTH),
    shape('M30 288q130 -30 260 0q-130 22 -260 0Z', '#94683e'),
    stroke(cracks, '#5c3c24', 4),
    repeat(Math.round(height / 9), (i) =>
      oval(
        66 + scatter(i, 1) * 190,
        282 - scatter(i, 2) * height * 0.62,
        5 + (i % 3) * 3,
        4 + (i % 2) * 2,
        i % 2 ? '#bc9064' : '#744c2c',
      ),
    ),
  );

/** What each step of an appraisal takes off. */
export default pictures({
  shadow: combine(320, 310, shadow(160, 290, 150, 18)),
  jiandingqian: clod(
    'M40 290l-4 -30l18 -20l8 -26l30 -6l20 22l26 -4l24 16l32 -18l22 4l20 -18l28 18l4 28l16 12l-4 22q-120 26 -240 0Z',
    80,
    'M104 226l6 24l-14 18M214 232l-6 22l16 16',
  ),
  diyici: clod(
    'M48 290l4 -24l24 -16l26 10l24 -4l30 12l38 -12l24 4l24 -12l26 20l4 22q-112 24 -224 0Z',
    45,
    'M122 258l-4 16M214 262l6 16',
  ),
  dierci: clod('M56 290l16 -20l34 -4l30 12l44 -8l34 6l26 -12l26 26q-104 20 -210 0Z', 18, ''),
});
