/*
 * Builds the sets on which the story is told, out of backdrops, dressed people and props.
 * `meeting` puts the two people in front of a place and hands both back with the set, so that a
 * scene can add moods, movements and props afterwards. `MEETINGS` holds functions and not finished
 * scenes, so nothing in it is built before it is called. The two endings place their own figures
 * and return the bare set.
 */
import { type Picture, tween } from '../../../../engine';
import { type Look, wearing } from '../../../../people/look';
import { cry, foldArms, kneel } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { coins } from '../../../../props/effects/coins';
import { hearts } from '../../../../props/effects/signs';
import { rain, splash } from '../../../../props/effects/water';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { AT_DINNER, BRIDE, COURIER, GROOM, HEIRESS, PARTY_HAT, RUNNY_MAKE_UP } from './cast';
import art from './pictures';
import places from './places.pictures';

const NIGHT_TINT = 0x6874a8;
const FEET_Y = 1070;
const LARGE = { scale: 1.4 };

/** One picture of the story: he at the left, she at the right. */
function meeting(name: string, place: Picture, herLook: Look) {
  const set = sceneSet(name, place);
  const he = set.stand(person('外卖员', COURIER, LARGE), 352, FEET_Y);
  const she = set.stand(person('美女', herLook, LARGE), 660, FEET_Y).face('left');
  return { set, he, she };
}
export type Meeting = ReturnType<typeof meeting>;

function atTheDoor(): Meeting {
  const scene = meeting('layer0', places.villa, { ...HEIRESS, mood: 'crying' });
  // `anchorY: 0` ties the picture to its lower edge, so 950 is the ground under the scooter. That
  // is 120 above `FEET_Y`, which puts it behind the two people.
  scene.set.stand(picture('scooter', art.scooter, { anchorY: 0, scale: 0.8 }), 490, 950);
  return scene;
}

function inTheFlood(): Meeting {
  const scene = meeting('layer1', places.bathroom, wearing(HEIRESS, RUNNY_MAKE_UP));
  const leak = scene.set.put(picture('leak', art.leak, { anchorY: 0.93 }), 490, 380);
  // One pulse takes 0.24 seconds, half of it out to 1.08 and half back. It ends at the width it
  // began with, so the rounds join without a jump.
  tween(leak).to(0.12, { scaleX: 1.08 }).to(0.12, { scaleX: 1 }).repeat().start();
  // The place is counted from the leak's anchor, near its top, with up as positive: -520 is far
  // below it.
  splash(leak, { lasting: true, silent: true, x: 0, y: -520 });
  return scene;
}

/** The scenes with a choice, in their order. */
export const MEETINGS = [
  atTheDoor,
  inTheFlood,
  () => meeting('layer2', places.rooftop, { ...AT_DINNER, mood: 'happy' }),
  () => meeting('layer3', places.lounge, wearing(AT_DINNER, PARTY_HAT)),
];

function darken(set: SceneSet): void {
  set.backdrop.tint = NIGHT_TINT;
  rain(set, { lasting: true });
}

export function shownTheDoor(): Meeting {
  const scene = meeting('layer4', places.villa, { ...AT_DINNER, mood: 'angry' });
  darken(scene.set);
  scene.he.mood('shocked');
  scene.she.loop(foldArms);
  return scene;
}

/** He is left in the rain with one star. */
export function badReview(): SceneSet {
  const set = sceneSet('endLayer0', places.villa);
  set.stand(picture('scooter', art.scooter, { anchorY: 0 }), 640, 1040);
  set.stand(person('外卖员', COURIER, { scale: 1.7 }).starts(kneel).loop(cry), 440, 1200);
  set.put(picture('差评', art.review).with(PopIn), 500, 330);
  darken(set);
  return set;
}

export function wedding(): SceneSet {
  const set = sceneSet('endLayer1', places.villa);
  set.put(picture('花门', art.weddingArch), 500, 884);
  set.put(picture('横幅', art.banner).with(PopIn), 500, 220);
  const groom = set.stand(person('外卖员', GROOM, { scale: 1.6 }), 425, 1200).mood('laughing');
  // `addChild` returns the bride, so the node that joins the set is the same one that the groom
  // then carries. She gets no place of her own.
  groom.carry(set.addChild(person('美女', BRIDE).mood('love')));
  hearts(groom, { lasting: true });
  for (const x of [270, 730]) coins(set, { ...set.at(x, 1150), lasting: true, silent: true });
  return set;
}
