import { clamp } from '../geometry';

/** The share of a finger's way that the content follows beyond its ends. */
const OVERPULL_SHARE = 0.4;
/** The share of its speed that a thrown content still has after a second. */
const SPEED_LEFT_PER_SECOND = 0.04;
/** Slower than this, in units per second, it stops. */
const STOP_SPEED = 15;
/** The share of an overpull that is left after a second. */
const OVERPULL_LEFT_PER_SECOND = 0.0001;

/** Scrolling in one direction. Lengths are in units, the speed in units per second. */
export class Track {
  /** Distance from the start. A finger can pull it beyond both ends; let go, it springs back. */
  offset = 0;
  /** The greatest offset at rest. */
  length = 0;
  speed = 0;
  #former = 0;
  #share = 0;

  /** How much of the way lies behind it, from 0 to 1. While there is no way, the last one set stays. */
  get share(): number {
    return this.length > 0 ? this.offset / this.length : this.#share;
  }

  set share(value: number) {
    this.#share = value;
    this.offset = value * this.length;
  }

  pull(distance: number): void {
    if (this.length === 0) return;
    const beyond = this.offset < 0 || this.offset > this.length;
    this.offset += beyond ? distance * OVERPULL_SHARE : distance;
  }

  /** Moves at once, and not beyond the ends. */
  shift(distance: number): void {
    this.offset = clamp(this.offset + distance, 0, this.length);
  }

  play(seconds: number, held: boolean): void {
    if (held) {
      if (seconds > 0) this.speed = (this.speed + (this.offset - this.#former) / seconds) / 2;
    } else {
      this.offset += this.speed * seconds;
      this.speed =
        Math.abs(this.speed) < STOP_SPEED ? 0 : this.speed * SPEED_LEFT_PER_SECOND ** seconds;
      const end = clamp(this.offset, 0, this.length);
      const beyond = this.offset - end;
      if (beyond) {
        this.speed = 0;
        this.offset =
          Math.abs(beyond) < 0.5 ? end : end + beyond * OVERPULL_LEFT_PER_SECOND ** seconds;
      }
    }
    this.#former = this.offset;
  }
}
