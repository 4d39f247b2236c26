import { centred, combine, drawingOf, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { cutOut, icon } from '../../../../../art/icons';
import { couplet } from '../../../../../art/notices';
import { moved, round, slab, solid } from '../../../../../art/people/part';
import { actor, item } from '../../../../../art/people/photo';
import { face } from '../../../../../art/people/still';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { DIRECTOR, REPORTER } from './looks';
import worn from './worn.pictures';

const GLOW = '#9cf04c';
const STEEL = '#8c9cac';
const PAPER = '#fff6e0';
const INK = '#54434a';
const RED = '#d0382f';
const ANTIDOTE = '#3cb0ff';

const eye = (x: number, y: number) => disc(x, y, 10, '#fff3c8') + disc(x + 1, y + 1, 5, RED);
const strip = (turn: number, x: number, words: string) =>
  moved(
    `translate(${x} 0) rotate(${turn})`,
    solid(slab(-44, -21, 88, 42), '#ffe45c', 0),
    label(words, 0, 11, 30, RED),
  );
const footprint = (x: number, y: number) =>
  oval(x, y, 15, 24, GLOW) + repeat(3, (i) => disc(x - 14 + i * 14, y - 30 - (i % 2) * 5, 6, GLOW));
/** A worn piece, cut out around a point of it. */
const detail = (name: keyof typeof worn, x: number, y: number, side: number) => {
  const { width, svg } = drawingOf(worn[name]);
  return cutOut(width / 2 + x, width / 2 + y, side, svg);
};

export default pictures({
  phone: combine(
    500,
    760,
    box(0, 0, 500, 760, 50, '#14141c') + box(16, 16, 468, 728, 38, '#e4ecf0'),
    box(190, 30, 120, 18, 9, '#14141c') + label('匿名短信', 250, 116, 40, INK),
    item('bust-in-silhouette', 250, 200, 110) + box(40, 280, 420, 270, 24, '#fff'),
  ),
  乌鸦: combine(
    140,
    130,
    stroke('M60 104V128M80 104V128', '#e8a03c', 5),
    solid('M4 96L40 64Q46 8 88 8Q122 12 116 56Q112 110 60 110Z', '#54506c', 6),
    solid('M108 50L138 62L106 70Z', '#e8a03c', 0) + eye(74, 46) + eye(100, 42) + eye(85, 24),
  ),
  封条: centred(200, 110, strip(24, -50, '禁止') + strip(-30, 50, '入内')),
  脚印: combine(
    150,
    210,
    footprint(40, 182) + footprint(106, 132) + footprint(60, 90) + footprint(116, 46),
  ),

  intercom: thing('loudspeaker', { size: 90 }),
  backpack: thing('backpack', { size: 140 }),
  牛肉: thing('cut-of-meat', { size: 104 }),
  砖: combine(
    120,
    76,
    solid('M4 28L30 6H116V48L92 72H4Z', '#b8503c', 0),
    solid('M4 28L30 6H116L92 28Z', '#e88464', 0),
    solid(slab(4, 28, 88, 44), '#d4684c', 4),
  ),
  打火机: combine(
    70,
    110,
    item('fire', 36, 22, 44),
    solid(slab(14, 56, 44, 50), RED, 5),
    solid(slab(14, 40, 44, 18), STEEL, 2),
  ),
  手电筒: thing('flashlight', { size: 100 }),
  鞋子道具: thing('running-shoe', { size: 100 }),
  符咒: combine(70, 130, couplet('急急令', 35, 4, 31, '#ffe45c', RED)),

  实验日期: combine(
    150,
    130,
    solid(slab(4, 4, 142, 122), PAPER, 3, box(0, 0, 150, 48, 0, RED)),
    label('实验日期', 75, 36, 29, '#fff'),
    label('昨天', 75, 104, 46, INK),
  ),
  培养罐: combine(
    170,
    300,
    solid(slab(14, 26, 142, 220), '#8ce08c', 8),
    item('leafy-green', 85, 140, 130, -30) + eye(68, 124) + eye(102, 124),
    shape('M62 146H108Q85 184 62 146Z', '#5c2830') +
      shape('M66 146l6 13l6-13l7 13l7-13l6 13l6-13Z', '#fff'),
    faint(0.5, box(132, 40, 10, 190, 5, '#fff'), disc(40, 70, 7, '#fff'), disc(54, 50, 4, '#fff')),
    solid(slab(4, 4, 162, 30), STEEL) + solid(slab(4, 240, 162, 56), STEEL),
  ),
  监控: combine(
    160,
    124,
    solid(slab(4, 4, 152, 116), '#3c4050', 3),
    box(14, 14, 132, 96, 4, '#a8c8c0'),
    actor(REPORTER, 'worried', 80, { y: 108, scale: 0.26 }),
    disc(30, 30, 8, RED),
  ),
  实验记录: thing('clipboard', { size: 100, turn: -8 }),
  绿色药桶: combine(
    140,
    180,
    solid('M8 24H132V164Q70 186 8 164Z', '#e0b838', 9) + solid(round(70, 24, 62, 18), GLOW, 0),
    shape('M20 34h40v26q-7 10-13 0V48q-6-6-12 0q-8 8-15 0Z', GLOW),
    box(30, 76, 80, 74, 6, PAPER) +
      label('员工', 70, 108, 28, RED) +
      label('饮料', 70, 140, 28, RED),
  ),
  解药配方: combine(
    110,
    150,
    moved(
      'rotate(8 55 50)',
      solid(slab(18, 8, 74, 90), PAPER, 2),
      label('解药', 55, 42, 28, '#1c78d0'),
      disc(55, 62, 11, ANTIDOTE),
    ),
    solid('M8 76H102L92 146H18Z', STEEL, 6, stroke('M34 84V140M55 84V140M76 84V140', '#64788c', 4)),
  ),
  openDoor: combine(
    144,
    326,
    box(0, 0, 144, 326, 0, '#1c2830'),
    solid('M144 0L108 20V310L144 326Z', '#64788c', 0),
  ),
  syringe: centred(
    190,
    80,
    stroke('M50 0H92', '#e8f0f8', 4) + stroke('M-84 0H-50M-86-18V18', '#e8f0f8', 9),
    solid(slab(-56, -22, 110, 44), '#f0f8ff', 0, box(-36, -22, 90, 44, 0, ANTIDOTE)),
    stroke(
      repeat(4, (i) => `M${-20 + i * 18} -20v14`),
      '#fff',
      3,
    ),
  ),

  绿色汁液: detail('slime', 3, -82, 64),
  红眼睛: icon(face(DIRECTOR)),
  绿爪子: detail('claw', 4, 24, 70),
  尾巴: detail('tail', -62, 22, 124),
  大门钥匙: thing('key'),
});
