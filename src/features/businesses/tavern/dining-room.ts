import { Component, type Node, type Script } from '../../../engine';
import type { Look } from '../../../people/look';
import { give, laugh, sitOn, talk } from '../../../people/movements/basics';
import { drink, eat, typeAway } from '../../../people/movements/chores';
import { type Person, person } from '../../../people/person';
import { steam } from '../../../props/effects/clouds';
import { group, picture } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';
import { dishOf } from './common';
import { CASHIERS, GUESTS, WAITER } from './looks';
import art from './pictures';

const SCALE = 0.49;
const TABLES_X = [-76, 156];
/** From the middle of a table to a stool. */
const SEAT_GAP = 75;
const DESK_X = -238;
const DOOR_X = 262;
/** Where the feet of the guests are, and those of the staff behind the furniture. */
const FRONT_Y = 16;
const BACK_Y = 32;
const MANNERS = [eat, talk, drink, eat, laugh];
const CLOTHS = [
  0x6cc8a8, 0xe8584c, 0xffc850, 0x6c98d0, 0xf890b0, 0xfff0d8, 0xd8584c, 0xffd868, 0xffd040,
];
const seated = sitOn(66);

interface Guest {
  figure: Person;
  x: number;
  table: Node;
  manner: (typeof MANNERS)[number];
}

/** The life of a restaurant that has opened its doors: tables, guests, a waiter and the cash desk. */
export class DiningRoom extends Component {
  #guests: Guest[] = [];
  readonly #waiter = person('服务员', WAITER, { y: BACK_Y, scale: SCALE });
  readonly #cashier = person('shouyinyuan', CASHIERS[0] as Look, {
    x: DESK_X - 8,
    y: BACK_Y + 16,
    scale: SCALE,
    active: false,
  }).loop(typeAway);
  #id = 0;
  #cashierLevel = 0;

  /** Sets up the restaurant of that `IndustryId`, with the guests at their tables. */
  furnish(id: number): this {
    this.#id = id;
    const tables = TABLES_X.map((x) => {
      const dish = picture('dish', dishOf(id), { y: 54, anchorY: 0, scale: 0.66 });
      steam(dish, { lasting: true, silent: true, scale: 0.35 });
      const table = picture('table', art.table, {
        x,
        y: FRONT_Y - 6,
        anchorY: 0,
        tint: CLOTHS[id] ?? 0xffffff,
      });
      return table.addChildren(dish).with(PopIn);
    });
    this.#guests = tables.flatMap((table, t) =>
      [-1, 1].map((side, s) => {
        const n = id * 4 + t * 2 + s;
        const look = GUESTS[n % GUESTS.length] as Look;
        const figure = person(`guest${n}`, look, { y: FRONT_Y, scale: SCALE }).mood('happy');
        return {
          figure,
          x: table.x + side * SEAT_GAP,
          table,
          manner: MANNERS[n % MANNERS.length] ?? eat,
        };
      }),
    );
    for (const { figure, x, table, manner } of this.#guests) {
      figure
        .set({ x })
        .starts(seated)
        .loop(manner)
        .face(x < table.x ? 'right' : 'left');
    }
    this.node.addChildren(
      this.#waiter.set({ x: TABLES_X[id % 2] ?? 0 }),
      group('收银台', {}, [
        this.#cashier,
        picture('desk', art.desk, { x: DESK_X, y: FRONT_Y - 4, anchorY: 0 }),
      ]),
      ...this.#guests.map(({ x }) =>
        picture('stool', art.stool, { x, y: FRONT_Y - 4, anchorY: 0 }),
      ),
      ...tables,
      group(
        '顾客',
        {},
        this.#guests.map(({ figure }) => figure),
      ),
    );
    return this;
  }

  override start(): void {
    this.run(this.#serve());
  }

  /** The first guests come in one by one, those for the far table first. */
  welcome(): void {
    this.#guests.forEach((guest, n) => {
      this.run(this.#enter(guest, n * 0.5));
    });
  }

  /** At level 0 the desk is empty. */
  showCashier(level: number): void {
    if (level === this.#cashierLevel) return;
    this.#cashierLevel = level;
    this.#cashier.become(CASHIERS[level - 1] as Look).active = true;
  }

  *#enter({ figure, x, table, manner }: Guest, delay: number): Script {
    figure.set({ x: DOOR_X, opacity: 0 });
    yield delay;
    figure.opacity = 255;
    yield figure.runTo(x);
    yield figure.face(table).play(seated);
    figure.loop(manner);
  }

  /** Each storey keeps its own pace, so that the waiters don't march in step. */
  *#serve(): Script {
    for (let turn = this.#id + 1; ; turn++) {
      yield this.#waiter.play(give);
      yield 6 + (this.#id % 4) * 1.5;
      yield this.#waiter.walkTo(TABLES_X[turn % 2] ?? 0);
    }
  }
}
