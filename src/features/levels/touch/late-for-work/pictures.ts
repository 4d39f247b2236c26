import { room } from '../../../../../art/backdrops';
import { centred, pictures } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { bush, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { head, moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { GRANNY, HELPER } from './cast';

const STEEL = '#c4ccd8';
const DARK = '#2c2c3c';

const duct =
  slab(220, 122, 790, 84, STEEL, 10) +
  box(224, 186, 780, 18, 0, '#a8b2c4') +
  repeat(5, (i) => slab(390 + i * 130, 116, 14, 96, '#dce2ec', 3)) +
  slab(240, 130, 120, 68, DARK, 6);

const doorway =
  slab(596, 416, 220, 404, '#5c6c8c', 4) +
  box(610, 430, 192, 390, 0, '#fff0c4') +
  box(610, 720, 192, 100, 0, '#e8c890') +
  thingAt('desktop-computer', 716, 590, 76) +
  slab(700, 662, 102, 70, '#cf9459') +
  faint(0.5, box(610, 430, 44, 390, 0, '#9cd4f0'));

const entrance = room(
  { wall: '#a8d0dc', paper: 'tiles', floor: '#d0c4b4', boards: 'checks', line: 820 },
  duct,
  plaque('准时有限公司', 690, 232, 30, '#34508c'),
  slab(590, 300, 204, 98, '#fff', 8) + label('迟到一分钟', 692, 342, 32, '#a83c3c'),
  label('扣钱一百块', 692, 380, 32, '#a83c3c'),
  doorway,
  shape('M596 822H816L850 880H570Z', '#c8484c'),
  rod('M262 400V380H206V206', '#6c7488', 5),
  bush(900, 840, 5) + bush(60, 840, 5),
  oval(340, 1050, 92, 42, '#8c8478') + oval(340, 1052, 80, 34, DARK),
  shadow(330, 1290, 130, 20) + slab(214, 1226, 232, 66, '#d8503c', 8),
  label('维修工具', 330, 1278, 28, '#fff'),
);

const clock = centred(
  230,
  230,
  spot(0, 0, 110, '#d8503c') + disc(0, 0, 94, '#fffaf0'),
  repeat(12, (i) => {
    const turn = ((i + 1) * Math.PI) / 6;
    return label(`${i + 1}`, 74 * Math.sin(turn), 10 - 74 * Math.cos(turn), 27, DARK);
  }),
);

const television = (...shown: string[]) =>
  centred(340, 230, slab(-166, -110, 332, 220, '#3c3c50', 14), ...shown);

const fuseBox = (...inside: string[]) =>
  centred(150, 110, slab(-44, -50, 88, 100, STEEL, 6), ...inside);

const plasters = (x: number, y: number) =>
  [-32, 32]
    .map((turn) =>
      moved(`translate(${x} ${y}) rotate(${turn})`, slab(-24, -7, 48, 14, '#fff4e0', 5)),
    )
    .join('');

const openBox = (wires: string, repair = '') =>
  fuseBox(
    box(-36, -42, 72, 84, 3, DARK) + inked('M44-50L70-40V40L44 50Z', '#dce2ec'),
    ['#f0483c', '#ffd04a', '#4ab0f0']
      .map((colour, i) => stroke(`M${i * 22 - 22}-38${wires}`, colour, 7))
      .join(''),
    repair,
  );

const SACK =
  'M-84 110Q-100 0-72-70L-84-104L-48-88Q0-100 48-88L84-104L72-70Q100 0 84 110Q0 126-84 110Z';
const sack =
  inked(SACK, '#c8a068') + spot(0, 10, 44, '#e8d0a0') + label('米', 0, 30, 56, '#a8402c');

export default pictures({
  entrance,
  grille: centred(
    130,
    80,
    slab(-62, -36, 124, 72, '#e8ecf4', 6),
    repeat(5, (i) => box(-50, -27 + i * 12, 100, 6, 3, '#5c6478')),
  ),
  bulge: centred(
    170,
    140,
    inked(
      'M-80-42Q-50-44-34-58Q0-76 34-58Q50-44 80-42V42Q50 44 34 58Q0 76-34 58Q-50 44-80 42Z',
      STEEL,
    ),
    label('咚咚咚', 0, 12, 34, '#5c6478'),
  ),
  mound: centred(
    140,
    70,
    inked('M-66 26Q-30-34 0-28Q34-34 66 26Z', '#b8a890'),
    stroke('M-4-26l-10 18l14 10l-8 20M-14-8l-22 12M0 2l28 6', '#5c5044', 3),
  ),
  clock,
  hourHand: centred(20, 110, stroke('M0 0V-44', DARK, 12)),
  minuteHand: centred(20, 140, stroke('M0 0V-62', '#d8503c', 8), disc(0, 0, 9, DARK)),
  television: television(
    box(-152, -96, 304, 192, 6, '#5c84c4'),
    label('早间新闻', 0, 22, 62, '#fff'),
  ),
  news: television(
    box(-152, -96, 304, 192, 6, '#c4e8f8') + box(-152, 10, 304, 46, 0, '#787c8c'),
    repeat(6, (i) => box(-140 + i * 50, 18, 28, 30, 0, '#fff')),
    moved('translate(-50 66) scale(.46)', posed(GRANNY)),
    moved('translate(36 66) scale(.46)', posed(HELPER)),
    box(-152, 52, 304, 44, 0, '#d8383c') + label('女白领扶老人过马路', 0, 86, 31, '#fff'),
  ),
  boxShut: fuseBox(
    inked('M0-34L32 24H-32Z', '#ffd04a'),
    shape('M4-16L-10 6H-1L-4 20L10-2H1Z', DARK),
  ),
  boxOpen: openBox('q12 20 0 38t0 38'),
  boxCut: openBox('q8 10 4 22m-8 30q-4 12 4 24'),
  boxMended: openBox('q12 20 0 38t0 38', plasters(3, 0)),
  lightSwitch: centred(
    66,
    70,
    slab(-26, -30, 52, 60, '#fff', 6),
    slab(-11, -17, 22, 34, '#f0e0b0', 4),
  ),
  manhole: centred(
    170,
    80,
    oval(0, 3, 83, 36, '#4c4c58') + oval(0, -2, 83, 35, '#80808c') + oval(0, -2, 68, 27, '#6c6c78'),
    label('下水道', 0, 8, 30, '#d4d4dc'),
  ),
  courierBox: centred(
    170,
    136,
    shadow(0, 53, 80, 14) + slab(-70, -53, 140, 106, '#58b868', 8),
    label('外卖', 0, 19, 42, '#fff'),
  ),
  lid: centred(
    156,
    70,
    slab(-74, -8, 148, 30, '#84d490', 8),
    rod('M-24-8v-14h48v14', '#3c7848', 6),
  ),
  hammer: thing('hammer', { size: 120 }),
  scissors: thing('scissors', { size: 96 }),
  chicken: centred(
    104,
    124,
    thingAt('poultry-leg', -48, -60, 64) + thingAt('poultry-leg', -12, -58, 62),
    inked('M-46-14H46L36 58H-36Z', '#fff4dc') + label('隔夜', 0, 16, 28, '#d8503c'),
    label('炸鸡', 0, 47, 28, '#d8503c'),
  ),
  sack: centred(110, 130, moved('scale(.52)', sack)),
  sackOn: centred(200, 250, sack),
  plaster: head(plasters(8, -44)),
  pocket: centred(
    70,
    76,
    moved('rotate(12)', slab(-18, -32, 34, 40, GOLD, 4)),
    inked('M-26-8H26V16Q0 40-26 16Z', '#8490c0'),
  ),
  card: centred(
    130,
    86,
    slab(-62, -40, 124, 80, GOLD, 10),
    label('洗浴中心', 0, -6, 27, '#7c3c14') + label('VIP', 0, 28, 32, '#c8302c'),
  ),
  award: centred(
    600,
    440,
    slab(-296, -216, 592, 432, GOLD, 14) + box(-282, -202, 564, 404, 8, '#c8383c'),
    label('本月全勤奖', 0, -148, 48, '#ffe890'),
  ),
});
