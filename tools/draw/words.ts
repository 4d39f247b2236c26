import type { Drawing } from '../../art/drawing.ts';
import type { Box, Point } from '../../src/engine/geometry.ts';
import type { Words } from '../../src/engine/picture.ts';

/** A backdrop at least fills the stage from top to bottom. */
const BACKDROP = { width: 900, height: 900 };
/** In units. Smaller letters on a backdrop are ornament. */
const LEAST_LETTER = 36;
/** The share of a letter that stands above the line. */
const ASCENT = 0.9;

/** Where a backdrop has words on it, such as the name of a shop: messages keep off them. */
export function wordsOf({ width, height, svg }: Drawing): Words[] | undefined {
  if (width < BACKDROP.width || height < BACKDROP.height) return undefined;
  const found: Words[] = [];
  const moves: string[] = [];
  // Inside an `svg` are the drawings that were placed on it.
  let depth = 0;
  for (const [, closes, tag, attributes = '', words = ''] of svg.matchAll(
    /<(\/?)(svg|g|text)\b([^>]*)>([^<]*)/g,
  )) {
    if (tag === 'svg') depth += closes ? -1 : 1;
    if (tag === 'svg' || depth > 0) continue;
    if (tag === 'text') found.push(...lineOf(words, attributes, moves));
    else if (closes) moves.pop();
    else if (!attributes.endsWith('/'))
      moves.push(/transform="([^"]*)"/.exec(attributes)?.[1] ?? '');
  }
  return found.length > 0 ? found : undefined;
}

function lineOf(words: string, attributes: string, moves: readonly string[]): Words[] {
  const size = numberIn(attributes, 'font-size');
  if (!(size >= LEAST_LETTER)) return [];
  const [x, y] = [numberIn(attributes, 'x'), numberIn(attributes, 'y')];
  const width = words.length * size;
  const box = moved({ x: x - width / 2, y: y - ASCENT * size, width, height: size }, moves);
  return [[box.x, box.y, box.width, box.height].map(Math.round) as unknown as Words];
}

const numberIn = (attributes: string, name: string): number =>
  Number(new RegExp(` ${name}="([^"]*)"`).exec(attributes)?.[1]);

/** Turns are left out: things are turned about their middle, and little. */
function moved({ x, y, width, height }: Box, moves: readonly string[]): Box {
  const from = movedPoint(x, y, moves);
  const to = movedPoint(x + width, y + height, moves);
  return {
    x: Math.min(from.x, to.x),
    y: Math.min(from.y, to.y),
    width: Math.abs(to.x - from.x),
    height: Math.abs(to.y - from.y),
  };
}

function movedPoint(x: number, y: number, moves: readonly string[]): Point {
  const steps = moves.flatMap((move) => [...move.matchAll(/(translate|scale)\(([^)]*)\)/g)]);
  for (const [, kind, values = ''] of steps.reverse()) {
    const [across = 0, down] = values
      .trim()
      .split(/[\s,]+/)
      .map(Number);
    if (kind === 'scale') [x, y] = [x * across, y * (down ?? across)];
    else [x, y] = [x + across, y + (down ?? 0)];
  }
  return { x, y };
}
