import { ui } from '../../../core/pictures';
import { glide, Node, tween } from '../../../engine';
import { fall } from '../../../people/movements/quarrels';
import { type Person, person } from '../../../people/person';
import type { SceneSet } from '../../../props/set';
import { OUTLINED, picture, text } from '../../../ui/build';
import { blow, FIGHTERS, onGuard, triumph } from './looks';
import { FULL_BAR, type Queue } from './rules';

type Spot = readonly [x: number, y: number];

export interface Camp {
  name: string;
  faces: 'left' | 'right';
  colour: number;
  /** In the backdrop's drawing: the front, and where the next two wait. */
  places: readonly [Spot, Spot?, Spot?];
  /** Where the beaten one lies. */
  lies: Spot;
}

const BAR = { width: 190, height: 18 };
/** Over the feet of somebody who is drawn at full size, in units. */
const BAR_HEIGHT = 412;
/** Those who wait are drawn smaller, so that the duel stands out. */
const WAITING_SCALE = 0.62;

/** A general's stamina, over her head. Her name is read when she fights. */
class Gauge extends Node {
  readonly #fill: Node;
  readonly #name: Node;

  constructor(personName: string, tint: number) {
    super('stamina');
    const { width, height } = BAR;
    const track = picture('track', ui.plate, { width: width + 16, height: height + 14 });
    this.#fill = picture('bar', ui.white, { ...BAR, x: -width / 2, anchorX: 0, tint });
    this.#name = text('name', personName, { y: 34, active: false }, { ...OUTLINED, size: 30 });
    this.addChildren(track, this.#fill, this.#name);
  }

  announce(): void {
    this.#name.active = true;
  }

  show(bar: number): void {
    this.#fill.width = (BAR.width * bar) / FULL_BAR;
  }
}

/** One side's generals, each with her stamina. */
export class Side {
  readonly #generals: { figure: Person; gauge: Gauge }[];

  constructor(
    private readonly set: SceneSet,
    readonly queue: Queue,
    private readonly camp: Camp,
  ) {
    this.#generals = queue.fighters.map(({ personName }, index) => {
      const scale = index === 0 ? 1 : WAITING_SCALE;
      const spot = camp.places[index] as Spot;
      const figure = set.stand(person(personName, FIGHTERS[personName], { scale }), ...spot);
      figure.face(camp.faces).mood('angry').loop(onGuard);
      const gauge = new Gauge(personName, camp.colour).set({ ...this.#above(spot, scale), scale });
      return { figure, gauge: set.addChild(gauge) };
    });
    this.#front.gauge.announce();
  }

  strike(speed: number): void {
    const { figure } = this.#front;
    figure.play(blow);
    figure.skeleton.timeScale = speed;
  }

  takeBlow(damage: number, falls: boolean): void {
    const { gauge } = this.#front;
    gauge.show(this.queue.bar);
    const style = { ...OUTLINED, size: 44, outlineWidth: 6, color: 0xffe45c };
    const number = gauge.addChild(text('reduceNum', `-${damage}`, { y: 70 }, style));
    tween(number)
      .by(0.8, { y: 100, opacity: -255 })
      .call(() => number.destroy())
      .start();
    if (falls) this.#knockDown();
  }

  /** The one who fell is carried off, and the next leaps into her place. */
  bringForward(): void {
    const { set, camp } = this;
    const fallen = this.#generals[this.queue.index - 1];
    fallen?.figure.destroy();
    fallen?.gauge.destroy();
    const { figure, gauge } = this.#front;
    set.stand(figure, ...camp.places[0]);
    const { x, y } = figure;
    figure.set(set.at(...(camp.places[this.queue.index] as Spot)));
    tween(figure).jumpTo(0.3, { x, y }, 70).start();
    glide(figure, 0.3, { scaleX: Math.sign(figure.scaleX), scaleY: 1 });
    tween(gauge)
      .to(0.3, { ...this.#above(camp.places[0], 1), scale: 1 })
      .call(() => gauge.announce())
      .start();
  }

  showEnd(hasWon: boolean): void {
    for (const { gauge } of this.#generals) if (!gauge.destroyed) gauge.active = false;
    // The report of the last battle says that the king falls laughing.
    const { figure } = this.#front;
    if (figure.name === '林霸') figure.mood('laughing');
    if (!hasWon) return;
    for (const { figure } of this.#generals.slice(this.queue.index)) {
      figure.mood('laughing').loop(triumph).skeleton.timeScale = 1;
    }
  }

  /** The feet slip forward, so that the head comes to lie on the screen. */
  #knockDown(): void {
    const figure = this.#front.figure.takeOff('hand', 'farHand').mood('dizzy');
    figure.play(fall);
    glide(figure, 0.3, this.set.at(...this.camp.lies));
  }

  #above([x, y]: Spot, scale: number) {
    return this.set.at(x, y - BAR_HEIGHT * scale);
  }

  get #front() {
    return this.#generals[this.queue.index] as { figure: Person; gauge: Gauge };
  }
}
