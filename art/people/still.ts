/** People as still drawings, for the pictures of a scene: heads for strips, portraits, photos. */
import type { PartSink } from '../../src/engine/rig';
import { Doll } from '../../src/people/doll/doll';
import { paint, paintHead, paintMiddle } from '../../src/people/doll/painter';
import type { Look } from '../../src/people/look';
import type { Movement } from '../../src/people/movement';
import { underLight } from '../colour';
import { combine, type Drawing, drawingOf } from '../drawing';

/** The markup of the parts that `draw` hands out; the origin is their node, y grows downward. */
export function markup(draw: (put: PartSink) => void): string {
  let svg = '';
  draw((picture, tint, { a, b, c, d, tx, ty }, alpha) => {
    const drawing = drawingOf(picture);
    const matrix = [a, -b, -c, d, tx, -ty].map((n) => +n.toFixed(3)).join(' ');
    const middle = `translate(${-drawing.width / 2} ${-drawing.height / 2})`;
    // A tint is a light that falls on the part: the renderer multiplies colours in the same way.
    const part = underLight(`#${tint.toString(16).padStart(6, '0')}`, drawing.svg);
    svg += `<g transform="matrix(${matrix}) ${middle}" opacity="${alpha}">${part}</g>`;
  });
  return svg;
}

/** A moment of a movement, in the stance of another if it has none of its own. */
export interface Still {
  play?: Movement;
  time?: number;
  stance?: Movement;
}

function momentOf(look: Look, { play, time = 0, stance }: Still = {}) {
  const doll = new Doll(look);
  doll.stance = play?.stance ?? stance?.stance ?? {};
  // At 0 seconds the eyes are open.
  return { ...doll.at(play, time), seconds: 0 };
}

/** The markup of somebody with the feet at the origin. */
export const posed = (look: Look, still?: Still, shadow = true) =>
  markup((put) => paint(momentOf(look, still), put, shadow));

/** Cuts a picture out of a posed figure. Its middle is above the node, its lower edge at `bottom`. */
const view = (svg: string, width: number, height: number, bottom: number): Drawing =>
  combine(width, height, `<g transform="translate(${width / 2} ${height + bottom})">`, svg, '</g>');

/** Somebody from head to foot. The feet are 14 units above the edge. */
export const body = (look: Look, still?: Still): Drawing =>
  view(posed(look, still, false), 300, 400, -14);

/** Cuts out the head, whatever the person's height; the edge lies `below` units under its middle. */
function aroundHead(
  look: Look,
  svg: string,
  width: number,
  height: number,
  below: number,
): Drawing {
  const { bones, place } = momentOf(look);
  const { tx, ty } = bones.middle.head;
  return view(
    `<g transform="translate(${-tx * place.a} 0)">${svg}</g>`,
    width,
    height,
    ty * place.d - below,
  );
}

/** Head and shoulders. */
export const portrait = (look: Look): Drawing => aroundHead(look, posed(look), 200, 216, 102);

/** The head alone, for instance to be dragged. Long hair ends below the chin. */
export function face(look: Look): Drawing {
  const moment = momentOf(look);
  const svg = markup((put) => {
    paintMiddle(moment, put, 'mane');
    paintMiddle(moment, put, 'nape');
    paintHead(moment, put);
  });
  return aroundHead(look, svg, 176, 172, 72);
}
