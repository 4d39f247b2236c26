/*
 * Composes the cover from a detail of the park, the player, the owner and a small snapshot of the
 * dog. It reuses the level's looks, with the player's mood changed to scared.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { actor } from '../../../../../art/people/photo';
import { snapshot } from '../../../../../art/snapshot';
import { dog } from '../../../../props/animals/dog';
import { COAT, OWNER, PLAYER } from './looks';
import art from './pictures';

export default cover(
  detail(drawingOf(art.park), 200, 400, 600),
  actor(PLAYER, 'scared', 46, { y: 236, scale: 0.6 }),
  actor(OWNER, 'smug', 204, { y: 240, scale: 0.6, left: true }),
  place(snapshot(dog('', COAT)), 50, 86, { width: 136 }),
);
