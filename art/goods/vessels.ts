/** Cups, bowls, plates and jars. They fill the icon's width: place them with `at`. */
import { type Colour, darker, lighter } from '../colour';
import { down } from '../paint';
import { box, disc, oval, repeat, shape, stroke } from '../shapes';
import { type Part, parts, patterned, turned } from './kit';

export const BRONZE = '#5fa58e';
export const VERDIGRIS = '#2c6a5c';
export const COBALT = '#2858b4';
export const CLAY = '#b4603c';
const GLASS = '#e4f6fa';

/** A body from the potter's wheel. `profile` is "radius y radius y …", from the mouth down. */
export function thrown(profile: string, fill: string): string {
  const numbers = profile.split(' ').map(Number);
  const right = numbers.flatMap((r, i) => (i % 2 ? [] : [[r, numbers[i + 1] ?? 0] as const]));
  const left = right.map(([r, y]) => [-r, y] as const).reverse();
  // The inner points steer the curve; it passes midway between them.
  const side = (points: typeof right) =>
    points.map(([r, y], i) => {
      const next = points[i + 1];
      if (i === 0 || !next) return `L${50 + r} ${y}`;
      const share = i === points.length - 2 ? 1 : 0.5;
      return `Q${50 + r} ${y} ${50 + r + (next[0] - r) * share} ${y + (next[1] - y) * share}`;
    });
  return shape(`M50 ${numbers[1]}${[...side(right), ...side(left)].join('')}Z`, fill);
}

/** The opening of a jar. */
export const mouth = (y: number, r: number, colour: Colour, inside = darker(colour, 0.6)) =>
  parts([oval(50, y, r, r * 0.22 + 1.5, colour), oval(50, y, r - 3, r * 0.22 - 0.5, inside)]);

/** A band of square spirals, as on bronzes. */
export const fret = (x: number, y: number, count: number, colour: Colour) =>
  stroke(
    repeat(count, (i) => `M${x + i * 12} ${y + 8}v-8h8v8h-4v-4`),
    colour,
    1.6,
  );

/** A bowl whose opening lies at y = 48; the food stands behind its front wall. */
export const bowl = (colour: Colour, pattern: string, soup: Colour, ...food: Part[]) =>
  parts(
    [box(32, 84, 36, 12, 4, darker(colour))],
    [oval(50, 48, 47, 22, lighter(colour, 0.4)), oval(50, 50, 42, 19, soup)],
    ...food,
    [patterned(shape('M3 48A47 21 0 0 0 97 48Q94 90 50 91Q6 90 3 48Z', colour), pattern)],
  );

export const plate = (colour: Colour, rim: Colour, ...food: Part[]) =>
  parts([oval(50, 64, 51, 31, rim), oval(50, 63, 46, 27, colour)], ...food);

export const saucer = (colour: Colour) => parts([oval(50, 86, 46, 10, colour)]);

export const teacup = (colour: Colour, tea: Colour, pattern = '') =>
  saucer(colour) +
  parts(
    [stroke('M80 50C104 44 100 74 72 74', colour, 6)],
    [patterned(thrown('36 42 36 76 16 87', colour), pattern)],
    [oval(50, 42, 36, 12, lighter(colour, 0.5)), oval(50, 43, 32, 9, tea)],
  );

/** The lidded bowl, its lid leaning on the rim. */
export const gaiwan = (colour: Colour, tea: Colour, pattern = '') =>
  saucer(colour) +
  turned(24, [box(42, 8, 14, 10, 3, colour)], [shape('M18 34Q49 0 80 34Q49 42 18 34Z', colour)]) +
  parts(
    [patterned(thrown('39 46 32 56 30 80 14 88', colour), pattern)],
    [oval(50, 46, 39, 10, lighter(colour, 0.5)), oval(50, 47, 34, 7, tea)],
  );

export const teapot = (colour: Colour, pattern = '') =>
  parts(
    [stroke('M76 46C106 36 104 78 76 78', colour, 6)],
    [shape('M26 80Q6 74 6 54L-2 40L10 40Q16 54 26 54Z', colour)],
    [disc(50, 22, 6, colour)],
    [oval(50, 35, 20, 9, colour)],
    [patterned(thrown('20 36 38 48 38 82 20 92', colour), pattern)],
  );

/** A glass of any profile, filled up to y = `level`. */
export const glass = (profile: string, level: number, tea: Colour, ...inside: string[]) =>
  parts([
    patterned(
      thrown(profile, GLASS),
      box(0, level, 100, 100 - level, 0, down(lighter(tea, 0.3), tea)),
      ...inside,
    ),
  ]);

export const glassHandle = parts([stroke('M76 42C102 38 102 76 74 76', GLASS, 6)]);

export const chopsticks = parts(
  [stroke('M34 12L98 2', '#a8482c', 3.5)],
  [stroke('M34 19L99 12', '#a8482c', 3.5)],
);

/** Green tea. */
export const PALE = '#dfe07c';
