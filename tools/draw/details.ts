import type { Drawing } from '../../art/drawing.ts';
import type { Box, Point } from '../../src/engine/geometry.ts';
import type { Detail } from '../../src/engine/picture.ts';
import { pathBox } from './path-box.ts';

/** A backdrop at least fills the stage from top to bottom. */
const BACKDROP = { width: 900, height: 900 };
/** In units, to either side. What is smaller can't be meant; what is larger is scenery. */
const LEAST = 36;
const MOST = 420;
/** So many of the same height are the slabs of a floor, or the windows of a house. */
const MOST_ALIKE = 8;

/** In units. Smaller letters on a backdrop are ornament. */
const LEAST_LETTER = 36;
/** The share of a letter that stands above the line. */
const ASCENT = 0.9;

interface Element {
  tag: string;
  attributes: string;
  /** What a text says. */
  words: string;
}

/**
 * Where things are in a backdrop: a lamp, a bottle, a door. They are drawings that `place` has put there, or
 * shapes with an outline. The game answers a tap there, and leaves walls and floors alone.
 */
export function detailsOf(drawing: Drawing): Detail[] | undefined {
  const details = boxesIn(drawing, ({ tag, attributes }) =>
    tag === 'svg' ? [frameOf(attributes)] : tag === 'text' ? [] : outlined(attributes),
  );
  const isAlike = (height: number) =>
    details.filter((it) => it.height === height).length > MOST_ALIKE;
  const things = details.filter((box) => isThing(box) && !isAlike(box.height));
  const whole = things.filter(
    (box, i) => !things.some((other, j) => covers(other, box) && (j > i || !covers(box, other))),
  );
  return rounded(whole);
}

/** Where a backdrop has words on it, such as the name of a shop: messages keep off them. */
export const wordsOf = (drawing: Drawing): Detail[] | undefined =>
  rounded(
    boxesIn(drawing, ({ tag, attributes, words }) => {
      const size = numberIn(attributes, 'font-size');
      if (tag !== 'text' || size < LEAST_LETTER) return [];
      const [x, y] = [numberIn(attributes, 'x'), numberIn(attributes, 'y')];
      const width = words.length * size;
      return [{ x: x - width / 2, y: y - ASCENT * size, width, height: size }];
    }),
  );

/** The boxes that `boxesOf` finds in the elements of a backdrop, but not in the drawings placed there. */
function boxesIn({ width, height, svg }: Drawing, boxesOf: (element: Element) => Box[]): Box[] {
  const boxes: Box[] = [];
  if (width < BACKDROP.width || height < BACKDROP.height) return boxes;
  const moves: string[] = [];
  let depth = 0;
  for (const [, closes, tag = '', attributes = '', words = ''] of svg.matchAll(
    /<(\/?)(svg|g|path|rect|circle|text)\b([^>]*)>([^<]*)/g,
  )) {
    if (tag !== 'g' && !closes && depth === 0)
      boxes.push(...boxesOf({ tag, attributes, words }).map((box) => moved(box, moves)));
    if (tag === 'svg') depth += closes ? -1 : 1;
    else if (depth > 0 || tag !== 'g') continue;
    else if (closes) moves.pop();
    else if (!attributes.endsWith('/'))
      moves.push(/transform="([^"]*)"/.exec(attributes)?.[1] ?? '');
  }
  return boxes;
}

function rounded(boxes: readonly Box[]): Detail[] | undefined {
  const details = boxes.map(
    ({ x, y, width, height }) => [x, y, width, height].map(Math.round) as unknown as Detail,
  );
  return details.length > 0 ? details : undefined;
}

const isThing = ({ width, height }: Box): boolean =>
  Math.max(width, height) <= MOST && Math.min(width, height) >= LEAST;

/** Of two equal boxes the later one counts. */
const covers = (one: Box, other: Box): boolean =>
  one.x <= other.x &&
  one.y <= other.y &&
  one.x + one.width >= other.x + other.width &&
  one.y + one.height >= other.y + other.height;

const numberIn = (attributes: string, name: string): number =>
  Number(new RegExp(` ${name}="([^"]*)"`).exec(attributes)?.[1]);

function frameOf(attributes: string): Box {
  const [x, y, width, height] = ['x', 'y', 'width', 'height'].map((name) =>
    numberIn(attributes, name),
  ) as [number, number, number, number];
  return { x, y, width, height };
}

/** The box of a closed shape that has an outline. */
function outlined(attributes: string): Box[] {
  if (!attributes.includes(' stroke="')) return [];
  const path = / d="([^"]*)"/.exec(attributes)?.[1];
  if (path) return /z$/i.test(path) ? [pathBox(path)] : [];
  const r = numberIn(attributes, 'r');
  if (Number.isNaN(r)) return [frameOf(attributes)];
  const [x, y] = [numberIn(attributes, 'cx') - r, numberIn(attributes, 'cy') - r];
  return [{ x, y, width: 2 * r, height: 2 * r }];
}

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
