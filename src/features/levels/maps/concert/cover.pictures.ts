import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { MONK, MONKEY, PIG } from './cast';
import { DANCES } from './movements';
import art from './stage.pictures';

export default cover(
  detail(drawingOf(art.stage), 290, 345, 420),
  moved('translate(42 236) scale(.58)', posed(PIG, { play: DANCES.yunnan })),
  moved('translate(208 236) scale(-.58 .58)', posed(MONKEY, { play: DANCES.kafei1, time: 0.5 })),
  moved('translate(122 262) scale(.66)', posed(MONK, { play: DANCES.xiaopingguo, time: 0.15 })),
);
