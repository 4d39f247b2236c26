import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { BOYFRIEND, GIRL } from './couple';
import farm from './farm.pictures';

export default cover(
  detail(drawingOf(farm.room), 340, 168, 460),
  moved('translate(196 295) scale(-.64 .64)', posed(BOYFRIEND)),
  place(drawingOf(farm.door), 134, 51, { width: 111 }),
  moved('translate(64 266) scale(.7)', posed(GIRL)),
);
