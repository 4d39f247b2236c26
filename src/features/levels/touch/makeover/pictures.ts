/*
 * Draws the bedsit, the party hall, the news on the phone and the things she works with. Small
 * things are drawn about the point 0, 0, rooms in the coordinates that the chores use for their
 * points, so the crack in the wall must stay where the knife scrapes. The faces on the phone and
 * on the signed photo are made from the looks in the cast, and the dress and yarn take their
 * colours from there, so a change to a person or a colour there shows here as well.
 */
import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { fluff } from '../../../../../art/fabrics';
import { casement, curtains, floorLamp } from '../../../../../art/furniture';
import { tubBack, tubFoam, tubFront } from '../../../../../art/furniture/bathtub';
import { moved, round, slab, solid } from '../../../../../art/people/part';
import { face } from '../../../../../art/people/still';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { COACH, EX, FIANCEE, RED, WOOL } from './cast';

/**
 * One outline serves three times: for the dress itself, for the dashed cutting line around it and
 * for the hole it leaves in the poster. A change of shape therefore keeps all three alike.
 */
const DRESS =
  'M-22-72L-12-74Q0-56 12-74L22-72L24-44L15-22Q44 20 56 68Q0 84-56 68Q-44 20-15-22L-24-44Z';
/**
 * The sash and the two folds are handed to solid with the outline, so they belong to the dress
 * wherever it is drawn, on the poster or by itself.
 */
const dress = solid(
  DRESS,
  RED,
  6,
  box(-30, -28, 60, 11, 0, '#ffd05a'),
  stroke('M-8-10L-22 70M8-10L22 70', '#b82444', 2),
);
/**
 * The sheet and its caption are shared by the whole and the cut poster; only the inner part
 * differs. It is moved up by 20, since the pink field runs from -114 to 76 and its middle lies at
 * -19, above the caption.
 */
const poster = (inner: string) =>
  centred(
    190,
    260,
    solid(slab(-88, -122, 176, 244), '#fff6dc', 0),
    box(-80, -114, 160, 190, 0, '#ffd0dc'),
    moved('translate(0 -20)', inner),
    label('新款礼服', 0, 108, 30, '#c83458'),
  );
/**
 * The point is the upper left corner, not the middle: a rose of 90 at -45, -50 reaches from -45 to
 * 45 across.
 */
const rose = (x: number, y: number, size: number) => thingAt('rose', x, y, size);
/**
 * The number picks one of three colours in turn, so 0 and 3 look alike. The remainder always lies
 * within the list, but the compiler can't tell, hence the cast to string. The spiral on top starts
 * 14 to the left of the middle.
 */
const blossom = (x: number, y: number, i: number) =>
  disc(x, y, 34, ['#ff8aa8', '#fff', '#ffc4d4'][i % 3] as string) +
  stroke(`M${x - 14} ${y}a14 14 0 1 1 14 14a8 8 0 1 1 6-14`, '#e0688c', 3);

/**
 * In the hall, thirteen blossoms follow the arch: i / 3.82 goes from 0 to 12 / 3.82, about 3.14,
 * which is half a circle. So the first is at 250, 520, the seventh at the top near 500, 270 and
 * the last near 750, 520. Eight more go down the sides, odd ones left and even ones right, in rows
 * 62 apart from 584 to 770, above the floor at 800. The hole in the cut poster has the colour of
 * the bedsit's wall, so the wall seems to show through; change both together.
 */
