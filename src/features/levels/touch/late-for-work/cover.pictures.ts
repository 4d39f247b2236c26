import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import type { Look } from '../../../../people/look';
import { BOSS, STAFF } from './cast';
import art from './pictures';

export default cover(
  detail(drawingOf(art.entrance), 330, 420, 500),
  moved('translate(58 262) scale(.64)', posed(STAFF[0] as Look)),
  moved('translate(192 262) scale(-.66 .66)', posed({ ...BOSS, mood: 'angry' })),
  thingAt('alarm-clock', 94, 4, 62),
);
