/*
 * Draws the small pictures of the curling game: the stones, the streak and burst that go with
 * their movement, and what lies or stands about the rink. Stones share one drawing and differ only
 * in the colour passed in.
 */
import { darker, lighter } from '../../../../art/colour';
import { centred, combine, pictures } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { inked, rod } from '../../../../art/map';
import { across } from '../../../../art/paint';
import { disc, oval, repeat, shape, stroke } from '../../../../art/shapes';

const GRANITE = '#9aa0b0';

/**
 * Painted from back to front: shadow, granite body, shine, top, then the disc and the handle. Only
 * those last two take the colour.
 */
const stone = (colour: string) =>
  centred(
    108,
    104,
    oval(2, 16, 50, 34, '#28508840'),
    inked('M-46-6v16a46 32 0 0 0 92 0V-6Z', darker(GRANITE, 0.25)),
    stroke('M-45 4a45 31 0 0 0 90 0', lighter(GRANITE, 0.5), 5),
    inked('M-46-6a46 32 0 0 1 92 0a46 32 0 0 1-92 0Z', lighter(GRANITE, 0.3)),
    inked('M-31-10a31 21 0 0 1 62 0a31 21 0 0 1-62 0Z', colour),
    rod('M16-10v-16q0-9-9-9h-28', colour, 12),
    stroke('M6-38h-24', lighter(colour, 0.6), 3),
  );

/**
 * Eight of these at 45 degrees each close the circle. Even ones reach 54 units and odd ones 40,
 * which makes the star uneven.
 */
const splinter = (i: number) =>
  `<g transform="rotate(${i * 45})">${inked(`M0-12l7-14L0 ${i % 2 ? -40 : -54}L-7-26Z`, '#e8f8ff')}</g>`;

/**
 * The streak has its point at the left and is 76 units high at its right edge, which is the end
 * that the scene fixes to the stone.
 */
export default pictures({
  red: stone('#ec4a3e'),
  yellow: stone('#ffc838'),
  blue: stone('#3c8cec'),
  green: stone('#48bc68'),
  purple: stone('#b068e0'),
  streak: combine(120, 80, shape('M0 40L120 2V78Z', across('#58b0f000', '#58b0f0b0'))),
  burst: centred(112, 112, repeat(8, splinter), disc(0, 0, 12, '#fff')),
  light: centred(
    190,
    160,
    oval(0, 0, 94, 78, '#ffe45c70'),
    oval(0, 0, 74, 62, '#ffd838'),
    oval(0, 0, 56, 46, '#fff6b8'),
  ),
  present: thing('wrapped-gift', { size: 74 }),
  bluePresent: thing('wrapped-gift', { size: 74, hue: 190 }),
  penguin: thing('penguin', { size: 96 }),
});
