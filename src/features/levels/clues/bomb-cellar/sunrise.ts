/*
 * Sets up a dawn scene and returns it as a node for others to show. Both figures are placed on the
 * ground first; then he lifts her, and lasting hearts are attached to what carry returns.
 */
import type { Node } from '../../../../engine';
import { person } from '../../../../people/person';
import { hearts } from '../../../../props/effects/signs';
import { sceneSet } from '../../../../props/set';
import backdrops from './backdrops.pictures';
import { BRIDE, GROOM } from './looks';

/** Now he may carry her. */
export function sunrise(): Node {
  const set = sceneSet('天亮了', backdrops.sunrise);
  const bride = set.stand(person('未婚妻', BRIDE), 520, 1170).mood('love');
  const groom = set.stand(person('新郎', GROOM, { scale: 1.55 }), 420, 1170);
  hearts(groom.mood('laughing').carry(bride), { lasting: true });
  return set;
}
