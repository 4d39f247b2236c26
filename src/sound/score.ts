import type { Tone } from './tone';

/** One tone in its place. */
export interface Note {
  /** Seconds from the start of the sound. */
  at: number;
  /** 0 to 1 */
  volume: number;
  tone: Tone;
}

/** What is played, and for how long. */
export interface Score {
  /** In the order in which they begin. */
  notes: readonly Note[];
  seconds: number;
}
