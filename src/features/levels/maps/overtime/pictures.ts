import { room } from '../../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { icon } from '../../../../../art/icons';
import { at, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { endingBanner, note, paper, plaque } from '../../../../../art/notices';
import { face, posed } from '../../../../../art/people/still';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { BAREHEADED, DOZER, NIGHT_OWL } from './cast';

const INK = '#4a2c1a';

const window =
  slab(130, 230, 290, 230, '#f4f4f0', 6) +
  box(142, 242, 266, 206, 0, '#4c4c84') +
  box(142, 350, 266, 60, 0, '#d8889c') +
  disc(360, 290, 24, '#fff3c8') +
  box(142, 400, 266, 48, 0, '#3c5450');

const keys = (x: number) =>
  slab(x, 6, 80, 52, '#4a5060', 6) +
  repeat(15, (i) => box(x + 6 + (i % 5) * 14, 12 + Math.floor(i / 5) * 11, 12, 9, 2, '#f4f4f0')) +
  box(x + 14, 46, 52, 7, 2, '#f4f4f0');

/** Neon tubes, and more cameras than staff. */
const ceiling =
  box(0, 0, 1000, 150, 0, '#8894a8') +
  repeat(4, (i) => {
    const x = 20 + i * 260;
    return (
      faint(0.2, shape(`M${x} 160h180l40 300h-260Z`, '#fffbe0')) +
      slab(x, 142, 180, 18, '#fffbe8', 8)
    );
  }) +
  repeat(3, (i) =>
    at(
      240 + i * 260,
      150,
      1,
      rod('M0 0v22', '#5a5560', 5),
      inked('M-24 12l52 14l-7 24l-52-14Z', '#f4f4f0') + spot(24, 38, 9, '#343844'),
      disc(-16, 24, 4, '#e8403c'),
    ),
  );

const monitor = (x: number, y: number, words: string) =>
  rod(`M${x + 50} ${y + 66}v18m-22 0h44`, '#5a5560', 6) +
  slab(x, y, 100, 68, '#343844', 6) +
  box(x + 6, y + 6, 88, 56, 2, '#3868c8') +
  label(words, x + 50, y + 42, 20, '#fff');

const cup = (x: number, y: number) =>
  inked(`M${x} ${y}h30l-4 36h-22Z`, '#fffaf0') + box(x + 3, y + 12, 24, 12, 0, '#a8744c');

/** The back row: one colleague is on a coffee drip, the other has moved in. */
const colleagues =
  at(440, 770, 0.68, posed(NIGHT_OWL)) +
  rod('M352 730V520h26', '#c8d0dc', 4) +
  slab(358, 524, 44, 54, '#a8744c', 10) +
  label('咖啡', 380, 558, 19, '#fff') +
  stroke('M380 578q-16 110 36 130', '#a8744c', 3) +
  at(170, 840, 0.68, posed(DOZER)) +
  thingAt('zzz', 214, 626, 48) +
  slab(20, 750, 540, 110, '#7c9cb0', 4) +
  slab(12, 738, 556, 18, '#e8e4dc', 4) +
  stroke('M290 758v100', '#5c7c90', 4) +
  monitor(236, 654, '第99版') +
  monitor(480, 654, '再改改') +
  note(70, 776, -4, '本月之星', '咖啡机') +
  note(190, 780, 4, '工位已满', '床位招租') +
  note(480, 776, -5, '自愿加班', '严禁自愿', '不加班');

const litter =
  repeat(7, (i) => slab(20 + (i % 2) * 6, 1180 - i * 24, 90, 24, '#fffaf0', 2)) +
  stroke('M520 1150q-60 40-20 60t120-6t110 16', '#343844', 4) +
  slab(730, 1206, 90, 24, '#f4f4f0', 5) +
  repeat(4, (i) => box(740 + i * 19, 1212, 12, 12, 2, '#5a5560')) +
  slab(96, 890, 150, 56, '#68a878', 26) +
  slab(102, 896, 48, 44, '#fffaf0', 16) +
  label('睡袋', 196, 926, 22, '#fff') +
  thingAt('wilted-flower', 890, 600, 90) +
  slab(900, 680, 70, 70, '#c8784c', 8) +
  thingAt('wastebasket', 870, 1070, 110);

export default pictures({
  room: room(
    { wall: '#b8c4d4', floor: '#788498', boards: 'checks', wainscot: '#94a4b8', line: 720 },
    ceiling,
    window,
    plaque('公司是我家', 700, 216, 40, '#c8483c'),
    slab(456, 400, 96, 110, '#fffaf0') +
      stroke('M468 494l22-20l16 8l34-44', '#e8403c', 4) +
      label('老板身价', 504, 424, 19, INK),
    note(640, 480, 4, '距离放假', '364天'),
    colleagues,
    litter,
  ),
  desk: combine(
    420,
    330,
    shadow(210, 316, 206, 12),
    slab(14, 176, 392, 142, '#b89c78', 4) + box(16, 178, 388, 14, 0, '#98805c'),
    inked('M26 112H394L416 164H4Z', '#e8d8b8') + slab(4, 164, 412, 14, '#d0bc98', 4),
    ...[3, 2, 1].map((cups, row) =>
      repeat(cups, (i) => cup(296 + row * 17 + i * 34, 112 - row * 36)),
    ),
    thingAt('steaming-bowl', 226, 86, 68),
    note(76, 216, -5, '今日待办', '还剩87项') + note(176, 226, 5, '生发水', '记得买'),
  ),
  briefcase: combine(
    150,
    110,
    shadow(75, 102, 72, 7),
    slab(8, 14, 134, 88, '#8c5838', 10) + slab(8, 14, 134, 36, '#a8744c', 10),
    slab(64, 40, 22, 20, '#f0c040', 4),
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
    130,
    76,
    shadow(0, 28, 56, 7),
    inked('M20-7H62l-4 14h-8l-4-5l-6 5H20Z', '#d8dce4'),
    `<circle cx="-50" r="11" fill="none" stroke="#f0c040" stroke-width="4"/>`,
    slab(-44, -25, 72, 50, '#343844', 20),
    thingAt('racing-car', -34, -36, 52),
  ),
  DiZhongHai: icon(face(BAREHEADED)),
  cap: centred(
    150,
    80,
    inked('M-34 22Q-36-34 16-34T66 26Z', '#4c78c8'),
    inked('M-34 14Q-66 14-72 32Q-20 36 20 24Z', '#3c60a8'),
    stroke('M16-32Q-2-10 0 18', '#3c60a8', 3),
  ),
  banner: endingBanner('准点下班！'),
});
