/*
 * Acts out the damage of the duel on the people and weather of the village. For each exchange
 * strike comes first, then singeGossip or singeGirl leaves a lasting mark, and recover sets both
 * back to their idle loops unless the girl has no lives left, when defeat takes over. The victim
 * keeps reeling in between, because strike does not end that loop itself.
 */
import { type Script, tween } from '../../../../engine';
import { held, inFarHand } from '../../../../people/look';
import { idle, kneel, laugh } from '../../../../people/movements/basics';
import { cheer, reel, shiver } from '../../../../people/movements/feelings';
import { type Person, person } from '../../../../people/person';
import { dirt } from '../../../../people/wardrobe/accessories';
import { rags, shorts } from '../../../../people/wardrobe/basics';
import { smoke } from '../../../../props/effects/clouds';
import { dizziness } from '../../../../props/effects/stars';
import { picture } from '../../../../ui/build';
import { binoculars, blossoms, frizz, X_RAYED } from './looks';
import { flutter, jolt } from './movements';
import art from './pictures';
import type { Village } from './scene';
import worn from './worn.pictures';

/**
 * With the pauses this makes 2 × 3 halves of 0.25 s, the 1.5 s of strike.
 */
const FLASHES = 3;
/** Of each flash, and of the pause after it. */
const FLASH_SECONDS = 0.25;

/** Her informers desert her. */
const flee = (who: Person, x: number) => void who.mood('scared').runTo(x, who.y);

/** What each lost exchange costs the gossip, in turn. */
const GOSSIPS_LOSSES: ((village: Village) => unknown)[] = [
  ({ gossip }) => gossip.wear(dirt()),
  ({ gossip }) => gossip.wear(frizz),
  ({ gossip }) => gossip.takeOff(blossoms).wear(rags('#a8505a')),
  ({ gossip }) => gossip.takeOff(binoculars).hold(inFarHand(held(worn.burntFan))),
  ({ grandpa }) => flee(grandpa, 640),
  ({ gossip }) =>
    smoke(gossip.wear(shorts('#4a5048')), { lasting: true, y: 360, scale: 0.6, colour: '#8c8490' }),
  ({ granny }) => flee(granny, -640),
  ({ gossip }) => gossip.become({ complexion: '#b8a098' }),
];

/**
 * Past the end of the list nothing happens.
 */
export const singeGossip = (village: Village, nth: number) => void GOSSIPS_LOSSES[nth]?.(village);

export function singeGirl({ girl, gossip }: Village, livesLeft: number): void {
  // The first mistake leaves 1 life and dirt on her; the second leaves 0 and stands her hair on
  // end.
  girl.wear(livesLeft > 0 ? dirt() : frizz).mood('sad');
  gossip.loop(laugh);
}

/** Takes 1.5 s, and leaves the victim reeling. */
export function* strike({ set, cloud, bolt }: Village, victim: Person): Script {
  const { x, y, scaleX, scaleY, order } = victim;
  // The double copies the victim's place, scale and order, so that swapping the two looks like one
  // body lit through.
  const skeleton = set
    .addChild(person('骨架', X_RAYED, { x, y, scaleX, scaleY, order }))
    .loop(jolt);
  set.addChild(picture('焦痕', art.scorch, { x, y, order: order - 1, opacity: 90 }));
  // Runs alongside the flashes and takes 0.12 + 1.6 + 0.6 = 2.32 s, so the cloud is back at x 0
  // before the flashes and the level's reeling pause, 3 s together, are over.
  tween(cloud).to(0.12, { x }).delay(1.6).to(0.6, { x: 0 }, 'sineInOut').start();
  bolt.active = true;
  victim.mood('shocked').loop(jolt);
  for (let half = 0; half < 2 * FLASHES; half++) {
    // Even halves show the skeleton, odd ones the victim. The sixth half is odd, so the victim is
    // visible when the loop ends.
    victim.active = half % 2 === 1;
    skeleton.active = !victim.active;
    yield FLASH_SECONDS;
  }
  skeleton.destroy();
  bolt.active = false;
  dizziness(victim.loop(reel));
}

export function recover({ girl, gossip }: Village): void {
  // Resets both, since either may have been struck and the gossip may still be laughing at the
  // girl. Their moods stay as they are.
  girl.loop(idle);
  gossip.loop(flutter);
}

export function surrender({ girl, gossip, cloud, sun }: Village): void {
  gossip
    .hold(inFarHand(held(worn.whiteFlag)))
    .starts(kneel)
    .mood('crying')
    .loop(flutter);
  girl.loop(cheer);
  // The bolt hangs from the cloud and goes with it.
  cloud.active = false;
  sun.active = true;
}

export function defeat({ girl }: Village): void {
  girl.starts(kneel).mood('crying').loop(shiver);
}
