/** Surfaces laid from many pieces, each a little lighter or darker than its neighbours. */
import { type Colour, darker, lighter } from './colour';
import { scatter } from './map';
import { inside, slab } from './people/part';
import { box, repeat, shape, stroke } from './shapes';

type Rectangle = readonly [x: number, y: number, width: number, height: number];

const varied = (colour: Colour, i: number) =>
  [colour, colour, lighter(colour, 0.09), darker(colour, 0.05)][Math.floor(scatter(i, 3) * 4)] ??
  colour;

/** A wall of square tiles or, with a `length`, of bricks whose rows are offset. */
export function courses(area: Rectangle, colour: Colour, side: number, length = side): string {
  const [x, y, width, height] = area;
  const isBrick = length !== side;
  const columns = Math.ceil(width / length) + 1;
  const pieces = repeat(columns * Math.ceil(height / side), (i) => {
    const row = Math.floor(i / columns);
    const left = x + ((i % columns) - (isBrick ? (row % 2) / 2 : 0)) * length;
    return box(left + 1, y + row * side + 1, length - 2, side - 2, 0, varied(colour, i));
  });
  const joints = isBrick ? darker(colour, 0.2) : lighter(colour, 0.5);
  return box(...area, 0, joints) + inside(slab(...area), pieces);
}

/** A backdrop's floor of slabs, from `top` to the lower edge; they grow toward the viewer. */
export function slabFloor(top: number, colour: Colour, width = 130): string {
  const edge = (row: number) => Math.round(top + row * 34 + row * row * 4);
  const corner = (column: number, row: number) =>
    `${Math.round(500 + column * width * (0.7 + (edge(row) - top) / 800))} ${edge(row)}`;
  const columns = 2 * Math.ceil(720 / width);
  return repeat(10 * columns, (i) => {
    const [column, row] = [(i % columns) - columns / 2, Math.floor(i / columns)];
    const path = `M${corner(column, row)}L${corner(column + 1, row)}L${corner(column + 1, row + 1)}L${corner(column, row + 1)}Z`;
    return shape(path, varied(colour, i)) + stroke(path, darker(colour, 0.16), 2);
  });
}

/** Rows of curved roof tiles, cut to the outline of a roof that lies between two heights. */
export function pantiles(path: string, top: number, bottom: number, colour: Colour): string {
  const rows = repeat(
    Math.ceil((bottom - top) / 30),
    (row) => `M${(row % 2) * -20} ${top + row * 30 + 14}${'q20 26 40 0'.repeat(26)}`,
  );
  return (
    shape(path, colour) +
    inside(path, stroke(rows, darker(colour, 0.25), 3)) +
    stroke(path, darker(colour, 0.5), 3)
  );
}
