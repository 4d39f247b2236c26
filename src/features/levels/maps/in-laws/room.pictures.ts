import { room } from '../../../../../art/backdrops';
import { pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { at, inked, rod, shadow, slab } from '../../../../../art/map';
import { note, plaque } from '../../../../../art/notices';
import { portrait } from '../../../../../art/people/still';
import { box, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { HUSBAND, MOTHER, WIFE } from './cast';

const rug = oval(450, 1060, 400, 150, '#e8a880') + oval(450, 1060, 370, 130, '#f4c8a0');
const socket = slab(778, 318, 70, 70, '#fffaf0', 10) + stroke('M802 342v20M824 342v20', '#444', 6);

const nappies =
  stroke('M0 120Q500 150 1000 120', '#8c5838', 3) +
  repeat(13, (i) => {
    const colour = ['#fff', '#f8c8d8', '#b8e0f8'][i % 3] as string;
    const sag = 15 - (i - 6) ** 2 * 0.36;
    const nappy = inked('M-26 0H26V16Q10 20 10 42H-10Q-10 20-26 16Z', colour);
    return at(44 + i * 76, 122 + sag, 1, nappy, rod('M-18-5v10M18-5v10', '#f08838', 4));
  });

/** The mother has the middle of it. */
const weddingPhoto =
  slab(366, 458, 146, 112, '#e8b848', 4) +
  box(373, 465, 132, 98, 0, '#d85058') +
  place(portrait(WIFE), 370, 500, { width: 58 }) +
  place(portrait(HUSBAND), 450, 500, { width: 58, flip: true }) +
  place(portrait({ ...MOTHER, mood: 'laughing' }), 396, 470, { width: 86 }) +
  slab(404, 562, 70, 24, '#fff6d8', 4) +
  label('结婚照', 439, 581, 19, '#8f1f2c');

const notes =
  note(418, 186, -3, '家庭地位', '宝宝第一', '猫咪第四', '老公待定') +
  note(812, 186, 5, '本月电费', '三块二', '超标了！') +
  note(60, 300, -4, '月子菜谱', '早上南瓜', '中午南瓜', '晚上南瓜') +
  note(940, 300, 3, '戒酒保证', '第十八版');

const cotBack =
  repeat(5, (i) => rod(`M${744 + i * 21} 868V920`, '#fff3da', 5)) +
  rod('M724 856V930M848 856V930M724 868H848', '#e8b878', 8) +
  inked('M724 916H848L858 946H714Z', '#fff0f4');

const washboard = at(
  796,
  1236,
  1,
  shadow(0, 40, 84, 10),
  inked('M-62-40H62L78 40H-78Z', '#e8c088'),
  stroke(
    repeat(4, (i) => `M${-58 - i * 2} ${2 + i * 9}H${58 + i * 2}`),
    '#a87840',
    4,
  ),
  label('老公专座', 0, -10, 28, '#8f1f2c'),
);

const onFloor = (name: string, x: number, y: number, size: number) =>
  shadow(x, y - 4, size * 0.45, 8) + thingAt(name, x - size / 2, y - size, size);
const clutter =
  onFloor('cat', 745, 780, 92) +
  onFloor('teddy-bear', 670, 1220, 80) +
  onFloor('locomotive', 800, 1190, 66) +
  onFloor('socks', 60, 1100, 70) +
  onFloor('basket', 60, 900, 110) +
  onFloor('roll-of-paper', 940, 1100, 70);

export default pictures({
  room: room(
    { wall: '#d8ecd0', paper: 'damask', floor: '#c09468', boards: 'planks', line: 630 },
    plaque('家和万事兴', 256, 200, 38, '#8c4830'),
    socket + nappies + at(78, -84, 0.86, weddingPhoto) + notes,
    rug + cotBack + washboard + clutter,
  ),
});
