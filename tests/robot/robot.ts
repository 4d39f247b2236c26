import type { Node, Point } from '../../src/engine';
import type { Virtual } from '../player/virtual';
import type { Dice } from './dice';
import type { Stroke } from './entrances';
import { brokenNumbers, lostFields } from './save-checks';

/** How often each gesture is chosen, against the others. */
const WEIGHTS = {
  tap: 36,
  doubleTap: 8,
  blindTap: 4,
  drag: 16,
  swipe: 6,
  twoFingers: 6,
  learnedStroke: 12,
  wheel: 1,
  wait: 9,
  otherVideos: 2.5,
  restart: 0.3,
};
const DROPS = { figures: 4, nodes: 4, none: 2 };
const VIDEO_ENDINGS = { watched: 5, late: 2, closed: 2, failed: 2, never: 1 };
/** Seconds for which the game is closed: not at all, a while, overnight, a week. */
const ABSENCES = [0, 0, 600, 86_400, 604_800];
/** The robot's phone is slow, which makes the robot fast. */
const FRAME_SECONDS = 1 / 20;
const STUCK_SECONDS = 60;
/** After so long, a screen that the game was started at has loaded. */
const EMPTY_SECONDS = 10;
/** Gestures between two searches of the save for broken numbers. */
const SAVE_CHECK_GESTURES = 10;
/** Names of the buttons that leave a screen. */
const WAY_OUT = /exit|close|back(?!pack|ground|drop)|fanhui|返回|退出|关闭|回家|主页|取 ?消|重置/i;

interface Spot extends Point {
  name: string;
}

/** Plays a running game at random. A fault ends its visit with an error. */
export class Robot {
  /** What it did, oldest first. */
  readonly way: string[] = [];
  readonly screens = new Set<string>();
  gestures = 0;
  /** A screen that the robot doesn't leave. It never leaves the lowest one, either. */
  #home: Node | undefined;
  #kept: Node[] = [];

  constructor(
    private readonly phone: Virtual,
    private readonly dice: Dice,
    private readonly strokes: Stroke[],
    /** Whether it keeps off the way out as long as there is anything else to touch. */
    private readonly stays: boolean,
  ) {}

  async play(gestures: number): Promise<void> {
    while (this.gestures < gestures) {
      const spot = await this.#awaitSpot();
      this.gestures++;
      await this[this.dice.weighted(WEIGHTS)](spot);
      await this.#pass(this.dice.next() ** 3);
      if (this.gestures % SAVE_CHECK_GESTURES === 0) this.#checkNumbers();
      this.#checkConsole();
    }
    await this.restart();
    await this.#awaitSpot();
  }

  async tap(spot: Spot) {
    await this.#stroke(`tap ${spot.name}`, spot, spot, this.dice.pick([0, 0.05, 0.1]));
  }

  async doubleTap(spot: Spot) {
    await this.#stroke(`tap ${spot.name}`, spot, spot, 0);
    await this.#pass(this.dice.pick([0, 0.05, 0.15]));
    await this.#stroke('and again', spot, spot, 0);
  }

