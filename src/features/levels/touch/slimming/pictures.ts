import { backdrop, room } from '../../../../../art/backdrops';
import { centred, jointed, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { casement } from '../../../../../art/furniture/windows';
import { bunting, inked, rod, scatter, shadow, slab, spot } from '../../../../../art/map';
import { solid } from '../../../../../art/people/part';
import { pimples } from '../../../../../art/people/pimples';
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

const TEAL = '#2fa898';
const dots = (columns: number, rows: number, x: number, y: number) =>
  repeat(columns * rows, (i) =>
    disc(x + (i % columns) * 34, y + Math.floor(i / columns) * 38 + (i % 2) * 12, 6, '#fff'),
  );
const slice = (x: number, y: number) => spot(x, y, 17, '#4ca04c') + disc(x, y, 13, '#dcf4c0');

/** What she wants to be slim for. */
const POSTER =
  slab(202, 136, 196, 208, '#4c2c6c', 8) +
  box(204, 138, 192, 56, 6, '#f0644c') +
  label('周六舞会', 300, 178, 38, '#fff') +
  thingAt('mirror-ball', 252, 198, 96) +
  thingAt('tropical-drink', 210, 274, 60) +
  thingAt('high-heeled-shoe', 332, 276, 56);
const COOLER =
  shadow(506, 746, 60, 10) +
  slab(456, 530, 100, 216, '#f0f4f8', 10) +
  box(472, 566, 68, 66, 6, '#b8c8d8') +
  disc(490, 584, 8, '#e8403c') +
  disc(522, 584, 8, '#4c90e0');
const TABLE =
  inked('M214 1214H786L836 1290H164Z', '#e8a860') +
  stroke('M196 1244H804M182 1268H818', '#d89850', 3) +
  slab(160, 1290, 680, 26, '#c88448', 4) +
  box(190, 1316, 40, 18, 0, '#8c5434') +
  box(770, 1316, 40, 18, 0, '#8c5434');
const sandbag = (x: number, y: number) =>
  solid(`M${x - 50} ${y - 23}h100q9 23 0 46h-100q-9-23 0-46Z`, '#4c78c8', 4) +
  stroke(`M${x - 37} ${y - 21}v42M${x + 37} ${y - 21}v42`, '#ffd860', 6);

export default pictures({
  flat: room(
    { wall: '#9cd8d4', floor: '#ecc48c', boards: 'planks', skirting: '#fff6e0', line: 730 },
    // The stripes of a gym, round the corner of her living room.
    shape('M0 560L1000 380V470L0 650Z', '#fff0c8') + shape('M0 650L1000 470V520L0 700Z', '#f88c6c'),
    place(casement(350, 300), 430, 190),
    rod('M420 180H812', '#f0644c', 10),
    POSTER,
    COOLER,
    faint(0.3, shape('M470 790H700L560 1130H250Z', '#fff6d0')),
    inked('M300 1060H690L740 1196H250Z', '#5c74c8') +
      stroke('M312 1074H678L720 1182H270Z', '#8ca4ec', 5),
    TABLE,
  ),
  脱掉的衣服和裤子2: centred(
    200,
    190,
    mirrored(
      0,
      spot(80, 50, 11, '#fcd8bc') + solid('M40-72Q78-64 94 34Q82 46 64 42L44-20Z', '#9c90c0', 4),
    ),
    solid('M-22-80H22L52-66Q76 10 66 68H-66Q-76 10-52-66Z', '#9c90c0', 8),
    slab(-66, 64, 132, 16, '#7c70a4', 6),
    inked('M-30-80Q0-62 30-80L32-70Q0-48-32-70Z', '#7c70a4'),
    label('明天', 0, -8, 38, '#fff'),
    label('再说', 0, 34, 38, '#fff'),
  ),
  面部痘痘: pimples,
  黄瓜: thing('cucumber', { size: 104 }),
  黄瓜片: centred(150, 120, slice(-14, 26), slice(50, 26), slice(18, -26)),
  地上沙袋: centred(
    124,
    92,
    shadow(0, 38, 60, 7),
    sandbag(-4, 17),
    sandbag(4, -17),
    label('沙袋', 4, -7, 30, '#fff'),
  ),
  水桶: centred(
    100,
    136,
    slab(-15, 38, 30, 28, '#6cb8f0'),
    slab(-46, -64, 92, 108, '#8cd0f8', 20),
    stroke('M-46-28H46M-46 8H46', '#58a0dc', 4),
    stroke('M-30-50V-40M-30-14V-4', '#e8f8ff', 6),
  ),
  瑜伽垫卷: centred(
    80,
    210,
    shadow(0, 98, 38, 7),
    slab(-30, -92, 60, 190, '#b070e0', 14),
    stroke('M-30-24H30M-30 50H30', '#5c4488', 8),
    spot(0, -76, 25, '#d0acf0'),
    stroke('M0-76a5 5 0 1 1 7 5a12 12 0 1 1 3-16', '#8c5cb8', 2),
  ),
  瑜伽垫: centred(440, 100, inked('M-180-44H180L212 44H-212Z', '#b070e0')),
  梳子小: centred(
    100,
    64,
    rod('M-44-12H44', '#f8c040', 12),
    stroke(
      repeat(8, (i) => `M${-8 + i * 7}-8V18`),
      '#f8c040',
      4,
    ),
  ),
  西蓝花: thing('broccoli', { size: 96 }),
  牛肉: centred(
    140,
    96,
    oval(0, 18, 68, 28, '#c8d0dc'),
    oval(0, 14, 66, 27, '#fff'),
    thingAt('cut-of-meat', -48, -50, 96),
  ),
  骨头: centred(
    140,
    96,
    oval(0, 18, 68, 28, '#c8d0dc'),
    oval(0, 14, 66, 27, '#fff'),
    thingAt('bone', -34, -26, 68),
  ),
  剪刀2: thing('scissors', { size: 84 }),
  线团: centred(
    110,
    116,
    rod('M-10 0L-38-52M6 0L38-50', '#f8f0e0', 5),
    thingAt('yarn', -48, -40, 96),
  ),
  剪掉的窗帘: centred(
    150,
    330,
    inked('M-66-160H66V156H-66Z', TEAL),
    dots(4, 8, -52, -136),
    stroke('M-34-158V154M30-158V154', '#24887c', 3),
    '<path d="M-64 10H64" stroke="#fff" stroke-width="4" stroke-dasharray="11 8"/>',
  ),
  剪掉的窗帘2: centred(
    150,
    330,
    inked('M-66-160H66V10l-22-10l-20 12l-24-12l-22 12l-22-12l-22 10Z', TEAL),
    dots(4, 4, -52, -136),
    stroke('M-34-158V0M30-158V0', '#24887c', 3),
  ),
  布料: centred(180, 110, inked('M-70-44H70L84 46H-84Z', TEAL), dots(4, 2, -54, -22)),
  小衣服: centred(
    150,
    176,
    inked('M-30-80L0-58L30-80L40-24L24-8L70 78H-70L-24-8L-40-24Z', TEAL),
    slab(-26, -16, 52, 12, '#ffd860', 4),
    dots(3, 2, -34, 24),
  ),
  /** Worn: weights round the ankle, and the dots of the curtain on the skirt that was made of it. */
  绑腿沙袋: jointed(
    40,
    slab(-17, 16, 34, 17, '#4c78c8', 6) + stroke('M-8 18v13M8 18v13', '#ffd860', 3),
  ),
  圆点: jointed(
    90,
    repeat(9, (i) =>
      disc(-27 + (i % 3) * 26 + (i > 2 && i < 6 ? 8 : 0), 18 + Math.floor(i / 3) * 21, 4.5, '#fff'),
    ),
  ),
  领结: centred(
    60,
    36,
    inked('M0 0L-26-14V14ZM0 0L26-14V14Z', '#e8403c') + spot(0, 0, 6, '#f8786c'),
  ),
  /** The evening that she did all this for. */
  舞会: backdrop(
    box(0, 0, 1000, 820, 0, '#4c2c6c'),
    shape('M500 0L120 820H340ZM500 0L660 820H880Z', '#6c4490') +
      shape('M500 0L390 820H610Z', '#8058a4'),
    repeat(40, (i) =>
      disc(
        scatter(i, 1) * 1000,
        110 + scatter(i, 2) * 620,
        4 + scatter(i, 3) * 5,
        ['#ffd860', '#f888a8', '#8ce0f0'][i % 3] ?? '',
      ),
    ),
    stroke('M500 0V170', '#c8b8dc', 5) + spot(500, 226, 58, '#c8d4ec'),
    stroke(
      'M446 206H554M442 228H558M448 250H552M500 170V282M474 174Q456 226 474 278M526 174Q544 226 526 278',
      '#8c94bc',
      3,
    ),
    repeat(4, (i) => bunting(i * 320 - 140, 330, 320, 26)),
    box(0, 820, 1000, 514, 0, '#f0a058'),
    repeat(24, (i) => {
      const [column, row] = [i % 6, Math.floor(i / 6)];
      const edge = (n: number) => 820 + n * 90 + n * n * 10;
      const x = (n: number, y: number) => 500 + (n - 6) * 90 * (0.6 + (y - 820) / 640);
      const [top, bottom] = [edge(row), edge(row + 1)];
      const left = column * 2 + (row % 2);
      return shape(
        `M${x(left, top)} ${top}H${x(left + 1, top)}L${x(left + 1, bottom)} ${bottom}H${x(left, bottom)}Z`,
        '#ffd078',
      );
    }),
    oval(500, 1150, 250, 70, '#fff0b8'),
  ),
});
