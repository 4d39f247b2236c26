import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { actor } from '../../../../../art/people/photo';
import backdrops from './backdrops.pictures';
import locals from './locals.pictures';
import { TOURIST } from './looks';
import { teeter } from './movements';
import art from './pictures';

export default cover(
  detail(drawingOf(backdrops.clifftop), 200, 500, 700),
  place(drawingOf(art.sign), 6, 56, { width: 60, turn: -10 }),
  place(drawingOf(locals.shark), 182, 112, { width: 66 }),
  actor(TOURIST, 'scared', 124, { y: 170, scale: 0.46, play: teeter }),
);
