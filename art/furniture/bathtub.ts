/*
 * Draws a bathtub as separate layers of one size around one origin, so that they line up when
 * stacked in the same place: first the back with its pipe, inside and water, then whoever bathes,
 * then the front.
 */
import type { Colour } from '../colour';
import { centred } from '../drawing';
import { fluff } from '../fabrics';
import { round, solid } from '../people/part';
import { disc, faint, mirrored, oval, stroke } from '../shapes';
import { GOLD } from './gold';

/** The layers of a tub on feet have one size and one middle. Who bathes goes behind the front. */
const layer = (...svg: string[]) => centred(300, 220, ...svg);

export const tubBack = (water: Colour) =>
  layer(
    faint(0.16, oval(0, 92, 134, 14, '#3a1a10')),
    stroke('M-116-36V-86q0-16 18-16t18 20', '#8a94a8', 10),
    stroke('M-116-36V-86q0-16 18-16t18 20', '#dfe6ee', 5),
    solid(round(0, -24, 142, 30), '#fff', 0),
    oval(0, -20, 128, 22, water),
  );

export const tubFront = (colour: Colour) =>
  layer(
    mirrored(0, solid('M-98 56h30l-12 36h-26q12-14 8-36Z', GOLD, 3)),
    solid('M-136-14Q0 14 136-14Q132 76 70 76H-70Q-132 76-136-14Z', colour, 8),
    solid('M-144-24Q0 10 144-24q6 10-4 18Q0 28-140-6q-10-8-4-18Z', '#fff', 2),
    faint(0.6, stroke('M-110 22q6 24 26 32', '#fff', 7)),
  );

/**
 * The middle heap sits lower and comes last, so it overlaps the outer two. The bubbles shrink as
 * they rise: y = -66, -78, -90 with radii 11, 9, 7.
 */
export const tubFoam = (colour: Colour) =>
  layer(
    ...[-86, 84, 0].map((x) => solid(fluff(x, x ? -26 : -14, 46, 18, 9), colour, 3)),
    ...[-60, 70, 110].map((x, i) => faint(0.8, disc(x, -66 - i * 12, 11 - i * 2, colour))),
  );
