import type { Target } from './event-bus';
import { guard } from './guard';
import { standstill } from './standstill';

/** Something that the clock advances every frame: a timer, a tween, a script. */
export interface Task {
  /** The task ends with its owner. Without one it belongs to the game. */
  readonly owner?: Target | undefined;
  /** For a task without an owner: the node or component with which it stands still. */
  readonly place?: Target;
  /** Advances by some seconds; returns false when it has finished. */
  step(seconds: number): boolean;
  /** Called when it ends because its owner is gone. */
  orphaned?(): void;
}

/**
 * The one clock of everything that plays. It stands still while the game is hidden, and tests turn
 * it by hand. For the date, see `now`.
 */
export class Clock {
  /** Seconds played since the start. */
  time = 0;
  #tasks: Task[] = [];

  /** A task that is added during a step begins with the next one. */
  add(task: Task): void {
    this.#tasks.push(task);
  }

  remove(task: Task): void {
    const index = this.#tasks.indexOf(task);
    // Leaves a hole, because a step may be looping over the list.
    if (index >= 0) this.#tasks[index] = ENDED;
  }

  /** The running tasks of an owner. */
  tasksOf(owner: Target): Task[] {
    return this.#tasks.filter((task) => task.owner === owner);
  }

  /** How many tasks are running. */
  get size(): number {
    return this.#tasks.length;
  }

  step(seconds: number): void {
    this.time += seconds;
    const count = this.#tasks.length;
    let ended = 0;
    for (let i = 0; i < count; i++) {
      const task = this.#tasks[i] as Task;
      const isOrphan = task.owner?.destroyed === true;
      if (!isOrphan && standstill.holds(task.owner ?? task.place)) continue;
      if (task !== ENDED && !isOrphan && runs(task, seconds)) continue;
      if (isOrphan) task.orphaned?.();
      this.#tasks[i] = ENDED;
      ended++;
    }
    if (ended > 0) this.#tasks = this.#tasks.filter((task) => task !== ENDED);
  }

  clear(): void {
    this.#tasks = [];
    this.time = 0;
  }
}

const ENDED: Task = { step: () => false };

/** A task that throws is ended; the frame and the other tasks go on. */
function runs(task: Task, seconds: number): boolean {
  try {
    return task.step(seconds);
  } catch (error) {
    console.error(error);
    return false;
  }
}

export const clock = new Clock();

let fixedDate: number | undefined;

/** The date in milliseconds since the epoch. It never pauses. */
export function now(): number {
  return fixedDate ?? Date.now();
}

/** Fixes the date, for tests; without one it follows the device again. */
export function setNow(milliseconds?: number): void {
  fixedDate = milliseconds;
}

/** Calls back after a time, again and again if asked to. */
export class Timer implements Task {
  #left: number;

  constructor(
    /** Called with the owner as `this`. If it throws, the timer still repeats. */
    readonly callback: () => void,
    /** Seconds between two calls. */
    readonly interval: number,
    /** How often it calls. */
    private times = 1,
    /** Seconds until the first call. */
    delay = interval,
    readonly owner?: Target,
  ) {
    this.#left = delay;
  }

  step(seconds: number): boolean {
    // With a tolerance: frame times don't add up exactly.
    this.#left -= seconds;
    while (this.#left <= 1e-9) {
      if (this.times-- <= 0 || this.owner?.destroyed) return false;
      guard(this.callback, this.owner);
      if (this.times <= 0) return false;
      this.#left += this.interval;
      if (this.interval <= 0) break;
    }
    return true;
  }

  stop(): void {
    this.times = 0;
    clock.remove(this);
  }
}

/**
 * Calls back once, some seconds later. Without an owner the timer belongs to the game itself, and
 * outlives every screen.
 */
export function after(seconds: number, callback: () => void, owner?: Target): Timer {
  const timer = new Timer(callback, seconds, 1, seconds, owner);
  clock.add(timer);
  return timer;
}
