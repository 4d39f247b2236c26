import { backdrop } from '../../../../art/backdrops';
import { house } from '../../../../art/buildings';
import { darker, lighter } from '../../../../art/colour';
import { pictures, place } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { drift, rimeTree, snowCap } from '../../../../art/farmyard';
import { halo } from '../../../../art/furniture';
import { at, inked, rod, scatter, slab, spot } from '../../../../art/map';
import { box, faint, oval, repeat, shape, stroke } from '../../../../art/shapes';

const SOIL = '#8c6444';
const BRICK = '#40585c';
/** Where the houses stand, where the street is cut open, and the tunnel's ceiling and floor. */
const [HOUSES, CUT, CEILING, FLOOR] = [640, 752, 826, 1000];
const HOLE = 480;

function shop(x: number, wall: string, colour: string): string {
  const drawing = house({ width: 300, floors: 2, wall, colour });
  return place(drawing, x, HOUSES - drawing.height) + snowCap(x + 4, HOUSES - 198, 292, 18);
}

const above = [
  box(0, 0, 1000, HOUSES, 0, '#b4e0f0'),
  shape(`M0 ${HOUSES}${repeat(12, (i) => `V${170 + ((i * 83) % 130)}h84`)}V${HOUSES}Z`, '#9ccce4'),
  shop(-160, '#f0c8b8', '#d8584c'),
  shop(140, '#d8e8d4', '#58a888'),
  shop(440, '#f8e4bc', '#e89048'),
  shop(740, '#d4d8f0', '#6c84cc'),
  box(0, HOUSES, 1000, 64, 0, '#e0d4c4'),
  stroke(
    repeat(14, (i) => `M${i * 80} ${HOUSES}l-16 62`),
    '#c8b8a4',
    3,
  ),
  drift(`M-20 ${HOUSES - 4}${repeat(8, () => 'q65-22 130 0')}v26q-260 22-520 4t-520 2Z`),
  box(0, 700, 1000, 8, 0, '#b0a494') + box(0, 708, 1000, CUT - 708, 0, '#8c90a0'),
  rimeTree(60, 690, 3.4) + rimeTree(950, 690, 3.4),
  at(
    244,
    738,
    1,
    slab(-26, -8, 52, 8, '#e8602c', 3),
    inked('M-19-8L-5-70H5L19-8Z', '#f8782c'),
    shape('M-13-30l4-18H9l4 18Z', '#fff'),
  ),
];

const bricks = repeat(6, (row) => {
  const y = CEILING + row * 29;
  return `M0 ${y}H1000${repeat(16, (i) => `M${i * 66 + (row % 2) * 33} ${y}v29`)}`;
});

const below = [
  box(0, CUT, 1000, 600, 0, SOIL) + box(0, CUT, 1000, 14, 0, '#54586c'),
  box(0, 1170, 1000, 170, 0, darker(SOIL, 0.16)),
  repeat(50, (i) =>
    oval(
      scatter(i, 1) * 1000,
      776 + scatter(i, 2) * 550,
      8 + (i % 4) * 4,
      5 + (i % 3) * 2,
      i % 2 ? lighter(SOIL, 0.16) : darker(SOIL, 0.26),
    ),
  ),
  faint(
    0.8,
    thingAt('bone', 250, 766, 44),
    thingAt('spiral-shell', 690, 768, 40),
    thingAt('sauropod', 50, 1060, 100),
  ),
  slab(-4, CEILING - 14, 1008, FLOOR - CEILING + 30, '#a8acb0') +
    slab(HOLE - 80, CUT, 160, 64, '#a8acb0'),
  box(0, CEILING, 1000, FLOOR - CEILING, 0, BRICK) + stroke(bricks, darker(BRICK, 0.25), 3),
  oval(HOLE, 730, 76, 20, '#54586c') + oval(HOLE, 731, 68, 16, '#243034'),
  box(HOLE - 67, 732, 134, CEILING - 730, 0, '#2c3c40'),
  repeat(3, (i) => rod(`M${HOLE + 26} ${766 + i * 24}h32`, '#8c98a0', 4)),
  faint(0.14, shape(`M${HOLE - 67} ${CEILING}h134l70 174h-274Z`, '#fff8c8')),
  rod('M1000 852H800q-20 0-20 20v14', '#b87850', 22) + slab(764, 882, 32, 10, '#98603c', 3),
  rod('M668 826v18', '#8c98a0', 4) + spot(668, 854, 11, '#ffe08c') + halo(668, 856, 56, 0.14),
];

export default pictures({ street: backdrop(...above, ...below) });
