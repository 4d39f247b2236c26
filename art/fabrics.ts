/** Patterns of cloth and paper about the origin, to be cut to a shape: `solid(path, colour, 4, DOTS)`. */
import { box, disc, faint, repeat, stroke } from './shapes';

/** A motif in staggered rows, over 360 × 300 units about the origin. */
const strewn = (gap: number, motif: (x: number, y: number) => string) =>
  repeat(Math.ceil(300 / gap), (row) =>
    repeat(Math.ceil(360 / gap), (i) => motif(-180 + (i + (row % 2) / 2) * gap, -150 + row * gap)),
  );

/**
 * The petals stand about a fifth of a turn apart, the first straight above the heart, which comes
 * last to cover where they meet.
 */
const blossom = (x: number, y: number, size: number, petals: string, heart: string) =>
  repeat(5, (i) =>
    disc(x + Math.sin(i * 1.257) * size, y - Math.cos(i * 1.257) * size, size * 0.8, petals),
  ) + disc(x, y, size * 0.6, heart);

export const STRIPES = repeat(14, (i) => box(-170 + i * 26, -150, 11, 300, 0, '#5a9be0'));
/**
 * This spans about 220 units each way, less than the strewn patterns, so a shape cut from it must
 * stay nearer the origin.
 */
export const CHECKS = faint(
  0.5,
  repeat(8, (i) => box(-104 + i * 28, -110, 14, 220, 0, '#e2413c')),
  faint(
    0.8,
    repeat(8, (i) => box(-110, -104 + i * 28, 220, 14, 0, '#e2413c')),
  ),
);
export const DOTS = strewn(26, (x, y) => disc(x, y, 4.5, '#fff3c4'));
/**
 * `strewn` passes only x and y, so size stays 7 there and puts the leaf 12 to the right and 9
 * down, with radius 6.
 */
export const peony = (x: number, y: number, size = 7) =>
  disc(x + (size * 12) / 7, y + (size * 9) / 7, (size * 6) / 7, '#3fa562') +
  blossom(x, y, size, '#ffb3c8', '#ffe066');
export const PEONIES = strewn(38, peony);
export const SPRIGS = strewn(34, (x, y) => blossom(x, y, 3.6, '#e9bf94', '#d99a6c'));
/**
 * Each motif is three quarters of a ring with radius 4 around (x, y), open at the lower left.
 */
export const BUBBLES = faint(
  0.6,
  strewn(20, (x, y) => stroke(`M${x - 4} ${y}a4 4 0 1 1 4 4`, '#fff', 2)),
);

export const zigzag = (x: number, y: number, teeth: number, colour: string) =>
  stroke(`M${x} ${y}${'l9-9l9 9'.repeat(teeth)}`, colour, 4);
export const print = (x: number, y: number, width: number, rows: number) =>
  stroke(
    repeat(rows, (i) => `M${x} ${y + i * 7}h${width}`),
    '#8f8a8c',
    2.2,
  );
export const paw = (x: number, y: number, colour: string) =>
  disc(x, y + 3, 6, colour) +
  repeat(3, (i) => disc(x - 7 + i * 7, y - (i === 1 ? 8 : 5), 3, colour));

/** The path of a woolly oval. */
export const fluff = (x: number, y: number, rx: number, ry: number, tufts: number) => {
  const point = (i: number, reach: number) => {
    const angle = (i / tufts) * 2 * Math.PI;
    return `${x + Math.cos(angle) * (rx + reach)} ${y + Math.sin(angle) * (ry + reach)}`;
  };
  // Each tuft is one curve between neighbouring points, with its control point half a step on and
  // 12 units out. With 9 tufts each spans 40 degrees; 0 would put NaN in the path.
  return `M${point(0, 0)}${repeat(tufts, (i) => `Q${point(i + 0.5, 12)} ${point(i + 1, 0)}`)}Z`;
};

export const WALLPAPER = '#fdebdc';
/** The path of a piece of wallpaper. */
export const TORN_SHEET = 'M-58-52L-10-58L20-50L58-56L54-6L60 50L8 56L-22 48L-56 54L-60 0Z';
