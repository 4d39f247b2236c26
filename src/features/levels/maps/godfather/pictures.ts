/*
 * Draws the hall, its gifts and the closing banner, partly by hand and partly from emoji. Parts
 * used more than once, such as the frame, the casket and the tomb, are constants drawn around
 * their own 0,0, so that they can be scaled and placed inside other pictures. Later strings are
 * painted over earlier ones, so the order of the arguments is the order of the layers.
 */
import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { curtains, shutCurtains } from '../../../../../art/furniture/windows';
import { at, inked, pine, rod, shadow, slab, spot } from '../../../../../art/map';
import { couplet, endingBanner } from '../../../../../art/notices';
import { portrait } from '../../../../../art/people/still';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { ELDER } from '../shared/godfather-cast';

const GOLD = '#f0c040';
const ROSEWOOD = '#783828';
const VELVET = '#c84040';
/**
 * From the outer band to the inner. In caiHongPi each next band bends 15 lower, from a control
 * height of -76 down to -1, and ends 9 further left, so the arcs close up towards the cloud.
 */
const RAINBOW = ['#f05050', '#f8a040', '#f8e058', '#68c868', '#58a8f0', '#a070d8'];

/**
 * The frame's middle is 122 + 234 / 2 = 239, and the shift of 17 brings it to 256, where the scene
 * hangs the curtains.
 */
const hillView = at(
  17,
  0,
  1,
  slab(122, 186, 234, 306, ROSEWOOD, 6) +
    box(136, 200, 206, 278, 0, '#bce4f4') +
    shape('M136 478V376q103-70 206 0v102Z', '#88c470') +
    pine(166, 390, 1.5) +
    pine(316, 390, 1.5),
);

/** What the portrait hangs on, and what it hides. */
const longevity =
  spot(492, 278, 104, GOLD) + disc(492, 278, 90, VELVET) + label('寿', 492, 322, 120, '#ffe9a0');

/**
 * Drawn around 470 and shifted by 22 to 492, the x that the scene gives to portrait and box.
 */
const altar = at(
  22,
  0,
  1,
  shadow(470, 764, 140, 14) +
    rod('M368 574V756M572 574V756M368 610H572', ROSEWOOD, 16) +
    inked('M340 552Q352 566 340 580H600Q588 566 600 552Z', ROSEWOOD) +
    inked('M392 580H548V668L470 696L392 668Z', GOLD) +
    label('福', 470, 656, 56, VELVET),
);

/** Red columns with golden feet frame the hall. */
const columns = mirrored(
  500,
  slab(54, -10, 44, 780, VELVET, 3) +
    slab(44, 744, 64, 34, GOLD, 6) +
    slab(44, -10, 64, 190, GOLD, 4),
);

/** The old man in a frame, 120 by 140. */
const framed =
  slab(-60, -70, 120, 140, '#383038', 4) +
  box(-50, -60, 100, 120, 0, '#e8e8e8') +
  at(-50, -48, 0.5, place(portrait({ ...ELDER, mood: 'happy' }), 0, 0));

/**
 * Shared by the plain box and the urn, so the one can turn into the other and keep its shape; the
 * caller adds the lid.
 */
const casket = (wood: string) =>
  slab(-62, -26, 124, 74, wood, 4) + slab(-68, 42, 136, 12, ROSEWOOD, 3);

const tomb = centred(
  150,
  160,
  inked('M-72 70Q-60-10 0-10T72 70Z', '#a88858'),
  inked('M-38 66V-40a38 34 0 0 1 76 0V66Z', '#b0b8c4'),
  label('宝', 0, -10, 40, '#a82820') + label('地', 0, 36, 40, '#a82820'),
  slab(-50, 60, 100, 16, '#9098a4', 3),
);

/**
 * The pendulum is painted before the face, whose radius of 55 around -26 reaches down to 29 and so
 * covers the rod's upper end at 20.
 */
const clock = centred(
  120,
  170,
  slab(-30, 10, 60, 70, ROSEWOOD, 10) + rod('M0 20L8 56', GOLD, 4) + spot(9, 60, 12, GOLD),
  spot(0, -26, 55, ROSEWOOD) + spot(0, -26, 43, '#fff8e0'),
  stroke('M0-58V-26L20-14M36-26h-5M-36-26h5M0 10v-5', '#383038', 5),
);

/**
 * Portrait and box in one: at 0.46 the frame shrinks from 120 by 140 to about 55 by 64 and fits
 * between the two labels.
 */
const urn = centred(
  160,
  124,
  casket('#48343c') + inked('M-76-34Q-50-36-40-58H40Q50-36 76-34L66-22H-66Z', GOLD),
  at(0, 10, 0.46, framed),
  label('联', -45, 20, 28, GOLD) + label('名', 45, 20, 28, GOLD),
);

/**
 * Every bindNodeName of the record has a picture of the same name here, so rename both together.
 * Grids come from one running index: in xiaoLingTong key 5 lands in column 2, row 1, at 12, 27,
 * and the nine beans of baDou lie five below and four above, shifted by 9 into the gaps. In gifts
 * the width sets the scale: the urn, 160 by 124, grows to 206 by about 160 and ends near 324,
 * level with the shadow at 326.
 */
