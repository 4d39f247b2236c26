/*
 * Builds the scene shown once the call has been made. The guard kneels over his written apology,
 * while the fireman flexes beside the clapping mother and the cheering daughter. It only sets up
 * poses and loops, so the caller can show the returned set as it is.
 */
import type { Node } from '../../../../engine';
import { held, wearing } from '../../../../people/look';
import { kneel } from '../../../../people/movements/basics';
import { browse } from '../../../../people/movements/chores';
import { cheer, clap, flex } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { dirt } from '../../../../people/wardrobe/accessories';
import { sceneSet } from '../../../../props/set';
import backdrops from './backdrops.pictures';
import { DAUGHTER, FIREMAN, GUARD, MOTHER } from './looks';
import art from './pictures';

/** Both are down the ladder, and the fire is out, and the guard reads out his apology. */
export function rescue(): Node {
  const set = sceneSet('获救', backdrops.morning);
  const guard = person('保安', wearing(GUARD, dirt()), { scale: 0.8 }).starts(kneel);
  // His scale of 0.8 at y 564, against 1.55 and more below y 1200, makes him look far behind the
  // others.
  set.put(guard.hold(held(art.apology)).mood('crying').loop(browse), 310, 564);
  set.stand(person('消防员', FIREMAN, { scale: 1.55 }).face('left').loop(flex), 690, 1220);
  // The moods set here and on the next figure replace the worried and crying ones of the shared
  // looks.
  set.stand(person('妈妈', MOTHER, { scale: 1.55 }).mood('happy').loop(clap), 320, 1230);
  set.stand(person('朵朵', DAUGHTER, { scale: 1.6 }).mood('laughing').loop(cheer), 490, 1300);
  return set;
}
