import { backdrop, room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { bookcase } from '../../../../../art/furniture/walls';
import { inked, rod, scatter, slab, spot, tree } from '../../../../../art/map';
import { paper, plaque } from '../../../../../art/notices';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import type { Colour } from '../../../../people/colour';

const chicken = (colour: Colour) =>
  centred(
    104,
    80,
    rod('M16-4l26-20M20 12l26-10', '#fff3da', 8),
    inked('M-46 10Q-46-26-4-26Q30-26 30 6Q30 32-8 32Q-46 32-46 10Z', colour),
    stroke('M-18 4q16-18 38-6', '#00000030', 3),
  );

const certificate = (x: number, y: number) =>
  slab(x, y, 88, 62, '#f6c860', 3) +
  box(x + 7, y + 7, 74, 48, 0, '#fff6dc') +
  label('奖状', x + 44, y + 42, 30, '#c8483c');

/** A close-up of a sheet: a heading and its rows. */
const sheet = (colour: Colour, heading: string, ...rows: string[]) =>
  combine(
    340,
    420,
    slab(4, 4, 332, 412, colour, 10),
    label(heading, 170, 70, 46, '#a82820'),
    ...rows.map((row, i) => label(row, 170, 140 + i * 54, 34, '#4a2c1a')),
  );

export default pictures({
  room: room(
    { wall: '#dce4ec', paper: 'stripes', floor: '#c4a888', boards: 'planks', line: 740 },
    plaque('距高考还有3650天', 500, 260, 34, '#c8483c'),
    place(bookcase(300, 3), 350, 740 - bookcase(300, 3).height),
    repeat(3, (i) => certificate(356 + i * 100, 350)),
    repeat(5, (i) =>
      slab(146 + (i % 2) * 8, 1000 - i * 26, 110, 26, i % 2 ? '#e88c6c' : '#78a8d8', 3),
    ),
    rug(540, 1090, 520, '#a8b8d0', '#fff'),
  ),
  meadow: backdrop(
    box(0, 0, 1000, 990, 0, '#a8dcf8') +
      disc(280, 310, 70, '#ffe078') +
      box(150, 420, 220, 44, 22, '#fff') +
      box(600, 600, 260, 44, 22, '#fff'),
    oval(300, 1000, 700, 200, '#a8d888') + tree(740, 940, 4) + box(0, 980, 1000, 354, 0, '#8ccc70'),
    repeat(24, (i) =>
      spot(scatter(i, 1) * 1000, 1000 + scatter(i, 2) * 320, 9, i % 2 ? '#fff0a0' : '#ffc0d0'),
    ),
  ),
  飞起的风筝: combine(
    460,
    760,
    stroke('M130 180Q200 600 456 756', '#fff', 3),
    thingAt('kite', 0, 0, 260),
  ),
  线轴: centred(50, 50, spot(0, 0, 20, '#e8584c'), disc(0, 0, 8, '#fff')),
  冰淇淋: thing('soft-ice-cream', { size: 90 }),
  烤鸡冰箱: chicken('#f8d0c4'),
  烤鸡生: chicken('#f8d0c4'),
  烤鸡熟: chicken('#d8883c'),
  烤箱: combine(
    190,
    116,
    slab(2, 2, 186, 112, '#e8584c', 10),
    box(14, 14, 130, 88, 6, '#3c3038'),
    spot(166, 34, 9, '#fff3da'),
    spot(166, 74, 9, '#fff3da'),
  ),
  烤箱门关闭: combine(
    140,
    96,
    slab(2, 2, 136, 92, '#7c8ca0', 8),
    box(14, 14, 112, 54, 4, '#b8ccdc'),
    rod('M30 82H110', '#fff3da', 6),
  ),
  烤箱门打开: combine(
    150,
    84,
    inked('M10 82L2 4H148L140 82Z', '#7c8ca0'),
    rod('M34 16H116', '#fff3da', 6),
    label('关门', 75, 62, 30, '#fff'),
  ),
  动画片: thing('teddy-bear', { size: 120 }),
  钥匙: thing('key', { size: 80 }),
  溜冰鞋: thing('roller-skate', { size: 120 }),
  锁: thing('locked', { size: 80 }),
  招生广告: paper('#ffe070', '兴趣班', '火热', '招生'),
  纸飞机: centred(
    130,
    70,
    inked('M-62 0L60-30L30 4L56 30Z', '#ffe070'),
    stroke('M-62 0L30 4', '#c8a030', 2),
  ),
  小提琴阴影: thing('violin', { size: 130 }),
  学习计划: paper('#ffffff', '计划表'),
  垃圾桶: thing('wastebasket', { size: 120 }),
  垃圾桶装满碎纸: centred(
    110,
    70,
    repeat(6, (i) => slab(-46 + i * 14, -20 + (i % 3) * 10, 24, 20, '#ffffff')),
  ),
  手提包: thing('handbag', { size: 104 }),
  门票: thing('admission-tickets', { size: 96 }),
  手机: thing('mobile-phone', { size: 84 }),
  风筝床底下: thing('kite', { size: 110 }),
  游乐园门票: combine(
    340,
    300,
    slab(4, 4, 332, 292, '#ffd0dc', 18),
    thingAt('ferris-wheel', 90, 20, 160),
    label('游乐园门票', 170, 250, 48, '#a82820'),
  ),
  手机放大: combine(
    300,
    420,
    slab(4, 4, 292, 412, '#4a5060', 30),
    box(22, 34, 256, 350, 10, '#fffaf0'),
    thingAt('mahjong-red-dragon', 90, 56, 120),
    label('王阿姨', 150, 240, 38, '#a82820'),
    label('三缺一，', 150, 296, 38, '#4a2c1a'),
    label('就等你了！', 150, 348, 38, '#4a2c1a'),
  ),
  招生广告放大: sheet(
    '#ffe070',
    '兴趣班',
    '奥数 编程 书法',
    '围棋 芭蕾 马术',
    '不感兴趣也得上',
    '',
    '连点两下，折飞机',
  ),
  sizhi: combine(
    340,
    420,
    place(sheet('#ffffff', '学习计划', '5点 起床背书', '12点 边吃边算', '23点 梦里听写'), 0, 0),
    inked('M150 290h40v50h26l-46 56l-46-56h26Z', '#ffe45c'),
  ),
  裂口: centred(
    70,
    420,
    shape(
      'M-14-206L12-140L-16-70L14 0L-14 70L12 140L-10 206H14L34 140L10 70L34 0L8-70L34-140L12-206Z',
      '#54485a',
    ),
  ),
  kechenbiao: combine(
    300,
    96,
    slab(4, 4, 292, 88, '#cfe8f8', 10),
    label('课程表 · 收起', 150, 62, 36, '#2c5c84'),
  ),
});
