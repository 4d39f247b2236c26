import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { GIRL, MOTHER } from './cast';
import art from './pictures';

export default cover(
  detail(drawingOf(art.room), 270, 336, 460),
  moved('translate(76 216) scale(.7)', posed(GIRL)),
  moved('translate(186 232) scale(-.62 .62)', posed(MOTHER)),
);
