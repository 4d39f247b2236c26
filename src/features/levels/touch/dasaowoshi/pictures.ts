import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { casement } from '../../../../../art/furniture/windows';
import { at, inked, rod, scatter, slab, spot } from '../../../../../art/map';
import { note } from '../../../../../art/notices';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const bedroom = room(
  { wall: '#d8ecf0', paper: 'stripes', floor: '#e8c8a0', boards: 'planks', line: 680 },
  place(casement(150, 190), 636, 200),
  at(300, 196, 1.5, note(0, 0, -5, '距离开学', '还有一天')),
  slab(206, 336, 150, 12, '#b8804c') +
    thingAt('teddy-bear', 210, 272, 68) +
    thingAt('books', 284, 276, 62),
  stroke('M500 0V140', '#8c98a8', 4) + spot(500, 192, 14, '#fff8c4'),
  inked('M444 190Q450 136 500 136T556 190Z', '#f8b0c0'),
  rug(500, 1050, 330, '#c8b8f0', '#fff'),
  spot(436, 272, 7, '#b8804c'),
);

const slipper = (x: number) =>
  inked(`M${x - 20} 22q-6-52 20-52t20 52q-20 12-40 0Z`, '#fff0f4') +
  inked(`M${x - 22} 0q0-30 22-30t22 30Z`, '#f890b4');

export default pictures({
  bedroom,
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
  衣服1: thing('t-shirt', { size: 100, tint: '#48a878' }),
  衣服2: thing('jeans', { size: 100 }),
  地上垃圾2: centred(
    84,
    64,
    `<g transform="rotate(-16)">${slab(-34, -18, 68, 36, '#e8483c', 8) + box(-34, -16, 8, 32, 3, '#dce4ec') + stroke('M-4-16l8 16l-8 16', '#a82820', 3)}</g>`,
  ),
  地上垃圾3: thing('takeout-box', { size: 84 }),
  垃圾桶: thing('wastebasket', { size: 120 }),
  垃圾桶里面的垃圾: thing('takeout-box', { size: 70 }),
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
    thingAt('file-folder', -56, -40, 50),
  ),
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
  回收站: combine(
    150,
    160,
    thingAt('wastebasket', 15, 0, 120),
    label('回收站', 75, 150, 34, '#fff'),
  ),
  闪光: thing('sparkles', { size: 90 }),
});
