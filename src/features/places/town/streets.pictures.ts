/*
 * Draws the places along the town's streets as layered vector pictures, where later parts cover
 * earlier ones. Small helpers draw a shirt, a cog, a bin or a rocket around a given point, and the
 * larger functions place them in a scene. Rows of wares, windows and planks come from an index,
 * with remainder and division choosing column, row or colour. The sewer works are built twice on
 * one canvas size, before and after the player owns them.
 */
import { LAMPLIGHT } from '../../../../art/colour';
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { drift, snowCap, snowyBush, snowyRoof } from '../../../../art/farmyard';
import {
  at,
  awning,
  bunting,
  crate,
  inked,
  lantern,
  pane,
  pine,
  rod,
  shadow,
  slab,
  spot,
  wall,
} from '../../../../art/map';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

/**
 * Goods pick a colour by (i * 3) % 5, which runs 0, 3, 1, 4, 2 and so uses the five before
 * repeating. That 5 must follow the length of this list, since the cast to string would hide a
 * missing colour.
 */
const WARES = ['#f0584a', '#ffd04a', '#4ab0f0', '#6cc860', '#f59ad0'];

/**
 * The fourteen goods stand in two rows of seven: i 9 is column 2 of the second row, at x 54 and y
 * 113. The shelf boards are painted after the goods, so that they cover their lower edges.
 */
const grocery = () =>
  combine(
    186,
    150,
    shadow(94, 140, 90, 9),
    wall(18, 52, 150, 88, '#ffe6b8'),
    snowyRoof(6, 54, 174, 34, '#e0644a'),
    slab(132, 8, 16, 28, '#b8604c') + snowCap(129, 2, 22, 9),
    slab(28, 84, 80, 44, '#7a5238'),
    repeat(14, (i) =>
      box(33 + (i % 7) * 10.5, 96 + Math.floor(i / 7) * 17, 7, 12, 2, WARES[(i * 3) % 5] as string),
    ),
    box(29, 108, 78, 3, 0, '#d8a468') + slab(24, 126, 88, 6, '#d8a468'),
    slab(120, 84, 34, 56, '#4a9ad8') +
      pane(126, 96, 22, 22, LAMPLIGHT) +
      disc(149, 124, 2, '#ffe08c'),
    awning(10, 62, 166, 20, '#48b060') + lantern(18, 98) + lantern(164, 98),
    repeat(3, (i) => spot(10 + i * 9, 122, 5.5, '#f0483a')) + crate(2, 124, 34),
    repeat(3, (i) => spot(160 + i * 8, 126, 5, '#ffa42c')) + crate(153, 128, 29),
    spot(62, 32, 19, '#fff') + place(thing('shopping-bags', { size: 28 }), 48, 17),
  );

/**
 * `x` is the middle of the collar. A shirt reaches 14 units to either side, so the two at 33 and
 * 60 fit between the rail's posts at 16 and 76.
 */
const shirt = (x: number, colour: string) =>
  at(x, 70, 1, inked('M-5 0l-6 4l-3 19h5l2-10V28H7V13l2 10h5l-3-19L5 0q-5 5-10 0Z', colour));

/**
 * The pole comes before the umbrella, which hides its upper end. The goods come after the cloth
 * they lie on. A picture is placed by its top left corner, so a larger one needs a smaller y to
 * stand on the same line: 96 + 32 for the handbag and 98 + 30 for the teapot both give 128.
 */
const stall = () =>
  combine(
    164,
    136,
    shadow(82, 124, 80, 10),
    inked('M20 102H144l16 28H4Z', '#5a9ae0'),
    stroke('M26 107H138l10 18H16Z', '#fff', 2),
    rod('M16 108V64H76V108', '#c4ccd4', 2.6),
    shirt(33, '#f59ad0') + shirt(60, '#ffd04a'),
    rod('M98 112V20', '#fff3da', 3.4),
    inked(
      'M34 50Q44 10 98 8Q152 10 162 50q-11 8-21 0q-14 10-28 1q-15 10-30 0q-14 9-28-1q-10 8-21 0Z',
      '#f0583c',
    ),
    shape('M98 9Q62 18 55 49q14 9 28 1Q84 22 98 9Q112 22 113 50q14 8 28-1Q134 18 98 9Z', '#fff3da'),
    drift('M66 17Q80 8 98 7T131 17q-8 7-16 1q-8 8-17 1q-9 8-17 0q-8 5-15-2Z') +
      spot(98, 6, 4, '#ffd04a'),
    place(thing('handbag', { size: 32 }), 20, 96),
    place(thing('teapot', { size: 30 }), 58, 98),
    place(thing('radio', { size: 34 }), 106, 92),
    at(
      132,
      62,
      1,
      rod('M10 44V16', '#b97c48', 2),
      slab(-6, 0, 32, 22, '#fff3b0'),
      label('卖', 10, 18, 18, '#d8382c'),
    ),
  );

