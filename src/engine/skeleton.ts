import { clock, Timer } from './clock';
import { Component } from './component';
import { guard } from './guard';
import type { Clip, Rig } from './rig';
import type { Waitable } from './script';

/** Plays the named animations of a rig. */
export class Skeleton extends Component {
  rig!: Rig;
  /** Another look of the same figure. */
  skin = '';
  /** Shows only the shape, in the colour of the node's `tint`. */
  silhouette = false;
  /** Played when the figure first shows. */
  animation = '';
  /** Called at the end of every turn of whatever plays. */
  onTurn?: () => void;
  clip: Clip | undefined;
  // Not # fields: a copy of a figure lies as the figure lay.
  private loop = true;
  private startedAt = 0;
  #end: Timer | undefined;
  #waiting: (() => void) | undefined;

  override copied(): void {
    this.rig = this.rig?.copy?.() ?? this.rig;
  }

  override onLoad(): void {
    if (this.animation && !this.clip) this.play(this.animation, true);
  }

  /**
   * Starts an animation. `whenDone` comes once and later, never inside the call: at the end, for a
   * loop at the end of its first turn. Cut off by another animation without a callback of its own,
   * it comes at the end of that one, so that no story waits for ever.
   */
  play(name: string, loop = false, whenDone?: () => void): void {
    this.clip = this.rig.clip(name);
    if (!this.clip) console.error(`No animation "${name}" on "${this.node.path()}"`);
    this.animation = name;
    this.loop = loop;
    this.startedAt = clock.time;
    if (whenDone) this.#waiting = whenDone;
    const length = this.clip?.length ?? 0;
    const turns = loop && length > 0 ? Number.POSITIVE_INFINITY : 1;
    this.#end?.stop();
    this.#end = new Timer(() => this.#turnOver(), length, turns, length, this);
    clock.add(this.#end);
  }

  /** The same as something that a script can wait for. */
  playing(name: string): Waitable {
    return (done) => this.play(name, false, done);
  }

  /** Seconds into the clip; "once" holds the last moment. */
  get time(): number {
    const passed = clock.time - this.startedAt;
    const length = this.clip?.length ?? 0;
    if (length <= 0) return 0;
    return this.loop ? passed % length : Math.min(passed, length);
  }

  #turnOver(): void {
    const waiting = this.#waiting;
    this.#waiting = undefined;
    guard(this.onTurn, this);
    waiting?.();
  }
}
