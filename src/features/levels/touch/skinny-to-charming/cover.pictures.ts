/*
 * Draws the cover: the man before and after, side by side.
 */
import { cover } from '../../../../../art/cover';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { box, shape } from '../../../../../art/shapes';
import { flex } from '../../../../people/movements/feelings';
import { CHARMER, lookOf, slouch, WEAKLING } from './cast';

/**
 * The bright half has a slanting edge, from x 120 at the top to 90 at the bottom. The negative x
 * scale mirrors the charmer, who is also drawn larger, .62 high against .5. The weakling needs a
 * mood here, as `lookOf` gives none.
 */
export default cover(
  box(0, 0, 250, 190, 0, '#54707c'),
  shape('M120 0H250V190H90Z', '#ffc44c'),
  moved(
    'translate(44 206) scale(.5)',
    posed({ ...lookOf(WEAKLING), mood: 'tired' }, { play: slouch }),
  ),
  moved('translate(176 230) scale(-.68 .62)', posed(CHARMER, { play: flex })),
);
