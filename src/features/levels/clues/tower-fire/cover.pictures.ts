/*
 * Composes the level's cover from part of the rooftops backdrop, the plank, and the two actors in
 * front. The daughter is drawn a little larger, and the mother is turned left towards her, in the
 * middle of hail.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { actor } from '../../../../../art/people/photo';
import backdrops from './backdrops.pictures';
import { DAUGHTER, MOTHER } from './looks';
import { hail } from './movements';
import art from './pictures';

export default cover(
  detail(drawingOf(backdrops.rooftops), 220, 520, 560),
  place(drawingOf(art.plank), 70, 144, { width: 112 }),
  actor(DAUGHTER, 'crying', 46, { y: 160, scale: 0.52 }),
  actor(MOTHER, 'scared', 196, { y: 158, scale: 0.43, left: true, play: hail }),
);