/**
 * One upright tooth is repeated eight times, turned by 45 degrees around the centre. It reaches 4
 * units inside the radius, and the disc painted afterwards hides that root, so no gap shows
 * between tooth and wheel.
 */
const cog = (x: number, y: number, r: number, colour: string) =>
  repeat(
    8,
    (i) =>
      `<g transform="rotate(${i * 45} ${x} ${y})">${slab(x - 3.5, y - r - 5, 7, 9, colour)}</g>`,
  ) +
  spot(x, y, r, colour) +
  spot(x, y, r * 0.4, '#fff3da');

/**
 * Eight windows make two rows of four: i 5 is the second column of the lower row, at x 39 and y
 * 107. The columns leave out the middle, where the tower from x 64 to 126 is painted over the wall
 * and the long roof.
 */
const school = () =>
  combine(
    190,
    152,
    shadow(95, 143, 93, 8),
    wall(8, 62, 174, 80, '#e08a64'),
    snowyRoof(2, 64, 186, 22, '#5a7cb0'),
    repeat(8, (i) =>
      pane([16, 39, 131, 154][i % 4] as number, 77 + Math.floor(i / 4) * 30, 18, 21, LAMPLIGHT),
    ),
    inked('M64 142V34L95 10l31 24V142Z', '#fff0d4'),
    inked('M56 38L95 4l39 34l-6 5L95 15L62 43Z', '#5a7cb0'),
    drift('M63 29L95 1l32 28q-5 3-8-1L95 9L71 28q-4 4-8 1Z') + pane(76, 78, 38, 18, LAMPLIGHT),
    slab(78, 106, 34, 36, '#8a5634') + stroke('M95 107v34', '#5a3820', 1.5),
    slab(70, 139, 50, 7, '#d8cfc6'),
    place(thing('wrench', { size: 30 }), 136, 22) +
      place(thing('screwdriver', { size: 30, flip: true }), 24, 22),
    cog(95, 50, 13, '#f5b83c'),
    snowyBush(16, 148, 0.8) + snowyBush(174, 148, 0.8),
  );

/**
 * The origin is the middle of the foot, so scaling keeps the bin on its ground line. `lid` is an
 * opening angle in degrees: the lid turns around its left end at (-25, -54), and the minus sign
 * lifts the right end. At 0 it is shut.
 */
const bin = (x: number, y: number, scale: number, colour: string, lid: number) =>
  at(
    x,
    y,
    scale,
    inked('M-23-54H23L19-3H-19Z', colour),
    shape('M12-53H22L18-4H10Z', '#0002'),
    place(thing('recycling-symbol', { size: 24, tint: '#fff' }), -13, -40),
    spot(-15, -2, 5, '#4c4658') + spot(15, -2, 5, '#4c4658'),
    `<g transform="rotate(${-lid} -25 -54)">${inked('M-26-53v-5q2-6 10-6H16q8 0 10 6v5Z', colour)}</g>`,
  );

/**
 * The paper and the wood are painted before the green bin, whose front hides their lower ends, so
 * they seem to stick out of it. The blue bin is shut and carries the snow and the cat.
 */
const bins = () =>
  combine(
    156,
    128,
    shadow(78, 118, 76, 9),
    repeat(8, (i) => {
      // The pointed top of a plank, without its leading M so that plank and snow can share it. The
      // heights cycle through 44, 54 and 49, and a step of 17.5 leaves 1.5 between planks 16 wide.
      const tip = `${8 + i * 17.5} ${44 + ((i * 5) % 3) * 5}l8-7l8 7`;
      // Planks 0, 3 and 6 get the darker wood. The snow's two curves run back 8 units each, from
      // the right end of the top to its start.
      return (
        inked(`M${tip}V104h-16Z`, i % 3 ? '#c89a68' : '#b08454') +
        drift(`M${tip}q-4 7-8 2q-4 6-8-2Z`)
      );
    }),
    bin(112, 114, 0.95, '#4a90d8', 0) + snowCap(88, 48, 48, 10),
    place(thing('rolled-up-newspaper', { size: 32 }), 44, 30) +
      place(thing('wood', { size: 36 }), 58, 34),
    bin(56, 120, 1.15, '#48a858', 32),
    inked('M4 122q-4-22 12-30l-3-8l7 3l6-4l-2 9q15 8 11 30Z', '#5a566c') +
      stroke('M11 112q-1-8 5-13', '#8a86a0', 2),
    drift('M6 104q2-8 10-11q10 2 12 10q-5 5-10 0q-6 6-12 1Z'),
    place(thing('canned-food', { size: 24, turn: 70 }), 128, 102),
    place(thing('cat', { size: 40 }), 94, 16),
  );

/**
 * Ownership brings yellow pipes, a pale wall, blue water, bunting and a pine. Before that the
 * water is green and a crack runs down the wall.
 */
