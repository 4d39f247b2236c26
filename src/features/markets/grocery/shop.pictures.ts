/*
 * Draws the shop's backdrop, its counter and the small pictures that the slots, the till and the
 * keeper use. Small helpers return strings of shapes, which are joined into larger drawings. Later
 * shapes cover earlier ones, so the order of the pieces matters. The measures of the counter must
 * agree with the positions in scene.ts and the slot size in slot.ts, since the goods are laid over
 * the drawn boards.
 */
import { room } from '../../../../art/backdrops';
import { darker, LAMPLIGHT, lighter } from '../../../../art/colour';
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { casement, halo } from '../../../../art/furniture';
import { at, bunting, crate, inked, rod, shadow, slab, spot } from '../../../../art/map';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { edged } from '../../../../art/tones';
import { sliced } from '../../../../art/ui';

const WOOD = '#c98a4b';
/**
 * Colours the wainscot, the window frame and the counter, so that they match. The dividers of the
 * shelf use a lighter shade of it.
 */
const PAINT = '#4f9a86';
const WRAPPERS = ['#e8584a', '#f6c445', '#5aa8e0', '#74bc5c', '#f08cb0'];
/**
 * Starts again after the last colour, so callers may count past the list: index 6 gives 6 % 5 = 1,
 * the second colour. The index must be a whole number from 0 up, because the cast would hide an
 * undefined.
 */
const wrapper = (i: number) => WRAPPERS[i % WRAPPERS.length] as string;

/**
 * The point given is the middle of the foot, and the bottle rises 60 above it. A y of 378
 * therefore stands it on the board whose top is at 378.
 */
const bottle = (x: number, y: number, colour: string) =>
  at(
    x,
    y,
    1,
    inked('M-11 0v-34l6-12v-14h10v14l6 12V0Z', colour),
    box(-10, -28, 20, 16, 0, '#fff3da'),
  );

/**
 * Placed by the middle of its foot like the bottle, but drawn straight at its final coordinates.
 */
const carton = (x: number, y: number, colour: string) =>
  slab(x - 14, y - 44, 28, 44, colour, 3) + disc(x, y - 24, 7, '#fff3da');

/** The stock behind her is paler than what can be bought. */
const backShelves = [
  slab(180, 290, 380, 280, '#b98a5c', 4) + box(192, 302, 356, 260, 0, '#9a6c48'),
  faint(
    0.85,
    repeat(11, (i) => bottle(210 + i * 32, 378, wrapper(Math.floor(i / 3) + 3))),
  ),
  faint(
    0.85,
    repeat(11, (i) => carton(210 + i * 32, 460, wrapper(Math.floor(i / 2)))),
  ),
  slab(184, 378, 372, 12, '#d0a070') + slab(184, 460, 372, 12, '#d0a070'),
];

/** Snacks on a string. */
const strip = (x: number, first: number) =>
  stroke(`M${x} 250V470`, '#6a4a38', 2) +
  repeat(
    5,
    (i) =>
      slab(x - 16, 274 + i * 42, 32, 38, wrapper(first), 3) +
      oval(x, 293 + i * 42, 9, 7, '#fff3da'),
  );

/** Above it the keeper's bubbles open. */
const sign = [
  slab(206, 246, 328, 70, '#c8402f', 10) + box(214, 254, 312, 54, 6, '#fff0c8'),
  label('胖婶小卖部', 370, 299, 48, '#c8402f'),
];

/**
 * Also placed by its foot. The rolled rim comes after the heap of grain, so it covers the front
 * edge of the heap and the grain seems to lie inside.
 */
const sack = (x: number, y: number, name: string, grain: string) =>
  at(
    x,
    y,
    1,
    shadow(0, 0, 76, 14),
    inked('M-58-130q-20 70-6 128q64 14 128 0q14-58-6-128Z', '#e0c898'),
    oval(0, -134, 54, 20, grain) + rod('M-60-130q60 24 120 0', '#c8a870', 14),
    label(name, 0, -38, 56, '#b5432f'),
  );

/**
 * Painted from back to front. The sign follows the back shelves because it overlaps their upper
 * edge. The last shadow belongs to the counter, which scene.ts hangs from y = 440: with its height
 * of 750 it ends at 1190, just below the shadow's middle at 1186.
 */
const shop = room(
  {
    wall: '#f8e6bc',
    paper: 'tiles',
    floor: '#b8a898',
    boards: 'checks',
    line: 960,
    wainscot: PAINT,
  },
  box(0, 0, 1000, 100, 0, '#8c5632'),
  ...backShelves,
  place(casement(150, 220, { frame: PAINT }), 14, 300),
  slab(850, 290, 110, 170, '#fff') + box(851, 291, 108, 70, 0, '#dc4a3f'),
  label('福', 905, 344, 50, '#ffe08c') + label('初八', 905, 426, 38, '#4a2c1a'),
  strip(772, 0) + strip(812, 1),
  halo(650, 380, 190, 0.2),
  at(0, 218, 2, bunting(0, 0, 250, 8), bunting(250, 0, 250, 8)),
  ...sign,
  sack(110, 1120, '米', '#fffaf0') + sack(70, 1230, '豆', '#e8c050'),
  shadow(900, 1160, 96, 14) + crate(826, 1040, 150) + crate(846, 944, 120, '#e4b878'),
  shadow(500, 1186, 340, 22),
);

