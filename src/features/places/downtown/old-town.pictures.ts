/*
 * Draws the buildings of the old quarter as strings of vector shapes, each on a canvas of its own
 * size. Parts are joined from back to front, so a shadow comes first and whatever stands before a
 * wall comes after it. A building that can change hands takes a flag and is drawn twice, once for
 * each owner; the flag picks the roof colour, the crest, the lights and some extra decoration. All
 * of this runs once, when the module loads, so a change of owner means showing the other picture,
 * not drawing again.
 */
import { LAMPLIGHT } from '../../../../art/colour';
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import {
  awning,
  bunting,
  inked,
  lantern,
  pane,
  rod,
  roof,
  shadow,
  slab,
  spot,
  sweptRoof,
  tree,
  wall,
} from '../../../../art/map';
import { portrait } from '../../../../art/people/still';
import { box, disc, label, repeat, shape, stroke } from '../../../../art/shapes';
import { STREAMER } from '../../../people/cast';

/** What the family 林 owns has blue roofs; under 顾 they turn golden. */
const tiles = (isOwned: boolean) => (isOwned ? '#f5b03c' : '#4a6cb0');
/**
 * The character's baseline lies 7 below the centre of the disc, which puts a letter of size 19 in
 * its middle: crest(95, 58) writes at 95, 65. Disc and character must change together, red with 顾
 * and dark blue with 林.
 */
const crest = (x: number, y: number, isOwned: boolean) =>
  spot(x, y, 14, isOwned ? '#d8302c' : '#1f3468') +
  label(isOwned ? '顾' : '林', x, y + 7, 19, '#ffe08c');

/**
 * Symmetrical about x 95. The upper windows are 13 wide and leave a gap from 81 to 109, just what
 * the crest of radius 14 fills. Under the new owner two more lanterns and the bunting come last,
 * over the roofs; otherwise the empty string adds nothing.
 */
const restaurant = (isOwned: boolean) =>
  combine(
    190,
    168,
    shadow(95, 160, 92, 8),
    wall(46, 36, 98, 50, '#d8503c'),
    repeat(4, (i) => pane([52, 68, 109, 125][i] as number, 48, 13, 20, LAMPLIGHT)),
    sweptRoof(20, 40, 150, 28, tiles(isOwned)),
    wall(24, 96, 142, 62, '#d8503c'),
    sweptRoof(2, 102, 186, 22, tiles(isOwned)),
    crest(95, 58, isOwned),
    pane(34, 116, 30, 28, LAMPLIGHT) + pane(126, 116, 30, 28, LAMPLIGHT),
    slab(75, 112, 40, 46, LAMPLIGHT) + place(thing('pot-of-food', { size: 32 }), 79, 120),
    slab(18, 155, 154, 8, '#d4c0bc'),
    lantern(12, 118, 1.1) + lantern(178, 118, 1.1),
    isOwned ? lantern(30, 56) + lantern(160, 56) + bunting(26, 104, 138, 4) : '',
  );

/**
 * Everything is measured from x, the left end of the counter. With x 73 the counter runs from 73
 * to 131 and the awning overhangs it by 3 on both sides, from 70 to 134. The dish comes after the
 * opening and before the counter, which may hide its foot.
 */
const booth = (x: number, colour: string, dish: string, isLit: boolean) =>
  slab(x + 3, 96, 52, 36, isLit ? LAMPLIGHT : '#6a5670') +
  place(thing(dish, { size: 30 }), x + 14, 102) +
  slab(x, 130, 58, 20, '#b97c48') +
  box(x + 1, 136, 56, 5, 0, colour) +
  awning(x - 3, 82, 64, 14, colour);

/**
 * The lantern places are in order of importance, not from left to right. The first two, 50 and
 * 154, balance about the middle at 102, and all five make an even row 26 apart. The middle booth
 * is lit under either owner, the outer two only under the new one.
 */
const foodStreet = (isOwned: boolean) =>
  combine(
    204,
    158,
    shadow(102, 150, 100, 8),
    rod('M30 130V50M174 130V50', '#d8503c', 7),
    slab(20, 46, 164, 12, tiles(isOwned), 5),
    rod('M112 22L146 3M116 26L152 10', '#e8bc80', 2.4),
    inked('M72 28q2-16 16-14q12-10 26 0q16-2 18 14Z', '#ffe9a8') +
      stroke('M84 26q2-7 8-6M102 26q2-9 10-5', '#e0a43c', 2),
    inked('M66 26h72q-2 26-24 32H90Q68 52 66 26Z', '#fff') + box(70, 33, 64, 6, 0, '#e0483a'),
    crest(30, 38, isOwned) + crest(174, 38, isOwned),
    repeat(isOwned ? 5 : 2, (i) => lantern([50, 154, 76, 128, 102][i] as number, 70, 0.85)),
    booth(8, '#e0483a', 'oden', isOwned) +
      booth(73, '#48b060', 'dumpling', true) +
      booth(138, '#4a90d8', 'poultry-leg', isOwned),
  );

/**
 * Has one look for both owners. The nested repeat puts three small lights at each end of the sign:
 * at 32, 40 and 48, then 106 further right at 138, 146 and 154.
 */
