import { room } from '../../../../../art/backdrops';
import { pictures } from '../../../../../art/drawing';
import { lake } from '../../../../../art/outdoors';
import { slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { box, disc, faint, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const lamp = (x: number, floor: number) =>
  faint(0.12, shape(`M${x - 40} 260h80L${x + 260} ${floor}H${x - 260}Z`, '#fff0b0')) +
  faint(0.14, oval(x, floor, 260, 60, '#fff0b0')) +
  stroke(`M${x} 0V220`, '#28242c', 5) +
  disc(x, 258, 20, '#ffe08c') +
  solid(`M${x - 56} 258q56-80 112 0Z`, '#4c5460');

const crate = (x: number, y: number, side: number) =>
  solid(slab(x, y, side, side), '#b4844c', 8) +
  stroke(`${slab(x + 12, y + 12, side - 24, side - 24)}l${side - 24} ${side - 24}`, '#8c6034', 9);

const ROSES = ['#ff8ca8', '#ffd0dc', '#fff', '#f8587c'];

/** Along the arch: up one side, over the top, down the other. */
function rose(i: number): string {
  const turn = ((i - 8) / 16) * Math.PI;
  const [x, y] =
    i < 8
      ? [240, 1120 - i * 70]
      : i > 24
        ? [760, 1120 - (32 - i) * 70]
        : [500 - 260 * Math.cos(turn), 570 - 260 * Math.sin(turn)];
  const colour = ROSES[i % ROSES.length] as string;
  return (
    oval(x - 22, y + 12, 16, 9, '#58a868') +
    oval(x + 22, y - 10, 16, 9, '#58a868') +
    disc(x, y, 25, colour) +
    stroke(`M${x - 11} ${y}a11 11 0 1 1 11 11a6 6 0 1 1 5-9`, '#c83c5c', 3)
  );
}

export default pictures({
  cellar: room(
    { wall: '#54706c', paper: 'bricks', floor: '#5c6064', boards: 'checks', line: 820 },
    solid(slab(200, 440, 210, 384), '#384448', 0) + solid(slab(214, 454, 182, 368), '#8494a0', 8),
    box(256, 490, 98, 56, 4, '#28303c') + stroke('M280 490v56M305 490v56M330 490v56', '#8494a0', 6),
    repeat(12, (i) => disc(228 + (i % 2) * 154, 476 + Math.floor(i / 2) * 64, 5, '#586470')),
    // The riser that the pipe over his head hangs from.
    solid(slab(745, -10, 36, 396), '#8c98a0', 6) + solid(slab(737, 362, 52, 20), '#7c8894', 3),
    lamp(500, 1090),
    item('spider-web', 820, 150, 200),
  ),
  store: room(
    { wall: '#745860', paper: 'planks', floor: '#64545c', boards: 'planks', line: 760 },
    crate(20, 620, 170) + crate(50, 490, 130) + crate(830, 620, 170),
    lamp(560, 900),
    crate(436, 690, 140),
    stroke('M560 690Q610 720 590 840T640 910', '#ffd84a', 6),
  ),
  wedding: lake(
    'day',
    shape('M430 1076H570L700 1334H300Z', '#e0505c'),
    stroke('M240 1130V570A260 260 0 0 1 760 570V1130', '#fff6ec', 16),
    repeat(33, rose),
  ),
});
