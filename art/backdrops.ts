import { type Colour, darker, lighter, underLight } from './colour';
import { combine, type Drawing } from './drawing';
import { box, faint, oval, repeat, shape } from './shapes';

/**
 * Backdrops are 1000 units wide, for tablets; phones show the middle 600 to 750. They are drawn
 * with few, flat colours and one pixel per unit: 20 to 45 KB each.
 */
const WIDTH = 1000;
const HEIGHT = 1334;

export const backdrop = (...parts: string[]): Drawing => combine(WIDTH, HEIGHT, ...parts);

/** Straight lines as one path. */
const lines = (path: string, colour: Colour, width: number) =>
  `<path d="${path}" stroke="${colour}" stroke-width="${width}"/>`;

/** Patterns of a wall from the ceiling down to `end`. */
const WALLS = {
  plain: () => '',
  stripes: (colour: Colour, end: number) =>
    repeat(10, (i) => box(i * 100 + 25, 0, 50, end, 0, darker(colour, 0.05))),
  planks: (colour: Colour, end: number) =>
    lines(
      repeat(16, (i) => `M${i * 64 + 20} 0V${end}`),
      darker(colour, 0.1),
      3,
    ),
  damask: (colour: Colour, end: number) => {
    // A lily between two leaves.
    const ornament =
      'c10 12 14 22 6 36q-2 5 -2 10c10 -10 24 -6 22 8c-1 9 -12 10 -16 4c0 8 -4 14 -10 20' +
      'c-6 -6 -10 -12 -10 -20c-4 6 -15 5 -16 -4c-2 -14 12 -18 22 -8q0 -5 -2 -10c-8 -14 -4 -24 6 -36Z';
    const row = (y: number) =>
      repeat(10, (i) => `M${i * 112 + (y % 2) * 56} ${y * 80 - 20}${ornament}`);
    return shape(repeat(Math.ceil(end / 80), row), darker(colour, 0.055));
  },
  bricks: (colour: Colour, end: number) => {
    const row = (y: number) =>
      `M0 ${y * 36}H${WIDTH}${repeat(12, (i) => `M${i * 92 + (y % 2) * 46} ${y * 36}v36`)}`;
    return lines(repeat(Math.ceil(end / 36), row), darker(colour, 0.14), 4);
  },
  tiles: (colour: Colour, end: number) =>
    lines(
      repeat(Math.ceil(end / 60), (i) => `M0 ${end - i * 60}H${WIDTH}`) +
        repeat(17, (i) => `M${i * 60 + 20} 0V${end}`),
      darker(colour, 0.1),
      3,
    ),
};

/** Depth lines of a floor: the row's edges come closer toward the wall. */
const depths = (start: number, rows: number) =>
  Array.from({ length: rows + 1 }, (_, i) => start + (HEIGHT - start) * (i / rows) ** 1.6);
/** Lines on the floor run together in a point behind the wall. */
const toward = (x: number, y: number, start: number) =>
  WIDTH / 2 + (x - WIDTH / 2) * ((y - start + 420) / (HEIGHT - start + 420));

/** Patterns of a floor from `start`, where the wall ends, to the lower edge. */
const FLOORS = {
  plain: () => '',
  planks: (colour: Colour, start: number) => {
    const ys = depths(start, 7);
    const joints = ys.slice(1).map((y, i) => {
      const above = ys[i] as number;
      return repeat(3, (n) => `M${((i * 7 + n * 5) % 15) * 70 + 20} ${above}V${y}`);
    });
    const shade = darker(colour, 0.2);
    return (
      ys
        .slice(1, -1)
        .map((y, i) =>
          i % 2 ? '' : box(0, y, WIDTH, (ys[i + 2] as number) - y, 0, darker(colour, 0.06)),
        )
        .join('') +
      lines(ys.map((y) => `M0 ${y}H${WIDTH}`).join(''), shade, 3) +
      lines(joints.join(''), shade, 2.5)
    );
  },
  checks: (colour: Colour, start: number) => {
    const ys = depths(start, 9);
    const corner = (column: number, y: number) =>
      `${toward(column * 170 + WIDTH / 2, y, start).toFixed(1)} ${y.toFixed(1)}`;
    const rows = ys.slice(1).map((bottom, row) => {
      const top = ys[row] as number;
      // Every second tile, from one row to the next the others.
      return repeat(6, (i) => {
        const [left, right] = [i * 2 - 5 - (row % 2), i * 2 - 4 - (row % 2)];
        return `M${corner(left, top)}L${corner(right, top)}L${corner(right, bottom)}L${corner(left, bottom)}Z`;
      });
    });
    return shape(rows.join(''), darker(colour, 0.12));
  },
};

export interface RoomLook {
  wall: Colour;
  paper?: keyof typeof WALLS;
  floor: Colour;
  boards?: keyof typeof FLOORS;
  /** Where the floor begins. */
  line?: number;
  /** Panels along the lower part of the wall. */
  wainscot?: Colour;
  /** The strip between wall and floor. */
  skirting?: Colour;
  /** The light that falls on walls and floor, white by default. */
  light?: Colour;
}

/** A room seen from the front. Things that stand in it follow as markup. */
export function room(look: RoomLook, ...things: string[]): Drawing {
  const { wall, floor, line = 830, wainscot } = look;
  const skirting = look.skirting ?? wainscot ?? darker(wall, 0.45);
  const shell = [
    box(0, 0, WIDTH, line, 0, wall),
    WALLS[look.paper ?? 'plain'](wall, line),
    wainscot ? panels(wainscot, line) : '',
    box(0, line, WIDTH, HEIGHT - line, 0, floor),
    FLOORS[look.boards ?? 'plain'](floor, line),
    // The wall's shadow on the floor.
    faint(0.12, box(0, line, WIDTH, 26, 0, '#3a1a10')),
    box(0, line - 30, WIDTH, 32, 0, darker(skirting, 0.16)),
    box(0, line - 30, WIDTH, 25, 0, skirting),
  ].join('');
  return backdrop(look.light ? underLight(look.light, shell) : shell, ...things);
}

function panels(colour: Colour, line: number): string {
  const top = line - 200;
  const shade = darker(colour, 0.14);
  return [
    box(0, top, WIDTH, 200, 0, colour),
    box(0, top, WIDTH, 12, 0, lighter(colour, 0.5)),
    box(0, top + 12, WIDTH, 5, 0, shade),
    repeat(8, (i) => {
      const x = i * 130 - 10;
      return (
        box(x, top + 36, 106, 114, 3, shade) +
        box(x + 3, top + 40, 103, 110, 3, lighter(colour, 0.35)) +
        box(x + 6, top + 42, 94, 102, 2, colour)
      );
    }),
  ].join('');
}

/** A round rug as it lies on the floor. */
export const rug = (x: number, y: number, width: number, colour: Colour, trim: Colour) => {
  const [rx, ry] = [width / 2, width * 0.2];
  const ring = (inset: number, thick: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="${rx - inset}" ry="${ry - inset * 0.5}" fill="none" stroke="${trim}" stroke-width="${thick}"/>`;
  return [
    oval(x, y + 7, rx, ry, darker(colour, 0.45)),
    oval(x, y, rx, ry, colour),
    ring(22, 6),
    oval(x, y, rx - 80, ry - 40, lighter(colour, 0.06)),
  ].join('');
};

/** Sunlight from a window, on the floor. */
export const sunbeam = (x: number, y: number, width: number, length: number) =>
  faint(0.2, shape(`M${x} ${y}h${width}l${-length * 0.5} ${length}h${-width * 1.25}Z`, '#fff6d0'));
