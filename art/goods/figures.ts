/** Faces and bodies for statues, actors and whoever else is a good. */
import { type Colour, darker } from '../colour';
import { box, disc, mirrored, oval, repeat, shape, stroke } from '../shapes';
import { dots, INK, parts } from './kit';
import { thrown } from './vessels';

export const SKIN = '#ffdcb8';
export const TERRACOTTA = '#b8987c';

/** Closed eyes and a smile; (x, y) lies between the eyes. */
export const calm = (x: number, y: number, colour = INK) =>
  stroke(`M${x - 10} ${y}q3 3 6 0M${x + 4} ${y}q3 3 6 0M${x - 3} ${y + 8}q3 2 6 0`, colour, 1.7);

/** Eyes under a frown; (x, y) lies between the eyes. */
export const stern = (x: number, y: number, colour = INK) =>
  stroke(`M${x - 11} ${y - 6}l8 3M${x + 11} ${y - 6}l-8 3`, colour, 2) +
  dots(`${x - 6} ${y + 1} ${x + 6} ${y + 1}`, 1.8, colour);

/** A standing figure's gown with wide sleeves, from the neck at y = 40 down to y = 92. */
export const gown = (colour: Colour, trim: Colour) =>
  parts(
    [
      thrown('10 40 19 46 19 70 25 92', colour),
      stroke('M27 89H73', trim, 4),
      stroke('M42 42L50 54L58 42', trim, 3),
    ],
    mirrored(
      50,
      parts([
        shape('M36 44Q20 52 20 78Q36 84 49 70V60L38 58Z', colour),
        stroke('M47 61V71', trim, 3),
      ]),
    ),
  );

/** The head that fits the gown. */
export const head = (colour: Colour) => parts([oval(50, 30, 15, 14, colour)]);

/** The carved wooden stand of a showpiece. */
export const stand = parts([shape('M22 86H78L86 99H72L68 94H32L28 99H14Z', '#74381c')]);

/** The head of a clay soldier, as large as the icon. */
export const soldierHead = (clay: Colour) =>
  parts(
    [box(38, 74, 24, 22, 3, darker(clay))],
    [oval(62, 12, 13, 11, darker(clay, 0.5))],
    [oval(21, 54, 5, 9, clay), oval(79, 54, 5, 9, clay)],
    [box(22, 18, 56, 66, 26, clay), shape('M22 46Q18 14 50 15T78 46L70 34H30Z', darker(clay, 0.5))],
    mirrored(50, stroke('M29 43l15 2M32 52q6 -4 11 0M50 67q-8 -2 -14 4', INK, 3)),
    stroke('M50 50l-3 11h6M45 75h10', darker(clay, 0.6), 2.2),
  );

/** The plates of a coat of armour, to be cut to a body with `patterned`. */
export const plates = (size: number, seam: Colour, stud: Colour) =>
  repeat(
    Math.ceil(100 / size),
    (i) =>
      stroke(`M${i * size} 0V100M0 ${i * size}H100`, seam, 1.3) +
      repeat(Math.ceil(100 / size), (j) =>
        disc((i + 0.5) * size, (j + 0.3) * size, size / 8, stud),
      ),
  );
