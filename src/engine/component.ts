import { clock, Timer } from './clock';
import type { Node } from './node';
import { type Script, ScriptRun } from './script';

/**
 * A piece of behaviour or of looks on a node. Its life: `onLoad` when the node is first shown in
 * the live tree, `start` on the next frame, `update` on every frame from then on while shown;
 * `onEnable` and `onDisable` follow every change; `onDestroy` comes once.
 */
export abstract class Component {
  /** Set when the component is added to its node, before anything else runs. */
  node!: Node;
  /** Set by the node. */
  life: 'new' | 'loaded' | 'started' | 'destroyed' = 'new';
  /** Set by the node: whether `onEnable` was the last to run. */
  awake = false;
  /** What the renderer keeps about it from frame to frame. */
  painted: unknown;
  #enabled = true;

  onLoad?(): void;
  start?(): void;
  update?(seconds: number): void;
  onEnable?(): void;
  onDisable?(): void;
  onDestroy?(): void;
  /** The mouse wheel was turned over the node, by so many units; positive is upward. */
  onWheel?(scrollY: number): void;
  /** Keeps further fingers and the wheel from the nodes around this one. */
  declare readonly blocksInput?: boolean;
  /** Whether it takes touches without reacting to them for now, as an inactive button. */
  isInert?(): boolean;
  /** How far things have come, for whoever reads why a test has failed. */
  standing?(): string;
  /** Called on a copy when its fields are set: replaces state that the two must not share. */
  copied?(): void;

  /** The component's own switch; a disabled one neither updates nor draws. */
  get enabled(): boolean {
    return this.#enabled;
  }

  set enabled(value: boolean) {
    if (value === this.#enabled) return;
    this.#enabled = value;
    this.node?.refreshLife(this);
  }

  get destroyed(): boolean {
    return this.life === 'destroyed';
  }

  /**
   * Calls again and again, with this component as `this`. The same callback scheduled anew replaces
   * its earlier schedule.
   */
  schedule(
    callback: () => void,
    interval: number,
    times = Number.POSITIVE_INFINITY,
    delay = interval,
  ): void {
    this.unschedule(callback);
    clock.add(new Timer(callback, interval, times, delay, this));
  }

  scheduleOnce(callback: () => void, delay = 0): void {
    this.schedule(callback, delay, 1);
  }

  unschedule(callback: () => void): void {
    for (const timer of this.#timers()) if (timer.callback === callback) timer.stop();
  }

  unscheduleAll(): void {
    for (const timer of this.#timers()) timer.stop();
  }

  #timers(): Timer[] {
    return clock.tasksOf(this).filter((task) => task instanceof Timer);
  }

  /** Plays a script: it runs to its first `yield` at once and ends with this component. */
  run(script: Script): ScriptRun {
    return new ScriptRun(script, this);
  }
}

export type ComponentClass<C extends Component = Component> = new () => C;
