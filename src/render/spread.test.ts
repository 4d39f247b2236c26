/*
 * Checks the numbers that `spread` returns for pictures of 20 × 10 units. The calls go through one
 * helper that cuts the flat list into pieces of eight, so an expectation reads as the edges in the
 * box, then the edges on the page, both as left, top, right, bottom.
 */
import { describe, expect, it } from 'vitest';
import { type Frame, type How, spread } from './spread';

/** 20 × 10 units at two pixels each; the atlas leaves out 2 units at the left and 1 at the top. */
const frame: Frame = {
  page: 0,
  x: 100,
  y: 200,
  w: 36,
  h: 18,
  scale: 2,
  width: 20,
  height: 10,
  left: 2,
  top: 1,
};
const whole: Frame = { page: 0, x: 100, y: 200, w: 20, h: 10, scale: 1, width: 20, height: 10 };
const button: Frame = { ...whole, slice: [4, 2, 6, 3] };

function pieces(picture: Frame, width: number, height: number, how: Partial<How>): number[][] {
  const list = spread(picture, width, height, {
    mode: 'simple',
    fill: 1,
    fillFrom: 'left',
    ...how,
  });
  return Array.from({ length: list.length / 8 }, (_, i) => list.slice(i * 8, i * 8 + 8));
}

describe('a picture', () => {
  it('stretches with its transparent borders', () => {
    // The box is twice as wide as the picture, so the 2 empty units at the left become 4; the 1 at
    // the top stays.
    expect(pieces(frame, 40, 10, {})).toEqual([[4, 1, 40, 10, 100, 200, 136, 218]]);
  });

  it('keeps the size of its borders when sliced', () => {
    const list = pieces(button, 100, 50, { mode: 'sliced' });
    expect(list).toHaveLength(9);
    expect(list[0]).toEqual([0, 0, 4, 2, 100, 200, 104, 202]);
    // Pieces come row by row, so index 4 is the middle, the only one that stretches both ways.
    expect(list[4]).toEqual([4, 2, 94, 47, 104, 202, 114, 207]);
    expect(list[8]).toEqual([94, 47, 100, 50, 114, 207, 120, 210]);
  });

  it('shrinks its borders in a box that is too small for them', () => {
    // Borders of 4 and 6 need 10 units but get 5, so both are halved; the middle has no width left
    // and is dropped.
    const list = pieces(button, 5, 50, { mode: 'sliced' });
    expect(list.slice(0, 2).map((piece) => piece.slice(0, 3))).toEqual([
      [0, 0, 2],
      [2, 0, 5],
    ]);
  });

  it('repeats when tiled, and is cut at the end', () => {
    const list = pieces(whole, 50, 10, { mode: 'tiled' });
    expect(list.map(([left, , right]) => [left, right])).toEqual([
      [0, 20],
      [20, 40],
      [40, 50],
    ]);
    expect(list[2]?.slice(4)).toEqual([100, 200, 110, 210]);
  });

  it.each([
    ['left', [0, 0, 10, 20]],
    ['right', [30, 0, 40, 20]],
    ['top', [0, 0, 40, 5]],
    ['bottom', [0, 15, 40, 20]],
  ] as const)('shows a quarter of itself from the %s', (fillFrom, expected) => {
    const [piece] = pieces(whole, 40, 20, { mode: 'filled', fill: 0.25, fillFrom });
    expect(piece?.slice(0, 4)).toEqual(expected);
  });

  it('shows nothing when filled with nothing', () => {
    // Clipping to a range without length drops every piece.
    expect(pieces(button, 40, 20, { mode: 'filled', fill: 0 })).toEqual([]);
  });
});
