/*
 * Draws the town's moving life as picture strings: walkers, ducks, birds, a ripple and a glint. A
 * walker is a record of named frames, spread into the exported set beside the single pictures. The
 * girl takes a detour: her frames are redrawn with the sledge on a wider canvas, under the same
 * names, before they are spread in.
 */
import { combine, pictures, place } from '../../../../art/drawing';
import { at, inked, rod, spot, walker } from '../../../../art/map';
import { posed } from '../../../../art/people/still';
import { disc, oval, shape, stroke } from '../../../../art/shapes';
import { sitOn } from '../../../people/movements/basics';
import { boots, cap, scarf } from '../../../people/wardrobe/accessories';
import { GREY_HAIR, perm, shortHair, trousers } from '../../../people/wardrobe/basics';
import { pigtails } from '../../../people/wardrobe/hair';
import { coat } from '../../../people/wardrobe/modern';

/**
 * Drawn around its own origin, with the belly at y 0, then moved to y 22, so ducklings at scale
 * 0.6 and the grown duck float on one waterline. The pale oval comes first so that the body covers
 * its middle.
 */
const duck = (x: number, scale: number, colour: string) =>
  `<g transform="translate(${x} 22) scale(${scale})">${
    oval(-1, 0, 13, 3, '#c4ecfb') +
    inked('M-12-10q4 3 10 2h10q2 8-8 8q-11 0-12-10Z', colour) +
    shape('M9-16l7 2l-7 3Z', '#ff8a2c') +
    spot(6, -14, 5, colour) +
    disc(7.5, -15, 1, '#333')
  }</g>`;

/**
 * The wing tips lie `wings` above the body and the curve meets at (x, y). With 7 the bird at (44,
 * 12) has its tips at y 5; with -2 they drop to y 14.
 */
const bird = (wings: number) =>
  combine(
    60,
    34,
    ...[
      [44, 12],
      [16, 22],
    ].map(([x = 0, y = 0]) =>
      stroke(
        `M${x - 11} ${y - wings}q7-3 11 ${wings}q4 ${-wings - 3} 11 ${-wings}`,
        '#4c4660',
        2.4,
      ),
    ),
  );

const girl = walker('girl', {
  woman: true,
  age: 'child',
  wears: [pigtails(), coat('#f0483a'), scarf('#fff'), trousers('#54485a'), boots()],
});

/** Her little brother, whom she pulls along. */
const sledge =
  stroke('M38 48L62 42', '#8a5a3c', 1.6) +
  at(
    24,
    54,
    0.15,
    posed(
      {
        age: 'child',
        wears: [shortHair(), cap('#4ab0f0'), coat('#48b060'), trousers('#54485a'), boots()],
      },
      { play: sitOn(30) },
      false,
    ),
  ) +
  rod('M8 54H38M14 55v5M32 55v5M6 61H36q6 0 6-6', '#c88a50', 2);

/** The frames of her walk, now with the sledge behind her. */
const sledging = Object.fromEntries(
  Object.entries(girl).map(([name, step]) => [name, combine(92, 66, sledge, place(step, 48, 0))]),
) as typeof girl;

/**
 * Spreading merges the frames by name, so a repeated name would replace an earlier picture. Both
 * bird pictures share one canvas size, so flapping doesn't shift them.
 */
export default pictures({
  ...walker('farmer', {
    wears: [shortHair(), cap('#8a5a3c'), coat('#3f7cc0'), scarf(), trousers('#54485a'), boots()],
  }),
  ...walker('aunt', {
    woman: true,
    wears: [perm(GREY_HAIR), coat('#c0489a'), scarf('#ffd04a'), trousers('#44507a'), boots()],
  }),
  ...sledging,
  ...walker('courier', {
    wears: [
      shortHair(),
      cap('#ffb02c'),
      coat('#ffa020'),
      scarf('#4a90d8'),
      trousers('#44507a'),
      boots(),
    ],
  }),
  ducks: combine(66, 28, duck(8, 0.6, '#ffe066'), duck(25, 0.6, '#ffe066'), duck(48, 1, '#fff')),
  wingsUp: bird(7),
  wingsDown: bird(-2),
  ripple: combine(40, 10, stroke('M3 6q4-5 8 0t8 0t8 0t8 0', '#fff', 2)),
  glint: combine(20, 20, shape('M10 0Q11 9 20 10Q11 11 10 20Q9 11 0 10Q9 9 10 0Z', '#fff')),
});
