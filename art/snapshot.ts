import { Mask, type Matrix, type Node, type Picture, Skeleton, Sprite } from '../src/engine';
import { underLight } from './colour';
import { combine, type Drawing, drawingOf, place } from './drawing';

/** Nodes count y upward, drawings downward. */
const moved = ({ a, b, c, d, tx, ty }: Matrix, opacity: number, svg: string) =>
  `<g transform="matrix(${[a, -b, -c, d, tx, -ty].map((n) => +n.toFixed(3)).join(' ')})" opacity="${opacity}">${svg}</g>`;

/** A tint is a light that falls on the picture: the renderer multiplies colours in the same way. */
function tinted(picture: Picture, tint: number): Drawing {
  const drawing = drawingOf(picture);
  return { ...drawing, svg: underLight(`#${tint.toString(16).padStart(6, '0')}`, drawing.svg) };
}

/** The pictures and figures of a node as they lie now, as markup about its parent's origin. */
export function markupOf(node: Node): string {
  if (!node.active) return '';
  const { x, y, width, height } = node.localBox();
  let svg = '';
  const picture = node.get(Sprite)?.picture;
  if (picture) svg += place(tinted(picture, node.tint), x, -y - height, { width, height });
  const figure = node.get(Skeleton);
  figure?.rig.pose(
    figure.clip,
    figure.time,
    figure.skin,
    (part, tint, matrix, alpha) => {
      const centred = place(tinted(part, tint), -part.width / 2, -part.height / 2);
      svg += moved(matrix, alpha, centred);
    },
    figure.overlay,
  );
  svg += [...node.children]
    .sort((one, other) => one.order - other.order)
    .map(markupOf)
    .join('');
  if (node.get(Mask)) {
    const area = `${x} ${-y - height} ${width} ${height}`;
    svg = `<svg x="${x}" y="${-y - height}" width="${width}" height="${height}" viewBox="${area}">${svg}</svg>`;
  }
  return moved(node.localMatrix(), node.opacity / 255, svg);
}

/** A prop or a piece of furniture that never moves, as a drawing to `place` on a backdrop. */
export function snapshot(node: Node): Drawing {
  const { x, y, width, height } = node.worldBox();
  return combine(
    width,
    height,
    `<g transform="translate(${-x} ${y + height})">`,
    markupOf(node),
    '</g>',
  );
}
