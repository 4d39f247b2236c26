import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { cutOut } from '../../../../../art/icons';
import { moved, round, slab, solid } from '../../../../../art/people/part';
import { actor, item } from '../../../../../art/people/photo';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { wearing } from '../../../../people/look';
import { veil } from '../../../../people/wardrobe/accessories';
import { dress, suit } from '../../../../people/wardrobe/basics';
import { CAPTOR, HUSBAND, MOTHER, WIFE } from './looks';

const STEEL = '#aab8c4';

const paper = (title: string, words: string, colour: string) =>
  centred(
    124,
    112,
    solid(slab(-58, -52, 116, 104), '#fffdf4', 3),
    label(title, 0, -16, 27, '#3a2c34') + label(words, 0, 20, 26, colour),
    stroke('M-40 38H20', '#b8b0a8', 3) + disc(38, 38, 9, '#e2404c'),
  );

const couple = combine(
  190,
  140,
  box(0, 0, 190, 140, 0, '#ffd8e0'),
  actor(wearing(WIFE, dress('#fff'), veil()), 'laughing', 60, { y: 190, scale: 0.5 }),
  actor(wearing(HUSBAND, suit('#3c4058')), 'laughing', 132, { y: 190, scale: 0.5, left: true }),
);

const spikes = (count: number) =>
  repeat(count, (i) => solid(`M${i * 62 + 4} 70h54l-27 84Z`, '#dce6ec', 8)) +
  solid(
    slab(0, 20, count * 62, 54),
    '#f4c030',
    0,
    repeat(count, (i) => shape(`M${i * 62} 74l30-54h30l-30 54Z`, '#34303c')),
  );

const links = repeat(13, (i) => {
  const [x, y] = [(i - 6) * 26, 22 - (i - 6) ** 2 * 1.3];
  const link = round(0, 0, 17, i % 2 ? 4 : 10);
  return moved(
    `translate(${x} ${y}) rotate(${(6 - i) * 6})`,
    stroke(link, '#2c3438', 10),
    stroke(link, STEEL, 6),
  );
});
const padlock = item('locked', 0, 22, 72);

const broadcast = (light: string, ...svg: string[]) =>
  combine(232, 128, box(0, 0, 232, 128, 0, light), ...svg);
const hand = (name: string) =>
  centred(
    120,
    120,
    disc(0, 0, 58, '#fff3da'),
    disc(0, 0, 53, '#7a3c8c'),
    item(`${name}-light-skin-tone`, 0, 0, 88),
  );

export default pictures({
  photo: combine(
    214,
    164,
    `<svg x="12" y="12" width="190" height="140">${couple.svg}</svg>`,
    stroke(slab(8, 8, 198, 148), '#d8a040', 13),
    stroke('M112 14l-14 34l20 26l-18 30l12 46M118 74l40-14M100 104l-34 18', '#4a3c48', 4),
  ),
  lipstick: thing('kiss-mark', { size: 46 }),
  kiss: thing('kiss-mark'),
  cake: thing('birthday-cake', { size: 110 }),
  wine: combine(
    120,
    120,
    item('bottle-with-popping-cork', 50, 62, 110, 40),
    item('wine-glass', 94, 88, 62),
  ),
  savings: combine(120, 100, item('money-bag', 50, 52, 96), item('yen-banknote', 90, 78, 56, -14)),
  divorce: paper('离婚协议', '待签字', '#3f6ac0'),
  policy: paper('意外保险', '500万', '#e2404c'),
  policyBack: paper('受益人', '我老公', '#e2404c'),
  cushion: centred(
    150,
    110,
    solid('M-50 20l-18 26l70 4l10-20Z', '#fffdf4', 0),
    solid(
      'M-62-40Q0-54 62-40Q74 0 64 36Q0 46-62 32Q-72 0-62-40Z',
      '#f4c04c',
      8,
      disc(0, -2, 7, '#c88c2c'),
    ),
  ),
  straw: centred(
    190,
    110,
    solid('M30 10l58 4l-8 36l-60-6Z', '#fffdf4', 0),
    solid('M-88 40Q-60-50 0-44T70 36Q0 52-88 40Z', '#d8b45c', 8),
    repeat(9, (i) => stroke(`M${i * 9 - 42} ${(i % 3) * 14 - 34}l${i * 6 - 30} 40`, '#a8843c', 3)),
  ),
  gift: combine(130, 110, item('wrapped-gift', 50, 58, 96), item('lipstick', 104, 70, 72, 14)),
  chain: centred(360, 124, links, padlock),
  padlock: cutOut(0, 16, 130, links + padlock),
  trap: combine(
    1054,
    560,
    repeat(3, (i) => box(253 + i * 260, 0, 28, 430, 0, '#2c383c')),
    moved('translate(0 400)', spikes(17)),
  ),
  spikes: cutOut(93, 86, 170, spikes(3)),
  door: combine(
    170,
    350,
    solid(slab(4, 4, 162, 344), '#7c8c9c', 8),
    repeat(12, (i) => disc(20 + (i % 2) * 130, 26 + Math.floor(i / 2) * 60, 5, '#4c5868')),
    box(36, 30, 98, 46, 6, '#2c9c5c') + label('出口', 85, 65, 32, '#fff'),
    stroke(`${round(85, 210, 30)}M55 210h60M85 180v60`, '#c8483c', 8),
  ),
  doorIcon: cutOut(
    0,
    0,
    130,
    solid(slab(-44, -62, 88, 124), '#7c8c9c') +
      label('出口', 0, -22, 30, '#fff') +
      stroke(`${round(0, 22, 20)}M-20 22h40M0 2v40`, '#c8483c', 6),
  ),
  captor: broadcast('#a82c3c', actor(CAPTOR, 'sly', 112, { y: 208, scale: 0.62 })),
  mother: broadcast(
    '#ffe8a8',
    actor(MOTHER, 'laughing', 56, { y: 208, scale: 0.6 }),
    label('和好啦', 168, 54, 34, '#e2404c') + label('妈放心了', 168, 98, 28, '#6a4030'),
  ),
  spotlight: centred(600, 300, faint(0.9, oval(0, 0, 296, 140, '#8c6c64'))),
  scissors: hand('victory-hand'),
  paper: hand('raised-hand'),
  rock: hand('raised-fist'),
});
