/*
 * Draws the business quarter and the works as layered vector shapes, with the same kind of palette
 * switch as the old town. The tower and the smelter can change hands, so they take a flag and are
 * drawn once for each value; the others have a single look. Small helpers draw what recurs within
 * a building, and the order of the parts decides what hides what. The export makes all the
 * pictures when the module loads, and a map chooses between them by name.
 */
import { LAMPLIGHT } from '../../../../art/colour';
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import {
  at,
  awning,
  bush,
  inked,
  litWindows,
  pine,
  rod,
  roof,
  shadow,
  slab,
  spot,
  wall,
} from '../../../../art/map';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

/**
 * The outline is written around the point 0 0, from 7 left of it to 8 right, so a nugget's x and y
 * are roughly its middle, not a corner.
 */
const nugget = (x: number, y: number, scale = 1) =>
  at(x, y, scale, inked('M-7 3l2-8l7-2l6 5l-2 7Z', '#ffd04a'), shape('M-4-4l6-1l-2 4Z', '#fff6c8'));

/**
 * The rock comes first, with a darker and a lighter face over it, then the opening and its timber
 * frame. The three nuggets of the load are drawn before the cart, whose rim at y 131 hides their
 * lower edges so that they seem to lie in it. The wheels follow the cart for the same reason.
 */
const mine = () =>
  combine(
    200,
    168,
    shadow(100, 158, 98, 9),
    inked('M2 158L22 92l20-8L62 22l30-12l26 26l14 34l28 10l38 78Z', '#b88468'),
    shape('M92 12l25 25l14 34l28 10l37 76h-62l-6-62l-26-22Z', '#96644f'),
    shape('M63 24l28-11l6 26l-22 12l-26 30Z', '#dca47c'),
    nugget(76, 58) + nugget(120, 62, 0.8) + nugget(34, 112, 0.9) + nugget(160, 104),
    inked('M62 158V104h56v54Z', '#33263a') + oval(90, 136, 18, 20, '#7a4a38'),
    rod('M60 157V100M120 157V100M52 100h76', '#c8904c', 8),
    spot(90, 114, 6, LAMPLIGHT),
    stroke('M78 150l-6 16M100 150l8 16M74 158h31', '#c4ccd4', 2.4),
    nugget(142, 128, 1.2) + nugget(164, 128, 1.2) + nugget(153, 121, 1.3),
    inked('M128 131h50l-6 24h-38Z', '#7c8ca8') +
      spot(141, 157, 6, '#4c4658') +
      spot(165, 157, 6, '#4c4658'),
    place(thing('pick', { size: 40 }), 16, 120),
    pine(180, 104, 0.6),
  );

/**
 * Changes colours and the crest with its owner, while the outline stays the same, so either
 * picture can stand in the same place on a map.
 */
const tower = (isOwned: boolean) => {
  // The two colours are chosen as a pair because the trim also colours the character on the crest,
  // which has to stand out from the disc.
  const [glass, trim] = isOwned ? ['#d8704c', '#ffd04a'] : ['#4a78c8', '#b8d4f5'];
  // The side wings come first, and the main block, from 44 to 124, covers the inner 12 of each.
  // The shading on the block uses nearly transparent black and white, so it suits both glass
  // colours. The trim is drawn after the windows, to keep the edge unbroken.
  return combine(
    168,
    280,
    shadow(84, 271, 82, 8),
    rod('M84 40V6', trim, 2.4) + spot(84, 6, 4, '#ff5a4a'),
    wall(16, 150, 40, 120, glass) + wall(112, 130, 40, 140, glass),
    litWindows(22, 162, 2, 5, 12, 1) + litWindows(127, 142, 2, 6, 11, 2),
    inked('M44 270V64L84 28l40 36V270Z', glass),
    shape('M108 51l15 14V269h-15Z', '#0002') + shape('M45 150l78-50v22l-78 50Z', '#fff2'),
    litWindows(54, 112, 4, 7, 16, isOwned ? 0 : 3),
    rod('M44 230V64L84 28l40 36V230', trim, 3),
    spot(84, 78, 24, isOwned ? '#d8302c' : '#1f3468') +
      label(isOwned ? '顾' : '林', 84, 89, 30, trim),
    slab(60, 244, 48, 27, LAMPLIGHT) +
      stroke('M84 245v25', '#b8844c', 2) +
      slab(38, 234, 92, 10, trim, 3),
    bush(24, 276, 0.9, '#4a9c68') + bush(144, 276, 0.9, '#4a9c68'),
  );
};

