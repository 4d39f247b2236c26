/*
 * Composes the cover from a crop of the village backdrop, the girl with crossed looks facing the
 * scolding gossip, and a high-voltage sign between them.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { actor, item } from '../../../../../art/people/photo';
import { scold } from '../../../../people/movements/quarrels';
import { GIRL, GOSSIP } from './looks';
import art from './pictures';

export default cover(
  detail(drawingOf(art.village), 180, 300, 640),
  actor(GIRL, 'cross', 58, { y: 256, scale: 0.64 }),
  actor(GOSSIP, 'sly', 192, { y: 250, scale: 0.66, left: true, play: scold, time: 0 }),
  item('high-voltage', 124, 42, 70),
);
