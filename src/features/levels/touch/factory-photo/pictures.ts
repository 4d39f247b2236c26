import { room } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { glove } from '../../../../../art/glove';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { WORK_BLUE } from './team';

const STEEL = '#8c98a8';

const hall = room(
  { wall: '#d4e0dc', floor: '#7ca890', wainscot: '#6c9c94', line: 860 },
  rod('M0 190H1000', '#e8884c', 22) + rod('M130 190V820M870 190V820', STEEL, 26),
  rod('M400 600V700H220V790M610 600V650H790V790', STEEL, 16),
  slab(370, 340, 270, 270, '#5c8c9c', 16) + slab(386, 356, 238, 200, '#34505c', 10),
  repeat(3, (i) =>
    spot(420 + i * 36, 582, 11, (['#f0483a', '#f8d848', '#6cc860'] as const)[i] ?? STEEL),
  ),
  slab(222, 350, 92, 170, '#f8d848', 8) + box(254, 372, 28, 128, 6, '#4a4654'),
  label('电闸', 268, 552, 28, '#a82820'),
  spot(716, 384, 8, STEEL),
);

const banner = (words: string, colour: `#${string}`) =>
  combine(560, 80, slab(4, 4, 552, 72, colour, 4), label(words, 280, 58, 48, '#fff3c4'));

const COAT = 'M-24-58L0-46L24-58L58-36L66 30L46 34L40-4V56H-40V-4L-46 34L-66 30L-58-36Z';

export default pictures({
  hall,
  light: combine(700, 900, faint(0.3, shape('M290 0H410L700 900H0Z', '#fff8c4'))),
  idleBanner: banner('摸鱼第一 下班第二', '#7c8c64'),
  trueBanner: banner('安全第一 质量为本', '#dc3a30'),
  lever: combine(
    70,
    80,
    rod('M22 72V16M48 72V16', '#dce4ec', 7),
    slab(6, 3, 58, 22, '#e8382c', 10),
  ),
  gear: thing('gear', { size: 130, tint: GOLD }),
  workClothes: centred(
    140,
    170,
    stroke('M0-50V-74q12-8 0-10', '#6a4a38', 4),
    inked(COAT, WORK_BLUE),
    stroke('M0-44V54', '#fff', 3),
    box(-38, 14, 76, 9, 0, GOLD),
  ),
  bigJacket: centred(
    116,
    124,
    inked(
      'M-16-48L0-36L16-48Q38-44 44-26L54 36L38 40L34 10L38 56Q0 64-38 56L-34 10L-38 40L-54 36L-44-26Q-38-44-16-48Z',
      '#2c5ca8',
    ),
    inked('M-16-50L0-36L-12-24L-26-42ZM16-50L0-36L12-24L26-42Z', '#6c9ce0'),
    stroke('M0-34V58', '#dce4ec', 2.5) + box(-35, 34, 70, 8, 0, GOLD),
    slab(-25, -8, 50, 26, '#fff', 4) + label('男款', 0, 13, 20, '#2c5ca8'),
  ),
  collar: centred(
    70,
    50,
    inked('M-20-20L0 22L20-20Z', '#e0384c'),
    inked('M-20-20L-33 2L-8 8ZM20-20L33 2L8 8Z', '#a8ccf4'),
  ),
  nails: centred(
    56,
    60,
    repeat(3, (i) =>
      inked(`M${-11 + i * 8} -8q${(i - 1) * 4} -12 ${(i - 1) * 9 + 3} -20q3 10 3 20Z`, '#ff5cb0'),
    ),
  ),
  pocket: centred(
    48,
    52,
    slab(-13, -24, 26, 22, '#fff', 3),
    box(-13, -24, 26, 7, 2, '#e8382c'),
    inked('M-19-10H19V14L0 22L-19 14Z', '#c8b088'),
  ),
  badge: centred(
    62,
    44,
    slab(-29, -18, 58, 36, '#fff', 4),
    box(-28, -17, 56, 9, 3, '#e8382c'),
    label('史珍香', 0, 12, 18, '#3c3848'),
  ),
  hairBand: centred(
    50,
    50,
    '<circle r="15" cy="4" fill="none" stroke="#f8c828" stroke-width="8"/>',
    spot(-9, -14, 7, '#f0483a'),
    spot(9, -14, 7, '#f0483a'),
  ),
  milkTea: thing('bubble-tea', { size: 66 }),
  gloves: combine(
    130,
    90,
    place(glove, 0, 4, { width: 76, turn: -20 }),
    place(glove, 52, 4, { width: 76, turn: 20, flip: true }),
  ),
  bolt: centred(
    60,
    100,
    slab(-11, -26, 22, 70, '#c4ccd8', 3),
    stroke(
      repeat(5, (i) => `M-11 ${i * 9}l22-4`),
      '#6c7888',
      2,
    ),
    slab(-26, -46, 52, 24, '#dce4ec', 4),
  ),
  nut: centred(40, 30, inked('M-9-12H9L18 0L9 12H-9L-18 0Z', GOLD), disc(0, 0, 5, '#4a4654')),
  bin: centred(
    120,
    140,
    inked('M-50-50H50L40 66H-40Z', '#4c9c64'),
    oval(0, -50, 56, 16, '#387c4c') + oval(0, -50, 46, 10, '#24402c'),
    label('垃圾', 0, 22, 32, '#fff'),
  ),
  belt: combine(
    1000,
    200,
    box(0, 10, 1000, 70, 0, '#4a4654') + slab(-4, 76, 1008, 50, STEEL),
    repeat(13, (i) => spot(20 + i * 80, 101, 15, '#c4ccd8')),
    box(0, 126, 1000, 74, 0, '#f8d848') +
      repeat(13, (i) => shape(`M${i * 84} 126h40l-40 74h-40Z`, '#3c3848')),
  ),
  pennant: combine(
    300,
    220,
    inked('M20 12H280V160L150 214L20 160Z', '#c82c30'),
    rod('M6 12H294', GOLD, 10),
    label('先进班组', 150, 112, 56, '#ffe9a0'),
  ),
});
