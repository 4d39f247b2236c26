/*
 * Draws the food street's night sky and the frame around the street as strings of vector shapes:
 * eaves above, a counter below, the till and its bills. Helpers return pieces of such strings, and
 * the export joins them into pictures of fixed size. Later pieces are painted over earlier ones,
 * so their order matters. The size of the sky is also layout: street-map.ts takes the map's width
 * and the top of its first lane from it.
 */
import { combine, pictures } from '../../../../art/drawing';
import { halo } from '../../../../art/furniture';
import {
  at,
  inked,
  lantern,
  litWindows,
  roof,
  scatter,
  slab,
  sweptRoof,
  tree,
} from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { box, disc, faint, label, mirrored, repeat, shape, stroke } from '../../../../art/shapes';
import { PAVING } from './paving';

/**
 * The towers stand 102 apart and are 88 wide, so the first starts at -8 and the last ends at 1114
 * + 88 = 1202, past both edges of the sky. With an offset of 0 a tower reaches down to 570, below
 * the picture's end at 560.
 */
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

/**
 * The yuan sign is made of strokes, so it needs no font. Its disc sits at (60, 33), the middle of
 * the 120 by 66 bill.
 */
const note = (fill: string) =>
  slab(2, 2, 116, 62, fill, 6) +
  stroke('M12 12H108V54H12Z', '#ffe4e4', 2) +
  disc(60, 33, 18, '#ffe4e4') +
  stroke('M52 22l8 11l8-11M60 33v13M52 34h16M52 40h16', '#d8485c', 3);

/**
 * In the sky the paving comes after the towers and covers their feet. The archway is drawn about x
 * = 600, so the shifts of -294 and 294 put its two copies about 306 and 894.
 */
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
  /** Over the street: the eaves that carry its income. */
  eaves: combine(
    1000,
    216,
    box(0, 0, 1000, 200, 0, '#1c2250'),
    roof(-60, 122, 1120, 110, '#2c6470'),
    slab(-4, 124, 1008, 72, '#b83428'),
    stroke('M0 132H1000M0 188H1000', '#f5c04a', 3),
    repeat(25, (i) => inked(`M${i * 40} 196a20 17 0 0 0 40 0Z`, i % 2 ? '#f5c04a' : '#d8483c')),
  ),
  /** Below it: the counter on which the controls stand. */
  counter: combine(
    1000,
    196,
    box(0, 0, 1000, 196, 0, '#7a4028'),
    stroke(
      repeat(13, (i) => `M${i * 80 + 20} 46V196`),
      '#66341f',
      3,
    ),
    slab(-4, 1, 1008, 44, '#58281c'),
    stroke('M0 3H1000M0 45H1000', '#e0a850', 4),
  ),
  /** The bills pile up in it. */
  till: combine(
    190,
    110,
    slab(18, 2, 154, 50, '#c88848', 6) + box(28, 10, 134, 42, 4, '#8c2c28'),
    label('等钱来', 95, 38, 24, '#f5c04a'),
    inked('M18 48H172L186 66H4Z', '#40201c'),
    slab(4, 64, 182, 44, '#c88848', 4),
    mirrored(95, slab(4, 64, 16, 44, '#f5c04a', 3)),
  ),
  bill: combine(120, 66, note('#f27c8c')),
});
