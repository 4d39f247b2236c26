import { Common5 } from '../../../core/common5';
import { type Node, type Picture, pictureNamed, type Script, tween } from '../../../engine';
import { HERO } from '../../../people/family';
import { held, type Look, wearing } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { foldArms } from '../../../people/movements/basics';
import { cheer, clap, startle } from '../../../people/movements/feelings';
import { strike } from '../../../people/movements/quarrels';
import { person } from '../../../people/person';
import { boots, dirt, hardHat, scarf } from '../../../people/wardrobe/accessories';
import { shortHair, tee, trousers, vest } from '../../../people/wardrobe/basics';
import { fullBeard } from '../../../people/wardrobe/hair';
import { smoke } from '../../../props/effects/clouds';
import { impact } from '../../../props/effects/stars';
import { twinkling } from '../../../props/idling';
import { prop } from '../../../props/prop';
import { sceneSet } from '../../../props/set';
import { effects } from '../../../sound';
import { group, picture } from '../../../ui/build';
import type { Mountain } from './mountains';
import peaks from './peaks.pictures';
import art from './quarry.pictures';

export const DIG_SECONDS = 2;
const BLOWS = 2;

const MINER: Look = {
  body: 'muscular',
  mood: 'happy',
  wears: [
    shortHair(),
    fullBeard(),
    hardHat('#f4743c'),
    tee('#5c9c84'),
    scarf('#fff'),
    trousers('#44608f'),
    boots(),
  ],
};

/** Holds the pickaxe low, away from the face. */
const restPickaxe: Movement = {
  length: 2.4,
  keys: {
    0: { near: [22, -78], tilt: 138, nearHand: 'fist' },
    1.2: { near: [24, -75], tilt: 132, head: -3 },
  },
};

/** A mountain as its record wants it shown: still, or heaving without end. */
export function mountainFigure({ mountingEffectType, effectPath }: Mountain): Node {
  const shown = pictureNamed(peaks, effectPath) as Picture;
  if (mountingEffectType === 'Sprite') return picture('mountingSpFrame', shown, { anchorY: 0 });
  return prop('mountingSpine', {
    parts: { rock: { picture: shown, joint: [shown.width / 2, shown.height] } },
    clips: { animation: { length: 3, loop: true, keys: { 1.5: { rock: { scaleY: 1.03 } } } } },
  }).loop('animation');
}

/** The boulder that the hero splits: it cracks under his blows, and then falls open. */
const boulder = () =>
  prop('tanCeSpine', {
    parts: {
      gold: { picture: art.gold },
      left: { picture: art.left, joint: [54, 214] },
      right: { picture: art.right, joint: [248, 214] },
      crack: { picture: art.crack, opacity: 0 },
    },
    clips: {
      animation: {
        length: DIG_SECONDS,
        keys: {
          0.4: { crack: { opacity: 0 } },
          0.45: { crack: { opacity: 0.45 } },
          1.3: { crack: { opacity: 0.45 } },
          1.35: { crack: { opacity: 1 } },
          [DIG_SECONDS]: { crack: { opacity: 1 } },
        },
      },
      jingzhi: {
        length: 0.2,
        keys: {
          0.2: { left: { x: -6, turn: -18, scale: 0.62 }, right: { x: 6, turn: 18, scale: 0.62 } },
        },
      },
    },
  });

/** The foot of a mountain: the hero with his pickaxe, a miner, and the cart that waits for ore. */
export class Quarry {
  readonly set = sceneSet('quarry', art.quarry);
  readonly #mountain = this.set.put(group('mountingNode', {}), 500, 746);
  readonly #boulder = this.set.put(boulder(), 596, 1150);
  readonly #load = picture('load', art.load, { anchorY: 0, active: false });
  readonly #miner = person('矿工', MINER, { scale: 0.82 }).face('left').loop(foldArms);
  readonly #hero = person('男主', wearing(HERO, vest(), hardHat(), boots(), held(art.pickaxe)), {
    scale: 1.08,
  });

  constructor() {
    const { set } = this;
    const glint = (x: number, y: number, seconds: number) =>
      twinkling(picture('glint', art.glint, { x, y }), seconds);
    this.#load.addChildren(glint(-40, 176, 0.4), glint(46, 160, 0.55));
    const cart = group('cart', { scale: 0.86 }, [
      picture('tub', art.cart, { anchorY: 0 }),
      this.#load,
    ]);
    set.put(picture('adit', art.adit, { anchorY: 0 }), 500, 748);
    set.put(cart, 540, 900);
    set.put(this.#miner, 700, 916);
    set.put(this.#hero.mood('determined').loop(restPickaxe), 338, 1156);
  }

  show(mountain: Mountain): void {
    this.#mountain.addChild(mountainFigure(mountain));
  }

  *dig(): Script {
    this.#boulder.play('animation');
    for (let blow = 0; blow < BLOWS; blow++) {
      const swing = this.#hero.play(strike);
      yield this.#hero.moment('impact');
      Common5.playRecipe(effects.hit);
      impact(this.#boulder, { x: -40, y: 150, silent: true });
      tween(this.#mountain).by(0.05, { x: 7 }).by(0.05, { x: -7 }).repeat(3).start();
      this.#miner.play(startle);
      yield swing;
    }
  }

  /** The boulder bursts, and the cart is full. */
  strikeGold(): void {
    Common5.playEffect('sound/玉佩爆炸');
    this.#boulder.play('jingzhi');
    smoke(this.#boulder, { colour: '#e4cca4' });
    this.#load.active = true;
    this.#hero.takeOff('hand').wear(dirt()).mood('laughing').loop(cheer);
    this.#miner.mood('laughing').loop(clap);
  }
}
