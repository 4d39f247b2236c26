/*
 * Draws the farmyard as one painted backdrop plus a separate picture for each thing that can be
 * bought or moved. The backdrop is built from strings of shapes joined in painting order, where
 * later shapes cover earlier ones. The Chinese keys of the saleable things are the same words that
 * the record gives as `bindNodeName`, and the scene furnishes the yard from both, so a key can't
 * be renamed on one side alone. Some of the backdrop is meant to stay covered until the picture in
 * front of it is bought.
 */
import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { AIR_CONDITIONER } from '../../../../../art/furniture/air-conditioner';
import { hen } from '../../../../../art/hen';
import {
  at,
  inked,
  pane,
  rod,
  roof,
  scatter,
  shadow,
  slab,
  spot,
  tree,
  wall,
} from '../../../../../art/map';
import { couplet, endingBanner, note } from '../../../../../art/notices';
import { cloud } from '../../../../../art/outdoors';
import { posed } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { bicycle } from '../../../../../art/vehicles';
import { UNCLE } from './cast';

const STRAW = '#e8c468';

/**
 * The hidden jokes are fitted to the scene's positions. The doorway spans x 430 to 560 and y 490
 * to 720, and the door, 134 by 234 and centred on (495, 604), covers it with a unit or two to
 * spare. In the same way the air conditioner at (680, 494) covers the note, and the washing
 * machine at (660, 672) covers the mouse hole. Moving either side alone would give a secret away
 * early.
 */
const house =
  slab(590, 250, 50, 80, '#b86850') +
  cloud(640, 214, 44, '#f0ece8') +
  wall(300, 430, 700, 290, '#f0e4cc') +
  roof(280, 430, 740, 110, '#8c6c64') +
  box(430, 490, 130, 230, 0, '#4c3830') +
  couplet('勤俭持家', 404, 496, 32, '#c82c30', '#ffe070') +
  // Behind the door, her husband, who thought he was well hidden.
  at(495, 716, 0.62, posed(UNCLE)) +
  // What the air conditioner and the washing machine have hidden.
  box(590, 462, 180, 62, 6, '#fff8e8') +
  note(680, 468, -3, '私房钱', '已转移') +
  inked('M636 720v-26a22 22 0 0 1 44 0v26Z', '#4c3830') +
  thingAt('mouse-face', 638, 680, 40) +
  pane(776, 536, 92, 84) +
  thingAt('cat-face', 796, 570, 52) +
  repeat(5, (i) => box(570 + (i % 2) * 14, 548 + i * 11, 30, 9, 1, '#d8a080')) +
  repeat(4, (i) => thingAt('ear-of-corn', 310, 470 + i * 40, 56)) +
  repeat(4, (i) => thingAt('hot-pepper', 900, 450 + i * 34, 46));

/**
 * The hills are whole ovals that reach far below the horizon: the one centred on y 720 with a
 * half-height of 220 runs down to 940. The yard's ground, painted afterwards from y 700, cuts them
 * off.
 */
const countryside =
  box(0, 0, 1000, 720, 0, '#b4e0f4') +
  disc(190, 210, 50, '#ffe488') +
  cloud(260, 240, 80, '#fff') +
  cloud(860, 180, 70, '#fff') +
  oval(120, 520, 300, 220, '#a8d0c0') +
  oval(800, 440, 420, 190, '#a8d0c0') +
  oval(100, 720, 380, 220, '#a0cc88') +
  tree(190, 640, 4.4) +
  repeat(7, (i) => spot(120 + scatter(i, 4) * 140, 410 + i * 20, 10, '#f88c38')) +
  thingAt('pig-face', 226, 570, 70);

/** Grain dries on a mat, and the chicks help themselves. */
const yardLife =
  inked('M380 760H560L590 850H360Z', '#c89858') +
  oval(472, 804, 88, 32, '#f8cc48') +
  repeat(24, (i) => disc(410 + scatter(i, 5) * 124, 786 + scatter(i, 6) * 36, 3, '#d89c28')) +
  repeat(3, (i) => thingAt('baby-chick', 390 + i * 56, 756 + (i % 2) * 24, 44)) +
  repeat(3, (i) => thingAt('leafy-green', 880 + i * 30, 960 + i * 50, 70)) +
  repeat(9, (i) =>
    stroke(`M${40 + i * 112} ${900 + scatter(i, 7) * 340}l-8-16m8 16v-20m0 20l9-15`, '#88b060', 4),
  );

