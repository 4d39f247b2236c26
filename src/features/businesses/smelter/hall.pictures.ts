import { room } from '../../../../art/backdrops';
import { darker, LAMPLIGHT } from '../../../../art/colour';
import { pictures } from '../../../../art/drawing';
import { halo } from '../../../../art/furniture';
import { at, inked, rod, shadow, slab, spot } from '../../../../art/map';
import { box, faint, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

const STEEL = '#485068';
const FLOOR = '#8a7c80';
const WARNING = '#f4c43c';

const skylight = (x: number) =>
  slab(x, 150, 170, 150, STEEL, 4) +
  box(x + 8, 158, 154, 134, 0, '#8a6cb0') +
  box(x + 8, 236, 154, 56, 0, '#d88ca0') +
  shape(`M${x + 8} 292v-40h26v-22h30v34h24v-46h34v38h40v36Z`, '#5c4c88') +
  stroke(`M${x + 60} 156v138M${x + 112} 156v138M${x + 6} 226h158`, STEEL, 5);

const barrel = (x: number, y: number, colour: string) =>
  shadow(x, y, 56, 11) +
  slab(x - 44, y - 124, 88, 124, colour, 10) +
  stroke(`M${x - 43} ${y - 88}h86M${x - 43} ${y - 38}h86`, darker(colour, 0.3), 5);

const belt = [
  repeat(
    6,
    (i) => slab(66 + i * 170, 650, 18, 100, STEEL) + slab(54 + i * 170, 742, 42, 10, STEEL, 3),
  ),
  slab(-20, 618, 1040, 46, '#34303c', 22),
  box(0, 626, 1000, 30, 0, '#6c748c'),
];

export default pictures({
  hall: room(
    { wall: '#8c5448', paper: 'bricks', floor: FLOOR, boards: 'checks', line: 700 },
    skylight(-10) + skylight(204) + skylight(840),
    box(0, 96, 1000, 26, 0, STEEL),
    halo(500, 520, 300, 0.09),
    rod('M600 400H660q24 0 24 24V470q0 24 24 24H1000', '#7c98a4', 20),
    slab(770, 476, 14, 36, STEEL, 3) + slab(666, 436, 36, 14, STEEL, 3),
    at(900, 400, 1, slab(-58, -30, 116, 60, WARNING, 6), label('小心高温', 0, 9, 25, '#4a2420')),
    // What carries the hopper.
    rod('M214 400V620M322 400V620', STEEL, 8),
    faint(0.22, oval(500, 800, 300, 90, LAMPLIGHT), oval(500, 780, 190, 52, LAMPLIGHT)),
    ...belt,
    box(0, 778, 1000, 16, 0, WARNING),
    repeat(25, (i) => shape(`M${i * 40} 794l14-16h18l-14 16Z`, '#3c3440')),
    barrel(70, 900, '#4c8c94') + barrel(126, 960, '#c8643c') + barrel(930, 930, '#4c8c94'),
    at(
      880,
      1090,
      1,
      shadow(0, 0, 70, 12),
      inked('M-34 0l12-34h-30q-22-6-30-30H56v22L22-34L34 0Z', STEEL),
      spot(30, -52, 4, '#aab2c4'),
    ),
  ),
});
