/*
 * Draws the buildings inside the wall: the royal palace under either house, the palaces of the
 * queen and the prince, a garden and a stage. Each is a function that stacks strings of drawing
 * from back to front and is called when the module loads. Symmetrical parts are written for the
 * left half and reflected about the middle of the canvas, so a building's width and its mirror
 * line must change together. Lattices, terraces, steps and scrolls are helpers that take their
 * position and size.
 */
import { LAMPLIGHT } from '../../../../art/colour';
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import {
  at,
  bush,
  inked,
  lantern,
  rod,
  roof,
  shadow,
  slab,
  spot,
  sweptRoof,
  tree,
  wall,
} from '../../../../art/map';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { LIN, QIN } from '../../../people/houses';
import { LACQUER, MARBLE } from './colours';

/**
 * Gilding for several buildings, and also the roof tiles of the royal palace under Qin.
 */
const GOLD = '#f7bc38';
/**
 * Serves as window paper as well as ice: in the frosted palace it takes the place of lamplight.
 */
const ICE = '#c8f0ff';

/** A paper window behind a wooden lattice. */
const lattice = (x: number, y: number, w: number, h: number, paper = LAMPLIGHT) =>
  slab(x, y, w, h, paper) +
  stroke(
    repeat(2, (i) => `M${x + (w * (i + 1)) / 3} ${y}v${h}M${x} ${y + (h * (i + 1)) / 3}h${w}`),
    '#6a342c88',
    1.3,
  );

/** A marble terrace with a balustrade, whose floor is at y. */
const terrace = (x: number, y: number, w: number, h: number) =>
  slab(x, y, w, h, MARBLE) +
  box(x + 1, y + h - 5, w - 2, 4, 0, '#dcc8ac') +
  rod(`M${x + 3} ${y - 6}h${w - 6}`, MARBLE, 1.6) +
  repeat(Math.floor(w / 16) + 1, (i) =>
    slab(x + (i * (w - 5)) / Math.floor(w / 16), y - 10, 5, 10, MARBLE, 2),
  );

/**
 * The flight widens by 9 on either side and its carpet by 6, whatever the height. For a width of
 * 48 around 135, the top runs from 111 to 159 and the foot from 102 to 168. A tread line follows
 * at each full 6 of height, so 47 gives 7 lines.
 */
const steps = (middle: number, y: number, w: number, h: number, carpet: string) =>
  inked(`M${middle - w / 2} ${y}h${w}l9 ${h}h${-w - 18}Z`, MARBLE) +
  shape(`M${middle - w / 4} ${y}h${w / 2}l6 ${h}h${-w / 2 - 12}Z`, carpet) +
  stroke(
    repeat(Math.floor(h / 6), (i) => `M${middle - w / 2} ${y + 5 + i * 6}h${w}`),
    '#5a342c33',
    1.4,
  );

/**
 * Lengths come from the index and so are the same on each load: 9, 21, 17, 13, then 9 again. The
 * icicles are 9 wide and start 15 apart.
 */
const icicles = (x: number, y: number, count: number) =>
  repeat(count, (i) => inked(`M${x + i * 15} ${y}h9l-4.5 ${9 + ((i * 7) % 4) * 4}Z`, ICE));

