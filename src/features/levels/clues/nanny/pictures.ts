import { backdrop, room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { painting } from '../../../../../art/furniture/walls';
import { casement } from '../../../../../art/furniture/windows';
import { headIcons } from '../../../../../art/icons';
import { at, inked, rod, slab, spot } from '../../../../../art/map';
import { paper } from '../../../../../art/notices';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { LOOKS } from './looks';

const FUR = '#f08838';
const tail =
  inked('M-56 30Q-10 44 26 10Q62-24 44-56Q-14-48-22-6Q-30 16-56 30Z', FUR) +
  shape('M44-56Q56-32 42-10L30-26L16-24L14-44Z', '#fff');
const foxHead =
  inked('M-84-20L-92-112L-26-62H26L92-112L84-20L108 22Q50 76 0 78Q-50 76-108 22Z', FUR) +
  shape('M-76-46L-80-92L-44-62ZM76-46L80-92L44-62Z', '#6c3838') +
  shape('M-104 22Q-40 4 0 52Q40 4 104 22Q50 74 0 76Q-50 74-104 22Z', '#fff6e8') +
  stroke('M-62-4Q-42-22-24 2M62-4Q42-22 24 2M-62-4l-10-8M62-4l10-8', '#3c2428', 6) +
  oval(-62, 30, 14, 8, '#f8b0a8') +
  oval(62, 30, 14, 8, '#f8b0a8') +
  oval(0, 46, 11, 8, '#3c2428') +
  stroke('M-18 58Q-8 68 0 56Q8 68 18 58', '#3c2428', 3);
const mirror = (radius: number, ...inside: string[]) =>
  centred(
    radius * 2 + 8,
    radius * 2 + 8,
    spot(0, 0, radius, GOLD),
    disc(0, 0, radius * 0.78, '#d4ecf8'),
    ...inside,
  );

export default pictures({
  ...headIcons(LOOKS),
  玄关: room(
    { wall: '#e8e0cc', paper: 'stripes', floor: '#c8a880', boards: 'planks', line: 720 },
    place(painting(170, 130), 240, 280),
  ),
  餐厅: room(
    { wall: '#f4c8a0', floor: '#b88c68', boards: 'checks', wainscot: '#d89c70', line: 720 },
    place(casement(170, 190, { look: 'night' }), 220, 280),
    repeat(
      3,
      (i) =>
        stroke(`M${640 + i * 60} 240v50`, '#6a4a38', 3) +
        thingAt('poultry-leg', 600 + i * 60, 284, 84),
    ),
  ),
  天桥: backdrop(
    box(0, 0, 1000, 800, 0, '#303868') + disc(320, 330, 48, '#f8f0c0'),
    repeat(
      8,
      (i) =>
        box(i * 130 - 10, 400 + ((i * 5) % 4) * 40, 116, 420, 0, '#444c84') +
        box(i * 130 + 20, 560, 20, 30, 0, '#f8d878'),
    ),
    rod('M0 660H1000', '#8c98b8', 12) +
      stroke(
        repeat(21, (i) => `M${i * 50} 666V800`),
        '#8c98b8',
        6,
      ),
    box(0, 790, 1000, 544, 0, '#8c8ca8'),
    rod('M560 900V360', '#8a5a34', 8) +
      slab(470, 370, 80, 230, '#fff3da') +
      [...'捉妖打折'].map((word, i) => label(word, 510, 422 + i * 52, 46, '#a82820')).join(''),
  ),
  卧室: room(
    { wall: '#74648c', paper: 'stripes', floor: '#6c5870', boards: 'planks', line: 740 },
    rug(500, 1040, 540, '#a8487c', '#f0c890'),
  ),
  炸毛的猫: thing('weary-cat', { size: 110 }),
  尾巴: centred(130, 124, tail),
  简历: paper('#ffffff', '简历', '五百岁'),
  皮箱: centred(
    150,
    170,
    rod('M-22-54V-76H22V-54', '#54382c', 7),
    slab(-68, -56, 136, 134, '#a8583c', 14),
  ),
  爪印: thing('paw-prints', { size: 110, tint: '#6c4830' }),
  全鸡宴: combine(
    170,
    110,
    oval(85, 88, 82, 20, '#f8f8fc'),
    thingAt('poultry-leg', 4, 20, 76),
    thingAt('poultry-leg', 86, 20, 76),
    thingAt('poultry-leg', 44, 0, 86),
  ),
  紫色的汤: centred(
    96,
    70,
    inked('M-42-12Q-38 30 0 30T42-12Z', '#f4f8fc'),
    oval(0, -12, 42, 12, '#a050e0'),
  ),
  鸡毛: thing('feather', { size: 66, tint: '#f8d048' }),
  照妖镜: mirror(46, stroke('M-14 4l18-20M-6 16l24-26', '#fff', 5)),
  符纸: centred(
    62,
    100,
    slab(-22, -46, 44, 92, '#f8d848'),
    stroke('M-10-32h20l-20 16h20l-10 12v36m-10-20h20', '#c8202c', 4),
  ),
  镜中的脸: mirror(96, at(0, 10, 0.56, foxHead)),
  鸡骨头: combine(
    150,
    130,
    ...[
      [0, 60],
      [70, 60],
      [36, 50],
      [16, 16],
      [56, 4],
    ].map(([x = 0, y = 0]) => thingAt('bone', x, y, 72)),
  ),
  迷魂香: centred(
    100,
    120,
    rod('M0 10V-54', '#a050e0', 5),
    inked('M-40 8H40Q40 54 0 54T-40 8Z', '#c89c4c'),
    label('迷', 0, 42, 28, '#4a2c1a'),
  ),
  账本: paper('#a8c0e8', '账本', '第100家'),
  狐妖: centred(
    340,
    420,
    oval(0, 196, 84, 12, '#2a1c3030'),
    at(84, 100, 1.35, tail),
    slab(-46, 160, 36, 36, '#6c3838', 14) + slab(10, 160, 36, 36, '#6c3838', 14),
    inked('M-36-10H36L76 170H-76Z', '#a858a8') + inked('M-26 30H26L46 150H-46Z', '#ffffff'),
    rod('M-34 24Q-70 70-98 40', FUR, 22) + rod('M34 24Q70 60 40 84', FUR, 22),
    thingAt('poultry-leg', -166, -34, 90),
    at(0, -76, 1, foxHead),
  ),
});
