/** What is written on walls. (x, y) is the middle of the upper edge. */

import type { Colour } from './colour';
import { combine, type Drawing } from './drawing';
import { GOLD, moved, slab, solid } from './people/part';
import { box, label, stroke } from './shapes';

/** A slip of paper, for those who zoom in: four letters to the line. */
export const note = (x: number, y: number, turn: number, ...lines: string[]) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    box(-40, 0, 80, 10 + lines.length * 20, 2, '#fff6d8') + box(-14, -5, 28, 9, 1, '#5fe3d0'),
    ...lines.map((words, i) => label(words, 0, 22 + i * 20, 17, '#8f1f2c')),
  );

/** A board with a golden rim and golden letters of that size. */
export function plaque(words: string, x: number, y: number, size: number, colour: Colour): string {
  const [width, height] = [(words.length + 1) * size, size * 1.6];
  return (
    solid(slab(x - width / 2, y, width, height), colour, 0) +
    stroke(slab(x - width / 2 + 6, y + 6, width - 12, height - 12), GOLD, 3) +
    label(words, x, y + size * 1.17, size, '#ffe9a0')
  );
}

/** A strip of paper that reads downward, as beside a door. */
export const couplet = (
  words: string,
  x: number,
  y: number,
  size: number,
  paper: Colour,
  ink: Colour,
) =>
  solid(slab(x - size * 0.75, y, size * 1.5, (words.length * 1.1 + 0.5) * size), paper, 0) +
  [...words].map((letter, i) => label(letter, x, y + (i + 1) * size * 1.1, size, ink)).join('');

/** A sheet or a booklet with a few large words, to be found in a scene. */
export function paper(colour: Colour, ...words: string[]): Drawing {
  const width = Math.max(...words.map(({ length }) => length)) * 26 + 28;
  const height = words.length * 32 + 44;
  return combine(
    width,
    height,
    solid(slab(3, 3, width - 6, height - 6), colour, 0),
    ...words.map((row, i) => label(row, width / 2, 38 + i * 32, 26, i ? '#4a2c1a' : '#a82820')),
    stroke(`M14 ${height - 20}H${width - 14}`, '#00000030', 3),
  );
}

/** Up to five large letters over the happy end of a map. */
export const endingBanner = (words: string): Drawing =>
  combine(560, 140, plaque(words, 280, 10, 72, '#c82c30'));
