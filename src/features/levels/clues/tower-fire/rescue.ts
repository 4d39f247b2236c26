import type { Node } from '../../../../engine';
import { cheer, clap, flex } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { hearts } from '../../../../props/effects/signs';
import { sceneSet } from '../../../../props/set';
import backdrops from './backdrops.pictures';
import { DAUGHTER, FIREMAN, MOTHER } from './looks';

/** Both are down the ladder, and the fire is out. */
export function rescue(): Node {
  const set = sceneSet('获救', backdrops.morning);
  set
    .stand(person('消防员', FIREMAN, { scale: 1.2 }), 670, 1130)
    .face('left')
    .loop(flex);
  set
    .stand(person('妈妈', MOTHER, { scale: 1.2 }), 320, 1130)
    .mood('happy')
    .loop(clap);
  const daughter = set.stand(person('朵朵', DAUGHTER, { scale: 1.3 }), 490, 1210);
  hearts(daughter.mood('laughing').loop(cheer), { lasting: true });
  return set;
}
