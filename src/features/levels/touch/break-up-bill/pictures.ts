/*
 * Draws the flat, the blank bill and the things to drag as vector pictures. The scene finds a
 * picture by the name of its node, so a key renamed here must be renamed there too. Drawings made
 * with centred have their origin in the middle, hence the negative coordinates, while combine
 * counts from the top left corner.
 */
import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { tights } from '../../../../../art/hosiery';
import { inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { disc, label, repeat, shape, stroke } from '../../../../../art/shapes';

/**
 * The whole and the torn pillow share this outline, so nothing jumps when the level swaps them.
 */
const PILLOW = inked('M-66-36Q0-46 66-36Q56 0 66 36Q0 46-66 36Q-56 0-66-36Z', '#c8dcf8');
/**
 * Belongs to the backdrop and uses its coordinates. The bar runs at y 876 from x 214 to 298; the
 * scene puts the tights at 256, 936, midway below it.
 */
const CLOTHES_HORSE =
  shadow(256, 1036, 58, 10) + rod('M214 1032V876H298V1032M204 1034h20M288 1034h20', '#f4ece0', 6);
/**
 * Here x is the middle and y the top of the case; the slanted tip reaches y - 28. In the gift, y
 * -20 gives a case from -20 to 6, and the box, drawn later from -4 down, hides its foot.
 */
const lipstick = (x: number, y: number) =>
  inked(`M${x - 7} ${y}v-18l14-10v28Z`, '#e0284c') + slab(x - 10, y, 20, 26, GOLD, 2);
/**
 * One shoe, with its sole from x - 26 to x + 34. The pair uses 8 and -24, so the soles span -18 to
 * 42 and -50 to 10 and overlap within the width of 110.
 */
const sneaker = (x: number) =>
  inked(
    `M${x - 22}-18Q${x - 10}-12 ${x + 2}-18Q${x + 8}-4 ${x + 22}-2Q${x + 34} 2 ${x + 32} 14H${x - 24}Z`,
    '#f0483a',
  ) +
  stroke(`M${x + 1}-6l9-5M${x + 8} 1l8-5`, '#fff', 3) +
  slab(x - 26, 10, 60, 9, '#fff', 4);

/**
 * The sheet's nine rules lie 33 apart, from y 60 to y 324, and leave eight rows between them, one
 * for each of a payer's eight items. The step must match the one in Column.write.
 */
export default pictures({
  flat: room(
    { wall: '#e8dcf0', paper: 'stripes', floor: '#d8b490', boards: 'planks', line: 780 },
    rug(510, 1120, 400, '#b8c8e8', '#fff'),
    CLOTHES_HORSE,
  ),
  sheet: combine(
    286,
    350,
    slab(3, 8, 280, 338, '#fffaf0', 6),
    stroke(
      repeat(9, (i) => `M16 ${60 + i * 33}H270`),
      '#e0d4c0',
      2,
    ),
    spot(143, 10, 8, '#e8403c'),
  ),
  音乐盒: centred(
    90,
    96,
    thingAt('musical-notes', -26, -48, 52),
    slab(-38, 4, 76, 40, '#c88858', 5),
    rod('M38 24h6v-12', GOLD, 3),
    disc(0, 24, 8, GOLD),
  ),
  锦旗: centred(
    130,
    190,
    inked('M-54-82H54V54L0 88L-54 54Z', '#c82c30'),
    rod('M-60-82H60', GOLD, 7),
    label('感动', 0, -24, 38, '#ffe9a0'),
    label('女友', 0, 26, 38, '#ffe9a0'),
  ),
  砖戒: centred(
    60,
    66,
    `<circle cy="14" r="14" fill="none" stroke="${GOLD}" stroke-width="6"/>`,
    slab(-24, -28, 48, 28, '#d8684c', 2),
    stroke('M-24-14H24M0-28v14M-12-14V0M12-14V0', '#f0c8a8', 2),
    shape('M18-33l4 9l9 4l-9 4l-4 9l-4-9l-9-4l9-4Z', '#fff'),
  ),
  炸鸡汉堡: thing('hamburger', { size: 90 }),
  水晶凉鞋: thing('womans-sandal', { size: 90, tint: '#a8e0f8' }),
  黑丝: tights(),
  礼物盒关: thing('wrapped-gift', { size: 100 }),
  '520礼物盒打开': centred(
    104,
    104,
    lipstick(-27, -20),
    lipstick(0, -22),
    lipstick(27, -20),
    slab(-44, -4, 88, 52, '#f890b4', 4),
    label('520', 0, 34, 32, '#fff'),
  ),
  银行卡: thing('credit-card', { size: 90 }),
  运动鞋: centred(110, 62, sneaker(8), sneaker(-24)),
  手表: thing('watch', { size: 60 }),
  睡衣: centred(
    96,
    116,
    inked(
      'M-18-54L0-38L18-54Q34-50 40-40Q34-8 40 46Q0 60-40 46Q-34-8-40-40Q-34-50-18-54Z',
      '#78b4e8',
    ),
    stroke('M-26-44Q-21-8-26 48M26-44Q21-8 26 48M-13-42V51M13-42V51', '#b4d8f8', 4),
    stroke('M-18-52L0-36L18-52M0-36V54', '#fff', 4),
    repeat(3, (i) => disc(0, i * 24 - 14, 4, '#3c78b8')),
  ),
  剃须刀: thing('razor', { size: 76 }),
  西装: centred(
    170,
    200,
    inked('M-30-86L0-70L30-86L72-60L80 50H52V90H-52V50H-80L-72-60Z', '#4a5070'),
    shape('M-24-80L0-10L24-80Z', '#fff'),
    shape('M-7-70H7L10-30L0-10L-10-30Z', '#d8453e'),
  ),
  ns游戏机: thing('video-game', { size: 90 }),
  房产证: centred(
    96,
    76,
    slab(-44, -32, 88, 64, '#b82830', 5),
    label('房产证', 0, 10, 26, '#ffe9a0'),
  ),
  化妆品: combine(100, 90, thingAt('lipstick', 0, 10, 76), thingAt('lotion-bottle', 30, 4, 80)),
  臭袜子: thing('socks', { size: 84, tint: '#b8a858' }),
  剪刀2: thing('scissors', { size: 80 }),
  购物袋: thing('shopping-bags', { size: 110 }),
  枕头: centred(
    140,
    96,
    PILLOW,
    stroke('M-20-6l40 8M-12-12l-2 14M2-10l-2 14M16-6l-2 14', '#e8403c', 2),
  ),
  枕破: centred(
    140,
    96,
    PILLOW,
    repeat(4, (i) => spot(-30 + i * 20, (i % 2) * 8 - 6, 15, '#ffffff')),
  ),
});
