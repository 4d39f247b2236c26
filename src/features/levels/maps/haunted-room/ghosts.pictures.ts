/*
 * Draws one bedsheet, several faces to pin on it, and two things for the people, rouge and
 * lantern. The faces share one canvas of 72 by 60, so a clip can swap in gasp or blush without the
 * face jumping.
 */
import { combine, pictures } from '../../../../../art/drawing';
import { head, part, round, solid } from '../../../../../art/people/part';
import { box, disc, faint, mirrored, oval, shape, stroke } from '../../../../../art/shapes';

const INK = '#33305a';
const SHEET = { fill: '#f4faff', shade: '#c4d8f4', line: '#7f90c8' };

const face = (...svg: string[]) => combine(72, 60, ...svg);
/**
 * Given for the left side and mirrored about 36, so 11 becomes 61; the height is 0.7 of the width,
 * a radius of 10 giving 7.
 */
const cheeks = (radius: number, colour: string) =>
  mirrored(36, oval(11, 36, radius, radius * 0.7, colour));
const eyes = mirrored(36, oval(22, 22, 6, 8, INK) + disc(23, 19, 2.4, '#fff'));

/**
 * grin and painted use the common eyes, while gasp and blush draw their own, since the expression
 * lies in them.
 */
export default pictures({
  sheet: combine(
    124,
    130,
    solid(
      'M18 56C14-8 110-10 108 56Q126 62 118 76Q112 82 104 80Q102 104 84 116Q76 108 68 120Q56 112 46 122Q24 128 6 108Q24 104 22 82Q0 80 4 66Q8 58 18 56Z',
      SHEET,
      7,
    ),
  ),
  grin: face(
    eyes,
    cheeks(7, '#ffc4d4'),
    shape('M26 35H46Q45 51 36 51T26 35Z', INK),
    oval(36, 47, 6, 4, '#ff7f9c'),
  ),
  painted: face(
    mirrored(36, oval(21, 16, 12, 11, '#5fc8e8') + stroke('M14 16l-6-5M19 13l-3-7', INK, 2)),
    eyes,
    cheeks(11, '#ff5f7c'),
    shape('M22 43Q30 30 36 38Q42 30 52 41Q38 60 22 43Z', '#d8203c'),
  ),
  gasp: face(
    mirrored(36, stroke(round(21, 20, 10), INK, 2.5) + disc(21, 20, 3, INK)),
    oval(36, 45, 8, 11, INK),
  ),
  blush: face(
    mirrored(36, stroke('M14 18l13 6l-13 6', INK, 3.5)),
    cheeks(9, '#ff9fb8'),
    stroke('M28 44q4-5 8 0t8 0', INK, 3),
  ),
  rouge: head(faint(0.55, oval(-12, 8, 22, 24, '#ff8fb0'), oval(40, 8, 14, 22, '#ff8fb0'))),
  lantern: part(
    130,
    faint(0.2, disc(46, 24, 70, '#ffe08c'), disc(46, 24, 50, '#ffe08c')),
    stroke('M-8 6L46-26V0', '#5a3420', 4),
    solid(round(46, 26, 26, 30), '#ffd87a', 0, stroke(round(46, 26, 12, 30), '#e8a04a', 2)),
    box(34, -7, 24, 7, 2, '#5a3420') + box(34, 53, 24, 7, 2, '#5a3420'),
  ),
});
