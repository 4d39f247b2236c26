/** What the girl is rid of, and what she gains. */
import { centred, pictures } from '../../../../../art/drawing';
import { head, part, solid } from '../../../../../art/people/part';
import { disc, faint, oval, repeat, stroke } from '../../../../../art/shapes';

const HAIR = '#3c3038';

export default pictures({
  makeUp: head(
    faint(0.55, oval(-18, 28, 13, 8, '#ff7a98'), oval(46, 28, 9, 7, '#ff7a98')),
    disc(-26, 16, 1.8, HAIR),
  ),
  legHair: part(
    56,
    repeat(5, (i) => stroke(`M-3 ${10 + i * 8}q-7-4-12 2M4 ${14 + i * 8}q7-4 11 2`, HAIR, 1.6)),
  ),
  knit: part(
    56,
    repeat(4, (i) => stroke(`M-8 ${6 + i * 11}l4 5l4-5l4 5l4-5`, '#fff', 2)),
  ),
  tuft: centred(
    56,
    56,
    solid('M-8-14L-22-10L-12-4L-24 6L-10 6L-14 20L-2 10L4 24L8 8L20 12L12 0L20-10L6-14Z', HAIR, 0),
  ),
});
