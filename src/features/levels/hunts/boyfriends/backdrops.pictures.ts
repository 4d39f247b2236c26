import { room } from '../../../../../art/backdrops';
import { combine, pictures } from '../../../../../art/drawing';
import { round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const [WIDTH, HEIGHT, FLOOR] = [1800, 1144, 640];

const shell =
  box(0, 0, WIDTH, FLOOR, 0, '#fcdce0') +
  repeat(15, (i) => box(345 + i * 100, 0, 50, FLOOR, 0, '#f9d0d8')) +
  box(0, FLOOR, WIDTH, HEIGHT - FLOOR, 0, '#e8bc88') +
  stroke(
    repeat(6, (row) => `M0 ${FLOOR + 40 + row * (56 + row * 6)}H${WIDTH}`),
    '#d4a06c',
    3,
  ) +
  box(0, FLOOR - 26, WIDTH, 28, 0, '#fff6f0') +
  box(0, 0, WIDTH, 110, 0, '#fff6f0') +
  box(0, 108, WIDTH, 8, 0, '#e8b0bc');

const bathroom =
  box(0, 116, 320, FLOOR - 116, 0, '#c4e8ec') +
  stroke(
    repeat(8, (i) => `M0 ${170 + i * 60}H320`) + repeat(5, (i) => `M${20 + i * 60} 118V640`),
    '#a8d4dc',
    3,
  ) +
  shape(`M0 ${FLOOR}H320L350 ${HEIGHT}H0Z`, '#dcf0f4') +
  stroke(
    repeat(6, (i) => `M0 ${690 + i * 84}H${322 + i * 5}`) +
      repeat(4, (i) => `M${60 + i * 72} 642l${i * 8 - 6} 504`),
    '#b8dce4',
    3,
  ) +
  solid(slab(20, 230, 280, 412), '#ffffff', 0) +
  box(32, 242, 256, 398, 0, '#78b8d4') +
  item('shower', 210, 286, 84) +
  solid(slab(110, 176, 100, 44), '#4c9ce0', 0) +
  label('浴室', 160, 209, 30, '#fff') +
  repeat(5, (i) => item('thong-sandal', 52 + i * 54, 690 + (i % 2) * 14, 56, i * 20 - 30));

/** One of the four, with what was left of its food. */
function compartment(i: number): string {
  const [x, y] = [346 + (i % 2) * 120, 290 + Math.floor(i / 2) * 206];
  const food = ['glass-of-milk', 'shortcake', 'watermelon', 'fish'] as const;
  const icicles = repeat(
    6,
    (n) => `M${x + 4 + n * 18} ${y}l9 ${16 + (n % 3) * 8}L${x + 22 + n * 18} ${y}Z`,
  );
  return (
    box(x, y, 116, 200, 6, '#b4dcf4') +
    shape(icicles, '#fff') +
    item(food[i] ?? 'fish', x + 58, y + 82, 56) +
    box(x, y + 108, 116, 7, 0, '#fff') +
    item(i < 2 ? 'ice' : 'leafy-green', x + 58, y + 170, 54)
  );
}

const fridge =
  faint(0.2, oval(464, 716, 140, 14, '#3a1a10')) +
  solid(slab(334, 276, 260, 438), '#e8f0f8', 4) +
  repeat(4, compartment) +
  item('potted-plant', 400, 234, 88) +
  item('bouquet', 520, 236, 84);

/** Far more shoes than one woman needs. */
const shoeRack =
  solid(slab(392, 850, 14, 230), '#a8743c', 0) +
  solid(slab(570, 850, 14, 230), '#a8743c', 0) +
  repeat(
    3,
    (row) =>
      repeat(3, (i) =>
        item((row + i) % 2 ? 'mans-shoe' : 'running-shoe', 434 + i * 54, 876 + row * 76, 60),
      ) + solid(slab(386, 902 + row * 76, 204, 12), '#c8945c', 0),
  );

const motto =
  solid(slab(930, 250, 240, 110), '#c8945c', 0) +
  box(940, 260, 220, 90, 0, '#fffaf0') +
  label('一心一意', 1050, 324, 48, '#e2486c');

const window =
  solid(slab(1250, 214, 280, 220), '#ffffff', 0) +
  box(1262, 226, 256, 196, 0, '#9cd8f8') +
  disc(1470, 270, 24, '#fff3b0') +
  item('cloud', 1330, 290, 100) +
  repeat(5, (i) => box(1266 + i * 50, 372 - (i % 3) * 16, 42, 50 + (i % 3) * 16, 0, '#84b4dc')) +
  solid(slab(1240, 426, 300, 16), '#ffffff', 0) +
  stroke('M1206 190H1570', '#a8743c', 10);

const cellar =
  solid('M1346 972H1674L1694 1088H1326Z', '#3a2430', 0) + box(1332, 1076, 356, 12, 0, '#a8743c');

export default pictures({
  flat: combine(WIDTH, HEIGHT, shell, bathroom, fridge, shoeRack, motto, window, cellar),
  meeting: room(
    { wall: '#fcdce0', paper: 'stripes', floor: '#e8bc88', boards: 'planks', line: 470 },
    solid(slab(206, 196, 588, 96), '#e2403c', 4),
    label('第一届男友见面会', 500, 266, 60, '#ffe9a0'),
    repeat(2, (i) => solid(round(130 + i * 740, 250, 44, 54), '#f6c23c', 6)),
  ),
});
