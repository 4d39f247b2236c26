/*
 * Paints the winter market street behind the stall as one backdrop, 1000 units wide with y growing
 * downwards. Each layer is a list of drawn pieces, and the export joins the layers from the
 * farthest to the nearest. Nothing is hidden except by what is painted later, so the order within
 * a list matters as much as the order of the lists. Houses end and the ground begins at the same
 * height, which ties those two layers together.
 */
import { backdrop } from '../../../../art/backdrops';
import { pictures } from '../../../../art/drawing';
import { peony } from '../../../../art/fabrics';
import { chillies, corn, SNOW, snowCap } from '../../../../art/farmyard';
import { icicles } from '../../../../art/ice';
import {
  at,
  awning,
  bunting,
  crate,
  inked,
  lantern,
  pine,
  rod,
  roof,
  scatter,
  shadow,
  slab,
  spot,
} from '../../../../art/map';
import { inside, moved } from '../../../../art/people/part';
import { posed } from '../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { foldArms, wave } from '../../../people/movements/basics';
import { FISHMONGER, SWEET_SELLER } from './looks';

const TRODDEN = '#dbe6f4';
const WOOD = '#b87c48';
/** Where the houses stand. */
const KERB = 660;

/**
 * From the sky forward: the far ridge, the snowy peaks, their shaded sides, then pines every 76
 * units from x 10 to 998. Each shaded side starts at a summit of the peaks' outline, such as 130,
 * 214, so both paths must change together.
 */
const hills = [
  box(0, 0, 1000, KERB, 0, '#8ccdf0'),
  shape('M0 210q250-30 500 0t500 0V600H0Z', '#b4e0f6'),
  shape('M0 300L130 214L250 270L380 200L520 280L680 206L830 272L1000 220V600H0Z', '#eef6ff'),
  shape('M130 214l20 90 100-34ZM380 200l16 110 124-30ZM680 206l14 100 136-34Z', '#c8dcf4'),
  repeat(14, (i) => pine(i * 76 + 10, 372 + scatter(i, 1) * 20, 1.5, true)),
];

/** A brick house, 300 units wide, with its harvest under the eaves. */
const house = (x: number, top: number, brick: string) =>
  slab(x, top, 300, KERB - top, brick) +
  stroke(
    repeat(24, (i) => `M${x + 12 + scatter(i, x) * 250} ${top + 24 + i * 9}h26`),
    '#00000018',
    6,
  ) +
  slab(x + 210, top - 92, 30, 50, brick) +
  snowCap(x + 204, top - 100, 42, 14) +
  roof(x - 10, top, 320, 62, '#74809c') +
  snowCap(x + 4, top - 70, 292, 52) +
  icicles(x + 14, top + 2, [22, 34, 18, 28, 20, 36, 18, 26, 20]);

/**
 * The outer two reach past the edges, from -190 to 110 and from 790 to 1090, and are cut off
 * there. Corn and chillies come last, so that they hang in front of the bricks.
 */
const houses = [
  house(-190, 420, '#d09068'),
  house(790, 410, '#d09068'),
  house(110, 404, '#c87858'),
  house(450, 416, '#d8a078'),
  corn(140, 430) + chillies(180, 430) + corn(850, 440) + chillies(890, 440) + corn(930, 440),
];

/**
 * The posts at 412 and 796 have their middle at 604, where the words are centred. They end at y
 * 680, below the kerb, so this layer has to follow the ground or the snow would cover their feet.
 */
const banner = [
  rod('M412 680V226M796 680V226', WOOD, 10),
  inked('M416 236Q604 252 792 236V312Q604 328 416 312Z', '#dc3c30'),
  label('腊月赶大集', 604, 302, 54, '#ffe9a0'),
  bunting(0, 236, 410, 16) + bunting(800, 236, 200, 8),
  lantern(440, 346, 2.4) + lantern(768, 346, 2.4),
];

/**
 * The snow's upper edge is eight humps of 125 units, which add up to the full width of 1000. The
 * 22 footprints run from x 60 to 942; odd ones lie 14 lower, like left and right feet, and the
 * sine bends the track.
 */
const ground = [
  box(0, KERB, 1000, 700, 0, TRODDEN),
  shape(`M0 ${KERB - 8}${repeat(8, () => 'q62-22 125 0')}V730q-250 26-500 6T0 734Z`, SNOW),
  stroke('M0 776Q500 760 1000 782M0 800Q500 784 1000 806', '#c4d4ea', 7),
  repeat(22, (i) => oval(60 + i * 42, 836 + (i % 2) * 14 - Math.sin(i / 3) * 12, 12, 5, '#bccee6')),
];

