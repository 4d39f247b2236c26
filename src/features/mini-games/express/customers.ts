import { Common5 } from '../../../core/common5';
import { glide, type Picture, type Script, stopTweens, tween } from '../../../engine';
import { held } from '../../../people/look';
import { give, point, shakeHead } from '../../../people/movements/basics';
import { type Person, person } from '../../../people/person';
import { hearts } from '../../../props/effects/signs';
import type { SceneSet } from '../../../props/set';
import { speech } from '../../../sound';
import { bubbleParts } from '../../../ui/bubble-parts';
import { group, text, write } from '../../../ui/build';
import { request } from './lines';
import { CUSTOMERS } from './looks';

/** Places in the backdrop's drawing. From the street to the counter is a walk of two seconds. */
export const AT_COUNTER = [704, 1126] as const;
const FROM_STREET = [1070, 1090] as const;
const TO_STREET = [1100, 1150] as const;
const TAIL_TIP = [690, 804] as const;

/** In which the request grows, and shrinks. */
const POP_SECONDS = 0.2;

const lookOf = (count: number) => CUSTOMERS[count % CUSTOMERS.length] as (typeof CUSTOMERS)[0];

/** Who stands at the counter or is on the way to it, and the bubble with the request. */
export class Customers {
  readonly #dialogueStr = text('dialogueStr', '', { x: -88, y: 66 }, { size: 34, bold: true });
  readonly #qiPao = group('qiPao', { active: false }, [
    ...bubbleParts({ x: -88, y: 66, width: 350, height: 80 }, { width: 48 }),
    this.#dialogueStr,
  ]);
  #next: Person | undefined;
  #isAsking = false;
  #served = 0;

  constructor(private readonly set: SceneSet) {
    set.addChild(this.#qiPao.set(set.at(...TAIL_TIP)));
    this.#next = this.#enter(AT_COUNTER);
  }

  /** The next one comes in, unless he is here already. */
  call(): void {
    if (this.#next) return;
    const { x, y } = this.set.at(...AT_COUNTER);
    this.#next = this.#enter(FROM_STREET);
    this.#next.walkTo(x, y);
  }

  ask(parcel: number): void {
    const [customer, line] = [this.#next as Person, request(parcel)];
    const { x, y } = this.set.at(...AT_COUNTER);
    if (customer.x > x) customer.runTo(x, y);
    else customer.play(point);
    this.#isAsking = true;
    customer.mood('neutral').speak(1.2);
    Common5.playRecipe(speech(line, lookOf(this.#served).voice));
    write(this.#dialogueStr, line);
    stopTweens(this.#qiPao);
    glide(this.#qiPao.set({ active: true, scale: 0 }), POP_SECONDS, { scale: 1 }, 'backOut');
  }

  refuse(): void {
    if (this.#isAsking) this.#next?.mood('cross').play(shakeHead);
  }

  /** Closes the request, and gives the one who made it; nobody if he has been served already. */
  dismiss(): Person | undefined {
    if (!this.#isAsking) return undefined;
    const customer = this.#next;
    this.#isAsking = false;
    this.#next = undefined;
    this.#served++;
    stopTweens(this.#qiPao);
    tween(this.#qiPao)
      .to(POP_SECONDS, { scale: 0 })
      .call(() => this.#qiPao.set({ active: false }))
      .start();
    return customer;
  }

  /** He catches his parcel after so many seconds, and leaves with it. */
  *leave(customer: Person, parcel: Picture, seconds: number): Script {
    customer.mood('happy').play(give);
    yield seconds;
    hearts(customer.hold(held(parcel)), { scale: 0.6, silent: true });
    yield 0.4;
    const { x, y } = this.set.at(...TO_STREET);
    yield customer.runTo(x, y);
    customer.destroy();
  }

  #enter([x, y]: readonly [number, number]): Person {
    const customer = person('顾客', lookOf(this.#served), { scale: 0.94 }).face('left');
    return this.set.stand(customer, x, y);
  }
}
