import { room } from '../../../../../art/backdrops';
import { centred, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { casement } from '../../../../../art/furniture/windows';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { note } from '../../../../../art/notices';
import { pimples } from '../../../../../art/people/pimples';
import { box, disc, label, repeat, stroke } from '../../../../../art/shapes';

const TEAL = '#58b8a0';
const dots = (count: number, x: number, y: number) =>
  repeat(count, (i) =>
    disc(x + (i % 3) * 28, y + Math.floor(i / 3) * 36 + (i % 2) * 10, 5, '#fff'),
  );
const slice = (x: number, y: number) => spot(x, y, 17, '#4ca04c') + disc(x, y, 13, '#dcf4c0');

export default pictures({
  flat: room(
    { wall: '#fcecc8', floor: '#c8a080', boards: 'planks', wainscot: '#f0c098', line: 660 },
    place(casement(190, 220), 580, 220),
    rod('M560 212H800', '#8a5a34', 8),
    note(420, 220, -5, '三月不减', '四月伤悲'),
    slab(456, 490, 88, 190, '#f0f4f8', 8) +
      box(470, 530, 60, 60, 6, '#c4ccd8') +
      disc(486, 544, 7, '#e8403c') +
      disc(514, 544, 7, '#4c90e0'),
  ),
  脱掉的衣服和裤子2: centred(
    170,
    190,
    inked('M-24-88H24L62-66Q88 20 76 86H-76Q-88 20-62-66Z', '#8c84a8'),
    label('加肥', 0, -8, 34, '#fff'),
    label('加大', 0, 32, 34, '#fff'),
  ),
  面部痘痘: pimples,
  黄瓜: thing('cucumber', { size: 96 }),
  黄瓜片: centred(150, 120, slice(-14, 26), slice(50, 26), slice(18, -26)),
  地上沙袋: centred(
    110,
    76,
    slab(-50, -30, 46, 60, '#4c78c8', 14),
    slab(4, -30, 46, 60, '#4c78c8', 14),
    label('沙', -27, 10, 28, '#fff'),
    label('袋', 27, 10, 28, '#fff'),
  ),
  水桶: centred(
    84,
    110,
    slab(-12, 30, 24, 22, '#6cb8f0'),
    slab(-38, -50, 76, 88, '#8cd0f8', 18),
    stroke('M-38-20H38M-38 8H38', '#58a0dc', 3),
  ),
  瑜伽垫卷: centred(
    70,
    190,
    slab(-26, -84, 52, 174, '#b888e0', 12),
    spot(0, -70, 22, '#d0acf0'),
    stroke('M0-70a5 5 0 1 1 7 5a12 12 0 1 1 3-16', '#8c5cb8', 2),
  ),
  瑜伽垫: centred(340, 80, inked('M-140-34H140L166 34H-166Z', '#b888e0')),
  梳子小: centred(
    100,
    64,
    rod('M-44-12H44', '#f09050', 12),
    stroke(
      repeat(8, (i) => `M${-8 + i * 7}-8V18`),
      '#f09050',
      4,
    ),
  ),
  西蓝花: thing('broccoli', { size: 84 }),
  牛肉: thing('cut-of-meat', { size: 100 }),
  剪刀2: thing('scissors', { size: 72 }),
  线团: thing('yarn', { size: 90 }),
  剪掉的窗帘: centred(
    120,
    260,
    inked('M-52-126H52V124H-52Z', TEAL),
    dots(18, -28, -104),
    '<path d="M-52 0H52" stroke="#fff" stroke-width="3" stroke-dasharray="9 7"/>',
  ),
  剪掉的窗帘2: centred(
    120,
    260,
    inked('M-52-126H52V0l-18-8l-16 10l-18-10l-18 10l-16-10l-18 8Z', TEAL),
    dots(9, -28, -104),
  ),
  布料: centred(140, 90, inked('M-56-36H56L66 38H-66Z', TEAL), dots(6, -28, -20)),
  小衣服: centred(
    120,
    140,
    inked('M-22-64L0-46L22-64L30-20L18-6L54 62H-54L-18-6L-30-20Z', TEAL),
    dots(3, -28, 30),
  ),
});
