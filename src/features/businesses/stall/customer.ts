import { windowBox } from '../../../core/base/sight';
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import {
  Button,
  Component,
  glide,
  type Node,
  type Script,
  type ScriptRun,
  stopTweens,
  tween,
  type Waitable,
} from '../../../engine';
import { give, idle, run, walk } from '../../../people/movements/basics';
import { cheer, sigh } from '../../../people/movements/feelings';
import { type Person, person } from '../../../people/person';
import { money } from '../../../people/wardrobe/things';
import { coins } from '../../../props/effects/coins';
import type { SceneSet } from '../../../props/set';
import { effects } from '../../../sound';
import { group, picture } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';
import { PopIn } from '../../../ui/pop-in';
import { CUSTOMERS, sack, THIEF } from './looks';
import art from './pictures';
import { NO_GOOD } from './stall';
import { RICH_MAN, type Trade, WAIT_SECONDS, type Walker } from './trade';

// In the street's drawing: the y at which people pass, and that of their bubbles' tips.
const LANES = [806, 826, 846, 866];
const WISH_Y = 566;
/** Where they stop before the cloth, in units from the middle of the street. */
const STOPS = [-34, 22, 78, 134, 190, 246];
/** People come and go so many units beyond the window's edge. */
const OFFSTAGE = 80;
/** Units a second: the pace of the walk as it is drawn, and from where on it is a run. */
const PACE = { walk: 170, run: 390, runFrom: 270 };
const BAR_WIDTH = 70;

/** Whole seconds, both ends included. */
const someSeconds = (least: number, most: number) => Common5.getRandomNum(least, most + 1);
const anyOf = <T>(list: readonly T[]) => list[Common5.getRandomNum(0, list.length)];

/** What a customer needs of the stall. */
export interface Street {
  readonly set: SceneSet;
  readonly trade: Trade;
  showOffer(isShown: boolean): void;
  /** Called when another wish is shown. */
  spreadWishes(): void;
  headQuanClickEvent(customer: Customer): void;
}

/** Moves somebody along the street in exactly that time, with steps to match. */
function stride(figure: Person, x: number, seconds: number): Waitable {
  const speed = Math.abs(x - figure.x) / seconds;
  const runs = speed > PACE.runFrom;
  figure.face(x < figure.x ? 'left' : 'right').loop(runs ? run : walk);
  figure.skeleton.timeScale = Math.max(speed / (runs ? PACE.run : PACE.walk), 0.6);
  return glide(figure, seconds, { x });
}

/** Stands somebody beyond one edge of the window, and returns the x of his exit beyond the other. */
function enter(set: SceneSet, figure: Person): number {
  const edge = (windowBox().width / 2 + OFFSTAGE) * (Common5.getRandomNum(0, 2) ? 1 : -1);
  set.stand(figure, set.width / 2 + edge, anyOf(LANES) as number);
  return -edge;
}

/** The figure of a walker, who passes by, or stops, asks for a good, waits and goes on. */
export class Customer extends Component {
  street!: Street;
  walker!: Walker;
  #exit = 0;
  #errand: ScriptRun | undefined;
  #dialog: Node | undefined;
  /** Holds the bubble above his head, or beside that in a crowd. */
  #wish: Node | undefined;

