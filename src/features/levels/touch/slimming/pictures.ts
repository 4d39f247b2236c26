import { room, rug, sunbeam } from '../../../../../art/backdrops';
import { centred, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { casement } from '../../../../../art/furniture/windows';
import { inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { solid } from '../../../../../art/people/part';
import { pimples } from '../../../../../art/people/pimples';
import { box, disc, label, mirrored, oval, repeat, stroke } from '../../../../../art/shapes';

const TEAL = '#58b8a0';
const dots = (count: number, x: number, y: number) =>
  repeat(count, (i) =>
    disc(x + (i % 3) * 28, y + Math.floor(i / 3) * 36 + (i % 2) * 10, 5, '#fff'),
  );
const slice = (x: number, y: number) => spot(x, y, 17, '#4ca04c') + disc(x, y, 13, '#dcf4c0');

const POSTER =
  slab(250, 190, 220, 150, '#f8788c', 6) +
  box(260, 200, 200, 130, 4, '#fffaf0') +
  label('三月不减肥', 360, 252, 34, '#c8304c') +
  label('四月徒伤悲', 360, 302, 34, '#c8304c');
/** It did not survive her last weighing. */
const BATHROOM_SCALE =
  shadow(730, 884, 66, 12) +
  inked('M684 832H776L790 880H670Z', '#e8f0f8') +
  stroke('M722 880l8-12l-10-8M756 880l-4-14', '#7c8498', 2) +
  stroke('M730 842l-12-6l24-6l-24-7l24-7l-10-8', '#7c8498', 3) +
  spot(736, 806, 14, '#ffffff') +
  stroke('M736 806l9 6', '#e8403c', 3);
const sandbag = (x: number, y: number) =>
  solid(`M${x - 44} ${y - 20}h88q8 20 0 40h-88q-8-20 0-40Z`, '#4c78c8', 4) +
  stroke(`M${x - 32} ${y - 19}v38M${x + 32} ${y - 19}v38`, '#ffd860', 5);

export default pictures({
  flat: room(
    { wall: '#fcecc8', floor: '#c8a080', boards: 'planks', wainscot: '#f0c098', line: 660 },
    place(casement(190, 220), 580, 220),
    rod('M560 212H800', '#8a5a34', 8),
    POSTER,
    sunbeam(600, 670, 170, 300),
    rug(490, 1110, 420, '#f4d8a0', '#fff6e0'),
    BATHROOM_SCALE,
    slab(456, 490, 88, 190, '#f0f4f8', 8) +
      box(470, 530, 60, 60, 6, '#c4ccd8') +
      disc(486, 544, 7, '#e8403c') +
      disc(514, 544, 7, '#4c90e0'),
  ),
  脱掉的衣服和裤子2: centred(
    200,
    190,
    mirrored(
      0,
      spot(80, 50, 11, '#fcd8bc') + solid('M40-72Q78-64 94 34Q82 46 64 42L44-20Z', '#9c90c0', 4),
    ),
    solid('M-22-80H22L52-66Q76 10 66 68H-66Q-76 10-52-66Z', '#9c90c0', 8),
    slab(-66, 64, 132, 16, '#7c70a4', 6),
    inked('M-30-80Q0-62 30-80L32-70Q0-48-32-70Z', '#7c70a4'),
    label('加肥', 0, -8, 34, '#fff'),
    label('加大', 0, 32, 34, '#fff'),
  ),
  面部痘痘: pimples,
  黄瓜: thing('cucumber', { size: 96 }),
  黄瓜片: centred(150, 120, slice(-14, 26), slice(50, 26), slice(18, -26)),
  地上沙袋: centred(
    110,
    76,
    shadow(0, 32, 54, 6),
    sandbag(-4, 14),
    sandbag(4, -14),
    label('沙袋', 4, -5, 26, '#fff'),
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
    shadow(0, 88, 34, 7),
    slab(-26, -84, 52, 174, '#b888e0', 12),
    stroke('M-26-20H26M-26 48H26', '#5c4488', 7),
    spot(0, -70, 22, '#d0acf0'),
    stroke('M0-70a5 5 0 1 1 7 5a12 12 0 1 1 3-16', '#8c5cb8', 2),
  ),
  瑜伽垫: centred(340, 80, inked('M-140-34H140L166 34H-166Z', '#b888e0')),
  梳子小: centred(
    100,
    64,
    rod('M-44-12H44', '#68d0f0', 12),
    stroke(
      repeat(8, (i) => `M${-8 + i * 7}-8V18`),
      '#68d0f0',
      4,
    ),
  ),
  西蓝花: thing('broccoli', { size: 84 }),
  牛肉: centred(120, 84, oval(0, 14, 58, 26, '#fff'), thingAt('cut-of-meat', -42, -42, 84)),
  剪刀2: thing('scissors', { size: 72 }),
  线团: centred(
    96,
    100,
    rod('M-10 0L-34-46M6 0L34-44', '#e8e0d0', 4),
    thingAt('yarn', -42, -34, 84),
  ),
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
