/*
 * Draws the pictures of the race as vector shapes: dragons in three colours, the packet, the car
 * with its speed lines, and the bowl, chest and bubble of the street. Small functions build the
 * parts that recur, and the export at the end gives each finished picture the key by which the
 * scene and the panels use it. Shapes are painted in the order they are written, so later ones
 * cover earlier ones, and y grows downward.
 */
import { darker, lighter } from '../../../../art/colour';
import { centred, pictures, place } from '../../../../art/drawing';
import { at, inked, rod, slab, spot } from '../../../../art/map';
import { box, disc, label, mirrored, oval, repeat, stroke } from '../../../../art/shapes';
import { yuanbao } from '../../../../art/signs';
import { CREAM, GOLD, INK } from '../../../../art/ui';

const RED = '#ec4438';

/**
 * Drawn around its own middle, because it serves both as a picture and, slightly smaller, as the
 * load on the car's roof.
 */
const packet = [
  slab(-26, -35, 52, 70, RED, 6),
  inked('M-26-29q0-6 6-6h40q6 0 6 6v10q-26 18-52 0Z', darker(RED, 0.15)),
  spot(0, -10, 8, GOLD),
  label('福', 0, 26, 24, '#ffe08c'),
].join('');

/**
 * The head looks right, and its muzzle ends at x 76 (50 + 26 in the skull's path). The scene sets
 * the head at x -76 to bring the nose to the dragon's origin, so the two numbers must change
 * together. The mane comes first to lie behind the skull.
 */
const head = (skin: string, mane: string) =>
  centred(
    164,
    150,
    inked('M-30-36l-28-10 6 20-26 2 18 16-18 14 22 6-12 22 26-4 4 20 22-14Z', mane),
    rod('M-12-34l-16-32M-21-52l-18-2M8-36l-2-32M7-54l-12-8', CREAM, 7),
    inked('M-10 10h70l-6 30H-6Z', '#7c1c28'),
    inked('M-28 20l26 6q30 14 62 6q10 14-6 20q-56 8-82-32Z', darker(skin, 0.1)),
    inked('M20 12l6 14 7-14ZM44 12l6 15 7-15Z', '#fff'),
    inked(
      'M-38 4q-8-44 34-46q26 0 34 20q12 2 20-6q26-6 26 22q0 20-22 20H6q-12 4-14 16q-24 0-30-26Z',
      skin,
    ),
    disc(60, -13, 4.5, darker(skin, 0.6)),
    spot(4, -17, 15, '#fff') + disc(9, -16, 8, INK) + disc(6, -20, 3, '#fff'),
    rod('M-14-34q16-10 34 4', mane, 7),
    rod('M50 0q-22-2-30 8t-26 4', CREAM, 3),
  );

/**
 * One piece of the body, repeated by the scene. The shadow's last two hex digits are its opacity:
 * 30 is 48 of 255, about a fifth.
 */
const coil = (skin: string, mane: string) =>
  centred(
    76,
    104,
    oval(0, 42, 34, 8, '#20102830'),
    inked('M-18-26l4-22 30 22Z', mane),
    slab(-34, -30, 68, 60, skin, 26),
    stroke('M-20 20q20 8 40 0', CREAM, 11),
    stroke('M-4-20q-14 8 0 16q-14 8 0 14M-18-14q-10 8 0 16', lighter(skin, 0.5), 3.5),
  );

/**
 * Skin, then mane, in the order that head and coil take them. Without "as const" these would be
 * plain arrays, which cannot be spread into two fixed parameters.
 */
const COLOURS = {
  red: ['#f05040', '#ffd048'],
  gold: ['#ffc038', '#f05040'],
  green: ['#3cc08c', '#ffe070'],
} as const;

/**
 * The car's lamps are at the bottom because it drives down the screen. Its body is 80 wide, a
 * little more than twice the CAR.halfWidth of 36 that counts for a crash.
 */
export default pictures({
  redHead: head(...COLOURS.red),
  redCoil: coil(...COLOURS.red),
  goldHead: head(...COLOURS.gold),
  goldCoil: coil(...COLOURS.gold),
  greenHead: head(...COLOURS.green),
  greenCoil: coil(...COLOURS.green),
  packet: centred(58, 76, packet),
  // From above and ahead, with the packet on its roof.
  car: centred(
    104,
    140,
    oval(0, 10, 50, 58, '#20102840'),
    mirrored(0, slab(-48, -40, 16, 28, '#383040', 6) + slab(-48, 22, 16, 30, '#383040', 6)),
    slab(-40, -54, 80, 114, '#ffd23c', 24),
    inked('M-28 4h56l5 24q-33 8-66 0Z', '#94dcf8'),
    stroke('M-16 22l10-12', '#fff', 4),
    mirrored(0, spot(-24, 47, 8, '#fffbe0')),
    slab(-32, 56, 64, 9, '#dce0ec', 4),
    at(0, -32, 0.92, packet),
  ),
  rush: centred(80, 120, stroke('M-28 56V-10M0 44V-54M28 56V-24', '#ffffff90', 6)),
  bowl: centred(
    236,
    150,
    oval(0, 62, 92, 11, '#20102840'),
    slab(-56, 48, 112, 18, darker(GOLD, 0.2), 8),
    inked('M-108-40a108 26 0 0 1 216 0Z', darker(GOLD, 0.4)),
    repeat(4, (i) => place(yuanbao(60), -98 + i * 45, -76 + (i % 3 ? 0 : 4))),
    inked('M-108-40q108 34 216 0q-4 96-108 96T-108-40Z', GOLD),
    rod('M-108-40q108 34 216 0', lighter(GOLD, 0.4), 9),
    slab(-56, -6, 112, 42, RED, 10),
    label('聚宝盆', 0, 26, 30, '#ffe9a0'),
  ),
  chest: centred(
    130,
    110,
    oval(0, 46, 62, 8, '#20102840'),
    inked('M-54 46V-14q0-32 30-32h48q30 0 30 32v60Z', '#b8503c'),
    mirrored(0, slab(-40, -44, 13, 90, GOLD)),
    stroke('M-53-6H53', INK, 3),
    slab(-12, -16, 24, 28, GOLD, 5) + box(-3, -8, 6, 12, 3, INK),
  ),
  bubble: centred(
    112,
    76,
    inked('M-32-34h64a22 22 0 0 1 0 54H12L0 35l-12-15h-20a22 22 0 0 1 0-54Z', '#ff9c38'),
  ),
});
