/**
 * The look of the goods' icons. An icon is drawn on 100 × 100 units and should fill them; the kit
 * adds the margin, the outline, and light from the top left.
 */
import { type Colour, recolour } from '../colour';
import { combine, type Drawing, place } from '../drawing';
import { type ThingOptions, thing } from '../emoji';
import { ownIds } from '../own-ids';
import { glow } from '../paint';
import { disc, faint, repeat, shape, stroke } from '../shapes';

/** Icons by the names of their goods. */
export type Icons = Record<string, Drawing>;

/**
 * Markup in a list is one solid body with its pattern: it gets an edge, light and shade. Plain
 * markup stays flat, as emoji and fine lines should.
 */
export type Part = string | string[];

export const INK = '#43271c';
export const WHITE = '#fffaf0';
export const PAPER = '#f7e6bd';
export const RED = '#e5483a';
export const ORANGE = '#f78c2c';
export const YELLOW = '#ffd83f';
export const GOLD = '#fbbf2d';
export const GREEN = '#63b548';
export const JADE = '#62cf9c';
export const BLUE = '#3f8fdd';
export const ICE = '#bfe9fb';
export const PINK = '#f893b2';
export const BANKNOTE = '#f58c98';
export const WOOD = '#c98a4b';
export const BROWN = '#8c5632';
export const STEEL = '#c3ccd4';
export const BLACK = '#45434f';

const SIDE = 100;
/** Pixels per unit: sharp in a cell of the bag, and eight icons to a page. */
const SCALE = 1.3;

const filter = (id: string, ...steps: string[]) =>
  `<filter id="${id}" filterUnits="userSpaceOnUse" x="-20" y="-20" width="140" height="140" ` +
  `color-interpolation-filters="sRGB">${steps.join('')}</filter>`;

/** The silhouette, grown by about 1.4 × `blur` units with round corners. */
const edge = (blur: number, opacity: number) =>
  `<feGaussianBlur in="SourceAlpha" stdDeviation="${blur}"/>` +
  `<feComponentTransfer result="grown"><feFuncA type="linear" slope="9" intercept="-0.3"/></feComponentTransfer>` +
  `<feFlood flood-color="${INK}" flood-opacity="${opacity}"/><feComposite in2="grown" operator="in" result="edge"/>`;

/** Colours the rim of a body that its own silhouette, moved by dx and dy, leaves uncovered. */
const rim = (dx: number, dy: number, paint: string, onto: string, result: string) =>
  `<feOffset in="SourceAlpha" dx="${dx}" dy="${dy}"/><feGaussianBlur stdDeviation="0.9" result="moved"/>` +
  `<feFlood flood-color="${paint}"/><feComposite in2="moved" operator="out"/>` +
  `<feComposite in2="${onto}" operator="atop" result="${result}"/>`;

const onEdge = (body: string) => `<feComposite in="${body}" in2="edge"/>`;

const FILTERS =
  filter(
    'solid',
    rim(-2.5, -4, '#6b241433', 'SourceGraphic', 'shaded'),
    rim(1.4, 2, '#fffbe855', 'shaded', 'lit'),
    edge(0.7, 0.6),
    onEdge('lit'),
  ) + filter('outline', edge(1.35, 1), onEdge('SourceGraphic'));

/** Parts as one piece of markup, back to front. */
export const parts = (...all: Part[]): string =>
  all
    .map((part) => (Array.isArray(part) ? `<g filter="url(#solid)">${part.join('')}</g>` : part))
    .join('');

const transformed = (how: string, all: Part[]) => `<g transform="${how}">${parts(...all)}</g>`;

/** Turned clockwise about the middle of the icon. */
export const turned = (degrees: number, ...all: Part[]) =>
  transformed(`rotate(${degrees} 50 50)`, all);

/** What is drawn about the middle of the icon, moved to (x, y) and scaled. */
export const at = (x: number, y: number, scale: number, ...all: Part[]) =>
  transformed(`translate(${x} ${y}) scale(${scale}) translate(-50 -50)`, all);

/** `count` copies, turned evenly about the middle of the icon. */
export const around = (count: number, ...all: Part[]) =>
  repeat(count, (i) => turned((i * 360) / count, ...all));

