import { backdrop, room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { chandelier, halo } from '../../../../../art/furniture/lights';
import { painting } from '../../../../../art/furniture/walls';
import { casement } from '../../../../../art/furniture/windows';
import { headIcons } from '../../../../../art/icons';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { paper } from '../../../../../art/notices';
import { box, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { LOOKS } from './looks';

export default pictures({
  ...headIcons(LOOKS),
  客厅: room(
    {
      wall: '#f4ecdc',
      paper: 'stripes',
      floor: '#d8d0c4',
      boards: 'checks',
      wainscot: '#e4d0a8',
      line: 660,
    },
    place(chandelier(40, true), 380, 100),
    place(painting(130, 160), 210, 250) + place(painting(130, 160), 660, 250),
    rug(500, 1020, 560, '#b85868', '#f8d890'),
  ),
  巷口: backdrop(
    box(0, 0, 1000, 700, 0, '#584878') + spot(400, 250, 46, '#ffd8a0'),
    slab(-4, 300, 250, 404, '#80647c') + slab(500, 330, 504, 374, '#94686c'),
    stroke(
      repeat(9, (i) => `M500 ${370 + i * 38}H1000`),
      '#80565c',
      3,
    ),
    box(246, 520, 254, 180, 0, '#40385c'),
    box(0, 700, 1000, 634, 0, '#74708c') + oval(520, 1040, 340, 130, '#a09898'),
    rod('M780 720V300h-50', '#3c3850', 11) +
      halo(720, 320, 150, 0.28) +
      spot(720, 316, 20, '#fff0b0'),
  ),
  小屋: room(
    { wall: '#b8a890', paper: 'bricks', floor: '#887868', boards: 'planks', line: 740 },
    halo(340, 330, 240) + stroke('M340 100V290', '#4a3c40', 3) + spot(340, 308, 20, '#fff0b0'),
    place(casement(130, 130, { look: 'night', frame: '#8c7058' }), 640, 120),
    rug(560, 1040, 400, '#a8946c', '#c8b488'),
  ),
  吊牌: centred(
    110,
    80,
    stroke('M-54-30L-28-6', '#fff', 3),
    inked('M-34-4L-20-24H50V30H-20Z', '#fff4c8'),
    label('租赁', 16, 13, 26, '#a82820'),
  ),
  口袋: centred(
    76,
    84,
    inked('M-18-8L-12-38L22-30L16-4Z', '#ffffff'),
    inked('M-28-10H28V24L0 36L-28 24Z', '#b84060'),
  ),
  台词: paper('#ffffff', '台词', '我是妈'),
  样板间: paper('#fff4c8', '样板间', '请勿入座'),
  招牌: paper('#e8d0a0', '专业演家长', '代开家长会', '代挨老师骂'),
  零钱: centred(
    84,
    70,
    slab(-36, -24, 62, 34, '#a8c890', 3),
    spot(4, 12, 15, '#d8dce4'),
    spot(24, 4, 15, '#d8dce4'),
  ),
  空瓶子: centred(
    150,
    180,
    repeat(4, (i) =>
      slab(-48 + i * 26, -84 + (i % 2) * 12, 20, 70, i % 2 ? '#8cd8a8' : '#a8dcf8', 7),
    ),
    inked('M-56-36H56Q84 84 0 84T-56-36Z', '#d8d0b8'),
    label('废品', 0, 38, 34, '#6a5c54'),
  ),
  药包: centred(
    96,
    76,
    slab(-42, -30, 84, 60, '#e8d0a0', 8),
    spot(0, 0, 22, '#fff3da'),
    label('药', 0, 10, 28, '#a82820'),
  ),
  奶奶的腿: centred(
    130,
    76,
    slab(-58, -20, 100, 44, '#ffffff', 16),
    slab(26, -34, 32, 58, '#ffffff', 14),
    stroke('M-36-20l8 44M-12-20l8 44M12-20l8 44', '#c8c0b8', 3),
  ),
  药罐: combine(
    130,
    170,
    slab(24, 100, 82, 66, '#a86c50', 8),
    thingAt('fire', 42, 114, 46),
    inked('M30 30H100Q124 100 65 102Q6 100 30 30Z', '#5c4c48'),
    rod('M104 56l20-16', '#5c4c48', 9),
    slab(36, 18, 58, 14, '#74625c', 6),
  ),
  奖状: combine(
    270,
    190,
    ...[0, 1, 2, 3].map(
      (i) =>
        slab(4 + (i % 2) * 134, 4 + Math.floor(i / 2) * 94, 126, 86, '#f8c860', 2) +
        label('第一名', 67 + (i % 2) * 134, 58 + Math.floor(i / 2) * 94, 30, '#a82820'),
    ),
  ),
  退学申请: paper('#ffffff', '退学', '申请'),
  存折: paper('#f8b8b0', '存折'),
  钥匙: thing('key', { size: 84 }),
  饭盒: thing('pot-of-food', { size: 100 }),
});
