import { room } from '../../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { icon } from '../../../../../art/icons';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { endingBanner, note, paper, plaque } from '../../../../../art/notices';
import { face } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { BAREHEADED } from './cast';

const INK = '#4a2c1a';

const window =
  slab(130, 230, 290, 230, '#f4f4f0', 6) +
  box(142, 242, 266, 206, 0, '#4c4c84') +
  box(142, 350, 266, 60, 0, '#d8889c') +
  disc(360, 290, 24, '#fff3c8') +
  box(142, 400, 266, 48, 0, '#3c5450');

const keys = (x: number) =>
  slab(x, 6, 72, 52, '#e8ecf4', 6) +
  repeat(9, (i) => box(x + 9 + (i % 3) * 19, 13 + Math.floor(i / 3) * 13, 16, 10, 2, '#8c98a8'));

export default pictures({
  room: room(
    { wall: '#d4dce0', floor: '#8c98a8', wainscot: '#a8b8c4', line: 720 },
    window,
    plaque('公司是我家', 700, 210, 40, '#c8483c'),
    note(480, 500, -5, '自愿加班', '严禁自愿', '不加班') + note(60, 520, 4, '本月之星', '咖啡机'),
    thingAt('wilted-flower', 890, 600, 90) + slab(900, 680, 70, 70, '#c8784c', 8),
    repeat(6, (i) => slab(30 + (i % 2) * 6, 1180 - i * 24, 110, 24, '#fffaf0', 2)),
    thingAt('steaming-bowl', 730, 1150, 84) + thingAt('wastebasket', 810, 1130, 110),
  ),
  MuDi: combine(
    220,
    130,
    thingAt('headstone', 0, 46, 84),
    thingAt('headstone', 136, 54, 76),
    thingAt('ghost', 66, 0, 84),
  ),
  ShiZhong: centred(
    120,
    120,
    spot(0, 0, 55, '#5a5560'),
    disc(0, 0, 47, '#fffaf0'),
    stroke('M0-38V26', INK, 5) + disc(0, 0, 6, '#e8403c'),
    repeat(12, (i) => disc(41 * Math.cos(i * 0.5236), 41 * Math.sin(i * 0.5236), 2.5, INK)),
  ),
  HuiYiShiJian: combine(
    220,
    150,
    slab(3, 3, 214, 144, '#a8b4c4', 6),
    box(12, 12, 196, 126, 0, '#fff'),
    label('今日会议', 110, 54, 36, '#a82820'),
    label('9点—18点', 110, 110, 36, '#2c5c84'),
  ),
  XiangQinJiao: combine(
    130,
    150,
    slab(3, 3, 124, 144, '#ffd0dc', 4),
    thingAt('broken-heart', 33, 10, 64),
    label('相亲角', 65, 106, 34, '#a82820'),
    label('无人问', 65, 138, 28, INK),
  ),
  BingXiangDaBing: centred(
    120,
    150,
    repeat(7, (i) => inked(`M-54 ${56 - i * 17}a54 15 0 1 0 108 0a54 15 0 1 0-108 0Z`, '#f0c878')),
    repeat(5, (i) => oval(-30 + i * 15, -48 + (i % 2) * 5, 5, 2.5, '#b8783c')),
    label('饼', 0, 30, 50, '#a82820'),
  ),
  PoSuiDeJianPan: centred(
    180,
    90,
    `<g transform="rotate(-12) translate(-80 -34)">${keys(0)}</g>`,
    `<g transform="rotate(14) translate(8 -34)">${keys(0)}</g>`,
    slab(-8, -40, 14, 12, '#8c98a8', 2),
  ),
  GongZiTiao: paper('#fffaf0', '工资条', '3000'),
  YeBuGuiKa: centred(
    120,
    80,
    slab(-56, -34, 112, 68, '#5c3884', 8),
    label('夜不归', 0, 0, 32, '#ffa8e0'),
    label('VIP', 0, 28, 24, '#ffe070'),
  ),
  CheYaoShi: centred(
    110,
    84,
    rod('M14 0H50M40 0v12', '#f0c040', 7),
    slab(-50, -30, 68, 60, '#f4f4f0', 16),
    thingAt('racing-car', -44, -38, 56),
  ),
  DiZhongHai: icon(face(BAREHEADED)),
  cap: thing('billed-cap', { size: 130 }),
  banner: endingBanner('准点下班！'),
});
