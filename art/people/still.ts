import type { Rig } from '../../src/engine/rig';
import { person } from '../../src/people/figure';
import type { Look } from '../../src/people/look';
import { type Colour, recolour, underLight } from '../colour';
import { combine, type Drawing, drawingOf } from '../drawing';

/**
 * The markup of a posed figure; the origin is its node, y grows downward. `wanted` leaves parts
 * out.
 */
export function posed(
  rig: Rig,
  clip = '',
  time = 0,
  skin = '',
  wanted = (_part: string) => true,
): string {
  let svg = '';
  rig.pose(rig.clip(clip), time, skin, (picture, tint, a, b, c, d, x, y, alpha) => {
    if (!wanted(picture.name)) return;
    const drawing = drawingOf(picture);
    const matrix = [a, -b, -c, d, x, -y].map((n) => +n.toFixed(3)).join(' ');
    const middle = `translate(${-drawing.width / 2} ${-drawing.height / 2})`;
    // A tint is a light that falls on the part: the renderer multiplies colours in the same way.
    const part = underLight(`#${tint.toString(16).padStart(6, '0')}`, drawing.svg);
    svg += `<g transform="matrix(${matrix}) ${middle}" opacity="${alpha}">${part}</g>`;
  });
  return svg;
}

/** Cuts a picture out of a posed figure. Its middle is above the node, its lower edge at `bottom`. */
const view = (svg: string, width: number, height: number, bottom: number): Drawing =>
  combine(width, height, `<g transform="translate(${width / 2} ${height + bottom})">`, svg, '</g>');

/** Somebody from head to foot, in one moment of a movement. The feet are 14 units above the edge. */
export const body = (look: Look, clip = 'stand', time = 0): Drawing =>
  view(
    posed(person(look), clip, time, '', (part) => !part.endsWith('shadow')),
    300,
    390,
    -14,
  );

/** The same as a dark shape. */
export function silhouette(look: Look, clip?: string, colour: Colour = '#2a2320'): Drawing {
  const drawing = body(look, clip);
  return { ...drawing, svg: recolour(drawing.svg, () => colour) };
}

/** Head and shoulders. */
export const portrait = (look: Look): Drawing => view(posed(person(look)), 200, 216, 152);

/** The head alone, for instance to be dragged. Long hair ends at the chin. */
export function face(look: Look): Drawing {
  const ofHead = (part: string) => /head|face\/|hair\/(?!long)/.test(part);
  return view(posed(person(look), '', 0, '', ofHead), 176, 172, 198);
}
