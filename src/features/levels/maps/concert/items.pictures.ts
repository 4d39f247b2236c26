import { combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { GOLD, moved, round, slab, solid } from '../../../../../art/people/part';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const RAINBOW = ['#ff6f6f', '#ffd24a', '#5fd3a0', '#6fa8ff'];
const SPADE =
  'M0-20C10-6 20-2 20 8C20 18 6 19 2 11L7 24H-7L-2 11C-6 19-20 18-20 8C-20-2-10-6 0-20Z';

const blossom = (x: number, y: number) =>
  repeat(5, (i) => disc(x + 7 * Math.sin(i * 1.257), y - 7 * Math.cos(i * 1.257), 6, '#ff8fb0')) +
  disc(x, y, 3.5, '#ffe066');

const hoop = (x: number, y: number) =>
  stroke(round(x, y, 20), '#9a6a1c', 10) + stroke(round(x, y, 20), '#ffd95a', 6);

/** What stands for the ten songs. */
export default pictures({
  PingGuo: thing('red-apple', { size: 66 }),
  ZaoGao: combine(
    124,
    90,
    mirrored(
      62,
      repeat(4, (i) =>
        moved(
          `rotate(${52 - i * 21} 42 46)`,
          solid(round(20, 46, 21 - i * 2, 7), RAINBOW[i] as string, 0),
        ),
      ),
    ),
    solid(round(62, 79, 46, 9), '#fff', 0),
    solid('M30 42L42 28H88L96 42V78H30Z', '#a8552c', 4, shape('M30 42L42 28H88L96 42Z', '#7d3620')),
    repeat(3, (i) => solid(round(48 + i * 16, 31, 7, 6), '#d8322e', 0)),
    label('枣糕', 63, 69, 24, '#ffe9c0'),
  ),
  KaFei: thing('hot-beverage', { size: 84 }),
  WuHuan: combine(
    190,
    110,
    repeat(5, (i) => hoop(95 - 68 * Math.cos(i * 0.785), 84 - 58 * Math.sin(i * 0.785))),
  ),
  ShouBiao: combine(
    64,
    104,
    solid(
      slab(19, 2, 26, 100),
      '#8a4a2c',
      3,
      repeat(3, (i) => disc(32, 82 + i * 7, 1.8, '#3a2420')),
    ),
    box(56, 44, 7, 12, 2, GOLD),
    solid(round(32, 50, 27), GOLD, 3) + disc(32, 50, 21, '#fffdf4'),
    repeat(12, (i) => moved(`rotate(${i * 30} 32 50)`, stroke('M32 32v3', '#5a4038', 1.6))),
    stroke('M23 44L32 50L42 39', '#3a2e38', 3) + stroke('M34 45L26 68', '#f0382e', 2),
  ),
  MeiHua: combine(
    105,
    128,
    moved(
      'scale(0.75)',
      stroke('M92 116Q88 70 60 52T14 30M84 80Q104 56 108 20M58 51Q62 30 50 14', '#6a4030', 5),
      blossom(16, 30) +
        blossom(42, 44) +
        blossom(50, 15) +
        blossom(76, 64) +
        blossom(108, 18) +
        blossom(104, 52),
      solid(
        'M80 104H104Q98 118 112 132Q122 156 104 168H80Q62 156 72 132Q86 118 80 104Z',
        '#eaf3fa',
        5,
        stroke('M64 140H120M64 150H120', '#4f8fd6', 4),
      ),
      place(thing('scissors', { size: 50, turn: 200 }), 20, 118),
    ),
  ),
  WuKong: combine(
    90,
    210,
    oval(45, 203, 26, 6, '#00000033'),
    solid(
      slab(36, 36, 18, 166),
      '#d8322e',
      4,
      repeat(4, (i) => stroke(`M34 ${88 + i * 20}l22-10`, GOLD, 2.5)),
    ),
    repeat(2, (i) =>
      solid(
        slab(33, 34 + i * 134, 24, 36),
        GOLD,
        4,
        stroke(`M30 ${43 + i * 134}h30m-30 18h30`, '#b9842c', 2),
      ),
    ),
    stroke('M58 36L40 22', '#3a3350', 9) + solid(round(34, 17, 12), '#c9cfdd', 3),
  ),
  LuoShiFen: combine(
    112,
    96,
    stroke('M58 40L104 4M64 44L110 14', '#c98748', 4),
    solid(round(52, 44, 48, 15), '#e2572c', 0),
    repeat(4, (i) => stroke(`M${20 + i * 12} 48q6-22 20-8`, '#fff6e0', 4)),
    solid(round(82, 40, 10, 6), '#5fb356', 0) + solid(round(24, 34, 12), '#8a7a5c', 2),
    stroke('M24 34a3 3 0 1 1 5 2a7 7 0 1 1-2-10', '#4a3c30', 2),
    solid('M4 46Q52 66 100 46Q96 82 70 88V94H34V88Q8 82 4 46Z', '#fffaf0', 5),
    label('螺蛳粉', 52, 79, 20, '#cf3b35'),
  ),
  HeiTaoA: combine(
    66,
    88,
    box(0, 0, 66, 88, 8, '#6a5a70') + box(2, 2, 62, 84, 6, '#fff'),
    moved('translate(35 48) scale(.95)', shape(SPADE, '#241a2d')),
    label('A', 13, 23, 21, '#241a2d'),
  ),
  SanErSan: combine(
    96,
    110,
    oval(48, 103, 40, 7, '#00000033'),
    solid('M30 22H66Q94 40 92 66Q90 92 70 104H26Q6 92 4 66Q2 40 30 22Z', '#9a5a34', 7),
    solid('M26 26L32 16Q26 2 48 3Q70 2 64 16L70 26Z', '#d8322e', 3) + stroke('M31 17H65', GOLD, 3),
    solid(slab(12, 48, 72, 32), '#f6e3b4', 0) + label('三两三', 48, 72, 22, '#b5271f'),
  ),
});
