import { combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { GOLD, head, moved, part, round, solid } from '../../../../../art/people/part';
import {
  disc,
  faint,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';
import { yuanbao } from '../../../../../art/signs';

const RED = '#e0403c';
const INK = '#2c2438';

/** A face of the opera, about its middle. */
const painted = (colour: string) =>
  repeat(7, (i) =>
    solid(
      round(-60 * Math.cos(i * 0.524), -26 - 50 * Math.sin(i * 0.524), 11),
      i % 2 ? GOLD : RED,
      0,
    ),
  ) +
  solid(
    'M-54-20Q-54-64 0-64Q54-64 54-20Q58 56 0 62Q-58 56-54-20Z',
    colour,
    0,
    mirrored(
      0,
      shape('M-4 6Q-10-36-56-44V8Q-30 26-4 6Z', '#fff') +
        shape('M-8 4Q-20-16-52-20Q-44 16-8 4Z', INK) +
        oval(-26, -1, 9, 5, '#fff') +
        disc(-24, -1, 4, INK) +
        stroke('M-12-18Q-24-34-44-32', INK, 5),
    ),
    shape('M0-58Q14-42 0-24Q-14-42 0-58Z', GOLD),
    shape('M-32 52Q-30 22 0 26Q30 22 32 52Q0 66-32 52Z', INK),
    stroke('M-14 44Q0 34 14 44', '#fff', 5),
  );
const worn = (colour: string) => head(moved('translate(6 0) scale(1.05)', painted(colour)));

/** Faces that are things, and things that hide faces. */
export default pictures({
  redFace: worn(RED),
  greenFace: worn('#3fb060'),
  blueFace: worn('#3f78d8'),
  LianPu: combine(150, 156, moved('translate(75 90)', painted(RED))),
  MianJu: combine(
    100,
    96,
    mirrored(50, solid('M10 44L12 4L42 24Z', '#fffaf0', 0) + shape('M17 32L18 15L32 25Z', RED)),
    solid('M6 50Q10 18 50 18Q90 18 94 50Q84 78 50 93Q16 78 6 50Z', '#fffaf0', 4),
    mirrored(
      50,
      shape('M20 44Q34 42 42 56Q24 58 20 44Z', INK) +
        stroke('M22 37q12-2 18 6M16 62l14 4M22 71l11 1', RED, 3),
    ),
    oval(50, 80, 6, 4, INK) + oval(50, 30, 4, 7, GOLD),
  ),
  WaWaLian: combine(
    96,
    120,
    mirrored(
      48,
      solid(round(26, 108, 15, 9), '#ffdcb8', 0) + solid(round(12, 44, 10, 18), '#e8802c', 0),
    ),
    solid(
      'M36 66H60L78 106H18Z',
      '#5fc0e0',
      4,
      repeat(5, (i) => disc(28 + i * 10, 96 - (i % 2) * 12, 3, '#fff')),
    ),
    solid(
      round(48, 40, 33, 31),
      '#ffdcb8',
      0,
      shape('M10 36Q30 34 40 18Q56 34 86 34V0H10Z', '#e8802c'),
    ),
    mirrored(
      48,
      disc(35, 44, 6, INK) + stroke('M33 42l4 4m0-4l-4 4', '#fff', 1) + disc(26, 55, 6, '#ff9fa8'),
    ),
    stroke('M39 57q9 8 18 0', RED, 2.5),
  ),
  veil: part(
    120,
    repeat(6, (i) => stroke(`M${-66 + i * 27} 70v22`, GOLD, 5)),
    solid(
      'M0-98Q66-96 72-20L80 70Q0 88-80 70L-72-20Q-66-96 0-98Z',
      RED,
      8,
      stroke('M-80 60Q0 78 80 60', GOLD, 6),
    ),
    label('囍', 4, 22, 64, GOLD),
  ),
  fan: head(
    moved(
      'translate(16 66)',
      solid(
        'M0 0L-84-62A104 104 0 0 1 84-62Z',
        '#fff3d8',
        0,
        stroke(
          repeat(7, (i) => `M0 0L${i * 30 - 90} -110`),
          '#e8c890',
          2,
        ),
      ),
      label('新郎', 0, -46, 36, RED),
    ),
  ),
  horn: head(
    solid(round(16, 12, 60, 56), GOLD, 7),
    disc(18, 12, 38, '#d9982c'),
    disc(19, 12, 22, '#a8681c'),
    disc(20, 12, 10, '#5a3420'),
    stroke('M-26-10Q-16-30 4-34', '#fff6c8', 5),
  ),
  cream: head(
    solid(round(-14, 36, 13, 9), '#ff9fc0', 0),
    solid(round(42, 38, 8, 7), '#ff9fc0', 0),
    disc(20, 22, 6, '#fff'),
  ),
  halfMadeUp: head(
    faint(0.8, disc(-18, 28, 15, '#ff4f6c'), oval(-8, -12, 15, 6, '#3fa8e8')),
    disc(42, 42, 3.5, INK),
  ),
  ingot: part(60, place(yuanbao(70), -30, -52)),
  lotus: part(60, place(thing('lotus', { size: 70 }), -30, -58)),
});
