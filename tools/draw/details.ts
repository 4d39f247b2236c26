import type { Drawing } from '../../art/drawing.ts';
import type { Detail } from '../../src/engine/picture.ts';

/** A backdrop at least fills the stage from top to bottom. */
const BACKDROP = { width: 900, height: 900 };
/** In units, to either side. What is smaller can't be meant; what is larger is scenery. */
const LEAST = 36;
const MOST = 420;

/**
 * Where `place` has put other drawings into a backdrop: a lamp, a bottle, a cat. The game answers a tap
 * there, and leaves walls and floors alone.
 */
export function detailsOf({ width, height, svg }: Drawing): Detail[] | undefined {
  if (width < BACKDROP.width || height < BACKDROP.height) return undefined;
  const details: Detail[] = [];
  const moves: string[] = [];
  let depth = 0;
  for (const [, closes, tag, attributes = ''] of svg.matchAll(/<(\/?)(svg|g)\b([^>]*)>/g)) {
    if (tag === 'svg') {
      if (!closes && depth === 0) details.push(...placed(attributes, moves));
      depth += closes ? -1 : 1;
    } else if (depth > 0) continue;
    else if (closes) moves.pop();
    else if (!attributes.endsWith('/'))
      moves.push(/transform="([^"]*)"/.exec(attributes)?.[1] ?? '');
  }
  return details.length > 0 ? details : undefined;
}

function placed(attributes: string, moves: readonly string[]): Detail[] {
  const number = (name: string) => Number(new RegExp(` ${name}="([^"]*)"`).exec(attributes)?.[1]);
  const [left, top] = [number('x'), number('y')];
  const from = moved(left, top, moves);
  const to = moved(left + number('width'), top + number('height'), moves);
  const [width, height] = [Math.abs(to.x - from.x), Math.abs(to.y - from.y)];
  if (!(Math.max(width, height) <= MOST && Math.min(width, height) >= LEAST)) return [];
  const corner = [Math.min(from.x, to.x), Math.min(from.y, to.y)] as const;
  return [[...corner, width, height].map(Math.round) as unknown as Detail];
}

/** Turns are left out: things are turned about their middle, and little. */
function moved(x: number, y: number, moves: readonly string[]): { x: number; y: number } {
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
