import { moved, round, solid } from '../../../../../art/people/part';
import { stroke } from '../../../../../art/shapes';

const at = (x: number, y: number, radius: number, turn: number) =>
  `translate(${x} ${y}) rotate(${turn}) scale(${radius / 20})`;
const WRINKLES = 'M-10-10q6 5 0 10t2 10M10-10q-6 5 0 10t-2 10';

export const walnut = (x: number, y: number, radius: number, turn = 0) =>
  moved(
    at(x, y, radius, turn),
    solid(round(0, 0, 19, 21), '#c8904c', 4, stroke(`M0-21V21${WRINKLES}`, '#84542c', 2.4)),
  );

/** Cracked open, with the kernel showing. */
export const halfWalnut = (x: number, y: number, radius: number, turn = 0) =>
  moved(
    at(x, y, radius, turn),
    solid('M-21-4Q-20 20 0 20T21-4Z', '#b07838', 3),
    solid(round(0, -4, 21, 9), '#fbe4b0', 0, stroke('M-13-4q4-7 8 0t9 0t9 0', '#b07838', 2.4)),
  );
