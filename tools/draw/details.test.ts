import { expect, it } from 'vitest';
import { combine, place } from '../../art/drawing.ts';
import { box } from '../../art/shapes.ts';
import { detailsOf } from './details.ts';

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
  expect(detailsOf(drawing)).toEqual([
    [300, 200, 100, 50],
    [500, 200, 200, 100],
    [90, 100, 80, 40],
  ]);
  expect(detailsOf(lamp)).toBeUndefined();
});
