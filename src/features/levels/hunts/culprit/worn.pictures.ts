import { pictures } from '../../../../../art/drawing';
import { CLOTH, moved, part, round, seam, slab, solid } from '../../../../../art/people/part';
import { box, label } from '../../../../../art/shapes';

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
    solid(round(0, 34, 18, 16), '#ff8878', 3),
    moved('rotate(-35 0 34)', solid(slab(-15, 29, 30, 10), '#ffe4b8', 0)),
  ),
  bruise: part(50, solid(round(0, 20, 11, 16), '#8c6cd0', 3)),
  bruiseEdge: part(50, solid(round(0, 25, 11, 12), '#8c6cd0', 3)),
  cuff: part(50, solid('M-11 8H11L13 22Q0 27-13 22Z', CLOTH, 3)),
  certificate: part(
    70,
    box(-26, -62, 52, 72, 4, '#b8283c'),
    label('离婚', 0, -32, 21, '#ffe9a0') + label('证', 0, -6, 21, '#ffe9a0'),
  ),
});
