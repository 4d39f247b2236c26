import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { SUITOR } from './cast';
import art from './pictures';

export default cover(
  detail(drawingOf(art.landing), 320, 340, 500),
  place(drawingOf(art.lock0), 132, 70, { width: 82 }),
  moved('translate(58 250) scale(.62)', posed(SUITOR)),
);
