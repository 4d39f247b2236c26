/*
 * Draws the tray icon of each piece. Some icons are ready-made emoji, some are garments drawn here
 * in a 100 by 100 box, and a few borrow the very drawing that the doll wears, such as the blossoms
 * or the tote. Garment colours that also dye the doll come from COLOURS, so that icon and worn
 * piece match.
 */
import { centred, drawingOf, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { tights } from '../../../../../art/hosiery';
import { moved, round, solid } from '../../../../../art/people/part';
import { mirrored, oval, repeat, stroke } from '../../../../../art/shapes';
import { COLOURS } from './colours';
import worn from './worn.pictures';

/**
 * The origin is the middle of the box, so coordinates run from -50 to 50.
 */
const icon = (...parts: string[]) => centred(100, 100, ...parts);
/** A part of the doll with its joint at (x, y). */
function jointAt(part: keyof typeof worn, x: number, y: number, scale = 1): string {
  // Worn drawings have their joint half a width in from the left and the same distance down, hence
  // width / 2 on both axes. A drawing 100 wide at scale 1.2 with its joint at (0, -41) gets its
  // corner at (-60, -101).
  const drawing = drawingOf(worn[part]);
  const width = drawing.width * scale;
  return place(drawing, x - width / 2, y - width / 2, { width });
}

/**
 * Keys must match the names in PIECES, since the scene reads icons[name] for each of them. In the
 * necklace 0.3927 is a sixteenth of a full turn in radians, which spreads the sixteen beads evenly
 * round an oval.
 */
export default pictures({
  上衣: icon(
    solid(
      'M-12-40L0-30L12-40L32-32L48 24L34 28L25-6V42H-25V-6L-34 28L-48 24L-32-32Z',
      COLOURS.blouse,
      3,
    ),
    jointAt('blossoms', -2, 50, 0.95),
  ),
  紧身裤: icon(
    solid('M-20-47H20Q26-20 20 4L18 47H7L0-22L-7 47H-18L-20 4Q-26-20-20-47Z', COLOURS.leggings, 3),
  ),
  袜子: icon(
    ...[-22, 10].map((x) =>
      moved(`translate(${x} 0)`, solid('M-12-40H12V14L32 24Q38 42 20 40L-12 28Z', '#4c4856', 3)),
    ),
  ),
  凉拖鞋: icon(
    mirrored(
      0,
      solid('M24-44Q46-42 43-6L38 34Q24 52 11 34L6-6Q4-42 24-44Z', '#c8f2fa', 3) +
        solid(
          'M3-22Q24-36 46-22V2Q24-10 3 2Z',
          '#6cd0ec',
          0,
          stroke('M14-16l8-5M28-14l8-5', '#fff', 3),
        ),
    ),
  ),
  眼镜: thing('glasses'),
  袋子: icon(jointAt('tote', 0, -41, 1.2)),
  黑丝: tights(COLOURS.tights),
  高跟鞋: thing('high-heeled-shoe'),
  腿环: icon(
    stroke(round(0, 0, 38, 18), '#8a7a84', 16),
    stroke(round(0, 0, 38, 18), '#fff', 12),
    solid(round(0, 18, 12), '#ffcf48', 2),
  ),
  连衣裙: icon(
    solid(
      'M-18-47H-11Q0-28 11-47H18Q26-24 14-6Q28 14 20 47H-20Q-28 14-14-6Q-26-24-18-47Z',
      COLOURS.dress,
      4,
    ),
  ),
  口红: thing('lipstick'),
  短袖: icon(
    solid('M-14-38Q0-26 14-38L34-32L48-6L30 2L26-8V40H-26V-8L-30 2L-48-6L-34-32Z', COLOURS.top, 3),
    jointAt('bolt', -6, 46),
  ),
  破洞裤: icon(
    solid('M-24-47H24L32 47H7L0-16L-7 47H-32Z', COLOURS.jeans, 3),
    mirrored(0, jointAt('rip', 15, -30, 1.1) + jointAt('rip', 19, 2, 1.1)),
  ),
  鞋子: thing('running-shoe', { tint: '#ff8a3c' }),
  帽子: thing('billed-cap', { tint: '#4a90e0' }),
  项链: icon(
    repeat(16, (i) =>
      solid(round(32 * Math.sin(i * 0.3927), 36 * Math.cos(i * 0.3927) - 2, 7), '#ffc83c', 0),
    ),
    oval(0, 34, 4, 4, '#fff6c8'),
  ),
  包包: thing('handbag', { tint: '#9a5ae0' }),
  耳机: thing('headphone'),
});