const sewerWorks = (isOwned: boolean) => {
  // Both pipes and their collars take this one colour.
  const pipe = isOwned ? '#f5b83c' : '#a88468';
  // The water is painted after the arch because it spills out over the threshold. The bars end at
  // y 110, exactly where the water begins.
  return combine(
    160,
    138,
    shadow(80, 126, 78, 10),
    rod('M30 50V20q0-10 10-10H56', pipe, 11) + slab(54, 1, 7, 18, pipe),
    wall(12, 52, 92, 70, isOwned ? '#fff3da' : '#b8bcb8'),
    slab(6, 43, 104, 12, isOwned ? '#38a878' : '#78848c', 3) + snowCap(10, 36, 96, 8),
    inked('M30 122V96a26 26 0 0 1 52 0v26Z', '#8a949c') +
      inked('M37 122V97a19 19 0 0 1 38 0v25Z', '#3c3c4c'),
    shape('M38 110h36l6 18q-24 8-48 0Z', isOwned ? '#6cd0f0' : '#98b04c'),
    stroke('M47 82v28M56 79v31M65 82v28', '#8a949c', 2.4),
    rod('M105 74h22q10 0 10 10v26', pipe, 12) + slab(127, 92, 20, 6, pipe),
    rod('M122 68V58', '#8a949c', 3) + spot(122, 50, 11, '#f0483a') + disc(122, 50, 6.5, '#fff3da'),
    stroke('M122 42v16M114 50h16', '#f0483a', 2.6),
    oval(124, 122, 26, 10, '#5c4a48') +
      oval(124, 122, 23, 8, '#8a949c') +
      oval(124, 123, 18, 5.5, '#2c2c3c'),
    inked('M4 132l9-28h4l9 28Z', '#ff8a2c') + box(9, 116, 12, 5, 0, '#fff'),
    isOwned
      ? bunting(12, 56, 92, 4) + pine(84, 42, 0.62, true)
      : stroke('M90 62l-5 8l5 6l-4 8', '#8a8c88', 1.6),
  );
};

/**
 * The road narrows towards the top to give depth. The arch is one path stroked twice, wide in red
 * and thin in yellow, so both copies must change together. The car comes last because it stands in
 * front of the gate.
 */
const raceGate = () =>
  combine(
    156,
    142,
    shadow(78, 132, 74, 8),
    inked('M56 66h44l24 70H32Z', '#6c6a7e') + stroke('M78 72v8M78 88v8', '#fff', 3),
    rod('M20 130V76a58 46 0 0 1 116 0v54', '#f0483a', 17),
    stroke('M20 130V76a58 46 0 0 1 116 0v54', '#ffd04a', 2.4),
    slab(6, 124, 28, 11, '#ffd04a', 3) + slab(122, 124, 28, 11, '#ffd04a', 3),
    drift('M24 48Q44 22 78 21T132 48q-7 5-11-1Q104 32 78 32T35 47q-5 6-11 1Z'),
    lantern(46, 62) + lantern(110, 62),
    place(thing('red-envelope', { size: 54, turn: -8 }), 51, 0),
    inked('M58 104l6-16h28l6 16Z', '#ffd04a') + inked('M64 103l4-11h20l4 11Z', '#d8f3ff'),
    slab(54, 118, 11, 14, '#4c4658', 3) + slab(91, 118, 11, 14, '#4c4658', 3),
    slab(51, 103, 54, 21, '#ffd04a', 7) + spot(61, 112, 4, '#fff') + spot(95, 112, 4, '#fff'),
    stroke('M71 116q7 4 14 0', '#8a5634', 2),
  );

/**
 * The rocket turns around the foot of its stick at (x, 80), and a negative `turn` leans it left.
 * The box painted later covers y 66 to 106 and so hides the feet, which lets the three fan out of
 * it.
 */
const rocket = (x: number, turn: number, colour: string) =>
  `<g transform="rotate(${turn} ${x} 80)">${
    rod(`M${x} 80V50`, '#d8a468', 2) +
    slab(x - 8, 26, 16, 32, colour) +
    box(x - 7, 38, 14, 6, 0, '#fff') +
    inked(`M${x - 12} 27L${x} 6l12 21Z`, '#ffd04a')
  }</g>`;

/** The places in the town's streets. */
export default pictures({
  grocery: grocery(),
  stall: stall(),
  school: school(),
  bins: bins(),
  sewerWorks: sewerWorks(false),
  ownSewerWorks: sewerWorks(true),
  raceGate: raceGate(),
  fireworks: combine(
    110,
    112,
    shadow(55, 104, 48, 7),
    rocket(40, -20, '#4ab0f0') + rocket(70, 20, '#6cc860') + rocket(55, 0, '#f0483a'),
    slab(20, 66, 70, 40, '#e0382c', 4) +
      spot(55, 86, 14, '#ffd04a') +
      label('福', 55, 93, 18, '#b02c24'),
  ),
});