  async blindTap() {
    await this.tap(this.#anywhere());
  }

  async drag(spot: Spot) {
    const target = this.#dropTarget();
    await this.#stroke(`drag ${spot.name} to ${target.name}`, spot, target, 0.2);
  }

  async swipe(spot: Spot) {
    const angle = (this.dice.below(8) * Math.PI) / 4;
    const length = this.dice.between(30, 400);
    const to = { x: spot.x + Math.cos(angle) * length, y: spot.y + Math.sin(angle) * length };
    await this.#stroke(`swipe ${spot.name}`, spot, to, 0.1);
  }

  /** One finger stays down or drags while another taps or drags; the system may take it away. */
  async twoFingers(first: Spot) {
    const { touches } = this.phone.game.engine.stage;
    this.way.push(`a finger down on ${told(first)}`);
    touches.start(2, first.x, first.y);
    await this.#pass(this.dice.pick([0, 0.05]));
    const second = this.dice.chance(0.2) ? first : (this.#findSpot() ?? this.#anywhere());
    const end = this.dice.chance(0.5) ? first : this.#dropTarget();
    touches.move(2, end.x, end.y);
    await (this.dice.chance(0.6) ? this.tap(second) : this.drag(second));
    await this.#pass(this.dice.pick([0, 0, 0.1, 1]));
    const isCancelled = this.dice.chance(0.2);
    this.way.push(`that finger ${isCancelled ? 'is cancelled' : 'lifts'} at ${told(end)}`);
    if (isCancelled) touches.cancel(2);
    else touches.end(2, end.x, end.y);
  }

  async wheel(spot: Spot) {
    const units = Math.round(this.dice.between(-600, 600));
    this.way.push(`wheel by ${units} on ${told(spot)}`);
    await this.phone.wheel(spot.x, spot.y, units);
  }

  async learnedStroke(spot: Spot) {
    const [from, to] = this.dice.pick(this.strokes) ?? [spot, spot];
    const [node] = this.phone.game.engine.stage.touches.under(from.x, from.y);
    if (node && this.#isKeptOff(node)) await this.tap(spot);
    else await this.#stroke(`as in the play-through, on ${node?.name}`, from, to, 0.1);
  }

  async wait() {
    const seconds = this.dice.chance(0.02) ? this.dice.between(20, 200) : this.dice.between(1, 5);
    this.way.push(`wait ${seconds.toFixed(1)} s`);
    await this.#pass(seconds);
  }

  async otherVideos() {
    const videos = this.dice.weighted(VIDEO_ENDINGS);
    this.way.push(`videos from now on: ${videos}`);
    this.phone.options.videos = videos;
    this.phone.game.pretendVideos(videos);
  }

  async restart() {
    const { phone } = this;
    const seconds = this.dice.pick(ABSENCES) ?? 0;
    this.way.push(`restart after ${seconds} s`);
    this.#checkNumbers();
    const before = phone.game.inspect.save();
    // A player comes back to the game, not to the screen at which a test began.
    const { seed, videos } = phone.options;
    phone.options = { seed, videos };
    await phone.restart(seconds);
    const fields: Record<string, { isFleeting: boolean; isDaily: boolean }> = phone.game.FIELDS;
    const mayChange = (name: string) =>
      fields[name]?.isFleeting || (seconds && fields[name]?.isDaily);
    const lost = lostFields(before, phone.game.inspect.save(), mayChange);
    if (lost.length > 0) throw new Error(`The save did not come back: ${lost.join('; ')}`);
  }

  async #stroke(what: string, from: Point, to: Point, seconds = 0) {
    const { touches } = this.phone.game.engine.stage;
    this.way.push(`${what} ${at(from)}${to === from ? '' : ` → ${at(to)}`}`);
    touches.start(1, from.x, from.y);
    const frames = Math.round(seconds / FRAME_SECONDS);
    for (let frame = 1; frame <= frames; frame++) {
      const share = frame / frames;
      touches.move(1, from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
      await this.#pass(FRAME_SECONDS);
    }
    touches.end(1, to.x, to.y);
  }

  #pass(seconds = 0): Promise<void> {
    return this.phone.play(seconds, FRAME_SECONDS);
  }

  /** Waits until there is something to touch. */
  async #awaitSpot(): Promise<Spot> {
    for (let waited = 0; waited < STUCK_SECONDS; waited += 0.25) {
      const spot = this.#findSpot();
      if (spot) return spot;
      if (waited >= EMPTY_SECONDS && this.#isOutsideTheGame()) await this.restart();
      await this.#pass(0.25);
      this.#checkConsole();
    }
    const { shownScreens, inspect } = this.phone.game;
    const screen = shownScreens().at(-1)?.name ?? 'no screen';
    throw new Error(`Nothing to touch for a minute, on ${screen}\n${inspect.outline()}`);
  }

  /** A popup or a tip that the game was started at has no game beneath it. That is no fault. */
  #isOutsideTheGame(): boolean {
    const { scene, level } = this.phone.options;
    if (!scene && !level) return false;
    return this.gestures === 0 || this.phone.game.shownScreens().length === 0;
  }

  #findSpot(): Spot | undefined {
    const { dice } = this;
    const { listeners, reachablePoint, shownScreens } = this.phone.game;
    const shown = shownScreens();
    for (const { name } of shown) this.screens.add(name);
    const top = shown.at(-1)?.node;
    this.#home ??= top;
    this.#kept = this.stays ? [this.#home, shown[0]?.node].flatMap((node) => node ?? []) : [];
    // Most of what lies beneath the top screen is covered, and takes long to rule out.
    const all = listeners();
    const likely = dice.chance(0.9) ? all.filter((node) => top && node.isInside(top)) : [];
    const wanted = (nodes: Node[]) => nodes.filter((node) => !this.#isKeptOff(node));
    for (const nodes of [wanted(likely), wanted(all), all]) {
      for (const node of dice.drawn(nodes)) {
        const point = reachablePoint(node, { x: dice.next(), y: dice.next() });
        if (point) return { ...point, name: node.name };
      }
    }
    return undefined;
  }

  #isKeptOff(node: Node): boolean {
    return WAY_OUT.test(node.name) && this.#kept.some((screen) => node.isInside(screen));
  }

  /** Mostly the middle of something on the top screen: what takes a drop is often not even shown. */
  #dropTarget(): Spot {
    const { engine, shownScreens } = this.phone.game;
    const nodes = sizedNodes(shownScreens().at(-1)?.node ?? engine.stage.root);
    const figures = nodes.filter((node) => node.get(engine.Skeleton));
    const node = this.dice.pick({ figures, nodes, none: [] }[this.dice.weighted(DROPS)]);
    return node ? { ...engine.middleOf(node.worldBox()), name: node.name } : this.#anywhere();
  }

  #anywhere(): Spot {
    const { visibleWidth, visibleHeight } = this.phone.game.engine.stage;
    const [x, y] = [this.dice.next() - 0.5, this.dice.next() - 0.5];
    return { x: x * visibleWidth, y: y * visibleHeight, name: 'anywhere' };
  }

  #checkNumbers(): void {
    const broken = brokenNumbers(this.phone.game.gameData);
    if (broken.length > 0) throw new Error(`No number: ${broken.join('; ')}`);
  }

  #checkConsole(): void {
    const [error] = this.phone.errors;
    if (error !== undefined) throw new Error(`The console shows: ${error}`);
  }
}

const at = ({ x, y }: Point) => `(${Math.round(x)}, ${Math.round(y)})`;
const told = (spot: Spot) => `${spot.name} ${at(spot)}`;

function sizedNodes(node: Node, found: Node[] = []): Node[] {
  if (node.width && node.height) found.push(node);
  if (node.active) for (const child of node.children) sizedNodes(child, found);
  return found;
}
