/*
 * Checks on a large drawing which words wordsOf reports and where, and that a small drawing gives
 * undefined.
 */
import { expect, it } from 'vitest';
import { combine, place } from '../../art/drawing.ts';
import { label } from '../../art/shapes.ts';
import { wordsOf } from './words.ts';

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
  // Three letters of 50 start at 500 - 75 = 425; the moved one at 100 - 20 + 10 = 90.
  expect(wordsOf(drawing)).toEqual([
    [425, 145, 150, 50],
    [90, 84, 40, 40],
  ]);
  expect(wordsOf(sign)).toBeUndefined();
});
