import { Common5 } from '../../../../core/common5';
import { glide, type Script, tween } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { spotOver } from '../../../../kit/clues/spots';
import {
  BROTHER,
  FATHER,
  HERO_IN_VEST,
  MOTHER,
  SISTER,
  WIFE_DRESSED_UP,
} from '../../../../people/cast';
import type { Movement } from '../../../../people/movement';
import { foldArms, kneel, laugh, wave } from '../../../../people/movements/basics';
import { fidget, startle } from '../../../../people/movements/feelings';
import { struck } from '../../../../people/movements/quarrels';
import { type Person, person } from '../../../../people/person';
import { handPrint } from '../../../../people/wardrobe/basics';
import { dizziness, impact } from '../../../../props/effects/stars';
import { effects } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { sparkle } from '../../../../ui/sparkle';
import { market, wholeJade } from '../market';
import { BUNDLE, LINES } from './lines';
import art from './pictures';

const reachOut: Movement = {
  length: 1.2,
  keys: {
    0: { far: [96, 6], farHand: 'open', near: [-10, -76], lean: 5, head: -8 },
    0.6: { far: [100, 16], lean: 8, head: -10 },
  },
};

/** The first lands as she arrives. */
const twoSlaps: Movement = {
  length: 1.1,
  moments: { first: 0.3, second: 0.7 },
  keys: {
    0: { near: [-60, -60], nearHand: 'open' },
    0.16: { near: [-86, 30], lean: -8, twist: -4, hip: [-6, 0] },
    0.3: { near: [84, 34], lean: 14, head: -7, twist: 32, hip: [16, -5] },
    0.54: { near: [-86, 30], lean: -10, head: 4, twist: -4, hip: [-6, 0] },
    0.7: { near: [84, 34], lean: 14, head: -7, twist: 32, hip: [16, -5] },
    1.1: { near: [-20, -86] },
  },
};

/** The whole family stands ready to leave, and the hero has brought them the key himself. */
export function square() {
  const { set, openPortal, flyIntoPortal } = market();
  const sister = set.stand(person('弟媳', SISTER), 628, 690).face('left').loop(foldArms);
  const brother = set.stand(person('小舅子', BROTHER), 730, 740).face('left').loop(laugh);
  const father = set.stand(person('老丈人', FATHER), 296, 736).loop(foldArms);
  const wife = set.stand(person('女人', WIFE_DRESSED_UP), 510, 1120).mood('cross').loop(fidget);
  const mother = set.stand(person('丈母娘', MOTHER), 316, 1110).mood('sly').loop(foldArms);
  const hero = set.stand(person('男主', HERO_IN_VEST), 696, 1146).face('left').mood('worried');
  const stand = set.put(picture('玉座', art.stand, { anchorY: 0 }), 500, 620);
  const jade = set.put(wholeJade().set({ active: false }), 500, 504, stand);
  const cloth = set.put(picture('maskNode', art.cloth), 500, 504, jade);

  const act = clueAct('layer', set, {
    bundle: BUNDLE,
    isTyped: false,
    speakers: [father, mother, wife, hero],
    clues: [
      {
        name: '岳父的脸',
        icon: art.father,
        spot: spotOver(father, '岳父'),
        line: LINES.father,
        after() {
          father.loop(wave);
          hero.mood('shocked').play(startle);
        },
      },
      {
        name: '岳母的脸',
        icon: art.mother,
        spot: spotOver(mother, '岳母'),
        line: LINES.mother,
        after() {
          mother.loop(laugh);
          hero.mood('cross');
        },
      },
      {
        name: '老婆的衣服',
        icon: art.coat,
        spot: spotOver(wife, '衣服'),
        line: LINES.coat,
        after() {
          hero.loop(reachOut);
        },
      },
    ],
  });
  act.on(jade);

  function stepTo(who: Person, x: number, y: number, facing: Person): void {
    const place = set.at(x, y);
    who.walkTo(place.x, place.y)(() => who.face(facing));
  }

  /** The cloth comes off. Ends when the jade has opened the gate, and the hero has asked her. */
  function* offerJade(): Script {
    jade.active = true;
    Common5.playRecipe(effects.swoosh);
    tween(cloth)
      .by(0.4, { x: -60, y: 120, angle: 40, opacity: -255 })
      .call(() => cloth.destroy())
      .start();
    sparkle(jade);
    yield act.touched(jade);
    act.run(openPortal(jade));
    // All three go towards the light, which also lifts their faces above the boards that follow.
    stepTo(wife, 500, 810, mother);
    stepTo(mother, 316, 990, hero);
    stepTo(hero, 684, 1000, wife);
    yield act.say(LINES.jade);
  }

  /** Her mother answers for her, twice. */
  function* slapTwice(): Script {
    const { x, y } = mother;
    wife.face(hero).mood('shocked');
    mother.mood('angry').loop(foldArms).play(twoSlaps);
    glide(mother, 0.3, { x: hero.x - 180, y: hero.y - 2 }, 'quadIn');
    for (const blow of ['first', 'second']) {
      yield mother.moment(blow);
      Common5.playEffectCustom(BUNDLE, 'sound/打巴掌');
      impact(set, { x: hero.x - 50, y: hero.y + 230, scale: 0.8, silent: true });
      hero.wear(handPrint()).play(struck);
    }
    dizziness(hero.mood('dizzy'));
    yield mother.runTo(x, y);
    mother.face(hero);
  }

  /** One a second they go into the light. She is the last, and looks back for four seconds. */
  function* leave(): Script {
    wife.face('left').mood('sad');
    for (const figure of [sister, brother, father, mother]) {
      flyIntoPortal(figure);
      yield 1;
    }
    wife.face(hero).mood('crying').loop(reachOut);
    hero.mood('sad');
    yield 4;
  }

  function* drawWifeIn(): Script {
    hero.mood('crying').play(kneel);
    yield flyIntoPortal(wife, 3, 30);
  }

  return { act, offerJade, slapTwice, leave, drawWifeIn };
}
