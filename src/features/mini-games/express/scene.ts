import { Common5 } from '../../../core/common5';
import { type Node, type Script, tween } from '../../../engine';
import { toss } from '../../../people/movements/chores';
import { cheer, clap, startle } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { cat } from '../../../props/animals/cat';
import { smoke } from '../../../props/effects/clouds';
import { sweat } from '../../../props/effects/water';
import { sceneSet } from '../../../props/set';
import { effects } from '../../../sound';
import { group, OUTLINED, picture, redraw, text } from '../../../ui/build';
import { AT_COUNTER, Customers } from './customers';
import { WRONG_PARCEL } from './lines';
import { KEEPER } from './looks';
import { openedOf, Parcels, wrappingOf } from './parcels';
import art from './pictures';
import { FEE } from './requests';
import backdrops from './station.pictures';

const FLIGHT_SECONDS = 0.45;
/** Where a blind box is opened and the fee is paid, in the backdrop's drawing. */
const ON_COUNTER = [470, 984] as const;

/** The shop: the shelf at the back, the hero behind his counter, and the unclaimed heap before it. */
export class Station {
  readonly set = sceneSet('station', backdrops.station);
  readonly parcels = new Parcels(this.set);
  readonly customers = new Customers(this.set);
  readonly #hero = person('男主', KEEPER, { scale: 0.94 }).mood('happy');
  readonly #cat = cat('店猫', { fur: '#f0a850' }, { scale: 0.5 }).loop('sleep');
  /** Between the two at the counter, where a tip hides no parcel and no face. */
  readonly #tipSpot = this.set.put(group('tipSpot', {}), 520, 1010);
  #wrapping: Node | undefined;

  constructor() {
    const { set } = this;
    set.put(this.#hero, 318, 1034);
    const counter = set.put(picture('counter', art.counter, { anchorY: 0 }), 370, 1120);
    set.put(picture('till', art.till, { anchorY: 0 }), 236, 986, counter);
    set.put(this.#cat, 710, 586).face('left');
  }

  /** The parcel flies from the shelf into the customer's arms. */
  *handOver(number: number, isLast: boolean): Script {
    const { set } = this;
    const parcel = this.parcels.numbered.get(number) as Node;
    const flying = this.#takeOut(parcel);
    tween(flying).by(FLIGHT_SECONDS, { angle: -360 }).start();
    tween(flying)
      .jumpTo(FLIGHT_SECONDS, set.at(AT_COUNTER[0] - 70, AT_COUNTER[1] - 130), 120)
      .call(() => flying.destroy())
      .start();
    this.#hero.mood('happy').play(isLast ? cheer : toss);
    this.#showFee();
    const customer = this.customers.dismiss();
    if (!isLast) this.customers.call();
    if (customer) yield* this.customers.leave(customer, wrappingOf(parcel), FLIGHT_SECONDS);
  }

  refuse(number: number): void {
    const parcel = this.parcels.numbered.get(number) as Node;
    Common5.showTips_customTimeAndPos(WRONG_PARCEL, 0.1, this.#tipSpot, 150);
    Common5.playRecipe(effects.wrong);
    tween(parcel).to(0.06, { angle: 7 }).to(0.1, { angle: -7 }).to(0.06, { angle: 0 }).start();
    this.customers.refuse();
    sweat(this.#hero.mood('worried'));
  }

  restock(): void {
    Common5.playRecipe(effects.drop);
    this.parcels.refill();
    this.customers.call();
    this.#hero.mood('happy').play(clap);
    this.#cat.play('startle');
  }

  /** A blind box is torn open on the counter. */
  unpack(parcel: Node): void {
    const { width, height } = openedOf(parcel);
    const box = this.#takeOut(parcel).set({ ...this.set.at(...ON_COUNTER), width, height });
    redraw(box, openedOf(parcel));
    this.#wrapping = box.set({ angle: 0, scale: 1.3 });
    Common5.playRecipe(effects.tear);
    smoke(box, { colour: '#e8dcc8', scale: 0.35, silent: true });
    this.#hero.mood('shocked').play(startle);
  }

  /** He sweeps the empty wrapping off the counter. */
  clearCounter(): void {
    const box = this.#wrapping as Node;
    this.#hero.mood('happy').play(toss);
    tween(box).by(0.6, { angle: 300, opacity: -255 }, 'quadIn').start();
    tween(box)
      .jumpTo(0.6, this.set.at(60, 1100), 260)
      .call(() => box.destroy())
      .start();
  }

  /** Hides a parcel, and gives a copy of it that is free to fly. */
  #takeOut(parcel: Node): Node {
    const copy = parcel.clone().set({ name: 'parcel', scale: 1 });
    parcel.active = false;
    return this.set.addChild(copy);
  }

  #showFee(): void {
    const style = { ...OUTLINED, size: 44, color: 0xffe45c };
    const fee = this.set.addChild(text('fee', `+${FEE}`, this.set.at(...ON_COUNTER), style));
    tween(fee)
      .by(0.7, { y: 110 }, 'quadOut')
      .to(0.3, { opacity: 0 })
      .call(() => fee.destroy())
      .start();
  }
}
