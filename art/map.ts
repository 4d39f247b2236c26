/** The kit for the maps: small outlined shapes, seen from the front and a little from above. */
import type { Look } from '../src/people/look';
import { walk } from '../src/people/movements/basics';
import { type Colour, darker, LAMPLIGHT, lighter, mix } from './colour';
import { combine, type Drawing } from './drawing';
import { posed } from './people/still';
import { box, disc, oval, repeat, shape, stroke } from './shapes';

const outline = (fill: Colour) =>
  `fill="${fill}" stroke="${mix(darker(fill, 0.5), '#4a2c24', 0.6)}" stroke-width="2" stroke-linejoin="round"`;

/** A path, a rectangle and a disc, each with an outline in a dark shade of its colour. */
export const inked = (path: string, fill: Colour) => `<path d="${path}" ${outline(fill)}/>`;

export const slab = (x: number, y: number, w: number, h: number, fill: Colour, radius = 1) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${radius}" ${outline(fill)}/>`;

export const spot = (x: number, y: number, r: number, fill: Colour) =>
  `<circle cx="${x}" cy="${y}" r="${r}" ${outline(fill)}/>`;

/** An outlined line: a post, a pipe, a rail. */
export const rod = (path: string, colour: Colour, width: number) =>
  stroke(path, mix(darker(colour, 0.5), '#4a2c24', 0.6), width + 3.4) + stroke(path, colour, width);

/** A fixed chance from 0 to 1 for the i-th of many things; another salt gives other chances. */
export const scatter = (i: number, salt: number) =>
  (Math.sin(i * 12.99 + salt * 78.2) * 43758.5 + 1e6) % 1;

export const shadow = (x: number, y: number, rx: number, ry: number) =>
  oval(x, y, rx, ry, '#2a1c3030');

