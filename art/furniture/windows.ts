/*
 * Draws a window and two kinds of curtains to hang around one. The open and the shut curtains each
 * build only their left half and pass it to `underValance`, which mirrors it and adds swags and
 * rod, so a change there shows on both.
 */
import { type Colour, darker, lighter } from '../colour';
import { combine, type Drawing, place } from '../drawing';
import { box, faint, mirrored, repeat, shape, stroke } from '../shapes';
import { type View, view } from '../views';
import { GOLD, GOLD_LIGHT, GOLD_SHADE } from './gold';

/** A window with panes. An arched one ends in a half circle. */
export function casement(
  width: number,
  height: number,
  { look = 'day' as View, frame = '#fbf1dc' as Colour, arched = false } = {},
): Drawing {
  const shade = darker(frame, 0.25);
  // The radius shrinks as the inset grows while inset + r stays width / 2, which keeps the arches
  // of frame and glass on one centre. A radius of 0 turns the arc into a straight top edge.
  const outline = (inset: number) => {
    const r = arched ? width / 2 - inset : 0;
    const [left, right] = [inset, width - inset];
    return `M${left} ${height - inset}V${inset + r}a${r} ${r} 0 0 1 ${right - left} 0V${height - inset}Z`;
  };
  const top = arched ? width / 2 : height * 0.3;
  const bars = `M${width / 2} 8V${height}M8 ${top}H${width - 8}M8 ${(height + top) / 2}H${width - 8}`;
  // Must hold all that shapes the clip path, since ids are shared by the whole SVG document; look
  // and frame don't alter the outline and can stay out.
  const id = `glass-${width}-${height}-${arched}`;
  // The bars are stroked twice, 12 wide and then 8, which leaves a dark edge of 2 on both sides.
  // The last stroke runs along the clip edge, so only its inner half, 2.5 wide, shows.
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
  return underValance(width, height, colour, side);
}

/** The same two, drawn together. */
export function shutCurtains(width: number, height: number, colour: Colour): Drawing {
  // The fifth fold falls on width / 2, the seam where the two halves meet: at width 300 the folds
  // are at 30, 60, 90, 120 and 150.
  const folds = repeat(5, (i) => `M${((i + 1) * width) / 10} 20V${height - 4}`);
  const side =
    shape(`M8 20H${width / 2}V${height}H8Z`, colour) + stroke(folds, darker(colour, 0.2), 7);
  return underValance(width, height, colour, side);
}

/** Hangs the left curtain, and its mirror image, on a golden rod behind three swags. */
function underValance(width: number, height: number, colour: Colour, side: string): Drawing {
  const fold = darker(colour, 0.2);
  const swag = width / 3;
  // A quadratic curve with level ends gets only halfway to its control point, so an arc hangs down
  // to 7 + depth: the hem's 62 ends at y = 69, the folds' 24 and 40 at 31 and 47.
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
  // The swags hide the tops of the curtains, and the rod in turn hides the ends of the swags at y
  // = 14.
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
