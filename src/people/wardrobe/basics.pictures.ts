/** The clothes of the first scene, which nearly every other scene needs too. */
import { pictures } from '../../../art/drawing';
import {
  buttons,
  CLOTH,
  chest,
  facePart,
  LINE,
  moved,
  part,
  round,
  SHADE,
  SKIN,
  seam,
  slab,
  solid,
  WHITE,
} from '../../../art/people/part';
import { disc, faint, mirrored, oval, repeat, shape, stroke } from '../../../art/shapes';

/**
 * Two flaps that meet at (6, -90), where the seam of the placket starts. The placket and the shirt
 * front of the suit share it, so a change here alters both.
 */
const COLLAR = solid('M-11-103L6-90L-4-80L-16-96ZM16-103L6-90L15-81L21-96Z', CLOTH, 0);
/**
 * Half of the scissors, drawn upright around the pivot at (0, 0): the blade points up, and the
 * handle goes down to a ring. The ring's centre is at y = 22 and its radius is 10, so its top is
 * at 12, just where the handle ends.
 */
const BLADE =
  solid('M-5 2L1-46Q8-24 5 2Z', '#dbe4ec', 0) +
  stroke(`M0 2V12${round(0, 22, 7, 10)}`, '#d8392f', 5);

/**
 * The scissors turn BLADE by 20 degrees, mirror it about x = 0 for the other half and put the
 * screw on the shared pivot; moving BLADE off its origin would pull the halves apart. The neckline
 * keeps the settings of SKIN but fills with its shade, so that it stands out from the skin around
 * it. The pearls hang in a curve: pearl 3 is the lowest, at y = -80, and pearls 0 and 6 are 9 ×
 * 1.7 = 15.3 higher. The bandage, the hand print and the phone have fixed colours, and basics.ts
 * passes none with them.
 */
export default pictures({
  sleeve: part(32, solid('M-12.5 0A12.5 12.5 0 0 1 12.5 0L13.5 24Q0 28-13.5 24Z', CLOTH, 4)),
  cuff: part(44, solid('M-9.5 31H9.500V39Q0 41-9.5 39Z', CLOTH, 0)),
  trouserLeg: part(48, solid('M-11.5 34H11.500L12.5 44Q0 47-12.5 44Z', CLOTH, 0)),
  shortsLeg: part(
    20,
    shape('M-13 2A13 14 0 0 1 13 2Z', WHITE),
    solid('M-14.5-1H14.5V6Q0 9-14.5 6Z', CLOTH, 0),
  ),
  neckline: chest(
    solid('M-15-100Q2-104 19-100Q19-79 5-78Q-13-79-15-100Z', { ...SKIN, fill: SKIN.shade }, 0),
  ),
  placket: chest(seam('M6-90Q9-50 8 4M15-68h11v10h-11z'), buttons(12, -76, 4, 20), COLLAR),
  collar: chest(solid('M4-91Q-2-78-14-84Q-20-92-12-102ZM4-91Q12-79 20-86Q24-94 16-102Z', CLOTH, 0)),
  shirtFront: chest(solid('M-11-100H18L9-48Z', CLOTH, 0), COLLAR),
  lapels: chest(
    solid('M-13-102L9-48L-16-76L-11-81L-20-86ZM18-102L9-48L27-77L23-81L27-88Z', CLOTH, 0),
    seam('M9-48V-8L2 5M9-8L15 4M-22-22h16M19-22h10'),
    buttons(13, -38, 2, 14),
  ),
  tie: chest(solid('M2-91H11L9-83L14-60L8-50L2-60L4-83Z', CLOTH, 0)),
  belt: chest(solid('M-25-42Q0-36 25-42L26-32Q0-26-26-32Z', CLOTH, 0)),
  skirt: part(
    96,
    solid(
      'M-23 0Q0 5 25 0Q42 30 50 72Q38 82 22 79Q4 86-14 80Q-34 82-48 72Q-40 30-23 0Z',
      CLOTH,
      9,
      stroke('M-10 24L-15 78M16 24L22 77', SHADE, 2.4),
    ),
  ),
  shoe: part(
    34,
    solid(
      'M-11-6Q0-4 10-6Q14-1 23 0Q32 3 30 12H-11Q-14 4-11-6Z',
      CLOTH,
      0,
      stroke('M-14 11H32', LINE, 5),
      oval(19, 4, 5, 1.5, SHADE),
    ),
  ),
  pump: part(34, solid('M-11-1Q2 7 13 1Q27 3 29 11Q16 13 4 11L-4 8V12H-10Q-13 5-11-1Z', CLOTH, 2)),
  pearls: chest(
    repeat(7, (i) => solid(round(-12 + i * 5.3, -80 - (i - 3) ** 2 * 1.7, 3.2), '#fff6ea', 0)),
  ),
  earring: part(70, solid(round(-55, 34, 4.5, 6), CLOTH, 0)),
  rags: chest(
    solid(slab(8, -38, 15, 14), '#c9a36b', 0),
    seam('M6-33h5M20-29h5M15-40v5M-20-60l10 6M-18-52l6-9'),
    solid('M-31-2L-25 12L-17 3L-8 14L0 4L10 14L17 3L26 11L32-2', CLOTH, 0),
  ),
  bandage: part(
    40,
    solid(
      'M-14-16H13Q14-6 24-4Q37 0 34 13H-12Q-18 4-14-16Z',
      '#fffaf2',
      3,
      seam('M-14-6L12-12M-14 5L17-6M0 13L24-3M16 13L31 2', '#cdbfb4'),
    ),
    solid('M-2-16L-12-27L-1-25L7-29Z', '#fffaf2', 0),
    stroke('M10 3h10M15-2v10', '#e2483f', 3.4),
  ),
  handPrint: facePart(
    faint(
      0.5,
      oval(-24, 37, 9, 7, '#ee4a44'),
      stroke('M-31 33l-7-8M-26 31l-5-10M-21 31l-2-10M-16 36l4-6', '#ee4a44', 3.6),
    ),
  ),
  phone: part(
    44,
    solid('M-9-38H11Q14-38 14-35V3Q14 6 11 6H-9Q-12 6-12 3V-35Q-12-38-9-38Z', '#3a3d4c', 0),
    shape(slab(-9, -34, 20, 35), '#7cc6f0'),
    shape('M-9-34H5L-9-12Z', '#b9e4fa'),
  ),
  scissors: part(
    70,
    moved('translate(0 -20)', mirrored(0, moved('rotate(20)', BLADE)), disc(0, 0, 2.5, '#76828e')),
  ),
});
