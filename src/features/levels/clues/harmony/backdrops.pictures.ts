/*
 * Paints the dormitory and the corridor as still backdrops. What the player can tap, open or move
 * is left out and laid on top by the scene, so the drawings leave gaps for it: a dark locker, a
 * dark drawer hole and the space beneath the bed. Positions here and in the scene belong together
 * and have to be moved together.
 */
import { backdrop } from '../../../../../art/backdrops';
import { slabFloor } from '../../../../../art/courses';
import { pictures } from '../../../../../art/drawing';
import { halo } from '../../../../../art/furniture/lights';
import { at, inked, litWindows, rod, shadow, slab, spot } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { inside, moved, solid } from '../../../../../art/people/part';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const STEEL = '#4c84b8';
const WOOD = '#dca468';
const COLOURS = ['#ff8c9c', '#ffe08c', '#8ce0d0', '#c4a4f8'];
/**
 * Wraps around after four colours. The index must be whole, as a fraction would find no entry and
 * the cast would hide it.
 */
const colour = (i: number) => COLOURS[i % COLOURS.length] as string;

/**
 * Odd places hold trousers and even ones shirts. Shirts halve their index, which is whole for even
 * i; with i itself they would show just two of the four colours. Each piece follows the sag of the
 * line: the middle one hangs at y 124, the outer ones at 124 - 16 × 1.3 = 103.2.
 */
const washing = [
  stroke('M0 96Q500 150 1000 96', '#d8d0e8', 3),
  repeat(9, (i) =>
    at(
      60 + i * 110,
      124 - (i - 4) ** 2 * 1.3,
      1,
      i % 2
        ? solid('M-28 0H28L36 78H8L0 30L-8 78H-36Z', colour(i), 4)
        : solid('M-16 0Q0 12 16 0L50 20L38 42L28 36V88H-28V36L-38 42L-50 20Z', colour(i / 2), 4),
      slab(-22, -8, 7, 18, '#fff6e8') + slab(15, -8, 7, 18, '#fff6e8'),
    ),
  ),
].join('');

/**
 * The crescent is a pale disc partly covered by another in the colour of the night pane, so both
 * blues must stay the same.
 */
const nightWindow = [
  slab(572, 236, 236, 196, '#e8e4f0', 4) + box(584, 248, 212, 172, 0, '#1c2450'),
  disc(770, 278, 18, '#f8f0c0') + disc(778, 272, 15, '#1c2450'),
  box(584, 330, 70, 90, 0, '#303c70') + litWindows(592, 340, 3, 4, 20, 2),
  inked('M572 240L548 226V444L572 428Z', '#a8c8e0'),
].join('');

/**
 * The posts and rails come after the bedding and so run in front of it. The halo lies where the
 * scene puts the candle, and the dark box at the bottom is where the broom has to go. The string
 * of lights has six swags of 55, with a bulb at the middle of each: 231 is 204 + 27.
 */
const bunk = [
  shadow(370, 792, 200, 16) + box(200, 716, 336, 70, 0, '#242038'),
  // What is pushed under the bed peeps out.
  inked('M440 784l6-34h44l8 34Z', '#8c8498') + stroke('M476 752l20-24', '#8c8498', 4),
  slab(204, 490, 328, 190, '#c8789c'),
  repeat(21, (i) => disc(228 + (i % 7) * 46, 530 + Math.floor(i / 7) * 46, 6, '#e8a4bc')),
  moved(
    'rotate(-5 300 540)',
    slab(240, 516, 124, 44, '#fff6d8'),
    label('已睡勿扰', 302, 548, 27, '#a82820'),
  ),
  halo(410, 390, 170, 0.13),
  slab(200, 444, 336, 30, '#fff0dc', 12) + slab(200, 672, 336, 32, '#d8ecf8', 12),
  solid('M214 676Q204 630 232 632H312Q336 630 328 676Z', '#ffffff', 5),
  rod('M200 300V790M536 380V790M200 482H536M200 712H536', STEEL, 15),
  spot(536, 376, 12, STEEL),
  stroke(`M204 488${'q27 26 55 0'.repeat(6)}`, '#3c3848', 2),
  repeat(6, (i) => spot(231 + i * 55, 506, 7, colour(i))),
].join('');

/**
 * Drawn without doors, as a dark inside. The scene adds the guest and the door leaves, which fold
 * away on a swipe.
 */
const locker = [
  shadow(704, 792, 116, 14) + slab(604, 440, 200, 350, '#6c9c90', 4),
  box(616, 452, 176, 326, 0, '#2c3c44') + rod('M618 476H790', '#a8b4bc', 5),
].join('');

/**
 * The dark box in the frame is the open drawer; its front is a separate picture that the scene
 * slides down.
 */
const desk = [
  shadow(590, 1230, 200, 20) + rod('M424 1100V1226M726 1100V1226', STEEL, 16),
  solid('M426 958H724L752 1052H398Z', '#f0c890', 0) + slab(398, 1052, 354, 18, WOOD, 3),
  slab(412, 1070, 326, 84, '#c48c54') + box(470, 1078, 210, 66, 3, '#54382c'),
  // Textbooks make a trivet.
  slab(436, 1016, 160, 20, '#5c8cd8', 3) + slab(444, 998, 146, 20, '#68b880', 3),
  stroke('M444 1026H590M452 1008H584', '#fff6e8', 5),
  stroke('M570 986Q620 930 640 990', '#3c3848', 4),
].join('');

/**
 * Serves as both the shape of the rug and the clip for its stripes. Those run from x 240 to 800,
 * wider than the rug at its widest, and are cut to its slanting edges.
 */
const rug = 'M330 850H700L780 1260H250Z';

/**
 * The desk is painted after the shaft of light, which would otherwise lie across it. In the
 * corridor the board is centred on 500, 310, the very point where the scene pins the notice.
 */
export default pictures({
  dormitory: backdrop(
    box(0, 0, 1000, 760, 0, '#585c94') + box(0, 560, 1000, 200, 0, '#44708c'),
    box(0, 554, 1000, 8, 0, '#88b4c4') + slabFloor(756, '#7c7490'),
    solid(rug, '#9c6c94', 0) +
      inside(
        rug,
        repeat(6, (i) => box(240, 866 + i * 66, 560, 22, 0, '#b484a4')),
      ),
    washing + nightWindow + bunk + locker,
    moved('rotate(7 450 250)', plaque('文明宿舍', 452, 246, 30, '#c8483c')),
    // The light of the corridor falls in behind the matron.
    shape('M100 1334L330 800H560L700 1334Z', '#fff0b030'),
    desk,
  ),
  corridor: backdrop(
    box(0, 0, 1000, 780, 0, '#f0e4c0') + box(0, 520, 1000, 260, 0, '#78b494'),
    box(0, 514, 1000, 10, 0, '#4c8c70') + slabFloor(776, '#c4b8a4'),
    halo(500, 130, 220, 0.2) + rod('M500 0V110', '#54505c', 4),
    oval(500, 150, 24, 22, '#fff8d8') + inked('M440 150Q500 70 560 150Z', '#4c8c70'),
    slab(240, 200, 520, 220, '#a8703c', 8) + box(254, 214, 492, 192, 2, '#34584c'),
    repeat(2, (i) => slab(10 + i * 830, 330, 150, 446, '#b87848', 3)),
  ),
});
