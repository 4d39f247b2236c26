import type { Bar } from './tune';

/** The steps of a pentatonic scale, and its chords. */
export class Scale {
  constructor(private readonly semitones: readonly number[]) {}

  /** Semitones above the lowest keynote. */
  height(step: number): number {
    const octave = Math.floor(step / 5);
    return octave * 12 + (this.semitones[step - octave * 5] as number);
  }

  /** The steps of a chord: its root, the fifth or what comes close, the octave, the tenth. */
  chord(root: number): number[] {
    const above = (...wanted: number[]) => {
      for (const interval of wanted) {
        for (let step = root + 1; step < root + 5; step++) {
          if (this.height(step) - this.height(root) === interval) return step;
        }
      }
      return root;
    };
    return [root, above(7, 8, 5), root + 5, above(4, 3, 5, 2) + 5];
  }

  /** The chord that fits a bar best; at the start and end of a phrase the tonic is preferred. */
  harmonise(bar: Bar, edge: boolean): number[] {
    let best: number[] = [];
    let most = -1;
    for (const root of [0, 3, 4, 1, 2]) {
      const chord = this.chord(root);
      let points = root === 0 && edge ? 3 : 0;
      let at = 0;
      for (const { step, length, rest } of bar) {
        const fits = chord.some((tone) => (tone - step) % 5 === 0);
        if (fits && !rest) points += length + (at % 4 === 0 ? 2 : 0);
        at += length;
      }
      if (points > most) [best, most] = [chord, points];
    }
    return best;
  }
}
