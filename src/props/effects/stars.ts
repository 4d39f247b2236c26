import type { Node } from '../../engine';
import { effects } from '../../sound/effects';
import { type EffectOptions, startEffect } from './effect';
import art from './stars.pictures';
import { slowing, swell, wave } from './swarm';

/** A blow lands. */
export const impact = (node: Node, options: EffectOptions = {}) =>
  startEffect(node, options, {
    name: 'impact',
    from: 'middle',
    sound: effects.hit,
    swarms: [
      {
        picture: art.burst,
        count: 1,
        seconds: 0.32,
        together: true,
        pose: ({ age }) => ({ scale: 0.4 + slowing(age) * 0.7, alpha: Math.min(1, (1 - age) * 3) }),
      },
      {
        picture: art.star,
        count: 6,
        seconds: 0.55,
        together: true,
        pose: ({ age, share, a, b }) => ({
          x: wave(share + 0.3) * (115 + a * 25) * slowing(age),
          y: wave(share + 0.05) * (115 + a * 25) * slowing(age) - age * age * 30,
          scale: (0.8 + b * 0.2) * swell(age),
          turn: age * 220,
        }),
      },
    ],
  });

/** Stars circle over a head. */
export const dizziness = (node: Node, options: EffectOptions = {}) =>
  startEffect(node, options, {
    name: 'dizziness',
    from: 'head',
    sound: effects.dizzy,
    swarms: [
      {
        picture: art.orbit,
        count: 1,
        seconds: 2.2,
        together: true,
        pose: ({ age }) => ({ y: 24, turn: wave(age * 2) * 5 }),
      },
      {
        picture: art.star,
        count: 4,
        seconds: 2.2,
        together: true,
        pose: ({ age, share }) => ({
          x: wave(age * 2 + share + 0.25) * 62,
          y: 24 + wave(age * 2 + share) * 16,
          // The lower half of the circle is the nearer one.
          scale: 0.85 - wave(age * 2 + share) * 0.2,
          turn: age * 360,
        }),
      },
    ],
  });
