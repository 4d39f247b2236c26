/*
 * Paints the fixed backdrop of the in-laws' room, from the wall with its socket, washing and photo
 * to the rug and toys on the floor. Nothing here can be touched: the scene lays its tap areas and
 * movable things over it by the same coordinates.
 */
import { room, rug, sunbeam } from '../../../../../art/backdrops';
import { pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { at, inked, rod, shadow, slab } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { portrait } from '../../../../../art/people/still';
import { box, repeat, stroke } from '../../../../../art/shapes';
import { HUSBAND, MOTHER, WIFE } from './cast';

/**
 * The scene's chaTouTouchArea covers this spot, x 710 to 810 and y 315 to 465, so the two have to
 * be moved together.
 */
const socket = slab(728, 318, 70, 70, '#fffaf0', 10) + stroke('M752 342v20M774 342v20', '#444', 6);

const nappies =
  stroke('M0 120Q500 150 1000 120', '#8c5838', 3) +
  repeat(13, (i) => {
    // The remainder is 0, 1 or 2, so the lookup can't miss, and the cast only tells the compiler
    // so.
    const colour = ['#fff', '#f8c8d8', '#b8e0f8'][i % 3] as string;
    // Follows the curve of the line, which hangs 15 lower in the middle than at its ends. The
    // seventh nappy, at x 500, gets 15 and the first, at x 44, about 2.
    const sag = 15 - (i - 6) ** 2 * 0.36;
    const nappy = inked('M-26 0H26V16Q10 20 10 42H-10Q-10 20-26 16Z', colour);
    return at(44 + i * 76, 122 + sag, 1, nappy, rod('M-18-5v10M18-5v10', '#f08838', 4));
  });

/** The mother has the middle of the wedding photo. */
const weddingPhoto =
  slab(806, 420, 146, 112, '#e8b848', 4) +
  box(813, 427, 132, 98, 0, '#d85058') +
  place(portrait(WIFE), 810, 462, { width: 58 }) +
  place(portrait(HUSBAND), 890, 462, { width: 58, flip: true }) +
  place(portrait({ ...MOTHER, mood: 'laughing' }), 836, 432, { width: 86 });

/**
 * Only the back of the cot. Its middle is at x 795, where the scene puts the baby and the front.
 */
const cotBack =
  repeat(5, (i) => rod(`M${753 + i * 21} 712V764`, '#fff3da', 5)) +
  rod('M733 700V774M857 700V774M733 712H857', '#e8b878', 8) +
  inked('M733 760H857L867 790H723Z', '#fff0f4');

/**
 * x and y are the middle of the foot. A size of 78 at 640, 870 fills x 601 to 679 and y 792 to
 * 870.
 */
const onFloor = (name: string, x: number, y: number, size: number) =>
  shadow(x, y - 4, size * 0.45, 8) + thingAt(name, x - size / 2, y - size, size);

export default pictures({
  room: room(
    { wall: '#ffd89a', paper: 'stripes', floor: '#d8a070', boards: 'planks', line: 640 },
    plaque('家和万事兴', 238, 196, 36, '#a83c38'),
    socket + nappies + at(117, -136, 0.8, weddingPhoto),
    sunbeam(560, 700, 260, 600),
    rug(500, 1070, 760, '#68a8c8', '#fff0d0'),
    cotBack,
    onFloor('teddy-bear', 640, 870, 78) + onFloor('cat', 60, 1000, 100),
  ),
});