/** Markup moved to a point and scaled about it. */
export const at = (x: number, y: number, scale: number, ...svg: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${svg.join('')}</g>`;

/** A wall with the shadow of its eaves, and its shaded side on the right. */
export const wall = (x: number, y: number, w: number, h: number, colour: Colour) =>
  slab(x, y, w, h, colour) +
  shape(`M${x + 1} ${y + 1}h${w - 2}v${h - 2}h-8V${y + 8}H${x + 1}Z`, darker(colour, 0.14));

/** A tiled roof over the eaves from (x, y) to the right, `h` high. */
export function roof(x: number, y: number, w: number, h: number, colour: Colour): string {
  const inset = h * 0.45;
  const rows = Math.round(w / 13);
  const tiles = repeat(rows - 1, (i) => {
    const share = (i + 1) / rows;
    return `M${x + inset + share * (w - 2 * inset)} ${y - h + 4}L${x + share * w} ${y - 3}`;
  });
  return [
    inked(`M${x} ${y}l${inset} ${-h}h${w - 2 * inset}l${inset} ${h}Z`, colour),
    stroke(tiles, darker(colour, 0.18), 1.8),
    slab(x + inset - 3, y - h - 3, w - 2 * inset + 6, 6, lighter(colour, 0.25), 3),
    slab(x - 1, y - 3, w + 2, 6, darker(colour, 0.15), 3),
  ].join('');
}

/** The same with eaves that sweep upward, as on temples and old halls. */
export function sweptRoof(x: number, y: number, w: number, h: number, colour: Colour): string {
  const inset = Math.min(h * 1.1, w * 0.36);
  const [left, right, top] = [x + inset, x + w - inset, y - h];
  const rows = Math.round(w / 12);
  const tiles = repeat(rows - 1, (i) => {
    const share = (i + 1) / rows;
    return `M${left + share * (right - left)} ${top + 3}L${x + 10 + share * (w - 20)} ${y - 2}`;
  });
  return [
    inked(
      `M${x} ${y - 11}Q${left - 6} ${y - 6} ${left} ${top}H${right}Q${right + 6} ${y - 6} ${x + w} ${y - 11}` +
        `q-3 11-16 12H${x + 16}q-13-1-16-12Z`,
      colour,
    ),
    stroke(tiles, darker(colour, 0.2), 1.8),
    rod(`M${left - 5} ${top - 5}q1 5 7 5H${right - 2}q6 0 7-5`, lighter(colour, 0.3), 3.4),
  ].join('');
}

/** A window with a cross. */
export const pane = (x: number, y: number, w: number, h: number, glass: Colour = '#aee3f5') =>
  slab(x, y, w, h, glass, 2) +
  stroke(`M${x + w / 2} ${y + 1}v${h - 2}M${x + 1} ${y + h / 2}h${w - 2}`, darker(glass, 0.4), 1.3);

/** A striped awning that hangs from y. */
export function awning(x: number, y: number, w: number, h: number, colour: Colour): string {
  const count = 2 * Math.round(w / 32) + 1;
  const [upper, lower] = [(w - 16) / count, w / count];
  return repeat(count, (i) =>
    inked(
      `M${x + 8 + i * upper} ${y}h${upper}L${x + (i + 1) * lower} ${y + h}a${lower / 2} 7 0 0 1 ${-lower} 0Z`,
      i % 2 ? '#fff6e6' : colour,
    ),
  );
}

/** Rows of small windows at dusk, `pitch` apart. With a `salt` above 0 some of them are dark. */
export const litWindows = (
  x: number,
  y: number,
  columns: number,
  rows: number,
  pitch: number,
  salt: number,
) =>
  repeat(columns * rows, (i) => {
    const glass = salt && scatter(i, salt) < 0.35 ? '#3c386888' : LAMPLIGHT;
    return box(
      x + (i % columns) * pitch,
      y + Math.floor(i / columns) * 17,
      pitch * 0.68,
      11,
      1,
      glass,
    );
  });

export const lantern = (x: number, y: number, scale = 1) =>
  at(
    x,
    y,
    scale,
    stroke('M0-12V15', '#e8a62c', 2.4),
    inked('M-4-7h8c7 2 7 12 0 14h-8c-7-2-7-12 0-14Z', '#f0483a'),
    oval(0, 0, 3, 6, '#ff9a5c'),
  );

/** A string of pennants that sags between two points of one height. */
export function bunting(x: number, y: number, w: number, sag = 8): string {
  const count = Math.round(w / 14);
  const colours = ['#f0483a', '#ffd04a', '#4ab0f0', '#6cc860'];
  const flags = repeat(count, (i) => {
    const share = (i + 0.5) / count;
    const top = y + 4 * sag * share * (1 - share);
    return shape(`M${x + share * w - 5} ${top}h10l-5 11Z`, colours[i % 4] as string);
  });
  return flags + stroke(`M${x} ${y}q${w / 2} ${2 * sag} ${w} 0`, '#6a4a38', 1.4);
}

/** Trees and bushes stand on (x, y). */
export const tree = (x: number, y: number, scale = 1, leaves: Colour = '#62b552') =>
  at(
    x,
    y,
    scale,
    shadow(3, 0, 22, 6),
    inked('M-5 0l2-24h6l2 24Z', '#9a6238'),
    inked('M-16-19a13 13 0 0 1-5-24a17 17 0 0 1 31-13a14 14 0 0 1 13 17a11 11 0 0 1-8 20Z', leaves),
    shape('M-19-22q24 4 41-14a10 10 0 0 1-7 16h-31Z', darker(leaves, 0.16)),
    disc(-7, -50, 6, lighter(leaves, 0.3)) + disc(-15, -38, 3.5, lighter(leaves, 0.3)),
  );

export const pine = (x: number, y: number, scale = 1, isSnowy = false) =>
  at(
    x,
    y,
    scale,
    shadow(2, 0, 17, 5),
    slab(-3, -10, 6, 10, '#8a5634'),
    inked('M0-62L12-41H7L17-24H11L21-8H-21L-11-24H-17L-7-41H-12Z', '#3c9468'),
    shape('M0-60L10-42H5L15-25H9L19-9H4Z', '#2f7c5c'),
    isSnowy
      ? shape('M0-61L9-45l-5 2-4-4-4 4-5-2ZM-9-36l-6 11 9-2 5-6ZM8-37l7 12-9-3Z', '#fff')
      : '',
  );

export const bush = (x: number, y: number, scale = 1, leaves: Colour = '#6cbc58') =>
  at(
    x,
    y,
    scale,
    inked('M-15 0a8 8 0 0 1 2-15a11 11 0 0 1 20-3a9 9 0 0 1 8 18Z', leaves),
    disc(-4, -15, 3.5, lighter(leaves, 0.35)),
  );

export const crate = (x: number, y: number, size: number, colour: Colour = '#dca564') =>
  slab(x, y, size, size * 0.8, colour) +
  box(x + size * 0.4, y + 1, size * 0.2, size * 0.36, 0, lighter(colour, 0.6));

const WALKER_SCALE = 0.16;

/** Four steps of somebody's walk, as small as people are on a map, named `<name>0` to `<name>3`. */
export function walker<Name extends string>(name: Name, look: Look) {
  const steps = [0, 1, 2, 3].map((step) => {
    const figure = posed(look, { play: walk, time: (step * walk.length) / 4 });
    return [`${name}${step}`, combine(44, 66, at(22, 62, WALKER_SCALE, figure))];
  });
  return Object.fromEntries(steps) as Record<`${Name}${0 | 1 | 2 | 3}`, Drawing>;
}
