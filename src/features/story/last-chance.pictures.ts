/*
 * Draws a framed street in the rain, painted from the sky forward to the frame.
 */
import { combine, pictures } from '../../../art/drawing';
import { box, disc, faint, oval, repeat, stroke } from '../../../art/shapes';

/**
 * Heights above the street at y = 250: a house of 150 has its top at 100.
 */
const ROOFS = [150, 110, 170, 130, 90, 160, 120];

/** A wet street at nightfall, in a frame. */
const dusk = combine(
  520,
  324,
  box(0, 0, 520, 324, 0, '#8f9cc4'),
  disc(50, 50, 26, '#f4efd6'),
  ...ROOFS.map((height, i) => box(i * 74, 250 - height, 70, height, 0, '#7683ae')),
  box(0, 250, 520, 74, 0, '#646c92'),
  oval(264, 290, 56, 9, '#8f9cc4'),
  faint(
    0.5,
    repeat(26, (i) => stroke(`M${24 + i * 19} ${14 + ((i * 97) % 240)}l-8 26`, '#e4ecff', 2)),
  ),
  stroke('M2 2H518V322H2Z', '#8c5632', 8),
);

export default pictures({ dusk });
