/** Hats, glasses and other small things to wear. */
import { pictures } from '../../../art/drawing';
import {
  CLOTH,
  chest,
  facePart,
  GOLD,
  head,
  part,
  round,
  SHADE,
  seam,
  solid,
  WHITE,
} from '../../../art/people/part';
import { disc, faint, oval, repeat, shape, stroke } from '../../../art/shapes';

/**
 * Each lens is given by its centre and its two radii. The left one spans x from -11 - 18 = -29 to
 * -11 + 18 = 7, and the right one from 39 - 15 = 24 to 39 + 15 = 54. BRIDGE and TEMPLE start from
 * these edges.
 */
const LENSES = round(-11, 11, 18, 16) + round(39, 11, 15, 16);
/**
 * Runs from x = 7 to x = 24, exactly the gap between the two lenses, so it has to change whenever
 * they move. The sunglasses draw it too, with lens shapes of their own.
 */
const BRIDGE = 'M7 8Q15 3 24 8';
/**
 * Starts at x = -29, the outer edge of the left lens. Only the sunglasses draw it.
 */
const TEMPLE = 'M-29 7L-48 3';

/**
 * Parts are listed from back to front, as the knot of the bow after its loops. The links of the
 * chain follow a curve: link 4 is the lowest, at (5, -68), while links 0 and 8 are 16 × 1.8 = 28.8
 * higher. The petals of the rosette stand 1.047 radians apart, a sixth of a turn, on a circle of
 * radius 10 around (6, -56), where the middle is drawn last. On the blanket, even dots are at y =
 * -16 and odd ones at y = 12, which makes a zigzag.
 */
export default pictures({
  glasses: facePart(faint(0.18, shape(LENSES, WHITE)), stroke(LENSES + BRIDGE, WHITE, 3)),
  sunglasses: facePart(
    stroke(BRIDGE + TEMPLE, '#26222c', 4),
    solid(
      'M-31-2H8Q9 26-11 26T-31-2ZM22-2H57Q57 25 40 25T22-2Z',
      '#332e3c',
      0,
      stroke('M-20 16L-8 2M33 15L43 2', '#6a6680', 4),
    ),
  ),
  faceMask: facePart(
    stroke('M-22 28L-48 8M-20 46L-46 26', SHADE, 2),
    solid(
      'M-24 26Q16 16 58 26Q56 56 14 57Q-20 54-24 26Z',
      CLOTH,
      3,
      seam('M-12 35H48M-8 44H44', SHADE),
    ),
  ),
  cap: head(
    solid('M-63-20Q-66-76 0-77Q56-76 60-30Q0-40-63-20Z', CLOTH, 7, seam('M4-76Q-14-60-14-32')),
    solid('M4-34Q50-46 90-24Q70-14 50-22Q26-28 4-26Z', CLOTH, 3),
  ),
  strawHat: head(
    solid(
      'M-96-22Q-30-62 0-98Q34-62 98-26Q4-44-96-22Z',
      CLOTH,
      6,
      seam('M0-98L-44-30M0-98L4-36M0-98L50-32M-46-54Q0-62 46-56'),
    ),
  ),
  sunHat: head(
    solid(round(0, -40, 94, 17), CLOTH, 4),
    solid(
      'M-52-44Q-52-90 0-90T52-44Q0-30-52-44Z',
      CLOTH,
      6,
      stroke('M-54-49Q0-35 54-49', SHADE, 10),
    ),
  ),
  hardHat: head(
    solid('M-64-28Q-64-82 0-82T62-30Z', CLOTH, 7, seam('M0-82Q10-60 8-32M16-80Q28-60 26-32')),
    solid('M-68-32H76Q82-22 70-22H-68Z', CLOTH, 0),
  ),
  chefHat: head(
    solid(
      'M-48-38L-46-70C-80-84-56-122-28-108C-14-128 22-126 32-106C64-118 80-82 48-70L50-40Q0-50-48-38Z',
      CLOTH,
      6,
      seam('M-46-62Q0-72 48-64'),
    ),
  ),
  headband: head(
    solid('M-62-18L-86-6L-78-24L-90-36L-62-30Z', CLOTH, 0),
    solid('M-64-32Q0-52 61-36L62-23Q0-39-64-18Z', CLOTH, 2),
  ),
  bow: head(
    solid('M-36-58L-62-76Q-70-56-58-40ZM-36-58L-18-84Q-4-70-10-52Z', CLOTH, 3),
    solid(round(-36, -58, 7), CLOTH, 0),
  ),
  veil: head(faint(0.85, solid('M-30-72Q-96-40-100 104Q-60 122-20 100L20-70Z', CLOTH, 8))),
  scarf: chest(
    solid('M8-88H24L27-44H11Z', CLOTH, 3, seam('M11-52H27')),
    solid('M-20-106Q2-96 24-106Q30-94 24-86Q2-76-20-86Q-26-96-20-106Z', CLOTH, 3),
  ),
  bowTie: chest(
    solid('M6-88L-8-96V-80ZM6-88L19-96V-80Z', CLOTH, 0),
    solid(round(6, -88, 3), CLOTH, 0),
  ),
  chain: chest(repeat(9, (i) => solid(round(-15 + i * 5, -68 - (i - 4) ** 2 * 1.8, 3.8), GOLD, 0))),
  rosette: chest(
    stroke('M-22-94L28-20', WHITE, 9),
    repeat(6, (i) =>
      solid(round(6 + 10 * Math.cos(i * 1.047), -56 + 10 * Math.sin(i * 1.047), 8), CLOTH, 0),
    ),
    solid(round(6, -56, 7), CLOTH, 2),
  ),
  watch: part(
    44,
    solid('M-9 29H9V36H-9Z', CLOTH, 0),
    solid(round(0, 32, 6), CLOTH, 0),
    disc(0, 32, 3.5, SHADE),
  ),
  bootLeg: part(34, solid('M-14-24Q0-20 14-24L12 0H-12Z', CLOTH, 4)),
  dirt: facePart(faint(0.35, stroke('M-34 30l14-4M-30 37l13-4M42 34l9-4M0-22l14-2', '#5a4030', 5))),
  eyeBags: head(faint(0.5, oval(-11, 20, 16, 12, '#6a4a8c'), oval(37, 20, 13, 12, '#6a4a8c'))),
  blanket: part(
    130,
    solid(
      'M-112 34Q-122-30-104-42Q-60-52-10-42Q40-34 70-40Q112-54 118-10L122 34Q60 42 0 37Q-60 42-112 34Z',
      CLOTH,
      7,
      repeat(10, (i) => disc(-56 + i * 18, i % 2 ? 12 : -16, 5, SHADE)),
    ),
  ),
  blanketFold: part(130, solid('M-114 36Q-124-30-106-44L-80-48Q-92-10-84 39Z', '#fffaf0', 4)),
});
