/*
 * Draws the harbour backdrop and the separate pictures that lie on it: decks, plane parts, cars,
 * paint cans and tools. Small builders serve the pairs that differ in little but colour or
 * markings, and the plane's body and wing are drawn once and used both as parts and as the
 * assembled plane. Pictures meant to cover one another share the same frame size.
 */
import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { at, inked, rod, roof, scatter, slab, spot, tree } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import type { Colour } from '../../../../people/colour';

/**
 * Painted from back to front: sky, greenery, quay, water from y = 790 down to 1334, then the shop
 * and the ship. The ship has to follow the water, or the waves would run across its hull. Odd
 * waves lie 26 lower than even ones, so that they do not form one straight row.
 */
const harbour = backdrop(
  box(0, 0, 1000, 600, 0, '#b4e0f4') +
    box(600, 180, 200, 36, 18, '#fff') +
    box(170, 300, 170, 32, 16, '#fff'),
  oval(760, 600, 420, 150, '#a8d490') + tree(900, 620, 4) + tree(110, 620, 4.4),
  box(0, 590, 1000, 190, 0, '#dccca8') + box(0, 764, 1000, 26, 0, '#a89878'),
  box(0, 790, 1000, 544, 0, '#54a8dc') +
    stroke(
      repeat(9, (i) => `M${i * 120} ${820 + (i % 2) * 26}q14-12 28 0t28 0`),
      '#a8dcf4',
      4,
    ),
  slab(210, 450, 220, 210, '#f4e4c8') +
    at(190, 452, 2, roof(0, 0, 130, 28, '#d8604c')) +
    box(244, 520, 152, 138, 0, '#4a4058'),
  plaque('油漆店', 320, 460, 32, '#3c7cb8'),
  rod('M740 620V410M560 610V480', '#8c98a8', 10),
  shape('M60 1190H940L880 1290H120Z', '#586074') + label('村造一号', 500, 1262, 48, '#dce4ec'),
);

/**
 * Both decks share one outline and size, so one can take the other's place without a jump. Marks
 * are painted over the planking.
 */
const deck = (colour: Colour, ...marks: string[]) =>
  combine(940, 330, inked('M110 40H830L934 286H6Z', colour), ...marks);

/**
 * One shape for the dark car and the pale one, so that just the paint seems to change.
 */
const car = (colour: Colour) =>
  combine(
    220,
    110,
    inked('M6 84V60L50 50L80 16H150L180 50L214 58V84Z', colour),
    shape('M86 24H112V50H64ZM120 24H146L168 50H120Z', '#bfe8fa'),
    spot(56, 86, 20, '#3c3848') +
      spot(168, 86, 20, '#3c3848') +
      disc(56, 86, 8, '#dce4ec') +
      disc(168, 86, 8, '#dce4ec'),
  );

/**
 * The colour shows on the lid, and the word on the front tells the cans apart.
 */
const can = (colour: Colour, word: string) =>
  centred(
    84,
    90,
    stroke('M-32-18Q0-62 32-18', '#6c7480', 4),
    slab(-34, -22, 68, 62, '#dce4ec', 6),
    oval(0, -22, 34, 9, colour),
    label(word, 0, 24, 26, '#3c3848'),
  );

/**
 * Kept as a constant because the small plane reuses it: at width 190 instead of 430 it shrinks to
 * about 0.44 and is some 84 high, which fits the 90 of that picture.
 */
const body = centred(
  430,
  190,
  inked('M-190-10L-206-86H-172L-120-24Z', '#f0f4f8'),
  rod('M-60 30V64M110 20V64', '#8c98a8', 6) +
    spot(-60, 72, 15, '#6c6878') +
    spot(110, 72, 15, '#6c6878'),
  inked('M-200-24H60Q160-22 212 10Q140 36 40 36H-200Z', '#f0f4f8'),
  inked('M50-24Q90-58 140-12Z', '#8cd4f8') + slab(-212, -18, 16, 48, '#8c98a8', 4),
);
/**
 * In the small plane it is 96 wide instead of 220, also about 0.44, so wing and body keep their
 * proportions.
 */
const wing = centred(220, 100, inked('M-60-34H100L-40 44H-100Z', '#dce4ec'));

/**
 * 翼梁 has the 220 by 100 frame of the wing and 花漆 the 430 by 190 frame of the body, so each lines
 * up when placed at the same point. The stains on 甲板 pass a different second argument to scatter
 * for x and for y; with the same one they would fall along a diagonal. The blobs of 花漆 run from x
 * = -170 to 150, with five green and four pink in turn.
 */
export default pictures({
  harbour,
  甲板: deck(
    '#a08870',
    repeat(14, (i) => oval(120 + scatter(i, 1) * 700, 70 + scatter(i, 2) * 190, 34, 10, '#b86c3c')),
  ),
  好甲板: deck(
    '#5c647c',
    stroke('M120 70H820M50 256H890', '#f8d448', 6),
    stroke(
      repeat(8, (i) => `M${100 + i * 100} 170h56`),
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
    inked('M78 84l20 22H86v18H70V106H58Z', '#ffe45c'),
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
  汽车: car('#3c4058'),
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
    110,
    rod('M-88 22L70-46', '#2c2834', 7),
    stroke('M70-46V40', '#fff', 2),
    spot(70, 42, 7, '#f0483a'),
    spot(-58, 20, 10, '#dce4ec'),
  ),
  雷达: thing('satellite-antenna', { size: 110 }),
  摄像头: centred(
    70,
    44,
    slab(-30, -16, 50, 30, '#f0f4f8', 5),
    slab(18, -11, 12, 20, '#3c3848', 3),
  ),
  指挥棒: centred(70, 110, rod('M0 44V14', '#3c3848', 12), rod('M0 12V-44', '#ff6c2c', 16)),
});
