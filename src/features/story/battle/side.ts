import { ui } from '../../../core/pictures';
import { type Node, tween } from '../../../engine';
import { fall } from '../../../people/movements/quarrels';
import { type Person, person } from '../../../people/person';
import type { SceneSet } from '../../../props/set';
import { group, OUTLINED, picture, text, write } from '../../../ui/build';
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
  /** The stamina bar's middle. */
  bar: Spot;
}

const BAR = { width: 190, height: 18 };
/** Those who wait are drawn smaller, so that the duel stands out. */
const WAITING_SCALE = 0.62;

/** One side's generals, and the stamina of the one in front. */
export class Side {
  readonly #figures: Person[];
  readonly #name = text('name', '', { y: 34 }, { ...OUTLINED, size: 30 });
  readonly #fill: Node;
  readonly #gauge: Node;

  constructor(
    private readonly set: SceneSet,
    readonly queue: Queue,
    private readonly camp: Camp,
  ) {
    this.#figures = queue.fighters.map(({ personName }, index) => {
      const scale = index === 0 ? 1 : WAITING_SCALE;
      const figure = person(personName, FIGHTERS[personName], { scale });
      set.stand(figure, ...(camp.places[index] as Spot));
      return figure.face(camp.faces).mood('angry').loop(onGuard);
    });
    this.#fill = picture('bar', ui.white, {
      ...BAR,
      x: -BAR.width / 2,
      anchorX: 0,
      tint: camp.colour,
    });
    const track = picture('track', ui.plate, { width: BAR.width + 16, height: BAR.height + 14 });
    this.#gauge = set.addChild(
      group(camp.name, set.at(...camp.bar), [track, this.#fill, this.#name]),
    );
    this.#redraw();
  }

  strike(speed: number): void {
    this.#front.play(blow);
    this.#front.skeleton.timeScale = speed;
  }

  takeBlow(damage: number, falls: boolean): void {
    this.#redraw();
    const style = { ...OUTLINED, size: 44, outlineWidth: 6, color: 0xffe45c };
    const number = this.#gauge.addChild(text('reduceNum', `-${damage}`, { y: 70 }, style));
    tween(number)
      .by(0.8, { y: 100, opacity: -255 })
      .call(() => number.destroy())
      .start();
    if (falls) this.#knockDown();
  }

  /** The one who fell is carried off, and the next leaps into her place. */
  bringForward(): void {
    this.#figures[this.queue.index - 1]?.destroy();
    const front = this.set.stand(this.#front, ...this.camp.places[0]);
    const { x, y } = front;
    front.set({ ...this.set.at(...(this.camp.places[this.queue.index] as Spot)) });
    tween(front).jumpTo(0.3, { x, y }, 70).start();
    tween(front)
      .to(0.3, { scaleX: Math.sign(front.scaleX), scaleY: 1 })
      .start();
    this.#redraw();
  }

  showEnd(hasWon: boolean): void {
    this.#gauge.active = false;
    // The report of the last battle says that the king falls laughing.
    if (this.#front.name === '林霸') this.#front.mood('laughing');
    if (!hasWon) return;
    for (const figure of this.#figures.slice(this.queue.index)) {
      figure.mood('laughing').loop(triumph).skeleton.timeScale = 1;
    }
  }

  /** The feet slip forward, so that the head comes to lie on the screen. */
  #knockDown(): void {
    const figure = this.#front.takeOff('hand', 'farHand').mood('dizzy');
    figure.play(fall);
    tween(figure)
      .to(0.3, this.set.at(...this.camp.lies))
      .start();
  }

  get #front(): Person {
    return this.#figures[this.queue.index] as Person;
  }

  #redraw(): void {
    write(this.#name, this.queue.front.personName);
    this.#fill.width = (BAR.width * this.queue.bar) / FULL_BAR;
  }
}