/** His cart: the bed is loaded with what he buys. */
const cart =
  shadow(230, 1190, 130, 10) +
  rod('M150 1040V860M134 1110L60 1150L76 1010h30', '#8c98a8', 7) +
  slab(130, 1040, 210, 90, '#4c98c8', 6) +
  label('收废品', 235, 1088, 42, '#fff') +
  label('童叟无欺 秤除外', 235, 1116, 18, '#ffe070') +
  [60, 180, 296].map((x) => spot(x, 1158, 34, '#3c3848') + disc(x, 1158, 14, '#c8d0dc')).join('');

/**
 * In the yard the ground goes over the hills, then come the fence, the house, the specks on the
 * ground, the animals and the cart. The last of the 14 fence posts stands at 10 + 13 * 22 = 296,
 * just short of the house wall at 300. The specks take x and y from different scatter seeds, as a
 * shared one would line them up along a slope. The air conditioner is drawn 280 wide and shrunk to
 * 196, a factor of 0.7, which makes its height of 108 about 76, within the frame's 78.
 */
export default pictures({
  yard: backdrop(
    countryside,
    box(0, 700, 1000, 634, 0, '#dcc494'),
    repeat(14, (i) => rod(`M${10 + i * 22} 716v-${70 + (i % 3) * 8}`, '#c89858', 8)),
    house,
    repeat(30, (i) => oval(scatter(i, 1) * 1000, 750 + scatter(i, 2) * 570, 12, 4, '#c8ac78')),
    yardLife,
    cart,
  ),
  雷达: thing('satellite-antenna', { size: 130 }),
  空调: combine(196, 78, place(combine(280, 108, AIR_CONDITIONER), 0, 0, { width: 196 })),
  木门: combine(
    134,
    234,
    slab(3, 3, 128, 228, '#b8804c', 2),
    stroke('M36 6v222M68 6v222M100 6v222', '#8c5830', 3),
    slab(40, 50, 54, 54, '#c82c30') + label('福', 67, 92, 40, '#ffe070'),
    spot(114, 136, 8, '#f0c040'),
  ),
  洗衣机: combine(
    130,
    150,
    slab(4, 4, 122, 140, '#d0dcd8', 8),
    stroke('M6 34H124M14 120l14-10 4 16', '#8c9894', 3) + label('囍', 28, 29, 24, '#c82c30'),
    spot(68, 88, 38, '#8c98a8') + disc(68, 88, 27, '#586878'),
    stroke('M56 66l10 18l-8 10l14 18', '#d8e4ec', 3) +
      stroke('M88 52l26 22M114 52L88 74', '#e8c468', 8),
    oval(110, 128, 12, 8, '#c88850') + spot(104, 19, 7, '#8c98a8'),
  ),
  旧单车: bicycle('#a86848'),
  废纸: combine(
    130,
    130,
    thingAt('package', 0, 46, 84),
    thingAt('package', 50, 50, 80),
    thingAt('package', 26, 0, 76),
  ),
  垃圾桶: centred(
    90,
    110,
    shadow(0, 48, 38, 6),
    thingAt('banana', -34, -52, 44) + thingAt('fish', -6, -54, 46),
    inked('M-34-18H34L27 48H-27Z', '#58a078') + slab(-39, -24, 78, 12, '#78b890', 5),
    stroke('M-16-2l2 38M0-2v38M16-2l-2 38', '#3c7c58', 3),
  ),
  狗盆: centred(
    100,
    70,
    thingAt('bone', -24, -36, 50),
    inked('M-34-4H34L46 30H-46Z', '#e8584c'),
    label('旺', 0, 24, 26, '#fff'),
  ),
  母鸡1: hen,
  nest: centred(
    150,
    70,
    inked('M-70-14Q0-40 70-14Q64 32 0 32T-70-14Z', STRAW),
    oval(0, -12, 50, 11, '#b8903c'),
    stroke('M-54 6l30 12M-14 10l34 12M24 16l30-12', '#b8903c', 3),
  ),
  鸡蛋: centred(64, 64, thingAt('egg', -22, -22, 44)),
  labaSpine: centred(
    120,
    100,
    slab(-54, -16, 34, 32, '#e8584c', 8),
    inked('M-22-14L44-42V42L-22 14Z', '#f4f8fc'),
    oval(44, 0, 12, 42, '#e8584c'),
  ),
  banner: endingBanner('满载而归！'),
});
