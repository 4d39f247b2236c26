/*
 * Builds a blaze from three swarms of the same flame, laid from the wide red one to the small
 * yellow one.
 */
import type { Node } from '../../engine';
import { effects } from '../../sound/effects';
import { type EffectOptions, startEffect } from './effect';
import art from './fire.pictures';
import { swell, wave } from './swarm';

/** The layers of the flames, from the outside in: colour, width and height of the blaze. */
const LAYERS = [
  ['#f0512c', 34, 1],
  ['#ff9a2e', 20, 0.74],
  ['#ffe27a', 8, 0.46],
] as const;

export const fire = (node: Node, options: EffectOptions = {}) =>
  startEffect(node, options, {
    name: 'fire',
    from: 'top',
    sound: effects.fry,
    swarms: LAYERS.map(([colour, width, size]) => ({
      picture: art.flame,
      colour,
      count: 8,
      seconds: 0.75,
      // Flames draw in toward the middle as they rise, to 0.3 of their first distance. The squared
      // age makes them start slowly and then shoot up: in the outer layer 26 at half their life,
      // 105 at its end.
      pose: ({ age, share, a }) => ({
        x: wave(share * 3) * width * (1 - age * 0.7),
        y: age * age * 105 * size,
        scale: size * swell(age, 0.25, 0.75),
        turn: wave(age + a) * 8,
      }),
    })),
  });
