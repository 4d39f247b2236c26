/*
 * Draws the movable things, panels, icons and the banner of the in-laws level. Small helpers build
 * what occurs more than once, such as a dish, a button or the thermometer, and the exported table
 * gives each finished picture a key. Shapes are given around 0, 0 in the centred pictures and from
 * the top left corner in the combined ones, and later shapes are painted over earlier ones.
 */
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { AIR_CONDITIONER } from '../../../../../art/furniture/air-conditioner';
import { mobile } from '../../../../../art/furniture/mobile';
import { at, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { endingBanner, note } from '../../../../../art/notices';
import { posed } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { FATHER, NEW_RED } from './cast';

/**
 * The column starts at y 5 and grows upwards by 3 for each degree above 20. At 38 degrees it is 54
 * long and ends at y -49, at 26 it is 18 long and ends at -13. At 20 it has no length, below that
 * it would point down, and above 43 it would leave the case, whose top is at -65.
 */
const thermometer = (degrees: number, colour: string) =>
  centred(
    80,
    134,
    slab(-38, -65, 76, 130, '#fffaf0', 10),
    rod(`M0 5v${(20 - degrees) * 3}`, colour, 8) + spot(0, 9, 12, colour),
    label(`${degrees}°`, 2, 55, 32, colour),
  );

/**
 * The cable and the rest go in first, so the unit covers them, while the display comes last and
 * lies on top. Both states share the frame of 420 by 300, so one can replace the other at the same
 * place without a jump.
 */
const airConditioner = (display: string, ...more: string[]) =>
  combine(420, 300, ...more, AIR_CONDITIONER, display);
/**
 * Takes the middle of the plug, not its corner: the slab is 44 by 40 and starts 22 to the left and
 * 20 above.
 */
const plug = (x: number, y: number) => slab(x - 22, y - 20, 44, 40, '#f08838', 10);

/**
 * The bowl is drawn after the food and hides whatever reaches below its rim at y 4, so the food
 * seems to lie inside.
 */
const dish = (...food: string[]) =>
  centred(110, 100, ...food, inked('M-50 4H50Q46 42 0 44Q-46 42-50 4Z', '#fffaf0'));

/**
 * The corner radius of 33 is half the height of 66, which makes the ends round. The width is
 * fixed, so longer words need a smaller label.
 */
const button = (words: string, colour: string) =>
  centred(174, 78, slab(-83, -33, 166, 66, colour, 33), label(words, 0, 12, 34, '#fff'));

/**
 * Drawn once and used at two sizes, for the drawer and for the hand. Scaled from 110 to a width of
 * 72, its height of 90 becomes about 59, which just fits the held picture's frame of 72 by 60.
 */
const deed = centred(
  110,
  90,
  slab(-52, -41, 104, 82, '#c82c30', 5),
  shape('M0-34L20-16H13V-4H-13V-16H-20Z', '#ffd870'),
  label('房产证', 0, 29, 30, '#ffd870'),
);

/**
 * The scene puts pictures by these keys, so a key and the name passed to put() have to change
 * together. hot and mild come from the same helper and have the same frame, which lets one be
 * redrawn as the other. The grooves of the washboard widen by 3 on each side with every 12
 * downwards, from 68 to 80, and so follow its slanting edges.
 */
export default pictures({
  kongTiaoGuan: airConditioner(
    '',
    rod('M270 60Q330 60 322 130T346 210', '#fffaf0', 6),
    rod('M336 244v20M356 244v20', '#c8d0dc', 5) + plug(346, 226),
  ),
  kongTiaoKai: airConditioner(
    label('26', 233, 50, 30, '#68f0c0'),
    rod('M270 60Q360 50 353 150', '#fffaf0', 6) + plug(353, 160),
    repeat(4, (i) => stroke(`M${56 + i * 56} 116q-14 18 0 34t-6 36`, '#58b8f0', 7)),
  ),
  hot: thermometer(38, '#e84838'),
  mild: thermometer(26, '#3890d8'),
  coolAir: thing('snowflake', { size: 80 }),
  news: centred(
    230,
    150,
    box(-115, -75, 230, 150, 0, '#4878c8'),
    thingAt('office-building', 0, -62, 90),
    thingAt('woman-office-worker', -88, -62, 90),
    box(-115, 16, 230, 60, 0, '#d83838'),
    label('婆媳矛盾', 0, 52, 38, '#fff'),
  ),
  newsIcon: thing('television', { size: 80 }),
  teaTable: centred(
    420,
    110,
    shadow(0, 44, 200, 10),
    slab(-180, 0, 22, 46, '#8c5838') + slab(158, 0, 22, 46, '#8c5838'),
    inked('M-180-48H180L204 4H-204Z', '#b87848') + slab(-204, 4, 408, 14, '#8c5838', 4),
  ),
  /** Where he kneels. */
  washboard: centred(
    200,
    90,
    shadow(0, 36, 96, 10),
    inked('M-74-34H74L92 34H-92Z', '#e8c088'),
    stroke(
      repeat(5, (i) => `M${-68 - i * 3} ${-22 + i * 12}H${68 + i * 3}`),
      '#a87840',
      4,
    ),
  ),
  cot: centred(
    170,
    110,
    shadow(0, 46, 80, 8),
    repeat(5, (i) => rod(`M${-48 + i * 24} -20V24`, '#fff3da', 6)),
    rod('M-72-30V46M72-30V46M-72-20H72', '#e8b878', 9) + slab(-72, 18, 144, 18, '#f8b8c8', 6),
  ),
  baby: thing('baby', { size: 80 }),
  broomIcon: thing('broom', { size: 80 }),
  jiTang: dish(oval(0, 4, 48, 12, '#f8d060'), thingAt('poultry-leg', -34, -48, 72)),
  chaoNanGua: dish(
    oval(-22, -8, 22, 26, '#e87820') + oval(22, -8, 22, 26, '#e87820'),
    inked('M0-36C26-36 26 18 0 18C-26 18-26-36 0-36Z', '#f89830'),
    rod('M0-36q0-8 8-9', '#589848', 5),
  ),
  jiuPing: centred(
    76,
    120,
    inked('M-8-52H8V-26Q24-18 24 0V52H-24V0Q-24-18-8-26Z', '#48985c'),
    slab(-10, -57, 20, 12, '#e84838', 3) + box(-21, 2, 42, 40, 3, '#fff3da'),
    label('酒', 0, 34, 32, '#c82c30'),
  ),
  shouJi: mobile('#fff0e0', thingAt('shopping-cart', -21, -20, 42), spot(26, -38, 10, '#e83838')),
  saoZhou: centred(
    100,
    230,
    rod('M14-108L0 40', '#b87848', 9),
    inked('M-14 36L16 40L40 108Q-4 116-44 102Z', '#f0c860'),
    stroke('M-8 60L-24 100M0 62L-2 104M10 62L20 102', '#b88830', 3) +
      rod('M-16 48L18 52', '#e84838', 6),
  ),
  zhiTuan: centred(
    90,
    84,
    shadow(0, 32, 38, 8),
    inked('M-36-6L-24-30L2-24L20-34L38-8L30 10L34 26L4 34L-28 26Z', '#fff'),
    stroke('M-24-30L-12-4L-28 26M-12-4L2-24M38-8L22 0M4 34L-2 20', '#b8c0cc', 3),
    stroke('M8-6v22M-3 5h22', '#e84838', 7),
  ),
  bingLi: centred(
    220,
    200,
    slab(-104, -94, 208, 188, '#fff', 8) + box(-102, -92, 204, 54, 6, '#58b0a0'),
    label('婆婆的病历', 0, -52, 34, '#fff'),
    label('腰肌劳损', 0, 10, 36, '#c82c30'),
    label('带娃累的', 0, 62, 32, '#4a2c1a'),
  ),
  cart: centred(
    390,
    226,
    slab(-190, -110, 380, 220, '#444858', 22) + box(-180, -100, 360, 200, 14, '#fff8f0'),
    label('媳妇的购物车', 0, -60, 32, '#4a2c1a'),
    thingAt('baby-bottle', -112, -46, 66) +
      thingAt('lipstick', -34, -46, 66) +
      thingAt('handbag', 44, -46, 66),
  ),
  btn_mai: button('全部买下', '#f07830'),
  btn_shanchu: button('全部删除', '#8890a0'),
  cartIcon: thing('shopping-cart', { size: 80 }),
  parcels: combine(
    170,
    150,
    thingAt('package', 0, 60, 90),
    thingAt('package', 78, 60, 90),
    thingAt('shopping-bags', 40, 0, 86),
  ),
  fangChanZheng: deed,
  heldDeed: combine(72, 60, place(deed, 0, 0, { width: 72 })),
  yiFu: centred(
    140,
    150,
    rod('M0-48V-60q12-8 0-12', '#b87848', 4),
    inked('M-16-50L-44-40L-66 22L-44 30L-36 4V62H36V4L44 30L66 22L44-40L16-50Z', NEW_RED),
    stroke('M-16-48L0-32L16-48M0-32V60', '#ffd870', 5),
    repeat(3, (i) => disc(-16, -12 + i * 26, 6, '#ffd870') + disc(16, -12 + i * 26, 6, '#ffd870')),
  ),
  father: centred(150, 240, at(0, 112, 0.66, posed(FATHER)), note(0, 44, -6, '别说我在')),
  banner: endingBanner('婆媳一条心'),
});
