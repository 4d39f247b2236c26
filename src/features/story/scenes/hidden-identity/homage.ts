import { Common5 } from '../../../../core/common5';
import { soft } from '../../../../core/pictures';
import { glide } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { spotOver } from '../../../../kit/clues/spots';
import { HERO_IN_VEST, MERCHANT, MERCHANTS_SISTER, VILLAGE_HEAD } from '../../../../people/cast';
import { QIN } from '../../../../people/houses';
import type { Movement } from '../../../../people/movement';
import { foldArms, KNEELING, kneel } from '../../../../people/movements/basics';
import { fidget, salute, startle } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { cape, coronet } from '../../../../people/wardrobe/ancient';
import { smoke } from '../../../../props/effects/clouds';
import { effects } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { market, wholeJade } from '../market';
import { BUNDLE, LINES } from './lines';
import art from './pictures';

const readOut: Movement = {
  length: 2,
  keys: {
    0: { near: [-10, -80], far: [92, -26], farHand: 'fist', head: 4 },
    1: { near: [-20, -70], far: [92, -24], head: -2 },
  },
};
const offerUp: Movement = {
  length: 1.6,
  stance: KNEELING,
  glide: 0.35,
  keys: {
    0: { near: [70, -22], far: [90, -14], nearHand: 'open', farHand: 'open', twist: 26, head: -5 },
    0.8: { near: [70, -16], far: [90, -8], head: -8 },
  },
};

/** The village head and two of his daughters have called the hero to the gate, to tell him who he is. */
export function gathering() {
  const square = market();
  const { set } = square;
  const banners = [275, 725].map((x) =>
    set.put(picture('秦字旗', art.banner, { anchorY: 0, active: false }), x, 700),
  );
  const merchant = set.stand(person('保镖1', MERCHANT), 300, 756).loop(foldArms);
  const sister = set.stand(person('保镖2', MERCHANTS_SISTER), 700, 756).face('left').loop(fidget);
  const hero = set.stand(person('主角', HERO_IN_VEST, { scale: 1.08 }), 376, 1116).loop(foldArms);
  const elder = set.stand(person('楚峰', VILLAGE_HEAD, { scale: 1.08 }), 684, 1126).face('left');
  elder.mood('worried').loop(readOut);

  /** The gatekeepers kneel to their prince, who keeps his vest on. */
  function payHomage(): void {
    for (const banner of banners) {
      glide(banner.set({ active: true, scaleY: 0 }), 0.6, { scaleY: 1 }, 'backOut');
    }
    for (const guard of [merchant, sister]) guard.mood('happy').loop(salute).play(kneel);
    elder.mood('happy').loop(salute);
    hero.wear(cape(QIN.cloth), coronet()).mood('determined');
  }

  return { ...square, hero, elder, merchant, sister, payHomage };
}

/** The gathering, with what there is to find in it. */
export function homage() {
  const stage = gathering();
  const { set, hero, elder, merchant, sister } = stage;
  const speech = elder.addChild(
    picture('讲稿', art.speech, { x: 104, y: 104, scaleX: -0.84, scaleY: 0.84 }),
  );
  const jade = set.addChild(wholeJade().set({ ...set.at(530, 930), active: false })).with(PopIn);
  // The story goes on with a touch of it, while the elder still speaks.
  set.area('玉佩的位置', 470, 870, 120, 90).with(AboveBubbles);
  const glow = picture('光', soft.glow, { width: 300, height: 300, tint: 0x9fffd0, active: false });
  set.put(glow, 530, 930, hero);

  const act = clueAct('layer', set, {
    bundle: BUNDLE,
    isTyped: false,
    speakers: [hero, elder, merchant, sister],
    heads: [
      { name: '楚靓', icon: art.merchant, figure: merchant },
      { name: '楚丽', icon: art.sister, figure: sister },
      { name: '楚峰(村长)', icon: art.villageHead, figure: elder },
    ],
    clues: [
      {
        name: '男主的脸',
        icon: art.hero,
        spot: spotOver(hero, '男主'),
        line: LINES.hero,
        *after() {
          yield 1.6;
          // As promised.
          yield hero.mood('shocked').play(startle);
        },
      },
      {
        name: '村长的脸',
        icon: art.villageHead,
        spot: spotOver(elder, '村长', speech),
        line: LINES.truth,
        after() {
          sister.mood('crying');
          merchant.mood('sad');
        },
      },
    ],
  });

  act.on(jade, function* () {
    glow.active = false;
    yield* stage.openPortal(jade);
  });

  /** He drops the speech, and holds up the key of the gate. */
  function offerJade(): void {
    speech.active = false;
    elder.loop(offerUp);
    for (const node of [jade, glow]) node.active = true;
    Common5.playRecipe(effects.sparkle);
  }

  function hail(): void {
    stage.payHomage();
    smoke(hero, { colour: '#ffe9a0', silent: true });
    act.say(LINES.greeting);
  }

  return { ...stage, act, jade, offerJade, hail };
}
