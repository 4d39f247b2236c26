/*
 * Stages the duel on the people and the dog of a `Park`. `slap` and `bolt` are scripts that end
 * when the story may go on, while the plain functions set moods and movements and return at once.
 * In a round, `slap` comes first and `ownerIsHit` or `playerIsHit` follows; after the last round
 * comes `gloat` or `snarl`, and `bolt` closes a win.
 */
import { glide, type Script, tween } from '../../../../engine';
import type { Movement } from '../../../../people/movement';
import { cry, idle, laugh } from '../../../../people/movements/basics';
import { cheer, clap, stamp } from '../../../../people/movements/feelings';
import { struck } from '../../../../people/movements/quarrels';
import type { Person } from '../../../../people/person';
import { dirt } from '../../../../people/wardrobe/accessories';
import { handPrint } from '../../../../people/wardrobe/basics';
import { messyHair } from '../../../../people/wardrobe/hair';
import { smoke } from '../../../../props/effects/clouds';
import { impact } from '../../../../props/effects/stars';
import { sweat } from '../../../../props/effects/water';
import { picture } from '../../../../ui/build';
import { HER_HAIR } from './looks';
import art from './pictures';
import type { Park } from './scene';

const PALM_SECONDS = 0.4;
const BOLT_SECONDS = 1.5;
/** She stays where she is until the dog has run the leash taut. */
const SLACK_SECONDS = 0.7;
/** Of a face, over the feet. */
const FACE_HEIGHT = 320;

/** What each lost exchange costs the owner, in turn. */
const OWNERS_LOSSES: ((owner: Person) => unknown)[] = [
  (owner) => owner.takeOff('face'),
  (owner) => owner.takeOff('head'),
  (owner) => owner.wear(handPrint()),
  (owner) => owner.takeOff('neck', 'ears').wear(messyHair(HER_HAIR)),
  (owner) => sweat(owner.wear(dirt()), { lasting: true }),
];

/** Flat in the air, both hands on the leash. */
const towed: Movement = {
  length: 0.3,
  glide: 0.15,
  stance: {
    level: 0,
    hip: [-60, 80],
    lean: 66,
    head: -22,
    nearFoot: [-150, 70],
    farFoot: [-140, 96],
  },
  keys: {
    0: { mood: 'scared', near: [70, 46], far: [78, 50], nearHand: 'fist', farHand: 'fist' },
    0.15: { hip: [0, 14], nearFoot: [0, 34], farFoot: [0, -20] },
  },
};

/** The words fly across as a slap in the face. Ends when it lands. */
export function* slap({ set }: Park, from: Person, to: Person): Script {
  // 1 when the target stands to the right, -1 when to the left. The palm then starts 90 in front
  // of the one and stops 80 short of the other, turning from 40 to -30 degrees, or the mirror
  // image of that.
  const side = Math.sign(to.x - from.x);
  const start = { x: from.x + side * 90, y: from.y + FACE_HEIGHT, scale: 0.3, angle: side * 40 };
  const palm = set.addChild(picture('巴掌', art.palm, start));
  const landing = { x: to.x - side * 80, scale: 1.2, angle: -side * 30 };
  // Only the flight is waited for; the impact and whatever the caller does next coincide with the
  // landing.
  yield glide(palm, PALM_SECONDS, landing, 'quadIn');
  const gone = () => palm.destroy();
  // Runs on by itself: the palm rests for 0.2 s, fades for 0.2 s and is then destroyed, so palms
  // do not pile up from round to round.
  tween(palm).delay(0.2).to(0.2, { opacity: 0 }).call(gone).start();
  impact(to, { y: 250, silent: true });
  to.loop(idle).play(struck);
}

export function ownerIsHit({ npc, dog, child }: Park, nth: number): void {
  // `nth` counts from 0. Past the end of the list the optional call skips its argument as well, so
  // even the mood stays as it was.
  OWNERS_LOSSES[nth]?.(npc.mood('angry'));
  dog.loop('sit');
  child.mood('happy').loop(clap);
}

/**
 * Unlike the owner, the player has no list of losses: each hit has the same effect.
 */
export function playerIsHit({ player, npc, dog, child }: Park): void {
  player.mood('sad').wear(handPrint());
  npc.mood('smug');
  dog.loop('bark');
  child.loop(cry);
}

export function gloat({ player, child, npc, dog }: Park): void {
  player.loop(cry);
  child.loop(cry);
  npc.loop(laugh);
  dog.loop('bark');
}

export function snarl({ npc, dog }: Park): void {
  npc.loop(stamp);
  // The bark plays once over the standing loop, which replaces the sitting or barking left from
  // the last round.
  dog.loop('stand').play('bark');
  dog.skeleton.attach(picture('龇牙', art.fangs), 'mouth');
}

/** The dog bolts with its owner in tow. Ends when they are gone. */
export function* bolt({ set, player, child, npc, dog }: Park): Script {
  dog.skeleton.attach(picture('项圈', art.collar, { y: -40 }), 'head');
  // Anchored at its right end and squeezed to a fifth of its length, so it stretches away from
  // that end as the scale grows to 1.
  const slack = { x: 14, y: 64, anchorX: 1, scaleX: 0.2, angle: -7, order: -1 };
  const leash = dog.addChild(picture('牵引绳', art.tautLeash, slack));
  glide(leash, SLACK_SECONDS, { scaleX: 1 }, 'quadIn');
  // As a child of the dog she is carried along by its run, with no crossing of her own.
  npc.loop(towed).setParent(dog);
  // Her position and scale now count from the dog, so the values from the set have to be replaced.
  // She then slides from -86 to -250 in the time the leash takes to tighten.
  npc.set({ x: -86, y: 38, scaleX: 1, scaleY: 1, order: -2 });
  glide(npc, SLACK_SECONDS, { x: -250, y: 0 }, 'quadIn');
  smoke(dog, { lasting: true, silent: true, x: -330, y: 20, colour: '#f0dcb8' });
  const crossing = set.at(-400, 1100);
  // The one movement waited for. It lasts 1.5 s against 0.7 s for the slack, so the leash is taut
  // well before the dog is gone.
  yield glide(dog.loop('run'), BOLT_SECONDS, crossing, 'quadIn');
  // Hides the owner and the leash too, since both are children of the dog.
  dog.active = false;
  player.loop(laugh);
  child.loop(cheer).runTo(set.at(660, 0).x, player.y);
}
