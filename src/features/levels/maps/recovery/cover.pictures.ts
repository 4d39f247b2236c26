import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { sitOn } from '../../../../people/movements/basics';
import { HUSBAND, WIFE } from './cast';
import art from './pictures';
import ward from './ward.pictures';

export default cover(
  detail(drawingOf(ward.room), 250, 390, 500),
  place(drawingOf(art.wheelchair), 12, 74, { width: 144 }),
  moved('translate(84 190) scale(.56)', posed(HUSBAND, { stance: sitOn(70) })),
  moved('translate(196 210) scale(-.56 .56)', posed({ ...WIFE, mood: 'sly' })),
);
