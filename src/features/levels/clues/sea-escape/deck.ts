import { held } from '../../../../people/look';
import { foldArms, sitOn } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { scarf } from '../../../../people/wardrobe/accessories';
import { stool } from '../../../../props/furniture/seats';
import { bobbing, swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { type ClueAct, type ClueLevel, standing } from '../shared';
import backdrops from './backdrops.pictures';
import locals from './locals.pictures';
import { CASTAWAY, SKIPPER } from './looks';
import art from './pictures';

/** Safe aboard, with a hot tea. The shark goes hungry, and the crab keeps the phone. */
export function deck(level: ClueLevel): ClueAct {
  const set = sceneSet('甲板', backdrops.deck);
  set.put(bobbing(picture('食客', locals.hungryShark, { scale: 0.8 })), 520, 470);
  const seat = set.stand(stool('凳子', { scale: 1.6 }), 380, 1240);
  const girl = seat.seat.put(person('游客', CASTAWAY).starts(sitOn()));
  girl.wear(scarf('#8fd0e8')).hold(held(art.tea));
  const skipper = set.stand(person('船长', SKIPPER, { scale: 1.5 }), 650, 1130).face('left');
  set.put(swaying(standing('螃蟹', locals.crab).set({ scale: 0.8 }), 4, 0.4), 300, 306);
  return level.layer(set, { speakers: [girl, skipper.loop(foldArms)] });
}