/**
 * The bars on the board climb to the right: each starts 4 higher than the last, less 3 for each
 * step within a group of three, which gives y 42, 41, 40, 30, 29, 28. The second of each three is
 * green, the others red. The columns leave the space from 71 to 125 free for the door.
 */
const exchange = () =>
  combine(
    196,
    186,
    shadow(98, 177, 96, 8),
    rod('M60 70V50M136 70V50', '#8a949c', 4),
    slab(34, 4, 128, 56, '#232a4c', 6),
    repeat(6, (i) =>
      box(48 + i * 18, 42 - i * 4 + (i % 3) * 3, 8, 13, 1, i % 3 === 1 ? '#4ad88c' : '#ff6a5c'),
    ),
    stroke('M44 38l24-10l18 6l26-16l14 4l22-11m-11 0h11l-5 10', '#ffd04a', 3),
    slab(22, 100, 152, 66, '#8a6478') + slab(82, 120, 32, 46, LAMPLIGHT),
    repeat(4, (i) => slab([26, 57, 125, 156][i] as number, 106, 14, 60, '#fff0dc')),
    inked('M10 100L98 60l88 40v8H10Z', '#fff0dc') + shape('M40 98L98 71l58 27Z', '#e0c4b8'),
    spot(98, 88, 13, '#ffd04a') + label('¥', 98, 95, 19, '#9a5a14'),
    slab(14, 163, 168, 8, '#e8d8cc') + slab(6, 170, 184, 8, '#d4c0bc'),
    place(thing('ox', { size: 58, tint: '#f0a828' }), 132, 124),
  );

/**
 * A chimney that tapers from 22 wide at y 90 to 16 at the top. For top 8 the sides run 82 up and
 * 82 down again, so top must be less than 90. The bands hang 5 and 25 below the top and move with
 * it. The foot is left plain, because the building drawn afterwards covers it.
 */
const stack = (x: number, top: number, colour: string) =>
  inked(`M${x} 90l3 ${top - 90}h16l3 ${90 - top}Z`, '#d8ccc8') +
  shape(`M${x + 3.5} ${top + 5}h15l.5 10h-16ZM${x + 2.5} ${top + 25}h17l.5 10h-18Z`, colour);

/**
 * Idle and grey until it changes hands; then the furnace burns and gold bars lie in front. The
 * first three bars stand on y 151 at x 98, 124 and 150. The other two, at 111 and 137, stand on y
 * 138, which is the top of the lower row since a bar is 13 high, and each covers a joint below.
 * The sale sign is one group, so that board and writing tilt together about the board's centre,
 * 134, 130.
 */
const smelter = (isOwned: boolean) =>
  combine(
    190,
    160,
    shadow(95, 152, 93, 8),
    stack(18, 8, isOwned ? '#e0483a' : '#9a8c94') + stack(48, 24, isOwned ? '#e0483a' : '#9a8c94'),
    inked('M8 150V84l58-26v24l58-24v24l58-24v92Z', isOwned ? '#c8644c' : '#94787c'),
    rod('M7 84l59-26M66 82l58-24M124 82l59-24', isOwned ? '#ffd04a' : '#68647c', 4),
    repeat(4, (i) => slab(92 + i * 22, 92, 15, 14, isOwned ? LAMPLIGHT : '#4c4660')),
    inked('M22 150v-28a28 26 0 0 1 56 0v28Z', '#5a4650'),
    inked('M30 150v-27a20 19 0 0 1 40 0v27Z', isOwned ? '#ff8a2c' : '#33263a'),
    isOwned
      ? place(thing('fire', { size: 38 }), 31, 111) +
          repeat(5, (i) =>
            at(
              i < 3 ? 98 + i * 26 : 33 + i * 26,
              i < 3 ? 151 : 138,
              1,
              inked('M0 0l4-13h17l4 13Z', '#ffd04a'),
            ),
          )
      : `<g transform="rotate(-6 134 130)">${slab(98, 112, 72, 36, '#fff3da', 3)}${label('出售', 134, 140, 27, '#d8302c')}</g>`,
  );

