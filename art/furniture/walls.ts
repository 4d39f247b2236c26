/*
 * Draws a framed painting and a filled bookcase. Both start with a dark box and lay a slightly
 * shorter one over it, so that a lower rim shows, and then fill the inside. Nothing is random:
 * heights, colours and gaps of the books follow from their index, so equal arguments give the same
 * picture.
 */
import { type Colour, darker, lighter } from '../colour';
import { combine, type Drawing, place } from '../drawing';
import { box, disc, repeat, shape, stroke } from '../shapes';
import { GOLD, GOLD_LIGHT, GOLD_SHADE } from './gold';

/** An oil painting of a lake in the mountains. */
export function painting(width: number, height: number): Drawing {
  // Each side of the frame takes 22 units, so both sizes must exceed 44. At 244 × 184 the scene
  // keeps its own 200 × 140.
  const [w, h] = [width - 44, height - 44];
  const scene = combine(
    200,
    140,
    box(0, 0, 200, 140, 0, '#f6e3bd'),
    disc(146, 40, 15, '#e8805a'),
    shape('M0 92L42 38L70 72L104 24L150 84L176 62L200 88V110H0Z', '#8fb0a8'),
    shape('M0 100Q40 72 84 94T200 90V118H0Z', '#5f8b82'),
    shape('M0 108H200V140H0Z', '#bcd6cf'),
    stroke('M30 122H78M110 130H170', '#e9f3ea', 3),
    shape('M18 112q4 -34 10 -44q10 14 10 44Z', '#3f6b5c'),
  );
  return combine(
    width,
    height,
    box(0, 0, width, height, 5, GOLD_SHADE),
    box(0, 0, width, height - 5, 5, GOLD),
    box(6, 6, width - 12, height - 17, 3, GOLD_LIGHT),
    box(9, 9, width - 18, height - 22, 2, GOLD),
    box(17, 17, width - 34, height - 34, 0, GOLD_SHADE),
    place(scene, 22, 22, { width: w, height: h }),
  );
}

const SPINES = ['#b8463c', '#3f7f8c', '#d99a3c', '#5f7f4f', '#7a5a8c', '#e9dcc0'];

/** Shelves of books, with gaps. */
export function bookcase(width: number, rows: number, wood: Colour = '#8f5a34'): Drawing {
  const row = 96;
  const h = rows * row + 30;
  const places = Math.floor((width - 40) / 19);
  const books = repeat(rows * places, (i) => {
    const [line, at] = [Math.floor(i / places), i % places];
    // Every line has its own gap.
    if ((at + line * 5) % 11 > 8) return '';
    // From 58 to 74, so a book fits the 78 of its compartment; y subtracts it so that the foot
    // stands on the board at 96 + line * row.
    const tall = 58 + ((i * 7) % 5) * 4;
    const colour = SPINES[(i * 5 + line) % SPINES.length] as Colour;
    const [x, y] = [20 + at * 19, 18 + line * row + 78 - tall];
    return box(x, y, 18, tall, 2, colour) + box(x, y + 10, 18, 5, 0, lighter(colour, 0.45));
  });
  return combine(
    width,
    h,
    box(0, 0, width, h, 6, darker(wood, 0.2)),
    box(0, 0, width, h - 8, 6, wood),
    repeat(rows, (i) => box(16, 18 + i * row, width - 32, 78, 0, darker(wood, 0.5))),
    books,
    repeat(rows, (i) => box(10, 96 + i * row, width - 20, 6, 0, lighter(wood, 0.25))),
  );
}
