/** A courtyard at sunset: the privy, the old house, and the kindergarten next door. */
import { combine, pictures } from '../../../../../art/drawing';
import {
  at,
  bunting,
  inked,
  lantern,
  rod,
  roof,
  scatter,
  shadow,
  slab,
  spot,
  sweptRoof,
  tree,
} from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { cloud } from '../../../../../art/outdoors';
import { moved } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import type { Colour } from '../../../../people/colour';

const [RED, WOOD, CREAM, SCHOOL] = ['#c8443c', '#b8804c', '#fff3da', '#ffe08c'];
const PASTELS: Colour[] = ['#f8a0b8', '#88c8f8', '#ffd860', '#98dc88', '#c8a8f0'];
/**
 * Wraps round for any index from 0 up: 7 gives 7 % 5 = 2, the yellow.
 */
const pastel = (i: number) => PASTELS[i % PASTELS.length] as Colour;
/** Where the walls meet the ground. */
const GROUND = 780;

/**
 * Fills from y down to the ground with bricks 80 wide and 34 high. Every other row shifts its
 * joints by 40, half a brick. Rows are rounded up, so the joints can run past the ground: a wall
 * from y 240 is 540 high and gets 16 rows, 544 in all. The ground is painted later and covers the
 * excess.
 */
const bricks = (x: number, y: number, columns: number, colour: Colour, joints: Colour) =>
  box(x, y, columns * 80, GROUND - y, 0, colour) +
  stroke(
    repeat(Math.ceil((GROUND - y) / 34), (row) => {
      const top = y + row * 34;
      return `M${x} ${top}h${columns * 80}${repeat(columns, (i) => `M${x + 20 + i * 80 + (row % 2) * 40} ${top}v34`)}`;
    }),
    joints,
    3,
  );

/**
 * One eighth of a web ring, from 0 to 45 degrees at radius r. The control point lies nearer the
 * centre than the straight chord, which makes the thread sag inwards.
 */
const ring = (r: number) =>
  `M${r} 0Q${r * 0.74} ${r * 0.3} ${r * Math.SQRT1_2} ${r * Math.SQRT1_2}`;
/**
 * Eight copies, turned by 45 degrees each, close the rings at radii 22, 44, 66 and 88. The centre
 * (516, 366) is also where the scene hangs the spider's thread, so move both together.
 */
const web = at(
  516,
  366,
  1,
  repeat(8, (i) =>
    moved(`rotate(${i * 45})`, stroke(`M0 0H106${repeat(4, (n) => ring(22 + n * 22))}`, '#fff', 3)),
  ),
  at(
    40,
    -40,
    1,
    stroke(
      'M-30-14q14-12 30 14q16-26 30-14M-34 4q14-14 34-4q20-10 34 4M-28 22q8-20 28-22q20 2 28 22',
      '#44384c',
      4,
    ),
    spot(0, 0, 18, '#5c4c68'),
    disc(-7, -2, 6, '#fff') +
      disc(7, -2, 6, '#fff') +
      disc(-6, 0, 3, '#222') +
      disc(6, 0, 3, '#222'),
  ),
);

/** A line of rompers that sags to the right of (x, y). */
const washing = (x: number, y: number, count: number) =>
  stroke(`M${x} ${y}q${count * 33} 44 ${count * 66} 0`, '#6a4a38', 3) +
  repeat(count, (i) => {
    // How far along the line this romper hangs, from 0 to 1. The curve's control point is 44 down,
    // so the line drops by 88 * share * (1 - share): with five rompers the middle one has share
    // 0.5 and hangs 22 lower, the first has 0.1 and hangs about 8 lower.
    const share = (i + 0.5) / count;
    return at(
      x + 33 + i * 66,
      y + 88 * share * (1 - share),
      1,
      inked(
        'M-18 0H-8q8 8 16 0H18l12 14l-9 8l-5-4V44l-10 12H-6l-10-12V18l-5 4l-9-8Z',
        pastel(i + count),
      ),
      disc(0, 28, 6, '#fff') + stroke('M-14-4v9M14-4v9', WOOD, 4),
    );
  });

/**
 * (x, y) is the middle of the base, so a bottle stands on a shelf when y is the shelf's top.
 */
const bottle = (x: number, y: number, i: number) =>
  at(
    x,
    y,
    1,
    inked('M-6-44q0-14 6-14t6 14Z', '#f0c080'),
    slab(-12, -38, 24, 38, '#fff', 6),
    slab(-13, -46, 26, 10, pastel(i), 3),
  );

/**
 * (x, y) is the lower left corner. With its lid a tin is 60 high, which is why the second layer of
 * the stack sits at 830 above 890.
 */
const milkTin = (x: number, y: number, i: number) =>
  slab(x, y - 56, 62, 56, pastel(i), 5) +
  slab(x - 1, y - 60, 64, 9, '#dce0e8', 3) +
  label('奶粉', x + 31, y - 18, 24, '#6a4030');

/** In the shape of a duck. */
const potty = (x: number, y: number, i: number) =>
  at(
    x,
    y,
    1.1,
    shadow(0, 0, 42, 7),
    inked('M-40-44l14 12H30Q38 0 16 0H-18Q-40 0-40-44Z', pastel(i)),
    oval(-4, -31, 22, 8, '#fff') +
      oval(-4, -31, 15, 4, '#8c7c88') +
      stroke('M-18-16q14 12 28-2', '#fff', 3),
    inked('M36-56l16 5l-16 6Z', '#f88830') +
      spot(25, -50, 16, pastel(i)) +
      disc(30, -54, 2.6, '#44302c'),
  );

/**
 * The three bands overlap, each covering the lower part of the one before, so no gap can show
 * between them.
 */