/**
 * The dome, the brain and the cap come before the wall, in that order, so the cap sits on the
 * brain. Each window is 16 wide, and its arch has a radius of 8, half of that; a new width needs a
 * new radius. The windows mirror each other about x 90, with the door between them.
 */
const academy = () =>
  combine(
    180,
    160,
    shadow(90, 152, 88, 8),
    inked('M44 68a46 44 0 0 1 92 0Z', '#5ad0d8') +
      shape('M112 32q22 12 23 35h-18q3-20-5-35Z', '#38a8bc'),
    place(thing('brain', { size: 44 }), 68, 26),
    place(thing('graduation-cap', { size: 48, turn: -10 }), 62, -2),
    wall(14, 74, 152, 76, '#fff0dc') + slab(8, 66, 164, 12, '#7a5cc8', 4),
    repeat(4, (i) => inked(`M${[24, 46, 118, 140][i]} 132v-30a8 8 0 0 1 16 0v30Z`, LAMPLIGHT)),
    slab(72, 112, 36, 38, '#7a5cc8') + stroke('M90 113v36', '#4c3890', 2),
    slab(69, 83, 42, 24, '#232a4c', 6) + label('IQ', 90, 103, 20, '#7cf0e8'),
    slab(62, 147, 56, 7, '#d4c0bc'),
    bush(22, 156, 0.85, '#4a9c68') + bush(158, 156, 0.85, '#4a9c68'),
  );

/**
 * The block of flats comes first because the house overlaps it by 14. The three notices start at x
 * 24, 42 and 60, inside a window that ends at 80. The little house on each is 11 wide on a sheet
 * of 15, which leaves 2 at either side, and takes its colour from the list by the same index.
 */
const estateAgent = () =>
  combine(
    186,
    164,
    shadow(93, 156, 91, 8),
    wall(110, 22, 64, 132, '#f5c8a0') + roof(104, 24, 76, 16, '#48a890'),
    litWindows(119, 36, 3, 6, 16, 1),
    wall(12, 78, 112, 76, '#fff0dc'),
    inked('M12 80L68 36l56 44Z', '#fff0dc') + rod('M5 82L68 32l63 50', '#f0645c', 9),
    inked('M68 79q-20-13-15-22q6-8 15 1q9-9 15-1q5 9-15 22Z', '#ff6a88'),
    slab(20, 104, 60, 40, LAMPLIGHT),
    repeat(
      3,
      (i) =>
        box(24 + i * 18, 118, 15, 21, 1, '#fff') +
        shape(
          `M${26 + i * 18} 134v-7l5.5-5l5.5 5v7Z`,
          ['#f0645c', '#4a90d8', '#48a890'][i] as string,
        ),
    ),
    slab(88, 104, 26, 50, '#48a890') + disc(108, 132, 2, LAMPLIGHT),
    awning(8, 90, 120, 14, '#48a890'),
    place(thing('key', { size: 40 }), 136, 118),
  );

/** The business quarter and the works at its edge. */
export default pictures({
  mine: mine(),
  tower: tower(false),
  ownTower: tower(true),
  exchange: exchange(),
  smelter: smelter(false),
  ownSmelter: smelter(true),
  academy: academy(),
  estateAgent: estateAgent(),
});
