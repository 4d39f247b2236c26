/** What the three girls wear and hold. */
import { centred, pictures } from '../../../../../art/drawing';
import { chest, GOLD, head, moved, part, round, solid } from '../../../../../art/people/part';
import { box, disc, mirrored, repeat, shape, stroke } from '../../../../../art/shapes';

/**
 * Drawn once for both positions of the mask, which differ in their transform: 12 down to cover the
 * eyes, or 32 up and slightly smaller to sit above them. The painted eyes are mirrored about x 13,
 * since the face is turned and its middle is not at 0.
 */
const sleepMask = [
  solid('M-34-16Q14-28 60-16Q68 20 40 20Q24 20 14 12Q2 20-14 20Q-42 20-34-16Z', '#8e6ad0', 3),
  mirrored(13, disc(-10, 0, 12, '#fff') + disc(-7, 0, 6, '#332')),
];

/**
 * Pieces made with head, chest or part are drawn in the coordinates of that body part, while the
 * two bags have a frame of their own. Both bags share that frame and the same lower outline, so
 * one can replace the other without a jump. The earmuffs have a narrow far cup, 9 against 19, to
 * suit the turned head. The leg stripes are 6 high and 13 apart, at y 4, 17 and 30.
 */
export default pictures({
  crown: head(
    moved(
      'translate(2 -66) rotate(-6)',
      solid('M-24 8L-30-26L-13-12L0-34L13-12L30-26L24 8Z', GOLD, 3),
      disc(0, -3, 5, '#f0587c'),
    ),
  ),
  peg: head(
    moved(
      'translate(17 24) rotate(12) scale(1.05 .8)',
      solid('M-6-8L6-2L-6 4L-1 9L42 13V6L16 1L42-6V-13Z', '#38c0a8', 0),
      disc(14, 0, 3, '#fff'),
    ),
  ),
  earmuffs: head(
    stroke('M-54 8Q-60-62 4-62Q62-60 62 0', '#4aa8e8', 7),
    solid(round(66, 12, 9, 20), '#9ad8ff', 2) + solid(round(-50, 16, 19, 23), '#9ad8ff', 4),
  ),
  swimRing: chest(
    solid(
      'M-34-44Q0-34 34-44Q58-42 56-22Q50-2 0-2Q-50-2-56-22Q-58-42-34-44Z',
      '#ffd84a',
      4,
      mirrored(0, shape('M-34-50h16l-6 56h-22Z', '#ff7a4a')),
    ),
  ),
  redNose: head(solid(round(19, 25, 9, 8), '#f4584e', 2), disc(21, 22, 2.5, '#fff')),
  maskDown: head(moved('translate(0 12)', ...sleepMask)),
  maskUp: head(moved('translate(0 -32) scale(.9)', ...sleepMask)),
  legStripes: part(
    50,
    repeat(3, (i) => box(-10, 4 + i * 13, 20, 6, 3, '#fff')),
  ),
  bag: centred(
    90,
    90,
    // The spray peeps out.
    solid('M6-42H28V-35H22V-30H6Z', '#544a54', 0),
    solid('M0-20Q0-32 14-32T28-20Z', '#f0524c', 0),
    solid('M-34-22H34L38 32Q0 40-38 32Z', '#f6b93c', 4),
    solid('M-34-24H34L32 6Q0 16-32 6Z', '#ffd878', 2),
    disc(0, 8, 5, '#a8622a'),
  ),
  openBag: centred(
    90,
    90,
    solid('M-32-20L-28-42Q0-48 28-42L32-20Z', '#ffd878', 2),
    solid('M-34-22H34L38 32Q0 40-38 32Z', '#f6b93c', 4),
    solid(round(0, -20, 33, 8), '#7a4a22', 0),
  ),
  strap: chest(stroke('M22-94L-26-14', '#f6b93c', 6)),
});
