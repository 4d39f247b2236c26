import { type Colour, darker, lighter } from '../../../../art/colour';
import { combine, type Drawing, pictures } from '../../../../art/drawing';
import { halo } from '../../../../art/furniture';
import {
  at,
  awning,
  bunting,
  inked,
  lantern,
  rod,
  roof,
  shadow,
  slab,
  spot,
  sweptRoof,
} from '../../../../art/map';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../../../../art/shapes';

// A stall stands on 0 0 and is drawn in two layers, between which its cook works. Its name board
// is 290 units up, its counter 84.

const WOOD = '#b87444';
const STEEL = '#c8d0dc';

const layer = (...svg: string[]): Drawing => ({
  ...combine(300, 360, at(150, 340, 1, ...svg)),
  scale: 1.2,
});

const nameBoard = (colour: Colour) =>
  slab(-112, -314, 224, 48, '#f5c04a', 10) + box(-107, -309, 214, 38, 7, darker(colour, 0.35));

const lanterns = (y: number) => mirrored(0, halo(-122, y, 26, 0.2) + lantern(-122, y, 1.9));

const bulbs = (y: number) =>
  repeat(5, (i) => halo(i * 50 - 100, y, 13, 0.25) + disc(i * 50 - 100, y, 6, '#fff6c8'));

const jars = (x: number, y: number) =>
  repeat(3, (i) =>
    slab(x + i * 26, y - 26, 20, 26, ['#e2574c', '#7ab85c', '#f0a03c'][i] as Colour, 6),
  ) + slab(x - 6, y, 84, 6, WOOD);

/** The lit inside of a shop. */
const kitchen = (wall: Colour) =>
  layer(
    shadow(0, 2, 146, 14),
    slab(-132, -262, 264, 262, wall),
    box(-114, -240, 228, 200, 0, '#ffd88a'),
    oval(0, -150, 108, 78, '#ffeab0'),
    jars(26, -176),
  );

const shopCounter = (colour: Colour) =>
  slab(-126, -76, 252, 76, colour, 3) +
  stroke(
    repeat(8, (i) => `M${i * 28 - 98} -70V-4`),
    darker(colour, 0.16),
    2,
  ) +
  slab(-136, -86, 272, 14, '#f4d8a4', 5);

/** The poles of a cart, and the cloth at its back. */
const booth = (cloth: Colour) =>
  layer(
    shadow(0, 2, 140, 14),
    inked('M-112-250H112V-60H-112Z', cloth),
    oval(0, -156, 104, 76, lighter(cloth, 0.5)),
    mirrored(0, rod('M-114-60V-256', WOOD, 8)),
  );

const wheel = (x: number) =>
  spot(x, -22, 24, '#4a4458') + disc(x, -22, 15, '#f0e0c0') + spot(x, -22, 5, '#c8483c');

const cart = (colour: Colour) =>
  [
    rod('M-124-62l-20-16', STEEL, 6),
    slab(-124, -78, 248, 62, colour, 8),
    box(-120, -28, 240, 8, 4, darker(colour, 0.16)),
    slab(-132, -86, 264, 13, STEEL, 5),
    wheel(-104) + wheel(104),
  ].join('');

const shopCurtain = (colour: Colour) =>
  repeat(
    6,
    (i) => slab(i * 38 - 114, -250, 38, 30, colour, 3) + disc(i * 38 - 95, -233, 5, '#fff'),
  );

const parasol = (colour: Colour) =>
  inked(`M-146-236Q-130-326 0-330T146-236${repeat(4, () => 'q-36 18-73 0')}Z`, colour) +
  mirrored(0, shape('M0-329Q-66-310-73-236q-36 17-71 0Q-128-324 0-329Z', '#fff3dc'));

export default pictures({
  jianzhu1Back: kitchen('#c2453f'),
  jianzhu1: layer(
    shopCounter('#b8503c'),
    sweptRoof(-148, -244, 296, 76, '#3f9478'),
    nameBoard('#d8402c'),
    lanterns(-216),
  ),
  jianzhu2Back: kitchen('#f0e0c4'),
  jianzhu2: layer(
    shopCounter('#c8905c'),
    shopCurtain('#3c6cb8'),
    roof(-146, -250, 292, 72, '#6a7ca8'),
    nameBoard('#3c6cb8'),
    lanterns(-216),
  ),
  jianzhu3Back: kitchen('#8a5634'),
  jianzhu3: layer(
    shopCounter('#8aac54'),
    sweptRoof(-148, -244, 296, 76, '#e8a83c'),
    bunting(-116, -240, 232, 5),
    nameBoard('#9a4a28'),
    lanterns(-216),
  ),
  cartBack: booth('#ffc878'),
  jianzhuS1: layer(
    cart('#e2574c'),
    bulbs(-220),
    awning(-142, -284, 284, 46, '#e2483f'),
    nameBoard('#e2483f'),
  ),
  jianzhuS2: layer(cart('#3fa8a0'), bulbs(-220), parasol('#3fa8a0'), nameBoard('#2c8880')),
  jianzhuS3: layer(
    cart('#f0a03c'),
    bulbs(-220),
    inked(`M0-338L146-256v18${repeat(8, () => 'l-18.25 12-18.25-12')}v-18Z`, '#f08a3c'),
    stroke('M-144-256H144', '#fff3dc', 5),
    nameBoard('#c8582c'),
  ),
  jianzhuS4: layer(
    cart('#d870a8'),
    bulbs(-220),
    awning(-142, -284, 284, 46, '#9a64d0'),
    nameBoard('#7a48b8'),
  ),
  shutter: combine(
    232,
    160,
    slab(1, 1, 230, 158, '#b8bccc'),
    stroke(
      repeat(9, (i) => `M3 ${16 + i * 16}H229`),
      '#9094ac',
      3,
    ),
  ),
  forRent: combine(
    170,
    126,
    stroke('M34 42L85 6L136 42', '#f5d890', 4),
    spot(85, 7, 5, '#f5c04a'),
    slab(4, 38, 162, 84, '#f5c04a', 12),
    box(11, 45, 148, 70, 8, '#e0382e'),
  ),
  barrier: combine(
    330,
    190,
    shadow(165, 176, 160, 12),
    repeat(3, (row) =>
      repeat(4 - row, (i) => slab(150 + i * 42 + row * 21, 156 - row * 22, 42, 22, '#a85c50', 2)),
    ),
    rod('M24 178V70M136 178V70', '#8890a8', 7),
    slab(4, 54, 152, 62, '#f5c04a', 6),
    label('施工队', 80, 98, 36, '#4a2c1a'),
  ),
});
