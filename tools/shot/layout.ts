import type { Node } from '../../src/engine';

/** Units by which a corner may lie elsewhere. */
const TOLERANCE = 0.5;
/** Bubbles and messages look for a free place, and then stay there as long as they can. */
const PLACED_FREELY = /^(tips|qiPao_\d+)$/;

/** A node that is shown, with two opposite corners on the stage. */
interface Placed {
  path: string;
  corners: number[];
}

/** All that is shown, in the order of the tree. */
export function layoutOf(node: Node): Placed[] {
  if (!node.shown || PLACED_FREELY.test(node.name)) return [];
  const { x, y, width, height } = node.localBox();
  const corners = [node.toWorld(x, y), node.toWorld(x + width, y + height)];
  const own = { path: node.path(), corners: corners.flatMap(({ x, y }) => [x, y]) };
  return [own, ...node.children.flatMap(layoutOf)];
}

/** Tells the first thing that isn't where it should be, if any. */
export function difference(actual: Placed[], expected: Placed[]): string | undefined {
  const index = expected.findIndex((placed, index) => !isAlike(placed, actual[index]));
  const [is, should] = [actual[index], expected[index]];
  if (!should) return actual.length > expected.length ? 'there is more to see' : undefined;
  if (is?.path !== should.path) return `"${should.path}" is missing`;
  const [now, then] = [is, should].map(({ corners }) => corners.map(Math.round).join(', '));
  return `"${is.path}" has its corners at ${now} instead of ${then}`;
}

const isAlike = (one: Placed, other: Placed | undefined): boolean =>
  one.path === other?.path &&
  one.corners.every((value, n) => Math.abs(value - (other.corners[n] ?? 0)) <= TOLERANCE);
