import { type Colour, darker, lighter } from './colour';
import { combine, type Drawing, place } from './drawing';
import { thing } from './emoji';
import { ownIds } from './own-ids';
import { disc, repeat, shape, stroke } from './shapes';

const JADE = '#6fcf9f';
const SIZE = 320;

/** The three cracks, from the middle outward. */
const CRACKS = [
  '160 160 120 128 104 136 66 92 40 96 0 60',
  '160 160 204 134 212 112 256 102 270 72 320 60',
  '160 160 146 214 172 240 150 274 166 296 160 320',
] as const;

/** Each piece lies between two cracks and the corners of the picture that are between them. */
const PIECES = [
  [CRACKS[0], '0 0 320 0', CRACKS[1]],
  [CRACKS[2], '0 320', CRACKS[0]],
  [CRACKS[1], '320 320', CRACKS[2]],
] as const;

const backward = (points: string) => (points.match(/\d+ \d+/g) ?? []).reverse().join(' ');

/** The jade disc that is a treasure map, carved with a cloud, a dragon and a phoenix. */
export function jade(colour: Colour = JADE): Drawing {
  const carving = (name: string, x: number, y: number, flip = false) =>
    place(thing(name, { size: 92, tint: darker(colour, 0.3), flip }), x - 46, y - 46);
  const stud = (i: number) =>
    disc(
      160 + 139 * Math.cos(i * 0.2618),
      160 + 139 * Math.sin(i * 0.2618),
      4,
      lighter(colour, 0.6),
    );
  return combine(
    SIZE,
    SIZE,
    disc(160, 160, 156, darker(colour, 0.45)),
    disc(160, 160, 151, colour),
    disc(160, 160, 128, darker(colour, 0.2)),
    disc(160, 162, 124, lighter(colour, 0.45)),
    repeat(24, stud),
    carving('cloud', 160, 82),
    carving('dragon', 94, 198, true),
    carving('peacock', 226, 198),
    disc(160, 160, 26, darker(colour, 0.45)),
    disc(160, 160, 21, colour),
  );
}

/** One of its three pieces, at its place in the whole. */
export function jadePiece(index: 0 | 1 | 2, colour: Colour = JADE): Drawing {
  const [from, corners, to] = PIECES[index];
  const outline = `M${from} ${corners} ${backward(to)}Z`;
  const markup =
    `<clipPath id="piece">${shape(outline, '#fff')}</clipPath>` +
    `<clipPath id="round">${disc(160, 160, 156, '#fff')}</clipPath>` +
    `<g clip-path="url(#piece)">${jade(colour).svg}` +
    `<g clip-path="url(#round)">${stroke(outline, darker(colour, 0.45), 9)}</g></g>`;
  return combine(SIZE, SIZE, ownIds(markup));
}