/** Frozen so hard that it stands on its head. */
const fish = (x: number, y: number, turn: number) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    inked('M0-74Q22-44 5-8L15 6H-15L-5-8Q-22-44 0-74Z', '#8cb0c8'),
    stroke('M-10-50q10 6 20 0M-6-34l6 4 6-4M-5-24l5 4 5-4', '#5c80a0', 2),
    disc(2, -59, 4.5, '#fff') + disc(2, -59, 2, '#333'),
  );

/**
 * `x` is the left edge of the front, which is 168 wide, so words and shadow are centred at x + 84.
 * The top board reaches 5 units beyond it on both sides.
 */
const counter = (x: number, words: string, colour: string) =>
  shadow(x + 84, 722, 96, 9) +
  slab(x, 654, 168, 66, colour, 3) +
  slab(x - 5, 646, 178, 12, '#e8c890', 3) +
  label(words, x + 84, 698, 27, '#fff8e0');

/**
 * The counter is painted last to hide the seller's legs, the feet of the posts and the tails of
 * the fish, which end a little below the board's upper edge at 646. The awning likewise covers the
 * tops of the posts.
 */
const fishStall = [
  rod('M432 700V470M590 700V470', WOOD, 6),
  at(484, 712, 0.64, posed(FISHMONGER, { play: foldArms }, false)),
  awning(416, 440, 190, 36, '#3c8cc8') + snowCap(420, 428, 182, 18),
  fish(544, 644, -8) + fish(568, 646, 4) + fish(590, 646, 14),
  counter(428, '活鱼 刚冻的', '#3c84b8'),
];

/**
 * The stick turns about its lower end, so several at one point spread like a fan. Berries are 15
 * wide but only 13 apart, so they overlap slightly. It's passed straight to `map`, which would
 * hand the index to a second parameter.
 */
const haws = (turn: number) =>
  moved(
    `rotate(${turn})`,
    stroke('M0 0V-78', '#e8c890', 3),
    repeat(4, (i) => spot(0, -30 - i * 13, 7.5, '#e8302c') + disc(-2, -33 - i * 13, 2, '#ffd0c0')),
  );

/**
 * The negative scale mirrors the seller about her own x, 738, because the move is applied after
 * it. `time` picks the moment of the wave at which she is held still.
 */
const sweetStall = [
  moved(
    'translate(738 712) scale(-.64 .64)',
    posed(SWEET_SELLER, { play: wave, time: 0.3 }, false),
  ),
  rod('M650 650V540', WOOD, 6) + slab(636, 500, 28, 84, '#e8c468', 12),
  at(650, 530, 0.8, [-50, -18, 18, 50].map(haws).join('')) +
    at(650, 574, 0.8, [-62, 62].map(haws).join('')),
  counter(622, '冰糖葫芦', '#d8483c'),
];

/** He is dressed better than the hero. */
const snowman = at(
  880,
  800,
  1,
  shadow(0, 0, 66, 10),
  spot(0, -54, 58, SNOW),
  spot(0, -138, 42, SNOW),
  inked('M-54-74Q-40-108 0-102T54-74L58-30H-58Z', '#48845c'),
  rod('M-34-104q34 14 68 0M20-100l6 40', '#e2483f', 12),
  disc(-20, -146, 4, '#333') + disc(6, -146, 4, '#333') + inked('M-8-138l-34 8 34 4Z', '#f08a3c'),
);

/**
 * Used three times: as the red cloth, as the edge that cuts off the peonies, and as the green
 * border. Half of the border's 20 units falls outside and is cut off, which leaves 10.
 */
const QUILT = 'M172 872Q500 880 828 872L868 1198Q500 1210 132 1198Z';

/** The family's only quilt. */
const quilt = [
  shape('M168 884H834L876 1208Q500 1222 126 1208Z', '#5068a030'),
  inked(QUILT, '#d43c38'),
  inside(
    QUILT,
    repeat(55, (i) =>
      peony(108 + (i % 11) * 78 + (Math.floor(i / 11) % 2) * 39, 888 + Math.floor(i / 11) * 76, 13),
    ),
    stroke(QUILT, '#2f9060', 20),
  ),
  box(0, 1208, 1000, 130, 0, '#7a5438') +
    stroke('M0 1250H1000M0 1294H1000', '#66442c', 3) +
    snowCap(-20, 1200, 1040, 16),
];

/** What only wide screens show. */
const baggage = [
  shadow(70, 980, 74, 12) + crate(10, 884, 116) + crate(24, 812, 90, '#c88a58'),
  snowCap(20, 804, 98, 16),
  snowman,
];

/**
 * Far to near. The quilt and the baggage come after the ground, which reaches down to y 1360 and
 * would otherwise cover them.
 */
export default pictures({
  street: backdrop(
    ...hills,
    ...houses,
    ...ground,
    ...banner,
    ...fishStall,
    ...sweetStall,
    ...quilt,
    ...baggage,
  ),
});
