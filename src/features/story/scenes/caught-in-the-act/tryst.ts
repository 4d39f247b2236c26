/*
 * Builds the moonlit set, and returns it as a clue hunt together with the script that ends it.
 * Three clues have to be found: the letter, the lady's face and the general's hand. Finding one
 * changes the people in the set, and the ending carries on from there, with the letter flying off
 * and the heart gone. Positions in the set count downwards from the top, while offsets on a person
 * or a picture count upwards.
 */
import { Common5 } from '../../../../core/common5';
import { glide, HEIGHT, type Script } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { spotOver } from '../../../../kit/clues/spots';
import { ANCIENT, IRON_GENERAL } from '../../../../people/cast';
import { held } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { crouch, kneel, point } from '../../../../people/movements/basics';
import { beg, startle } from '../../../../people/movements/feelings';
import { film, scold } from '../../../../people/movements/quarrels';
import { person } from '../../../../people/person';
import { steam } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { sweat } from '../../../../props/effects/water';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { closeUp } from '../close-up';
import { BUNDLE, LINES } from './lines';
import art from './pictures';

/** For two who face each other, 190 units apart. */
const holdHands: Movement = {
  length: 1.8,
  keys: {
    0: { far: [88, -52], near: [-20, -84], lean: 2, head: -3 },
    0.9: { far: [88, -46], lean: 3, head: 3 },
  },
};

/** The foot of the wall by moonlight: two on a white carpet, and two more behind the bushes. */
export function tryst() {
  const set = sceneSet('mainNode', art.sky);
  // He waits out of sight, behind the wall.
  const prince = set.put(person('林邪', ANCIENT.BROTHER, { active: false }), 520, 780);
  const wall = set.put(picture('城墙', art.wall), 500, HEIGHT / 2, prince);
  const lady = set.stand(person('储君夫人', ANCIENT.SISTER), 402, 880).mood('shy').loop(holdHands);
  const general = set.stand(person('将军', IRON_GENERAL, { scale: 1.1 }), 602, 884);
  general.face(lady).takeOff('feet').mood('love').loop(holdHands);
  const heart = bobbing(set.put(picture('心', art.heart), 498, 640, wall));
  const hero = set.stand(person('男主', ANCIENT.HERO), 272, 1180).starts(crouch).mood('sly');
  const streamer = set.stand(person('楚瑶', ANCIENT.STREAMER), 716, 1180).face('left');
  streamer.starts(crouch).loop(film);
  // The bushes are added after the crouching pair and stand a little lower, at 1212 against 1180,
  // so they hide the two from the front.
  for (const x of [236, 770]) set.stand(picture('灌木', art.bush, { anchorY: 0 }), x, 1212);

  // No clue in itself: it only brings up the letter, which is one.
  const envelope = set.addChild(
    picture('xinTouchArea', art.envelope, { ...set.at(480, 1080), angle: 10 }),
  );
  const letter = set.addChild(closeUp('信件', art.letter, set.at(500, 330)));

  // The number at the start of each line in `LINES` is a place in `speakers`, so the two orders
  // must agree. The clues themselves may be found in any order.
  const act = clueAct('layer', set, {
    bundle: BUNDLE,
    speakers: [hero, lady, general],
    clues: [
      {
        name: '信纸',
        icon: art.letter,
        spot: letter,
        line: LINES.letter,
        // The hero now holds the letter that the ending takes from him again.
        after() {
          hero.hold(held(art.heldLetter)).loop(film);
          streamer.mood('laughing');
        },
      },
      {
        name: '储君夫人',
        icon: art.lady,
        spot: spotOver(lady, 'lianTouchArea'),
        line: LINES.lady,
        after() {
          hearts(lady, { scale: 0.7 });
        },
      },
      {
        name: '将军的手',
        icon: art.hands,
        spot: spotOver(general, 'shouTouchArea'),
        line: LINES.hand,
        after() {
          steam(general, { colour: '#ffc0d0', scale: 0.6 });
          // It stays at this size until the ending destroys it.
          glide(heart, 0.3, { scale: 1.5 }, 'backOut');
        },
      },
    ],
  });

  // The letter's spot cannot be tapped before this, so the clue always takes two taps.
  act.on(envelope, () => {
    letter.active = true;
    Common5.playRecipe(effects.tear);
  });

  /** The proof goes up by pigeon, and the husband looks over the wall. */
  function* expose(): Script {
    yield 0.5;
    // The letter leaves his hand because the pigeon carries it from here on.
    hero.takeOff('hand').loop(point);
    const pigeon = set.addChild(picture('信鸽', art.pigeon, set.at(340, 1000)));
    pigeon.addChild(picture('信', art.heldLetter, { y: -44, scale: 0.7 }));
    Common5.playRecipe(effects.swoosh);
    // Waited for, so that the husband does not look up before the pigeon is in the air.
    yield glide(pigeon, 0.7, set.at(680, 280), 'sineOut');
    bobbing(pigeon);

    prince.set({ active: true }).mood('shocked');
    // He rises 230 units. His place at 550 is still lower than the wall's top at 430, so the wall
    // goes on hiding his lower half.
    yield glide(prince, 0.3, set.at(520, 550), 'backOut');
    // Attached to the head, so that it follows when he starts to scold. It drops from 400 to 78
    // above the joint, and his anger waits until it has landed.
    const hat = prince.skeleton.attach(picture('绿帽子', art.greenHat, { y: 400 }), 'head');
    yield glide(hat, 0.3, { y: 78 }, 'quadIn');
    Common5.playRecipe(effects.gong);
    prince.mood('angry').loop(scold);
    heart.destroy();
    lady.play(startle);
    // Only his start is waited for. Hers began just before and plays at the same time.
    yield general.play(startle);

    general.face('right').mood('scared').loop(beg);
    sweat(general, { lasting: true });
    yield lady.mood('crying').play(kneel);
    lady.loop(point);
  }

  // The clue hunt is for the scene itself, and `expose` for its ending, which must start it.
  return { act, expose };
}
