import type { Node } from '../../engine';
import type { Colour } from '../../people/colour';
import { effects } from '../../sound/effects';
import { type EffectOptions, startEffect } from './effect';
import { swell, wave } from './swarm';
import art from './water.pictures';

const WATER = '#7ccaf2';

/** The angle at which a drop, drawn falling, flies with that speed. */
const heading = (right: number, up: number) => (Math.atan2(right, -up) * 180) / Math.PI;

interface PourOptions extends EffectOptions {
  colour?: Colour;
  /** How far it falls, and how far to the right it gets on the way. */
  drop?: number;
  reach?: number;
}

/** A stream from a spout or a leak, which splashes where it lands. */
export function pour(node: Node, options: PourOptions = {}) {
  const { colour = WATER, drop = 160, reach = 50 } = options;
  const seconds = 0.6;
  return startEffect(node, options, {
    name: 'pour',
    from: 'middle',
    sound: effects.splash,
    swarms: [
      {
        picture: art.stream,
        colour,
        count: Math.ceil(Math.hypot(drop, reach) / 5),
        seconds,
        pose: ({ age, a }) => ({
          x: reach * age,
          y: -drop * age * age,
          scale: 0.5 + age * 0.45 + a * 0.04,
          turn: heading(reach, -2 * drop * age),
        }),
      },
      {
        picture: art.drop,
        colour,
        count: 12,
        seconds,
        delay: seconds,
        pose: ({ age, share, b }) => ({
          x: reach + wave(share * 5) * 85 * age,
          y: -drop + (170 + b * 70) * age * (1 - age),
          scale: 0.45 * swell(age),
          turn: heading(wave(share * 5) * 85, 170 * (1 - 2 * age)),
        }),
      },
    ],
  });
}

/** Something falls into water, or bursts out of it. */
export const splash = (node: Node, options: EffectOptions & { colour?: Colour } = {}) =>
  startEffect(node, options, {
    name: 'splash',
    from: 'middle',
    sound: effects.splash,
    swarms: [
      {
        picture: art.drop,
        colour: options.colour ?? WATER,
        count: 12,
        seconds: 0.6,
        together: true,
        pose: ({ age, share, b }) => ({
          x: (share - 0.46) * 200 * age,
          y: (330 + b * 130) * age * (1 - age),
          scale: 0.8 * swell(age),
          turn: heading((share - 0.46) * 200, 330 * (1 - 2 * age)),
        }),
      },
    ],
  });

/** Drops fly from a head: fright, heat or hard work. */
export const sweat = (node: Node, options: EffectOptions = {}) =>
  startEffect(node, options, {
    name: 'sweat',
    from: 'head',
    swarms: [-1, 1].map((side) => ({
      picture: art.drop,
      colour: WATER,
      count: 3,
      seconds: 0.8,
      pose: ({ age, a }) => ({
        x: side * (48 + age * 55),
        y: -28 + a * 12 + age * (130 - 150 * age),
        scale: 0.85 * swell(age, 0.2, 0.3),
        turn: heading(side * 55, 130 - 300 * age),
      }),
    })),
  });

/** How many specks fill a space when each has a square of that side to itself. */
const filling = (width: number, height: number, side: number) =>
  Math.ceil((width * height) / side ** 2);

/** Where a speck starts across the sky: evenly spread, from -0.5 to 0.5 of the width. */
const across = (share: number, count: number, chance: number) =>
  ((share * count * 0.618 + chance * 0.05 + 1) % 1) - 0.5;

/** Falls through the whole of the node: a set, a window. */
export function rain(node: Node, options: EffectOptions = {}) {
  const { width, height } = node;
  const count = filling(width, height, 70);
  return startEffect(node, options, {
    name: 'rain',
    from: 'top',
    swarms: [
      {
        picture: art.streak,
        colour: '#bfe4ff',
        count,
        seconds: height / 1100,
        pose: ({ age, share, a, b }) => ({
          x: across(share, count, a) * width + (0.5 - age) * height * 0.12,
          y: -age * height,
          scale: 0.9 + b * 0.3,
          turn: -7,
          alpha: swell(age, 0.08, 0.08) * 0.85,
        }),
      },
    ],
  });
}

/** Falls through the whole of the node: a set, a window. */
export function snow(node: Node, options: EffectOptions = {}) {
  const { scale = 1 } = options;
  const [width, height] = [node.width / scale, node.height / scale];
  const count = filling(width, height, 100);
  return startEffect(node, options, {
    name: 'snow',
    from: 'top',
    swarms: [art.flake, art.crystal].map((picture, kind) => ({
      picture,
      count,
      seconds: height / (kind ? 190 : 130),
      pose: ({ age, share, a, b }) => ({
        x: across(share, count, a) * width * (kind ? 1 : -1) + wave((age * height) / 400 + b) * 18,
        y: -age * height,
        scale: 0.7 + b * 0.3,
        turn: a * age * 400,
        alpha: swell(age, 0.06, 0.1),
      }),
    })),
  });
}
