import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { IconifyJSON } from '@iconify-json/noto';
import { type Colour, dye, recolour, turnHue } from './colour';
import { type Drawing, type Placing, place } from './drawing';
import { ownIds } from './own-ids';

/** The Noto emoji drawings, 128 units square (Apache 2.0). */
const noto: IconifyJSON = JSON.parse(
  readFileSync(createRequire(import.meta.url).resolve('@iconify-json/noto/icons.json'), 'utf8'),
);
const SIDE = 128;

export interface ThingOptions extends Pick<Placing, 'turn' | 'flip'> {
  /** Side of the square drawing in design units, 100 by default. */
  size?: number;
  /** Turns every colour about the colour wheel, in degrees. */
  hue?: number;
  /** Dyes the whole thing in shades of one colour. */
  tint?: Colour;
}

/**
 * A thing from the emoji set: `thing('wine-glass')`, `thing('t-shirt', { tint: '#8d2f4d' })`.
 * A name that isn't in the set fails the build, and the message gives its closest names.
 */
export function thing(name: string, { size = 100, hue, tint, ...how }: ThingOptions = {}): Drawing {
  const icon = noto.icons[noto.aliases?.[name]?.parent ?? name];
  if (!icon) throw new Error(`No emoji "${name}". Close: ${closest(name).join(', ')}`);

  let svg = ownIds(icon.body);
  if (hue) svg = recolour(svg, (colour) => turnHue(colour, hue));
  if (tint) svg = recolour(svg, (colour) => dye(colour, tint));
  return {
    width: size,
    height: size,
    svg: place({ width: SIDE, height: SIDE, svg }, 0, 0, { width: size, ...how }),
  };
}

/** The names that share most pairs of letters with this one. */
function closest(name: string): string[] {
  const pairs = (text: string) => new Set(Array.from(text, (letter, i) => letter + text[i + 1]));
  const wanted = pairs(name);
  const likeness = (other: string) => {
    const theirs = pairs(other);
    const shared = [...theirs].filter((pair) => wanted.has(pair)).length;
    return shared / (wanted.size + theirs.size);
  };
  return Object.keys(noto.icons)
    .map((other) => ({ other, score: likeness(other) }))
    .sort((a, b) => b.score - a.score)
    .slice(0, 5)
    .map(({ other }) => other);
}

/** A thing as markup for a larger drawing, its top left corner at (x, y). */
export const thingAt = (name: string, x: number, y: number, size: number) =>
  place(thing(name, { size }), x, y);
