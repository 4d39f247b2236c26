import { pictures } from '../../../../../art/drawing';
import { CLOTH, moved, part, seam, slab, solid } from '../../../../../art/people/part';
import { box, label, oval } from '../../../../../art/shapes';

/** Blue in the middle, and paler around. */
const blotch = (y: number) =>
  oval(0, y, 11, 15, '#c8a4cc') +
  oval(1, y + 1, 8, 11, '#9878c0') +
  oval(-1, y - 2, 4, 6, '#7858a8');

export default pictures({
  longSkirt: part(
    140,
    solid('M-26 0H26L56 130Q0 142-54 130Z', CLOTH, 7),
    seam('M-10 20L-22 130M12 20L24 130'),
  ),
  gatheredSkirt: part(
    100,
    solid('M-26 0H26L50 76Q0 88-48 76Z', CLOTH, 7),
    solid('M-52 68Q0 80 54 68V82Q0 96-52 82Z', CLOTH, 3),
  ),
  swelling: part(
    60,
    oval(0, 34, 15, 17, '#f0907c') + oval(3, 31, 9, 10, '#f8b09c'),
    moved('rotate(-35 0 36)', solid(slab(-11, 32, 22, 8), '#ffe4b8', 0)),
  ),
  bruise: part(50, blotch(20)),
  bruiseEdge: part(50, blotch(25)),
  cuff: part(50, solid('M-11 8H11L13 22Q0 27-13 22Z', CLOTH, 3)),
  certificate: part(
    70,
    box(-26, -62, 52, 72, 4, '#b8283c'),
    label('离婚', 0, -32, 21, '#ffe9a0') + label('证', 0, -6, 21, '#ffe9a0'),
  ),
});
