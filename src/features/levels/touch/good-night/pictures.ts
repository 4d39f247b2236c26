/*
 * Draws the bedroom backdrop and the movable things of the level. Furniture that stays put is
 * painted into the room in its coordinates, while what is dragged, switched or hidden is a picture
 * of its own. Those made with centred have their origin in the middle and use negative
 * coordinates; those made with combine count from the top left corner.
 */
import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { halo } from '../../../../../art/furniture/lights';
import { casement } from '../../../../../art/furniture/windows';
import { inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const WOOD = '#b47c54';
/**
 * Shared by the folded and the spread quilt, so that they read as one thing.
 */
const QUILT = '#f0606c';

/**
 * Painted from back to front: shadow, headboard, mattress with its stripes, pillows, and last the
 * footboard that covers the mattress's lower edge. The parts are centred on x = 560. The nine
 * stripes start at 346 and end at 776, inside the mattress, which reaches from 326 to 794.
 */
const bed =
  shadow(560, 1066, 270, 26) +
  slab(322, 436, 476, 150, WOOD, 44) +
  slab(344, 456, 432, 110, '#e8c8a0', 30) +
  slab(326, 524, 468, 520, '#dce8f8', 26) +
  repeat(9, (i) => box(346 + i * 52, 528, 14, 500, 7, '#cddcf4')) +
  slab(342, 536, 208, 130, '#fff8ec', 40) +
  slab(570, 536, 208, 130, '#fff8ec', 40) +
  slab(316, 1016, 488, 52, WOOD, 16);

/**
 * Fills row by row from (x, y), the centre of the first flower. On the spread quilt, with four
 * columns from (32, 82), flower 5 is in column 1 and row 1, at (88, 140).
 */
const flowers = (columns: number, rows: number, x: number, y: number) =>
  repeat(columns * rows, (i) => {
    const [across, down] = [x + (i % columns) * 56, y + Math.floor(i / columns) * 58];
    return disc(across, down, 14, '#ffc0c4') + disc(across, down, 5, '#ffe070');
  });

/**
 * On and off differ in the shade's colour alone, so swapping the two pictures does not shift the
 * lamp.
 */
const lamp = (shade: string) =>
  centred(
    110,
    140,
    rod('M0 0V56', '#e8c060', 8),
    slab(-28, 54, 56, 12, '#e8c060', 6),
    inked('M-28-62H28L48 8H-48Z', shade),
  );

/**
 * Within a picture, later shapes cover earlier ones, and several rely on it. The blind's moon is a
 * pale disc partly hidden by a second disc in the colour of the cloth. The remote's nine buttons
 * form a grid of three by three, with i % 3 as the column. The swatter's rim is an arc that ends
 * 0.1 beside its start, because an SVG arc that ends exactly where it began draws nothing. The
 * spread quilt's white edge comes last, above the flowers, which begin at y = 82 and so stay clear
 * of it.
 */
export default pictures({
  bedroom: room(
    { wall: '#7c78b8', paper: 'stripes', floor: '#8c6c70', boards: 'planks', line: 640 },
    place(casement(230, 210, { look: 'night' }), 216, 206),
    slab(500, 402, 290, 14, WOOD, 4),
    rug(500, 1206, 700, '#6c88b8', '#a8c0e0'),
    bed,
    slab(204, 650, 112, 112, WOOD, 8),
    slab(198, 634, 124, 24, '#d09c6c', 6),
    slab(216, 674, 88, 56, '#c48c60', 5) + spot(260, 702, 7, '#ffe070'),
    repeat(2, (i) => place(thing('thong-sandal', { size: 84 }), 196 + i * 34, 890 + i * 30)),
  ),
  neon: centred(
    210,
    190,
    halo(0, 0, 94, 0.25),
    slab(-84, -52, 168, 100, '#40205c', 14),
    stroke('M-76-44H76V40H-76Z', '#5cf0f0', 5),
    label('烧烤', 0, 18, 58, '#ff70b8'),
  ),
  blind: combine(
    226,
    200,
    slab(2, 2, 222, 196, '#485898', 4),
    repeat(7, (i) => box(4, 26 + i * 25, 218, 3, 0, '#38467c')),
    disc(112, 96, 36, '#ffe9a0') + disc(130, 84, 32, '#485898'),
  ),
  blindRail: centred(
    240,
    70,
    slab(-24, -14, 48, 26, '#ffe45c', 9),
    slab(-116, 4, 232, 16, '#f4e4c8', 6),
  ),
  lampOn: lamp('#fff4a8'),
  lampOff: lamp('#c0a8b0'),
  lampLight: centred(300, 300, halo(0, 0, 148, 0.3)),
  remote: centred(
    64,
    110,
    slab(-21, -50, 42, 100, '#48445c', 10),
    spot(0, -33, 9, '#f0483c'),
    repeat(9, (i) => disc(-11 + (i % 3) * 11, -6 + Math.floor(i / 3) * 17, 4, '#e8e8f8')),
  ),
  swatter: centred(
    90,
    170,
    rod('M0 10V76', '#f8b830', 14),
    oval(0, -32, 38, 46, '#e8f4f8'),
    stroke('M-20-68V4M0-76V12M20-68V4M-34-52H34M-38-32H38M-34-12H34', '#90a4b8', 2),
    rod('M0-78a38 46 0 1 0 .1 0', '#f8b830', 7),
    inked('M8-60L-14-28H0L-8-4L16-38H2Z', '#ffe45c'),
  ),
  perfume: centred(
    84,
    104,
    slab(-10, -36, 20, 22, '#f4c24f', 3),
    rod('M10-30H22', '#f4c24f', 4) + spot(28, -30, 11, '#c060c8'),
    slab(-34, -16, 68, 62, '#f8b0d8', 20),
    label('香', 0, 28, 34, '#a03878'),
  ),
  clip: centred(
    64,
    96,
    inked('M-22-44l12-2L0-4V42H-12L-14 0Z', '#58d088'),
    inked('M22-44l-12-2L0-4V42H12L14 0Z', '#40b870'),
    spot(0, -2, 8, '#dce4ec'),
  ),
  bone: centred(
    110,
    64,
    inked(
      'M-26-9H26a14 14 0 1 1 20 9a14 14 0 1 1-20 9H-26a14 14 0 1 1-20-9a14 14 0 1 1 20-9Z',
      '#fffaf0',
    ),
  ),
  blossom: thing('cherry-blossom', { size: 40 }),
  mosquito: centred(
    70,
    60,
    stroke('M-8 4l-12 18M0 6l-2 20M8 4l8 18M16-2L30 18', '#302838', 2.5),
    inked('M0-6Q-30-34-30-16Q-26-4 0-6Q-8-36 6-28Q12-18 0-6Z', '#e8f8ff'),
    oval(-10, 2, 17, 8, '#302838') + stroke('M-18-3v10M-10-4v12M-2-3v10', '#fff', 2.5),
    disc(13, -4, 9, '#302838') + disc(15, -6, 4, '#ff5050'),
  ),
  bite: centred(30, 30, disc(0, 0, 13, '#ff8888'), disc(0, 0, 5, '#e8404c')),
  teeth: centred(
    56,
    30,
    slab(-23, -11, 46, 22, '#ffffff', 9),
    stroke('M-21 0l7-4l7 7l7-7l7 7l7-7l7 4', '#8c5058', 2),
  ),
  basket: centred(
    200,
    110,
    shadow(0, 36, 98, 18),
    inked('M-92-8Q-96 46 0 46T92-8Z', '#e89848'),
    oval(0, -8, 92, 34, '#f8bc70') + oval(0, -4, 74, 23, '#fff0d8'),
    label('猫窝', 0, 40, 22, '#fff'),
  ),
  foldedQuilt: centred(
    190,
    116,
    slab(-88, 6, 176, 46, '#d84858', 22),
    slab(-88, -50, 176, 76, QUILT, 22),
    flowers(3, 1, -56, -14),
  ),
  quilt: combine(
    230,
    300,
    slab(4, 4, 222, 292, QUILT, 30),
    flowers(4, 4, 32, 82),
    slab(2, 2, 226, 46, '#fff8ec', 20),
  ),
  handset: centred(
    64,
    96,
    faint(0.4, oval(0, 0, 32, 47, '#a0f0ff')),
    slab(-22, -38, 44, 76, '#38344c', 7),
    box(-17, -31, 34, 60, 3, '#ff88c8'),
    shape('M-7-12L11 0L-7 12Z', '#fff'),
  ),
  video: centred(
    250,
    350,
    slab(-120, -170, 240, 340, '#38344c', 26),
    box(-108, -154, 216, 308, 14, '#ff88c8'),
    shape('M0-154L-108 90V140H108V90Z', '#ffd0e8'),
  ),
  pause: centred(
    80,
    80,
    spot(0, 0, 36, '#38344c'),
    box(-15, -17, 10, 34, 3, '#fff'),
    box(5, -17, 10, 34, 3, '#fff'),
  ),
  goodNight: centred(
    420,
    150,
    slab(-204, -66, 408, 132, '#303870', 66),
    place(thing('crescent-moon', { size: 96 }), -184, -48),
    label('宝贝晚安', 46, 22, 62, '#ffe9a0'),
  ),
});
