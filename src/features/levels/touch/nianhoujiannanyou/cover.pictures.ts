/*
 * Composes the cover from the level's own art: an enlarged corner of the room, a door slab with
 * the boyfriend's window on it, and the girl in front.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { slab } from '../../../../../art/map';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { GIRL } from './couple';
import art from './pictures';

export default cover(
  detail(drawingOf(art.room), 140, 200, 460),
  slab(144, 6, 102, 190, '#c85c48', 4),
  place(drawingOf(art.男友敲门), 150, 16, { width: 90 }),
  moved('translate(76 266) scale(.7)', posed(GIRL)),
);
