import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { at, awning, inked, lantern, rod, scatter, slab, spot } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { box, disc, faint, label, oval, repeat, stroke } from '../../../../../art/shapes';
import type { Colour } from '../../../../people/colour';

const street = backdrop(
  box(0, 0, 1000, 620, 0, '#2c3468'),
  repeat(
    7,
    (i) =>
      box(i * 150 - 10, 300 + ((i * 3) % 4) * 30, 136, 330, 0, '#3c4680') +
      repeat(6, (n) =>
        box(
          i * 150 + 10 + (n % 3) * 38,
          420 + Math.floor(n / 3) * 70,
          22,
          34,
          2,
          (i + n) % 3 ? '#f8d878' : '#2c3468',
        ),
      ),
  ),
  box(0, 620, 1000, 714, 0, '#7c7490') + faint(0.3, oval(500, 790, 420, 130, '#ffe4a0')),
  at(-20, 96, 4, awning(0, 0, 260, 30, '#e0503c')),
  stroke('M540 216V340', '#c4ccd8', 4),
  box(0, 620, 1000, 14, 0, '#585070'),
  stroke(
    repeat(4, (i) => `M0 ${668 + i * 56}H1000`) +
      repeat(11, (i) => `M${i * 100} 634L${i * 140 - 200} 890`),
    '#58507040',
    3,
  ),
  plaque('臭蛋炒饭', 500, 150, 52, '#3c7c44'),
  lantern(240, 270, 4) + lantern(760, 270, 4),
);

const grains = (count: number, width: number, colours: readonly string[]) =>
  repeat(count, (i) =>
    oval(
      (scatter(i, 1) - 0.5) * width,
      (scatter(i, 2) - 0.6) * width * 0.22,
      5,
      3,
      colours[i % colours.length] ?? '#fff',
    ),
  );

const lunchBox = (rice: Colour, spots: readonly string[]) =>
  centred(
    116,
    84,
    inked('M-44-4Q0-50 44-4Z', rice),
    `<g transform="translate(0 -12)">${grains(12, 56, spots)}</g>`,
    inked('M-54-6H54L44 36H-44Z', '#f0f4f8'),
  );

const dish = (caption: string, ...food: string[]) =>
  centred(
    116,
    100,
    oval(0, 8, 56, 22, '#8c98b0') + oval(0, 5, 54, 20, '#f8f8fc'),
    ...food,
    box(-caption.length * 13 - 4, 20, caption.length * 26 + 8, 28, 6, '#fff3da'),
    label(caption, 0, 43, 24, '#7a3420'),
  );

const RICE =
  inked('M-80 20Q0-80 80 20Q0 44-80 20Z', '#a8b458') +
  grains(30, 120, ['#f8e070', '#5c6c34', '#e89078']);

