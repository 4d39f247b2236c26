/*
 * Draws the mess that the new tenants find: rubbish, leftovers, a fly and a rat. The heaps are
 * single pictures, layered from back to front. The rat is split into tail, body and head on
 * canvases of equal size, so that its parts can be moved separately and still fit together.
 */
import { darker } from '../../../../../art/colour';
import { combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { disc, oval, shape, stroke } from '../../../../../art/shapes';
import { edged } from '../../../../../art/tones';

const FUR = '#a8795a';
const PINK = '#f4a8b0';

/**
 * Drawn on a grid of 120 by 130 and then fitted to the wanted width, so size is the finished
 * width: 100 shrinks it to about 0.83. The creases take a darker shade of the given colour.
 */
const sack = (x: number, y: number, size: number, colour: string) =>
  place(
    combine(
      120,
      130,
      edged(
        shape(
          'M50 30L38 6 60 16 82 4 70 30Q120 60 112 104Q108 126 60 126T8 104Q2 60 50 30Z',
          colour,
        ),
      ),
      stroke('M48 32H72', '#e8c060', 6),
      stroke('M44 48Q24 70 26 98M78 50q10 14 12 30', darker(colour, 0.3), 4),
    ),
    x,
    y,
    { width: size },
  );

const rubbish = () =>
  combine(
    250,
    180,
    oval(125, 160, 122, 18, '#3a1a1040'),
    sack(70, 6, 124, '#59606e') + sack(136, 58, 100, '#6f8a5c'),
    place(thing('package', { size: 96, turn: -12 }), 14, 62),
    place(thing('rolled-up-newspaper', { size: 70 }), 78, 106),
    place(thing('canned-food', { size: 48, turn: 70 }), 144, 128),
    place(thing('banana', { size: 56, turn: 40 }), 6, 124),
    place(thing('bone', { size: 48 }), 196, 128),
  );

/** What the last tenant left on the table. */
const leftovers = () =>
  combine(
    270,
    120,
    shape(
      'M20 92Q40 72 110 78T250 84Q262 102 200 102l-4 14q-6 6-10-13H80l-3 10q-6 6-9-11Q14 104 20 92Z',
      '#6d5a34d0',
    ),
    place(thing('takeout-box', { size: 76, turn: -14 }), 26, 22),
    place(thing('bowl-with-spoon', { size: 62, tint: '#9aa48a', turn: 10 }), 108, 40),
    place(thing('socks', { size: 62, tint: '#8a8a60', turn: 60 }), 176, 44),
  );

const RAT = { width: 120, height: 76 };
/**
 * Each layer keeps the full canvas, however little it shows. Laid on the same spot, the layers
 * make a whole rat; cropping one would shift it against the others.
 */
const ratLayer = (...parts: string[]) => combine(RAT.width, RAT.height, edged(...parts));

/**
 * In the head, the far ear comes before the skull and the near ear after it, which gives the head
 * its depth.
 */
export default pictures({
  rubbish: rubbish(),
  leftovers: leftovers(),
  fly: thing('fly', { size: 30 }),
  ratTail: ratLayer(stroke('M32 60Q6 62 10 40T6 16', PINK, 5)),
  ratBody: ratLayer(oval(44, 70, 10, 4, PINK), oval(74, 70, 9, 4, PINK), oval(56, 49, 31, 22, FUR)),
  ratHead: ratLayer(
    disc(88, 17, 11, darker(FUR, 0.15)),
    shape('M66 40Q68 20 88 24Q104 28 114 44Q100 58 82 56Q66 54 66 40Z', '#c29570'),
    disc(72, 21, 13, '#c29570') + disc(72, 21, 8, PINK),
    disc(93, 36, 6.5, '#fff') + disc(95, 36, 4, '#2a2028') + disc(113, 43, 4, '#e8707e'),
    shape('M99 52h7v7h-7Z', '#fff'),
  ),
});
