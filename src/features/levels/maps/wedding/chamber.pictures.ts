import { room } from '../../../../../art/backdrops';
import { combine, pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { couplet, note, plaque } from '../../../../../art/notices';
import { GOLD, round, slab, solid } from '../../../../../art/people/part';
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

const RED = '#d8322e';
const WOOD = '#6a2c20';
const PAPER = '#fff0cc';
const SHADOW = '#3a1a1030';
const CONFETTI = [RED, GOLD, '#ff9fb8', '#fff'];

const ceiling =
  box(0, 0, 1000, 150, 0, '#7d1c24') +
  repeat(
    5,
    (i) => solid(`M${i * 200} 140q100 90 200 0Z`, RED, 0) + solid(round(i * 200, 152, 18), GOLD, 0),
  );

const bed =
  oval(500, 842, 200, 18, SHADOW) +
  box(340, 350, 320, 420, 0, '#ffc8b0') +
  faint(0.5, disc(490, 620, 130, '#fff0cc')) +
  repeat(3, (i) =>
    solid(slab(540, 706 - i * 24, 110, 24), ['#3fa890', GOLD, '#ff7f9c'][i] as string, 4),
  ) +
  solid(
    'M340 730H660L674 786H326Z',
    '#5fc0a8',
    0,
    repeat(12, (i) =>
      oval(346 + i * 27, 750 + ((i * 13) % 28), 6, 4, i % 2 ? '#8f1f2c' : '#f0d090'),
    ),
  ) +
  solid(
    slab(326, 786, 348, 52),
    WOOD,
    0,
    stroke(
      repeat(4, (i) => slab(340 + i * 82, 798, 72, 26)),
      GOLD,
      2,
    ),
  ) +
  mirrored(
    500,
    solid(slab(322, 340, 18, 500), WOOD, 0) +
      solid('M340 370H470Q440 500 366 570Q386 660 372 740H340Z', RED, 8) +
      stroke('M338 574l34-6', GOLD, 8),
  ) +
  solid(
    `M312 330H688V384${repeat(8, () => 'q-23.5 26-47 0')}Z`,
    '#a81c28',
    0,
    stroke('M312 344H688', GOLD, 4),
  ) +
  label('执子之手 与子偕老', 500, 378, 26, '#ffe9a0') +
  solid('M500 186l70 70l-70 70l-70-70Z', RED, 0) +
  label('囍', 500, 282, 70, GOLD);

const poster = (x: number, words: string) =>
  solid(slab(x - 78, 200, 156, 204), RED, 0) +
  box(x - 70, 208, 140, 188, 0, PAPER) +
  disc(x, 290, 62, '#ffd8a0') +
  label(words, x, 392, 18, RED);

const scroll =
  solid(slab(132, 430, 170, 270), '#3f7a78', 0) +
  box(144, 444, 146, 242, 0, '#f0e4c4') +
  stroke('M126 430H308M126 700H308', WOOD, 9) +
  label('钟', 158, 640, 19, WOOD) +
  label('馗', 158, 661, 19, WOOD);

const jar = (x: number, y: number, ...words: string[]) =>
  oval(x, y, 46, 9, SHADOW) +
  solid(
    `M${x - 22} ${y - 90}C${x - 66} ${y - 70} ${x - 46} ${y} ${x - 28} ${y}h56C${x + 46} ${y} ${x + 66} ${y - 70} ${x + 22} ${y - 90}Z`,
    '#8a5034',
    7,
  ) +
  solid(`M${x - 30} ${y - 80}l8-24h44l8 24Z`, RED, 0) +
  box(x - 28, y - 66, 56, 46, 2, PAPER) +
  words.map((row, i) => label(row, x, y - 47 + i * 20, 17, RED)).join('');

const wine =
  jar(750, 970, '女儿红', '五十年') +
  jar(676, 1000, '新郎限', '喝一口') +
  thingAt('basket', 130, 770, 90) +
  thingAt('peanuts', 110, 850, 44);

const gifts =
  oval(56, 934, 70, 12, SHADOW) +
  thingAt('wrapped-gift', 0, 826, 112) +
  thingAt('wrapped-gift', 20, 760, 76) +
  thingAt('red-envelope', 930, 1100, 56) +
  thingAt('firecracker', 910, 1230, 80);

export default pictures({
  chamber: room(
    {
      wall: '#f4a880',
      paper: 'damask',
      floor: '#e8c080',
      boards: 'planks',
      line: 740,
      skirting: WOOD,
    },
    shape('M380 800H620L760 1334H240Z', '#c8302c') +
      stroke('M396 800L266 1334M604 800L734 1334', GOLD, 5),
    ceiling + bed + poster(220, '金童') + poster(780, '玉女') + scroll + gifts + wine,
    mirrored(500, thingAt('red-paper-lantern', 14, 180, 100)),
    couplet('吵了半辈子', 62, 330, 36, RED, '#ffe9a0') +
      couplet('还是你最好', 938, 330, 36, RED, '#ffe9a0'),
    note(62, 600, -5, '谢绝闹房', '新郎腰疼'),
    repeat(60, (i) =>
      box((i * 173) % 1000, 860 + ((i * 97) % 460), 10, 6, 1, CONFETTI[i % 4] as string),
    ),
  ),
  glass: combine(
    140,
    170,
    box(0, 0, 140, 170, 0, '#c4e8f0'),
    stroke('M10 60L56 8M12 92L84 8', '#eafaff', 8),
  ),
  mirrorFrame: combine(
    170,
    216,
    stroke(slab(12, 26, 146, 176), WOOD, 14),
    stroke(slab(18, 32, 134, 164), GOLD, 3),
    solid('M40 22Q85-12 130 22Z', WOOD, 0),
    box(2, 202, 166, 13, 4, WOOD),
  ),
  /** The matchmaker from behind. */
  back: combine(
    150,
    300,
    oval(75, 288, 56, 10, SHADOW),
    mirrored(75, solid(slab(50, 240, 18, 46), '#ffdcb8', 0) + solid(round(58, 286, 13, 7), RED, 0)),
    solid('M38 140Q6 130 8 84L24 82Q28 116 48 120Z', '#ffdcb8', 0) +
      solid(round(16, 76, 14), '#ff9fb8', 0),
    solid(
      'M44 112H106Q132 160 118 184L136 250Q75 266 14 250L32 184Q18 160 44 112Z',
      '#9a5ac8',
      8,
      stroke('M28 184H122', '#fff', 7),
    ),
    repeat(9, (i) =>
      solid(round(78 + 38 * Math.sin(i * 0.7), 68 + 38 * Math.cos(i * 0.7), 21), '#8a5040', 4),
    ),
    disc(78, 68, 36, '#8a5040') +
      stroke('M62 60a9 9 0 1 1 10 10M88 80a8 8 0 1 1 9-9', '#6a382c', 3),
    thingAt('ribbon', 84, 6, 48),
  ),
  table: combine(
    280,
    290,
    oval(140, 276, 130, 13, SHADOW),
    solid(
      'M10 170L18 272Q140 292 262 272L270 170Z',
      '#fff3d8',
      9,
      stroke('M14 256Q140 278 266 256', RED, 6),
    ),
    solid(round(140, 168, 130, 32), '#ffd0c8', 0),
    label('金婚喜宴', 140, 242, 30, RED),
    // Somebody has been at the cake.
    solid(
      'M30 172V160q18-4 12-18q14-6 8-22H150V172Q90 186 30 172Z',
      '#fffaf0',
      5,
      stroke('M40 152H150', '#ff8fb0', 7),
    ),
    solid(slab(62, 82, 70, 40), '#fffaf0', 4, stroke('M62 88H132', '#ff8fb0', 8)),
    label('50', 97, 80, 44, '#f0a81c'),
  ),
  banner: combine(480, 90, plaque('金婚五十年快乐', 240, 2, 52, '#a81c28')),
});
