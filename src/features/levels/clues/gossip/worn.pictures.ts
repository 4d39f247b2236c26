/*
 * Draws what is worn or held in the village, each drawing made for the body part it is fastened
 * to. The skull, ribs and bone together make the skeleton; the others are the gossip's belongings,
 * before and after the lightning. Helpers build the repeated shapes from angles and indexes.
 */
import { pictures } from '../../../../../art/drawing';
import { chest, head, part, round, solid } from '../../../../../art/people/part';
import { box, disc, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const X_RAY = '#2a2c54';

/**
 * Five petals 1.26 radians apart, about a fifth of a full circle.
 */
const blossom = (x: number, y: number, colour: string) =>
  repeat(5, (i) => disc(x + 5 * Math.cos(i * 1.26), y + 5 * Math.sin(i * 1.26), 4, colour)) +
  disc(x, y, 2.5, '#fff');

/** Spikes from one ear over the crown to the other. */
const spikes = repeat(19, (i) => {
  // Odd points reach out to 112 and even ones fall back to 74, which makes nine spikes. The first
  // point comes to -68 20 and the last to 68 20, so both ends sit level before the fringe closes
  // the outline.
  const [turn, reach] = [2.75 + i * 0.218, i % 2 ? 112 : 74];
  return `${i ? 'L' : 'M'}${Math.round(reach * Math.cos(turn))} ${Math.round(reach * Math.sin(turn)) - 8}`;
});

/**
 * The middle rib is the longest. With top -100 it ends at y -100 and the outer two at -86, which
 * gives the fan its curve.
 */
const fanRibs = (colour: string, top: number) =>
  repeat(5, (i) => stroke(`M0-16L${i * 15 - 30} ${top + Math.abs(i - 2) * 7}`, colour, 3));

/**
 * The burnt fan is the same ribs in a charred colour without the paper. In the blossoms, i % 3 is
 * 0 for the first and fourth, so two are green and four yellow.
 */
export default pictures({
  blossoms: chest(
    repeat(6, (i) => blossom((i % 2) * 30 - 15, i * 12 - 78, i % 3 ? '#ffd84a' : '#58d08c')),
  ),
  binoculars: chest(
    stroke('M-12-98L0-62L18-98', '#3a3038', 3),
    ...[-10, 14].map((x) => solid(round(x, -54, 13), '#4a5474', 0, disc(x, -54, 8, '#9fe0f7'))),
  ),
  frizz: head(solid(`${spikes}L54-14L34-40L20-28L2-44L-16-28L-36-38L-50 4Z`, '#5c5460', 8)),
  fan: part(
    110,
    stroke('M0 12V-30', '#a8741c', 6),
    solid(round(0, -58, 38, 42), '#f0d078', 5, fanRibs('#c8a048', -100)),
  ),
  burntFan: part(110, stroke('M0 12V-18', '#3a3038', 6), fanRibs('#3a3038', -88)),
  whiteFlag: part(
    150,
    stroke('M0 14V-122', '#8a5a34', 5),
    solid('M2-122q20-10 36 0t36 0v56q-18 10-36 0t-36 0Z', '#ffffff', 4),
  ),
  skull: head(
    disc(0, 0, 62, X_RAY),
    oval(4, -6, 48, 42, '#fff') + box(-18, 20, 52, 30, 9, '#fff'),
    oval(-14, -2, 13, 15, X_RAY) + oval(28, -2, 12, 15, X_RAY) + shape('M8 12l6 12H2Z', X_RAY),
    stroke('M-10 36H28M-2 30v14M9 30v14M20 30v14', X_RAY, 2.5),
  ),
  ribs: chest(
    stroke(`M0-94V-6M-16-4H16${repeat(4, (i) => `M-22 ${i * 16 - 74}q22-14 44 0`)}`, '#fff', 6),
  ),
  bone: part(
    50,
    stroke('M0 6V34', '#fff', 6),
    repeat(4, (i) => disc((i % 2) * 6 - 3, i < 2 ? 5 : 35, 4, '#fff')),
  ),
});
