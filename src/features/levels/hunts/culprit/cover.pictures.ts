import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { actor, item } from '../../../../../art/people/photo';
import backdrops from './backdrops.pictures';
import { COURIER, HUSBAND } from './looks';

export default cover(
  detail(drawingOf(backdrops.home), 290, 240, 520),
  actor(HUSBAND, 'sly', 56, { y: 270, scale: 0.68 }),
  actor(COURIER, 'scared', 196, { y: 270, scale: 0.68, left: true }),
  item('magnifying-glass-tilted-left', 128, 146, 84),
);
