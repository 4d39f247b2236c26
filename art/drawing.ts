import type { Picture } from '../src/engine/picture';
import { recolour } from './colour';
import { ownIds } from './own-ids';

/** A picture as SVG, before the build turns it into a piece of an atlas. */
export interface Drawing {
  /** Size in design units (the screen is 750 × 1334). */
  width: number;
  height: number;
  /** Markup inside the <svg> element; the origin is the top left corner, y grows downward. */
  svg: string;
  /** Pixels per design unit in the atlas; by default 1.5, or 1 for pictures over 300 units. */
  scale?: number;
  /** Nine-slice borders in design units: left, top, right, bottom. */
  slice?: [number, number, number, number];
}

export interface SetOptions {
  /**
   * For large sets of which a screen shows only a few, such as the icons of all goods: they are cut
   * into small pages, each fetched when it is first shown.
   */
  onDemand?: boolean;
}

const drawings = new WeakMap<Picture, Drawing>();

/**
 * The default export of a `pictures.ts` or `<name>.pictures.ts`. The game imports that file and uses
 * `art.phone`; the build puts the drawn atlas in the file's place, so no drawing code is shipped.
 */
export function pictures<Drawn extends Readonly<Record<string, Drawing>>>(
  drawn: Drawn,
  options: SetOptions = {},
): { readonly [Name in keyof Drawn]: Picture } {
  const atlas = { pages: [], ...options };
  const set: Record<string, Picture> = {};
  for (const [name, drawing] of Object.entries<Drawing>(drawn)) {
    const { width, height, slice } = drawing;
    const picture = { name, width, height, ...(slice && { slice }), atlas, tiles: [] };
    drawings.set(picture, drawing);
    set[name] = picture;
  }
  return set as { readonly [Name in keyof Drawn]: Picture };
}

/** The drawing behind a picture of another set. Only drawing code can ask: the game has none. */
export function drawingOf(picture: Picture): Drawing {
  const drawing = drawings.get(picture);
  if (!drawing) throw new Error(`"${picture.name}" is drawn already: only its pixels are left`);
  return drawing;
}

export interface Placing {
  /** Width on the new drawing; the height follows, unless it is given too. */
  width?: number;
  height?: number;
  /** Degrees clockwise about the middle. */
  turn?: number;
  /** Mirrored left to right. */
  flip?: boolean;
  /** 0 to 1 */
  opacity?: number;
}

/** A drawing as markup inside another one, its top left corner at (x, y). */
export function place(drawing: Drawing, x: number, y: number, how: Placing = {}): string {
  const width =
    how.width ?? (how.height ? (drawing.width * how.height) / drawing.height : drawing.width);
  const height = how.height ?? (drawing.height * width) / drawing.width;
  // An inner <svg> clips what its drawing paints outside its own borders.
  const inner =
    `<svg x="${x}" y="${y}" width="${width}" height="${height}" ` +
    `viewBox="0 0 ${drawing.width} ${drawing.height}" preserveAspectRatio="none">${drawing.svg}</svg>`;
  const moves = [
    how.turn ? `rotate(${how.turn} ${x + width / 2} ${y + height / 2})` : '',
    how.flip ? `translate(${2 * x + width} 0) scale(-1 1)` : '',
  ].join(' ');
  if (!moves.trim() && how.opacity === undefined) return inner;
  return `<g transform="${moves.trim()}" opacity="${how.opacity ?? 1}">${inner}</g>`;
}

/** One drawing from several pieces of markup, back to front: own shapes and `place(…)`. */
export function combine(width: number, height: number, ...parts: string[]): Drawing {
  return { width, height, svg: parts.join('') };
}

/** Markup with those parts cut away that lie behind the covers. */
export function hide(svg: string, ...covers: string[]): string {
  const black = recolour(covers.join(''), () => '#000000');
  return ownIds(
    `<mask id="behind" maskUnits="userSpaceOnUse" x="0" y="0" width="100%" height="100%">` +
      `<rect width="100%" height="100%" fill="#fff"/>${black}</mask><g mask="url(#behind)">${svg}</g>`,
  );
}

/** A thing drawn about its middle at 0 0. */
export const centred = (width: number, height: number, ...parts: string[]): Drawing =>
  combine(width, height, `<g transform="translate(${width / 2} ${height / 2})">`, ...parts, '</g>');

/**
 * A part of a figure, drawn about its joint at 0 0, which becomes the middle of the picture. `reach`
 * is how far it goes from there at most; the atlas cuts off the empty borders.
 */
export const jointed = (reach: number, ...parts: string[]): Drawing =>
  centred(reach * 2, reach * 2, ...parts);
