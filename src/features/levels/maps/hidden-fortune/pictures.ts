/*
 * Draws the flat and the pieces that the level swaps or pops up in it. The fixed parts are joined
 * into `room`, later ones over earlier ones, while things that change have pictures of their own.
 * Pieces that replace each other, such as the curtains, the two screens of the monitor and the
 * deeds, are kept to equal sizes, so that a swap does not shift them.
 */
import { room, rug } from '../../../../../art/backdrops';
import { mouseHole, newspaper, onFloor, placard } from '../../../../../art/clutter';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { halo } from '../../../../../art/furniture/lights';
import { mobile } from '../../../../../art/furniture/mobile';
import { safe } from '../../../../../art/furniture/safe';
import { casement, curtains, shutCurtains } from '../../../../../art/furniture/windows';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { endingBanner, note, paper } from '../../../../../art/notices';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { yuanbao } from '../../../../../art/signs';
import type { Colour } from '../../../../people/colour';

/**
 * Used for the shut and the open curtains alike, so they pass for the same cloth.
 */
const CLOTH = '#68a0a8';

/**
 * The two door leaves are 51 wide each and meet at 183, the middle of the frame that runs from 122
 * to 244.
 */
const lift =
  slab(122, 400, 122, 322, '#8c98a8', 4) +
  slab(132, 416, 51, 304, '#c8d0dc') +
  slab(183, 416, 51, 304, '#c8d0dc') +
  slab(124, 336, 116, 58, '#343844', 6) +
  label('1楼', 182, 378, 34, '#ff6858') +
  label('电梯', 184, 490, 32, '#4a5060') +
  spot(196, 560, 15, '#ffe070') +
  inked('M188 554h16l-8 13Z', '#e8584c');

/**
 * The tap rises from the rim at y 610 to 544, bends to the left in two curves and ends at 370,546,
 * above the basin.
 */
const sink =
  slab(290, 630, 170, 110, '#e8dcc4', 6) +
  stroke('M375 640v92M362 676v20M388 676v20', '#a89470', 4) +
  slab(280, 610, 190, 26, '#f8fcff', 10) +
  rod('M410 610v-66q0-18-20-18t-20 20', '#f0c040', 10);

/**
 * This is the clue to the safe: month 08 and day 18 give 0818. The words are drawn by hand and not
 * taken from `CODE`, so a new code needs a new calendar.
 */
const calendar =
  slab(540, 380, 110, 112, '#fffaf0', 4) +
  box(540, 380, 110, 34, 4, '#d83c30') +
  label('我生日', 595, 407, 28, '#fff') +
  label('08月', 595, 448, 32, '#4a2c1a') +
  label('18日', 595, 483, 32, '#d83c30');

/** The lower half of the wall is painted green, where the paint still holds. */
const dado =
  box(0, 520, 1000, 170, 0, '#78b494') +
  box(0, 514, 1000, 10, 0, '#4c8c70') +
  inked('M690 330l46-24 60 16 50-10 14 56-40 34-66-12-52 14Z', '#d8946c') +
  stroke('M696 346H852M704 374H836M750 314v32M800 346v28', '#f4e0c0', 4);

const WASHING = ['socks', 't-shirt', 'briefs', 'fish', 'shorts', 'socks', 'gloves'];
/**
 * The line hangs from y 110 at both edges and sags to 140 in the middle, half of the way to its
 * control point at 170.
 */
const washingLine =
  stroke('M0 110Q500 170 1000 110', '#8c7c68', 4) +
  WASHING.map((name, i) => {
    const x = 70 + i * 104;
    // The same curve as the line above, written as y for a given x, so that each piece hangs on
    // the line and not near it. At x = 500 it gives 110 + 0.12 * 500 * 0.5 = 140. If the line's
    // path changes, this formula must change as well.
    const y = 110 + 0.12 * x * (1 - x / 1000);
    // The garment is 88 wide and the peg 8, so taking off 44 and 4 centres both on x.
    return thingAt(name, x - 44, y - 2, 88) + slab(x - 4, y - 10, 8, 24, '#e8584c', 2);
  }).join('');

/** The rows of a heap of ingots, from its top. */
const ingots = repeat(4, (row) =>
  repeat(row + 1, (i) => place(yuanbao(96), 105 - row * 35 + i * 70, row * 36)),
);

/**
 * The background of 132 by 88 is as large as the dark screen in `monitor`, which it can cover
 * completely. It is drawn around 0,0, so what is shown uses coordinates from the middle of the
 * screen.
 */
const display = (colour: Colour, ...shown: string[]) =>
  centred(140, 96, box(-66, -44, 132, 88, 4, colour), ...shown);

/**
 * Shared by `deed`, which bears the words, and `deedInHeap`, which has just a pale strip. The
 * level redraws a deed from the heap as `deed` when it pays, and the common booklet and size keep
 * it in place.
 */
const booklet = slab(3, 3, 124, 38, '#c82c30', 4);

