import { clock, type Task } from './clock';
import type { Component } from './component';
import { type EasingName, easings } from './easing';
import { clamp, type Point } from './geometry';
import { guard } from './guard';
import type { Node } from './node';
import { Ending, type Waitable } from './script';

type Tweenable = Node | Component;
type Values = Record<string, number>;

/** The fields of a node or component that a tween can change: those that hold any number. */
export type TweenValues<T> = {
  [Key in keyof T as number extends T[Key] ? Key : never]?: number;
};

/** A piece of a tween. */
interface Step {
  begin(): void;
  /** Advances by some seconds; returns those left over, or -1 if it hasn't finished. */
  go(seconds: number, tween: Tween): number;
}

/**
 * Changes numbers of a node or component over time:
 * `tween(node).to(0.2, { scale: 1 }).delay(3).call(() => …).start()`.
 * A component that tweens itself names its class: `tween<Button>(this)`.
 */
export class Tween<T extends Tweenable = Tweenable> implements Task {
  readonly #chain: Chain;
  /** True until the first step after a start. */
  #fresh = true;
  /** For the scripts that wait. */
  #over: Ending | undefined;
  paused = false;

  constructor(readonly target: T) {
    this.#chain = new Chain(target);
  }

  get owner(): Tweenable {
    return this.target;
  }

  /** False once a callback has stopped, restarted or paused the tween. */
  get playing(): boolean {
    return !this.#fresh && !this.paused;
  }

  /** To the given values. Colours change by channel. */
  to(seconds: number, values: TweenValues<T>, easing: EasingName = 'linear'): this {
    return this.#push(new Change(this.target, seconds, values as Values, easing, false));
  }

  /** By the given amounts. */
  by(seconds: number, values: TweenValues<T>, easing: EasingName = 'linear'): this {
    return this.#push(new Change(this.target, seconds, values as Values, easing, true));
  }

  /** To a position, in arcs that rise `height` units above the straight way. */
  jumpTo(this: Tween<Node>, seconds: number, to: Point, height: number, jumps = 1): Tween<Node> {
    return this.#push(new Jump(this.target, seconds, to, height, jumps));
  }

  delay(seconds: number): this {
    return this.by(seconds, {});
  }

  call(callback: () => void): this {
    return this.#push({
      begin() {},
      go(seconds) {
        guard(callback);
        return seconds;
      },
    });
  }

  /**
   * Other tweens side by side; goes on when the last of them has ended. They need no start of their
   * own, and stop and pause with this one.
   */
  parallel(...tweens: Tween[]): this {
    return this.#push(new Parallel(tweens.map((tween) => tween.#chain)));
  }

  /** Plays everything so far as often as given; for ever without a number. */
  repeat(times = Number.POSITIVE_INFINITY): this {
    return this.#push(new Chain(this.target, this.#chain.steps.splice(0), times));
  }

  /** Plays from the beginning, also when it is already playing. */
  start(): this {
    this.stop();
    this.paused = false;
    clock.add(this);
    return this;
  }

  /**
   * Starts, for a script that waits until the last step is over: `yield tween(card).by(…).play()`. The
   * script also goes on when the tween is stopped, or its target destroyed.
   */
  play(): Waitable {
    this.start();
    this.#over = new Ending();
    return this.#over.wait;
  }

  stop(): void {
    this.#fresh = true;
    clock.remove(this);
    this.#over?.reach();
  }

  orphaned(): void {
    this.#over?.reach();
  }

  step(seconds: number): boolean {
    if (this.paused) return true;
    if (this.#fresh) {
      this.#fresh = false;
      this.#chain.begin();
    }
    const goesOn = this.#chain.go(seconds, this) < 0;
    if (!goesOn) this.#over?.reach();
    return goesOn;
  }

  #push(step: Step): this {
    this.#chain.steps.push(step);
    return this;
  }
}

/** Steps one after the other, once or more often. */
class Chain implements Step {
  #index = 0;
  #begun = false;
  #turn = 1;

  constructor(
    private readonly target: Tweenable,
    readonly steps: Step[] = [],
    private readonly times = 1,
  ) {}

  begin(): void {
    this.#index = 0;
    this.#begun = false;
    this.#turn = 1;
  }

