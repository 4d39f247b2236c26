import { combine, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { fluff } from '../../../../../art/fabrics';
import { AIR_CONDITIONER } from '../../../../../art/furniture/air-conditioner';
import { moved, round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

/** Somebody behind frosted glass. */
const shadow = (x: number, y: number) =>
  disc(x, y, 30, '#94bcd4') + box(x - 30, y + 26, 60, 170, 26, '#94bcd4');

/** Two eyes that look out of the dark. */
const eyes = (x: number, y: number) =>
  repeat(2, (i) => oval(x + i * 20, y, 8, 9, '#fff') + disc(x + i * 20 - 2, y + 1, 4, '#2c1a20'));

const seam = (x: number, y: number) =>
  stroke(`M${x - 50} ${y}h100${repeat(6, (i) => `M${x - 42 + i * 17} ${y - 9}v18`)}`, '#5a2d2a', 4);

const TIE = solid('M10 2H22L28 52L16 68L4 52Z', '#e2403c', 3);
const FRIDGE_DOOR = solid(slab(1, 1, 114, 198), '#f4f8fc', 6) + box(96, 60, 9, 80, 4, '#8c9cb4');

export default pictures({
  showerDoor: combine(
    260,
    400,
    solid(slab(1, 1, 258, 398), '#d8f0f8', 0, shadow(62, 150), shadow(196, 140), shadow(128, 200)),
    stroke('M30 70l50-44M40 96l80-70', '#fff', 7),
    solid(slab(232, 190, 12, 80), '#8c9cb4', 0),
  ),
  toilet: combine(
    200,
    290,
    faint(0.2, oval(100, 278, 76, 10, '#3a1a10')),
    solid(slab(32, 16, 136, 110), '#ffffff', 8) + solid(slab(24, 4, 152, 20), '#ffffff', 3),
    solid(round(100, 46, 14, 8), '#b8c4d4', 0),
    solid('M14 144Q14 214 64 232L52 278H148L136 232Q186 214 186 144Z', '#ffffff', 10),
    solid(round(100, 144, 88, 32), '#ffffff', 0) + solid(round(100, 144, 70, 20), '#6cc0e8', 0),
    // A snorkel.
    stroke('M160 140h14q12 0 12-14V70', '#f6a020', 12) + box(178, 58, 16, 18, 3, '#e2403c'),
    disc(186, 42, 7, '#8cd4f4') + disc(190, 20, 9, '#8cd4f4'),
  ),
  lid: combine(184, 70, solid(round(92, 35, 90, 33), '#f8a8c0', 5)),
  fridgeDoor: combine(116, 200, FRIDGE_DOOR, item('red-heart', 44, 50, 34)),
  doorWithTie: combine(116, 200, FRIDGE_DOOR, moved('translate(60 0)', TIE)),
  tie: combine(32, 70, TIE),
  airConditioner: combine(280, 110, AIR_CONDITIONER, label('37', 233, 50, 28, '#ff9a6c')),
  remote: combine(
    120,
    60,
    solid('M16 8H104Q116 8 116 20V40Q116 52 104 52H16Q4 52 4 40V20Q4 8 16 8Z', '#ffffff', 4),
    box(12, 16, 44, 28, 4, '#2c78c8') + item('snowflake', 34, 30, 24),
    disc(74, 30, 9, '#f2483c') + disc(98, 23, 5, '#8c92a8') + disc(98, 38, 5, '#8c92a8'),
  ),
  bear: combine(210, 230, item('teddy-bear', 105, 118, 230), seam(105, 150)),
  stitches: combine(120, 30, seam(60, 15)),
  slit: combine(
    150,
    60,
    solid(fluff(75, 30, 62, 20, 11), '#ffffff', 3),
    oval(75, 26, 52, 12, '#4a2c34'),
  ),
  shoe: thing('mans-shoe', { size: 56 }),
  scissors: thing('scissors', { size: 96 }),
  hammer: thing('hammer', { size: 110 }),
  table: combine(
    250,
    170,
    solid(
      'M22 40H228L240 158q-19 12-38 0t-38 0t-38 0t-38 0t-38 0t-38 0Z',
      '#f890a8',
      8,
      repeat(5, (i) => stroke(`M${48 + i * 39} 66l${i * 3 - 6} 100`, '#fcc0cc', 10)),
    ),
    solid(round(125, 42, 108, 28), '#fff6f0', 3),
    item('hot-beverage', 76, 26, 48),
  ),
  phone: combine(
    56,
    76,
    solid(slab(6, 8, 40, 64), '#3c3850', 0) +
      box(10, 13, 32, 52, 2, '#ffd8e4') +
      item('red-heart', 26, 40, 24),
    disc(43, 13, 12, '#f0382e') + label('9', 43, 20, 19, '#fff'),
  ),
  videoCall: combine(
    340,
    520,
    box(0, 0, 340, 520, 34, '#3c3850') + box(14, 14, 312, 492, 24, '#ffe4ec'),
    label('宝贝们（9）', 176, 68, 34, '#c8386c'),
    box(20, 92, 300, 334, 0, '#c8d8f0'),
    disc(170, 466, 28, '#f0382e') + stroke('M154 470q16-14 32 0', '#fff', 8),
  ),
  curtain: combine(
    346,
    450,
    solid(
      `M2 2H344V436${'q-21 16-43 0'.repeat(7)}L2 436Z`,
      '#9c6cd0',
      0,
      repeat(8, (i) => box(12 + i * 43, 0, 14, 450, 0, '#8858bc')),
      repeat(4, (i) => stroke(`M${30 + i * 78} 350q-4-70 30-70t30 70`, '#bc94e8', 5)),
    ),
  ),
  shoes: combine(
    320,
    56,
    repeat(5, (i) => item(i % 2 ? 'mans-shoe' : 'running-shoe', 32 + i * 63, 28, 56)),
  ),
  sash: combine(
    258,
    198,
    solid(slab(1, 1, 256, 196), '#d8f0f8', 0, shadow(56, 110), shadow(128, 84), shadow(202, 116)),
    stroke('M6 6H252V192H6ZM129 6V192', '#fff', 9) + solid(slab(16, 80, 10, 44), '#8c9cb4', 0),
  ),
  crack: combine(
    180,
    260,
    solid('M30 30L84 12L150 36L170 110L156 216L96 248L24 222L10 120Z', '#e8dcd4', 0),
    repeat(5, (i) =>
      solid(
        slab(
          28 + (i % 2) * 62 - (i > 3 ? -30 : 0),
          44 + Math.floor(i / 2) * 30 + (i > 1 ? 96 : 0),
          58,
          26,
        ),
        '#d07c5c',
        0,
      ),
    ),
    solid(slab(46, 76, 88, 26), '#d07c5c', 0) + box(44, 108, 92, 52, 4, '#3a2430') + eyes(82, 134),
  ),
  hole: combine(
    230,
    320,
    solid(
      'M30 20L90 4L130 18L200 6L224 90L210 160L226 240L200 310L120 298L40 314L6 240L20 160L4 84Z',
      '#d07c5c',
      0,
      stroke(
        repeat(10, (i) => `M0 ${i * 32}H230M${20 + (i % 2) * 190} ${i * 32}v32`),
        '#f4d8c4',
        3,
      ),
    ),
    shape('M34 36L110 28L196 34L202 160L196 282H34L28 160Z', '#3a2430'),
  ),
  carpet: combine(
    500,
    370,
    solid('M40 4H460L496 364H4Z', '#d8504c', 0),
    stroke('M60 24H440L472 344H28Z', '#f6c860', 8) +
      stroke('M250 200L340 256L250 316L160 256Z', '#f6c860', 8),
    solid('M496 364L486 290L420 364Z', '#f4dcb4', 0),
  ),
  bulge: combine(
    320,
    120,
    solid('M2 112Q30 104 44 60Q60 16 130 22Q220 26 260 74Q280 104 318 112Z', '#ec7468', 10),
    stroke('M96 50q-14 24-10 48M160 46q4 26 16 50M222 68q8 16 22 30', '#c8484c', 4),
    label('Z z z', 150, 88, 44, '#fff'),
  ),
  hatch: combine(
    380,
    126,
    solid('M24 2H356L378 124H2Z', '#c8945c', 0, stroke('M0 42H380M0 84H380', '#a8743c', 3)),
    stroke(round(60, 64, 18, 13), '#55607c', 6) + oval(220, 62, 34, 15, '#3a2430') + eyes(210, 62),
  ),
});
