import { pantiles } from '../../../../../art/courses';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { fluff } from '../../../../../art/fabrics';
import { GOLD } from '../../../../../art/furniture/gold';
import { halo } from '../../../../../art/furniture/lights';
import { headIcons } from '../../../../../art/icons';
import { at, inked, rod, slab, spot } from '../../../../../art/map';
import { moved, round, solid } from '../../../../../art/people/part';
import { face } from '../../../../../art/people/still';
import {
  box,
  disc,
  faint,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';
import { LOOKS } from './looks';

const SKIN = '#ffdcc4';

/** Chopsticks upright in the rice are for the dead. */
const riceBowl = (x: number, y: number, isOffering: boolean) =>
  at(
    x,
    y,
    1,
    rod(isOffering ? 'M-5-20L-8-66M5-20L8-66' : 'M-36 32L34 28M-36 38L34 35', '#d8483c', 3),
    solid(fluff(0, -10, 24, 12, 9), '#ffffff', 3),
    solid(
      'M-34-8H34Q32 18 14 22v5h-28v-5Q-32 18-34-8Z',
      '#e4f0f8',
      4,
      stroke('M-34 2H34', '#4c74c8', 4),
    ),
  );

const dumpling = (x: number, y: number) =>
  at(
    x,
    y,
    1,
    solid('M-26 8Q-22-22 0-22T26 8Q0 18-26 8Z', '#fff4dc', 4),
    stroke('M-12-17l3 9M0-21v10M12-17l-3 9', '#d0b088', 2),
  );

export default pictures({
  ...headIcons(LOOKS),
  门扇: combine(
    214,
    510,
    slab(2, 2, 210, 506, '#8c3434') + slab(24, 26, 166, 170, '#90d8c8'),
    // Somebody stands behind the paper.
    faint(0.55, disc(116, 116, 42, '#1c4454'), shape('M56 196Q60 152 116 152T176 196Z', '#1c4454')),
    stroke(
      repeat(3, (i) => `M${65 + i * 42} 26v170M24 ${68 + i * 43}h166`),
      '#6c2828',
      5,
    ),
    repeat(12, (i) => spot(42 + (i % 4) * 43, 370 + Math.floor(i / 4) * 48, 8, GOLD)),
    spot(172, 262, 22, GOLD) + rod(round(172, 292, 22), '#f9de90', 5),
  ),
  柜门板: centred(
    146,
    198,
    mirrored(0, slab(-70, -96, 70, 192, '#a8443c', 2) + stroke('M-58-82h46V82h-46Z', '#d89858', 2)),
    spot(0, 0, 20, GOLD) + stroke('M0-20V20M-8 2v14M8 2v14', '#8c5c24', 3),
  ),
  鬼火: centred(
    90,
    110,
    faint(0.2, disc(0, 14, 40, '#8cf8e0')),
    shape('M6-48Q0-24 18-6Q34 34 0 38Q-32 34-20 0Q-12 4-10-8Q-14-30 6-48Z', '#68e0d0'),
    oval(0, 18, 11, 15, '#e8fff8'),
  ),
  云: centred(
    200,
    80,
    solid(fluff(0, 0, 78, 20, 11), { fill: '#f0fcff', shade: '#c4e4f0', line: '#98c4d8' }, 5),
  ),
  天灯: centred(
    170,
    170,
    halo(0, 0, 84, 0.22),
    solid('M-26 50Q-60-50 0-54Q60-50 26 50Z', '#ff9c58', 6) + oval(0, 48, 24, 7, '#fff0b0'),
    label('安', 0, 12, 42, '#a82820'),
  ),
  回家: centred(
    300,
    130,
    slab(-140, -56, 280, 112, '#e8403c', 4),
    label('回家', 0, 34, 92, '#2c2428'),
  ),
  红渍: centred(
    260,
    200,
    repeat(7, (i) =>
      disc(Math.cos(i * 0.9) * 80, Math.sin(i * 0.9) * 56, 14 + (i % 3) * 8, '#3c2c44'),
    ),
    oval(0, 0, 70, 52, '#3c2c44'),
  ),
  zhong: centred(
    120,
    230,
    solid('M-46 110V-70L0-112L46-70V110Z', '#8c5438', 5) + box(-28, 10, 56, 86, 6, '#2c1c24'),
    rod('M0 10L8 66', GOLD, 3) +
      spot(9, 72, 14, GOLD) +
      spot(0, -42, 42, GOLD) +
      spot(0, -42, 35, '#fff6e0'),
    repeat(12, (i) => disc(Math.sin(i * 0.524) * 29, Math.cos(i * 0.524) * 29 - 42, 2, '#54382c')),
    stroke('M0-62V-42L-7-68', '#2c2428', 4),
  ),
  黄历: combine(
    112,
    156,
    slab(4, 8, 104, 144, '#fff3da', 3) + slab(4, 4, 104, 40, '#c8382e', 3),
    label('七月', 56, 34, 26, '#fff3da') + label('十五', 56, 98, 46, '#a82820'),
    label('宜归家', 56, 136, 25, '#2c6c48'),
  ),
  合影: combine(
    230,
    190,
    slab(6, 26, 218, 160, '#28242c', 4) + box(18, 38, 194, 136, 0, '#c8d0dc'),
    place(face(LOOKS.哥哥), 4, 42, { width: 128 }),
    place(face(LOOKS.嫂子), 98, 42, { width: 128 }),
    mirrored(115, inked('M115 18Q60 46 14 40V96L4 104V24Q60 30 115 8Z', '#f0f0f8')),
    solid(fluff(115, 22, 14, 12, 7), '#ffffff', 3),
  ),
  三副碗筷: combine(
    230,
    140,
    riceBowl(115, 70, true),
    riceBowl(192, 84, true),
    riceBowl(42, 98, false),
  ),
  湿脚印: combine(
    220,
    120,
    repeat(4, (i) =>
      moved(
        `translate(${190 - i * 50} ${(i % 2 ? 54 : 92) - i * 7}) rotate(12)`,
        oval(0, 0, 18, 12, '#90e0f0') + oval(16, 1, 12, 8, '#90e0f0'),
        repeat(4, (toe) => disc(-25 + Math.abs(toe - 1.5) * 2, toe * 8 - 12, 4, '#90e0f0')),
      ),
    ),
  ),
  字条: combine(
    140,
    116,
    solid('M6 8L134 4L130 96L112 112L8 108Z', '#fff3c4', 3) + spot(70, 10, 6, GOLD),
    label('妹：门上', 70, 48, 27, '#4a2c1a') + label('写回家', 70, 90, 34, '#a82820'),
  ),
  maobi: centred(
    70,
    130,
    rod('M0-58V20', '#d8b070', 11),
    inked('M-9 18H9Q14 44 0 62Q-14 44-9 18Z', '#2c2428'),
  ),
  狗血: centred(
    96,
    110,
    inked('M-24-44H24L20-32Q54 0 30 50H-30Q-54 0-20-32Z', '#54485c'),
    slab(-26, -12, 52, 50, '#fff3da'),
    label('狗血', 0, 22, 24, '#a82820'),
  ),
  擀面杖: centred(110, 70, rod('M-48 0H48', '#c89058', 9), rod('M-30 0H30', '#e8c088', 22)),
  shou: centred(
    340,
    230,
    inked(
      'M-50 84Q-84 56-92 8L-132-52Q-134-80-108-72L-66-22L-76-88Q-62-114-42-92L-24-34L-18-98Q2-118 16-96L20-32L44-86Q66-98 72-74L60 6L106-20Q136-20 124 6L50 84Z',
      SKIN,
    ),
    stroke('M-62 14Q-20 0 30 10M34 26Q8 40 10 68', '#e8b498', 4),
    slab(-66, 78, 132, 50, '#f0a058', 12),
  ),
  饺子: combine(
    190,
    110,
    solid(round(95, 74, 90, 30), '#ffffff', 4) + stroke(round(95, 74, 78, 23), '#4c74c8', 3),
    dumpling(70, 48) + dumpling(120, 48) + dumpling(46, 70) + dumpling(144, 70) + dumpling(95, 76),
  ),
  补好的屋顶: combine(
    190,
    130,
    pantiles('M6 6H140V36H164V96H184V124H26V94H6Z', 0, 130, '#f08858'),
    stroke('M160 4v24M148 16h24', '#fffaf0', 4),
  ),
  存折: centred(
    130,
    96,
    moved(
      'rotate(8)',
      slab(-44, -42, 84, 40, '#f8b0b8') + slab(-56, -26, 112, 62, '#c8302c', 5),
      label('存折', 0, 17, 34, '#ffe08c'),
    ),
  ),
  抓痕: centred(
    520,
    700,
    repeat(3, (i) =>
      shape(
        `M${-120 + i * 150}-330Q${-150 + i * 130} 0 ${-250 + i * 150} 330Q${-110 + i * 130} 10 ${-120 + i * 150}-330Z`,
        '#f8f0ff',
      ),
    ),
  ),
});
