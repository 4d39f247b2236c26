import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { IN_LAW, MOTHER } from './cast';
import art from './pictures';

export default cover(
  detail(drawingOf(art.corridor), 270, 240, 460),
  moved('translate(44 262) scale(.66)', posed(MOTHER)),
  moved('translate(206 262) scale(-.66 .66)', posed(IN_LAW)),
);
