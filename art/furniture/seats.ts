/*
 * Draws a sofa and a bed as SVG text from a width and a few colours; their heights are fixed at
 * 164 and 200. Darker and lighter shades of the given colours model the depth, and the layers
 * begin with the shadow on the floor.
 */
import { type Colour, darker, lighter } from '../colour';
import { combine, type Drawing } from '../drawing';
import { box, disc, mirrored, oval, shape } from '../shapes';
import { GOLD_SHADE } from './gold';

/** A sofa with round arms and golden feet. */
export function sofa(width: number, colour: Colour): Drawing {
  const dark = darker(colour, 0.22);
  const deep = darker(colour, 0.4);
  const light = lighter(colour, 0.16);
  const w = width;
  const seat = (w - 84) / 2;
  // The buttons are a seventh of the width apart, the third in the middle: at width 280 they sit
  // at 60, 100, 140, 180 and 220.
  const buttons = Array.from({ length: 5 }, (_, i) =>
    disc(w / 2 + (i - 2) * (w / 7), 44, 3.5, deep),
  );
  // The arms come last and cover the outer ends of back and cushions, and the upper part of the
  // feet, which show only below y = 146.
  return combine(
    w,
    164,
    oval(w / 2, 155, w / 2, 9, '#3a1a1030'),
    mirrored(w / 2, box(26, 138, 12, 20, 4, GOLD_SHADE)),
    shape(
      `M30 120V40Q30 14 ${w * 0.2} 14Q${w * 0.35} 14 ${w / 2} 2Q${w * 0.65} 14 ${w * 0.8} 14Q${w - 30} 14 ${w - 30} 40V120Z`,
      dark,
    ),
    shape(
      `M38 120V44Q38 22 ${w * 0.2} 22Q${w * 0.36} 22 ${w / 2} 11Q${w * 0.64} 22 ${w * 0.8} 22Q${w - 38} 22 ${w - 38} 44V120Z`,
      colour,
    ),
    ...buttons,
    box(38, 84, w - 76, 56, 6, deep),
    mirrored(w / 2, box(42, 76, seat - 1, 34, 11, light) + box(42, 82, seat - 1, 30, 10, colour)),
    box(30, 112, w - 60, 32, 8, dark),
    mirrored(
      w / 2,
      [
        box(0, 58, 46, 88, 20, dark),
        box(3, 58, 40, 82, 19, colour),
        disc(23, 79, 15, light),
        disc(23, 79, 10, colour),
      ].join(''),
    ),
  );
}

/** A bed seen from its side, the pillow at the left. */
export function bed(width: number, blanket: Colour, wood: Colour = '#9a6238'): Drawing {
  const w = width;
  const fold = darker(blanket, 0.14);
  // The head end keeps its size at any width, and only the part toward the foot stretches. The
  // blanket is drawn after the pillow to overlap it, and hangs over the rail down to y = 146.
  return combine(
    w,
    200,
    oval(w / 2, 192, w / 2, 8, '#3a1a1030'),
    box(0, 6, 24, 186, 9, darker(wood, 0.2)),
    box(0, 6, 18, 182, 9, wood),
    box(w - 22, 66, 22, 126, 9, darker(wood, 0.2)),
    box(w - 22, 66, 16, 122, 9, wood),
    box(16, 130, w - 34, 36, 4, darker(wood, 0.2)),
    box(16, 130, w - 34, 28, 4, wood),
    box(18, 92, w - 40, 42, 12, '#fbf4e6'),
    box(18, 118, w - 40, 16, 6, '#e5d9c3'),
    box(28, 62, 104, 42, 20, '#e5d9c3'),
    box(28, 60, 104, 38, 19, '#fffaf0'),
    shape(`M128 76Q${w * 0.6} 62 ${w - 22} 84V146H140Q112 110 128 76Z`, blanket),
    shape(`M128 76Q112 110 140 146H166Q140 110 154 73Z`, lighter(blanket, 0.45)),
    shape(
      `M${w * 0.6} 146q16 -34 8 -66q22 30 10 66ZM${w * 0.8} 146q14 -30 6 -62q20 30 8 62Z`,
      fold,
    ),
  );
}
