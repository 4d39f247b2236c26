import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { actor, item } from '../../../../../art/people/photo';
import backdrops from './backdrops.pictures';
import { HUSBAND, WIFE } from './looks';
import art from './pictures';

export default cover(
  detail(drawingOf(backdrops.cellar), 200, 520, 600),
  actor(WIFE, 'crying', 52, { y: 262, scale: 0.62 }),
  actor(HUSBAND, 'scared', 198, { y: 262, scale: 0.62, left: true }),
  place(drawingOf(art.trap), -40, -140, { width: 330 }),
  item('raised-fist-light-skin-tone', 125, 150, 56),
);
