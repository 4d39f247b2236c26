import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { GIRL } from './couple';
import art from './pictures';

export default cover(
  detail(drawingOf(art.room), 340, 200, 460),
  place(drawingOf(art.男友敲门), 146, 56, { width: 96 }),
  moved('translate(76 266) scale(.7)', posed(GIRL)),
);
