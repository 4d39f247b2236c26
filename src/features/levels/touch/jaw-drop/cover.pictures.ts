import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { BRIDE, GROOM } from './cast';
import hall from './hall.pictures';
import art from './pictures';

export default cover(
  detail(drawingOf(hall.hall), 480, 300, 340),
  moved('translate(66 250) scale(.7)', posed(BRIDE)),
  moved('translate(190 250) scale(-.7 .7)', posed({ ...GROOM, mood: 'shocked' })),
  place(drawingOf(art.jaw), 156, 76, { width: 44, height: 84 }),
  place(drawingOf(art.glasses), 136, 36, { width: 90 }),
);
