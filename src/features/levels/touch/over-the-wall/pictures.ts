import { backdrop } from '../../../../../art/backdrops';
import { centred, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { halo } from '../../../../../art/furniture/lights';
import { inked, litWindows, rod, scatter, slab, spot } from '../../../../../art/map';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const bricks = repeat(
  12,
  (row) =>
    `M0 ${480 + row * 40}H1000${repeat(11, (i) => `M${i * 100 + (row % 2) * 50} ${480 + row * 40}v40`)}`,
);
const skyline = repeat(6, (i) => {
  const [x, top] = [i * 92 - 20, 300 + scatter(i, 3) * 90];
  return box(x, top, 84, 480 - top, 0, '#404878') + litWindows(x + 10, top + 14, 3, 4, 24, i + 1);
});
const sitter = (x: number, y: number, clothes: string) =>
  box(x - 12, y + 9, 24, 21 - y, 5, clothes) +
  disc(x, y - 2, 12, '#4a3838') +
  disc(x, y + 2, 10, '#fcd8bc');
const sash = centred(
  116,
  126,
  slab(-54, -58, 108, 116, '#e8dcc8', 3),
  box(-45, -49, 90, 98, 0, '#a8d8f0'),
  stroke('M-24 6l30-34M-14 26l44-48', '#fff', 5),
);

export default pictures({
  street: backdrop(
    box(0, 0, 1000, 480, 0, '#2c3460') + halo(280, 190, 110, 0.2) + disc(280, 190, 50, '#f8f0c0'),
    repeat(24, (i) => disc(scatter(i, 1) * 1000, scatter(i, 2) * 300, 2.5, '#fff8d8')),
    skyline,
    box(520, 210, 400, 270, 0, '#7c7098') + inked('M490 216L560 130H880L950 216Z', '#483c68'),
    stroke(
      repeat(6, (i) => `M520 ${250 + i * 36}H920`),
      '#6c6088',
      3,
    ),
    slab(632, 254, 116, 124, '#f8d878', 3) + rod('M530 382H756', '#e8dcc8', 8),
    box(0, 470, 1000, 500, 0, '#98645c') +
      stroke(bricks, '#80504c', 3) +
      box(0, 450, 1000, 30, 0, '#b8a49c'),
    faint(0.5, label('此路', 340, 560, 56, '#fff3da'), label('不通', 620, 560, 56, '#fff3da')),
    stroke('M720 670V760H1000', '#3c3848', 6),
    box(0, 960, 1000, 374, 0, '#5c6078') + box(0, 960, 1000, 50, 0, '#7c8098'),
    stroke(
      repeat(10, (i) => `M${i * 110} 962l-8 46`),
      '#5c6078',
      3,
    ) + box(0, 1008, 1000, 12, 0, '#484c64'),
    faint(
      0.35,
      repeat(6, (i) => box(i * 190 - 10, 1262, 110, 12, 4, '#f8f0c0')),
    ),
    oval(520, 1160, 56, 20, '#2c2c3c'),
  ),
  窗扇: sash,
  玻璃窗: sash,
  相册: centred(
    100,
    84,
    slab(-46, -38, 92, 76, '#a8683c', 3),
    box(-38, -30, 76, 60, 0, '#d8ecf8'),
    sitter(-20, -10, '#4c78c8') + sitter(20, -10, '#e8587c') + sitter(0, 6, '#f8c040'),
  ),
  路灯: centred(
    90,
    380,
    rod('M0 184V-130', '#3c4c58', 12),
    slab(-18, 160, 36, 28, '#3c4c58', 4),
    inked('M-34-174H34L20-124H-20Z', '#ffe890'),
    inked('M-42-174L0-188L42-174Z', '#3c4c58'),
  ),
  配电箱: centred(
    130,
    110,
    slab(-60, -50, 120, 100, '#b8c4c8', 6),
    inked('M0-34L34 28H-34Z', '#f8d030'),
    shape('M4-16L-8 6H0L-4 22L10 0H2Z', '#3c3848'),
  ),
  垃圾桶: centred(
    110,
    150,
    inked('M-44-50H44L36 70H-36Z', '#4c9c64'),
    slab(-50, -68, 100, 22, '#5cb474', 8),
    label('其他', 0, 22, 30, '#fff'),
  ),
  消防栓: centred(
    80,
    120,
    slab(-36, -14, 72, 22, '#c8302c', 8),
    slab(-22, -36, 44, 90, '#e8403c', 6),
    inked('M-26-34Q0-72 26-34Z', '#e8403c'),
    spot(0, -2, 11, '#f0c8b8'),
  ),
  石墩: centred(
    120,
    96,
    slab(-44, 24, 88, 20, '#a8a4ac', 4),
    spot(0, -6, 40, '#c4c0c8'),
    oval(-12, -22, 12, 7, '#e4e0e8'),
  ),
  狗狗: thing('dog', { size: 120 }),
  井盖子: centred(
    140,
    62,
    oval(0, 4, 66, 26, '#3c3848'),
    oval(0, 0, 66, 25, '#8c8490'),
    stroke('M-40-8H40M-48 2H48M-36 12H36', '#5c5464', 3),
  ),
  铁桶: centred(
    120,
    100,
    inked('M-38-44H38L54 42H-54Z', '#b8c4d0'),
    stroke('M-42-20H42M-50 20H50', '#8894a8', 4),
  ),
  报纸: centred(
    130,
    110,
    inked('M-60-46L0-38L60-46V42L0 50L-60 42Z', '#f4f0e4'),
    label('勿扰', 0, -6, 30, '#a82820'),
    stroke('M-48 10H48M-48 22H48M-48 34H20', '#8c8488', 3),
  ),
});
