/*
 * Draws what lies about during the search in the parlour: the knife, the fruit bowl, the cushion
 * with the socks under it, the jade and the chips of plaster. Each picture is a small SVG drawing
 * or a tinted or resized emoji, and wall.ts places them.
 */
import { combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { jade } from '../../../../../art/jade';
import { at, inked, slab, spot } from '../../../../../art/map';
import { part } from '../../../../../art/people/part';
import { stroke } from '../../../../../art/shapes';

/** Upright, around the middle of its handle. */
const KNIFE =
  inked('M-7-16V-78Q14-58 12-16Z', '#e8f0f8') +
  stroke('M-2-22V-62', '#fff', 3) +
  slab(-8, -18, 17, 44, '#e2483f', 6) +
  spot(0, 14, 2.5, '#fff3da');

/**
 * One KNIFE drawing serves twice: turned by 66 degrees and enlarged by 1.15 for the drawer, and
 * upright as the part that he holds. Its origin in the handle makes it turn about the grip.
 */
export default pictures({
  knife: combine(124, 76, at(42, 48, 1.15, `<g transform="rotate(66)">${KNIFE}</g>`)),
  heldKnife: part(84, KNIFE),
  /** The peel of the last apple hangs down towards the drawer. */
  fruit: combine(
    130,
    130,
    place(thing('banana', { size: 60 }), 58, 6),
    place(thing('red-apple', { size: 52 }), 12, 14),
    place(thing('tangerine', { size: 44 }), 50, 26),
    inked('M6 56H124Q112 84 65 84Q18 84 6 56Z', '#f4f8ff'),
    stroke('M30 68q9-8 18 0t18 0t18 0t18 0', '#3f6fb0', 3),
    stroke('M20 52Q2 70 14 84T12 104T16 124', '#e2483f', 7),
  ),
  cushion: combine(
    120,
    100,
    inked('M8 8Q60 20 112 8Q102 50 114 92Q60 82 6 92Q18 50 8 8Z', '#d8605c'),
    stroke('M60 28L86 50L60 72L34 50Z', '#ffd05a', 4) + spot(60, 50, 6, '#ffd05a'),
  ),
  socks: thing('socks', { size: 70 }),
  jade: { ...combine(116, 116, place(jade(), 0, 0, { width: 116 })), scale: 2 },
  chip: combine(24, 20, inked('M3 6L14 2L22 10L16 18L5 16Z', '#fbeedd')),
});
