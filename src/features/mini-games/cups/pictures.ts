/*
 * Draws the cup, its shadow, the balls, a dish and a lantern as separate pictures. Each is laid
 * out around its own centre at 0, 0, so negative values lie to the left and above, and later
 * shapes cover earlier ones.
 */
import { darker, lighter } from '../../../../art/colour';
import { centred, pictures } from '../../../../art/drawing';
import { inked, slab, spot } from '../../../../art/map';
import { disc, label, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { GOLD, RED } from '../../../../art/ui';

const CHINA = '#f6f8fc';
const COBALT = '#3464c0';

/**
 * The lighter disc is shifted up and left by 5 in all and still fits inside the radius of 35,
 * which leaves a dark edge at the lower right.
 */
const ball = (colour: string) =>
  centred(
    76,
    76,
    spot(0, 0, 35, darker(colour, 0.2)),
    disc(-3, -4, 29, colour),
    oval(-13, -16, 10, 7, lighter(colour, 0.75)),
  );

/**
 * The curls on the cup flip the sign of x for the right side. The lantern's gold slab sticks out 9
 * above and below the red body.
 */
export default pictures({
  cup: centred(
    164,
    172,
    inked('M-40-72v-6q40-12 80 0v6Z', COBALT),
    inked('M-50-68q50-14 100 0L76 62q-76 40-152 0Z', CHINA),
    shape('M30-72l19 4L74 61q-12 6-28 11Z', '#d0daee'),
    stroke('M-50-52q50 12 100 0M-70 42q70 32 140 0', COBALT, 8),
    stroke('M-74 60q74 38 148 0', GOLD, 7),
    disc(0, 6, 35, COBALT) + disc(0, 6, 30, CHINA),
    label('福', 0, 21, 42, COBALT),
    repeat(2, (i) =>
      stroke(
        `M${i ? 46 : -46} -8q${i ? 14 : -14} 12 0 18q${i ? -6 : 6} 8 ${i ? 8 : -8} 14`,
        COBALT,
        4,
      ),
    ),
  ),
  shadow: centred(176, 56, oval(0, 0, 86, 26, '#0c301c50')),
  ball_100: ball('#f0483c'),
  ball_50: ball('#ffc430'),
  ball_10: ball('#48a8f4'),
  dish: centred(
    140,
    60,
    inked('M-64-6q8 32 64 32T64-6Z', darker(GOLD, 0.2)),
    inked('M-64-6a64 18 0 0 1 128 0a64 18 0 0 1-128 0Z', GOLD),
    oval(0, -5, 48, 11, darker(GOLD, 0.25)),
  ),
  lantern: centred(
    96,
    140,
    stroke('M0-70V44M-6 46v18M0 46v22M6 46v18', darker(GOLD, 0.2), 4),
    slab(-18, -48, 36, 88, GOLD, 3),
    inked('M-16-39h32c38 8 38 62 0 70h-32c-38-8-38-62 0-70Z', RED),
    stroke('M-10-37q-30 33 0 66M10-37q30 33 0 66M0-37v66', lighter(RED, 0.35), 3),
  ),
});
