import { Common5 } from '../../../core/common5';
import { NO_GOOD } from './stall';

export const RICH_MAN = 'fuweng';
/** How long a buyer waits at the stall. */
export const WAIT_SECONDS = 4;
const BOOST_SECONDS = 60;
/** Delay before the salesperson serves a buyer, who first says what he wants. */
const SERVING_SECONDS = 0.3;

type Seconds = readonly [least: number, below: number];

/** The seconds between two of a kind, and the percent of them that buy: as a rule, and boosted. */
const kind = <Name extends string>(
  name: Name,
  interval: Seconds,
  gailv: number,
  whileHawking: Seconds,
  daihuogailv: number,
) => ({ name, interval, gailv, whileHawking, daihuogailv });

const KINDS = [
  kind(RICH_MAN, [20, 40], 80, [10, 25], 90),
  kind('baozupo', [3, 7], 40, [3, 6], 60),
  kind('huangmao', [6, 10], 50, [5, 8], 70),
  kind('huoyunxieshen', [8, 15], 40, [7, 10], 60),
  kind('clerk', [10, 18], 50, [10, 14], 60),
  kind('qingwaren', [12, 20], 70, [12, 15], 70),
];

export type KindName = (typeof KINDS)[number]['name'];
/** `time` counts the seconds up to `chuxianTime`, when the next one comes. */
type CustomerKind = (typeof KINDS)[number] & { time: number; chuxianTime: number };

/** Hawking brings people sooner, the salesperson serves them, the live stream makes more of them buy. */
export type Boost = 'yaohe' | 'shouhuoyuan' | 'zhibo';
export const BOOSTS: readonly Boost[] = ['yaohe', 'shouhuoyuan', 'zhibo'];

/** Somebody in the street. */
export interface Walker {
  readonly kind: KindName;
  /** What he wishes for; `NO_GOOD` for a passer-by. */
  readonly goodId: number;
  /** Seconds of his wait that are left. */
  tingliushengyu: number;
}

/** Decides when people come and what they ask for, and counts down the boosts. It isn't saved. */
export class Trade {
  readonly peopleList: CustomerKind[] = KINDS.map((row) => ({ ...row, time: 0, chuxianTime: 0 }));
  readonly runPeopleList = new Set<Walker>();
  /** The buyers at the stall who haven't been served, in the order in which they came. */
  readonly goumaiPeopleList = new Set<Walker>();
  /** Seconds left. */
  readonly boosts: Record<Boost, number> = { yaohe: 0, shouhuoyuan: 0, zhibo: 0 };
  #sinceTick = 0;

  constructor() {
    for (const row of this.peopleList) this.#drawInterval(row);
  }

  isOn(boost: Boost): boolean {
    return this.boosts[boost] > 0;
  }

  switchOn(boost: Boost): void {
    this.boosts[boost] = BOOST_SECONDS;
  }

  /** Lets time pass while these goods are on show, and returns who has entered the street. */
  pass(seconds: number, onShow: readonly number[]): Walker[] {
    for (const buyer of this.goumaiPeopleList) {
      buyer.tingliushengyu = Math.max(buyer.tingliushengyu - seconds, 0);
    }
    for (const boost of BOOSTS) this.boosts[boost] = Math.max(this.boosts[boost] - seconds, 0);
    this.#sinceTick += seconds;
    if (this.#sinceTick < 1) return [];
    this.#sinceTick = 0;
    return this.people_chuxian(onShow);
  }

  people_chuxian(onShow: readonly number[]): Walker[] {
    return this.peopleList.flatMap((row) => {
      row.time++;
      const mustWait = row.name === RICH_MAN && this.isExistsFuweng();
      if (!mustWait && row.time < row.chuxianTime) return [];
      this.#drawInterval(row);
      return mustWait ? [] : this.#enter(row, onShow);
    });
  }

  isExistsFuweng(): boolean {
    return [...this.runPeopleList].some((walker) => walker.kind === RICH_MAN);
  }

  /** Whom a tap on the good's box serves: the one who came last. */
  buyerOf(goodId: number): Walker | undefined {
    return [...this.goumaiPeopleList].filter((buyer) => buyer.goodId === goodId).pop();
  }

  /** Whom the salesperson serves now. */
  dueBuyers(): Walker[] {
    const isDue = (buyer: Walker) => buyer.tingliushengyu < WAIT_SECONDS - SERVING_SECONDS;
    return [...this.goumaiPeopleList].filter(isDue);
  }

  #enter(row: CustomerKind, onShow: readonly number[]): Walker {
    const chance = this.isOn('zhibo') ? row.daihuogailv : row.gailv;
    const buys = Common5.getProbabilityResultIndex([chance, 100 - chance]) === 0;
    const wish = buys ? onShow[Common5.getRandomNum(0, onShow.length)] : undefined;
    const walker = { kind: row.name, goodId: wish ?? NO_GOOD, tingliushengyu: WAIT_SECONDS };
    this.runPeopleList.add(walker);
    return walker;
  }

  #drawInterval(row: CustomerKind): void {
    const [least, below] = this.isOn('yaohe') ? row.whileHawking : row.interval;
    row.chuxianTime = Common5.getRandomNum(least, below);
    row.time = 0;
  }
}
