import { courses } from '../../../../../art/courses';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { halo } from '../../../../../art/furniture/lights';
import { casement } from '../../../../../art/furniture/windows';
import { headIcons } from '../../../../../art/icons';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { paper } from '../../../../../art/notices';
import { moved } from '../../../../../art/people/part';
import { heart, label, repeat, stroke } from '../../../../../art/shapes';
import { LOOKS } from './looks';

const script = paper('#ffffff', '台词', '我是妈');
const board = paper('#ffe9a8', '专业演家长', '代开家长会', '代挨老师骂');
const savings = paper('#f8b8b0', '存折', '');

const bottle = (x: number, y: number, i: number) =>
  slab(x, y, 22, 76, i % 2 ? '#8cd8a8' : '#a8dcf8', 8) + slab(x + 5, y - 10, 12, 12, '#5c94d0', 2);

const plaster = (drawn: string) =>
  centred(
    150,
    90,
    slab(-68, -24, 116, 52, '#ffffff', 18),
    slab(32, -40, 36, 68, '#ffffff', 16),
    drawn || stroke('M-42-24l8 52M-14-24l8 52M14-24l8 52', '#c8c0b8', 3),
  );

/** On its little stove; the lid is so many units higher when it boils. */
const pot = (lid: number) =>
  combine(
    150,
    210,
    slab(28, 130, 94, 76, '#a86c50', 8),
    thingAt('fire', 48, 144, 54),
    inked('M34 52H116Q142 134 75 132Q8 134 34 52Z', '#5c4c48'),
    rod('M120 82l22-18', '#5c4c48', 10),
    moved(
      `translate(0 ${lid}) rotate(${lid / 2} 75 44)`,
      slab(40, 38, 70, 16, '#74625c', 7) + spot(75, 34, 7, '#74625c'),
    ),
  );

const awards = (sheet: string, ink: string) =>
  combine(
    270,
    190,
    ...[0, 1, 2, 3].map(
      (i) =>
        slab(4 + (i % 2) * 134, 4 + Math.floor(i / 2) * 94, 126, 86, sheet, 2) +
        label('第一名', 67 + (i % 2) * 134, 58 + Math.floor(i / 2) * 94, 32, ink),
    ),
  );

export default pictures({
  ...headIcons(LOOKS),
  吊牌: centred(
    130,
    90,
    stroke('M-62-36L-34-6', '#fff', 4),
    inked('M-42-4L-24-28H60V36H-24Z', '#fff4c8'),
    label('租赁', 20, 16, 34, '#c82828'),
  ),
  口袋: centred(
    100,
    104,
    inked('M-22-10L-14-46L26-38L20-6Z', '#ffffff'),
    inked('M-36-14H36V30L0 46L-36 30Z', '#b84060'),
    stroke('M-36-4H36', '#f8a0b8', 4),
  ),
  台词: script,
  小抄: combine(
    script.width,
    script.height,
    slab(3, 3, script.width - 6, script.height - 6, '#fff8d8'),
    label('儿子叫', script.width / 2, 42, 28, '#4a2c1a'),
    label('小川！', script.width / 2, 78, 30, '#d82c2c'),
  ),
  样板间: centred(
    220,
    140,
    stroke('M-80-62L0-68L80-62', '#8c5c50', 4),
    slab(-104, -54, 208, 116, '#fff4c8', 6),
    label('样板间', 0, -10, 42, '#c82828'),
    label('请勿入座', 0, 42, 42, '#4a2c1a'),
  ),
  假花: thing('bouquet', { size: 96 }),
  灯光: centred(420, 420, halo(0, 0, 205, 0.2), spot(0, 0, 20, '#fff0b0')),
  招牌: board,
  有人问价: combine(
    board.width,
    board.height,
    board.svg,
    `<ellipse cx="${board.width / 2}" cy="30" rx="${board.width / 2 - 8}" ry="24" fill="none" stroke="#d82c2c" stroke-width="6"/>`,
  ),
  零钱: centred(
    100,
    84,
    slab(-44, -30, 76, 42, '#a8d890', 3),
    spot(4, 14, 18, '#e8ecf4'),
    spot(28, 4, 18, '#e8ecf4'),
  ),
  空瓶子: centred(
    160,
    190,
    repeat(4, (i) => bottle(-52 + i * 28, -90 + (i % 2) * 12, i)),
    inked('M-60-38H60Q90 88 0 88T-60-38Z', '#d8d0b8'),
    label('废品', 0, 40, 38, '#6a5c54'),
  ),
  倒了的瓶子: centred(
    160,
    190,
    inked('M-74 20Q-80 88-10 88Q36 88 34 30Q-20 0-74 20Z', '#d8d0b8'),
    label('废品', -20, 66, 38, '#6a5c54'),
    moved('translate(40 66) rotate(80)', bottle(0, -30, 0)),
    moved('translate(58 90) rotate(96)', bottle(-6, -10, 1)),
  ),
  药包: centred(
    120,
    96,
    slab(-54, -38, 108, 76, '#e8d0a0', 9),
    stroke('M-54 0H54M0-38V38', '#c87050', 4),
    spot(0, 0, 28, '#fff3da'),
    label('药', 0, 13, 36, '#a82820'),
  ),
  墙角: combine(250, 560, courses([0, 0, 250, 560], '#745064', 34, 84)),
  奶奶的腿: plaster(''),
  签名的石膏: plaster(
    heart(-22, 4, 1.9, '#f4587c') + stroke('M8-4q8 12 16 0M8-12v1M24-12v1', '#4878c8', 4),
  ),
  药罐: pot(0),
  开锅了: pot(-22),
  奖状: awards('#dcb890', '#a86c5c'),
  擦亮的奖状: awards('#ffd04c', '#c82420'),
  退学申请: paper('#ffffff', '退学', '申请'),
  存折: savings,
  学费: combine(
    savings.width,
    savings.height,
    savings.svg,
    label('学费', savings.width / 2, 76, 28, '#2c7c4c'),
  ),
  夜窗: casement(150, 170, { look: 'night', frame: '#8c7058' }),
  晨窗: casement(150, 170, { look: 'day', frame: '#8c7058' }),
  钥匙: thing('key', { size: 84 }),
  饭盒: thing('pot-of-food', { size: 100 }),
});
