/** What people wear today. */
import { pictures } from '../../../art/drawing';
import {
  buttons,
  CLOTH,
  chest,
  GOLD,
  part,
  SHADE,
  seam,
  solid,
  WHITE,
} from '../../../art/people/part';
import { disc, repeat, stroke } from '../../../art/shapes';

/**
 * The stripes are 18 apart, at y = -70, -52, -34 and -16. The dots form three rows of three, 26
 * apart, with the middle row shifted by 5: dot 4 is at x = -16 + 17 + 5 = 6 and y = -68 + 26 =
 * -42. The sole is separate from the sneaker, so that the shoe can be dyed without it. The straps
 * of the apron come before its bib, which hides their lower ends. The tails of the coat have a
 * shaded band along the top, drawn last, over the seams.
 */
export default pictures({
  hood: chest(
    solid('M-22-106Q-34-92-16-84Q0-78 6-86Q16-80 26-88Q32-98 20-106L6-90Z', CLOTH, 2),
    seam('M0-82V-62M13-82V-64'),
  ),
  stripes: chest(repeat(4, (i) => stroke(`M-22 ${-70 + i * 18}q24 6 47 0`, WHITE, 6))),
  dots: chest(
    repeat(9, (i) =>
      disc(
        -16 + (i % 3) * 17 + (Math.floor(i / 3) % 2) * 5,
        -68 + Math.floor(i / 3) * 26,
        4,
        WHITE,
      ),
    ),
  ),
  openFront: chest(solid('M-6-99H17Q21-50 19 4H0Q2-50-6-99Z', CLOTH, 0)),
  jacketCollar: chest(
    solid('M-12-105L-1-76L-20-86ZM17-105L19-77L29-89Z', CLOTH, 0),
    seam('M-22-30l12 10'),
  ),
  coatFront: chest(
    solid('M-14-106L10-70L-6-64L-24-90ZM18-106L4-80L18-66L29-90Z', CLOTH, 2),
    buttons(2, -54, 2, 14, GOLD),
    buttons(19, -54, 2, 14, GOLD),
  ),
  coatTails: part(
    90,
    solid(
      'M-27 0H28Q34 34 36 72Q0 81-35 72Q-33 34-27 0Z',
      CLOTH,
      9,
      seam('M11 8L13 78M-25 28l13 3'),
      stroke('M-30 3H30', SHADE, 8),
    ),
  ),
  narrowSkirt: part(
    80,
    solid('M-24 0Q0 4 26 0Q38 26 33 68Q0 75-32 68Q-37 26-24 0Z', CLOTH, 8, seam('M16 52V72')),
  ),
  apronBib: chest(
    stroke('M-9-74L-9-100M21-74L17-100', SHADE, 4),

    solid('M-12-76H24L27-32H-17Z', CLOTH, 3),
  ),
  apronSkirt: part(70, solid('M-20 0H27Q36 28 36 56Q6 66-24 56Q-26 28-20 0Z', CLOTH, 4)),
  sneaker: part(
    34,
    solid(
      'M-12-7Q0-2 9-7Q14-1 23 0Q32 3 30 12H-12Q-15 3-12-7Z',
      CLOTH,
      2,
      seam('M8-2l-3 4M14 0l-3 4'),
    ),
  ),
  longSkirt: part(
    136,
    solid(
      'M-23 0Q0 5 25 0Q56 50 68 120Q50 134 30 128Q0 138-28 128Q-50 134-66 120Q-54 50-23 0Z',
      CLOTH,
      11,
      stroke('M-10 30L-28 128M14 30L30 128', SHADE, 2.4),
    ),
  ),
  sole: part(34, solid('M-13 8H31Q31 13 28 13H-11Q-13 13-13 8Z', CLOTH, 0)),
  slipper: part(34, solid('M-13 9H30V13H-13ZM6 9Q6-3 17-1Q30 1 30 9Z', CLOTH, 0)),
});