/**
 * The heap of ingots fixes the width of its picture: the lowest of its four rows starts at 105 - 3
 * * 35 = 0, its last ingot at 210, and 210 + 96 = 306 fits into 310. The keyboard has 21 keys in
 * three rows of seven; the last starts at 11 + 6 * 17 = 113 and ends at 127, inside the case. Both
 * curtains measure 280 by 280, more than the casement of 220 by 230, so they cover it with a
 * margin.
 */
export default pictures({
  room: room(
    { wall: '#f8ecd0', floor: '#cc9c6c', boards: 'planks', line: 720, skirting: '#4c8c70' },
    dado,
    washingLine,
    mouseHole(60, 722),
    note(60, 560, -5, '上门收租', '请按电梯'),
    lift,
    place(casement(220, 230), 265, 250),
    sink,
    calendar,
    note(930, 420, 4, '做人低调', '勤俭持家'),
    rug(620, 1140, 560, '#8c6c9c', '#f0d8a0'),
    thingAt('potted-plant', 0, 900, 130),
    newspaper(440, 1204, -5) + onFloor('steaming-bowl', 372, 1216, 84),
    onFloor('cat', 630, 1244, 104) + onFloor('thong-sandal', 540, 1236, 60),
    onFloor('bucket', 936, 860, 100) + onFloor('broom', 940, 740, 150),
    onFloor('package', 936, 1120, 120) + placard('别扔', 944, 1150, 4),
  ),
  chuangLianGuan: shutCurtains(280, 280, CLOTH),
  chuangLianKai: curtains(280, 280, CLOTH),
  zhiShengJi: thing('helicopter', { size: 130 }),
  hua: combine(
    124,
    124,
    slab(3, 3, 118, 118, '#d8a850', 4),
    box(14, 14, 96, 96, 0, '#f8ecb8'),
    thingAt('sunflower', 20, 20, 84),
  ),
  louCengShuZi: centred(
    116,
    54,
    box(-56, -25, 112, 50, 5, '#343844'),
    label('▼B18', 0, 13, 36, '#ff6858'),
  ),
  jiu: combine(
    130,
    110,
    rod('M62 14V92', '#f8d878', 10),
    oval(62, 96, 56, 10, '#f8d878'),
    spot(22, 44, 20, '#d83c30') + label('酒', 22, 54, 28, '#fff'),
  ),
  dengSpine: centred(
    120,
    120,
    halo(0, 6, 54, 0.3),
    spot(0, 6, 34, '#c8f8d8'),
    disc(-11, -5, 9, '#fff'),
    inked('M-26-18Q0-58 26-18Z', '#f0c040'),
  ),
  cord: combine(20, 126, rod('M10 8V122', '#8c7c68', 3) + slab(5, 0, 10, 26, '#e04838', 2)),
  shutSafe: safe(false),
  openSafe: safe(true),
  xianJin: thing('money-bag', { size: 104 }),
  news: centred(
    190,
    120,
    box(-95, -60, 190, 120, 0, '#3c68b8'),
    thingAt('handshake', -36, -58, 72),
    box(-95, 14, 190, 46, 0, '#d83c30'),
    label('收购暴雷', 0, 50, 36, '#fff'),
  ),
  monitor: combine(
    156,
    140,
    rod('M78 104v28M48 134h60', '#5a5560', 8),
    slab(3, 3, 150, 106, '#5a5560', 8),
    box(12, 12, 132, 88, 4, '#2c303c'),
  ),
  xianShiQiYouXi: display(
    '#88c8f0',
    thingAt('brick', -62, -20, 60),
    thingAt('video-game', -4, -36, 66),
  ),
  xianShiQiGuPiao: display(
    '#fff3e8',
    stroke('M-56 32l24-16 16 8 26-30 14 8 28-34', '#e8403c', 6),
    label('涨停', -30, -12, 30, '#e8403c'),
  ),
  keyboard: combine(
    140,
    54,
    slab(3, 3, 134, 48, '#e8ecf4', 6),
    repeat(21, (i) => box(11 + (i % 7) * 17, 10 + Math.floor(i / 7) * 12, 14, 9, 2, '#8c98a8')),
  ),
  shouJiGuan: mobile('#2c303c', spot(22, -38, 11, '#e8403c')),
  shouJiKai: mobile('#c8f0d0', label('爸', 0, 0, 32, '#2c6c3c'), disc(0, 20, 9, '#38b858')),
  diamond: thing('gem-stone', { size: 46 }),
  ZuanShiYa: thing('gem-stone', { size: 96 }),
  deed: combine(130, 44, booklet, label('房产证', 65, 33, 30, '#ffe070')),
  deedIcon: paper('#f0786c', '房产证'),
  ingots: combine(310, 190, ingots),
  banknote: thing('dollar-banknote', { size: 70 }),
  deedInHeap: combine(130, 44, booklet, box(9, 30, 112, 6, 2, '#fff3da')),
  banner: endingBanner('身价千亿！'),
});
