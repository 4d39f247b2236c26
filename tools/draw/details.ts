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

/**
 * Where things are in a backdrop: a lamp, a bottle, a door. They are drawings that `place` has put there, or
 * shapes with an outline. The game answers a tap there, and leaves walls and floors alone.
 */
export function detailsOf({ width, height, svg }: Drawing): Detail[] | undefined {
  if (width < BACKDROP.width || height < BACKDROP.height) return undefined;
  const details: Box[] = [];
  const moves: string[] = [];
  let depth = 0;
  for (const [, closes, tag, attributes = ''] of svg.matchAll(
    /<(\/?)(svg|g|path|rect|circle)\b([^>]*)>/g,
  )) {
    if (tag === 'svg') {
      if (!closes && depth === 0) details.push(moved(frameOf(attributes), moves));
      depth += closes ? -1 : 1;
    } else if (depth > 0) continue;
    else if (tag !== 'g') details.push(...outlined(attributes).map((box) => moved(box, moves)));
    else if (closes) moves.pop();
    else if (!attributes.endsWith('/'))
      moves.push(/transform="([^"]*)"/.exec(attributes)?.[1] ?? '');
  }
  const isAlike = (height: number) =>
    details.filter((it) => it.height === height).length > MOST_ALIKE;
  const things = details.filter((box) => isThing(box) && !isAlike(box.height));
  const whole = things.filter(
    (box, i) => !things.some((other, j) => covers(other, box) && (j > i || !covers(box, other))),
  );
  return whole.length > 0
    ? whole.map(
        ({ x, y, width, height }) => [x, y, width, height].map(Math.round) as unknown as Detail,
      )
    : undefined;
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