  go(seconds: number, tween: Tween): number {
    let left = seconds;
    let leftBefore = seconds;
    while (this.#index < this.steps.length && !this.target.destroyed) {
      if (!tween.playing) return -1;
      const step = this.steps[this.#index] as Step;
      if (!this.#begun) step.begin();
      this.#begun = true;
      const unused = step.go(left, tween);
      if (unused < 0) return -1;
      left = unused;
      this.#begun = false;
      this.#index++;
      if (this.#index < this.steps.length || this.#turn >= this.times) continue;
      this.#index = 0;
      this.#turn++;
      // A turn that takes no time would loop for ever: run one such turn a frame.
      if (left === leftBefore) return -1;
      leftBefore = left;
    }
    return left;
  }
}

class Parallel implements Step {
  constructor(private readonly chains: Chain[]) {}

  begin(): void {
    for (const chain of this.chains) chain.begin();
  }

  go(seconds: number, tween: Tween): number {
    let left = seconds;
    for (const chain of this.chains) left = Math.min(left, chain.go(seconds, tween));
    return left;
  }
}

class Change implements Step {
  readonly #keys: string[];
  readonly #from: Values = {};
  #passed = 0;

  constructor(
    private readonly target: Tweenable,
    private readonly seconds: number,
    private readonly values: Values,
    private readonly easing: EasingName,
    private readonly relative: boolean,
  ) {
    this.#keys = Object.keys(values);
  }

  begin(): void {
    this.#passed = 0;
    const fields = this.target as unknown as Values;
    for (const key of this.#keys) this.#from[key] = fields[key] ?? 0;
  }

  go(seconds: number): number {
    this.#passed += seconds;
    // With a tolerance: frame times don't add up exactly.
    const over = this.#passed - this.seconds > -1e-9;
    this.apply(over ? 1 : easings[this.easing](this.#passed / this.seconds));
    return over ? Math.max(this.#passed - this.seconds, 0) : -1;
  }

  /** Sets the values for a share of the way. */
  protected apply(share: number): void {
    const fields = this.target as unknown as Values;
    for (const key of this.#keys) {
      const from = this.#from[key] as number;
      const value = this.values[key] as number;
      if (COLORS.has(key)) fields[key] = mixColors(from, value, share);
      else fields[key] = (this.relative ? from : from * (1 - share)) + value * share;
    }
  }
}

class Jump extends Change {
  constructor(
    private readonly node: Node,
    seconds: number,
    { x, y }: Point,
    private readonly height: number,
    private readonly jumps: number,
  ) {
    super(node, seconds, { x, y }, 'linear', false);
  }

  protected override apply(share: number): void {
    super.apply(share);
    const arc = (share * this.jumps) % 1;
    this.node.y += 4 * this.height * arc * (1 - arc);
  }
}

const COLORS: ReadonlySet<string> = new Set(['tint', 'color', 'outlineColor']);

export function mixColors(from: number, to: number, share: number): number {
  let mixed = 0;
  for (let shift = 0; shift <= 16; shift += 8) {
    const start = (from >> shift) & 255;
    const end = (to >> shift) & 255;
    mixed |= Math.round(start + (end - start) * clamp(share, 0, 1)) << shift;
  }
  return mixed;
}

export function tween<T extends Tweenable>(target: T): Tween<T> {
  return new Tween(target);
}

/** Tweens to the given values at once: `glide(door, 0.4, { x: 90 })`. A script can wait for the end. */
export function glide<T extends Tweenable>(
  target: T,
  seconds: number,
  values: TweenValues<T>,
  easing?: EasingName,
): Waitable {
  return tween(target).to(seconds, values, easing).play();
}

function tweensOf(target: Tweenable): Tween[] {
  return clock.tasksOf(target).filter((task) => task instanceof Tween);
}

export function stopTweens(target: Tweenable): void {
  for (const tween of tweensOf(target)) tween.stop();
}

/** Pauses the tweens that the target has now; later ones run. */
export function pauseTweens(target: Tweenable): void {
  for (const tween of tweensOf(target)) tween.paused = true;
}

export function resumeTweens(target: Tweenable): void {
  for (const tween of tweensOf(target)) tween.paused = false;
}
