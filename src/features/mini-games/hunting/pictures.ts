import { darker, lighter } from '../../../../art/colour';
import { centred, combine, jointed, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { drift } from '../../../../art/farmyard';
import { inked, rod, shadow, slab, spot } from '../../../../art/map';
import { head, inside, moved, round } from '../../../../art/people/part';
import { disc, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { edged } from '../../../../art/tones';

const WOOD = '#a86838';
const STEEL = '#7c8498';
const HEMP = '#e0b068';
const FUR = '#f6e8d0';

/** The tools are drawn about the hand that holds them, and point to the right. */
const bolt = [
  rod('M-84 0H-14', '#f0d090', 5),
  inked('M-92-11h16l10 11-10 11h-16l8-11Z', '#58b0e8'),
  inked('M-18-5q12 0 18-12v34q-6-12-18-12Z', '#e8483c'),
].join('');

const crossbow = [
  stroke('M84-74L24-14L84 46', '#fff6e0', 3),
  inked('M-52-8L-8-22H122v16H16L8 16H-8V2L-48 18Z', WOOD),
  stroke('M-40-5L-6-16H112', lighter(WOOD, 0.3), 3),
  rod('M84-74q-4 12 12 24q28 36 0 72q-16 12-12 24', '#5c4034', 9),
  slab(100, -26, 18, 24, '#f0c04a', 4),
].join('');

const gun = [
  slab(10, -26, 128, 10, lighter(STEEL, 0.2), 3) + slab(10, -17, 128, 10, STEEL, 3),
  inked('M130-26l18-8v36l-18-9Z', '#f0c04a'),
  inked('M-62-6L-10-22H24v14H92q0 12-12 12H10L-6 8L-56 26Z', WOOD),
  stroke('M-52-2L-12-15', lighter(WOOD, 0.3), 4) + rod('M8 5q4 16 20 0', STEEL, 3),
  slab(4, -25, 30, 22, '#f0c04a', 4),
].join('');

const loops = (r: number) =>
  repeat(3, (i) => rod(round(i * 6 - 6, r * 0.8, r * 0.75, r), HEMP, 6)) +
  slab(-13, -12, 26, 16, '#c8503c', 5);

const NET_RIM = 'M0-70C50-70 84-10 86 54Q0 84-86 54C-84-10-50-70 0-70Z';
const MESH = repeat(11, (i) => `M${i * 28 - 220}-80l160 160M${i * 28 - 60}-80l-160 160`);

const CROWN =
  'M22 140a30 30 0 0 1-2-58a38 38 0 0 1 50-46a44 44 0 0 1 78 0a38 38 0 0 1 50 46a30 30 0 0 1-2 58Z';
const bush = (leaves: string, berries: string) =>
  combine(
    220,
    156,
    shadow(110, 142, 106, 13),
    inked(CROWN, leaves),
    inside(
      CROWN,
      shape('M0 112q30 16 52 0q30 22 60 2q34 16 54-10q30 0 54-30V150H0Z', darker(leaves, 0.2)),
    ),
    drift(
      'M26 72q2-32 44-36a44 44 0 0 1 78 0q44 4 48 36q-14 8-26-4q-16 12-32-6q-18 12-34-2q-14 14-32 2q-20 18-46 10Z',
    ),
    repeat(7, (i) => spot(30 + i * 27, i % 2 ? 122 : 104 - (i % 4 === 2 ? 46 : 0), 5, berries)),
    oval(96, 85, 34, 19, darker(leaves, 0.7)),
  );

const beast = (name: string, size: number) =>
  combine(size + 8, size + 8, edged(place(thing(name, { size }), 4, 4)));

/** All of them face left. */
const wildlife = {
  hare: beast('rabbit', 84),
  squirrel: beast('chipmunk', 76),
  deer: beast('deer', 130),
  rooster: beast('rooster', 90),
};

export default pictures({
  crossbow: jointed(150, crossbow),
  gun: jointed(150, gun),
  coil: jointed(64, loops(28)),
  crossbowIcon: centred(200, 150, moved('rotate(-24) translate(-44 8)', crossbow)),
  gunIcon: centred(210, 150, moved('rotate(-26) translate(-44 4)', gun)),
  rope: centred(
    110,
    96,
    rod('M0-30q34-18 40 10t8 40', HEMP, 6),
    moved('translate(-8 -26)', loops(34)),
  ),
  bolt: jointed(100, moved('translate(0 -8)', bolt)),
  cork: jointed(50, inked('M4-10l26-4v28l-26-4Z', '#e0a868')),
  noose: centred(140, 70, rod(round(0, 0, 60, 24), lighter(HEMP, 0.5), 9), spot(-56, 10, 9, HEMP)),
  net: centred(
    190,
    160,
    inside(NET_RIM, shape(NET_RIM, '#ffffff30'), stroke(MESH, '#2f6a58', 3.5)),
    rod(NET_RIM, '#58a888', 4),
    repeat(5, (i) => spot(i * 42 - 84, 69 - (i - 2) ** 2 * 3.6, 7, '#f0a03c')),
  ),
  flash: centred(
    110,
    100,
    shape('M-50 0L-8-44L-4-18L40-34L20-8L54 2L18 12L34 40L-6 20L-12 44Z', '#ff9c2c'),
    shape('M-46 0L-14-20L-8-8L24 0L-8 10L-16 22Z', '#fff4b0'),
  ),
  furHat: head(
    inked('M-64-34C-72-124 68-124 62-34Z', '#8a5634'),
    inked('M-72-40q-14 40-4 72q16 12 26-4q4-30 0-64Z', FUR),
    inked('M-70-30q-8-18 6-28q64-22 124-2q14 10 6 28q-66-16-136 2Z', FUR),
    stroke(
      repeat(7, (i) => `M${i * 17 - 52} ${-50 - Math.sin(i / 2) * 7}l-3 8`),
      darker(FUR, 0.16),
      3,
    ),
  ),
  greenBush: bush('#5ca050', '#e8483c'),
  redBush: bush('#e07038', '#ffe08c'),
  eyes: centred(
    56,
    26,
    repeat(2, (i) => oval(i * 26 - 13, 0, 10, 12, '#fff') + disc(i * 26 - 16, 2, 5, '#2c2434')),
  ),
  basket: combine(
    130,
    116,
    shadow(65, 106, 60, 9),
    inked('M10 24H120L106 102q-40 12-82 0Z', '#d8a050'),
    stroke('M16 50q50 12 98 0M20 76q46 12 90 0M40 34l5 70M65 36v70M90 34l-5 70', '#a86c30', 4),
    shape(round(65, 22, 54, 12), '#5c3820') + rod(round(65, 22, 56, 13), '#e8bc70', 7),
  ),
  ...wildlife,
});