/**
 * Stands at 108 on the counter's drawing, which is 440 + 108 = 548 in the backdrop, the surface
 * that scene.ts uses for the cat and the till. The nine sweets fill a grid of three by three from
 * the bottom up: sweet 5 lies in column 2 of row 1, at x = 17 and y = -28.
 */
const jar = (x: number, first: number) =>
  at(
    x,
    108,
    1,
    slab(-31, -70, 62, 70, '#dff2f6', 16),
    repeat(9, (i) =>
      disc(-17 + (i % 3) * 17, -13 - Math.floor(i / 3) * 15, 8, wrapper(first + i * 2)),
    ),
    stroke('M-21-56v18', '#fff', 5) + slab(-22, -82, 44, 14, wrapper(first), 4),
  );

/**
 * The aerial comes first, so that the case hides its lower end.
 */
const radio = at(
  560,
  108,
  1,
  rod('M14-52l22-44', '#b8c0cc', 2),
  slab(-44, -54, 88, 54, '#b5503c', 8) + spot(-17, -27, 18, '#f0dcae'),
  stroke('M-29-33h24M-32-27h30M-29-21h24', '#b5503c', 2.5) +
    slab(10, -44, 26, 12, LAMPLIGHT) +
    spot(23, -17, 7, '#f0dcae'),
);

/** Its top lies at y = 100, and its three boards 196 apart. */
const counter = combine(
  640,
  750,
  slab(14, 124, 612, 618, PAINT, 6),
  repeat(3, (row) => {
    // The compartments start at 150, 346 and 542. A slot 196 high that starts at 346 has its
    // middle at 444, and 440 + 444 = 884 is where scene.ts centres the shelf. The dividers'
    // middles, 223 and 417, are one slot width of 194 apart.
    const y = 150 + row * 196;
    return [
      box(30, y, 580, 148, 0, '#f4dcae'),
      shape(`M30 ${y}h580v22H44v126H30Z`, '#dcbc88'),
      shape(`M30 ${y + 148}l14-26H610v26Z`, lighter(WOOD, 0.3)),
      repeat(2, (i) => slab(219 + i * 194, y, 8, 148, lighter(PAINT, 0.1))),
      slab(22, y + 148, 596, 44, WOOD, 4) + box(26, y + 184, 588, 6, 0, darker(WOOD, 0.2)),
    ].join('');
  }),
  inked('M20 96H620l16 24H4Z', lighter(WOOD, 0.3)) + slab(2, 120, 636, 20, WOOD, 5),
  jar(66, 0) + jar(136, 1),
  radio,
);

/**
 * The name tag and the sold-out board are left without words, because slot.ts lays its labels over
 * them. The price tag is sliced so that its width can follow the price. On the till, the second
 * row of keys is shifted 4 to the left, and key 7 is the red one.
 */
export default pictures({
  shop,
  counter,
  cloth: combine(
    56,
    56,
    inked('M14 8q16-8 30 2l8 36q-12 8-22 0q-12 8-26 0Z', '#fffaf0'),
    stroke('M9 36q22 6 40 0', '#5aa8e0', 4),
  ),
  nameTag: combine(156, 34, box(0, 0, 156, 34, 6, '#fffaf0')),
  priceTag: sliced(
    combine(
      60,
      36,
      inked('M2 18L16 2H52q6 0 6 6V28q0 6-6 6H16Z', '#3f86d0'),
      place(thing('coin', { size: 24 }), 11, 6),
    ),
    38,
    12,
    12,
    12,
  ),
  soldOut: combine(
    150,
    96,
    stroke('M30 34L75 4L120 34', '#6a4a38', 3),
    slab(4, 32, 142, 58, '#a89c94', 8) + box(10, 38, 130, 46, 5, '#fffaf0'),
  ),
  till: combine(
    110,
    100,
    edged(
      box(40, 6, 54, 26, 4, '#5a6474') + box(46, 11, 42, 16, 2, '#a8e8b0'),
      shape('M22 32H96l8 42H8Z', '#d8dde4') + box(4, 72, 102, 24, 4, '#8c96a8'),
      repeat(8, (i) =>
        box(
          26 + (i % 4) * 17 - (i > 3 ? 4 : 0),
          i > 3 ? 56 : 40,
          13,
          11,
          3,
          i === 7 ? '#e8584a' : '#fff',
        ),
      ),
      disc(55, 84, 4, '#f6c445'),
    ),
  ),
});
