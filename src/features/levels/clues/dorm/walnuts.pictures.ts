import { combine, pictures } from '../../../../../art/drawing';
import { moved, part, round, solid } from '../../../../../art/people/part';
import { label, repeat, stroke } from '../../../../../art/shapes';

const at = (x: number, y: number, radius: number, turn: number) =>
  `translate(${x} ${y}) rotate(${turn}) scale(${radius / 20})`;
const WRINKLES = 'M-10-10q6 5 0 10t2 10M10-10q-6 5 0 10t-2 10';

const walnut = (x: number, y: number, radius: number, turn = 0) =>
  moved(
    at(x, y, radius, turn),
    solid(round(0, 0, 19, 21), '#c8904c', 4, stroke(`M0-21V21${WRINKLES}`, '#84542c', 2.4)),
  );

/** Cracked open, with the kernel showing. */
const halfWalnut = (x: number, y: number, radius: number, turn = 0) =>
  moved(
    at(x, y, radius, turn),
    solid('M-21-4Q-20 20 0 20T21-4Z', '#b07838', 3),
    solid(round(0, -4, 21, 9), '#fbe4b0', 0, stroke('M-13-4q4-7 8 0t9 0t9 0', '#b07838', 2.4)),
  );

const shells = combine(
  170,
  84,
  halfWalnut(86, 28, 23, 12) + halfWalnut(58, 54, 24, -20) + halfWalnut(110, 56, 24, 24),
  halfWalnut(22, 66, 16, 160) + halfWalnut(150, 66, 16, -30),
);

const sack = combine(
  140,
  150,
  repeat(5, (i) => walnut(30 + i * 20, 44 - (i % 2) * 18, 20, i * 40)),
  solid('M14 50H126Q144 146 110 146H30Q-4 146 14 50Z', '#ecd4a0', 7),
  solid('M8 46Q70 60 132 46V62Q70 78 8 62Z', '#dcbc80', 0) + label('核桃', 70, 122, 38, '#a8402c'),
);

export default pictures({
  shells,
  sack,
  half: combine(72, 72, halfWalnut(36, 32, 28, 20)),
  inHand: part(36, walnut(4, -14, 17)),
});
