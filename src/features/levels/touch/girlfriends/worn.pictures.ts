/*
 * Draws the details that the doll wears on top of plain garments, such as prints, rips, the garter
 * and the headphones. Each drawing is made for the body part that carries it, and the tray icons
 * reuse some of them.
 */
import { pictures } from '../../../../../art/drawing';
import {
  CLOTH,
  chest,
  facePart,
  head,
  part,
  round,
  slab,
  solid,
} from '../../../../../art/people/part';
import { disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

/**
 * Five petals at radius 4 round the middle; 1.257 is a fifth of a full turn in radians.
 */
const blossom = (x: number, y: number) =>
  repeat(5, (i) => disc(x + 4 * Math.cos(i * 1.257), y + 4 * Math.sin(i * 1.257), 3, '#ffd0dc')) +
  disc(x, y, 2.2, '#f0506c');

/**
 * The seven blossoms zigzag down the shirt: even ones at x = -10, odd ones at 14, from y = -74 to
 * -8 in steps of 11.
 */
export default pictures({
  blossoms: chest(repeat(7, (i) => blossom(i % 2 ? 14 : -10, -74 + i * 11))),
  bolt: chest(shape('M10-66L-8-38H3L-2-14L20-46H8L17-66Z', '#7a3cd0')),
  sock: part(50, solid('M-11 22H11L10 46H-10Z', CLOTH, 0)),
  garter: part(30, solid(slab(-12, 8, 24, 7), '#fff', 0), solid(round(2, 12, 5), '#ffcf48', 0)),
  rip: part(36, oval(0, 20, 7, 8, '#ffdcc0'), stroke('M-7 14H7M-8 20H8M-6 26H6', '#fff', 1.6)),
  lips: facePart(
    shape('M2 38Q10 28 16 32Q22 28 30 38Q16 52 2 38Z', '#e8284c'),
    faint(0.4, oval(-22, 32, 13, 8, '#ff5a7c'), oval(46, 32, 8, 7, '#ff5a7c')),
  ),
  headphones: head(
    stroke('M-54 0Q-62-62-14-76', '#34303c', 10),
    solid(round(-54, 16, 17, 24), '#f4f4f8', 3),
    solid(round(-56, 16, 9, 14), '#ff5a8c', 0),
  ),
  tote: part(
    76,
    stroke('M-12 20Q-12-4 0-4T12 20', '#b89868', 4),
    solid('M-25 18H25L28 72H-28Z', '#f4e6c4', 3),
    label('乖', 0, 57, 30, '#d8453e'),
  ),
});
