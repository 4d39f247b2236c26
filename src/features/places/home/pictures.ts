import { room, rug } from '../../../../art/backdrops';
import { darker, LAMPLIGHT, lighter, underLight } from '../../../../art/colour';
import { combine, type Drawing, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { bed, casement, fire } from '../../../../art/furniture';
import { box, disc, oval, repeat, shape, stroke } from '../../../../art/shapes';

/** Evening: the bulb and the stove light the room. */
const LIGHT = '#fbe0c2';
const WALL = '#ecd6ae';
const WOOD = '#a9764a';
const CLOTH = '#c9694f';

/** Where the plaster has come off, the bricks show. */
function bareBricks(x: number, y: number, size: number): string {
  const outline = 'M14 30Q30 4 66 12T118 8T158 44T146 92T92 108T36 96T8 66Z';
  const joints = repeat(
    5,
    (row) => `M0 ${row * 24}H170${repeat(4, (i) => `M${i * 44 + (row % 2) * 22} ${row * 24}v24`)}`,
  );
  const bricks = combine(
    170,
    116,
    `<clipPath id="hole"><path d="${outline}"/></clipPath><g clip-path="url(#hole)">`,
    box(0, 0, 170, 116, 0, '#c98a62'),
    `<path d="${joints}" stroke="#e2b08a" stroke-width="4"/>`,
    '</g>',
    stroke(outline, darker(WALL, 0.25), 4),
  );
  return place(bricks, x, y, { width: size });
}

/** A patch that was sewn on with large stitches. */
const patch = (x: number, y: number, size: number, colour: string, turn: number) =>
  `<g transform="rotate(${turn} ${x} ${y})">${box(x, y, size, size, 5, colour)}` +
  `<rect x="${x + 4}" y="${y + 4}" width="${size - 8}" height="${size - 8}" rx="3" fill="none" ` +
  `stroke="${lighter(colour, 0.6)}" stroke-width="2.5" stroke-dasharray="6 5"/></g>`;

/** Two short curtains of old cloth on a string. */
function oldCurtains(): Drawing {
  const side =
    shape('M10 14H104C100 90 84 150 40 196Q24 204 8 196Z', CLOTH) +
    stroke('M40 18Q42 110 24 190M72 18Q70 100 44 170', darker(CLOTH, 0.2), 5);
  return combine(
    300,
    220,
    side,
    `<g transform="translate(300 0) scale(-1 1)">${side}</g>`,
    patch(46, 66, 34, '#e8b65c', 8),
    patch(226, 110, 30, '#6f9fb0', -12),
    stroke('M0 14Q150 22 300 14', '#8a6a48', 5),
    disc(4, 13, 6, '#7a5a3c') + disc(296, 13, 6, '#7a5a3c'),
  );
}

const quilt = () =>
  combine(
    330,
    200,
    place(bed(330, '#7fa5b5', WOOD), 0, 0),
    patch(186, 92, 36, '#e8b65c', 4),
    patch(250, 104, 32, CLOTH, -6),
  );

/** An iron stove with a pipe, and the kettle on it. */
function stove(): Drawing {
  const iron = '#5c4a4a';
  return combine(
    170,
    560,
    oval(85, 550, 84, 9, '#3a1a1030'),
    // The pipe ends in the wall.
    disc(64, 34, 34, darker(iron, 0.45)),
    stroke('M64 34H94Q112 34 112 54V400', darker(iron, 0.12), 30),
    stroke('M66 26H94Q106 26 104 54V400', lighter(iron, 0.2), 6),
    box(94, 120, 36, 12, 3, darker(iron, 0.3)) + box(94, 250, 36, 12, 3, darker(iron, 0.3)),
    box(22, 530, 16, 22, 3, darker(iron, 0.4)) + box(132, 530, 16, 22, 3, darker(iron, 0.4)),
    box(10, 396, 150, 142, 14, iron),
    box(2, 388, 166, 20, 7, lighter(iron, 0.12)),
    box(32, 424, 106, 88, 12, darker(iron, 0.5)),
    box(40, 432, 90, 72, 8, '#3a1a12'),
    place(fire(), 44, 432, { width: 84 }),
    stroke('M62 432V504M85 432V504M108 432V504', darker(iron, 0.35), 5),
    place(thing('teapot', { size: 84 }), 8, 312),
  );
}

/** A board on the wall with the few things that the couple owns. */
const shelf = () =>
  combine(
    200,
    110,
    place(thing('bowl-with-spoon', { size: 58 }), 6, 34),
    place(thing('jar', { size: 60 }), 68, 30),
    place(thing('potted-plant', { size: 68 }), 126, 22),
    box(0, 86, 200, 14, 4, WOOD) + box(0, 96, 200, 6, 3, darker(WOOD, 0.35)),
    stroke('M24 102V108M176 102V108', darker(WOOD, 0.4), 6),
  );

/** Its light is a picture of its own, so that it can flicker. */
const bulb = () =>
  combine(
    60,
    270,
    stroke('M30 0V196', '#5a4030', 4),
    box(18, 190, 24, 24, 5, '#5a4030'),
    disc(30, 234, 25, LAMPLIGHT),
    disc(22, 226, 8, '#fffbe6'),
  );

/** The couple's first room: everything is old, and everything is cared for. */
const oldRoom = () =>
  room(
    {
      wall: WALL,
      floor: '#bd8757',
      boards: 'planks',
      line: 800,
      skirting: '#9a6a42',
      light: LIGHT,
    },
    underLight(LIGHT, bareBricks(56, 470, 130) + bareBricks(700, 580, 120)),
    place(casement(230, 270, { frame: WOOD, look: 'dusk' }), 385, 282),
    underLight(
      LIGHT,
      place(oldCurtains(), 350, 256) +
        place(shelf(), 640, 420) +
        place(thing('spider-web', { size: 120 }), 880, 0) +
        place(quilt(), 520, 640),
    ),
    place(stove(), 200, 290),
    underLight(LIGHT, rug(500, 1040, 560, '#b5664a', '#ecc27e')),
    place(thing('bucket', { size: 110, tint: '#b98a5a' }), 50, 760),
    place(bulb(), 650, 0),
  );

export default pictures({
  oldRoom: oldRoom(),
  bell: thing('bell', { size: 92 }),
  gift: thing('wrapped-gift', { size: 92 }),
});
