import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import art from './pictures';
import { DIVA, SLEEPER } from './team';

export default cover(
  detail(drawingOf(art.hall), 200, 160, 600),
  place(drawingOf(art.idleBanner), 14, 6, { width: 222 }),
  moved('translate(80 262) scale(.62)', posed(DIVA)),
  moved('translate(172 262) scale(.62)', posed(SLEEPER)),
);
