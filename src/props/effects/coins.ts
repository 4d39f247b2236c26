/*
 * Throws up coins that spread sideways, spin and fall back; they start together unless the effect
 * is lasting.
 */
import type { Node } from '../../engine';
import { effects } from '../../sound/effects';
import art from './coins.pictures';
import { type EffectOptions, startEffect } from './effect';
import { swell, wave } from './swarm';

/** A fountain of coins. It only shows: nobody gains anything by it. */
export const coins = (node: Node, options: EffectOptions = {}) =>
  startEffect(node, options, {
    name: 'coins',
    from: 'middle',
    sound: effects.coin,
    swarms: [
      {
        picture: art.coin,
        count: 12,
        seconds: 0.95,
        together: !options.lasting,
        // Multiplying the share by 5 scatters neighbours: shares of 0, 1/12 and 2/12 go to -0.46,
        // -0.04 and 0.37 of the width. With `b` at 0 a coin peaks about 135 up at age 0.46 and
        // passes its starting height again at 0.92.
        pose: ({ age, share, a, b }) => ({
          x: (((share * 5) % 1) - 0.46) * 440 * age,
          y: age * (640 + b * 300) * (0.92 - age),
          scale: 0.85 * swell(age, 0.1, 0.15),
          squeeze: 0.65 + 0.35 * wave(age * 2.5 + a),
          turn: a * 40,
        }),
      },
    ],
  });
