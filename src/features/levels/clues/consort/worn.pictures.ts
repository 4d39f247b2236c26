/*
 * Draws what goes onto a figure: motifs for chest and skirt, the hen's feathers and comb, and the
 * fox's head and tails. Each drawing is wrapped by `chest`, `head` or `part`, and the fur and
 * cream colours are shared so that head and tails match.
 */
import { pictures } from '../../../../../art/drawing';
import { fluff } from '../../../../../art/fabrics';
import { chest, head, moved, part, round, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { disc, mirrored, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { COLOURS } from './colours';

const FUR = '#ff9440';
const CREAM = '#fff6ea';

/**
 * Drawn for the left side only; the head adds its reflection about x = 0.
 */
const ear = solid('M-58-22L-62-104L-6-56Z', FUR, 3, shape('M-50-44L-53-84L-24-58Z', '#6a3a34'));
/**
 * The fox head sets its eyes at -16 and 36, centred on 10 and not on 0, so the face looks turned
 * to the right.
 */
const eye = (x: number) => oval(x, 0, 11, 13, '#fff') + disc(x + 1, 0, 6, '#3a2a30');
/**
 * The turn is applied before the shift, so every tail pivots on the same root at (0, -10).
 */
const tail = (turn: number) =>
  moved(
    `translate(0 -10) rotate(${turn})`,
    solid('M0 0C-44-50-36-120 8-168C10-120 50-70 0 0Z', FUR, 5, oval(0, -160, 44, 44, CREAM)),
  );
/** Three of a kind, on the skirt of a robe. */
const strewn = (name: string) =>
  part(136, item(name, -20, 88, 34), item(name, 22, 66, 28, 20), item(name, -6, 36, 22));

/**
 * The nine tails stand 27 degrees apart, in pairs from the outside in: -108, 108, -81, 81 and so
 * on. The ninth has i = 8, which gives 108 - 4 * 27 = 0, so the upright tail is painted last, over
 * the others.
 */
export default pictures({
  peonies: chest(item('hibiscus', -10, -58, 30), item('hibiscus', 14, -14, 30, 40)),
  blossoms: strewn('cherry-blossom'),
  moon: part(136, item('crescent-moon', -6, 76, 52), item('star', 26, 94, 18)),
  phoenix: part(136, item('phoenix', 0, 70, 78)),
  collar: chest(
    solid(fluff(2, -92, 42, 20, 10), COLOURS.phoenix.trim, 3),
    disc(8, -82, 7, '#e0403c'),
  ),
  feathers: chest(
    solid(fluff(0, -26, 56, 62, 14), COLOURS.hen.cloth, 7, oval(14, -20, 26, 36, CREAM)),
  ),
  comb: head(
    solid(fluff(0, -88, 34, 22, 7), '#ee4038', 3),
    solid('M-64-18Q-66-78 2-78Q64-76 64-26Q0-46-64-18Z', COLOURS.hen.cloth, 5),
    solid('M26-54L88-40L30-26Z', COLOURS.hen.trim, 2) + disc(8, -56, 5, '#3a2a30'),
  ),
  foxHead: head(
    ear + mirrored(0, ear),
    solid(
      'M0-64Q58-64 66-4L84 22L60 30Q44 66 6 68Q-44 66-60 30L-84 22L-66-4Q-58-64 0-64Z',
      FUR,
      5,
      shape('M-90 20Q-24 4 14 34Q44 6 90 20V80H-90Z', CREAM),
    ),
    eye(-16) + eye(36) + oval(14, 32, 10, 7, '#3a2a30') + solid(round(14, 52, 7), '#c8504c', 0),
    stroke('M-22 34l-34-2M-20 42l-30 8M44 34l32-2M42 42l28 8', '#8a5a44', 2),
  ),
  tails: part(
    190,
    repeat(9, (i) => tail((i % 2 ? 1 : -1) * (108 - Math.floor(i / 2) * 27))),
  ),
});