const studio = () =>
  combine(
    186,
    160,
    shadow(93, 152, 90, 8),
    inked('M12 150V80q0-22 22-22H152q22 0 22 22v70Z', '#e868b0') +
      shape('M162 62q11 5 11 18v69h-11Z', '#c04c98'),
    place(thing('clapper-board', { size: 60, turn: -12 }), 14, 6),
    slab(112, 6, 44, 70, '#33304c', 8) + box(116, 12, 36, 58, 4, '#7ce0f5'),
    place(portrait(STREAMER), 114, 26, { width: 40 }) + disc(145, 20, 4, '#ff5a4a'),
    slab(24, 78, 138, 26, '#33304c', 8) +
      label('LIVE', 102, 99, 22, '#fff') +
      disc(62, 91, 6, '#ff5a4a'),
    repeat(2, (i) => repeat(3, (j) => disc(32 + i * 106 + j * 8, 91, 2.4, LAMPLIGHT))),
    slab(72, 112, 42, 38, LAMPLIGHT) + stroke('M93 113v36', '#b8844c', 2),
    inked('M72 148h42l8 11H64Z', '#e0382c'),
    place(thing('star', { size: 32 }), 26, 110) +
      place(thing('movie-camera', { size: 40 }), 126, 110),
  );

/**
 * The house is drawn before the garden wall and the gate after it, so the gate stands in front.
 * Under the old owner the gate is dark, with a seam and two knobs for shut doors; under the new
 * one it is a plain lit opening. The lions' plinths, at 22 and 146, lie equally far from the
 * middle at 95.
 */
const mansion = (isOwned: boolean) =>
  combine(
    190,
    166,
    shadow(95, 158, 93, 8),
    tree(24, 112, 0.95, '#f0a0c0') + tree(166, 112, 0.95, '#4a9c68'),
    wall(44, 38, 102, 70, '#fff0dc'),
    repeat(4, (i) => pane(51 + i * 23, 52, 17, 22, LAMPLIGHT)),
    sweptRoof(22, 42, 146, 30, tiles(isOwned)),
    wall(6, 116, 178, 40, '#f0e0d8') + roof(2, 118, 186, 10, tiles(isOwned)),
    slab(62, 102, 66, 54, '#b83028'),
    slab(73, 120, 44, 36, isOwned ? LAMPLIGHT : '#8a2420') +
      (isOwned
        ? ''
        : stroke('M95 121v34', '#4a1814', 2) +
          disc(90, 139, 2.6, '#ffd04a') +
          disc(100, 139, 2.6, '#ffd04a')),
    sweptRoof(46, 104, 98, 20, tiles(isOwned)),
    crest(95, 106, isOwned),
    lantern(54, 122) + lantern(136, 122),
    repeat(
      2,
      (i) =>
        slab(22 + i * 124, 150, 22, 10, '#b8b0b8') +
        place(thing('lion', { size: 26, tint: '#b8b0c0' }), 20 + i * 124, 128),
    ),
  );

/**
 * Here x is the axis and y the foot: the body rises 34 above y and stands on a base from x - 7 to
 * x + 7. The colour goes to the painted lines only.
 */
const vase = (x: number, y: number, colour: string) =>
  inked(`M${x - 5} ${y - 34}h10l-2 7q13 8 4 27h-14q-9-19 4-27Z`, '#f4f8ff') +
  stroke(`M${x - 8} ${y - 17}q4-5 8 0t8 0M${x - 6} ${y - 6}h12`, colour, 2.4);

/**
 * The coin's square hole is no real hole but a square in the colour of the board behind it, so
 * both colours must change together. The vases come last to stand before the posts.
 */
const antiqueMarket = () =>
  combine(
    164,
    156,
    shadow(82, 148, 80, 8),
    slab(30, 78, 104, 66, '#6a4048') + box(38, 86, 88, 56, 0, '#e8a860'),
    place(thing('scroll', { size: 30 }), 42, 88) +
      place(thing('amphora', { size: 32 }), 92, 86) +
      box(38, 118, 88, 4, 0, '#8a5634'),
    rod('M28 146V66M136 146V66M60 60V40M104 60V40', '#b83028', 7),
    slab(58, 34, 48, 34, '#1f4a48'),
    sweptRoof(2, 78, 62, 16, '#38a088') + sweptRoof(100, 78, 62, 16, '#38a088'),
    sweptRoof(32, 34, 100, 22, '#38a088'),
    spot(82, 60, 19, '#e8b040') + disc(82, 60, 14, '#c88a28') + slab(76, 54, 12, 12, '#1f4a48'),
    vase(14, 152, '#3c68c8') + vase(150, 152, '#d8503c') + vase(82, 148, '#3c68c8'),
  );

/** Where the city eats, plays and lives. */
export default pictures({
  restaurant: restaurant(false),
  ownRestaurant: restaurant(true),
  foodStreet: foodStreet(false),
  ownFoodStreet: foodStreet(true),
  studio: studio(),
  mansion: mansion(false),
  ownMansion: mansion(true),
  antiqueMarket: antiqueMarket(),
});
