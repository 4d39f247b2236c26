import { apply, type Box, type Matrix } from '../engine';

/**
 * A convex part of the screen, as half-planes: three numbers a, b, c for each edge, with a x + b y
 * + c ≥ 0 inside.
 */
type Part = readonly number[];

/** What a mask lets through: parts that don't overlap. */
export type Region = readonly Part[];

const NOTHING: Part = [0, 0, -1];

/** The piece of a region that lies inside the mapped rectangle or, inverted, outside of it. */
export function clip(
  region: Region | undefined,
  matrix: Matrix,
  box: Box,
  inverted: boolean,
): Region {
  const edges = edgesOf(matrix, box);
  const parts = inverted ? around(edges) : [edges.flat()];
  if (!region) return parts;
  return region.flatMap((outer) => parts.map((part) => [...outer, ...part]));
}

function edgesOf(matrix: Matrix, { x, y, width, height }: Box): Part[] {
  if (!width || !height) return [NOTHING];
  const corners = [
    apply(matrix, x, y),
    apply(matrix, x + width, y),
    apply(matrix, x + width, y + height),
    apply(matrix, x, y + height),
  ] as const;
  // Mirroring reverses the winding order.
  const side = matrix.a * matrix.d - matrix.b * matrix.c < 0 ? -1 : 1;
  return corners.map((from, index) => {
    const to = corners[(index + 1) % 4] ?? from;
    const a = (from.y - to.y) * side;
    const b = (to.x - from.x) * side;
    return [a, b, -a * from.x - b * from.y];
  });
}

/** Four parts around a rectangle: beyond the first edge, beyond the second but not the first … */
function around(edges: Part[]): Part[] {
  return edges.map((edge, index) => [
    ...edge.map((factor) => -factor),
    ...edges.slice(0, index).flat(),
  ]);
}

/**
 * Clips a polygon to a part. A polygon is a flat list of x, y, u, v for each corner. Returns the
 * same list when nothing is cut, and an empty one when nothing is left.
 */
export function cut(polygon: number[], part: Part): number[] {
  let left = polygon;
  for (let edge = 0; edge < part.length; edge += 3) {
    const a = part[edge] as number;
    const b = part[edge + 1] as number;
    const c = part[edge + 2] as number;
    let outside = 0;
    for (let i = 0; i < left.length; i += 4) {
      if (a * (left[i] as number) + b * (left[i + 1] as number) + c < 0) outside++;
    }
    if (outside === left.length / 4) return [];
    if (outside > 0) left = cutAt(left, a, b, c);
  }
  return left;
}

function cutAt(polygon: number[], a: number, b: number, c: number): number[] {
  const left: number[] = [];
  let there = a * (polygon[0] as number) + b * (polygon[1] as number) + c;
  for (let i = 0; i < polygon.length; i += 4) {
    const next = (i + 4) % polygon.length;
    const here = there;
    there = a * (polygon[next] as number) + b * (polygon[next + 1] as number) + c;
    if (here >= 0) for (let k = 0; k < 4; k++) left.push(polygon[i + k] as number);
    if (here < 0 === there < 0) continue;
    const share = here / (here - there);
    for (let k = 0; k < 4; k++) {
      const from = polygon[i + k] as number;
      left.push(from + ((polygon[next + k] as number) - from) * share);
    }
  }
  return left;
}
