/*
 * Draws what moves about downtown: two walkers, three cars, a bus and the beam of light over the
 * studio. The vehicles share their wheels and face right, with the cars' headlights on that side.
 */
import { combine, pictures } from '../../../../art/drawing';
import { inked, shadow, slab, spot, walker } from '../../../../art/map';
import { down } from '../../../../art/paint';
import { box, disc, repeat, shape } from '../../../../art/shapes';
import {
  dress,
  longHair,
  pumps,
  shoes,
  slickHair,
  suit,
  trousers,
} from '../../../people/wardrobe/basics';

/**
 * Takes the middle of each wheel. The height is fixed at 33, so a vehicle must have its lower edge
 * at about that height, as the cars and the bus do.
 */
const wheels = (...xs: number[]) =>
  xs.map((x) => spot(x, 33, 5.5, '#33304c') + disc(x, 33, 2, '#d8d0e4')).join('');

/** The picture is as wide behind the car as its beam is before it, so that it turns on the spot. */
const car = (colour: string, onRoof = '') =>
  combine(
    120,
    42,
    shadow(60, 37, 31, 4),
    shape('M88 24l30-5v17l-30-7Z', '#ffe08c55'),
    onRoof,
    inked('M31 32V23q0-4 7-5l7-9H67l9 9q13 1 13 7v7Z', colour),
    shape('M43 18l4-6h8v6ZM58 18v-6h8l6 6Z', '#d8f3ff'),
    disc(86, 25, 2.6, '#fff6c8') + box(31, 22, 3, 4, 1, '#ff4a3c'),
    wheels(44, 76),
  );

/**
 * The walkers are spread in because walker returns a set of pictures and not a single one. The
 * beam is 6 wide at its foot and 70 at the top, fit to be turned around its lower end.
 */
export default pictures({
  ...walker('clerk', { wears: [slickHair(), suit('#3c4468'), trousers('#3c4468'), shoes()] }),
  ...walker('lady', { woman: true, wears: [longHair(), dress('#ffd04a'), pumps('#e0483a')] }),
  taxi: car('#ffc93c', slab(51, 4, 11, 6, '#fff')),
  redCar: car('#f0584a'),
  whiteCar: car('#f0ecf8'),
  bus: combine(
    104,
    42,
    shadow(52, 37, 50, 4),
    slab(4, 2, 96, 31, '#48c0a8', 6),
    repeat(6, (i) => box(9 + i * 15, 7, 12, 12, 2, '#ffe9a8')),
    box(5, 23, 94, 3, 0, '#fff'),
    wheels(24, 80),
  ),
  'soft/beam': combine(70, 220, shape('M32 220L0 0H70L38 220Z', down('#fff0', '#ffe8f8aa'))),
});
