import { clock, type Task } from './clock';
import type { Component } from './component';
import { type EasingName, easings } from './easing';
import type { Node } from './node';

type Tweenable = Node | Component;
type Values = Record<string, number>;

/** A piece of a tween; it tells how many of the given seconds it left unused, or -1 to go on. */
interface Step {
  begin(): void;
  go(seconds: number): number;
}

/**
 * Changes numbers of a node or component over time:
 * `tween(node).to(0.2, { scale: 1 }).delay(3).call(() => …).start()`.
 */
export class Tween implements Task {
  readonly #steps: Step[] = [];
  #index = 0;
  #turnsLeft = 1;
  #begun = false;
  #stopped = false;
  paused = false;

  constructor(readonly target: Tweenable) {}

  get owner(): Tweenable {
    return this.target;
  }

  /** To the given values. Colours (`tint`) change by channel. */
  to(seconds: number, values: Values, easing: EasingName = 'linear'): this {
    return this.#push(new Change(this.target, seconds, values, easing, false));
  }

  /** By the given amounts. */
  by(seconds: number, values: Values, easing: EasingName = 'linear'): this {
    return this.#push(new Change(this.target, seconds, values, easing, true));
  }

  delay(seconds: number): this {
    return this.#push(new Change(this.target, seconds, {}, 'linear', true));
  }

  call(callback: () => void): this {
    return this.#push({
      begin: () => {},
      go: (seconds) => {
        callback();
        return seconds;
      },
    });
  }

  /** Other tweens side by side; goes on when the last of them has ended. */
  parallel(...tweens: Tween[]): this {
    return this.#push({
      begin: () => {
        for (const tween of tweens) tween.#restart();
      },
      go: (seconds) => {
        let unused = seconds;
        for (const tween of tweens) unused = Math.min(unused, tween.#go(seconds));
        return unused;
      },
    });
  }

  /** Plays everything so far as often as given; for ever without a number. */
  repeat(times = Number.POSITIVE_INFINITY): this {
    this.#turnsLeft = times;
    return this;
  }

  start(): this {
    if (!this.target.destroyed) clock.add(this);
    return this;
  }

  stop(): void {
    this.#stopped = true;
    clock.remove(this);
  }

  step(seconds: number): boolean {
    if (this.#stopped) return false;
    return this.paused || this.#go(seconds) < 0;
  }

  #push(step: Step): this {
    this.#steps.push(step);
    return this;
  }

  #restart(): void {
    this.#index = 0;
    this.#begun = false;
  }

  #go(seconds: number): number {
    let left = seconds;
    while (this.#index < this.#steps.length) {
      const step = this.#steps[this.#index] as Step;
      if (!this.#begun) {
        this.#begun = true;
        step.begin();
      }
      left = step.go(left);
      if (this.#stopped || this.target.destroyed) return left;
      if (left < 0) return -1;
      this.#index++;
      this.#begun = false;
      if (this.#index === this.#steps.length && --this.#turnsLeft > 0) {
        this.#index = 0;
        // A turn that takes no time would never let the frame end.
        if (left === seconds) return -1;
      }
    }
    return left;
  }
}

class Change implements Step {
  readonly #from: Values = {};
  #passed = 0;

  constructor(
    private readonly target: Tweenable,
    private readonly seconds: number,
    private readonly values: Values,
    private readonly easing: EasingName,
    private readonly relative: boolean,
  ) {}

  begin(): void {
    this.#passed = 0;
    const fields = this.target as unknown as Values;
    for (const key in this.values) this.#from[key] = fields[key] ?? 0;
  }

  go(seconds: number): number {
    this.#passed += seconds;
    const unused = this.#passed - this.seconds;
    const share = easings[this.easing](unused >= 0 ? 1 : this.#passed / this.seconds);
    const fields = this.target as unknown as Values;
    for (const key in this.values) {
      const from = this.#from[key] as number;
      const value = this.values[key] as number;
      if (key === 'tint') fields[key] = mixColors(from, value, share);
      else fields[key] = from + (this.relative ? value : value - from) * share;
    }
    return unused > -1e-9 ? Math.max(unused, 0) : -1;
  }
}

function mixColors(from: number, to: number, share: number): number {
  let mixed = 0;
  for (const shift of [16, 8, 0]) {
    const start = (from >> shift) & 255;
    const end = (to >> shift) & 255;
    mixed |= Math.round(start + (end - start) * Math.min(Math.max(share, 0), 1)) << shift;
  }
  return mixed;
}

export function tween(target: Tweenable): Tween {
  return new Tween(target);
}

function tweensOf(target: Tweenable): Tween[] {
  return clock.tasksOf(target).filter((task): task is Tween => task instanceof Tween);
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
