import { combine, pictures, place } from '../../../../../art/drawing';
import { mobile } from '../../../../../art/furniture/mobile';
import { cutOut, icon } from '../../../../../art/icons';
import { inside, moved, round, slab, solid } from '../../../../../art/people/part';
import { face, portrait, posed } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { wearing } from '../../../../people/look';
import { bruise, COURIER, gatheredSkirt, HUSBAND, sleeves, swelling, WIFE } from './looks';

const sheet = (heading: string, colour: string) =>
  combine(
    120,
    150,
    solid(slab(4, 4, 112, 142), '#fffaec', 0) + label(heading, 60, 42, 32, colour),
    stroke(
      repeat(4, (i) => `M20 ${64 + i * 20}h${i < 3 ? 80 : 40}`),
      '#a89c94',
      4,
    ),
    disc(90, 124, 11, colour),
  );
const pledge = sheet('保证书', '#c8382e');

const half = (path: string, turn: string) => moved(turn, inside(path, pledge.svg));

const GLASS = '#b8e4f0';
const leg = (x: number) => solid(slab(x, 60, 14, 90), '#8a5a34', 0);
const tile = (x: number, y: number, sign: string, turn = 0) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    solid(slab(-15, -44, 30, 44), '#fffaec', 0, box(-15, -44, 30, 8, 0, '#3c9c6c')),
    label(sign, 0, -9, 24, '#c8382e'),
  );
const noodles =
  stroke('M186 20l26-18', '#fff', 5) +
  solid('M160 22H220L212 72H168Z', '#e8503c', 4, box(160, 38, 60, 16, 0, '#ffe08c')) +
  solid(round(190, 22, 30, 7), '#f8dc9c', 0);
const bareArmed = { ...WIFE, wears: [...WIFE.wears.filter((worn) => worn !== sleeves), bruise] };

export default pictures({
  pledge,
  tornPledge: combine(
    170,
    170,
    half('M0 0H64L50 40L70 76L48 110L62 150H0Z', 'translate(16 4) rotate(6)'),
    half('M64 0H120V150H62L48 110L70 76L50 40Z', 'translate(36 22) rotate(-10)'),
  ),
  tear: combine(
    130,
    592,
    shape(
      'M20 0L50 70L30 130L84 200L70 290L100 350L76 440L96 510L70 592H90L112 510L90 440L112 350L80 290L98 200L50 130L78 70L56 0Z',
      '#40343c',
    ),
  ),
  report: sheet('孕检单', '#e86c9c'),
  pillow: combine(
    150,
    130,
    solid('M8 8Q75 22 142 8Q130 65 142 122Q75 110 8 122Q20 65 8 8Z', '#f6c860', 10),
    repeat(5, (i) => moved(`rotate(${i * 72} 75 65)`, oval(75, 46, 11, 16, '#fff'))) +
      disc(75, 65, 10, '#f08c3c'),
  ),
  belt: combine(
    150,
    76,
    solid('M22 14L84 24l-8 7l8 6l-6 7L20 34Z', '#5c3828', 0) +
      stroke('M6 10l22 4l-4 24l-22-4Z', '#ffd05a', 6),
    solid('M70 50l8 6l-6 6l6 8L134 62L146 50L132 42Z', '#5c3828', 0) +
      repeat(3, (i) => disc(102 + i * 12, 56 - i * 2, 2.5, '#e8c8a0')),
  ),
  phone: mobile(
    '#dce6f2',
    box(-17, -20, 30, 14, 4, '#fff') + box(-17, 0, 24, 14, 4, '#fff'),
    disc(23, -35, 14, '#f0382e') + label('!', 23, -26, 24, '#fff'),
  ),
  pocket: combine(
    50,
    50,
    box(12, 2, 24, 24, 4, '#3c3850') + box(16, 6, 16, 14, 1, '#9ce0ff'),
    solid('M4 16H46V36Q25 54 4 36Z', '#9ca4b8', 3),
  ),
  table: combine(
    270,
    156,
    oval(135, 148, 130, 8, '#00000028') + leg(30) + leg(226),
    solid('M34 50H236L266 88H4Z', GLASS, 0, stroke('M70 80l26-24M96 80l16-14', '#fff', 4)),
    tile(62, 74, '输') + tile(94, 74, '光') + tile(126, 74, '了') + noodles,
  ),
  brokenTable: combine(
    270,
    130,
    moved('rotate(14 37 120) translate(-14 -28)', leg(30)) +
      moved('rotate(-14 233 120) translate(14 -28)', leg(226)),
    solid('M30 6L132 62L112 76L130 92L106 112L4 40Z', GLASS, 0) +
      solid('M240 6L146 66L160 80L142 94L164 112L266 40Z', GLASS, 0),
    repeat(4, (i) => solid(`M${76 + i * 34} ${126 - (i % 2) * 4}l12-14l10 14Z`, GLASS, 0)),
    tile(70, 44, '输', 28) + tile(204, 40, '光', -30),
  ),
  parcel: combine(
    150,
    130,
    solid('M24 8H126L142 36H8Z', '#e8bc80', 0) + solid(slab(8, 36, 134, 88), '#d8a464', 6),
    shape('M64 9H86L88 60H62Z', '#f8e4b8') +
      box(26, 68, 98, 44, 3, '#fff') +
      label('快递', 75, 102, 32, '#e8741c'),
  ),
  emptyParcel: combine(
    170,
    150,
    solid('M30 44L4 14L60 6L70 44ZM140 44L166 14L110 6L100 44Z', '#e8bc80', 0) +
      shape('M30 30H140V50H30Z', '#7c5430'),
    solid(slab(22, 48, 126, 96), '#d8a464', 6) + box(30, 66, 110, 62, 3, '#fff'),
    label('寄件人', 85, 92, 24, '#55607c') + label('老公', 85, 121, 28, '#c8382e'),
  ),
  bars: combine(
    320,
    470,
    // A hatch leaves the face free.
    [4, 64, 244, 304].map((x) => solid(slab(x, 4, 12, 460), '#4a5474', 0)).join(''),
    repeat(
      2,
      (i) =>
        solid(slab(124 + i * 60, 270, 12, 194), '#4a5474', 0) +
        solid(slab(124 + i * 60, 4, 12, 100), '#4a5474', 0),
    ),
    [2, 96, 270, 452].map((y) => solid(slab(2, y, 316, 14), '#4a5474', 0)).join(''),
    solid(round(290, 300, 16), '#f6c23c', 3),
  ),
  ankle: icon(cutOut(0, -44, 110, posed(wearing(WIFE, gatheredSkirt, swelling)))),
  wrist: icon(cutOut(-24, -136, 90, posed(bareArmed))),
  wife: icon(combine(150, 150, place(face({ ...WIFE, mood: 'dizzy' }), -13, -18))),
  courier: icon(combine(150, 150, place(face({ ...COURIER, mood: 'dizzy' }), -13, -18))),
  laogong: portrait(HUSBAND),
  waimai: portrait(COURIER),
});
