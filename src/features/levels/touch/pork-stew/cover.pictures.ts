import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { oval } from '../../../../../art/shapes';
import { BOSS, GRANNY } from './guests';
import art from './pictures';
import cooked from './stew.pictures';

export default cover(
  detail(drawingOf(art.kitchen), 380, 240, 460),
  moved('translate(70 196) scale(.52)', posed(BOSS)),
  moved('translate(180 190) scale(-.52 .52)', posed(GRANNY)),
  place(drawingOf(art.灶台), 10, 106, { width: 230 }),
  oval(125, 148, 90, 30, '#cc8044'),
  ...Object.values(cooked).map((food) => place(drawingOf(food), 33, 114, { width: 184 })),
);
