import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { AIR_CONDITIONER } from '../../../../../art/furniture/air-conditioner';
import { hen } from '../../../../../art/hen';
import { inked, pane, rod, roof, scatter, slab, spot, tree, wall } from '../../../../../art/map';
import { couplet, endingBanner } from '../../../../../art/notices';
import { cloud } from '../../../../../art/outdoors';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { bicycle } from '../../../../../art/vehicles';

const STRAW = '#e8c468';

const house =
  wall(300, 430, 700, 290, '#f0e4cc') +
  roof(280, 430, 740, 110, '#8c6c64') +
  box(430, 490, 130, 230, 0, '#4c3830') +
  couplet('勤俭持家', 404, 496, 32, '#c82c30', '#ffe070') +
  pane(790, 540, 110, 90) +
  repeat(4, (i) => thingAt('ear-of-corn', 310, 470 + i * 40, 56));

/** His cart: the bed is loaded with what he buys. */
const cart =
  slab(90, 1040, 230, 90, '#4c98c8', 6) +
  label('收废品', 215, 1100, 44, '#fff') +
  rod('M150 1040V860', '#8c98a8', 7) +
  repeat(
    2,
    (i) => spot(140 + i * 140, 1150, 38, '#3c3848') + disc(140 + i * 140, 1150, 16, '#c8d0dc'),
  );

export default pictures({
  yard: backdrop(
    box(0, 0, 1000, 720, 0, '#b4e0f4') + cloud(200, 260, 90, '#fff') + cloud(560, 220, 70, '#fff'),
    oval(100, 720, 380, 220, '#a0cc88') + tree(170, 660, 4.4),
    box(0, 700, 1000, 634, 0, '#dcc494'),
    repeat(14, (i) => rod(`M${10 + i * 22} 716v-${70 + (i % 3) * 8}`, '#c89858', 8)),
    house,
    repeat(30, (i) => oval(scatter(i, 1) * 1000, 750 + scatter(i, 2) * 570, 12, 4, '#c8ac78')),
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
  垃圾桶: thing('wastebasket', { size: 100 }),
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
  鸡蛋: thing('egg', { size: 64 }),
  labaSpine: centred(
    120,
    100,
    slab(-54, -16, 34, 32, '#e8584c', 8),
    inked('M-22-14L44-42V42L-22 14Z', '#f4f8fc'),
    oval(44, 0, 12, 42, '#e8584c'),
  ),
  banner: endingBanner('满载而归！'),
});
