/*
 * Draws the level's cover: her parents' home, with the rejected outfit on the left and the
 * approved one, mirrored by a negative x scale, on the right.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { APPROVED, dressed, JUST_OUT_OF_BED, PAIRS } from './outfit';
import art from './pictures';

/**
 * At step 0 the approved side is 0, so true takes index 0 and false takes 1; at step 1 the two
 * swap. Each step dresses the look that the step before returned.
 */
const suitor = (isApproved: boolean) =>
  PAIRS.reduce(
    (look, pair, step) => dressed(look, pair[(APPROVED[step] === 0) === isApproved ? 0 : 1]),
    { ...JUST_OUT_OF_BED, mood: 'happy' } as typeof JUST_OUT_OF_BED,
  );

export default cover(
  detail(drawingOf(art.parentsHome), 190, 130, 620),
  moved('translate(64 256) scale(.6)', posed(suitor(false))),
  moved('translate(190 256) scale(-.6 .6)', posed(suitor(true))),
);
