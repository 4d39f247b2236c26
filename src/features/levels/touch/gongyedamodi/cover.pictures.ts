/*
 * Composes the cover from a cut of the harbour, with the plane and the fishing rod laid over it.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import art from './pictures';

export default cover(
  detail(drawingOf(art.harbour), 170, 330, 660),
  place(drawingOf(art.在天空的飞机), 40, 14, { width: 200, turn: -14 }),
  place(drawingOf(art.鱼竿), 110, 104, { width: 130 }),
);
