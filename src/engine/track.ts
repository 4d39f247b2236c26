import type { Clip, ClipTime } from './rig';
import { Ending } from './script';

/** Sums of small steps miss a round number by a hair. */
const HAIR_SECONDS = 1e-9;

/** The playhead of one clip of a `Skeleton`. */
export class Track implements ClipTime {
  clip: Clip | undefined;
  loop = false;
  time = 0;
  running = false;
  #turn = new Ending();
  #marks: { seconds: number; ending: Ending }[] = [];

  /** Reached when the current turn ends, or that of the clip which cuts this one off. */
  get turn(): Ending {
    return this.#turn;
  }

  /** Reached when the playhead comes to that time, or at the end of the turn. */
  reaching(seconds: number): Ending {
    const ending = new Ending();
    if (this.running) this.#marks.push({ seconds, ending });
    else ending.reach();
    return ending;
  }

  start(clip: Clip | undefined, loop: boolean): void {
    this.clip = clip;
    this.loop = loop;
    this.time = 0;
    this.running = true;
  }

  /** Moves the playhead, and returns how many turns ended on the way. */
  advance(seconds: number): number {
    if (!this.running) return 0;
    const length = this.clip?.length ?? 0;
    this.time += seconds;
    for (const mark of this.#marks)
      if (mark.seconds <= this.time + HAIR_SECONDS) mark.ending.reach();
    if (this.time < length - HAIR_SECONDS) return 0;
    if (!this.loop || length <= 0) {
      this.time = length;
      this.running = false;
      return 1;
    }
    const turns = Math.floor((this.time + HAIR_SECONDS) / length);
    this.time = Math.max(0, this.time - turns * length);
    return turns;
  }

  /** Lets the scripts go on that wait for this turn. */
  endTurn(): void {
    const turn = this.#turn;
    this.#turn = new Ending();
    for (const { ending } of this.#marks.splice(0)) ending.reach();
    turn.reach();
  }

  copy(): Track {
    return Object.assign(new Track(), this);
  }
}
