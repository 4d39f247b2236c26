import { type Colour, darker, lighter } from './colour';
import { box, oval } from './shapes';

/** A round platform in the middle of a backdrop, for somebody to stand on at y = 777. */
export const platform = (top: Colour, side: Colour) =>
  oval(500, 816, 290, 66, '#2a1c3038') +
  oval(500, 806, 262, 58, darker(side, 0.1)) +
  box(238, 772, 524, 34, 0, darker(side, 0.1)) +
  oval(500, 772, 262, 58, lighter(side, 0.3)) +
  oval(500, 771, 246, 50, top);
