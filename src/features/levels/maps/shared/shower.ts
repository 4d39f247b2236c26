import type { Node, Picture } from '../../../../engine';
import { startEffect } from '../../../../props/effects/effect';
import { swell, wave } from '../../../../props/effects/swarm';

/** In units. */
const SPECK_SIDE = 64;
const FALL = 470;

/** Lets small copies of a picture tumble down from the top of a node, until it is stopped. */
export function shower(node: Node, picture: Picture, width: number) {
  const size = SPECK_SIDE / Math.max(picture.width, picture.height);
  return startEffect(
    node,
    { lasting: true },
    {
      name: 'shower',
      from: 'top',
      swarms: [
        {
          picture,
          count: 10,
          seconds: 1.8,
          pose: ({ age, share, a, b }) => ({
            x: (((share * 3) % 1) - 0.5) * width + wave(age + a) * 18,
            y: -age * FALL,
            scale: size * (0.7 + b * 0.5) * swell(age, 0.1, 0.15),
            turn: (a - 0.5) * 300 * age,
          }),
        },
      ],
    },
  );
}
