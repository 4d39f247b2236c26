/*
 * Composes the cover picture: part of the villa behind, the courier and the heiress in front, and
 * the bouquet between them. Her negative x scale mirrors her.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { COURIER, HEIRESS } from './cast';
import art from './pictures';
import places from './places.pictures';

export default cover(
  detail(drawingOf(places.villa), 150, 270, 700),
  moved('translate(68 250) scale(.66)', posed(COURIER)),
  moved('translate(196 250) scale(-.66 .66)', posed({ ...HEIRESS, mood: 'love' })),
  place(drawingOf(art.鲜花), 96, 104, { width: 76 }),
);
