/*
 * Draws the household's things as layered vector shapes, mostly with an outline around the solid
 * parts and thin strokes for folds and grain. Shades are worked out from a base colour, so one
 * change recolours a whole object. Things that move are drawn apart from what stays still, as with
 * the sheet and its poles, and the code that animates them counts on measures in these drawings.
 * The pictures are made once, when the module loads.
 */
import { darker, LAMPLIGHT, lighter } from '../../../../../art/colour';
import { combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { face } from '../../../../../art/people/still';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { soupPot } from '../../../../../art/soup-pot';
import { edged } from '../../../../../art/tones';
import { BABY } from '../../../../people/cast';

/**
 * Shared by the window curtains and the stripe on the towel over the tub.
 */
const CLOTH = '#d2624a';
const SHEET = '#f6d98a';
/**
 * Shared by the cradle and the tub, so they change colour together.
 */
const WICKER = '#dba85e';

/** A patch that was sewn on with large stitches. */
const patch = (x: number, y: number, size: number, colour: string, turn: number) =>
  `<g transform="rotate(${turn} ${x} ${y})">${box(x, y, size, size, 5, colour)}` +
  `<rect x="${x + 4}" y="${y + 4}" width="${size - 8}" height="${size - 8}" rx="3" fill="none" ` +
  `stroke="${lighter(colour, 0.6)}" stroke-width="2.5" stroke-dasharray="6 5"/></g>`;

/** Two short curtains of old cloth on a string. */
const windowCurtains = () =>
  combine(
    256,
    190,
    mirrored(
      128,
      edged(shape('M10 14H84C80 76 66 130 38 172Q24 180 8 172Z', CLOTH)) +
        stroke('M34 18Q36 100 22 166M60 18Q58 90 40 146', darker(CLOTH, 0.2), 4),
    ),
    patch(30, 56, 30, '#e8b65c', 8) + patch(206, 96, 28, '#6f9fb0', -12),
    stroke('M2 14Q128 22 254 14', '#6a4a30', 5),
  );

/** An iron stove with a pipe up to the roof, and the kettle on it. */
function stove() {
  // Pipe, legs, rim and door are all lighter or darker shades of this one colour.
  const iron = '#64545a';
  return combine(
    150,
    520,
    oval(75, 508, 74, 10, '#3a1a1030'),
    edged(
      box(14, 0, 28, 390, 0, darker(iron, 0.1)) + box(19, 0, 6, 390, 0, lighter(iron, 0.2)),
      box(10, 110, 36, 12, 3, darker(iron, 0.3)) + box(10, 250, 36, 12, 3, darker(iron, 0.3)),
      box(22, 490, 16, 20, 3, darker(iron, 0.4)) + box(112, 490, 16, 20, 3, darker(iron, 0.4)),
      box(10, 384, 130, 114, 14, iron) + box(3, 376, 144, 18, 7, lighter(iron, 0.15)),
    ),
    box(28, 406, 94, 76, 12, darker(iron, 0.45)) + box(35, 413, 80, 62, 8, '#2e1712'),
    stroke('M50 468L98 460M54 460L100 470', '#7a4a2a', 8),
    place(thing('teapot', { size: 78 }), 56, 306),
  );
}

/**
 * The cord starts at the upper edge, where the lamp is hung, and the glass is centred at y 98,
 * where the lamp puts its glow. Keep both in step with the lamp.
 */
const bulb = () =>
  combine(
    50,
    124,
    stroke('M25 0V64', '#4a3428', 4),
    edged(box(15, 60, 20, 20, 4, '#5a4030'), disc(25, 98, 21, LAMPLIGHT)),
    disc(18, 91, 6, '#fffbe6'),
  );

/** A board on the wall with the few things that the couple owns. */
const shelf = () =>
  combine(
    170,
    92,
    place(thing('bowl-with-spoon', { size: 52 }), 6, 26),
    place(thing('jar', { size: 52 }), 58, 22),
    place(thing('potted-plant', { size: 64 }), 104, 10),
    edged(box(2, 72, 166, 12, 3, '#a9764a')),
  );

/** The sign for luck, hung upside down so that it arrives. */
const luck = () =>
  combine(
    110,
    110,
    edged(shape('M55 4L106 55 55 106 4 55Z', '#dc3f36')),
    stroke('M55 13L97 55 55 97 13 55Z', '#f5c04a', 2),
    `<g transform="rotate(180 55 55)">${label('福', 55, 70, 42, '#ffd86a')}</g>`,
  );

/** Nappies and tiny clothes on a line. */
function washing() {
  const colours = ['#fff', '#9fd3f0', '#fff', '#ffb8c8'];
  // Even pieces are nappies that end in a point, odd ones little shirts. The heights follow the
  // sag of the line, so piece 1 starts at 102, 29 and piece 2, near the middle, hangs lowest at
  // 170, 30. Another spacing needs new heights.
  const piece = (i: number) => {
    const [x, y] = [34 + i * 68, [19, 29, 30, 22][i] as number];
    // A shirt's sleeve reaches 12 to the left of its starting point, which the spacing of 68 has
    // to allow for.
    const cut = i % 2 ? 'h40l12 14-10 8-4-4v30h-36v-30l-4 4-10-8Z' : 'h44v40l-22 14-22-14Z';
    return (
      edged(shape(`M${x} ${y}${cut}`, colours[i] as string)) +
      box(x + 18, y - 7, 6, 15, 2, '#c88a48')
    );
  };
  // The line comes first, so that cloth and pegs lie over it.
  return combine(320, 92, stroke('M2 6Q160 54 318 6', '#6a4a30', 3), repeat(4, piece));
}

/**
 * The inner picture is exactly as large as the mount, 78 by 90. The face is 130 wide and starts at
 * -26, so its middle falls on 39, half the mount's width, and it fills the frame closely.
 */
const photo = () =>
  combine(
    104,
    116,
    edged(box(4, 4, 96, 108, 5, '#c88a48')),
    box(13, 13, 78, 90, 2, '#cfeaf8'),
    place(
      combine(78, 90, place(face({ ...BABY, mood: 'laughing' }), -26, -28, { width: 130 })),
      13,
      13,
    ),
  );

/**
 * The hood and the bedding come before the basket, whose front hides their lower edges, so the
 * bedding seems to lie inside. The weave is a single path: one curve, then six upright strokes
 * from x 44 to 144, 20 apart.
 */
const cradle = () =>
  combine(
    190,
    150,
    edged(
      stroke('M22 126Q95 160 168 126M56 110V136M134 110V136', '#96622f', 9),
      shape('M176 70Q182 8 112 8L104 70Z', '#9fd3f0'),
      oval(92, 66, 80, 15, '#fff6e6'),
      shape('M10 66Q92 92 178 66Q172 118 134 120H54Q16 118 10 66Z', WICKER),
    ),
    stroke('M174 66L116 12M174 66L148 18', '#7ab6dc', 3),
    stroke(
      `M20 90Q94 112 168 90${repeat(6, (i) => `M${44 + i * 20} 84v32`)}`,
      darker(WICKER, 0.2),
      3,
    ),
  );

/** A wooden tub of water, with a towel over its rim. */
const tub = () =>
  combine(
    130,
    84,
    oval(65, 74, 58, 9, '#3a1a1030'),
    edged(shape('M8 22L18 68Q65 84 112 68L122 22Z', WICKER), oval(65, 22, 57, 16, '#b5763a')),
    oval(65, 24, 48, 11, '#bfe4f4'),
    stroke('M15 52Q65 68 115 52', '#6a5a5a', 5),
    edged(shape('M78 30Q92 22 106 27L104 60 80 64Z', '#fff')),
    stroke('M81 55l22-4', CLOTH, 3),
  );

/** Plaited from rags of all colours. */
const ragRug = () =>
  combine(
    480,
    170,
    oval(240, 88, 236, 80, '#7a4030'),
    ['#c9694f', '#ecc27e', '#7fa5b5', '#f3e2c0', '#c9694f', '#ecc27e']
      .map((colour, i) => oval(240, 83, 236 - i * 34, 80 - i * 12, colour))
      .join(''),
  );

/** A bed sheet on a line between two poles. */
const poles = () =>
  combine(
    420,
    220,
    mirrored(
      210,
      edged(box(4, 4, 11, 212, 5, '#b9b060')) + stroke('M5 70h9M5 140h9', '#8a8440', 3),
    ),
    stroke('M10 22H410', '#6a4a30', 4),
  );
/**
 * The hem is six scallops of 64, together 384, which leads from the right edge at 402 back to the
 * left edge at 18; the width and the number of scallops must agree. The blossoms make two rows of
 * six, the second shifted by 26: number 7 lands at 30 + 60 + 26 = 116. The seven pegs run from 22
 * to 391. The upper left corner, 18, 20, is also the joint about which the curtain moves.
 */
const sheet = () =>
  combine(
    420,
    220,
    edged(shape(`M18 20H402V200${repeat(6, () => 'q-32 18 -64 0')}Z`, SHEET)),
    repeat(6, (i) => shape(`M${48 + i * 64} 22l-9 182q10 4 20 1Z`, darker(SHEET, 0.1))),
    repeat(12, (i) =>
      place(
        thing('cherry-blossom', { size: 34 }),
        30 + (i % 6) * 60 + (i > 5 ? 26 : 0),
        i > 5 ? 132 : 56,
      ),
    ),
    patch(300, 94, 42, '#7fa5b5', 7),
    repeat(7, (i) => box(22 + i * 61.5, 12, 7, 22, 2, '#b5763a')),
  );

/**
 * The flowers are put together here: the tulip comes first, and the vase, from y 58, covers the
 * lower end of its stem.
 */
export default pictures({
  windowCurtains: windowCurtains(),
  stove: stove(),
  bulb: bulb(),
  shelf: shelf(),
  luck: luck(),
  washing: washing(),
  photo: photo(),
  cradle: cradle(),
  tub: tub(),
  ragRug: ragRug(),
  poles: poles(),
  sheet: sheet(),
  bucket: thing('bucket', { size: 84, tint: '#8fa0b0' }),
  soup: soupPot(),
  supper: thing('steaming-bowl', { size: 66 }),
  flowers: combine(
    70,
    104,
    place(thing('tulip', { size: 70 }), 0, 0),
    edged(box(19, 58, 32, 44, 10, '#7fc0d8')),
  ),
});
