import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { headIcons } from '../../../../../art/icons';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { paper } from '../../../../../art/notices';
import { facePart, moved } from '../../../../../art/people/part';
import { face } from '../../../../../art/people/still';
import { box, disc, faint, heart, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { LOOKS } from './looks';

const PIGGY = '#f8b0b8';

const piggy = [
  slab(-54, 24, 18, 24, PIGGY, 5) + slab(30, 24, 18, 24, PIGGY, 5),
  inked('M-52-24L-50-48L-30-34Z', PIGGY),
  inked('M-10-36Q-68-40-68 2Q-66 36-12 36L-22 18L-6 2L-22-14Z', PIGGY),
  inked('M14-32Q68-34 68 4Q66 38 12 38L2 20L18 4L2-12Z', PIGGY),
  slab(-82, -8, 20, 24, '#f08ca0', 8) + disc(-48, -10, 4, '#2c2428'),
  inked('M-8 50l8-12l10 12ZM58 50l10-14l12 14Z', PIGGY),
].join('');
const CASE = 'M-16-118H18V-30Q54-24 46 18Q66 110 0 114Q-66 110-46 18Q-54-24-16-30Z';
const homework = paper('#dcf0d0', '作业', '第3页');
const diagnosis = paper('#ffffff', '诊断书', '要手术');
const bill = paper('#fff4c8', '缴费单', '三万元');

/** A stove on wheels, with its door in the colour of the fire. */
const oven = (fire: string) =>
  centred(
    190,
    280,
    slab(-82, -76, 164, 184, '#5c6470', 14),
    oval(0, -76, 82, 20, '#3c3848'),
    thingAt('roasted-sweet-potato', -78, -136, 80),
    thingAt('roasted-sweet-potato', 0, -136, 80),
    slab(-68, -40, 136, 54, '#fff3da', 4),
    label('烤红薯', 0, 2, 40, '#a82820'),
    slab(-40, 30, 80, 54, fire, 8),
    spot(-56, 112, 22, '#3c3848') + spot(56, 112, 22, '#3c3848'),
  );

export default pictures({
  ...headIcons(LOOKS),
  白水面: centred(
    150,
    116,
    rod('M8-10L66-50M16-4L72-38', '#b8844c', 5),
    inked('M-66-8Q-60 52 0 52T66-8Z', '#a8c4dc'),
    oval(0, -8, 64, 18, '#f8f4e4'),
    stroke('M-44-8q10-13 20 0t20 0t20 0t20 0M-28 3q10-10 20 0t20 0t18-2', '#d8c490', 4),
  ),
  首饰盒: centred(
    130,
    116,
    slab(-56, -4, 112, 54, '#c83848', 8),
    slab(-58, -30, 116, 34, '#d84c58', 12),
    spot(0, 4, 10, '#f8d060'),
  ),
  空首饰盒: centred(
    130,
    116,
    slab(-52, -52, 104, 58, '#a82c3c', 7),
    slab(-56, 0, 112, 50, '#c83848', 7),
    '<ellipse cy="-22" rx="32" ry="17" fill="none" stroke="#f8d8a0" stroke-width="4" stroke-dasharray="7 6"/>',
  ),
  创可贴: thing('adhesive-bandage', { size: 66 }),
  止痛药: centred(
    130,
    110,
    slab(-26, -50, 52, 20, '#fff', 3),
    slab(-38, -32, 76, 82, '#f0a040', 9),
    label('止痛', 0, 20, 30, '#fff'),
  ),
  倒出的药: centred(
    130,
    110,
    slab(-58, -4, 70, 54, '#f0a040', 9),
    slab(10, 2, 16, 42, '#fff', 3),
    repeat(4, (i) => spot(34 + (i % 2) * 18, 28 + Math.floor(i / 2) * 17, 8, '#fff')),
  ),
  碎存钱罐: centred(180, 120, piggy),
  最后一毛: centred(180, 120, piggy, spot(0, 42, 15, '#e8ecf4'), label('1', 0, 51, 24, '#6c7080')),
  琴盒: centred(
    130,
    250,
    inked(CASE, '#5c4458'),
    stroke('M-40 40Q0 62 40 40', '#7c6078', 5),
    spot(0, -30, 9, '#f8d060') + spot(0, 84, 9, '#f8d060'),
  ),
  空琴盒: centred(
    130,
    250,
    inked(CASE, '#4a3c48'),
    inked('M-6-104H8V-20Q42-16 34 20Q50 98 0 102Q-50 98-34 20Q-42-16-6-20Z', '#c8485c'),
  ),
  日记: centred(
    120,
    104,
    slab(-44, -46, 88, 92, '#f07ca0', 6),
    label('日记', 0, 0, 32, '#fff'),
    stroke('M-44 18H44', '#fff', 5),
  ),
  翻开的日记: centred(
    120,
    104,
    slab(-58, -46, 116, 92, '#fff8f0', 4),
    label('还差', 0, -8, 30, '#4a2c1a'),
    label('三万', 0, 30, 34, '#d82c2c'),
  ),
  红薯炉: oven('#3c3848'),
  旺火炉: oven('#ff9c38'),
  邮筒: centred(
    130,
    190,
    slab(-52, -60, 104, 150, '#3c9468', 6),
    inked('M-58-56Q-58-90 0-90T58-56Z', '#f4f8ff'),
    slab(-32, -34, 64, 12, '#245c44', 5),
    label('邮', 0, 38, 46, '#f8e8a0'),
  ),
  钱盒: centred(
    124,
    96,
    slab(-56, -18, 112, 58, '#5c94d0', 6),
    slab(-58, -34, 116, 20, '#74a8e0', 6),
    disc(0, 12, 9, '#f8d060'),
  ),
  零钱: centred(
    124,
    96,
    slab(-52, -44, 104, 34, '#4c80b8', 5),
    repeat(6, (i) => spot(-38 + i * 15, -14 - (i % 2) * 9, 13, '#e8ecf4')),
    slab(-56, -10, 112, 50, '#5c94d0', 6),
    disc(0, 14, 9, '#f8d060'),
  ),
  冻红: facePart(
    faint(
      0.45,
      oval(-22, 36, 15, 10, '#f04444'),
      oval(44, 34, 11, 9, '#f04444'),
      disc(18, 24, 7, '#f04444'),
    ),
  ),
  作业本: homework,
  写完的作业: combine(
    homework.width,
    homework.height,
    homework.svg,
    stroke('M20 56l16 18l30-42', '#d82c2c', 7),
  ),
  诊断书: diagnosis,
  加油: combine(
    diagnosis.width,
    diagnosis.height,
    diagnosis.svg,
    heart(diagnosis.width / 2, 66, 5.6, '#f4587c'),
    label('加油', diagnosis.width / 2, 76, 32, '#fff'),
  ),
  缴费单: bill,
  交齐了: combine(
    bill.width,
    bill.height,
    bill.svg,
    moved(
      `translate(${bill.width / 2} ${bill.height - 34}) rotate(-12)`,
      slab(-46, -24, 92, 46, '#ffd8d0', 5),
      label('交齐', 0, 12, 36, '#d82c2c'),
    ),
  ),
  小提琴: thing('violin', { size: 150 }),
  全家福: combine(
    230,
    140,
    slab(3, 3, 224, 134, '#c89058', 6),
    box(14, 14, 202, 112, 0, '#cfe8f8'),
    ...(['老周', '妻子', '女儿'] as const).map((name, i) =>
      place(face({ ...LOOKS[name], mood: 'happy' }), [8, 122, 68][i] ?? 0, i < 2 ? 14 : 34, {
        width: 100,
      }),
    ),
  ),
});
