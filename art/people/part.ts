/**
 * How parts of the doll are drawn. What takes a colour in the game is drawn in white, `SHADE` and
 * `LINE`: the colour multiplies them, so that each garment gets a shade and an outline of its own hue.
 */
import { darker } from '../colour';
import { type Drawing, jointed } from '../drawing';
import { ownIds } from '../own-ids';
import { disc, repeat, shape, stroke } from '../shapes';

export const WHITE = '#ffffff';
export const SHADE = '#dcd3de';
export const LINE = '#9c8a94';
export const LINE_WIDTH = 2;
export const GOLD = '#f4c24f';

/** The colours of a surface. */
export interface Paint {
  fill: string;
  shade: string;
  line: string;
}
export const CLOTH: Paint = { fill: WHITE, shade: SHADE, line: LINE };
export const SKIN: Paint = { fill: WHITE, shade: '#f8ddd3', line: '#c98f80' };
/** Darker than white, to leave room for the shine. */
export const HAIR: Paint = { fill: '#d2cdcd', shade: '#aaa2a6', line: '#776c72' };

/**
 * A part, drawn around its joint, y downward. `reach` is how far it goes from there at most.
 */
export const part = (reach: number, ...svg: string[]): Drawing => ({
  ...jointed(reach, ...svg),
  scale: 1.3,
});

/** A part of the face, where eyes look first: it gets more pixels. */
export const facePart = (...svg: string[]): Drawing => ({ ...part(90, ...svg), scale: 1.6 });

/** Markup cut to a shape. */
export const inside = (path: string, ...svg: string[]) =>
  ownIds(
    `<clipPath id="in"><path d="${path}"/></clipPath><g clip-path="url(#in)">${svg.join('')}</g>`,
  );

export const moved = (transform: string, ...svg: string[]) =>
  `<g transform="${transform}">${svg.join('')}</g>`;

/** A shape with its outline and a rim of shade, `depth` units wide; `marks` are painted onto it. */
export function solid(path: string, paint: Paint | string = CLOTH, depth = 5, ...marks: string[]) {
  const { fill, shade, line } =
    typeof paint === 'string'
      ? { fill: paint, shade: darker(paint, 0.16), line: darker(paint, 0.5) }
      : paint;
  const lit = depth ? moved(`translate(${depth} ${-depth * 0.6})`, shape(path, fill)) : '';
  return (
    shape(path, depth ? shade : fill) + inside(path, lit, ...marks) + stroke(path, line, LINE_WIDTH)
  );
}

/** The path of an ellipse. */
export const round = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

/** The path of a rectangle. */
export const slab = (x: number, y: number, w: number, h: number) => `M${x} ${y}h${w}v${h}h${-w}Z`;

/** A seam or a fold in cloth. */
export const seam = (path: string, colour = LINE) => stroke(path, colour, 1.6);

/** A limb hanging from its joint. At an `open` end it has no outline, and so joins without a seam. */
export function limb(
  length: number,
  top: number,
  bottom: number,
  paint: Paint,
  open?: 'top' | 'both',
) {
  // An open end stays inside the outline of the part that it lies on.
  const upper = open ? top - LINE_WIDTH / 2 : top;
  const lower = open === 'both' ? bottom - LINE_WIDTH / 2 : bottom;
  const dome = `M${-upper} 1V0A${upper} ${upper} 0 0 1 ${upper} 0V1`;
  const end = `M${lower} ${length - 1}v1A${lower} ${lower} 0 0 1 ${-lower} ${length}v-1`;
  const sides = `M${top} 0L${bottom} ${length}M${-top} 0L${-bottom} ${length}`;
  return part(
    Math.ceil(length + bottom) + 3,
    shape(dome, paint.fill) + shape(end, paint.fill),
    shape(`M${top} 0L${bottom} ${length}H${-bottom}L${-top} 0Z`, paint.fill),
    shape(`M${-top} 0Q0 ${length / 2} ${-bottom} ${length}Z`, paint.shade),
    stroke(sides + (open ? '' : dome) + (open === 'both' ? '' : end), paint.line, LINE_WIDTH),
  );
}

/** Something on the chest: the hips are at (0, 0), the neck at (2, -100), the sides at ±31. */
export const chest = (...svg: string[]) => part(112, ...svg);

/** Something on the head: the skull is 116 wide and high around (0, 0); the nose is at (18, 24). */
export const head = (...svg: string[]) => part(130, ...svg);

/** A row of buttons from (x, y) downward. */
export const buttons = (x: number, y: number, count: number, gap: number, colour = LINE) =>
  repeat(count, (i) => disc(x, y + i * gap, 2, colour));
