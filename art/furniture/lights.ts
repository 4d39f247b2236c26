/*
 * Draws lamps and fires as SVG text in flat colours, from back to front. The lit flag of the
 * chandelier and the floor lamp puts a halo behind the light and switches to warmer fills; without
 * it the same shapes stay in place. The fire and the fireplace are separate drawings, so a scene
 * can set one inside the other.
 */
import { type Colour, darker, LAMPLIGHT, lighter } from '../colour';
import { combine, type Drawing } from '../drawing';
import { box, disc, faint, mirrored, oval, shape, stroke } from '../shapes';
import { GOLD, GOLD_LIGHT, GOLD_SHADE } from './gold';

/** Light around a lamp, in flat rings: a gradient would need many colours. */
export const halo = (x: number, y: number, radius: number, opacity = 0.16) =>
  [1, 0.72, 0.45].map((r) => faint(opacity, disc(x, y, radius * r, LAMPLIGHT))).join('');

/** A crystal chandelier on a chain of the given length. */
export function chandelier(chain: number, lit = false): Drawing {
  // y is the middle of the candle: the flame is centred 20 above it, the holder begins 10 below,
  // and the crystal hangs down to 35 below.
  const candle = (x: number, y: number) =>
    [
      lit ? halo(x, y - 20, 24) : '',
      box(x - 5, y - 12, 10, 24, 2, '#fff8e8'),
      oval(x, y - 20, 5, 9, lit ? '#ffe27a' : '#ffefc0'),
      box(x - 11, y + 10, 22, 7, 3, GOLD),
      oval(x, y + 27, 4.5, 8, '#d8eefa'),
    ].join('');
  const arm = (x: number, y: number, sag: number) =>
    `M130 ${chain + 78}Q${(130 + x) / 2} ${chain + sag} ${x} ${y}`;
  const arms: [number, number, number][] = [
    [24, chain + 50, 130],
    [74, chain + 66, 120],
  ];
  // The chain ends at chain + 30, hidden by the cap that reaches from chain + 20 to chain + 34.
  // The lowest bead ends at chain + 144, inside the height.
  return combine(
    260,
    chain + 150,
    stroke(`M130 0V${chain + 30}`, GOLD_SHADE, 5),
    mirrored(
      130,
      [
        ...arms.map(
          ([x, y, sag]) =>
            stroke(arm(x, y + 14, sag), GOLD_SHADE, 8) + stroke(arm(x, y + 12, sag), GOLD, 5),
        ),
        ...arms.map(([x, y]) => candle(x, y)),
      ].join(''),
    ),
    candle(130, chain + 56),
    shape(`M118 ${chain + 20}h24l8 14h-40Z`, GOLD),
    shape(`M112 ${chain + 74}h36q6 26 -18 34q-24 -8 -18 -34Z`, GOLD),
    shape(`M118 ${chain + 76}q-2 18 8 26q-4 -14 0 -26Z`, GOLD_LIGHT),
    ...[-16, 0, 16].map((x) => oval(130 + x, chain + 118 - Math.abs(x) / 3, 4.5, 9, '#cfe9f8')),
    disc(130, chain + 138, 6, '#e8f7ff'),
  );
}

/** A wood fire; its lower edge is the ground. */
export function fire(): Drawing {
  // x is near the middle of the base at y = 92, and h is the height of the taller tip; the second
  // tip, to its right, reaches 0.74 h. A flame of 84 therefore tops out at y = 8.
  const flame = (x: number, h: number, colour: Colour) =>
    shape(
      `M${x - h * 0.36} 92Q${x - h * 0.5} ${92 - h * 0.5} ${x - h * 0.06} ${92 - h}` +
        `Q${x} ${92 - h * 0.62} ${x + h * 0.2} ${92 - h * 0.74}Q${x + h * 0.56} ${92 - h * 0.3} ${x + h * 0.34} 92Z`,
      colour,
    );
  // Orange flames first, the paler core over them, and the logs last, across the flat lower edges.
  return combine(
    120,
    100,
    flame(60, 84, '#f5802b') + flame(40, 50, '#f5802b'),
    flame(62, 54, '#ffc84a') + flame(63, 28, '#fff0b0'),
    stroke('M22 90L96 95M26 96L100 88', '#7a4a2e', 11),
  );
}

/** A marble fireplace; the `fire` in it is a drawing of its own. */
export function fireplace(): Drawing {
  const marble = '#f6ecdc';
  const shade = '#d9c6a8';
  // One column is drawn at the left, from x = 24 to 54, and its mirror image about x = 140 stands
  // from 226 to 256.
  return combine(
    280,
    236,
    box(0, 0, 280, 16, 4, marble),
    box(0, 14, 280, 8, 2, shade),
    box(14, 22, 252, 206, 0, marble),
    box(14, 22, 252, 6, 0, '#c9b392'),
    mirrored(
      140,
      box(24, 40, 30, 180, 3, shade) +
        box(26, 40, 26, 178, 3, '#fdf6e9') +
        box(34, 52, 4, 156, 2, shade) +
        box(42, 52, 4, 156, 2, shade),
    ),
    box(64, 34, 152, 26, 4, shade),
    box(66, 34, 148, 23, 4, '#fdf6e9'),
    oval(140, 46, 22, 7, GOLD),
    shape('M66 228V104Q66 72 140 72T214 104V228Z', '#54362a'),
    shape('M76 228V108Q76 82 140 82T204 108V228Z', '#33201b'),
    box(4, 222, 272, 14, 3, shade),
    box(4, 222, 272, 9, 3, marble),
  );
}

/** A floor lamp, 380 units high. */
export const floorLamp = (shade: Colour, lit = false): Drawing =>
  combine(
    130,
    380,
    lit ? halo(65, 60, 62) : '',
    stroke('M65 100V362', GOLD_SHADE, 8),
    stroke('M63 100V360', GOLD, 3),
    oval(65, 368, 34, 9, GOLD_SHADE),
    oval(65, 364, 34, 8, GOLD),
    shape('M38 16H92L120 112H10Z', lit ? LAMPLIGHT : shade),
    shape('M38 16H52L34 112H10Z', lit ? '#fff3cc' : lighter(shade, 0.3)),
    shape('M11 106H119L120 114H10Z', darker(shade, 0.25)),
  );
