/*
 * Makes clouds around a node: rising steam and stink, a covering puff of smoke and a directed
 * spray. Each function describes its swarms and hands them to `startEffect`, which places and runs
 * them. A `pose` works out where a speck is from its age, its share of the swarm and its own
 * chance values `a` and `b`; y counts upward.
 */
import type { Node } from '../../engine';
import type { Colour } from '../../people/colour';
import { effects } from '../../sound/effects';
import { effect, voice } from '../../sound/recipe';
import art from './clouds.pictures';
import { type EffectOptions, startEffect } from './effect';
import { slowing, swell, wave } from './swarm';

type CloudOptions = EffectOptions & { colour?: Colour };

export const steam = (node: Node, options: CloudOptions = {}) =>
  startEffect(node, options, {
    name: 'steam',
    from: 'top',
    swarms: [
      {
        picture: art.puff,
        colour: options.colour,
        count: 7,
        seconds: 1.7,
        // The sway is multiplied by the age, so puffs leave the source close together and wander
        // more the higher they get: at age 0.5 they are 75 up and sway by at most 8.
        pose: ({ age, a, b }) => ({
          x: a * 22 + wave(age * 0.8 + b) * 16 * age,
          y: age * 150,
          scale: 0.25 + age * 0.55,
          turn: b * 50 * age,
          alpha: swell(age, 0.15, 0.7) * 0.9,
        }),
      },
    ],
  });

export const stink = (node: Node, options: CloudOptions = {}) =>
  startEffect(node, options, {
    name: 'stink',
    from: 'top',
    sound: effect(0.25, voice(140, 0.7, { to: 90, vowels: 'uo', vibrato: 0.15 })),
    swarms: [
      {
        picture: art.puff,
        colour: options.colour ?? '#b4c454',
        count: 6,
        seconds: 1.9,
        // The cloud widens as it rises, from 20 to 70 times `a` over its life.
        pose: ({ age, a, b }) => ({
          x: a * (20 + age * 50),
          y: age * 90,
          scale: 0.45 + age * 0.6,
          turn: b * 40,
          alpha: swell(age, 0.2, 0.6) * 0.7,
        }),
      },
      {
        picture: art.whiff,
        colour: '#6f8a2c',
        count: 3,
        seconds: 1.3,
        // Taking off 1/3 centres the three lines: shares of 0, 1/3 and 2/3 give x of about -42, 0
        // and 42. The squeeze swings between 0.6 and 1, which makes them wriggle.
        pose: ({ age, share }) => ({
          x: (share - 1 / 3) * 125,
          y: 35 + age * 75,
          squeeze: 0.8 + 0.2 * wave(age * 2),
          alpha: swell(age, 0.25),
        }),
      },
    ],
  });

/** A puff that covers what comes, goes or changes in it. */
export const smoke = (node: Node, options: CloudOptions = {}) =>
  startEffect(node, options, {
    name: 'smoke',
    from: 'middle',
    sound: effects.blow,
    swarms: [25, 85].map((reach) => ({
      picture: art.puff,
      colour: options.colour,
      count: reach > 50 ? 9 : 3,
      seconds: 0.7,
      together: true,
      // Two waves a quarter turn apart, with the same reach, set the puffs out in a ring. The
      // small ring of 3 fills the hole that the large ring of 9 would leave. There is no alpha:
      // the puffs go by shrinking.
      pose: ({ age, share, a, b }) => ({
        x: wave(share + 0.25) * (reach + a * 14) * slowing(age),
        y: wave(share) * (reach + a * 14) * slowing(age) + age * 24,
        scale: (1.15 + b * 0.25) * swell(age, 0.12, 0.6),
        turn: a * 90 * age,
      }),
    })),
  });

/** A mist from a can or a vent. `angle` is in degrees: 0 is to the right, -90 downward. */
export function spray(node: Node, options: CloudOptions & { angle?: number } = {}) {
  // `wave` counts in whole turns, so -90 degrees becomes -0.25.
  const turns = (options.angle ?? 0) / 360;
  return startEffect(node, options, {
    name: 'spray',
    from: 'middle',
    sound: effects.spray,
    swarms: [
      {
        picture: art.puff,
        colour: options.colour ?? '#d8f1ff',
        count: 16,
        seconds: 0.55,
        // The added quarter makes x the cosine to the sine of y: at angle 0 a puff with `a` at 0
        // flies straight to the right, 190 by the end. The 0.045 fans the others out, by some 16
        // degrees where `a` is 1.
        pose: ({ age, a, b }) => ({
          x: wave(turns + a * 0.045 + 0.25) * 190 * age,
          y: wave(turns + a * 0.045) * 190 * age,
          scale: 0.1 + age * 0.6,
          turn: b * 90,
          alpha: swell(age, 0.05, 0.6) * 0.85,
        }),
      },
    ],
  });
}