export default pictures({
  street,
  table: combine(
    1000,
    450,
    slab(-4, 4, 1008, 450, '#c89058'),
    stroke(
      repeat(5, (i) => `M0 ${80 + i * 86}H1000`),
      '#b07844',
      3,
    ),
    slab(390, 226, 220, 64, '#54505c', 12),
  ),
  wok: centred(
    380,
    190,
    rod('M140-30L182-60', '#8a5a34', 16),
    inked('M-156-24Q-130 84 0 84Q130 84 156-24Z', '#3c3848'),
    oval(0, -24, 156, 62, '#6c6878') + oval(0, -22, 144, 53, '#2c2834'),
  ),
  汤: centred(290, 110, oval(0, 0, 132, 44, '#5c7c2c')),
  米饭: centred(170, 110, RICE),
  臭蛋: centred(80, 60, oval(0, 0, 38, 26, '#b8ccb8'), spot(0, -2, 15, '#6c7c48')),
  酸笋1: centred(
    80,
    60,
    repeat(4, (i) => rod(`M${-32 + i * 14} 18l20-36`, '#e8d888', 8)),
  ),
  臭鱼: thing('fish', { size: 80, tint: '#98a8a0' }),
  肠段: centred(
    80,
    50,
    repeat(
      3,
      (i) =>
        spot(i * 24 - 24, (i % 2) * 12 - 6, 15, '#e8a098') +
        disc(i * 24 - 24, (i % 2) * 12 - 6, 6, '#a8605c'),
    ),
  ),
  fumes: centred(290, 110, faint(0.3, oval(0, 0, 142, 52, '#94b43c'))),
  friedRice: centred(170, 110, RICE),
  plate: centred(120, 80, oval(0, 20, 58, 14, '#f8f8fc'), at(0, 4, 0.6, RICE)),
  小桌: combine(
    150,
    100,
    rod('M30 20V96M120 20V96', '#8a5a34', 9),
    slab(3, 4, 144, 18, '#c89058', 6),
  ),
  bin: centred(
    110,
    100,
    inked('M-48-44H48L40 46H-40Z', '#4c9c64'),
    stroke('M-20-28V32M0-28V32M20-28V32', '#387c4c', 4),
  ),
  lid: centred(
    120,
    44,
    rod('M-14-4v-10h28v10', '#387c4c', 5),
    slab(-56, -4, 112, 18, '#5cb474', 8),
  ),
  一盒米饭关: centred(
    116,
    84,
    inked('M-54-6H54L44 36H-44Z', '#d8dcc0'),
    inked('M-54-6L-44-24H44L54-6Z', '#e8ecd4'),
    label('上月', 0, 26, 26, '#7a3420'),
  ),
  臭米饭打开: lunchBox('#c8cc84', ['#4c7c4c', '#7c8c94']),
  米饭打开_: lunchBox('#ffffff', ['#e8e8f0']),
  白菜: thing('leafy-green', { size: 110 }),
  胡萝卜丝: dish(
    '胡萝卜',
    repeat(7, (i) => rod(`M${-36 + i * 9} ${i % 2 ? 6 : -2}l${i % 2 ? 22 : 14}-24`, '#f8903c', 4)),
  ),
  臭鸭蛋: dish(
    '臭鸭蛋',
    inked('M-38-4a19 26 0 1 1 38 0a19 14 0 0 1-38 0Z', '#98b8a4') +
      inked('M2-4a19 26 0 1 1 38 0a19 14 0 0 1-38 0Z', '#7c9488'),
    stroke('M8-26l8 8l6-8l8 8', '#2c2834', 2),
  ),
  酸笋: dish(
    '酸笋',
    repeat(3, (i) => inked(`M${-40 + i * 26} 8l14-50l14 50Z`, '#d8c878')),
    stroke('M-34-6h16M-8-6h16M18-6h16', '#a89848', 2),
  ),
  鲱鱼罐头: centred(
    116,
    90,
    inked('M-50-16Q0-50 50-16V26Q0 50-50 26Z', '#f0c030'),
    inked('M-50-16Q0-50 50-16Q0 4-50-16Z', '#c4ccd8'),
    label('鲱鱼', 0, 28, 28, '#a82820'),
  ),
  榴莲: centred(
    124,
    124,
    inked(
      `${repeat(36, (i) => `${i ? 'L' : 'M'}${(Math.cos((i * Math.PI) / 18) * (i % 2 ? 46 : 58)).toFixed(1)} ${(Math.sin((i * Math.PI) / 18) * (i % 2 ? 46 : 58)).toFixed(1)}`)}Z`,
      '#9ca840',
    ),
    oval(0, 0, 24, 38, '#fff8dc') +
      oval(0, -14, 16, 18, '#f8d448') +
      oval(0, 16, 16, 16, '#f8d448'),
  ),
  猪大肠: centred(
    110,
    150,
    repeat(17, (i) =>
      spot(
        Math.sin(i * 0.39) * 34 * (i < 9 ? 1 : 1.1),
        -58 + (i < 9 ? i : 17 - i) * 12,
        14,
        i % 2 ? '#e8a098' : '#f0b4a8',
      ),
    ),
    box(-44, 44, 88, 28, 6, '#fff3da') + label('猪大肠', 0, 67, 24, '#7a3420'),
  ),
  牛瘪火锅: centred(
    124,
    84,
    inked('M-52-14Q-50 38 0 38Q50 38 52-14Z', '#b87848'),
    oval(0, -14, 54, 20, '#8a5a34') + oval(0, -14, 47, 15, '#5c7c2c'),
    disc(-14, -16, 6, '#8cac44') + disc(18, -12, 4, '#8cac44'),
    label('牛瘪', 0, 28, 24, '#fff3da'),
  ),
  臭豆腐: centred(
    100,
    84,
    slab(-42, -8, 38, 36, '#3c3840', 5),
    slab(2, -8, 38, 36, '#3c3840', 5),
    slab(-20, -38, 38, 34, '#48444c', 5),
    repeat(6, (i) =>
      oval(-30 + i * 12, i % 3 === 2 ? -26 : 2 + (i % 2) * 8, 5, 3, i % 2 ? '#e8403c' : '#6cc860'),
    ),
  ),
  鞋垫: centred(
    110,
    62,
    inked('M-50 0Q-50-20-24-16T22-24Q52-22 52 2Q50 26 18 22T-26 16Q-50 20-50 0Z', '#d8c060'),
    oval(26, 0, 16, 12, '#8c7c3c') + oval(-32, 0, 10, 8, '#8c7c3c'),
  ),
});
