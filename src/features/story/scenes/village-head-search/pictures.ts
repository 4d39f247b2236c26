import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, type Drawing, pictures, place } from '../../../../../art/drawing';
import { GOLD } from '../../../../../art/furniture/gold';
import { cutOut, icon } from '../../../../../art/icons';
import {
  at,
  bush,
  inked,
  rod,
  scatter,
  shadow,
  slab,
  spot,
  sweptRoof,
} from '../../../../../art/map';
import { couplet } from '../../../../../art/notices';
import { hazySky } from '../../../../../art/outdoors';
import { face, portrait } from '../../../../../art/people/still';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { ANCIENT } from '../../../../people/cast';
import { LIN } from '../../../../people/houses';
import { changedInto } from '../../../../people/look';
import { tunic } from '../../../../people/wardrobe/ancient';

const [TEA, EARTH, MUD, STRAW, INK] = [
  '#4c9c5c',
  '#d4b484',
  '#a88058',
  '#f4d47c',
  '#4a342c',
] as const;

const turned = (x: number, y: number, turn: number, svg: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${svg}</g>`;

const bootPrint = (colour: string) => oval(0, -7, 8, 12, colour) + box(-6, 8, 12, 9, 3, colour);

/** A row of tea across the hill, with a gap for the path. */
const row = (y: number, scale: number, gap: number) =>
  repeat(30, (i) => {
    const aside = gap + Math.floor(i / 2) * 30 * scale;
    const x = i % 2 ? 520 + aside : 520 - aside;
    return x < -60 || x > 1060 ? '' : bush(x, y + aside ** 2 / 9000, scale, TEA);
  });

const tornBush = rod('M0 30V0M0 18l12 14M0 18l-12 14', '#c89c68', 5) + bush(0, 0, 2.6, '#5cac5c');

/** Where they caught him, round (0, 0): torn bushes, boot prints and his straw hat. */
const trampled = [
  shape(
    'M-190 10l36-24-8-26 70-6 30-22 60 14 60-16 30 24 70 6-6 30 40 24-50 18 6 26-80-2-40 22-60-16-70 12-20-26-60-8Z',
    MUD,
  ),
  repeat(9, (i) =>
    turned(-130 + i * 32, -10 + scatter(i, 1) * 60, scatter(i, 2) * 160 - 80, bootPrint('#5c402c')),
  ),
  turned(-96, -34, -64, tornBush) + turned(92, -38, 72, tornBush),
  rod('M-30-36v-32l24 14M30-40v-36l-20 8', '#c89c68', 6),
  repeat(26, (i) =>
    turned(
      -170 + scatter(i, 3) * 340,
      -50 + scatter(i, 4) * 150,
      i * 50,
      oval(0, 0, 10, 4.5, '#4c9c4c'),
    ),
  ),
  turned(
    0,
    26,
    -12,
    inked('M-58 0a58 22 0 0 0 116 0a58 22 0 0 0-116 0Z', STRAW) +
      inked('M-28 0Q-28-40 0-40T28 0Q0 12-28 0Z', STRAW) +
      stroke('M-26-6Q0 6 26-6', '#b8543c', 6),
  ),
].join('');

/** The tea terraces on a misty morning. The path leads over the hill to the royal city. */
const field = (): Drawing =>
  backdrop(
    hazySky('#b4ccd4', '#d8e2d8', 260),
    shape('M0 400L140 270L300 380L420 320L560 400L760 280L1000 400V520H0Z', '#9cb4b8'),
    slab(430, 396, 220, 60, '#8c88a8') + slab(496, 356, 88, 42, '#a8707c'),
    at(470, 360, 1.4, sweptRoof(0, 0, 100, 22, LIN.cloth)) + box(524, 420, 32, 36, 14, '#4c4468'),
    shape('M0 430Q250 400 520 452Q760 410 1000 440V1334H0Z', '#84b46c'),
    shape('M526 452H554Q540 560 620 700L1000 900V1334H0V900L420 700Q500 560 526 452Z', EARTH),
    row(486, 1.3, 44) + row(540, 1.9, 76) + row(610, 2.6, 118),
    faint(0.4, box(-40, 448, 480, 26, 13, '#fff'), box(620, 500, 420, 26, 13, '#fff')),
    row(696, 3.3, 176) + row(800, 4, 280),
    rod('M250 640V400', '#8a5634', 7) + couplet('秦氏茶场', 250, 400, 32, '#f6eed4', '#2f7048'),
    at(510, 770, 1, trampled),
    repeat(16, (i) => oval(scatter(i, 5) * 1000, 900 + scatter(i, 6) * 260, 9, 4, '#bc9c6c')),
  );

const badge = combine(
  190,
  270,
  rod('M95 40Q60 6 95 6T95 40', '#c8402f', 5),
  inked('M95 30L176 66V240Q95 280 14 240V66Z', GOLD),
  inked('M95 52L160 80V228Q95 258 30 228V80Z', LIN.cloth) + spot(95, 42, 6, '#c8402f'),
  label('林', 95, 158, 80, GOLD) + label('储君专用', 95, 210, 29, '#fff3da'),
);

const sheet = 'M6 10L160 4L334 12L328 130L336 244L190 238L170 248L8 240L14 120Z';
const note = combine(
  340,
  252,
  inked(sheet, '#fff6dc'),
  label('靓儿：', 84, 56, 32, INK) + label('爹夜探王城，', 170, 104, 32, INK),
  label('叫人盯上了。', 170, 152, 32, INK) + label('别来。饭不用留。', 170, 204, 32, '#a82820'),
);

const prisoner = changedInto({ ...ANCIENT.VILLAGE_HEAD, mood: 'hurt' }, tunic('#7c9a78'));

/** What the traces add up to. */
const dungeon = combine(
  330,
  290,
  slab(6, 6, 318, 250, '#fff', 26) + inked('M150 254l34 32 12-32', '#fff'),
  box(18, 18, 294, 226, 16, '#3c3854') + disc(165, 130, 100, '#54507c'),
  place(portrait(prisoner), 65, 28),
  rod(
    `${[46, 98, 232, 284].map((x) => `M${x} 24V238`).join('')}M24 214H306M24 34H306`,
    LIN.metal,
    8,
  ),
  slab(234, 120, 48, 44, GOLD, 6) + label('林', 258, 153, 28, LIN.cloth),
);

export default pictures({
  field: field(),
  badge,
  smallBadge: centred(
    110,
    110,
    shadow(0, 30, 46, 12),
    turned(0, 0, 58, place(badge, -34, -48, { width: 68 })),
  ),
  heldBadge: combine(48, 68, place(badge, 0, 0, { width: 48 })),
  note,
  paper: centred(
    124,
    90,
    shadow(0, 28, 56, 10),
    at(-54, -38, 0.31, inked(sheet, '#fff6dc')) + stroke('M-38-20h30M-30-2h62M-30 16h50', INK, 4),
  ),
  print: centred(24, 44, bootPrint('#5c402c')),
  dungeon,
  daughter: icon(face({ ...ANCIENT.MERCHANT, mood: 'sad' })),
  trampled: cutOut(0, -10, 280, trampled),
});