/** Under the usurper it is frosted over, in the middle of autumn. */
function royalPalace(isQin: boolean) {
  // Tiles, wood and window paper are chosen together, so both versions can share the drawing code
  // below.
  const [tiles, wood, paper] = isQin ? [GOLD, LACQUER, LAMPLIGHT] : ['#4c5488', '#5c4470', ICE];
  // Supplies the cloth, metal and letter of the plaque, and the carpet on the steps.
  const house = isQin ? QIN : LIN;
  // The upper hall is painted before the lower one, and the terraces before the steps, which
  // therefore break through both balustrades. The terrace floor at 184 hides the foot of the lower
  // wall, which ends at 186. Lanterns or icicles come last, since they hang in front of the walls.
  return combine(
    270,
    236,
    shadow(135, 228, 132, 8),
    wall(80, 52, 110, 56, wood),
    mirrored(135, lattice(88, 68, 24, 20, paper)),
    sweptRoof(46, 60, 178, 40, tiles),
    mirrored(135, rod('M88 18q-12-2-9-13q5-3 7 3', isQin ? GOLD : ICE, 4)),
    spot(135, 12, 7, isQin ? QIN.cloth : ICE),
    wall(40, 116, 190, 70, wood),
    mirrored(135, lattice(50, 136, 26, 34, paper) + lattice(84, 136, 26, 34, paper)),
    slab(118, 134, 34, 50, isQin ? '#fff3c0' : '#8cd4f4'),
    sweptRoof(6, 124, 258, 30, tiles),
    slab(117, 64, 36, 36, house.metal, 4) + box(121, 68, 28, 28, 2, house.cloth),
    label(isQin ? '秦' : '林', 135, 91, 23, house.letter),
    terrace(26, 184, 218, 18) + terrace(6, 208, 258, 20),
    steps(135, 183, 48, 47, house.cloth),
    isQin
      ? mirrored(135, lantern(18, 140, 1.3) + lantern(56, 76, 1.1) + lantern(106, 138))
      : mirrored(
          135,
          icicles(24, 125, 6) +
            icicles(62, 61, 3) +
            inked('M12 228l5-34l9 16l8-28l9 30l8-12l4 28Z', ICE),
        ),
  );
}

/** A peacock's tail behind the roof, and the prize of the queen's contest before the door. */
const queensPalace = () =>
  combine(
    190,
    166,
    shadow(95, 158, 92, 8),
    repeat(
      9,
      (i) =>
        `<g transform="rotate(${i * 20 - 80} 95 76)">${inked('M95 76L82 20a13 17 0 0 1 26 0Z', i % 2 ? '#2fa89a' : '#48c4a4')}${spot(95, 20, 7, GOLD)}${disc(95, 21, 3.6, '#3c58c0')}</g>`,
    ),
    wall(26, 92, 138, 56, '#b8386c'),
    mirrored(95, spot(50, 119, 13, LAMPLIGHT) + stroke('M50 107v24M38 119h24', '#8a3448', 1.6)),
    inked('M77 148V122a18 16 0 0 1 36 0v26Z', LAMPLIGHT),
    sweptRoof(2, 98, 186, 32, '#9a4cb0'),
    place(thing('crown', { size: 40 }), 75, 34),
    slab(14, 146, 162, 13, MARBLE),
    rod('M68 140h54', '#c8c4d0', 3),
    mirrored(95, slab(70, 126, 8, 28, GOLD, 3) + slab(63, 131, 7, 18, GOLD, 3)),
    mirrored(95, lantern(12, 114, 1.1)),
  );

/**
 * Writes the words downwards, one character to a line, 26 apart. Two characters sit at 106 and 132
 * on paper that ends at 142; a third would fall at 158, below the scroll. Spreading the string
 * splits it by code point, so a character made of two UTF-16 units stays whole.
 */
const scroll = (x: number, words: string) =>
  slab(x, 80, 30, 62, '#fff8e4') +
  rod(`M${x - 3} 80h36M${x - 3} 143h36`, '#8a5634', 3) +
  [...words].map((word, i) => label(word, x + 15, 106 + i * 26, 22, '#3c3448')).join('');

/** A tower of learning, for a prince who has little. */
const princesPalace = () =>
  combine(
    190,
    180,
    shadow(95, 172, 90, 8),
    rod('M95 22V5', GOLD, 3) + spot(95, 12, 4.5, GOLD),
    wall(74, 36, 42, 34, '#f4e4c4') + lattice(85, 45, 20, 14),
    sweptRoof(52, 40, 86, 20, '#3c78c0'),
    wall(60, 76, 70, 40, '#f4e4c4') + mirrored(95, lattice(69, 86, 20, 16)),
    sweptRoof(14, 80, 162, 17, '#3c78c0'),
    wall(52, 120, 86, 44, '#f4e4c4') + slab(80, 132, 30, 32, LACQUER),
    stroke('M95 133v30', '#6a241c', 1.6),
    sweptRoof(38, 124, 114, 16, '#3c78c0'),
    scroll(8, '吟诗') + scroll(152, '作对'),
    slab(32, 162, 126, 11, MARBLE),
    rod('M62 152l-9-26', '#b97c48', 4) + inked('M57 152l9-3q8 12 3 21q-11-6-12-18Z', '#3c3448'),
  );

