import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { shiver } from '../../../../people/movements/feelings';
import { lurch } from '../../../../people/undead';
import { PIGSY, ZOMBIE_MONKEY } from './cast';
import land from './land.pictures';

export default cover(
  detail(drawingOf(land.night), 200, 280, 600),
  moved('translate(72 226) scale(.6)', posed(PIGSY, { play: shiver })),
  moved('translate(196 226) scale(-.6 .6)', posed(ZOMBIE_MONKEY, { play: lurch })),
);
