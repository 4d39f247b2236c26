import { backdrop } from '../../../../../art/backdrops';
import { centred, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const bricks = repeat(
  12,
  (row) =>
    `M0 ${480 + row * 40}H1000${repeat(11, (i) => `M${i * 100 + (row % 2) * 50} ${480 + row * 40}v40`)}`,
);
const sash = centred(
  116,
  126,
  slab(-54, -58, 108, 116, '#e8dcc8', 3),
  box(-45, -49, 90, 98, 0, '#a8d8f0'),
  stroke('M-24 6l30-34M-14 26l44-48', '#fff', 5),
);

export default pictures({
  street: backdrop(
    box(0, 0, 1000, 480, 0, '#2c3460') + disc(300, 220, 54, '#f8f0c0'),
    box(520, 210, 400, 270, 0, '#7c7098') + inked('M490 216L560 130H880L950 216Z', '#483c68'),
    slab(632, 254, 116, 124, '#f8d878', 3),
    box(0, 470, 1000, 500, 0, '#98645c') +
      stroke(bricks, '#80504c', 3) +
      box(0, 450, 1000, 30, 0, '#b8a49c'),
    faint(0.5, label('此路不通', 500, 640, 64, '#fff3da')),
    box(0, 960, 1000, 374, 0, '#5c6078') + box(0, 960, 1000, 50, 0, '#7c8098'),
    oval(490, 1260, 56, 20, '#2c2c3c'),
  ),
  窗扇: sash,
  玻璃窗: sash,
  相册: thing('framed-picture', { size: 96 }),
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
