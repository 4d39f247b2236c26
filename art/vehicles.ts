/** Vehicles from the side, heading left. They stand on the drawing's lower edge. */
import { type Colour, darker } from './colour';
import { combine, type Drawing } from './drawing';
import { inked, rod, spot } from './map';
import { round, solid } from './people/part';
import { disc, oval, stroke } from './shapes';

/**
 * Also colours the hubs of the car, and the saddle and handlebars of the bicycle.
 */
const TYRE = '#3a3444';

/**
 * The wheels come last, so that they cover the body's lower edge at y = 94. Centred at 86 with a
 * radius of 27 they reach down to 113, inside the shadow, which ends at 108 + 8 = 116, the
 * drawing's height.
 */
export const sportsCar = (colour: Colour): Drawing =>
  combine(
    300,
    116,
    oval(150, 108, 144, 8, '#0003'),
    rod('M276 44l4-18M262 24h32', darker(colour, 0.3), 6),
    solid('M6 94Q2 66 40 56L92 44Q126 10 176 12Q214 14 246 40L292 46Q300 76 290 94Z', colour, 6),
    inked('M106 46Q132 20 168 21V46ZM178 21Q204 24 224 44L178 46Z', '#a8e4f8'),
    inked('M14 70Q24 60 48 58l-8 14Z', '#fff8c8'),
    inked('M176 62l30-4l-6 20Z', darker(colour, 0.45)),
    ...[72, 238].map(
      (x) => spot(x, 86, 27, TYRE) + spot(x, 86, 15, '#ffd860') + disc(x, 86, 5, TYRE),
    ),
  );

/**
 * The tail comes before the body, which hides its root; the engine and the near wing come after it
 * and lie on top.
 */
export const privateJet = (colour: Colour): Drawing =>
  combine(
    440,
    180,
    inked('M318 62L390 6H424L404 84Z', colour) + inked('M350 82L428 62L436 76L380 100Z', colour),
    solid('M6 104Q22 62 96 56H330Q400 62 420 88Q380 128 300 132H84Q20 130 6 104Z', '#ffffff', 9),
    stroke('M16 108Q200 116 396 100', colour, 9),
    inked('M42 74Q64 62 98 60V82H30Z', '#a8e4f8'),
    ...[130, 166, 202, 238, 274].map((x) => spot(x, 80, 10, '#a8e4f8')),
    solid('M262 92H330Q344 104 330 116H262Q252 104 262 92Z', '#c8d0dc', 5),
    solid('M164 112H244L322 170H282Z', '#dce4ee', 4),
  );

/**
 * The spokes end under the tyre, whose radius is 35: the straight ones are 34 long, and the
 * slanting ones go 24 both ways, which is also about 34.
 */
export const bicycle = (colour: Colour): Drawing =>
  combine(
    200,
    130,
    oval(100, 124, 94, 6, '#0003'),
    ...[42, 158].map(
      (x) =>
        stroke(
          `M${x - 34} 88h68M${x} 54v68M${x - 24} 64l48 48M${x + 24} 64l-48 48`,
          '#9a94a4',
          1.5,
        ) + stroke(round(x, 88, 35), TYRE, 7),
    ),
    rod('M42 88L62 14M56 38H128L158 88H108L56 38M108 88L132 26', colour, 5),
    rod('M62 14q6-10 24-6M120 24h28', TYRE, 7),
    spot(108, 88, 9, '#b8b4c0'),
  );
