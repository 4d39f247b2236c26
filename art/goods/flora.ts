/** Leaves and flowers, for teas, herbs and whatever is painted or embroidered with them. */
import { type Colour, darker, lighter } from '../colour';
import { disc, faint, repeat, shape, stroke } from '../shapes';
import { around, at, each, GREEN, parts, turned, WHITE, YELLOW } from './kit';

export const LEAF = '#3f9a48';

/** Markup drawn about (0, 0), moved to (x, y) and turned clockwise. */
export const put = (x: number, y: number, degrees: number, ...svg: string[]) =>
  `<g transform="translate(${x} ${y}) rotate(${degrees})">${svg.join('')}</g>`;

/** A leaf that grows from (x, y), upward at 0 degrees. `breadth` is a share of its length. */
export function leaf(
  x: number,
  y: number,
  length: number,
  degrees: number,
  colour = GREEN,
  breadth = 0.4,
) {
  const [w, h] = [length * breadth, length / 2];
  const blade = shape(`M0 0Q${-w} ${-h} 0 ${-length}Q${w} ${-h} 0 0Z`, colour);
  return parts([
    put(x, y, degrees, blade, stroke(`M0 -2V${-length * 0.7}`, darker(colour, 0.3), 1.2)),
  ]);
}

/** `count` leaves that fan out from (x, y) over `spread` degrees. */
export const fan = (
  x: number,
  y: number,
  length: number,
  count: number,
  spread: number,
  colour = GREEN,
  breadth = 0.4,
) => repeat(count, (i) => leaf(x, y, length, spread * (i / (count - 1) - 0.5), colour, breadth));

export const stem = (path: string, colour = LEAF, width = 3.5) =>
  parts([stroke(path, colour, width)]);

/** Round fruit, beads or pills, each with its own light. */
export const berries = (places: string, r: number, colour: Colour) =>
  each(places, (x, y) =>
    parts([disc(x, y, r, colour), faint(0.6, disc(x - r * 0.3, y - r * 0.35, r * 0.25, '#fff'))]),
  );

const PETALS = {
  round: 'M50 50C14 22 32 3 50 3S86 22 50 50Z',
  oval: 'M50 50C28 30 34 2 50 2S72 30 50 50Z',
  pointed: 'M50 50Q22 26 50 0Q78 26 50 50Z',
  thin: 'M50 50C42 30 42 2 50 2S58 30 50 50Z',
  frilled: 'M50 50Q20 26 30 13Q34 4 42 7Q50 -2 58 7Q66 4 70 13Q80 26 50 50Z',
};

/** One ring of petals. Like all flowers here it fills the icon: place it with `at`. */
export function whorl(
  count: number,
  petal: keyof typeof PETALS,
  colour: Colour,
  scale = 1,
  degrees = 0,
) {
  const one =
    shape(PETALS[petal], colour) + stroke(PETALS[petal], darker(colour, 0.35), 1.4 / scale);
  return at(50, 50, scale, [turned(degrees, around(count, one))]);
}

const heart = (r: number, colour = YELLOW) => parts([disc(50, 50, r, colour)]);

const stamens = (count: number, reach: number, colour: Colour) =>
  around(count, stroke(`M50 50v${-reach}`, colour, 1.8), disc(50, 50 - reach, 3, colour));

export const blossom = (colour: Colour, eye = YELLOW, petals = 5) =>
  whorl(petals, 'round', colour) + heart(10, eye);

export const daisy = (colour: Colour, eye = YELLOW) => whorl(20, 'thin', colour) + heart(14, eye);

export const peony = (colour: Colour) =>
  whorl(7, 'frilled', colour) +
  whorl(6, 'frilled', lighter(colour, 0.2), 0.74, 25) +
  whorl(5, 'frilled', lighter(colour, 0.4), 0.48) +
  stamens(8, 7, YELLOW);

export const chrysanthemum = (colour: Colour) =>
  repeat(4, (i) => whorl(20 - i * 3, 'thin', lighter(colour, i * 0.1), 1 - i * 0.22, i * 9));

export const rose = (colour: Colour) =>
  whorl(5, 'round', colour) +
  whorl(5, 'round', lighter(colour, 0.15), 0.74, 36) +
  parts([
    disc(50, 50, 22, colour),
    stroke(
      'M50 50a4 4 0 1 1 6 4a10 10 0 1 1 2 -15M36 40a17 17 0 0 0 28 21',
      darker(colour, 0.5),
      2.4,
    ),
  ]);

export const lily = (colour: Colour, throat: Colour) =>
  whorl(3, 'pointed', colour, 1, 60) +
  whorl(3, 'pointed', colour) +
  around(6, shape('M50 50L46 36L50 16L54 36Z', throat)) +
  turned(30, stamens(6, 19, '#b4501c'));

export const peachBlossom = whorl(5, 'round', '#ffb4cc') + stamens(8, 16, '#e0487c');

export const jasmine =
  whorl(6, 'oval', WHITE) + whorl(5, 'oval', WHITE, 0.6, 30) + heart(6, '#dce880');

/** Loose leaves, berries or seeds, heaped up to a tip at (50, 26). */
export const heap = (piece: (x: number, y: number, i: number) => string) =>
  each('50 28 38 35 60 36 27 44 48 42 72 44 17 53 37 52 60 51 82 53 28 61 49 60 70 61', piece);

export const heartLeaf = (x: number, y: number, degrees: number) =>
  parts([
    put(
      x,
      y,
      degrees,
      shape('M0 0C-26 12 -24 -22 0 -36C24 -22 26 12 0 0Z', '#94405c'),
      shape('M0 -3C-21 7 -19 -20 0 -32C19 -20 21 7 0 -3Z', LEAF),
      stroke('M0 -3V-26M0 -6L-9 -16M0 -6L9 -16', '#a4d484', 1.3),
    ),
  ]);
