import { held } from '../../../../people/look';
import { foldArms, sitOn } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { scarf } from '../../../../people/wardrobe/accessories';
import { stool } from '../../../../props/furniture/seats';
import { sceneSet } from '../../../../props/set';
import type { ClueAct, ClueLevel } from '../shared';
import backdrops from './backdrops.pictures';
import { CASTAWAY, SKIPPER } from './looks';
import art from './pictures';

/** Safe aboard, with a hot tea. */
export function deck(level: ClueLevel): ClueAct {
  const set = sceneSet('甲板', backdrops.deck);
  const seat = set.stand(stool('凳子', { scale: 1.4 }), 400, 1150);
  const girl = seat.seat.put(person('游客', CASTAWAY).starts(sitOn()));
  girl.wear(scarf('#8fd0e8')).hold(held(art.tea));
  const skipper = set.stand(person('船长', SKIPPER, { scale: 1.4 }), 634, 1070).face('left');
  return level.layer(set, { speakers: [girl, skipper.loop(foldArms)] });
}
