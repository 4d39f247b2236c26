/*
 * Draws the art of the fashion show. The backdrop is a stack of layers on a canvas 1000 wide, and
 * much of it is drawn for the left half and mirrored about x 500. The fish and the torch are drawn
 * around their own origin, so the same shapes serve as scenery and as things that a person wears
 * or holds. The remaining pictures are the props that the show places and moves by itself.
 */
import { backdrop } from '../../../../../art/backdrops';
import { type Colour, darker, LAMPLIGHT } from '../../../../../art/colour';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { PEONIES } from '../../../../../art/fabrics';
import { at, inked, rod, scatter, shadow, slab, spot } from '../../../../../art/map';
import { head, moved, part, solid } from '../../../../../art/people/part';
import {
  box,
  disc,
  faint,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';

const NIGHT = '#24425a';
const BEAM = '#6a4634';
const ROPE = '#d8b880';
const FOAM = '#eef4f8';
/**
 * Shared by the torch's lens, the bright middle of the sheet and the beams, so that they look like
 * one light.
 */
const LIGHT = '#fff0b8';

/** A salted fish, 130 long, with its head up. */
const fish = (x: number, y: number, turn: number, colour: Colour, ...worn: string[]) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    inked('M0 34L-22 66Q0 56 22 66Z', darker(colour, 0.15)),
    solid('M0-64C34-40 30 14 5 44H-5C-30 14-34-40 0-64Z', colour, 6),
    stroke('M-19-22Q0-10 19-22M-10 0q10 8 20 0M-8 16q8 6 16 0', darker(colour, 0.35), 2),
    spot(-3, -38, 7, '#fff') + disc(-3, -38, 3, '#302428'),
    ...worn,
  );
/**
 * Drawn in the fish's own coordinates, over its eye at y -38. Passed as something worn, it moves
 * and turns with the fish.
 */
const SHADES =
  stroke('M-22-42H22', '#201c28', 4) + mirrored(0, box(-21, -44, 19, 15, 6, '#201c28'));

/**
 * Points to the right, with the lens at x 41, so a rotation aims it: 52 turns it down towards the
 * stage from the left rafter, and -30 tilts it up in the hand.
 */
const torch = (colour: Colour) =>
  slab(-44, -11, 64, 22, colour, 5) +
  inked('M16-11L40-22V22L16 11Z', '#d8e0e8') +
  oval(41, 0, 6, 21, LIGHT);

/**
 * Painted from the back forwards: wall, planks, floor, net, floats. The net's two sets of
 * diagonals start at x -200 and at 0 and run on past 1000, so that they cross over the whole
 * width. Its nine floats alternate between y 128 and 172, and every third one is pale.
 */
const hut = [
  box(0, 0, 1000, 900, 0, NIGHT),
  stroke(
    repeat(16, (i) => `M${i * 64 + 20} 0V900`),
    '#1c344a',
    4,
  ),
  box(0, 880, 1000, 454, 0, '#3c3c54'),
  stroke('M0 930H1000M0 1000H1000M0 1090H1000M0 1200H1000', '#30304a', 4),
  // A net under the roof, with its floats.
  stroke(
    repeat(30, (i) => `M${i * 44 - 200} 0l210 210M${i * 44} 0l-210 210`),
    '#48708a',
    2.5,
  ),
  repeat(9, (i) => spot(60 + i * 112, 128 + (i % 2) * 44, 15, i % 3 ? '#f08c3c' : '#f4ecd8')),
].join('');

/** A bedsheet to catch the light, between the halves of the wedding quilt. */
const curtains = [
  solid('M270 230H730V880Q620 896 500 882T270 884Z', '#e0b890', 0),
  disc(500, 640, 228, '#f4d8a4') + disc(500, 640, 184, LIGHT),
  slab(404, 366, 50, 42, '#8cb8d0', 3),
  stroke('M414 360v12M430 360v12M446 360v12M398 380h12M398 396h12M448 388h12', BEAM, 2),
  mirrored(
    500,
    solid(
      'M90 230H400Q384 500 270 650Q320 760 322 900H90Z',
      '#d0303c',
      8,
      at(260, 560, 2.3, PEONIES),
      stroke(
        'M330 240Q320 500 236 650Q262 780 262 900M240 240Q240 500 200 650V900',
        '#70102850',
        12,
      ),
    ) + rod('M96 640Q190 676 274 650', ROPE, 9),
  ),
].join('');

/**
 * Hangs in front of the curtains. The sign's 22 bulbs form two rows of eleven, the first at y 206
 * and the second at 290, both from x 350 to 650.
 */
const rafters = [
  slab(-10, 206, 1020, 40, BEAM),
  [236, 296, 704, 764]
    .map((x, i) => {
      // Gives 410 and 444 in turn. The rope runs from the beam's lower edge, 206 + 40 = 246, to 50
      // above the fish's middle. That point lies within the tail, as the fish hangs upside down,
      // and the fish is drawn over the rope's end.
      const y = 410 + (i % 2) * 34;
      return stroke(`M${x} 246V${y - 50}`, ROPE, 3) + fish(x, y, 180, '#c8ccc0');
    })
    .join(''),
  mirrored(
    500,
    moved(
      'translate(262 250) rotate(52)',
      torch('#f0c040'),
      stroke('M-20-12v24M-12-12v24', BEAM, 4),
    ),
  ),
  slab(336, 196, 328, 104, '#40202c', 14),
  label('渔村时装周', 500, 268, 54, '#ffe9a0'),
  repeat(22, (i) =>
    disc(350 + (i % 11) * 30, i < 11 ? 206 : 290, 6, i % 3 ? LAMPLIGHT : '#ff8cb0'),
  ),
].join('');

