/*
 * Checks the mask geometry by area instead of by corner lists: a region is cut out of a fixed
 * square, and the sizes of the pieces are added up. Rectangles are tried upright, turned and
 * mirrored, inside one another, without a width, and larger than the square.
 */
import { describe, expect, it } from 'vitest';
import { type Matrix, multiply } from '../engine';
import { clip, cut, type Region } from './clip';

const still: Matrix = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };
/**
 * A pure rotation, since 0.6² + 0.8² = 1, so the box keeps its area of 48 and still fits inside
 * the square.
 */
const turned: Matrix = { a: 0.6, b: 0.8, c: -0.8, d: 0.6, tx: 3, ty: -2 };
const mirrored: Matrix = { a: -1, b: 0, c: 0, d: 1, tx: 1, ty: 0 };
const box = { x: -4, y: -3, width: 8, height: 6 };

/** A square of side 20 around the origin, whose place on the texture is its place on the screen. */
const square = [-10, -10, -10, -10, 10, -10, 10, -10, 10, 10, 10, 10, -10, 10, -10, 10];

/**
 * Shoelace formula for each piece. Summing is right only because the parts of a region don't
 * overlap; an overlap would count twice.
 */
function area(region: Region): number {
  return region
    .map((part) => cut(square, part))
    .reduce((sum, polygon) => {
      for (let i = 0; i < polygon.length; i += 4) {
        const [x = 0, y = 0, u = 0, v = 0] = polygon.slice(i, i + 4);
        const next = (i + 4) % polygon.length;
        sum += (x * (polygon[next + 1] as number) - (polygon[next] as number) * y) / 2;
        // The picture isn't warped by the cut.
        expect([u, v]).toEqual([expect.closeTo(x), expect.closeTo(y)]);
      }
      return sum;
    }, 0);
}

describe('masks', () => {
  it.each([
    ['upright', still],
    ['turned', turned],
    ['mirrored', mirrored],
    ['turned and mirrored', multiply(turned, mirrored)],
  ])('show what is inside, inverted what is outside: %s', (_, matrix) => {
    expect(area(clip(undefined, matrix, box, false))).toBeCloseTo(48);
    expect(area(clip(undefined, matrix, box, true))).toBeCloseTo(400 - 48);
  });

  it('work inside each other', () => {
    // Spans x from 0 to 8, while the box spans -4 to 4: they share 4 × 6 = 24, and the other 24
    // lie outside the box.
    const outer = clip(undefined, still, { ...box, x: 0 }, false);
    expect(area(clip(outer, still, box, false))).toBeCloseTo(24);
    expect(area(clip(outer, still, box, true))).toBeCloseTo(24);
  });

  it('without a size show nothing, inverted everything', () => {
    const flat = { ...box, width: 0 };
    expect(area(clip(undefined, still, flat, false))).toBe(0);
    expect(area(clip(undefined, still, flat, true))).toBeCloseTo(400);
  });

  it('leave alone what needs no cut', () => {
    const [part = []] = clip(undefined, still, { x: -50, y: -50, width: 100, height: 100 }, false);
    // Identity matters, not just equal corners: the brush stops going through a region's parts
    // once it gets the same list back.
    expect(cut(square, part)).toBe(square);
  });
});
