/*
 * Composes the cover from the palace hall, the king in love and the consort with her tails out,
 * caught at the first moment of her dance.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { actor, item } from '../../../../../art/people/photo';
import { dance } from '../../../../people/movements/feelings';
import { KING, NINE_TAILED } from './looks';
import art from './pictures';

export default cover(
  detail(drawingOf(art.hall), 200, 170, 600),
  actor(NINE_TAILED, 'sly', 178, { y: 246, scale: 0.62, left: true, play: dance, time: 0 }),
  actor(KING, 'love', 60, { y: 270, scale: 0.66 }),
  item('red-heart', 118, 34, 30, 12),
);
