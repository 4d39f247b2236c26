/*
 * Makes the cover from a detail of the room, with the girl and her mother before it; the negative
 * x scale mirrors the mother.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import art from './backdrops.pictures';
import { GIRL, MOTHER } from './cast';

export default cover(
  detail(drawingOf(art.room), 290, 500, 500),
  moved('translate(76 216) scale(.7)', posed(GIRL)),
  moved('translate(186 232) scale(-.62 .62)', posed(MOTHER)),
);