export default pictures({
  room: room(
    { wall: '#e2cdee', paper: 'stripes', floor: '#e8bc8c', line: 660, boards: 'planks' },
    place(casement(170, 280), -10, 230) + place(curtains(210, 330, '#f4a0b4'), -30, 200),
    place(floorLamp('#ffd866'), 840, 330),
    rug(500, 1100, 470, '#a8dcd0', '#fff'),
    // Where the plaster has come off, and the shelf that catches it.
    solid('M462 236l34-26l30 12l36-12l16 36l-14 44l-40 8l-20 18l-36-26Z', '#fff', 0),
    solid(
      'M482 246l24-16l42 4l10 22l-14 24l-44 8Z',
      '#d8846c',
      0,
      stroke('M470 258h100M520 230v28M504 258v30', '#f4dcc8', 3),
    ),
    stroke(
      'M496 210l-10-20l12-14M578 246l22 8l8 22M504 316l8 18l-10 14M462 236l-22 4',
      '#7a6080',
      3,
    ),
    solid(slab(456, 404, 128, 12), '#c8905c', 2),
    stroke('M710 226v-12a9 9 0 1 0-9-9M710 226l-52 26h104Z', '#9a6a44', 5),
  ),
  hall: room(
    { wall: '#6a3468', floor: '#50284e', line: 800, skirting: '#e2ae48' },
    shape('M390 800H610L780 1334H220Z', '#d8344c'),
    stroke('M390 800L220 1334M610 800L780 1334', '#ffd05a', 8),
    shape('M250 800V520a250 250 0 0 1 500 0V800Z', '#ffdce4'),
    repeat(13, (i) => blossom(500 - 250 * Math.cos(i / 3.82), 520 - 250 * Math.sin(i / 3.82), i)),
    repeat(8, (i) => blossom(i % 2 ? 250 : 750, 584 + Math.floor(i / 2) * 62, i + 1)),
    label('订婚宴', 500, 380, 56, '#d8346c'),
    faint(0.16, shape('M440 0H560L720 1050H280Z', '#fff6c0'), oval(500, 1050, 220, 56, '#fff6c0')),
  ),
  news: combine(
    340,
    440,
    box(0, 0, 340, 440, 36, '#3c3648'),
    box(12, 14, 316, 412, 26, '#fff'),
    label('前男友的新动态', 170, 62, 30, '#5a6a98'),
    box(28, 84, 284, 200, 12, '#ffdce4'),
    place(face({ ...EX, mood: 'smug' }), 22, 112, { width: 166 }),
    place(face({ ...FIANCEE, mood: 'happy' }), 150, 112, { width: 166, flip: true }),
    thingAt('ring', 144, 88, 54),
    label('我们订婚啦！', 176, 336, 38, '#d8346c'),
    label('她比某人美一百倍', 170, 388, 30, '#54434a'),
  ),

  tubBack: tubBack('#9fe0f7'),
  tubFront: tubFront('#f8f4ff'),
  foam: tubFoam('#ffc4d8'),
  petals: centred(
    300,
    220,
    repeat(9, (i) => oval(i * 25 - 100, -24 + (i % 3) * 6, 11, 6, RED)),
  ),
  rose: centred(90, 100, rose(-45, -50, 90)),
  vase: centred(40, 56, solid('M-9-26H9Q6-12 16 4Q20 26 0 26T-16 4Q-6-12-9-26Z', '#6ab8e8', 3)),
  poster: poster(
    dress + moved('scale(1.14)', `<g stroke-dasharray="5 7">${stroke(DRESS, '#54434a', 2)}</g>`),
  ),
  cutPoster: poster(moved('scale(1.1)', solid(DRESS, '#e2cdee', 0))),
  dress: centred(124, 164, dress),
  knife: centred(
    120,
    70,
    solid('M14-24H54q8 8 0 17H14Z', '#9a5a34', 2),
    solid('M-56-26H18V26Q-20 32-56 24Z', '#d0d8e4', 3, box(-60, 16, 84, 16, 0, '#fff')),
    disc(-44, -14, 4, '#6a7488'),
  ),
  scissors: thing('scissors', { size: 80 }),
  remote: centred(
    84,
    84,
    moved(
      'rotate(35)',
      solid('M-16-38H16V34Q0 42-16 34Z', '#4c4658', 2),
      disc(0, -27, 6, '#ff6a5c'),
      repeat(6, (i) => disc(i % 2 ? 7 : -7, Math.floor(i / 2) * 13 - 8, 4, '#fff')),
    ),
  ),
  yarn: thing('yarn', { size: 92, tint: WOOL }),
  vacuum: centred(
    150,
    190,
    stroke('M34 26Q44-84-8-82Q-34-80-38-50', '#5a5468', 13),
    stroke('M-38-52L-50 74', '#b8c0d0', 9),
    solid('M-72 88V76Q-50 62-24 76V88Z', '#4c4658', 2),
    solid('M-12 76Q-16 18 34 18Q72 20 70 76Z', '#f0604c', 5, oval(24, 40, 18, 10, '#c8ecff')),
    solid(round(44, 74, 17), '#4c4658', 0) + disc(44, 74, 6, '#fff'),
  ),
  /** With the pillow that tells what she uses it for. */
  rolledMat: centred(
    150,
    144,
    moved(
      'translate(4 -40) rotate(-5)',
      solid(
        'M-52-18Q-60-28-44-26Q0-20 44-26Q60-28 52-18Q48 0 52 18Q56 28 44 24Q0 18-44 24Q-56 28-52 18Q-48 0-52-18Z',
        '#fff',
        4,
      ),
      label('Zzz', 0, 9, 30, '#6c8cd8'),
    ),
    moved(
      'translate(0 22)',
      solid('M-50-26H54q22 26 0 52H-50Z', '#4cc0a8', 5),
      solid(round(-50, 0, 18, 26), '#8ce0cc', 0),
      stroke('M-50-16a10 16 0 1 0 9 16a6 8 0 0 0-11 2', '#2c8070', 2.5),
      label('瑜伽', 14, 10, 28, '#fff'),
    ),
  ),
  mat: centred(520, 110, solid('M-220-44H220L254 44H-254Z', '#4cc0a8', 5)),
  sewingMachine: centred(
    190,
    230,
    faint(0.16, oval(0, 104, 90, 9, '#3a1a10')),
    stroke('M-70 0L-76 102M70 0L76 102M-72 76H72', '#4c4658', 9),
    stroke(`${round(42, 42, 24)}M42 18v48M18 42h48`, '#4c4658', 4),
    solid(slab(-90, -12, 180, 18), '#c8905c', 3),
    stroke('M-48-46v32M22-108v20', '#8a94a8', 4) + box(13, -108, 18, 17, 3, RED),
    solid('M-62-44V-78Q-62-92-44-92H44Q58-92 58-76V-12H22V-50Q22-62 8-62H-34V-44Z', '#7fd0d8', 3),
    stroke('M-40-78H36M40-60v34', '#ffd05a', 3),
    solid(round(66, -66, 7, 22), '#d0d8e4', 2),
  ),
  hairPile: centred(
    96,
    70,
    solid(fluff(0, 6, 34, 18, 11), '#4c3c44', 3),
    stroke('M-20-8q-8-16 4-18M4-10q12-18 20-8M30 4q14-4 12-14', '#3c3038', 3),
  ),
  wig: centred(
    110,
    120,
    solid(
      'M0-54Q46-54 44-6Q56 14 44 28Q54 50 28 54Q16 30 26-10Q8-14 0-30Q-8-14-26-10Q-16 30-28 54Q-54 50-44 28Q-56 14-44-6Q-46-54 0-54Z',
      '#7a4a40',
      5,
    ),
    stroke('M-30-30q8-14 20-15M36 6q6 10 0 20', '#b8846c', 4),
  ),
  lime: centred(
    96,
    72,
    solid('M-38 16Q-14-6-2-28Q14-8 38 16Z', '#fff', 4),
    solid('M-44 12H44Q38 32 20 32H-20Q-38 32-44 12Z', '#f08aa0', 3),
  ),
  workout: combine(
    232,
    128,
    box(0, 0, 232, 128, 4, '#ffe27a'),
    label('燃脂', 116, 58, 44, '#e8502c') + label('健身操', 116, 106, 36, '#e8502c'),
  ),
  signedPhoto: centred(
    90,
    100,
    solid(slab(-40, -46, 80, 92), '#fff', 0),
    place(face(COACH), -42, -44, { width: 84 }),
    disc(0, -42, 7, '#e2483f'),
  ),
});
