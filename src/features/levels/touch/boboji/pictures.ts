import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { casement } from '../../../../../art/furniture/windows';
import { hen } from '../../../../../art/hen';
import { inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';

const WOOD = '#b8804c';
const STRANDS = repeat(6, (i) =>
  rod(
    `M${-15 + i * 6}-24q${(i - 2.5) * 9} 20 ${(i - 2.5) * 5} 34t${(i - 2.5) * 3} 22`,
    '#f4c8d0',
    6,
  ),
);

const flat = room(
  { wall: '#fbe8c8', paper: 'stripes', floor: '#d8a878', boards: 'planks', line: 700 },
  place(casement(190, 170), 405, 190),
  rod('M384 180H616', WOOD, 9),
  slab(396, 504, 230, 14, WOOD),
  plaque('厕所', 296, 310, 28, '#5c94b0'),
  spot(584, 432, 5, WOOD),
  rug(490, 1110, 520, '#4c8c94', '#d8f0ec'),
);

export default pictures({
  flat,
  窗帘: centred(
    210,
    200,
    inked('M-100-94H100V88q-25 14-50 0q-25 14-50 0q-25 14-50 0q-25 14-50 0Z', '#f4d070'),
    stroke(
      repeat(9, (i) => `M${-80 + i * 20}-90V84M-96 ${-74 + i * 19}H96`),
      '#e0b44c',
      2,
    ),
  ),
  西蓝花: combine(90, 130, thingAt('broccoli', 2, 0, 88), inked('M20 84H70l-7 42H27Z', '#d8744c')),
  油漆桶: centred(
    90,
    96,
    stroke('M-34-20Q0-70 34-20', '#6c7480', 4),
    slab(-36, -24, 72, 66, '#c4ccd8', 6),
    oval(0, -24, 36, 10, '#e02c1c'),
    stroke('M-22-20v20M14-18v12', '#e02c1c', 9),
    label('红漆', 0, 32, 26, '#a82820'),
  ),
  衣架: combine(
    90,
    250,
    shadow(45, 242, 40, 6),
    rod('M45 240V8M45 240l-28 4M45 240l28 4M45 50L16 26M45 50L74 26', WOOD, 8),
  ),
  围巾: centred(
    70,
    140,
    inked(
      'M-10-64Q-30-30-20 0T-28 62H-4Q4 30-2 0T6-40Q14-10 8 14T12 52H32Q34 20 28 0T12-64Z',
      '#3c8c54',
    ),
  ),
  地毯: centred(
    200,
    80,
    inked('M-80-32H80L96 32H-96Z', '#8c8488'),
    repeat(33, (i) =>
      disc(
        -72 + (i % 11) * 14.4 + (Math.floor(i / 11) % 2) * 5,
        -18 + Math.floor(i / 11) * 18,
        4,
        '#b8b0b0',
      ),
    ),
  ),
  马桶: combine(
    150,
    330,
    box(0, 0, 150, 330, 0, '#c4e0e4'),
    stroke(
      repeat(8, (i) => `M0 ${i * 40 + 10}H150`) + repeat(3, (i) => `M${36 + i * 40} 0V290`),
      '#a8c8d0',
      2,
    ),
    box(0, 290, 150, 40, 0, '#8cacb8') + stroke('M95 0V30', '#a82820', 3),
    slab(8, 180, 60, 66, '#fff', 8),
    inked('M6 256H72Q72 286 54 292L58 316H20L24 292Q6 286 6 256Z', '#f4f8fc'),
    slab(2, 246, 74, 13, '#dce8f0', 6),
  ),
  挂钩: centred(90, 60, stroke('M0-28V-4L-38 18H38L0-4', '#dce4ec', 4)),
  灯笼: thing('red-paper-lantern', { size: 96 }),
  拖把: centred(
    80,
    220,
    rod('M0-104V60', WOOD, 8),
    `<g transform="translate(0 76)">${STRANDS}</g>`,
  ),
  秃拖把: centred(80, 220, rod('M0-104V60', WOOD, 8), slab(-18, 50, 36, 12, '#f4c8d0', 4)),
  鱿鱼: centred(84, 80, STRANDS, slab(-18, -32, 36, 12, '#e8a0b0', 5)),
  皮衣: thing('coat', { size: 170, tint: '#b8743c' }),
  雨伞: centred(
    80,
    150,
    shadow(0, 70, 22, 4) + rod('M0 68V-56q0-14 12-14t12 12', '#fff3da', 6),
    inked('M-22-34q11 8 22 0q11 8 22 0L3 58H-3Z', '#e8403c'),
    disc(-8, -16, 5, '#fff') + disc(7, 0, 4, '#fff') + disc(-2, 22, 4, '#fff'),
  ),
  蘑菇伞: centred(
    130,
    140,
    shadow(0, 64, 30, 5) + rod('M0-10V48q0 12 10 12t10-10', '#fff3da', 13),
    inked('M-60 0Q-56-62 0-62T60 0q-15-10-30 0q-15-10-30 0q-15-10-30 0q-15-10-30 0Z', '#e8403c'),
    disc(-32, -24, 10, '#fff') + disc(2, -42, 11, '#fff') + disc(32, -22, 9, '#fff'),
  ),
  秋葵: centred(
    110,
    64,
    inked('M-40-12Q10-26 52 14Q6 18-40 14Z', '#64b848'),
    stroke('M-36 0Q10-8 44 10', '#3c8c34', 2),
    slab(-52, -8, 16, 18, '#3c8c34', 4),
  ),
  猪: thing('pig', { size: 90 }),
  母鸡: hen,
  鸡蛋: thing('egg', { size: 64 }),
  篮球: thing('basketball', { size: 80 }),
  烤鸡: centred(
    100,
    80,
    rod('M16-4l24-20M20 12l26-10', '#fff3da', 8),
    inked('M-44 10Q-44-26-4-26Q30-26 30 6Q30 32-8 32Q-44 32-44 10Z', '#d8883c'),
    inked('M-16 4q16-18 38-6q-6 24-38 6Z', '#b8682c'),
  ),
  微波炉: combine(
    150,
    96,
    slab(2, 2, 146, 92, '#e8ecf0', 8),
    slab(12, 14, 100, 68, '#4a5060', 6),
    spot(130, 28, 8, '#8c98a8'),
    spot(130, 58, 8, '#f0883c'),
  ),
  剪刀: thing('scissors', { size: 72 }),
  钵: combine(
    260,
    130,
    shadow(130, 122, 90, 8),
    inked('M6 26Q10 110 84 122H176Q250 110 254 26Z', '#f4f8fc'),
    oval(130, 24, 124, 22, '#3c64a8') + oval(130, 24, 116, 17, '#dce8f0'),
    label('钵钵鸡', 130, 94, 40, '#3c64a8'),
  ),
  红油: centred(
    236,
    40,
    oval(0, 0, 116, 17, '#e03c1c'),
    repeat(14, (i) => oval(-96 + i * 15, (i % 3) * 7 - 7, 3, 2, '#fff0c4')),
  ),
  签子: combine(8, 40, box(1, 0, 6, 40, 0, '#fff0c4')),
  招牌: combine(
    460,
    170,
    stroke('M140 4L100 60M320 4L360 60', '#a82820', 5),
    plaque('开张！一元一串', 230, 56, 56, '#c82c30'),
  ),
});
