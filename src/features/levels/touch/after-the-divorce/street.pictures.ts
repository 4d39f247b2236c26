/** Her street, where a shut shop becomes her own, and then the place of her wedding. */

import { backdrop } from '../../../../../art/backdrops';
import { type Colour, darker, LAMPLIGHT, underLight } from '../../../../../art/colour';
import { combine, pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { fluff } from '../../../../../art/fabrics';
import { GOLD } from '../../../../../art/furniture/gold';
import {
  at,
  awning,
  inked,
  lantern,
  pane,
  rod,
  scatter,
  shadow,
  slab,
  spot,
} from '../../../../../art/map';
import { moved, round, solid } from '../../../../../art/people/part';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../../../../../art/shapes';

/** The middle of the shop, and of the half of a phone that is hers. */
const SHOP_X = 346;
const BAMBOO = '#e4b468';

const bun = (x: number, y: number) =>
  at(
    x,
    y,
    1,
    solid('M-24 0Q-28-30 0-36Q28-30 24 0Z', '#fffaf0', 4),
    stroke('M0-33l-10 12M0-33v13M0-33l10 12', '#d8c0a0', 2),
  );

/** Baskets of buns, standing on (x, y). */
function steamers(x: number, y: number, count: number): string {
  const top = y - count * 30;
  return [
    shape(fluff(x - 8, top - 64, 26, 12, 6), '#ffffff90'),
    bun(x - 26, top + 4) + bun(x + 26, top + 4) + bun(x, top + 10),
    repeat(
      count,
      (i) =>
        slab(x - 56, top + i * 30, 112, 30, BAMBOO, 7) +
        box(x - 54, top + i * 30 + 20, 108, 5, 0, darker(BAMBOO)),
    ),
  ].join('');
}

const house = [
  box(0, 0, 700, 790, 0, '#e0a880'),
  stroke(
    repeat(
      20,
      (row) =>
        `M0 ${row * 40}H700${repeat(8, (i) => `M${i * 96 + (row % 2) * 48} ${row * 40}v40`)}`,
    ),
    '#cc9068',
    3,
  ),
  repeat(
    5,
    (i) => pane(16 + i * 142, 112, 92, 104, '#a8d8ec') + slab(8 + i * 142, 216, 108, 12, '#f4e4cc'),
  ),
  rod('M168 0V780', '#8c98a0', 14),
  box(0, 790, 700, 544, 0, '#c8b8a4'),
  stroke(
    repeat(
      6,
      (row) =>
        `M0 ${790 + row * 96}H700${repeat(5, (i) => `M${i * 170 + (row % 2) * 85} ${790 + row * 96}l-14 96`)}`,
    ),
    '#b0a08c',
    4,
  ),
  slab(186, 770, 320, 34, '#a09488'),
].join('');

const puddle = (x: number, y: number, r: number) =>
  oval(x, y, r, r / 5, '#7c98c8') + stroke(`M${x - r / 2} ${y}h${r / 2}`, '#c4d8f4', 3);

/** At night, in the rain, with all that she owns. */
const shutShop = [
  underLight(
    '#7884bc',
    [
      house,
      slab(200, 350, 292, 420, '#b8c4c8'),
      stroke(
        repeat(17, (i) => `M202 ${372 + i * 24}H490`),
        '#8c989c',
        4,
      ),
      moved(
        'rotate(5 346 300)',
        slab(210, 262, 272, 76, '#a89078', 4),
        label('倒闭清仓', SHOP_X, 318, 48, '#f4e4cc'),
      ),
    ].join(''),
  ),
  shape('M440 404L280 800H500V440Z', '#ffe08c28') + rod('M500 366h-36v20', '#484858', 6),
  disc(464, 410, 14, LAMPLIGHT) + inked('M436 408q28-44 56 0Z', '#48786c'),
  moved(
    'rotate(-5 290 520)',
    slab(226, 460, 130, 116, '#d8505c'),
    label('旺铺', 291, 510, 42, '#fff0d0'),
    label('招租', 291, 558, 42, '#fff0d0'),
  ),
  shadow(430, 884, 64, 9) + rod('M410 784v-16h40v16', '#484858', 5),
  slab(372, 784, 116, 98, '#a8644c', 10) + stroke('M398 786v94M462 786v94', '#6c3c34', 7),
  puddle(430, 960, 62) + puddle(250, 860, 70) + puddle(420, 1180, 74),
].join('');

const bunShop = [
  house,
  slab(200, 350, 292, 420, '#8c4c30') + box(212, 362, 268, 300, 0, '#ffdc8c'),
  repeat(
    5,
    (i) =>
      slab(224 + i * 52, 430, 38, 64, '#c83c34', 3) +
      label('肉菜豆糖蛋'.charAt(i), 243 + i * 52, 472, 28, '#fff0d0'),
  ),
  steamers(266, 664, 3) + steamers(420, 664, 2),
  slab(196, 660, 300, 112, '#b86c3c', 3) + label('日售三千笼', SHOP_X, 722, 36, '#ffe9a0'),
  awning(190, 344, 312, 56, '#f08838'),
  slab(202, 256, 288, 88, '#2c7c64', 8) + label('站起来包子铺', SHOP_X, 316, 43, '#fff0b0'),
].join('');

const balloon = (x: number, y: number, i: number) =>
  spot(x, y, 21, ['#f0506c', '#fff0e0', '#ffb0c4', '#ffd058'][i % 4] as Colour) +
  oval(x - 7, y - 8, 4, 6, '#ffffffa0');

/** To lay over the shop. */
const weddingDecor = [
  inked('M236 790H456L560 1334H132Z', '#d8384c') +
    mirrored(SHOP_X, stroke('M250 794L152 1334', GOLD, 5)),
  box(212, 400, 268, 262, 0, '#c82c40'),
  spot(SHOP_X, 500, 78, GOLD) +
    disc(SHOP_X, 500, 70, '#e0404c') +
    label('囍', SHOP_X, 537, 100, '#ffe890'),
  slab(196, 660, 300, 112, '#ffd4d8', 3) +
    repeat(4, (i) => inked(`M${196 + i * 75} 660q37 66 75 0Z`, '#f0506c')),
  slab(202, 256, 288, 88, '#d8303c', 8) + label('老板娘大喜', SHOP_X, 318, 50, '#ffe890'),
  mirrored(
    SHOP_X,
    repeat(13, (i) => balloon(206 + (i % 2) * 16, 776 - i * 32, i)) + lantern(250, 196, 4),
  ),
  repeat(26, (i) => oval(100 + scatter(i, 1) * 500, 820 + scatter(i, 2) * 500, 9, 5, '#ffb0c4')),
].join('');

/** For the last picture the shop is seen from closer up. */
const ZOOM = 1.5;
const hall = backdrop(at(500 - SHOP_X * ZOOM, -260, ZOOM, bunShop, weddingDecor));

/** Under the nose of a man who hasn't eaten for three days. */
const feast = combine(
  420,
  330,
  solid('M4 200H416V330H4Z', '#e8b848', 0) + solid(round(210, 200, 206, 66), '#ffe8a8', 0),
  steamers(160, 200, 2),
  solid(round(310, 210, 76, 26), '#fff', 3) +
    thingAt('poultry-leg', 250, 130, 90) +
    thingAt('lobster', 296, 140, 84),
  inked('M130 216H270L276 270H124Z', '#c82c40') + label('前夫免进', 200, 254, 32, '#fff6e0'),
);

const half = (svg: string) => combine(500, hall.height, svg);

export default pictures({
  shutShop: half(shutShop),
  bunShop: half(bunShop),
  weddingDecor: half(weddingDecor),
  hall,
  feast,
});
