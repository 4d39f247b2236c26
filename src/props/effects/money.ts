/** The ways in which banknotes fly. */
import type { Node } from '../../engine';
import { type EffectOptions, startEffect } from './effect';
import art from './money.pictures';
import { type Speck, type SpeckPose, type Swarm, slowing, swell, wave } from './swarm';

/** An effect of notes that tumble along their way. */
const flying =
  (swarm: Omit<Swarm, 'picture' | 'pose'>, way: (speck: Speck) => SpeckPose) =>
  (node: Node, options: EffectOptions = {}) => {
    const pose = (speck: Speck) => ({
      scale: 0.36 * swell(speck.age, 0.1, 0.25),
      turn: speck.a * 180 + speck.b * 300 * speck.age,
      squeeze: 0.7 + 0.3 * wave(speck.age * 3 + speck.a),
      ...way(speck),
    });
    const swarms = [{ ...swarm, picture: art.note, pose }];
    return startEffect(node, options, { name: 'money', from: 'middle', swarms });
  };

export const moneyBurst = flying(
  { count: 14, seconds: 1, together: true },
  ({ age, share, a }) => ({
    x: wave(share + 0.25) * (170 + a * 50) * slowing(age),
    y: wave(share) * (150 + a * 40) * slowing(age) + age * (90 - 170 * age),
  }),
);

/** Shoots downward, like the flame of a rocket. */
export const moneyJet = flying({ count: 26, seconds: 0.7 }, ({ age, a }) => ({
  x: a * (20 + 110 * age),
  y: -age * 420,
}));

/** Falls over the whole screen. */
export const moneyRain = flying({ count: 26, seconds: 2.6 }, ({ age, share, a }) => ({
  x: (((share * 11) % 1) - 0.5) * 800 + wave(age * 2 + a) * 24,
  y: 667 - age * 1300,
}));
