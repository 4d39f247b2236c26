/*
 * Draws the level's pictures as strings of SVG markup. Small helpers return fragments, which are
 * joined or listed in painting order, so a later one covers an earlier one. The backdrop is made
 * of village, water and ship, while movable things get pictures of their own. Drawings needed in
 * two versions, such as deck, car and paint can, are functions of their colour, which keeps the
 * outlines identical.
 */
import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import {
  at,
  bunting,
  bush,
  crate,
  inked,
  pane,
  rod,
  roof,
  scatter,
  shadow,
  slab,
  spot,
  tree,
} from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { cloud } from '../../../../../art/outdoors';
import { box, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { sportsCar } from '../../../../../art/vehicles';
import type { Colour } from '../../../../people/colour';

/**
 * Drawn in small units, then enlarged 1.5 times and moved to (x, y). For cottage(446, 500) the
 * wall starts at 446 + 1.5 * 4 = 452 and is 1.5 * 56 = 84 wide.
 */
const cottage = (x: number, y: number, tiles: Colour) =>
  at(
    x,
    y,
    1.5,
    slab(4, 0, 56, 34, '#fff6e4'),
    roof(0, 0, 64, 18, tiles),
    pane(12, 9, 14, 14),
    pane(38, 9, 14, 14),
  );

/**
 * Some places here must agree with the scene. The dark doorway runs from x 244 to 396 and starts
 * at y 520; the scene hangs the 156 wide shutter at its middle, x 320. The poles at x 740 and 560
 * carry the radar and the camera. Moving one of these means moving its partner in the scene as
 * well.
 */
const village = [
  box(0, 0, 1000, 600, 0, '#b4e0f4') + cloud(700, 190, 90, '#fff') + cloud(270, 300, 70, '#fff'),
  shape('M0 600V430Q140 330 300 420Q480 300 640 400Q820 320 1000 440V600Z', '#a4d0c0'),
  oval(700, 610, 480, 150, '#a8d490') + cottage(446, 500, '#6c88a8') + cottage(606, 486, '#d8604c'),
  box(0, 590, 1000, 190, 0, '#dccca8') + tree(900, 620, 4) + tree(80, 620, 4.4),
  bush(480, 596, 2) + bush(790, 596, 2) + crate(110, 690, 56),
  slab(210, 450, 220, 210, '#f4e4c8') + at(190, 452, 2, roof(0, 0, 130, 28, '#d8604c')),
  box(244, 520, 152, 138, 0, '#4a4058') + plaque('油漆店', 320, 460, 32, '#3c7cb8'),
  rod('M740 620V410M560 610V480', '#8c98a8', 10),
];

/**
 * The quay is drawn after the water and covers its upper edge, reaching from y 764 to 792 where
 * the water starts at 790. The waves form two rows of nine: number 11 gets x = (11 % 9) * 120 =
 * 240 and y = 1300 + 22, as odd ones sit 22 lower.
 */
const water = [
  box(0, 790, 1000, 544, 0, '#54a8dc'),
  repeat(15, (i) => slab(i * 70 - 10, 764, 70, 28, i % 2 ? '#b8ac98' : '#c8bca8', 5)),
  stroke(
    repeat(18, (i) => `M${(i % 9) * 120} ${(i < 9 ? 836 : 1300) + (i % 2) * 22}q14-12 28 0t28 0`),
    '#a8dcf4',
    4,
  ),
];

/** The ship under the deck, and its bridge behind it. */
const carrier = [
  oval(450, 1284, 350, 20, '#d8f0fc'),
  inked('M100 1190L800 1060Q796 1210 716 1284H150Z', '#6c7890'),
  shape('M142 1266H734L716 1284H150Z', '#c84c40') + label('村造一号', 480, 1250, 44, '#f0f4f8'),
  repeat(4, (i) => spot([250, 320, 640, 710][i] ?? 0, 1228, 12, '#bfe8fa')),
  rod('M270 856V800', '#8c98a8', 5) +
    at(270, 802, 1.3, bunting(0, 0, 84, 10)) +
    rod('M380 884V800', '#8c98a8', 5),
  slab(226, 884, 180, 64, '#8c98b0', 6) + slab(240, 848, 110, 40, '#a8b4c8', 6),
  repeat(3, (i) => slab(252 + i * 30, 858, 24, 18, '#bfe8fa', 3)) +
    label('01', 366, 930, 36, '#fff'),
];

/**
 * Both decks share this outline and frame, so the new one can fade in over the rusty one without a
 * shift. Coordinates in combine count from the upper left corner.
 */
const deck = (colour: Colour, ...marks: string[]) =>
  combine(940, 330, inked('M130 40H660L772 155L730 286H66Z', colour), ...marks);

/**
 * The painted and the scraped car differ in colour alone, so exchanging one for the other looks
 * like paint coming off.
 */
const car = (colour: Colour) => combine(230, 90, place(sportsCar(colour), 0, 0, { width: 230 }));

/**
 * Coordinates in centred count from the middle of the frame, which is why they run into the
 * negative here.
 */
const can = (colour: Colour, word: string) =>
  centred(
    84,
    90,
    shadow(0, 39, 41, 6),
    stroke('M-32-18Q0-62 32-18', '#6c7480', 4),
    slab(-34, -22, 68, 62, '#dce4ec', 6),
    oval(0, -22, 34, 9, colour),
    label(word, 0, 24, 26, '#3c3848'),
  );

/**
 * Tail fin and wheels come first, so that the fuselage covers their inner ends. The wing is left
 * out, because it is a part of its own.
 */
const body = centred(
  430,
  190,
  inked('M-190-10L-206-86H-172L-120-24Z', '#f0f4f8'),
  rod('M-60 30V64M110 20V64', '#8c98a8', 6) +
    spot(-60, 72, 15, '#6c6878') +
    spot(110, 72, 15, '#6c6878'),
  inked('M-200-24H60Q160-22 212 10Q140 36 40 36H-200Z', '#f0f4f8'),
  shape('M-198 20H176Q120 35 40 35H-198Z', '#c8d4e0') + stroke('M-190 6H150', '#e8483c', 5),
  inked('M168-5Q196 2 212 10Q192 17 168 22Z', '#8c98a8') + stroke('M-198-62h46', '#e8483c', 8),
  inked('M50-24Q90-58 140-12Z', '#8cd4f8') + slab(-212, -18, 16, 48, '#8c98a8', 4),
);
/**
 * Separate from the body, so that it can break off in flight. The spar has the same frame of 220
 * by 100 and therefore lies on the wing without an offset.
 */
const wing = centred(220, 100, inked('M-60-34H100L-40 44H-100Z', '#dce4ec'));

/**
 * The keys serve as node names in the scene, and the level's reactions use several of them, so a
 * new name must be carried through all three. The blotches have the body's frame of 430 by 190 and
 * cover it without an offset. The plane in the sky reuses body and wing at nearly one scale, 190 /
 * 430 = 0.44 and 96 / 220 = 0.44, so it matches the big one.
 */
export default pictures({
  harbour: backdrop(...village, ...water, ...carrier),
  甲板: deck(
    '#9c948c',
    stroke('M112 110H724M90 200H754M300 42L280 284M520 42V284', '#7c746c', 3),
    repeat(14, (i) =>
      at(
        170 + scatter(i, 1) * 480,
        70 + scatter(i, 2) * 190,
        0.6 + scatter(i, 3),
        shape(
          'M-30 0q-4-12 14-10q10-8 22-1q24-3 22 9q8 12-16 10q-12 8-22 0q-22 4-20-8Z',
          '#b86c3c',
        ),
      ),
    ),
  ),
  好甲板: deck(
    '#5c647c',
    stroke('M130 70H676M84 256H730', '#f8d448', 6),
    stroke(
      repeat(6, (i) => `M${140 + i * 100} 170h56`),
      '#fff',
      8,
    ),
  ),
  机身: body,
  机翼: wing,
  翼梁: centred(
    220,
    100,
    rod('M-76 34L70-26M-56-26L-30 30', '#2c2834', 8),
    stroke('M-76 34L70-26', '#f0483a', 2),
  ),
  花漆: centred(
    430,
    190,
    repeat(
      9,
      (i) =>
        oval(-170 + i * 40, -6 + (i % 3) * 12, 22, 12, i % 2 ? '#f868a8' : '#68d858') +
        stroke(`M${-170 + i * 40} 10v${20 + (i % 3) * 12}`, i % 2 ? '#f868a8' : '#68d858', 6),
    ),
  ),
  在天空的飞机: combine(
    190,
    90,
    place(body, 0, 0, { width: 190 }),
    place(wing, 34, 36, { width: 96 }),
  ),
  卷帘门: combine(
    156,
    140,
    slab(2, 1, 152, 138, '#a8b4c4'),
    stroke(
      repeat(7, (i) => `M4 ${18 + i * 17}H152`),
      '#8894a8',
      3,
    ),
    slab(56, 110, 44, 14, '#5c6478', 6),
  ),
  钢筋: centred(
    110,
    110,
    repeat(3, (i) => `<circle r="${46 - i * 11}" fill="none" stroke="#c4ccd8" stroke-width="8"/>`),
  ),
  装好的钢索: centred(
    130,
    70,
    rod('M40-28L6 14q-8 10-16 0', '#c4ccd8', 6),
    rod('M-60 28L-4 20L50 30', '#c4ccd8', 5),
  ),
  汽车: car('#4c5474'),
  秃汽车: car('#e4e0d8'),
  油漆: can('#5c647c', '防滑'),
  油漆2: can('#2c2834', '隐身'),
  铲子: centred(
    64,
    130,
    rod('M0-58V14M-12-58H12', '#b8804c', 8),
    inked('M-24 12H24V42Q0 72-24 42Z', '#c4ccd8'),
  ),
  鱼竿: centred(
    190,
    130,
    rod('M-88-6Q0-54 78-56', '#2c2834', 6),
    stroke('M78-56V46', '#fff', 2),
    oval(78, 56, 15, 5, '#c4ecfc') + spot(78, 48, 7, '#f0483a'),
    spot(-58, -10, 10, '#dce4ec'),
  ),
  雷达: thing('satellite-antenna', { size: 110 }),
  摄像头: centred(
    70,
    44,
    slab(-30, -16, 50, 30, '#f0f4f8', 5),
    slab(18, -11, 12, 20, '#3c3848', 3),
  ),
  指挥棒: centred(
    70,
    110,
    rod('M0 44V14', '#3c3848', 12),
    rod('M0 12V-44', '#ff6c2c', 16),
    stroke('M-7-6H7M-7-26H7', '#fff', 5),
  ),
});
