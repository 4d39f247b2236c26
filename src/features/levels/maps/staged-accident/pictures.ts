import { backdrop } from '../../../../../art/backdrops';
import { house } from '../../../../../art/buildings';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { icon } from '../../../../../art/icons';
import { thickChain } from '../../../../../art/jewellery';
import { at, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { endingBanner, note } from '../../../../../art/notices';
import { face, posed } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { sportsCar } from '../../../../../art/vehicles';
import { DRIVER, ONLOOKERS } from './cast';

const SHOP_WIDTH = 250;
const SHOPS = (
  [
    ['#e0e4c0', '#d8983c', '瓜子西瓜'],
    ['#f0d8b8', '#d8584c', '表演培训'],
    ['#c8dce8', '#4c88c8', '跌打损伤'],
    ['#e8ccd4', '#58a868', '记录仪'],
    ['#d8d0e8', '#8868b8', '法律咨询'],
  ] as const
).map(([wall, colour, sign]) => house({ width: SHOP_WIDTH, floors: 1, wall, colour, sign }));

/** They have brought melon, and one of them marks the performance. */
const audience =
  ONLOOKERS.map((look, i) => at(200 + i * 150, 490, 0.5, posed(look))).join('') +
  thingAt('watermelon', 196, 404, 44) +
  thingAt('watermelon', 646, 404, 44) +
  thingAt('popcorn', 796, 400, 46) +
  rod('M540 440V372', '#c89058', 4) +
  slab(528, 332, 76, 52, '#fffaf0', 5) +
  label('演技', 566, 353, 18, '#4a2c1a') +
  label('2分', 566, 377, 22, '#a82820');

/** Both cars stopped well short of him, as the tape shows. */
const cars =
  place(sportsCar('#e8584c'), -10, 470, { width: 470, flip: true }) +
  place(sportsCar('#4c5c84'), 590, 470, { width: 470 }) +
  rod('M462 640L392 1010', '#ffd84c', 10) +
  stroke(
    repeat(12, (i) => `M${459 - i * 5.7} ${656 + i * 30}h5`),
    '#4a2c1a',
    2,
  ) +
  slab(340, 890, 116, 40, '#fffaf0', 6) +
  label('相距5米', 398, 919, 26, '#a82820');

/** He came prepared. */
const camp =
  inked('M356 1066H668L690 1160H334Z', '#e8d090') +
  stroke(
    repeat(11, (i) => `M${378 + i * 27} 1070l${(i - 5) * 4} 86`),
    '#c8ac68',
    2,
  ) +
  slab(346, 1076, 70, 76, '#f8a8b8', 22) +
  shadow(420, 1232, 46, 6) +
  slab(380, 1166, 80, 66, '#58b868', 4) +
  box(404, 1171, 32, 32, 0, '#fff') +
  repeat(5, (i) =>
    box(407 + ((i * 2) % 3) * 9, 1174 + Math.floor((i * 2) / 3) * 9, 8, 8, 0, '#343844'),
  ) +
  label('支持扫码', 420, 1225, 17, '#fff') +
  note(530, 1172, -8, '今日台词', '哎呦哎呦') +
  slab(600, 1166, 30, 62, '#d8584c', 8) +
  slab(604, 1156, 22, 14, '#d8dce4', 3) +
  thingAt('teacup-without-handle', 632, 1190, 42);

export default pictures({
  street: backdrop(
    box(0, 0, 1000, 500, 0, '#b4e0f4'),
    ...SHOPS.map((shop, i) => place(shop, (i - 0.5) * SHOP_WIDTH, 400 - shop.height)),
    box(0, 400, 1000, 104, 0, '#d8d0c4') + box(0, 504, 1000, 14, 0, '#a8a098'),
    box(0, 518, 1000, 816, 0, '#8c909c'),
    repeat(6, (i) => box(20 + i * 180, 960, 110, 12, 4, '#f4f0e0')),
    oval(700, 720, 50, 18, '#6c707c') + stroke('M668 714h64M664 724h72', '#8c909c', 3),
    audience,
    cars,
    camp,
  ),
  Chepai: centred(
    130,
    50,
    slab(-62, -21, 124, 42, '#3868c8', 5),
    label('88888', 0, 12, 34, '#fff'),
  ),
  Xiaojingren: centred(
    60,
    90,
    slab(-16, 30, 32, 12, GOLD, 3),
    inked('M-9 30L-12-12Q0-20 12-12L9 30Z', GOLD),
    inked('M-10-12L-28-30L-22 4ZM10-12L28-30L22 4Z', GOLD),
    spot(0, -28, 10, GOLD),
  ),
  MoTongChe: thing('motor-scooter', { size: 200 }),
  TouKui: centred(
    84,
    76,
    shadow(0, 30, 38, 6),
    inked('M-34 28Q-42-32 2-32T36 28Z', '#f8c040'),
    inked('M-35-6H4Q10 14-4 16H-36Z', '#a8e4f8'),
    stroke('M8-22q14 4 18 18', '#fff', 4),
  ),
  贵妇菜篮: combine(
    96,
    104,
    thingAt('leafy-green', 2, 4, 54),
    thingAt('carrot', 46, 8, 48),
    thingAt('handbag', 3, 14, 90),
  ),
  Shouji: thing('mobile-phone', { size: 70 }),
  JingShoubiao: centred(
    56,
    70,
    slab(-10, -32, 20, 64, GOLD, 6),
    spot(0, 0, 22, GOLD) + disc(0, 0, 15, '#fffaf0') + stroke('M0-11V0h8', '#4a2c1a', 3),
  ),
  JingXiangLian: thickChain,
  YiFu: centred(
    110,
    90,
    inked('M-16-36L-40-28L-52 26L-36 30L-28 0V38H28V0L36 30L52 26L40-28L16-36Z', '#c8483c'),
    inked('M-14-36H14L6 38H-6Z', '#3c3848'),
  ),
  FaXing: icon(face(DRIVER)),
  briefcase: combine(100, 104, shadow(50, 94, 48, 8), thingAt('briefcase', 0, 0, 100)),
  Money: thing('dollar-banknote', { size: 90 }),
  DaJingYa: centred(
    44,
    48,
    slab(-9, -10, 18, 22, '#ffd84c', 5),
    inked('M12-22l3 7l6 3l-6 3l-3 7l-3-7l-7-3l7-3Z', '#fff'),
  ),
  magnifier: centred(
    170,
    170,
    rod('M30 30L72 72', '#8c5838', 14),
    `<circle r="40" fill="#d8f4ff" fill-opacity=".5" stroke="${GOLD}" stroke-width="9"/>`,
    stroke('M-24-8Q-20-22-6-26', '#fff', 5),
  ),
  banner: endingBanner('腿不疼了！'),
});
