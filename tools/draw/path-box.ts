/*
 * Measures an SVG path from its text, without drawing it. pathBox follows the commands with a
 * current point and gathers coordinates, control points too, in two lists whose extremes make the
 * box. arcPoints first turns an arc into corners, since radii aren't coordinates.
 */
import type { Box } from '../../src/engine/geometry.ts';

/** How many numbers each command takes. */
const TAKES: Record<string, number> = { M: 2, L: 2, T: 2, H: 1, V: 1, S: 4, Q: 4, C: 6, A: 7 };

/** What an arc reaches at most, and its end. */
function arcPoints(fromX: number, fromY: number, arc: readonly number[]): number[] {
  const [rx = 0, ry = 0, , , , x = 0, y = 0] = arc;
  const chord = Math.hypot(x - fromX, y - fromY);
  // The chord caps each radius: on a level arc from x 0 to 20 with rx 100, the corners lie at 10 -
  // 20 and 10 + 20.
  const [across, down] = [Math.min(rx, chord), Math.min(ry, chord)];
  const middle = { x: (fromX + x) / 2, y: (fromY + y) / 2 };
  return [middle.x - across, middle.y - down, middle.x + across, middle.y + down, x, y];
}

/** The box around the corners of an SVG path, and around what bends its curves: never too small. */
export function pathBox(path: string): Box {
  const [xs, ys]: [number[], number[]] = [[], []];
  let [x, y] = [0, 0];
  let start = { x, y };
  for (const [, letter = '', list = ''] of path.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const command = letter.toUpperCase();
    if (command === 'Z') ({ x, y } = start);
    // Asked anew for each repeat, since a lower-case letter counts from where the last one ended.
    const from = () => (letter === command ? { x: 0, y: 0 } : { x, y });
    const numbers = (list.match(/-?(\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
    const takes = TAKES[command] ?? numbers.length;
    // Z has no numbers: without `takes > 0` its step of 0 would loop forever.
    for (let i = 0; i + takes <= numbers.length && takes > 0; i += takes) {
      const origin = from();
      const given = numbers.slice(i, i + takes);
      if (command === 'H') x = origin.x + (given[0] as number);
      else if (command === 'V') y = origin.y + (given[0] as number);
      else {
        const points = command === 'A' ? arcPoints(x - origin.x, y - origin.y, given) : given;
        for (let p = 0; p < points.length; p += 2) {
          xs.push(origin.x + (points[p] as number));
          ys.push(origin.y + (points[p + 1] as number));
        }
        [x, y] = [xs.at(-1) as number, ys.at(-1) as number];
      }
      // Z returns to the first pair of an M; further pairs are lines.
      if (command === 'M' && i === 0) start = { x, y };
      xs.push(x);
      ys.push(y);
    }
  }
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  return { x: left, y: top, width: Math.max(...xs) - left, height: Math.max(...ys) - top };
}