/** Foam fish boxes, with a runner over them. */
const catwalk = [
  shadow(500, 1186, 240, 22),
  inked('M392 860H608L690 1100H310Z', FOAM),
  slab(310, 1100, 380, 84, '#c8dae8', 6),
  stroke('M374 914H626M354 972H646M332 1036H668', '#b0c4d4', 3),
  inked('M432 860H568L610 1100V1122H390V1100Z', '#3c9cb4'),
  oval(500, 1050, 104, 32, '#8cd8dc'),
  label('冰鲜带鱼 勿踩', 500, 1166, 34, '#2c68a8'),
  mirrored(
    500,
    repeat(4, (i) => {
      // Each lamp lies 21 further out and 62 further down, from (398, 890) to (335, 1076). That
      // matches the slope of the box's edge and keeps the lamps about 17 inside it; a change to
      // one step needs a change to the other.
      const [x, y] = [398 - i * 21, 890 + i * 62];
      return disc(x, y, 18, '#ffe08c70') + spot(x, y, 9, LAMPLIGHT);
    }),
  ),
].join('');

/** The front row, and the parcel that it all came in. */
const wings = [
  fish(690, 770, -12, '#8cb4cc', SHADES) + fish(766, 774, 14, '#e8a070', SHADES),
  fish(728, 756, 0, '#b8c8b0', SHADES),
  shadow(734, 900, 90, 10) + solid('M650 796H802L790 898H664Z', '#c8944c', 8),
  stroke('M656 820H796M664 878H790', '#9c6c34', 4) + label('贵宾席', 727, 862, 32, '#5c2c18'),
  shadow(100, 1050, 100, 12) + oval(70, 926, 44, 24, '#8ce02c') + oval(126, 922, 40, 26, '#ff3ca8'),
  slab(10, 930, 180, 118, '#dca564', 4) + label('国际潮流', 100, 1002, 36, '#a82820'),
].join('');

/** More fish, against the light, with glow sticks. */
const audience = repeat(13, (i) => {
  // Thirteen fish from x 20 to 980, alternately 30 lower, which staggers the row. Their bodies
  // reach 80 below y, to 1342 at least, past the floor's end at 1334, so no gap shows under them.
  const [x, y] = [20 + i * 80, 1262 + (i % 2) * 30];
  const glowing = ['#6ce0f0', '#ff8cb0', '#b8f060'][i % 3] as Colour;
  return (
    stroke(`M${x + 30} ${y + 40}l16-64`, glowing, 8) +
    shape(`M${x} ${y - 30}q50 40 40 110h-80q-10-70 40-110Z`, '#20243c') +
    disc(x - 4, y + 14, 8, '#c8d4e8') +
    disc(x - 4, y + 11, 4, '#20243c')
  );
});

/**
 * The order of the backdrop's layers is their depth. The faint beams come after the curtains,
 * which they light up, and before the rafters and the catwalk, which they would otherwise wash
 * over.
 */
export default pictures({
  show: backdrop(
    hut,
    curtains,
    faint(0.2, mirrored(500, shape('M270 296L304 268L690 700L420 860Z', LIGHT))),
    rafters,
    catwalk,
    wings,
    audience,
  ),
  page: combine(
    196,
    360,
    slab(3, 12, 190, 344, '#fffaf0', 8) + box(12, 66, 172, 281, 4, '#cfe8ec'),
    disc(98, 210, 80, '#eef8f4') + label('时尚渔妇', 98, 57, 34, '#d0306c'),
    slab(89, 1, 18, 24, '#e8b040', 4),
  ),
  juryBox: combine(
    170,
    130,
    shadow(85, 120, 82, 9) + inked('M20 4H150L164 26H6Z', '#e8b878'),
    slab(6, 26, 158, 94, '#c8884c', 3),
    label('评', 34, 68, 32, '#fff6e0') + label('分', 34, 104, 32, '#fff6e0'),
  ),
  scoreCard: centred(100, 84, slab(-46, -38, 92, 76, '#fffaf0', 8)),
  torch: part(70, moved('rotate(-30)', at(14, 0, 0.7, torch('#e8483c')))),
  fishOnHead: head(fish(0, -80, 82, '#8cb4cc')),
  confetti: centred(
    620,
    560,
    repeat(54, (i) => {
      // A scatter value of 0 becomes -290 and 1 becomes 290, which stays 20 inside half the width
      // of 620. The height works alike, with 260 inside 280.
      const [x, y] = [scatter(i, 1) * 580 - 290, scatter(i, 2) * 520 - 260];
      const colour = ['#ffe45c', '#6ce0f0', '#fff', '#ff8cb0'][i % 4] as Colour;
      // 47 shares no factor with 360, so no two of the 54 pieces have the same angle.
      return moved(`translate(${x} ${y}) rotate(${i * 47})`, slab(-9, -5, 18, 10, colour, 2));
    }),
  ),
});
