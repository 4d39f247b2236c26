import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { fluff } from '../../../../../art/fabrics';
import { at, inked, rod, slab, spot } from '../../../../../art/map';
import { chest, moved, part, round, solid } from '../../../../../art/people/part';
import { body } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { VISITOR } from './looks';

const GINGER = '#f4a850';
const SOCK = 'M-12 0H12V44L30 58Q36 76 16 74L-12 56Z';

const takeAway = (x: number, y: number, turn: number) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    solid('M-38-16H38L30 18H-30Z', '#fff6e8', 4) + slab(-42, -24, 84, 10, '#e8584c', 4),
    oval(8, 2, 12, 7, '#f0b040'),
  );

const bubbleTea = (x: number, y: number) =>
  at(
    x,
    y,
    1,
    rod('M4-24l8-26', '#f070a0', 5) + solid('M-20-26H20L15 26H-15Z', '#e0b488', 3),
    repeat(5, (i) => disc(-10 + i * 5, 12 + (i % 2) * 7, 3, '#54382c')),
  );

export default pictures({
  猫: centred(
    130,
    104,
    rod('M36 36Q66 30 52-6', GINGER, 11),
    inked('M-34 46Q-44 0 4 2T42 46Z', GINGER),
    inked('M-52-18L-52-46L-30-32H-14L8-46L8-18Q16 20-22 20T-52-18Z', GINGER),
    oval(-22, 6, 15, 10, '#fff6e8') + disc(-22, 0, 3, '#d85868'),
    disc(-36, -10, 4.5, '#2c2428') + disc(-8, -10, 4.5, '#2c2428'),
    stroke('M-22-30v9M18 8l-4 12M30 16l-6 10M-42 2l-16-2M-2 2l16-2', '#a85c20', 3),
    slab(-34, 34, 20, 13, '#fff6e8', 6) + slab(-10, 34, 20, 13, '#fff6e8', 6),
  ),
  电火锅: centred(
    180,
    130,
    slab(-62, 36, 124, 26, '#54505c', 8) + disc(40, 49, 5, '#ff5c48'),
    rod('M-70 0h-14M70 0h14', '#3c3848', 8),
    solid('M-74-16Q-72 44 0 44T74-16Z', '#d8dce8', 7) + solid(round(0, -16, 74, 26), '#f0f0f8', 0),
    oval(0, -15, 66, 20, '#f8e8b8') + inked('M0-35A66 20 0 0 0 0 5Q18-6 0-15T0-35Z', '#e03c1c'),
    spot(-40, -18, 8, '#c88860') + spot(-20, -10, 8, '#c88860') + slab(20, -16, 18, 13, '#fff', 2),
    solid(fluff(46, -26, 10, 5, 6), '#68b848', 0) +
      rod('M-30-20L-62-60M-22-22L-46-62', '#e8c088', 3),
  ),
  插排: centred(
    150,
    84,
    stroke(
      repeat(5, (i) => `M${-50 + i * 25} 0q${(i - 2) * 10}-30 ${(i - 2) * 12}-38`),
      '#3c3848',
      4,
    ),
    slab(-68, 4, 136, 32, '#ffffff', 8),
    repeat(5, (i) => slab(-59 + i * 25, -6, 18, 22, '#54505c', 4)),
  ),
  火星: centred(60, 64, inked('M8-30L-20 6H-2L-8 30L22-8H4Z', '#ffe040')),
  臭袜子: centred(
    110,
    110,
    rod('M0-52V-42L-42-28H42L0-42', '#e8e4f0', 3),
    repeat(2, (i) =>
      at(
        -30 + i * 46,
        -28,
        1,
        solid(SOCK, '#d0c878', 4, box(-14, 6, 28, 7, 0, '#d8584c'), disc(22, 68, 13, '#7c7440')),
      ),
    ),
  ),
  蜡烛: centred(
    70,
    110,
    solid(round(0, 44, 32, 9), '#f8f8fc', 0) + solid('M-12-14H12V44H-12Z', '#e8483c', 4),
    stroke('M-7-12V6M3-12V-2', '#ff9c88', 5),
    inked('M0-52Q22-22 0-16Q-22-22 0-52Z', '#ffc838') + oval(0, -26, 4, 7, '#fff8d8'),
  ),
  替身: centred(
    220,
    104,
    solid('M-56-34H64a40 40 0 0 1 0 80H-56a40 40 0 0 1 0-80Z', '#5ca858', 7),
    stroke('M0-18H70M6 6H86M0 28H70', '#9cd48c', 5) + rod('M104 4l4-12', '#8c6c3c', 4),
    solid('M-104 34Q-116-48-56-48Q-20-48-16-20Q-50-14-70-26Q-88 0-84 40Z', '#7c4c34', 4),
    stroke('M-68 2q7 7 14 0M-42 2q7 7 14 0M-56 22q8 8 16 0', '#1c3020', 3.5),
  ),
  被子: centred(
    300,
    130,
    solid('M-136 40Q-148-42-90-42Q-60-42-56-10V40Z', '#7c4c34', 4),
    solid(
      'M-98 60Q-112-52-50-50Q0-58 50-42Q134-40 144 60Z',
      '#8fc4f0',
      7,
      shape('M-110 60V-60H-54Q-84-10-72 60Z', '#f0f8ff'),
      repeat(8, (i) => disc(-36 + i * 22, i % 2 ? 32 : -12, 9, '#ffe08c')),
    ),
  ),
  抽屉面: centred(
    220,
    76,
    slab(-107, -35, 214, 70, '#dca468', 4) + rod('M-26 20H26', '#8c6040', 7),
    slab(-58, -28, 116, 34, '#fff6e8') + label('复习资料', 0, -2, 25, '#34487c'),
  ),
  麻将: centred(
    190,
    70,
    ...[...'中發中發'].map((sign, i) =>
      at(
        -69 + i * 46,
        0,
        1,
        slab(-22, -32, 44, 60, '#48a868', 6) + slab(-22, -24, 44, 56, '#fffaf0', 6),
        label(sign, 0, 16, 32, i % 2 ? '#2c8c48' : '#d82c2c'),
      ),
    ),
  ),
  柜门板: combine(
    184,
    334,
    slab(2, 2, 180, 330, '#8cc0b0', 3) + stroke('M92 4V330', '#4c7c70', 3),
    stroke(
      repeat(8, (i) => `M${22 + (i % 2) * 90} ${22 + Math.floor(i / 2) * 13}h50`),
      '#4c7c70',
      4,
    ),
    rod('M78 150v40M106 150v40', '#e8e4f0', 5),
    // A pigtail is caught between the doors.
    solid('M92 24Q140 14 150 76Q104 70 92 38Z', '#3c3038', 0) + spot(98, 31, 8, '#f2688c'),
  ),
  外校同学: combine(150, 310, place(body(VISITOR), -40, 0, { width: 230 })),
  垃圾: combine(
    200,
    124,
    bubbleTea(24, 92) + takeAway(84, 100, 0) + takeAway(154, 100, 6),
    takeAway(110, 62, -8) + takeAway(100, 30, 10) + bubbleTea(172, 54),
  ),
  吊篮: centred(
    120,
    170,
    rod('M0-84V-30M-46 34L0-30L46 34', '#f0dcb0', 3) + bubbleTea(24, 20),
    at(-16, 22, 0.8, takeAway(0, 0, -8)),
    solid(
      'M-54 32H54L42 80H-42Z',
      '#d89c54',
      5,
      stroke('M-54 48H54M-54 64H54M-24 32V80M0 32V80M24 32V80', '#a87038', 3),
    ),
  ),
  袖章: part(50, slab(-21, 8, 42, 24, '#e03c34', 3), label('查', 0, 28, 20, '#ffe9a0')),
  检讨: chest(
    stroke('M-14-98L-26-70M18-98L34-70', '#8c6040', 2),
    slab(-34, -72, 76, 46, '#fffaf0', 3) + label('检讨', 4, -38, 30, '#d82c2c'),
  ),
  饭桌: combine(
    330,
    200,
    rod('M50 60L280 196M280 60L50 196', '#8c94a8', 10),
    solid('M30 4H300L326 56H4Z', '#f0c890', 0) + slab(4, 56, 322, 16, '#dca468', 3),
    slab(105, 66, 120, 52, '#fffaf0') + label('没收', 165, 106, 38, '#d82c2c'),
  ),
  扫把: centred(
    96,
    210,
    rod('M0-98V26', '#b8844c', 8),
    inked('M-12 18H12Q34 46 44 100Q0 106-44 100Q-34 46-12 18Z', '#ecc868'),
    stroke(
      repeat(5, (i) => `M${(i - 2) * 7} 48L${(i - 2) * 15} 100`),
      '#b8903c',
      2.5,
    ),
    rod('M-20 40H20', '#d8584c', 6),
  ),
  通报: centred(
    400,
    170,
    slab(-194, -78, 388, 156, '#fff6ec', 10),
    label('通报批评', 0, 30, 84, '#d82c2c'),
    spot(0, -70, 10, '#e8403c'),
  ),
});