export function icon(...all: Part[]): Drawing {
  const svg = `${FILTERS}<g filter="url(#outline)">${at(50, 50, 0.9, ...all)}</g>`;
  return { ...combine(SIDE, SIDE, svg), scale: SCALE };
}

/** A story good: it stands in golden rays. */
export function treasure(...all: Part[]): Drawing {
  const rays = around(12, shape('M50 50L42 5L50 1L58 5Z', '#ffc93c'));
  const halo = faint(0.75, rays) + disc(50, 50, 46, glow('#fff8d0', '#ffe680', '#ffd75000'));
  const drawing = icon(at(50, 50, 0.92, ...all));
  const glints = sparkle(86, 15, 10) + sparkle(13, 82, 7);
  return { ...drawing, svg: halo + drawing.svg + glints };
}

/** An emoji with its middle at (x, y). */
export const emoji = (name: string, x = 50, y = 50, size = 100, how: ThingOptions = {}) =>
  place(thing(name, how), x - size / 2, y - size / 2, { width: size }).replaceAll(
    '<svg ',
    '<svg overflow="visible" ',
  );

/** A pattern that stays inside a body: the body, and on it what the pattern covers of it. */
export function patterned(body: string, ...pattern: string[]): string {
  const white = recolour(body, () => '#ffffff');
  const mask = `<mask id="body" maskUnits="userSpaceOnUse" x="-20" y="-20" width="140" height="140">${white}</mask>`;
  const [defined = '', opened = ''] = ownIds(`${mask}|<g mask="url(#body)">`).split('|');
  return `${body}${defined}${opened}${pattern.join('')}</g>`;
}

/** One piece for each pair of numbers in `places`: "x y x y …". */
export function each(places: string, piece: (x: number, y: number, i: number) => string): string {
  const numbers = places.split(' ').map(Number);
  return repeat(numbers.length / 2, (i) => piece(numbers[2 * i] ?? 0, numbers[2 * i + 1] ?? 0, i));
}

export const dots = (places: string, radius: number, colour: Colour) =>
  each(places, (x, y) => disc(x, y, radius, colour));

export const ring = (x: number, y: number, r: number, colour: Colour, width: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** A cartoon eye. */
export const eye = (x: number, y: number, r = 5) =>
  disc(x, y, r + 0.8, INK) +
  disc(x, y, r, '#fff') +
  disc(x, y, r * 0.55, INK) +
  disc(x - r * 0.2, y - r * 0.25, r * 0.2, '#fff');

/** A gleam on glass, metal or glaze. */
export const gleam = (path: string, width = 3) => faint(0.7, stroke(path, '#fff', width));

export const sparkle = (x: number, y: number, r: number, colour: Colour = '#fff') =>
  `<path d="M${x} ${y - r}q0 ${r} ${r} ${r}q${-r} 0 ${-r} ${r}q0 ${-r} ${-r} ${-r}q${r} 0 ${r} ${-r}Z" ` +
  `fill="${colour}" stroke="#f0a818" stroke-width="0.8"/>`;

/** Three wisps that rise from (x, y). */
export const steam = (x: number, y: number) =>
  stroke(
    repeat(3, (i) => `M${x + (i - 1) * 13} ${y - (i % 2) * 3}q-5 -4 0 -8t0 -8`),
    WHITE,
    3,
  );

/** A falling drop; (x, y) is the middle of its round end. */
export const drop = (x: number, y: number, r = 5, colour: Colour = '#6cc6f5') =>
  shape(
    `M${x} ${y - 2 * r}q${r} ${r * 1.3} ${r} ${2 * r}a${r} ${r} 0 0 1 ${-2 * r} 0q0 ${-r * 0.7} ${r} ${-2 * r}Z`,
    colour,
  );

/** A round body with a ragged border: fur, fluff, a bush. */
export function tuft(x: number, y: number, rx: number, ry: number, colour: Colour, tips = 14) {
  const point = (step: number, reach: number) => {
    const angle = (step * 2 * Math.PI) / tips;
    return `${(x + rx * reach * Math.cos(angle)).toFixed(1)} ${(y + ry * reach * Math.sin(angle)).toFixed(1)}`;
  };
  const border = repeat(tips, (i) => `Q${point(i + 0.5, 1.14)} ${point(i + 1, 0.88)}`);
  return shape(`M${point(0, 0.88)}${border}Z`, colour);
}
