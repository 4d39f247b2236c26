import { seeded } from '../engine/random';

export const EIGHTHS_PER_BAR = 8;

/** A note of a tune: its length is in eighths, its step counts along the scale. */
interface TuneNote {
  step: number;
  length: number;
  rest?: boolean;
}
export type Bar = readonly TuneNote[];

/** Reads "a4-2c2 …": a letter for each step of the scale (or a rest), a digit for its length. */
export function readTheme(theme: string): Bar[] {
  return theme.split(' ').map((bar) =>
    Array.from(bar.matchAll(/(.)(\d)/g), ([, letter = '', length]) => ({
      step: letter.charCodeAt(0) - 97,
      length: Number(length),
      rest: letter === '-',
    })),
  );
}

/**
 * Makes sixteen bars from a theme of four: the theme, the theme ending on the keynote, a contrast,
 * and the theme with ornaments. Other pieces, and every second round of a piece, get a new theme
 * from the same motifs. The contrast is always new.
 */
export function makeTune(theme: string, piece: number, round: number): Bar[] {
  const own = round % 2 ? round : 0;
  let random = seeded(piece * 100 + own);
  const pick = <T>(...list: T[]) => list[Math.floor(random() * list.length)] as T;
  const given = readTheme(theme);
  const sung = given.flat().filter((note) => !note.rest);
  const middle = sung.reduce((sum, note) => sum + note.step, 0) / sung.length;
  const home = middle > 3 ? 5 : 0;

  /** Four bars from the theme's motifs: one, another, the first again, and a run to the goal. */
  const grow = (start: number, goal: number): Bar[] => {
    const one = pick(0, 1, 2);
    const other = (one + pick(1, 2)) % 3;
    let step = start;
    const bars = [one, other, one].map((idea) => {
      const bar = given[idea] as Bar;
      const notes = bar.filter((note) => !note.rest).map((note) => note.step);
      const anchor = notes[0] as number;
      // Each bar begins near the end of the one before, a little closer to the middle, and is
      // inverted when it would leave the range.
      const first = step + pick(1, 1, 2) * (step > middle ? -1 : 1);
      const end = first + (notes[notes.length - 1] as number) - anchor;
      const way = Math.abs(end - middle) > 3 ? -1 : 1;
      return bar.map((note) => {
        if (!note.rest) step = first + (note.step - anchor) * way;
        return { ...note, step };
      });
    });
    return [...bars, lead(step, goal)];
  };

  /** A bar that walks step by step to the goal and rests there. */
  const lead = (from: number, goal: number): Bar => {
    const lengths = pick([2, 2, 4], [1, 1, 2, 4], [3, 1, 4]);
    const side = from < goal ? -1 : 1;
    return lengths.map((length, i) => ({
      length,
      step: goal + side * (lengths.length - 1 - i),
    }));
  };

  const opening = piece || own ? grow(home + pick(0, 2, 3), home + pick(1, 3)) : given;
  random = seeded(piece * 100 + round + 50);
  const answer = opening.slice(0, 3);
  const closing = [...answer, lead(lastStep(answer), home)];
  const contrast = grow(home + 3, home + pick(-2, -1, 1));
  return [...opening, ...closing, ...contrast, ...closing.map((bar) => adorn(bar, random))];
}

function lastStep(bars: Bar[]): number {
  const sung = bars.flat().filter((note) => !note.rest);
  return sung[sung.length - 1]?.step ?? 0;
}

/** Adds a neighbouring note to some of the quarter notes. */
function adorn(bar: Bar, random: () => number): Bar {
  return bar.flatMap((note, i) => {
    if (note.length !== 2 || note.rest || random() < 0.5) return note;
    const next = bar[i + 1]?.step ?? note.step;
    const neighbour = note.step + (next < note.step ? 1 : -1);
    return [
      { step: note.step, length: 1 },
      { step: next === neighbour ? note.step : neighbour, length: 1 },
    ];
  });
}