const sky = [
  ['#f8b088', '#fac498', '#fcd8a8']
    .map((colour, i) => box(0, i * 130, 1400, 600, 0, colour))
    .join(''),
  disc(1250, 200, 70, '#fff0b8') + cloud(1340, 180, 90, '#ffe8d0') + cloud(120, 150, 90, '#ffe8d0'),
  tree(120, 440, 3.4, '#78983c') + tree(280, 430, 3.2, '#78983c') + tree(200, 410, 3.4, '#90b050'),
  repeat(9, (i) => spot(84 + i * 30, 250 + scatter(i, 4) * 60, 11, '#f88830')),
].join('');

/**
 * The doorway is centred on x = 206 and ends at the ground, the very point where the scene puts
 * the door.
 */
const privy = [
  bricks(-20, 500, 5, '#c8a088', '#b48c74') + roof(-30, 504, 440, 30, '#78808c'),
  slab(76, 380, 260, 400, '#f0e4cc') + roof(56, 384, 300, 56, '#a85c48'),
  rod('M56 640h20', '#8c98a8', 5) +
    inked('M34 640h30v70l-8-6l-7 6l-7-6l-8 6Z', '#fff') +
    slab(30, 622, 38, 32, '#fff', 10),
].join('');

const house = [
  bricks(380, 240, 8, '#8494a8', '#76869c') + box(380, 264, 640, 22, 0, '#6c7c94'),
  slab(380, 222, 640, 44, '#38887c') + repeat(10, (i) => spot(412 + i * 64, 244, 9, '#f4c454')),
  at(340, 220, 2, sweptRoof(0, 0, 360, 48, '#5c687c')),
  slab(372, 266, 36, 514, RED) +
    slab(992, 266, 36, 514, RED) +
    slab(364, 752, 52, 30, '#c8c0b8', 8) +
    slab(984, 752, 52, 30, '#c8c0b8', 8),
  plaque('多子多福', 700, 196, 42, RED),
  web,
  slab(786, 380, 190, 170, RED, 4) + box(798, 392, 166, 150, 0, '#ffe0a0'),
  stroke(`${repeat(4, (i) => `M${831 + i * 33} 392v150`)}M798 422h166M798 512h166`, RED, 4),
  slab(770, 544, 218, 18, CREAM, 4) + bottle(790, 544, 0) + bottle(966, 544, 1),
  washing(626, 282, 5),
  // The water main, which runs behind the crack.
  rod('M700 716V776', '#b8c4d0', 16) +
    spot(700, 748, 15, RED) +
    stroke('M690 748h20M700 738v20', CREAM, 3),
  lantern(1040, 262, 3) + lantern(352, 262, 3),
].join('');

/**
 * The window frame repeats the x, y and width of AT_WINDOW in the scene; shift one and the people
 * behind the pane no longer fit. The crayons reach down to 790, so the ground hides their last 10
 * units.
 */
const kindergarten = [
  box(1030, 290, 370, 490, 0, SCHOOL) + roof(1030, 294, 390, 76, '#f07868'),
  plaque('阳光幼儿园', 1200, 304, 38, '#48a868'),
  slab(1062, 384, 276, 240, '#fff', 8) +
    box(1074, 396, 252, 228, 0, '#8cb4c8') +
    bunting(1078, 402, 244, 14),
  // Its fence is made of crayons.
  repeat(11, (i) => inked(`M${1034 + i * 34} 790V748l15-20l15 20v42Z`, pastel(i))),
].join('');

const ground = [
  box(0, GROUND, 1400, 554, 0, '#e8c898'),
  repeat(78, (i) => {
    // Thirteen tiles to a row, so 78 make six rows.
    const row = Math.floor(i / 13);
    // Rows get wider and taller towards the viewer. Row 0 starts at 788 and is 60 high, row 1
    // starts at 856, row 2 at 936; the squared term keeps pace with the growing height, leaving a
    // gap of 8 between rows.
    const [width, top] = [116 + row * 14, GROUND + 8 + row * 62 + row * row * 6];
    // Centred on 700, with odd rows moved by half a tile. Row 0 begins at 700 - 6.5 * 116 = -54,
    // so the tiles run off both sides.
    const x = 700 + ((i % 13) - 6.5 + (row % 2) / 2) * width;
    return box(x, top, width - 8, 60 + row * 12, 12, scatter(i, 2) < 0.3 ? '#e0bc8c' : '#f0d6a8');
  }),
  faint(0.14, box(0, GROUND, 1400, 40, 0, '#54304c')),
  repeat(4, (i) => potty(70 + i * 92, 880 + (i % 2) * 44, i)),
  shadow(700, 892, 110, 12) +
    repeat(3, (i) => milkTin(604 + i * 65, 890, i)) +
    repeat(2, (i) => milkTin(636 + i * 65, 830, i + 3)),
  // Foam mats for the rocking horse, with building blocks.
  repeat(6, (i) => {
    // Three mats to a row. The second row moves 10 left and 74 down, the same slant as a mat's
    // sides, so the edges meet.
    const [x, y] = [1046 + (i % 3) * 112 - Math.floor(i / 3) * 10, 930 + Math.floor(i / 3) * 74];
    return inked(`M${x} ${y}h112l-10 74h-112Z`, pastel(i));
  }),
  slab(1318, 880, 50, 50, '#f07868', 5) +
    label('大', 1343, 917, 32, '#fff') +
    shape('M1314 880l29-36l29 36Z', '#48a8d8'),
].join('');

/**
 * Painted from back to front. The ground must be last of all, because it covers the lower ends of
 * walls, bricks and fence.
 */
export default pictures({ yard: combine(1400, 1334, sky, privy, kindergarten, house, ground) });
