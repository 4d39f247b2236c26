/** The bare doll, seen at three quarters and facing right. Trunks stand on the hips. */
import { faint, oval, shape, stroke } from '../shapes';
import { CLOTH, facePart, LINE, limb, part, SHADE, SKIN, seam, solid } from './part';

/**
 * Drawn around (0, 0), the same middle that the eyes and mouths are placed from. Shifting this
 * outline alone would move the head away from its face.
 */
const SKULL =
  'M-57-6C-57-40-32-58 2-58C36-58 59-38 59-8C59 2 58 7 60 15C63 38 44 55 13 55C-18 55-46 47-54 20C-56 12-57 2-57-6Z';

/**
 * Has no closing Z on purpose: a fill closes the gap by itself, while a stroke leaves it open. The
 * ends lie at -9.5 and 9.5, matching the 9.5 of the shin.
 */
const FOOT = 'M9.5-4Q13 1 22 3Q29 6 26 11H-7Q-12 8-9.5-4';

/**
 * Adds the same soft shade below the neck to each build, then its own marks. The outlines begin
 * near y -101 and reach the hips at 0; another build should keep to that, or neck and legs won't
 * meet it.
 */
const trunk = (path: string, ...marks: string[]) =>
  part(112, solid(path, CLOTH, 9, faint(0.7, oval(3, -99, 30, 12, SHADE)), ...marks));

/** Limbs are skin or cloth, so their shade lies between the two. */
const LIMB = { fill: '#ffffff', shade: '#ecdcdc', line: '#b68c86' };

/**
 * All the hands begin with the same wrist, from -7 to 7 at y -1, so one can replace another on the
 * same forearm. Without `fingers` the second path is empty and draws nothing.
 */
const hand = (path: string, fingers = '') =>
  part(36, solid(path, SKIN, 2), stroke(fingers, SKIN.line, 1.4));

/**
 * Each piece has its own origin, and neighbours must agree on their measures where they join: the
 * upper arm ends with the 9.5 that the forearm begins with, and the thigh with the 13 of the shin.
 * Change such a number in both places. The neck takes the shade of the skin as its fill, so it
 * looks darker than the head above it.
 */
export const BODY = {
  shadow: part(60, faint(0.2, oval(0, 0, 56, 11, '#3a2018'))),
  head: facePart(solid(SKULL, SKIN, 6)),
  ear: part(
    72,
    shape('M-44 6C-52-4-65 2-63 15C-62 26-52 31-44 26Z', '#ffffff'),
    stroke('M-46 4C-54-3-65 3-63 15C-62 25-53 30-46 27', SKIN.line, 2),
    stroke('M-51 10Q-58 10-56 17Q-55 20-51 20', '#eab3a2', 2.6),
  ),
  neck: part(24, solid('M-10-18H14V2Q12 11 4 11Q-8 10-10 1Z', { ...SKIN, fill: SKIN.shade }, 0)),
  trunk: trunk('M-12-101H14Q30-99 31-84Q33-50 32 0Q2 10-31 0Q-30-50-33-82Q-32-99-12-101Z'),
  trunkWoman: trunk(
    'M-10-101H13Q26-98 27-85Q37-68 29-55Q24-46 25-36Q30-18 31 0Q2 10-30 0Q-28-20-22-38Q-24-58-29-82Q-29-98-10-101Z',
  ),
  trunkFat: trunk(
    'M-14-101H16Q36-98 41-78Q62-52 58-22Q54 10 6 11Q-44 10-48-20Q-50-50-42-78Q-38-99-14-101Z',
    seam('M14-5Q36-4 47-15', SHADE),
  ),
  trunkMuscular: trunk(
    'M-14-103H16Q42-101 45-80Q46-62 36-50Q30-28 31 0Q2 10-30 0Q-30-30-38-54Q-48-70-45-86Q-40-101-14-103Z',
    seam('M-18-60Q-4-52 8-61Q22-52 38-60M8-80V-61'),
  ),
  trunkPregnant: trunk(
    'M-10-101H13Q26-98 27-85Q36-72 32-60Q60-50 59-22Q56 6 16 7Q-10 8-31 0Q-30-20-24-38Q-25-58-29-82Q-29-98-10-101Z',
    seam('M32-60Q22-62 12-57', LINE),
  ),
  seat: part(36, solid('M-29-14H30Q32 6 26 16Q0 24-25 16Q-32 6-29-14Z')),
  upperArm: limb(42, 11, 9.5, LIMB),
  forearm: limb(33, 9.5, 7.5, LIMB, 'both'),
  thigh: limb(48, 15, 13, LIMB, 'top'),
  shin: limb(42, 13, 9.5, LIMB, 'top'),
  foot: part(
    34,
    // Open at the ankle, where the shin goes on.
    shape(FOOT, SKIN.fill),
    stroke(FOOT, SKIN.line, 2),
    stroke('M22 7V11M17 7V11', SKIN.line, 1.3),
  ),
  looseHand: hand(
    'M-7-1Q0-4 7-1Q13 4 15 11Q14 15 9 12Q10 23 2 24Q-9 24-10 13Q-10 4-7-1Z',
    'M-3 17V23M3 17V23',
  ),
  fistHand: hand(
    'M-7-1Q0-4 7-1Q14 4 13 12Q12 21 2 21Q-10 22-11 11Q-11 3-7-1Z',
    'M-4 14V20M2 14V20M12 11Q7 13 5 8',
  ),
  pointHand: hand(
    'M-7-1Q0-4 7-1Q13 4 11 12L10 30Q6 35 3 30L2 19Q-10 22-11 11Q-11 3-7-1Z',
    'M-4 13V19M2 13V19',
  ),
  openHand: hand(
    'M-7-1Q0-4 7-1L18 7Q20 13 14 12L10 10L12 24Q10 29 6 25L4 28Q1 31-2 27Q-6 29-8 24Q-13 24-13 19Q-12 6-7-1Z',
    'M6 25L4 16M-2 27V17M-8 24L-7 16',
  ),
};
