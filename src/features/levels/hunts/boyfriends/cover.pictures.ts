import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { actor } from '../../../../../art/people/photo';
import { repeat } from '../../../../../art/shapes';
import backdrops from './backdrops.pictures';
import { boyfriend, GIRL } from './looks';

export default cover(
  detail(drawingOf(backdrops.flat), 600, 370, 330),
  repeat(10, (n) =>
    actor(boyfriend(n), n % 2 ? 'shocked' : 'love', 25 + (n % 5) * 50, {
      y: n < 5 ? 150 : 212,
      scale: 0.4,
      left: n % 5 > 2,
    }),
  ),
  actor(GIRL, 'sly', 122, { y: 290, scale: 0.68 }),
);
