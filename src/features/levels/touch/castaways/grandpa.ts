import { glide, type Node, type Script, stopTweens, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cheer } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import type { Effect } from '../../../../props/effects/effect';
import { moneyJet } from '../../../../props/effects/money';
import { sweat } from '../../../../props/effects/water';
import type { SceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { flail, GRANDPA } from './cast';
import art from './pictures';
import { inWater } from './sea';

const PLACE = [316, 985] as const;
const SCALE = 0.88;
/** High above the map, and on the ship's sun deck. */
const SKY = { y: 1500, scale: 0.6 };
const SUN_DECK = { x: -190, y: 300, scale: 0.6 };

/** The old man: in the water, and in the air. */
export class Grandpa {
  readonly flyer = person('大爷空中spine', GRANDPA, { scale: SCALE, active: false }).loop(flail);
  readonly #swimmer: Node;
  #jet: Effect | undefined;

  constructor(set: SceneSet) {
    const swimmer = person('大爷', GRANDPA, { scale: SCALE, y: -118 }).loop(flail);
    sweat(swimmer, { lasting: true });
    this.#swimmer = set.put(inWater('大爷水spine', swimmer, 0.8), ...PLACE);
    set.put(this.flyer, ...PLACE).set({ order: -1 });
  }

  /** A fountain of money holds him over the water, and then shoots him out of sight. */
  takeOff(): void {
    const { flyer } = this;
    hide(this.#swimmer);
    show(flyer.mood('shocked'));
    this.#jet = moneyJet(flyer, { lasting: true, y: 10 });
    tween(flyer).by(0.8, { y: 50 }, 'elasticOut').to(1.5, SKY, 'quadIn').start();
  }

  /** Takes a second: down by parachute or, if he has only just left the water, up on the jet. */
  *land(): Script {
    const { flyer } = this;
    stopTweens(flyer);
    if (flyer.y > SUN_DECK.y) {
      this.#jet?.stop();
      flyer.addChild(picture('降落伞', art.parachute, { y: 350, order: -1 }));
    }
    yield glide(flyer.loop(cheer), 1, SUN_DECK, 'cubicOut');
    this.#jet?.stop();
  }
}
