import { centred, pictures } from '../../../../../art/drawing';
import { at, inked, rod, scatter, slab } from '../../../../../art/map';
import { disc, oval, repeat, stroke } from '../../../../../art/shapes';

/** So many pieces, spread over the broth; each ingredient has its own `salt`. */
const afloat = (count: number, salt: number, ...piece: string[]) =>
  centred(
    320,
    120,
    repeat(count, (i) => {
      const turn = i * 2.4 + salt;
      const reach = Math.sqrt((i + scatter(i, salt)) / count);
      return at(Math.cos(turn) * reach * 122, Math.sin(turn) * reach * 34, 1, ...piece);
    }),
  );

/** What each ingredient is once it has cooked, from the bottom of the pot upward. */
export default pictures({
  酱油: afloat(7, 1, oval(0, 0, 28, 9, '#8c4c28')),
  油光: afloat(14, 2, oval(0, 0, 10, 4, '#ffd84c')),
  盐巴: afloat(26, 3, disc(0, 0, 2.5, '#fff')),
  粉条: afloat(9, 4, rod('M-26 0q13-12 26 0t26 0M-24 7q13-12 26 0t24 0', '#f0d8a4', 4)),
  白菜: afloat(
    5,
    5,
    inked('M-22 4Q-20-16 6-12Q26-12 22 4Q0 14-22 4Z', '#a8d880'),
    stroke('M-18 3L14-4', '#f8fcec', 5),
  ),
  木耳: afloat(5, 6.5, inked('M0 8q-18-4-14-14q8-8 15-2q12-6 15 5q-2 11-16 11Z', '#4c342c')),
  罐头: afloat(4, 7, slab(-15, -12, 30, 18, '#f0a098', 4)),
  五花肉石头: afloat(
    6,
    8.4,
    slab(-17, -20, 34, 28, '#c8603c', 7),
    stroke('M-13-10H13M-13 0H13', '#ffe0c0', 4),
  ),
  大葱: afloat(14, 9, oval(0, -4, 6, 4, '#3c9c44'), oval(0, -4, 3, 2, '#e4f8d0')),
});
