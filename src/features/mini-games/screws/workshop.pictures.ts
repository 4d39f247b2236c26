/*
 * Draws the still backdrop of the screw game as one picture. The layers are joined in the order
 * wall, bench, rack, tray, and later ones cover earlier ones. Grooves, sockets and the dish take
 * their places from the layout module, whose traySpot also places the moving screws in tray.ts, so
 * the two stay aligned.
 */
import { backdrop } from '../../../../art/backdrops';
import { darker, lighter } from '../../../../art/colour';
import { pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { inked, pane, shadow, slab } from '../../../../art/map';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { BENCH_Y, DISH, RAIL_Y, ROWS_IN_VIEW, rackSpot, TRAY_PLACES, traySpot } from './layout';

const WALL = '#cfe4d8';
const BOARD = '#f4e4c4';
const WOOD = '#d09858';
const RACK = '#48607c';
const YELLOW = '#f4bc48';

/**
 * The pegboard's holes count along rows of twelve: number 13 is in column 1 of row 1, so it lies
 * at 409 + 34 = 443 across and 234 + 34 = 268 down.
 */
const wall = [
  box(0, 0, 1000, BENCH_Y, 0, WALL),
  box(0, 400, 1000, BENCH_Y - 400, 0, '#7cb4a0') + box(0, 394, 1000, 10, 0, '#5c9884'),
  slab(310, 46, 440, 84, '#d8483c', 6) + label('拧好每一颗螺丝', 530, 107, 52, '#fff3da'),
  pane(10, 226, 150, 150) + pane(846, 226, 150, 150),
  slab(388, 208, 410, 326, BOARD, 10),
  repeat(12 * 9, (i) =>
    disc(409 + (i % 12) * 34, 234 + Math.floor(i / 12) * 34, 3, darker(BOARD, 0.16)),
  ),
  slab(-4, RAIL_Y - 9, 1008, 18, '#8894a8') + box(0, RAIL_Y - 6, 1000, 4, 0, '#c8d2de'),
];

const bench = [
  box(0, BENCH_Y, 1000, 800, 0, WOOD),
  box(0, BENCH_Y, 1000, 10, 0, lighter(WOOD, 0.3)),
  stroke(
    repeat(8, (i) => `M0 ${600 + i * i * 6 + i * 58}H1000`),
    darker(WOOD, 0.14),
    3,
  ),
  shadow(DISH[0], DISH[1] + 14, 56, 15),
  oval(DISH[0], DISH[1] + 6, 52, 19, '#8894a8') + oval(...DISH, 52, 18, '#dfe7f0'),
  oval(DISH[0], DISH[1] + 1, 42, 13, '#a8b4c6'),
  place(thing('toolbox', { size: 150 }), 20, 470),
  place(thing('hammer', { size: 130, turn: 30 }), 40, 760),
  place(thing('screwdriver', { size: 130 }), 830, 700),
  place(thing('triangular-ruler', { size: 130, turn: 12 }), 840, 960),
  place(thing('gloves', { size: 120, turn: -20 }), 30, 1040),
];

const socket = (x: number, y: number, rim: string) =>
  oval(x, y + 2, 25, 16, rim) + oval(x, y, 21, 12, '#2c3044');

/**
 * A groove runs from the last row in view to row 0 at the front. Inside the path text the front
 * pair turns into "x,y", which SVG accepts as a point, so rackSpot must go on returning just two
 * numbers.
 */
const groove = (column: number) => {
  const [back, front] = [rackSpot(column, ROWS_IN_VIEW - 1), rackSpot(column, 0)];
  return (
    stroke(`M${back[0]} ${back[1] - 14}L${front}`, darker(RACK, 0.22), 50) +
    socket(front[0], front[1] + 14, lighter(RACK, 0.3))
  );
};

const rack = [
  shape('M226 606H790L816 1052H200Z', darker(WOOD, 0.22)),
  inked('M228 596H772L803 1026v16H197v-16Z', darker(RACK, 0.35)),
  shape('M229 597H771L802 1026H198Z', RACK),
  shape('M204 946H796L802 1026H198Z', lighter(RACK, 0.16)),
  repeat(8, groove),
  slab(224, 590, 552, 26, YELLOW, 6),
  repeat(13, (i) => shape(`M${246 + i * 40} 591h18l-12 24h-18Z`, '#4c4658')),
];

/**
 * There is a socket for each place, even those that tray.ts covers with a lock or a video mark.
 * The board's 600 is fixed, so it doesn't widen with TRAY_PLACES.
 */
const tray = [
  box(206, 1100, 600, 78, 20, darker(WOOD, 0.22)),
  slab(200, 1094, 600, 74, '#8894a8', 18) + slab(200, 1080, 600, 74, '#dfe7f0', 18),
  repeat(TRAY_PLACES, (i) => socket(traySpot(i)[0], traySpot(i)[1] + 8, '#a8b4c6')),
];

export default pictures({ workshop: backdrop(...wall, ...bench, ...rack, ...tray) });
