/*
 * Builds backdrops out of drawings and shapes, and checks the boxes that `detailsOf` and `wordsOf`
 * read back from their SVG, as left, top, width and height. Both give nothing for a drawing
 * smaller than a backdrop.
 */
import { expect, it } from 'vitest';
import { combine, place } from '../../art/drawing.ts';
import { round, slab, solid } from '../../art/people/part.ts';
import { box, label, repeat, shape, stroke } from '../../art/shapes.ts';
import { detailsOf, wordsOf } from './details.ts';

it('knows where things were put into a backdrop, also when they are mirrored or moved', () => {
  const lamp = combine(100, 50, place(combine(60, 40, ''), 0, 0));
  const drawing = combine(
    1000,
    1334,
    box(0, 0, 1000, 700, 0, '#fff'),
    place(lamp, 300, 200),
    place(lamp, 500, 200, { flip: true, width: 200 }),
    `<g transform="translate(10 20) scale(.8)"><g fill="#000">${place(lamp, 100, 100)}</g></g>`,
    place(lamp, 0, 0, { width: 10 }),
  );
  // In the moved group, scaling comes first: 100 × .8 + 10 = 90 and 100 × .8 + 20 = 100. The last
  // lamp is 10 wide, too small to count.
  expect(detailsOf(drawing)).toEqual([
    [300, 200, 100, 50],
    [500, 200, 200, 100],
    [90, 100, 80, 40],
  ]);
  expect(detailsOf(lamp)).toBeUndefined();
});

it('takes shapes with an outline for things, but no wall, no line, no pattern and no part of a thing', () => {
  const drawing = combine(
    1000,
    1334,
    shape('M0 0H300V300H0Z', '#fff'),
    stroke('M0 0L200 200', '#000', 4),
    solid(slab(0, 0, 1000, 700), '#fff'),
    repeat(10, (i) => solid(slab(i * 90, 900, 80 + i, 60), '#ccc')),
    solid('M100 200q0-40 40-40h120v300l-60 20H100Z', '#842', 0) +
      solid(round(150, 300, 20), '#fc0'),
    `<g transform="translate(500 0)">${solid(round(100, 300, 50), '#fc0')}</g>`,
  );
  // The ten slabs differ in width, but more than eight of one height are a pattern. The small
  // circle lies within the door-sized shape, so it is part of that.
  expect(detailsOf(drawing)).toEqual([
    [100, 160, 160, 320],
    [550, 250, 100, 100],
  ]);
});

it('knows where words are on a backdrop, but not those of the things in it', () => {
  const sign = combine(200, 100, label('营业中', 100, 60, 50, '#fff'));
  const drawing = combine(
    1000,
    1334,
    label('小卖部', 500, 190, 50, '#fff'),
    `<g transform="translate(10 20)">${label('内', 100, 100, 40, '#fff')}</g>`,
    label('小字', 500, 300, 24, '#fff'),
    place(sign, 300, 200),
  );
  // Three letters of 50 are 150 wide, centred on 500, so they start at 425. The top is 190 − .9 ×
  // 50 = 145. Letters of 24 are too small.
  expect(wordsOf(drawing)).toEqual([
    [425, 145, 150, 50],
    [90, 84, 40, 40],
  ]);
  expect(wordsOf(sign)).toBeUndefined();
});