  static enter(street: Street, walker: Walker): Customer {
    const { look, changes = [] } = CUSTOMERS[walker.kind];
    const figure = person(walker.kind, look).wear(...(anyOf(changes) ?? []));
    const exit = enter(street.set, figure);
    const customer = figure.add(Customer, { street, walker });
    customer.#exit = exit;
    customer.#follow(
      walker.goodId === NO_GOOD ? customer.#leave(someSeconds(5, 13)) : customer.#shop(),
    );
    return customer;
  }

  get figure(): Person {
    return this.node as Person;
  }

  /** Where his money comes from. */
  get purse(): Node {
    return this.#dialog?.child('pic') ?? this.figure;
  }

  get isAsking(): boolean {
    return this.#wish !== undefined;
  }

  moveWish(x: number, scale: number): void {
    if (this.#wish) glide(this.#wish, 0.15, { x, scale }, 'quadOut');
  }

  override update(): void {
    const share = this.walker.tingliushengyu / WAIT_SECONDS;
    this.#dialog
      ?.child('pg')
      .set({ width: BAR_WIDTH * share, tint: share < 0.3 ? 0xe2483f : 0x40b05e });
  }

  hideWish(): void {
    this.#wish?.destroy();
    this.#wish = this.#dialog = undefined;
  }

  /** He holds out the money, and the good leaps from the cloth into his hand. */
  receive(from: Node): void {
    const { figure } = this;
    const { set } = this.street;
    this.#stopWaiting();
    figure
      .mood('happy')
      .loop(idle)
      .play({ ...give, holds: money() });
    const start = from.toWorld();
    const good = set.addChild(goodIcon(this.walker.goodId, 96, set.fromWorld(start.x, start.y)));
    tween(good)
      .jumpTo(0.45, { x: figure.x + 56 * figure.scaleX, y: figure.y + 140 }, 110)
      .call(() => {
        if (figure.destroyed) good.destroy();
        else figure.skeleton.attach(good.set({ x: 0, y: -16 }), 'hand');
      })
      .start();
  }

  /** Called when the good that he wants is no longer on sale. */
  turnAway(): void {
    this.#stopWaiting();
    this.figure.mood('sad').loop(idle).play(sigh);
  }

  /** The rich man stays for as long as the video takes. */
  hold(): void {
    this.#stopWaiting();
    this.#errand?.stop();
  }

  release(hasBoughtAll: boolean): void {
    this.#follow(hasBoughtAll ? this.#carryOff() : this.#leave(3));
  }

  #follow(errand: Script): void {
    this.#errand?.stop();
    stopTweens(this.figure);
    this.#errand = this.run(errand);
  }

  *#shop(): Script {
    const { figure, walker, street } = this;
    const isRich = walker.kind === RICH_MAN;
    yield stride(figure, anyOf(STOPS) as number, someSeconds(2, 4));
    figure.skeleton.timeScale = 1;
    figure.face('left').loop(CUSTOMERS[walker.kind].waits);
    street.trade.goumaiPeopleList.add(walker);
    Common5.playRecipe(isRich ? effects.sparkle : effects.pick);
    if (isRich) street.showOffer(true);
    else this.#showWish();
    yield WAIT_SECONDS;
    if (street.trade.goumaiPeopleList.has(walker)) figure.mood('cross');
    this.#stopWaiting();
    if (isRich) street.showOffer(false);
    yield* this.#leave(someSeconds(3, 5));
  }

  *#carryOff(): Script {
    this.figure.hold(sack()).mood('laughing').loop(cheer);
    yield 1;
    coins(this.figure, { lasting: true });
    yield 1;
    yield* this.#leave(3);
  }

  *#leave(seconds: number): Script {
    yield stride(this.figure, this.#exit, seconds);
    this.street.trade.runPeopleList.delete(this.walker);
    this.figure.destroy();
  }

  #showWish(): void {
    const { figure, street } = this;
    const { goodId } = this.walker;
    this.#dialog = picture('dialog', art.wish, { anchorY: 0 })
      .addChildren(
        group('pic', { y: 122 }, [goodIcon(goodId, 76).set({ name: `wish_${goodId}` })]),
        picture('pg', ui.white, { x: -BAR_WIDTH / 2, y: 33, anchorX: 0, height: 10 }),
      )
      .with(Button, { handler: () => street.headQuanClickEvent(this) })
      .with(PopIn);
    this.#wish = group('wish', { x: figure.x, y: street.set.at(0, WISH_Y).y }, [this.#dialog]);
    street.set.addChild(this.#wish);
    street.spreadWishes();
    this.update();
  }

  #stopWaiting(): void {
    this.hideWish();
    this.street.trade.goumaiPeopleList.delete(this.walker);
  }
}

/** The thief prowls up and down the cloth, and is gone. */
export function* prowl(set: SceneSet): Script {
  const thief = person('gaoshinv', THIEF);
  const exit = enter(set, thief);
  for (const stop of [5, 0, 5, 0]) {
    yield stride(thief, STOPS[stop] as number, someSeconds(2, 4));
  }
  yield stride(thief, exit, someSeconds(2, 4));
  thief.destroy();
}
