/*
 * Draws the signs that rise from a figure: a heart, a Z and two kinds of musical note.
 */
import { jointed, pictures } from '../../../art/drawing';
import { oval, shape, stroke } from '../../../art/shapes';

/**
 * Stroked first and filled after, so only the outer half of the line shows as a rim.
 */
const HEART = 'M0 21C-34 -2 -20 -30 0 -12C20 -30 34 -2 0 21Z';
const Z = 'M-12 -14H12L-12 14H12';

/**
 * The notes are plain white because signs.ts colours them; the heart and the Z bring their own
 * colours.
 */
export default pictures({
  heart: jointed(
    28,
    stroke(HEART, '#d63a5e', 5),
    shape(HEART, '#ff6b8b'),
    stroke('M-16 -5q0 -7 6 -8', '#ffd9e1', 4),
  ),
  z: jointed(24, stroke(Z, '#fffaf0', 14), stroke(Z, '#5b7fd0', 7)),
  note: jointed(26, oval(-7, 15, 10, 8, '#ffffff'), stroke('M0 14V-20q3 10 14 13', '#ffffff', 6)),
  twoNotes: jointed(
    28,
    oval(-16, 17, 9, 7.5, '#ffffff'),
    oval(11, 12, 9, 7.5, '#ffffff'),
    stroke('M-10 16V-15L17 -21V11M-10 -10L17 -16', '#ffffff', 6),
  ),
});
