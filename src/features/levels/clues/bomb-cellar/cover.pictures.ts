/*
 * Composes the level's cover from its own drawings and looks, so a change to the bomb, the clock
 * or the couple's clothes shows here too. The time on the clock is a fixed label, not a running
 * countdown.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { actor } from '../../../../../art/people/photo';
import { label } from '../../../../../art/shapes';
import backdrops from './backdrops.pictures';
import { BRIDE, GROOM } from './looks';
import art from './pictures';

export default cover(
  detail(drawingOf(backdrops.store), 250, 330, 520),
  place(drawingOf(art.display), 75, 4, { width: 100 }) + label('00:03', 125, 38, 28, '#ff5a4c'),
  actor(GROOM, 'shocked', 44, { y: 256, scale: 0.62 }),
  actor(BRIDE, 'scared', 206, { y: 256, scale: 0.62, left: true }),
  place(drawingOf(art.bomb), 83, 98, { width: 84 }),
);
