/*
 * Paints the backdrop of the burial chamber, 1000 wide. The pieces are strings of SVG, or lists of
 * them, in the coordinates by which the chests, guards and flames are placed too, so moving the
 * dais or a lamp here means moving what stands on it there. What belongs on both sides is drawn
 * once on the left and mirrored about 500.
 */
import { room } from '../../../../art/backdrops';
import { darker, lighter } from '../../../../art/colour';
import { pictures } from '../../../../art/drawing';
import { halo } from '../../../../art/furniture';
import { fret } from '../../../../art/goods/vessels';
import { at, inked, rod, scatter, slab, spot } from '../../../../art/map';
import { posed } from '../../../../art/people/still';
import {
  box,
  disc,
  faint,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../art/shapes';
import { CLAY_WARRIOR } from './looks';

const STONE = '#3e5260';
const PAVING = '#566874';
const BRONZE = '#357a6c';
const GOLD = '#d8a850';
/**
 * Where wall meets floor. The gate and the arches of the side halls end at this height with
 * numbers of their own, so they don't follow a change here.
 */
const FLOOR = 630;

/** The ceiling is a night sky, with pearls for the stars of the Plough. */
const PLOUGH = [
  [330, 150],
  [392, 132],
  [446, 152],
  [500, 176],
  [520, 222],
  [600, 226],
  [620, 168],
] as const;
/**
 * Each star turns into text as `330,150`, so joining with `L` gives a path through all seven. The
 * last stretch runs back to the fourth star, 500, 176, and closes the bowl of the Plough. The beam
 * reaches past both edges to keep its outlined ends out of sight.
 */
const ceiling = [
  box(0, 0, 1000, 270, 0, '#1c2444'),
  stroke(`M${PLOUGH.join('L')}L500 176`, '#5c74a8', 2),
  ...PLOUGH.map(([x, y]) => disc(x, y, 12, '#d8f4ff30') + disc(x, y, 6, '#eaf8ff')),
  slab(-4, 262, 1008, 38, darker(STONE, 0.25)),
  at(2, 271, 2.5, fret(0, 0, 34, '#8a8058')),
];

/**
 * One leaf is drawn, from 408 to 500, and mirrored. Its 15 studs fall into three columns and five
 * rows: number 7 has column 1 and row 2, and lands at 450, 480.
 */
const gate = [
  slab(392, 330, 216, 300, lighter(STONE, 0.14), 4),
  mirrored(
    500,
    slab(408, 350, 92, 280, BRONZE) +
      repeat(15, (i) => spot(424 + (i % 3) * 26, 376 + Math.floor(i / 3) * 52, 5, GOLD)),
  ),
  spot(500, 440, 54, '#2c2430') + stroke('M454 440a46 46 0 1 0 92 0a46 46 0 1 0-92 0', GOLD, 3),
  label('秦', 500, 463, 62, '#ffd45c'),
];

/** The rest of the army, in the gloom of a side hall. */
const ranks =
  inked('M-10 630V390q0-40 40-40H290q40 0 40 40V630Z', '#222c3c') +
  faint(
    0.35,
    repeat(5, (i) => at(-10 + i * 74, 590, 0.5, posed(CLAY_WARRIOR))),
  ) +
  faint(
    0.7,
    repeat(3, (i) => at(20 + i * 84, 640, 0.62, posed(CLAY_WARRIOR))),
  );

/**
 * Only the bowl and its glow; the scene adds the moving flame at 364, 378 and its twin at 636.
 */
const lamp =
  halo(364, 356, 90, 0.09) +
  rod('M364 396q0 26 28 26', BRONZE, 7) +
  inked('M334 376h60q-4 26-30 26t-30-26Z', GOLD);

/**
 * Two steps, the lower one first so that the upper covers its back. The first chest has its foot
 * at 500, 668, on the front edge of the upper step.
 */
const dais = [
  inked('M350 672H650L664 704H336Z', lighter(PAVING, 0.14)) +
    slab(336, 704, 328, 18, darker(PAVING, 0.1)),
  inked('M388 624H612L626 668H374Z', lighter(PAVING, 0.28)) + slab(374, 668, 252, 18, PAVING),
];

/** Rivers of quicksilver run along both walls. */
const river =
  inked('M-10 742H200Q150 900 110 1040T60 1340H-10Z', darker(PAVING, 0.3)) +
  shape('M-10 756H180Q132 900 92 1040T40 1340H-10Z', '#b4ccd8') +
  stroke(
    repeat(8, (i) => `M${10 + ((i * 37) % 70) - i * 6} ${790 + i * 58}q14-9 28 0t28 0`),
    '#f0faff',
    4,
  );

const lamplight =
  faint(0.1, oval(500, 960, 400, 250, '#ffd890'), oval(500, 960, 290, 180, '#ffd890')) +
  faint(0.1, oval(500, 960, 180, 110, '#ffd890'));

/**
 * Marks the open floor between the chests; the hero's waiting place at 490, 990 lies inside the
 * outer ring.
 */
const seal = stroke(
  'M380 950a120 54 0 1 0 240 0a120 54 0 1 0-240 0M404 950a96 42 0 1 0 192 0a96 42 0 1 0-192 0M470 936h60l6 28h-72Z',
  '#a89868',
  4,
);

/** Old coins, spilt between the chests. */
const coins = repeat(30, (i) => {
  // The two calls differ in their second number, so that x and y don't rise together and line the
  // coins up. Values of 0.5 would put a coin at 500, 1010.
  const [x, y] = [190 + scatter(i, 1) * 620, 750 + scatter(i, 2) * 520];
  return (
    oval(x, y + 2, 10, 5.5, darker(GOLD, 0.4)) +
    oval(x, y, 10, 5.5, GOLD) +
    box(x - 2.5, y - 1.5, 5, 3, 0, '#54483c')
  );
});

/**
 * Drawn about its own foot and then moved to 272, 1268. Legs and handles come before the bowl,
 * which hides where they join it.
 */
const cauldron = at(
  272,
  1268,
  1,
  rod('M-28-24l-6 22M28-24l6 22M0-20V2M-34-68v-16h14v16M34-68v-16h-14v16', darker(BRONZE, 0.15), 7),
  inked('M-44-68h88q2 50-44 50t-44-50Z', BRONZE) + slab(-48, -72, 96, 9, lighter(BRONZE, 0.2), 3),
  at(-34, -56, 1.2, fret(0, 0, 5, GOLD)),
);

/**
 * The order is from back to front, as later pieces cover earlier ones: the light and the seal lie
 * on the paving, the lamps and the dais come over them, and the cauldrons, nearest to the viewer,
 * are last.
 */
export default pictures({
  vault: room(
    { wall: STONE, paper: 'bricks', floor: PAVING, boards: 'checks', line: FLOOR },
    ...ceiling,
    mirrored(500, ranks + river),
    ...gate,
    lamplight,
    seal,
    mirrored(500, lamp),
    ...dais,
    coins,
    mirrored(500, cauldron),
  ),
});
