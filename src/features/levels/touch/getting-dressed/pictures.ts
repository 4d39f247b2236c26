import { room } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { fluff, PEONIES, SPRIGS, TORN_SHEET, WALLPAPER } from '../../../../../art/fabrics';
import { ICE, icicles } from '../../../../../art/ice';
import { head, moved, round, slab, solid } from '../../../../../art/people/part';
import { box, disc, faint, mirrored, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const WOOD = '#b98552';
const plank = (x: number, y: number, w: number, h: number, colour = WOOD) =>
  solid(slab(x, y, w, h), colour, 3);
const shadow = (x: number, y: number, rx: number) => faint(0.15, oval(x, y, rx, 14, '#3a1a10'));

const nightWindow = [
  plank(410, 150, 210, 230),
  box(424, 164, 182, 202, 0, '#2c3f74'),
  disc(568, 204, 18, '#fdf3c8'),
  shape('M424 330Q480 296 530 322T606 312V366H424Z', '#e6f2ff'),
  stroke('M515 164V366M424 258H606', WOOD, 8),
  // The hole that the film is there for.
  shape('M440 186l22 8l14-18l8 22l20 8l-16 14l4 22l-22-10l-20 12l2-22Z', '#16214a'),
  stroke('M440 186l22 8l14-18l8 22l20 8l-16 14l4 22l-22-10l-20 12l2-22Z', '#cfe8ff', 2),
  plank(398, 376, 234, 14),
  stroke('M392 134H700', '#7a6a66', 6),
];
const plankBed = [
  shadow(345, 722, 170),
  plank(196, 560, 18, 164) + plank(478, 620, 18, 104),
  solid(
    'M226 608H468L484 642H210Z',
    '#d8b078',
    0,
    stroke('M220 620H474M214 631H480', '#a87c48', 2),
  ),
  plank(208, 642, 276, 30),
];
const smallTable = [
  shadow(282, 936, 80),
  plank(224, 836, 13, 102) + plank(327, 836, 13, 102),
  solid('M226 806H338L354 834H210Z', '#d8b078', 0),
  plank(210, 834, 144, 13),
];
const crackedWall = centred(
  130,
  124,
  solid(TORN_SHEET, WALLPAPER, 0, SPRIGS),
  stroke(TORN_SHEET, WALLPAPER, 3),
  `<path d="${TORN_SHEET}" fill="none" stroke="#7a5a44" stroke-width="3" stroke-dasharray="9 7"/>`,
  stroke('M-44-30l22 14l-6 18l24 10l4 26M-28 2l-18 14M-4 12l24-8', '#6a4a38', 3),
  solid('M58-56L20-50L54-6Z', '#b8604a', 0) + solid('M20-50Q22-24 10-10Q36-16 54-6Z', '#fff', 0),
);
const blade =
  solid('M-8-5L50-2Q30 9-8 6Z', '#dfe6ee', 2) +
  stroke(`M-6 0L-18 4${round(-31, 7, 13, 9)}`, '#e2413c', 7);
const blades = (turn: number) =>
  moved(`rotate(${turn})`, blade) + moved(`scale(1 -1) rotate(${turn})`, blade);

export default pictures({
  // Drawn in warm light: the scene tints it blue while it is cold.
  room: room(
    { wall: WALLPAPER, floor: '#e2bc9c', boards: 'planks', line: 670, skirting: '#a87c58' },
    ...[140, 500, 860].flatMap((x) =>
      [150, 456].map((y) => faint(0.55, moved(`translate(${x} ${y}) `, SPRIGS))),
    ),
    ...nightWindow,

    disc(345, 178, 5, '#7a6a66') + disc(746, 172, 5, '#7a6a66'),
    ...plankBed,
    ...smallTable,
    place(thing('snowman-without-snow', { size: 170 }), 20, 640),
    place(thing('bucket', { size: 110 }), 850, 700),
  ),
  crackedWall,
  quiltCorner: centred(60, 60, solid('M-4-24Q22-16 22 22Q2 14-4 4Z', '#e63946', 2, PEONIES)),
  bricks: centred(
    130,
    124,
    solid(
      TORN_SHEET,
      '#b8604a',
      0,
      stroke(
        repeat(
          5,
          (row) =>
            `M-64 ${row * 24 - 60}h128${repeat(3, (i) => `M${i * 44 - 54 + (row % 2) * 22} ${row * 24 - 60}v24`)}`,
        ),
        '#e8c8a8',
        3,
      ),
    ),
  ),
  icicles: combine(250, 90, icicles(4, 0, [34, 62, 28, 80, 40, 56, 24, 66])),
  drift: centred(
    340,
    110,
    solid('M-164 50Q-150 0-96 4Q-70-44-10-30Q40-56 84-10Q150-14 164 50Z', ICE, 8),
  ),
  thermometer: centred(
    64,
    210,
    solid('M-15-86a15 15 0 0 1 30 0V54a26 26 0 1 1-30 0Z', '#fff', 3),
    box(-6, -88, 12, 150, 6, '#d8dce8'),
    stroke(
      repeat(8, (i) => `M8 ${i * 17 - 80}h6`),
      '#8f8a8c',
      2,
    ),
  ),
  bulb: centred(40, 40, disc(0, 0, 18, '#fff')),
  mercury: combine(12, 12, box(0, 0, 12, 12, 0, '#fff')),
  scissors: centred(104, 68, blades(-22), disc(0, 0, 3, '#7a6a66')),
  blade: centred(104, 68, blade),
  // A squeaky toy: nobody gets hurt.
  hammer: centred(
    104,
    104,
    moved(
      'rotate(-35)',
      solid('M-6-10H6V46Q0 52-6 46Z', '#ffd84a', 2),
      solid(
        'M-34-40H34Q42-22 34-4H-34Q-42-22-34-40Z',
        '#f0524c',
        4,
        mirrored(0, stroke('M-26-40q-5 18 0 36M-18-40q-5 18 0 36', '#b8302e', 2)),
        box(-10, -42, 20, 40, 0, '#ffd84a'),
      ),
    ),
  ),
  bristles: centred(
    190,
    170,
    solid(
      `M${repeat(28, (i) => `${Math.cos(i * 0.2244) * (i % 2 ? 58 : 90)} ${Math.sin(i * 0.2244) * (i % 2 ? 48 : 80)} `)}Z`,
      '#f7ae5c',
      4,
    ),
  ),
  frozenNose: head(solid('M13 28H23L19 58Z', ICE, 2)),
  frostyHair: head(solid(fluff(-4, -62, 34, 5, 9), ICE, 3)),
  lolly: centred(
    60,
    150,
    box(-4, -14, 8, 30, 4, '#e0b878'),
    solid('M-16-12V-50a16 16 0 0 1 32 0V-12Z', '#ff7d96', 3, box(-20, -24, 40, 14, 0, '#7fd070')),
  ),
  glow: {
    ...centred(
      640,
      640,
      repeat(12, (i) =>
        moved(`rotate(${i * 30})`, faint(0.4, shape('M0 0L-40-316H40Z', '#ffe27a'))),
      ),
    ),
    scale: 0.5,
  },
});
