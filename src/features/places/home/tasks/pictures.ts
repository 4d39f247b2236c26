/*
 * Draws the small pictures that the home tasks lay in the room: the tag behind a wanted good, the
 * hammer and the traces of the kidnapper. Each is combined from SVG shapes in a box of fixed width
 * and height, and small helpers set footprints and coins at given points.
 */
import { combine, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { edged } from '../../../../../art/tones';
import { CREAM, RED, RIM } from '../../../../../art/ui';
import { DRUG } from './close-ups.pictures';

const SLUSH = '#eef6ff';

/** The snowy print of a high heel. */
const footprint = (x: number, y: number) =>
  `<g transform="translate(${x} ${y}) rotate(-14)">` +
  shape('M0 0Q16-15 40-10Q50 0 40 10Q16 15 0 0Z', SLUSH) +
  oval(62, 0, 7, 6, SLUSH) +
  '</g>';

/**
 * The darker disc lies 3 units lower, so that its rim shows under the face as the thickness of the
 * coin.
 */
const coin = (x: number, y: number) =>
  edged(disc(x, y + 3, 22, '#98a0ac'), disc(x, y, 22, '#e6ebf2')) +
  label('1', x, y + 10, 28, '#7c8694');

/**
 * Collar and buttons come after the suit, because later shapes cover earlier ones. The three
 * buttons sit at y 32, 45 and 58.
 */
const babyClothes = () =>
  combine(
    120,
    100,
    edged(
      shape('M40 10H80L112 32 100 50 86 42 92 90H68L60 72 52 90H28L34 42 20 50 8 32Z', '#ffe08a'),
    ),
    shape('M46 10Q60 28 74 10Z', '#fff'),
    repeat(3, (i) => disc(60, 32 + i * 13, 3, '#fff')),
    disc(43, 56, 4, '#fff') + disc(78, 66, 4, '#fff'),
  );

/**
 * The two edge pictures show only what peeps out; the whole letter and packet come from the
 * close-ups.
 */
export default pictures({
  /** Lies behind a good that a task is about. */
  tag: combine(92, 92, disc(46, 46, 45, RIM), disc(46, 46, 40, CREAM)),
  hammer: thing('hammer', { size: 84, flip: true }),
  footprints: combine(190, 120, edged(footprint(104, 24), footprint(30, 56), footprint(96, 100))),
  /** For the strip, on whose light cells the snow alone wouldn't show. */
  footprintsOnFloor: combine(
    104,
    96,
    box(2, 2, 100, 92, 14, '#7d5a48'),
    footprint(22, 36),
    footprint(14, 74),
  ),
  coins: combine(110, 76, coin(34, 42), coin(76, 36)),
  babyClothes: babyClothes(),
  paperEdge: combine(
    120,
    84,
    edged(shape('M36 22L48 2 92 14 88 22Z', '#fffaf0')),
    stroke('M52 12l22 5', RED, 4),
  ),
  packetEdge: combine(
    100,
    76,
    edged(shape('M24 26H80L70 62 56 56 46 64 36 54 20 56Z', DRUG)),
    box(34, 30, 34, 13, 3, '#fff3a8'),
  ),
});
