import { combine, pictures } from '../../../../art/drawing';
import { halo } from '../../../../art/furniture';
import {
  at,
  inked,
  lantern,
  litWindows,
  pane,
  roof,
  scatter,
  slab,
  sweptRoof,
  tree,
} from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { box, disc, faint, mirrored, repeat, shape, stroke } from '../../../../art/shapes';

const PAVING = '#565a8a';

/** A house of the old town, asleep. */
const house = (x: number, top: number, wall: string) =>
  slab(x, top, 300, 280 - top, wall) +
  box(x + 1, top, 298, 16, 0, '#1c1c4038') +
  box(x + 1, 246, 298, 33, 0, '#3a3c68') +
  repeat(3, (i) => pane(x + 38 + i * 84, top + 38, 56, 66, '#343c6c')) +
  roof(x - 2, top, 304, 64, '#38406c');

const flagstones = stroke(
  repeat(4, (row) => {
    const y = 280 + row * 45;
    return `M0 ${y}H600${repeat(7, (i) => `M${i * 100 + (row % 2) * 50} ${y}v45`)}`;
  }),
  '#484c7a',
  3,
);

const towers = repeat(12, (i) => {
  const [x, y] = [i * 102 - 8, 270 + scatter(i, 3) * 90];
  return (
    box(x, y, 88, 300, 3, '#34407c') + faint(0.55, litWindows(x + 11, y + 14, 4, 7, 18, i + 1))
  );
});

/** An archway over the street, about x = 600. */
const archway = (words: string) =>
  [
    mirrored(
      600,
      slab(352, 420, 26, 140, '#c2453f') +
        slab(366, 424, 110, 24, '#2f7c7c') +
        sweptRoof(322, 426, 170, 44, '#e8a83c') +
        slab(456, 340, 32, 220, '#d8483c') +
        halo(416, 484, 34, 0.16) +
        lantern(416, 484, 2.6),
    ),
    slab(470, 346, 260, 90, '#2f7c7c'),
    sweptRoof(410, 348, 380, 64, '#e8a83c'),
    plaque(words, 600, 358, 42, '#a82c28'),
  ].join('');

const note = (fill: string) =>
  slab(2, 2, 116, 62, fill, 6) +
  stroke('M12 12H108V54H12Z', '#ffe4e4', 2) +
  disc(60, 33, 18, '#ffe4e4') +
  stroke('M52 22l8 11l8-11M60 33v13M52 34h16M52 40h16', '#d8485c', 3);

export default pictures({
  sky: combine(
    1200,
    560,
    box(0, 0, 1200, 560, 0, '#1c2250'),
    shape('M0 270q300-50 600 0t600 0V560H0Z', '#283068'),
    repeat(40, (i) => disc(scatter(i, 1) * 1200, scatter(i, 2) * 280, 1.4 + (i % 2), '#fdf2c4')),
    halo(1000, 240, 60, 0.08) + disc(1000, 240, 30, '#fdf2c4'),
    towers,
    box(0, 520, 1200, 40, 0, PAVING),
    repeat(3, (i) => tree(i * 600, 540, 2.2, '#34686c')),
    at(-294, 0, 1, archway('顾氏美食街')),
    at(294, 0, 1, archway('吃遍全中国')),
  ),
  /** Two houses and the paving before them; the street is tiled with it. */
  lane: combine(
    600,
    460,
    box(0, 0, 600, 460, 0, PAVING),
    flagstones,
    house(0, 70, '#544c7c'),
    house(300, 82, '#48527e'),
    box(0, 280, 600, 12, 0, '#1c1c4030'),
  ),
  bill: combine(120, 66, note('#f27c8c')),
  arrow: combine(56, 56, inked('M4 18H28V4L53 28L28 52V38H4Z', '#ffe070')),
});
