/*
 * Builds room furniture as SVG text: the functions that return a Drawing work out positions in
 * their own coordinates, then hand their layers to `combine` with a width and a height. Layers are
 * painted in the order given, so shadows and backs come first, and what hides a seam or a loose
 * end comes late. Several symmetric pieces draw their left half and leave the right to `mirrored`.
 * The window and the painting use `place` to set another drawing inside their frame.
 */
import { type Colour, darker, lighter } from './colour';
import { combine, type Drawing, place } from './drawing';
import { box, disc, faint, mirrored, oval, shape, stroke } from './shapes';
import { type View, view } from './views';

/** Furniture and what else stands in rooms: `place` it on a backdrop, or use it as a picture. */

const GOLD = '#e2ae48';
const GOLD_LIGHT = '#f9de90';
/**
 * Often laid under GOLD as a wider or longer shape, so that a dark rim shows at the edge.
 */
const GOLD_SHADE = '#ab7425';

/** A window with panes. An arched one ends in a half circle. */
export function casement(
  width: number,
  height: number,
  { look = 'day' as View, frame = '#fbf1dc' as Colour, arched = false } = {},
): Drawing {
  const shade = darker(frame, 0.25);
  // The straight sides of an arch end at width / 2 whatever the inset, so frame and glass keep one
  // centre: for width 100 the radii are 50 and 38, and both arcs start at y = 50. Without an arch
  // the radius is 0, and SVG draws such an arc as a straight line.
  const outline = (inset: number) => {
    const r = arched ? width / 2 - inset : 0;
    const [left, right] = [inset, width - inset];
    return `M${left} ${height - inset}V${inset + r}a${r} ${r} 0 0 1 ${right - left} 0V${height - inset}Z`;
  };
  // The upper crossbar sits where the arch begins, or 30% down; the lower one is halfway from
  // there to the bottom. An unarched window 200 high has them at 60 and 130.
  const top = arched ? width / 2 : height * 0.3;
  const bars = `M${width / 2} 8V${height}M8 ${top}H${width - 8}M8 ${(height + top) / 2}H${width - 8}`;
  // Ids count for the whole SVG document. Windows with equal ids also have equal glass outlines,
  // so it doesn't matter whose clip path is found; a new option that alters the outline has to go
  // into the id too.
  const id = `glass-${width}-${height}-${arched}`;
  // The group opened here as text is closed by the last layer, and what lies between is cut to the
  // glass. The view gets the window's height as its width and is centred, so it spans the glass of
  // a window that is no wider than tall.
  return combine(
    width,
    height,
    shape(outline(0), frame),
    `<clipPath id="${id}">${shape(outline(12), '')}</clipPath><g clip-path="url(#${id})">`,
    place(view(look), (width - height) / 2, 0, { width: height }),
    faint(0.25, shape(`M0 ${height}L${width} 0h${width / 4}L${width / 3} ${height}Z`, '#fff')),
    stroke(bars, shade, 12),
    stroke(bars, frame, 8),
    stroke(outline(12), shade, 5),
    '</g>',
  );
}

/** Two curtains with golden bands under a valance; what they frame is drawn before them. */
export function curtains(width: number, height: number, colour: Colour): Drawing {
  const fold = darker(colour, 0.2);
  const light = lighter(colour, 0.12);
  const w = width * 0.27;
  const waist = height * 0.62;
  // Only the left curtain. Width 400 makes w 108: the inner edge runs from 135 at the top in to 45
  // at the waist and out to 93 at the hem. The bands come last, over the waist where the upper and
  // lower folds meet.
  const side = [
    shape(
      `M8 20H${w * 1.25}C${w * 1.2} ${waist * 0.6} ${w * 0.8} ${waist * 0.9} ${w * 0.42} ${waist}C${w * 0.8} ${waist * 1.15} ${w * 0.84} ${height * 0.9} ${w * 0.86} ${height}H0C6 ${height * 0.8} 10 ${waist} 8 20Z`,
      colour,
    ),
    ...[0.4, 0.82].map((at) =>
      shape(
        `M${w * at} 20h${w * 0.14}C${w * (at + 0.1)} ${waist * 0.6} ${w * (at * 0.5 + 0.2)} ${waist * 0.9} ${w * (at * 0.3 + 0.12)} ${waist}C${w * (at * 0.4 + 0.1)} ${waist * 0.8} ${w * at} ${waist * 0.5} ${w * at} 20Z`,
        fold,
      ),
    ),
    ...[0.26, 0.64].map((at) =>
      shape(
        `M${w * (at * 0.4 + 0.1)} ${waist}Q${w * at} ${waist * 1.2} ${w * at} ${height}h${w * 0.1}Q${w * (at + 0.1)} ${waist * 1.2} ${w * (at * 0.4 + 0.14)} ${waist}Z`,
        fold,
      ),
    ),
    shape(`M14 20h${w * 0.1}Q${w * 0.18} ${waist * 0.6} 16 ${waist}Z`, light),
    stroke(`M7 ${waist - 4}Q${w * 0.25} ${waist + 12} ${w * 0.45} ${waist - 3}`, GOLD_SHADE, 13),
    stroke(`M7 ${waist - 6}Q${w * 0.25} ${waist + 10} ${w * 0.45} ${waist - 5}`, GOLD, 9),
  ].join('');
  // Three swags hang over the rod.
  const swag = width / 3;
  const swags = [0, 1, 2].map((i) => {
    const x = i * swag;
    const arc = (depth: number) => `M${x} 14Q${x + swag / 2} ${depth * 2} ${x + swag} 14`;
    return [
      shape(`${arc(62)}Z`, colour),
      stroke(arc(24), fold, 4),
      stroke(arc(40), fold, 4),
      stroke(arc(62), GOLD_SHADE, 8),
      stroke(arc(61), GOLD, 5),
    ].join('');
  });
  return combine(
    width,
    height,
    mirrored(width / 2, side),
    ...swags,
    box(0, 0, width, 20, 10, GOLD_SHADE),
    box(0, 0, width, 16, 8, GOLD),
    box(10, 3, width - 20, 4, 2, GOLD_LIGHT),
  );
}

