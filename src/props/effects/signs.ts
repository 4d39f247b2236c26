/*
 * Lets hearts, Z's or musical notes rise from a figure's head, which `startEffect` follows as it
 * moves unless a point is given. Z's and notes would read backwards in a mirrored figure, so their
 * poses ask `mirrorOf` and squeeze by -1 there.
 */
import type { Node } from '../../engine';
import { effects } from '../../sound/effects';
import { type EffectOptions, startEffect } from './effect';
import art from './signs.pictures';
import { swell, wave } from './swarm';

/** -1 inside a mirrored node, where letters and notes have to be turned back; else 1. */
function mirrorOf(node: Node): number {
  // The sign of the determinant tells a mirroring from a turn. A half turn also makes `a`
  // negative, but with it `d`, and -1 * -1 is still above 0.
  const { a, b, c, d } = node.worldMatrix();
  return a * d - b * c < 0 ? -1 : 1;
}

export const hearts = (node: Node, options: EffectOptions = {}) =>
  startEffect(node, options, {
    name: 'hearts',
    from: 'head',
    sound: effects.sparkle,
    swarms: [
      {
        picture: art.heart,
        count: 5,
        seconds: 1.3,
        // The same wave of the share sets a heart's side and, negated, its tilt, so hearts on
        // opposite sides tilt opposite ways. The last factor of the scale makes them beat by 8 in
        // a hundred.
        pose: ({ age, share, b }) => ({
          x: wave(share * 2) * (35 + age * 40) + wave(age + b) * 8,
          y: 10 + age * 130,
          scale: (0.85 + b * 0.2) * swell(age, 0.2, 0.25) * (1 + wave(age * 3) * 0.08),
          turn: wave(share * 2) * -16,
        }),
      },
    ],
  });

/** A row of Z's. */
export const sleep = (node: Node, options: EffectOptions = {}) =>
  startEffect(node, options, {
    name: 'sleep',
    from: 'head',
    sound: effects.snore,
    swarms: [
      {
        picture: art.z,
        count: 3,
        seconds: 2.4,
        // Asked anew in each pose and not once at the start, so the letters stay readable if the
        // figure is turned round while it sleeps.
        pose: ({ age }) => ({
          x: 20 + age * 70 + wave(age) * 8,
          y: 8 + age * 120,
          scale: 0.45 + age * 0.75,
          squeeze: mirrorOf(node),
          alpha: swell(age, 0.15, 0.25),
        }),
      },
    ],
  });

/** Notes rise from who sings or what plays. The tune is the scene's own. */
export const notes = (node: Node, options: EffectOptions = {}) =>
  startEffect(node, options, {
    name: 'notes',
    from: 'head',
    swarms: (['#f0695a', '#4fa8d8'] as const).map((colour, side) => ({
      picture: side ? art.note : art.twoNotes,
      colour,
      count: 2,
      seconds: side ? 1.3 : 1.7,
      // `side` is 0 for the first colour and 1 for the second: the double notes drift to -x, the
      // single ones to +x. Their different lifetimes keep the two sides from rising in step.
      pose: ({ age, a }) => ({
        x: (side ? 1 : -1) * (30 + age * (55 + a * 20)),
        y: 10 + age * 110,
        scale: swell(age, 0.2, 0.25),
        turn: wave(age * 2) * 14,
        squeeze: mirrorOf(node),
      }),
    })),
  });