/**
 * (x, y) is the base of the blossom. The leaf lies 2 lower and is drawn first, so the petals rise
 * from it.
 */
const lotus = (x: number, y: number) =>
  oval(x, y + 2, 10, 4, '#48a868') +
  inked(`M${x} ${y}q-9-2-8-10l5 3l3-6l3 6l5-3q1 8-8 10Z`, '#ffb0cc');

/**
 * The trees come before the wall, so they look over it from behind. The round gate is two discs,
 * of radius 25 and 20, whose difference shows as the stone rim. Rock, pillars and roof of the
 * pavilion share the centre line x 155 and have to be moved together. The pond follows the rock
 * and covers its lower edge, and then come the bridge and the lotuses that belong on top of the
 * water.
 */
const garden = () =>
  combine(
    200,
    160,
    inked('M6 138q-4-36 30-40H166q34 4 28 40q-4 18-94 18T6 138Z', '#86c468'),
    tree(40, 84, 1.3, '#ffa8c4') + tree(96, 74, 0.95, '#58b070'),
    wall(6, 76, 108, 44, '#fffaf0') + roof(2, 78, 116, 9, '#6c7888'),
    spot(60, 98, 25, '#8c98a4') + spot(60, 98, 20, '#bfe8a0') + bush(62, 114, 0.8, '#f07890'),
    inked('M118 122l4-22l12-8h42l12 10l4 22Z', '#b0b0b8'),
    rod('M132 94V56M178 94V56M155 94V56M132 84h46', LACQUER, 3.4),
    inked('M112 46Q144 46 155 14Q166 46 198 46q-4 14-20 14H132q-16 0-20-14Z', '#38a088'),
    stroke('M155 18L138 57M155 18l17 39M155 18V57', '#28806c', 1.8) + spot(155, 12, 5, GOLD),
    inked('M66 138q4-18 56-18t60 16q-6 14-58 14T66 138Z', '#68c8dc'),
    inked('M100 142q22-40 50 0h-11q-14-20-28 0Z', LACQUER),
    lotus(84, 138) + lotus(164, 136),
    bush(24, 144, 0.9, '#f8d048') + bush(48, 150, 0.8, '#c088e0'),
  );

/** A stage under a great fan. Its singer is one of those who walk. */
const stage = () =>
  combine(
    190,
    160,
    shadow(95, 152, 92, 8),
    inked('M95 62L46 28a66 66 0 0 1 98 0Z', '#fff3e0'),
    stroke('M95 62L62 16M95 62L83 8M95 62L107 8M95 62L128 16', '#f0b0b8', 2),
    stroke('M52 28a60 60 0 0 1 86 0', '#f0688c', 5),
    slab(28, 68, 134, 66, '#8c3c60') + disc(95, 104, 29, '#ffe4b0'),
    mirrored(
      95,
      inked('M30 70H82Q72 100 42 108L48 134H30Z', '#ff9cbc') +
        stroke('M62 76Q56 94 40 104', '#e870a0', 2) +
        rod('M28 134V70', LACQUER, 6),
    ),
    sweptRoof(2, 74, 186, 28, '#f0789c'),
    slab(12, 132, 166, 21, LACQUER) + box(13, 134, 164, 4, 0, GOLD),
    repeat(7, (i) => disc(29 + i * 22, 145, 3.4, '#ffc8d8')),
    mirrored(95, lantern(10, 90) + lantern(10, 112, 0.8)),
    at(146, 120, 1, slab(-12, -6, 24, 18, '#e8503c', 6), oval(0, -5, 12, 4, '#fff0d0')),
  );

/** What stands inside the city wall. */
export default pictures({
  linPalace: royalPalace(false),
  qinPalace: royalPalace(true),
  queensPalace: queensPalace(),
  princesPalace: princesPalace(),
  garden: garden(),
  stage: stage(),
});
