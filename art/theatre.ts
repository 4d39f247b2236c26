/** A stage whose opening lies between x = 220 and 780, and y = 220 and 1000, of a backdrop. */
import { type Colour, darker, lighter } from './colour';
import { combine, type Drawing } from './drawing';
import { inked, slab } from './map';
import { box, faint, oval, repeat, shape, stroke } from './shapes';

/** A curtain with folds, to be stretched to its height. */
export const cloth = (colour: Colour): Drawing =>
  combine(
    560,
    8,
    box(0, 0, 560, 8, 0, colour),
    repeat(
      10,
      (i) =>
        box(i * 56, 0, 14, 8, 0, darker(colour, 0.14)) +
        box(i * 56 + 28, 0, 10, 8, 0, lighter(colour, 0.12)),
    ),
  );

/** The boards with a pool of light, the stage's front, and the floor of the hall. */
export const boards = (wood: Colour, front: Colour, floor: Colour): string =>
  [
    box(0, 880, 1000, 140, 0, wood),
    stroke('M0 904H1000M0 936H1000M0 976H1000', darker(wood, 0.15), 3),
    faint(0.16, shape('M440 200H560L720 960H280Z', '#fff6d0')),
    faint(0.45, oval(500, 960, 220, 42, '#fff6d0')),
    box(0, 1130, 1000, 204, 0, floor) + box(0, 1130, 1000, 20, 0, darker(floor, 0.2)),
    slab(-4, 1016, 1008, 116, front) + slab(-4, 1008, 1008, 16, lighter(wood, 0.3)),
  ].join('');

/** Scallops along the top of the opening. */
export const valance = (colour: Colour, trim: Colour): string =>
  repeat(
    5,
    (i) =>
      inked(`M${220 + i * 112} 200h112v34q-56 48-112 0Z`, colour) +
      stroke(`M${222 + i * 112} 232q54 46 108 0`, trim, 5),
  );
