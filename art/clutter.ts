/** Odds and ends that fill the floor of a crowded room. (x, y) is the middle of the lower edge. */

import type { Colour } from './colour';
import { thingAt } from './emoji';
import { inked, shadow, slab } from './map';
import { moved } from './people/part';
import { box, label, repeat, shape, stroke } from './shapes';

const INK = '#783020';

/** An emoji thing on its shadow. */
export const onFloor = (name: string, x: number, y: number, size: number) =>
  shadow(x, y - size * 0.06, size * 0.42, size * 0.1) + thingAt(name, x - size / 2, y - size, size);

/** A piece of cardboard with a few words by hand. */
export function placard(words: string, x: number, y: number, turn = 0): string {
  const width = words.length * 30 + 14;
  return moved(
    `translate(${x} ${y}) rotate(${turn})`,
    slab(-width / 2, -42, width, 42, '#f8e8c0', 3),
    label(words, 0, -10, 30, INK),
  );
}

export const mouseHole = (x: number, y: number) =>
  inked(`M${x - 32} ${y}v-30a32 34 0 0 1 64 0v30Z`, '#302428') +
  thingAt('mouse-face', x - 25, y - 48, 50);

/** A sheet of newspaper around (x, y). */
export const newspaper = (x: number, y: number, turn: number) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    slab(-92, -46, 184, 92, '#dcc894', 2),
    box(-80, -36, 96, 13, 0, '#c0ac78') + box(32, -36, 48, 36, 0, '#ccb884'),
    stroke(
      repeat(5, (i) => `M-80 ${i * 12 - 12}h${i < 2 ? 96 : 160}`),
      '#ccb884',
      3,
    ),
  );

/** A rectangular carpet with a fringe, narrower toward the wall. */
export function carpet(
  [x, y, width, depth]: readonly [x: number, y: number, width: number, depth: number],
  colour: Colour,
  trim: Colour,
): string {
  const outline = (inset: number) => {
    const [near, far] = [width / 2 - inset * 1.5, width / 2 - depth * 0.25 - inset];
    return `M${x - near} ${y - inset}H${x + near}L${x + far} ${y - depth + inset}H${x - far}Z`;
  };
  const fringe = repeat(Math.floor(width / 14), (i) => `M${x - width / 2 + 7 + i * 14} ${y}v9`);
  return stroke(fringe, trim, 4) + shape(outline(0), colour) + stroke(outline(16), trim, 5);
}
