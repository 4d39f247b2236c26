import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { BRIDE, GROOM } from './cast';
import art from './pictures';

export default cover(
  detail(drawingOf(art.hall), 220, 300, 440),
  place(drawingOf(art.curtain), -4, -4, { width: 258 }),
  place(drawingOf(art.doubleHappiness), 85, 26, { width: 80 }),
  moved('translate(62 260) scale(.58)', posed(GROOM)),
  moved('translate(188 260) scale(-.58 .58)', posed(BRIDE)),
);
