import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { slab, solid } from '../../../../../art/people/part';
import { actor } from '../../../../../art/people/photo';
import { repeat } from '../../../../../art/shapes';
import { cheer } from '../../../../people/movements/feelings';
import backdrops from './backdrops.pictures';
import { DAUGHTER, FATHER } from './looks';

export default cover(
  detail(drawingOf(backdrops.nursery), 230, 260, 560),
  actor(FATHER, 'crying', 78, { y: 268, scale: 0.72 }),
  repeat(2, (i) => solid(slab(14 + i * 122, -4, 11, 200), '#c4cbe8', 3)),
  solid(slab(-4, 150, 151, 11), '#c4cbe8', 3),
  actor(DAUGHTER, 'smug', 198, { y: 226, scale: 0.7, left: true, play: cheer, time: 0.1 }),
);