/** Light around a lamp, in flat rings: a gradient would need many colours. */
export const halo = (x: number, y: number, radius: number, opacity = 0.16) =>
  [1, 0.72, 0.45].map((r) => faint(opacity, disc(x, y, radius * r, '#ffe08a'))).join('');

/** A crystal chandelier on a chain of the given length. */
export function chandelier(chain: number, lit = false): Drawing {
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
  // Left arms only, as candle x, candle y and sag. Mirrored about x = 130 they make four, and the
  // candle above the hub is the fifth.
  const arms: [number, number, number][] = [
    [24, chain + 50, 130],
    [74, chain + 66, 120],
  ];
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

/** An oil painting of a lake in the mountains. */
export function painting(width: number, height: number): Drawing {
  const [w, h] = [width - 44, height - 44];
  const scene = combine(
    200,
    140,
    box(0, 0, 200, 140, 0, '#f6e3bd'),
    disc(146, 40, 15, '#e8805a'),
    shape('M0 92L42 38L70 72L104 24L150 84L176 62L200 88V110H0Z', '#8fb0a8'),
    shape('M0 100Q40 72 84 94T200 90V118H0Z', '#5f8b82'),
    shape('M0 108H200V140H0Z', '#bcd6cf'),
    stroke('M30 122H78M110 130H170', '#e9f3ea', 3),
    shape('M18 112q4 -34 10 -44q10 14 10 44Z', '#3f6b5c'),
  );
  return combine(
    width,
    height,
    box(0, 0, width, height, 5, GOLD_SHADE),
    box(0, 0, width, height - 5, 5, GOLD),
    box(6, 6, width - 12, height - 17, 3, GOLD_LIGHT),
    box(9, 9, width - 18, height - 22, 2, GOLD),
    box(17, 17, width - 34, height - 34, 0, GOLD_SHADE),
    place(scene, 22, 22, { width: w, height: h }),
  );
}

/** A sofa with round arms and golden feet. */
export function sofa(width: number, colour: Colour): Drawing {
  const dark = darker(colour, 0.22);
  const deep = darker(colour, 0.4);
  const light = lighter(colour, 0.16);
  const w = width;
  // Each seat cushion starts 42 from its side and stops 1 short of the middle, which leaves a gap
  // of 2. At width 300 they run from 42 to 149 and from 151 to 258.
  const seat = (w - 84) / 2;
  const buttons = Array.from({ length: 5 }, (_, i) =>
    disc(w / 2 + (i - 2) * (w / 7), 44, 3.5, deep),
  );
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

/** A wood fire; its lower edge is the ground. */
export function fire(): Drawing {
  const flame = (x: number, h: number, colour: Colour) =>
    shape(
      `M${x - h * 0.36} 92Q${x - h * 0.5} ${92 - h * 0.5} ${x - h * 0.06} ${92 - h}` +
        `Q${x} ${92 - h * 0.62} ${x + h * 0.2} ${92 - h * 0.74}Q${x + h * 0.56} ${92 - h * 0.3} ${x + h * 0.34} 92Z`,
      colour,
    );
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
  // The dark opening is 128 wide inside, which leaves room for the 120 of the `fire` drawing. The
  // hearth comes last and covers the lower ends of both arches from y = 222.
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
