/*
 * Builds the two closing pictures that the level hands to its curtain, one for the defused bomb
 * and one for the explosion. Both use the same backdrop and floor height but make fresh figures
 * from the shared looks, so nothing carries over from the store.
 */
import type { Node } from '../../../../engine';
import { idle } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { steam } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { sceneSet } from '../../../../props/set';
import backdrops from './backdrops.pictures';
import { BRIDE, GROOM, singed } from './looks';

const FLOOR_Y = 1110;

/** Now he may carry her. */
export function wedding(): Node {
  const set = sceneSet('婚礼', backdrops.wedding);
  const bride = set.stand(person('未婚妻', BRIDE), 520, FLOOR_Y).mood('love');
  const groom = set.stand(person('新郎', GROOM, { scale: 1.5 }), 440, FLOOR_Y);
  hearts(groom.mood('laughing').carry(bride), { lasting: true });
  return set;
}

/** The bomb went off, but the photographer was booked. */
export function singedWedding(): Node {
  const set = sceneSet('婚纱照', backdrops.wedding);
  const couple = [
    set.stand(person('新郎', singed(GROOM), { scale: 1.5 }), 390, FLOOR_Y),
    set.stand(person('未婚妻', singed(BRIDE), { scale: 1.5 }), 610, FLOOR_Y).face('left'),
  ];
  // Both get the same treatment as after the blast in the store, down to the colour of the steam,
  // so the picture follows on from it.
  for (const victim of couple) {
    steam(victim.mood('dizzy').loop(idle), { lasting: true, colour: '#484048' });
  }
  return set;
}