export default pictures({
  hall: room(
    {
      wall: '#3c7c74',
      paper: 'damask',
      floor: '#c89870',
      boards: 'checks',
      skirting: ROSEWOOD,
      line: 700,
    },
    hillView,
    longevity,
    altar,
    columns,
    couplet('干爹不是白叫的', 30, 270, 34, VELVET, '#ffe9a0'),
    couplet('礼金一分不能少', 970, 270, 34, VELVET, '#ffe9a0'),
    rug(500, 1090, 860, '#a83844', '#f0d8a0'),
  ),
  chuangLianGuan: shutCurtains(270, 330, VELVET),
  chuangLianKai: curtains(270, 330, VELVET),
  muDi: tomb,
  zhong: clock,
  yiXiang: centred(126, 146, framed),
  nanMuHe: centred(
    140,
    112,
    casket('#d09848') + slab(-66, -40, 132, 18, '#e0b060', 6),
    // The empty frame asks for a picture.
    slab(-24, -16, 48, 54, '#fff0c8', 3) + label('?', 0, 26, 40, '#b88838'),
  ),
  guHuiHe: urn,
  maTong: thing('toilet', { size: 130 }),
  shouYi: centred(
    130,
    160,
    stroke('M0-56V-76', '#c8ccd4', 5),
    inked(
      'M-14-60L-42-50L-62 20L-42 26L-36-4L-42 74H42L36-4L42 26L62 20L42-50L14-60Q0-46-14-60Z',
      '#3858a8',
    ),
    stroke('M0-50V-16M-9-40h18M-9-26h18M-40 66H40', GOLD, 4),
    spot(0, 22, 26, GOLD) + label('寿', 0, 35, 36, '#a82820'),
  ),
  songShu: centred(
    130,
    120,
    rod('M0 34Q-22 4 4-10T0-40M-6 10L-36 0M6-12L36-14', '#8a5634', 9),
    [
      [-36, -4],
      [36, -16],
      [-2, -38],
    ]
      .map(([x, y]) => inked(`M${x} ${y}m-26 6a26 22 0 0 1 52 0Z`, '#3c9468'))
      .join(''),
    inked('M-44 32H44L34 58H-34Z', '#5888b8'),
  ),
  jingZi: centred(
    110,
    220,
    rod('M0 50V100M-32 104H32', ROSEWOOD, 9),
    oval(0, -22, 52, 84, '#a87828') + oval(0, -22, 49, 81, GOLD) + oval(0, -22, 40, 72, '#d0ecf8'),
    stroke('M-20-30L14-68M-16-2L22-44', '#fff', 7),
  ),
  dianNao: thing('laptop', { size: 136 }),
  xiaoLingTong: centred(
    70,
    110,
    rod('M14-30V-50', '#4a5060', 6) + slab(-24, -32, 48, 84, '#c0c8d4', 10),
    slab(-16, -23, 32, 26, '#a8d890', 3),
    repeat(9, (i) => disc(-12 + (i % 3) * 12, 15 + Math.floor(i / 3) * 12, 4, '#4a5060')),
  ),
  baDou: centred(
    110,
    100,
    shadow(0, 43, 40, 6),
    repeat(9, (i) => spot(-36 + (i % 5) * 18 + (i > 4 ? 9 : 0), i > 4 ? -28 : -14, 11, '#b89848')),
    inked('M-52-10H52Q50 44 24 44H-24Q-50 44-52-10Z', '#fffaf0'),
    label('巴豆', 0, 26, 32, '#a82820'),
  ),
  caiHongPi: centred(
    180,
    120,
    RAINBOW.map((colour, i) =>
      stroke(`M-82 ${-20 + i * 3}Q0 ${-76 + i * 15} ${66 - i * 9} ${10 + i * 3}`, colour, 10),
    ).join(''),
    inked('M14 54a17 17 0 0 1-2-34a24 24 0 0 1 44-6a20 20 0 1 1 10 40Z', '#fff'),
  ),
  zhiQian: centred(
    120,
    96,
    shadow(0, 40, 52, 7),
    repeat(
      4,
      (i) =>
        spot(-33 + i * 22, -10 - (i % 2) * 12, 19, '#f8e8a0') +
        box(-38 + i * 22, -19 - (i % 2) * 12, 10, 10, 0, '#886838'),
    ),
    inked('M-56 0H56L40 40H-40Z', '#787078'),
  ),
  // The presents of the luckiest old man in town.
  gifts: combine(
    340,
    340,
    shadow(170, 326, 156, 12),
    place(tomb, 4, 0, { width: 186 }),
    place(clock, 206, 10, { width: 134 }),
    place(urn, 70, 164, { width: 206 }),
    thingAt('wrapped-gift', 4, 232, 94) + thingAt('wrapped-gift', 244, 232, 94),
  ),
  banner: endingBanner('干爹在上！'),
});
