import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { inked, rod, scatter, slab, spot } from '../../../../../art/map';
import { moved, round, solid } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const bin =
  solid(
    'M-46-44H46L36 52H-36Z',
    '#5c94d0',
    6,
    stroke('M-22-26l4 62M0-26V36M22-26l-4 62', '#4074b0', 5),
  ) + solid(round(0, -44, 50, 11), '#88b8e8', 0, oval(0, -44, 42, 7, '#34507c'));
const noodles =
  rod('M4-20L30-40M12-18L38-34', '#e8c088', 3) +
  solid('M-34-18H34L25 36H-25Z', '#fff4e4', 4, box(-40, -6, 80, 30, 0, '#e8483c')) +
  label('外卖', 0, 18, 24, '#fff') +
  solid(round(0, -18, 34, 7), '#f0c860', 0);

const slipper = (x: number) =>
  inked(`M${x - 20} 22q-6-52 20-52t20 52q-20 12-40 0Z`, '#fff0f4') +
  inked(`M${x - 22} 0q0-30 22-30t22 30Z`, '#f890b4');

export default pictures({
  拖鞋: centred(104, 70, slipper(-24), slipper(24)),
  围裙: centred(
    110,
    160,
    stroke('M-18-36Q0-110 18-36M-36 0l-16 16M36 0l16 16', '#d8a030', 4),
    inked('M-22-40H22Q24-6 40-2L46 72H-46L-40-2Q-24-6-22-40Z', '#f8d060'),
    slab(-18, 22, 36, 26, '#fff3da', 6),
  ),
  扫把: centred(
    80,
    210,
    rod('M0-98V36', '#b8804c', 8),
    inked('M-12 34H12L34 100H-34Z', '#f0c860'),
    stroke('M-14 46H14', '#e0503c', 5),
  ),
  拖把: centred(
    80,
    210,
    rod('M0-98V50', '#5c94d0', 8),
    repeat(6, (i) => rod(`M${-12 + i * 5} 54l${(i - 2.5) * 8} 42`, '#f0f4f8', 7)),
  ),
  喷雾机: centred(
    70,
    104,
    inked('M-8-26H10L22 0V48H-20V0Z', '#58c8a8'),
    inked('M-14-46H30v12H12v10H-10Z', '#f0f4f8'),
    label('净', 1, 32, 26, '#fff'),
  ),
  衣服1: centred(
    124,
    112,
    solid(
      'M-16-48Q0-34 16-48L40-42L58-12L38 0L32-12V50H-32V-12L-38 0L-58-12L-40-42Z',
      '#68c080',
      5,
      oval(10, 14, 13, 9, '#8c7040') + oval(-14, -10, 7, 5, '#8c7040'),
    ),
  ),
  // Stiff with dirt: they stand by themselves.
  衣服2: centred(
    90,
    130,
    solid(
      'M-28-56H28L40 58H10L0-12L-10 58H-40Z',
      '#5c84c4',
      5,
      box(-30, -56, 60, 12, 0, '#44649c') +
        oval(-22, 16, 9, 12, '#8c7040') +
        oval(22, 38, 8, 6, '#8c7040'),
    ),
    solid(round(0, -56, 28, 5), '#2c4070', 0),
  ),
  地上垃圾2: centred(
    84,
    64,
    `<g transform="rotate(-16)">${slab(-34, -18, 68, 36, '#e8483c', 8) + box(-34, -16, 8, 32, 3, '#dce4ec') + stroke('M-4-16l8 16l-8 16', '#a82820', 3)}</g>`,
  ),
  地上垃圾3: centred(84, 84, noodles),
  垃圾桶: centred(110, 116, bin),
  垃圾桶里面的垃圾: centred(90, 90, moved('rotate(-14) scale(.8)', noodles)),
  地上垃圾: centred(
    220,
    70,
    repeat(34, (i) =>
      oval(
        (scatter(i, 1) - 0.5) * 200,
        (scatter(i, 2) - 0.5) * 56,
        7,
        3,
        i % 3 ? '#4a4048' : '#d8d0c4',
      ),
    ),
  ),
  污渍: centred(
    200,
    76,
    shape(
      'M-80 4Q-84-22-44-18Q-20-34 14-22Q60-32 70-10Q92 6 58 16Q40 34 4 22Q-24 34-44 20Q-76 22-80 4Z',
      '#a87c48',
    ),
    oval(-20, -6, 24, 5, '#c8a070'),
    oval(88, 22, 9, 5, '#a87c48'),
    oval(-88, -20, 7, 4, '#a87c48'),
  ),
  泡沫: centred(
    200,
    84,
    repeat(14, (i) =>
      spot((scatter(i, 3) - 0.5) * 150, (scatter(i, 4) - 0.5) * 40, 12 + (i % 3) * 4, '#f4fcff'),
    ),
  ),
  抹布: centred(
    90,
    62,
    inked('M-38-14L30-24L40 12L-28 24Z', '#f8a860'),
    stroke('M-34-2L33-12M-31 10L36 0', '#fff3da', 3),
  ),
  胶带: centred(76, 76, spot(0, 0, 32, '#f0c030'), spot(0, 0, 15, '#fff3da')),
  裂缝: centred(
    130,
    150,
    faint(
      0.5,
      shape(
        'M-40-40Q-10-70 26-52Q60-40 48-4Q62 30 34 44V66q-7 10-14 0V52H-6v16q-7 10-14 0V48Q-60 40-48 4Q-62-20-40-40Z',
        '#8cb8c8',
      ),
    ),
    shape('M-8-54L-2-34L-14-16L-4 2L-12 22L-4 50L-2 24L10 2L0-16L6-36Z', '#3c4858'),
    stroke('M0-34l18-6l8-12M-10-14l-18 2l-10-10M6 4l18 8l12-4M-8 24l-18 10', '#3c4858', 3),
  ),
  贴好的胶带: centred(
    130,
    150,
    [-35, 35]
      .map((turn) => `<g transform="rotate(${turn})">${slab(-14, -64, 28, 128, '#f0c860')}</g>`)
      .join(''),
  ),
  电脑: centred(
    170,
    140,
    slab(-14, 40, 28, 24, '#8c98a8'),
    slab(-40, 58, 80, 9, '#8c98a8', 4),
    slab(-80, -62, 160, 106, '#4a5060', 8),
    box(-71, -53, 142, 88, 3, '#6cb8f0'),
  ),
  文件夹: centred(50, 50, thingAt('file-folder', -25, -25, 50)),
  电脑灰尘: centred(
    170,
    120,
    box(-74, -46, 148, 94, 6, '#a89c8c'),
    thingAt('spider-web', 10, -54, 72),
    repeat(16, (i) => disc((scatter(i, 1) - 0.5) * 130, (scatter(i, 2) - 0.5) * 76, 4, '#7c7064')),
  ),
  '台式电脑 放大': combine(
    560,
    380,
    slab(3, 3, 554, 374, '#4a5060', 18),
    box(22, 22, 516, 336, 6, '#6cb8f0'),
    box(22, 322, 516, 36, 0, '#3c6c9c'),
  ),
  学习资料: combine(
    150,
    160,
    thingAt('file-folder', 15, 0, 120),
    label('学习资料', 75, 150, 34, '#fff'),
  ),
  回收站: combine(150, 160, moved('translate(75 62)', bin), label('回收站', 75, 150, 34, '#fff')),
  闪光: thing('sparkles', { size: 90 }),
});
