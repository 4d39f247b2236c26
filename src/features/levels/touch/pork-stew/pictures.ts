import { room } from '../../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const BRICK = '#c86c4c';
const ROCK = 'M-55 24L-58-4L-40-22L-30-37L4-41L20-30L42-26L58 4L50 28L22 36L-24 34Z';
/** Its upper face, which lies in the light. */
const ROCK_TOP = 'M-38-20L-28-33L4-37L18-26L38-22L14-9L-14-13Z';

const jar = (x: number, y: number) =>
  inked(`M${x - 14} ${y}q-18-30 2-42h24q20 12 2 42Z`, '#9c6444') +
  slab(x - 15, y - 48, 30, 9, '#e8403c', 4);

const kitchen = room(
  { wall: '#f0dcb4', paper: 'bricks', floor: '#b89468', line: 600 },
  plaque('东北铁锅炖', 560, 174, 48, '#b8302c'),
  slab(456, 290, 180, 170, '#8a5a34') + box(468, 302, 156, 146, 0, '#fff6e0'),
  stroke('M520 302V448M572 302V448M468 375H624', '#8a5a34', 5) +
    spot(546, 375, 40, '#e8403c') +
    label('福', 546, 393, 48, '#ffe9a0'),
  stroke('M200 172Q280 212 390 172', '#8a5a34', 4),
  repeat(4, (i) =>
    thingAt(i % 2 ? 'hot-pepper' : 'ear-of-corn', 204 + i * 42, 178 + (i % 3 ? 10 : 0), 56),
  ),
  slab(456, 520, 190, 14, '#8a5a34') + repeat(3, (i) => jar(492 + i * 58, 520)),
  shadow(690, 620, 44, 7) + rod('M694 590L744 290', '#a8784c', 14),
  repeat(6, (i) => rod(`M${684 + i * 4} 574l${(i - 2.8) * 11} 42`, '#e8e4dc', 7)),
  oval(500, 1130, 420, 150, '#a88458'),
);

const ear = (x: number, y: number) =>
  inked(`M${x} ${y}q-26-6-22-24q14-16 24-4q20-10 24 8q0 20-26 20Z`, '#5c3c34') +
  stroke(`M${x} ${y - 4}l-8-12m8 12l10-12`, '#8c6454', 2);

export default pictures({
  kitchen,
  shelf: combine(150, 14, slab(2, 2, 146, 10, '#b8804c')),
  broth: centred(320, 110, oval(0, 0, 156, 52, '#fff')),
  灶台: combine(
    400,
    300,
    slab(24, 100, 352, 200, BRICK, 8),
    stroke(
      repeat(4, (i) => `M24 ${160 + i * 38}H376`) +
        repeat(
          12,
          (i) =>
            `M${70 + (i % 4) * 88 - (Math.floor(i / 4) % 2) * 40} ${160 + Math.floor(i / 4) * 38}v38`,
        ),
      '#e8b494',
      3,
    ),
    inked('M140 300V250a60 44 0 0 1 120 0V300Z', '#3c2420'),
    oval(200, 88, 196, 78, '#e8d8c0') +
      oval(200, 76, 178, 68, '#34303c') +
      oval(200, 72, 168, 60, '#504c5c'),
  ),
  水缸: combine(
    130,
    170,
    shadow(65, 162, 56, 7),
    inked('M10 24Q0 110 30 162H100Q130 110 120 24Z', '#8a5c44'),
    oval(65, 24, 56, 18, '#6a4434') + oval(65, 25, 46, 12, '#8cd0f0'),
  ),
  水瓢: centred(
    110,
    70,
    inked('M-50-12H22L52-26l4 10L24 2Q14 30-14 30Q-46 28-50-12Z', '#e8b860'),
    oval(-13, -12, 35, 9, '#8cd0f0'),
  ),
  石头: centred(
    124,
    90,
    inked(ROCK, '#8c8884'),
    shape(ROCK_TOP, '#b4b0a8'),
    stroke('M-52 2L-12 6L52 0M-50 19L-8 23L46 17', '#b49494', 5),
    stroke('M14-9L20 8L10 22', '#5c5854', 3),
    disc(-30, -3, 6, '#6c5438') + disc(34, 9, 8, '#6c5438') + disc(-20, 28, 5, '#6c5438'),
  ),
  五花肉石头: centred(
    124,
    90,
    inked(ROCK, '#f0807c'),
    shape(ROCK_TOP, '#d87064'),
    stroke('M-51 1L-12 5L51-1M-49 19L-8 23L45 17', '#fff0e4', 9),
  ),
  衣服: centred(
    104,
    116,
    inked('M-18-52Q0-40 18-52L46-34L38-12L34-16V52H-34V-16L-38-12L-46-34Z', '#5c7c9c'),
    stroke(
      'M-24-14q8 12 16 2q10 14 18 0q8 10 16-2M-26 14q10 14 18 2q10 12 18 0q8 10 16-2',
      '#fff',
      4,
    ),
  ),
  盐巴: centred(
    90,
    70,
    inked('M-40 28Q-16-30 0-30Q16-30 40 28Z', '#ffffff'),
    label('盐', 0, 20, 32, '#5c8cb8'),
  ),
  绷带: centred(
    66,
    76,
    slab(-24, -32, 48, 64, '#fffaf0', 10),
    stroke('M-24-16l48-8M-24 2l48-8M-24 20l48-8', '#d0c4b8', 3),
    stroke('M22 22q12 4 4 14M-22 24q-10 4-4 12', '#d8b878', 4),
  ),
  粉条: centred(
    70,
    80,
    repeat(6, (i) => rod(`M-26 ${-28 + i * 11}q13-10 26 0t26 0`, '#e8cc94', 6)),
  ),
  油光: centred(
    76,
    62,
    inked(
      'M-34 6Q-26-14 0-14T34 6q0 8-7 6v10q-5 8-10 0V12H4v14q-5 8-10 0V12H-18q-2 10-8 4q-8 0-8-10Z',
      '#ffd84c',
    ),
    oval(-10, -4, 11, 4, '#fff') + shape('M22-30l3 9l9 3l-9 3l-3 9l-3-9l-9-3l9-3Z', '#fff'),
  ),
  大葱: centred(
    62,
    150,
    rod('M0-14l-20-54M0-14l0-58M0-14l20-50', '#4cae4c', 9),
    rod('M0 68V-14', '#f4f8e4', 14),
  ),
  酱油: centred(
    62,
    96,
    inked('M-8-44H8V-22L22-8V44H-22V-8L-8-22Z', '#4c2c24'),
    box(-10, -46, 20, 10, 2, '#e8403c'),
    slab(-17, 2, 34, 34, '#fff3da'),
    label('酱', 0, 30, 26, '#a82820'),
  ),
  罐头: centred(
    84,
    90,
    slab(-36, -34, 72, 74, '#9c5cd0', 8),
    oval(0, -33, 36, 10, '#d8dce8'),
    disc(0, 8, 24, '#fff3da'),
    label('肉', 0, 19, 30, '#a82820'),
  ),
  木耳: centred(90, 110, ear(-12, -16), ear(16, 16), ear(-14, 50)),
  白菜: centred(
    110,
    120,
    [-36, 36, 0]
      .map(
        (x) =>
          inked(
            `M${x * 0.5 - 16}-52Q${x - 30} 10 ${x - 18} 46q18 18 36 0Q${x + 30} 10 ${x * 0.5 + 16}-52Z`,
            '#8cd070',
          ) + shape(`M${x * 0.5 - 9}-52L${x} 40L${x * 0.5 + 9}-52Z`, '#f8fcec'),
      )
      .join(''),
  ),
});
