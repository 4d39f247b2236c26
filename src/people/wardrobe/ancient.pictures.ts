/** What people wear in the ancient chapters. */
import { pictures } from '../../../art/drawing';
import {
  CLOTH,
  chest,
  GOLD,
  head,
  LINE,
  part,
  round,
  SHADE,
  seam,
  slab,
  solid,
  WHITE,
} from '../../../art/people/part';
import { disc, repeat, stroke } from '../../../art/shapes';

/**
 * Builds one path of overlapping rows of scales. Each arc is 10 wide and sags below its ends,
 * because its sweep flag is 0, and the next one starts where it stopped. Rows are 9 apart, and odd
 * rows start 5 further left, half a scale, so that they are staggered. With (-34, -76, 8, 5), row
 * 0 starts at (-34, -76), row 1 at (-39, -67) and row 4 at (-34, -40), each 80 wide.
 */
const scales = (x: number, y: number, columns: number, rows: number) =>
  seam(
    repeat(
      rows,
      (row) => `M${x - (row % 2) * 5} ${y + row * 9}${'a5 6 0 0 0 10 0'.repeat(columns)}`,
    ),
  );

/**
 * The hems of gown and sleeve repeat the lower edge of the garment they trim, so change both
 * outlines together. The coronet draws one line twice, 4 wide in LINE and then 2 wide in white,
 * which leaves a dark rim. The crown has two strings of eight beads, each in pairs: bead 11
 * belongs to the right string, at x = 54 + 9 = 63 and y = -84 + 8 = -76, and is red because 11 % 4
 * is 3. The petals of the hairpin are 1.257 radians apart, a fifth of a turn.
 */
export default pictures({
  crossedCollar: chest(
    solid('M-15-101L-8-104L12-80L5-74Z', CLOTH, 0),
    solid('M15-104L22-99Q10-68-16-46L-20-54Q4-74 15-104Z', CLOTH, 0),
  ),
  sash: chest(
    solid('M-25-46Q0-40 25-46L26-28Q0-22-26-28Z', CLOTH, 3),
    solid('M6-30H13L16 20L10 15L4 21Z', CLOTH, 0),
  ),
  gown: part(
    136,
    solid(
      'M-26 0H27Q40 50 50 122Q26 132 0 129Q-28 132-50 122Q-40 50-26 0Z',
      CLOTH,
      10,
      stroke('M-12 40L-18 126M22 50L28 126', SHADE, 2.4),
    ),
  ),
  gownHem: part(136, solid('M-48 111Q0 124 48 111L50 122Q26 132 0 129Q-28 132-50 122Z', CLOTH, 0)),
  wideSleeve: part(50, solid('M-10-4Q0-12 10-4L13 36Q-6 44-27 42Q-22 14-10-4Z', CLOTH, 5)),
  sleeveHem: part(50, solid('M12 29L13 36Q-6 44-27 42L-26 35Q-6 37 12 29Z', CLOTH, 0)),
  dragon: chest(
    solid(round(6, -64, 14), GOLD, 2),
    stroke('M-2-58q-3-9 5-8t6-7q6 0 5 6M4-56q7 2 9-4', '#b5372c', 2.4),
  ),
  cuirass: chest(
    solid('M-26-88Q2-78 28-88Q35-60 29-34H-27Q-32-60-26-88Z', CLOTH, 6, scales(-34, -76, 8, 5)),
    solid(round(8, -62, 11), CLOTH, 3),
  ),
  tassets: part(
    70,
    solid(
      'M-27 0H4L0 56Q-22 60-41 48ZM10 0H28L42 48Q30 57 16 56Z',
      CLOTH,
      5,
      scales(-44, 10, 10, 5),
    ),
  ),
  pauldron: part(
    30,
    solid('M-17 18Q-20-14 0-15Q20-14 17 18Q0 12-17 18Z', CLOTH, 4, seam('M-17 7Q0 0 17 7')),
  ),
  cape: part(
    112,
    solid(
      'M-24-100H22Q36-20 30 74Q-20 88-70 70Q-52-30-24-100Z',
      { ...CLOTH, fill: '#e6dee6', shade: '#c9bcc9' },
      10,
    ),
  ),
  helmet: head(
    solid(
      'M-68 30C-76-30-56-74 2-74C48-74 68-46 64-18Q36-34 18-24Q0-36-36-22L-42 30Z',
      CLOTH,
      7,
      seam('M-68-30Q0-56 64-30M14-72L18-26'),
    ),
    solid('M0-74L6-90L12-74Z', GOLD, 0),
  ),
  plume: head(solid('M6-86C0-116-40-118-58-84Q-40-94-30-88Q-40-82-42-72Q-18-92 6-86Z', CLOTH, 3)),
  crown: head(
    solid(
      'M-34-56L-30-88H34L38-56Q2-66-34-56Z',
      '#3a2e38',
      0,
      stroke('M-36-62Q2-72 40-62', GOLD, 6),
    ),
    solid('M-58-88L66-98V-89L-58-80Z', '#3a2e38', 0),
    repeat(16, (i) =>
      disc(
        (i < 8 ? -55 : 54) + (i % 2) * 9,
        (i < 8 ? -75 : -84) + Math.floor((i % 8) / 2) * 8,
        3,
        i % 4 < 2 ? GOLD : '#e2574c',
      ),
    ),
  ),
  coronet: head(
    solid('M-22-62L-24-86L-12-80L-3-98L7-80L18-86L17-62Q-2-68-22-62Z', CLOTH, 3),
    stroke('M-36-72H32', LINE, 4),
    stroke('M-36-72H32', WHITE, 2),
  ),
  phoenix: head(
    solid('M-40-54L-50-84L-26-74L-18-100L2-80L22-100L28-74L50-82L42-52Q2-70-40-54Z', GOLD, 3),
    solid(round(2, -71, 6), '#e0403c', 0),
    repeat(4, (i) => disc(-62, -48 + i * 11, 3.6, GOLD) + disc(64, -46 + i * 11, 3.2, GOLD)),
  ),
  officialHat: head(
    solid(round(-84, -44, 26, 8) + round(82, -46, 22, 7), CLOTH, 0),
    solid('M-42-56Q-46-100-8-100Q24-100 24-60Z', CLOTH, 5),
    solid('M-62-22Q-64-72 2-73Q60-72 62-26Q4-44-62-22Z', CLOTH, 6),
    solid(slab(12, -54, 13, 11), GOLD, 0),
  ),
  hairpin: head(
    stroke('M-66-44L-30-62', GOLD, 3.5),
    repeat(5, (i) =>
      solid(round(-44 + 8 * Math.cos(i * 1.257), -52 + 8 * Math.sin(i * 1.257), 6), CLOTH, 0),
    ),
    disc(-44, -52, 4, SHADE),
  ),
});
