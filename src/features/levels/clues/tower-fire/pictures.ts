/*
 * Draws the level's props, clue icons and speech bubbles as SVG text and exports them under the
 * names the scenes ask for. Small helpers turn a position, an angle or a size into a fragment, and
 * the drawings join these fragments with plus signs or as arguments. What comes later is painted
 * over what came before, so the order of the pieces is part of each drawing. The faces come from
 * the same looks as the figures in the scenes.
 */
import { centred, combine, pictures } from '../../../../../art/drawing';
import { icon } from '../../../../../art/icons';
import { moved, part, round, slab, solid } from '../../../../../art/people/part';
import { face } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { DAUGHTER, GUARD, MOTHER } from './looks';

const STEEL = '#ffc83c';
/**
 * The box is drawn from its own top left corner, and the translation is written before the
 * rotation, so it turns about that corner. carton(0, 64, -4) keeps its corner at (0, 64) whatever
 * the turn.
 */
const carton = (x: number, y: number, turn: number) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    solid(
      slab(0, 0, 84, 60),
      '#dca464',
      5,
      box(34, 0, 16, 24, 0, '#f8e4b8'),
      box(8, 36, 26, 16, 1, '#fff'),
    ),
  );
/**
 * The origin is the middle of the base and the fire grows upwards, so a flame is placed by where
 * it burns. The tip is at -116: with size 1.25 at y 150 it reaches 150 - 145 = 5, just inside the
 * 190-high blaze. A larger size there would go over the top edge.
 */
const flame = (x: number, y: number, size: number) =>
  moved(
    `translate(${x} ${y}) scale(${size})`,
    solid(
      'M-30 0Q-56-36-30-72Q-26-52-14-50Q-22-90 10-116Q6-84 26-68L36-84Q60-36 30 0Z',
      '#f8602c',
      0,
    ),
    shape('M-18 0Q-34-26-8-44L4-70Q36-30 18 0Z', '#ffd05a'),
  );
/**
 * Drawn around its own origin, so boxes can move it into the gap between the cartons. It is added
 * there after them, which puts it in front. The two chevrons that point inwards are eyes squeezed
 * shut.
 */
const squeezedCat =
  solid('M-32-10L-30-42L-10-26H10L30-42L32-10Q38 24 0 24T-32-10Z', '#f4f1ea', 4) +
  stroke('M-22-12l12 6l-12 6M22-12l-12 6l12 6M-34 8h-14M34 8h14', '#3c2424', 3) +
  oval(0, 11, 6, 7, '#e2607c');
/**
 * Centre and radius put the rim's lowest point at 176 + 30 = 206, which keeps both wheels level
 * and inside the scooter's height of 210.
 */
const wheel = (x: number) =>
  solid(round(x, 176, 30), '#443c48') + solid(round(x, 176, 13), '#d0d4dc', 0);
/**
 * The stick rises from a fixed point at (70, 104), and the turn is made about that point, so the
 * three turns in dream, -28, 0 and 28, open like a fan held in one hand. The pieces sit at -34,
 * -53 and -72 along the stick.
 */
const skewer = (turn: number) =>
  moved(
    `translate(70 104) rotate(${turn})`,
    stroke('M0 0V-86', '#c8945c', 4),
    repeat(3, (i) => solid(round(0, -34 - i * 19, 12, 10), i % 2 ? '#e89c4c' : '#b8542c', 3)),
  );
/**
 * One path is stroked twice, 11 wide in brown and then 6 wide in yellow, which leaves an outline
 * of 2.5 on either side. The wide stroke has to come first or it would cover the steel.
 */
const girders = (path: string) => stroke(path, '#6c3c24', 11) + stroke(path, STEEL, 6);
/**
 * A constant because it is also stroked twice, 19 and then 13 wide, for an outline of 3.
 */
const HOOK = 'M50 110V130Q18 140 24 164T70 172Q80 164 78 150';
const crack = (x: number, y: number) => stroke(`M${x} ${y}l-10 10l16 8l-10 12`, '#3c2424', 6);
/**
 * Each entry is the x, the y and the radius of one disc.
 */
const PUFFS = [
  [142, 148, 36],
  [118, 112, 42],
  [52, 70, 42],
  [96, 50, 44],
  [140, 66, 38],
] as const;
/**
 * Draws all the puffs in one colour, with their radii changed by grow. The smoke stacks three such
 * layers, 4, 0 and -14, as rim, body and lighter core: the first puff gets the radii 40, 36 and
 * 22. Since a whole layer is finished before the next, the discs melt into one cloud instead of
 * showing an edge each. The lower bound of 0 keeps a strong shrink from giving a negative radius,
 * which SVG does not allow.
 */
const billows = (grow: number, colour: string) =>
  PUFFS.map(([x, y, radius]) => disc(x, y, Math.max(radius + grow, 0), colour)).join('');

/**
 * The first two numbers of combine are the width and height that the coordinates must stay within.
 * Repeated parts rely on their step matching their length: a brace of the crane's mast climbs 20 +
 * 20 = 40, the same as the distance between braces, so the five join into one zigzag. The seven on
 * the jib are 38 wide each and run from 10 to 276.
 */
export default pictures({
  mother: icon(face(MOTHER)),
  daughter: icon(face(DAUGHTER)),
  guard: icon(face(GUARD)),
  bridge: combine(
    230,
    120,
    stroke(
      `M4 10L104 22M134 30L226 10${repeat(3, (i) => `M${10 + i * 40} ${12 + i * 4}V70M${220 - i * 38} ${12 + i * 8}V70`)}`,
      '#5c4c68',
      7,
    ),
    solid('M2 56L116 68L228 56V98L130 112L116 96L100 110L2 98Z', '#f0dcc8'),
    stroke('M116 68l-10 12l16 8l-6 10', '#3c2424', 7) + crack(64, 64) + crack(176, 64),
  ),
  crane: combine(
    300,
    250,
    girders(`M90 246V50M122 246V50${repeat(5, (i) => `M90 ${246 - i * 40}l32-20l-32-20`)}`),
    girders(`M10 46H292L280 70H10${repeat(7, () => 'l19-24l19 24')}M30 46L106 8L250 46`),
    solid(slab(8, 60, 46, 40), '#9c98a8') + solid(slab(116, 72, 40, 38), '#bce8fc', 3),
    stroke('M262 72V130q-16 14 0 22t12-8', '#e8e4ec', 5),
  ),
  blaze: combine(
    180,
    190,
    solid(slab(16, 56, 148, 120), '#f0dcc8', 0) + box(25, 65, 130, 104, 2, '#5c2028'),
    flame(52, 168, 0.9) + flame(128, 168, 1) + flame(90, 150, 1.25),
    // The wok that started it.
    solid('M44 140H132Q126 172 88 172T44 140Z', '#443c48', 0) +
      stroke('M130 144l36-12', '#443c48', 9),
    solid(slab(6, 172, 168, 14), '#d0b8a4', 0),
  ),
  scooter: combine(
    230,
    210,
    oval(115, 200, 108, 9, '#00000030') + wheel(46) + wheel(186),
    stroke('M186 170L164 40l-28-4M160 38l-4-26', '#5c5468', 8) +
      solid(round(154, 10, 10, 7), '#bce8fc', 0),
    solid(
      'M8 164Q6 108 56 108H104L112 154H146L156 60H178Q204 100 196 136Q222 142 222 168H170L156 180H84L76 164Z',
      '#54c4b4',
      7,
    ),
    solid('M18 110Q16 88 40 90H104Q114 100 106 110Z', '#5c4444', 3) +
      solid(round(184, 72, 11), '#fff3a0', 0),
    solid(
      'M62 4l8 24l26-12l-12 26l24 12l-28 6l6 24l-26-14l-18 18l-4-26l-28-6l24-16l-10-24l28 10Z',
      '#ffe04c',
      0,
    ),
    solid(slab(30, 40, 66, 26), '#fff', 2) +
      stroke('M44 48v10M52 48v10M72 48v10M80 48v10', '#3c2424', 3),
    stroke('M40 66Q10 90 50 136', '#fff', 5),
  ),
  boxes: combine(
    190,
    186,
    carton(6, 122, 0) + carton(98, 122, 0) + carton(0, 64, -4) + carton(106, 58, 5),
    carton(48, 4, 3) + moved('translate(95 104)', squeezedCat),
  ),
  dream: combine(
    160,
    150,
    solid(round(70, 62, 66, 58), '#fff', 0) +
      solid(round(132, 118, 11), '#fff', 0) +
      solid(round(150, 138, 6), '#fff', 0),
    [-28, 0, 28].map(skewer).join(''),
  ),
  apology: part(
    70,
    solid(slab(-30, -44, 76, 92), '#fff', 0) + label('检讨', 8, -8, 30, '#c82c28'),
    stroke('M-18 10h52M-18 28h36', '#a89c94', 4),
  ),
  plank: combine(
    250,
    64,
    solid(
      'M4 8L124 14L246 4V48L124 58L4 52Z',
      '#dca464',
      7,
      stroke('M40 24h50M160 36h56', '#b07c44', 3),
    ),
    stroke('M128 14l-12 14l18 10l-12 20M116 28l-22 6', '#3c2424', 6),
    repeat(4, (i) => disc(i < 2 ? 18 : 232, 19 + (i % 2) * 19, 3.5, '#5c4444')),
  ),
  splinter: combine(124, 40, solid('M2 4H112L100 14L122 22L104 36H2Z', '#dca464')),
  hook: combine(
    100,
    190,
    stroke('M42 0V80M58 0V80', '#c8c4d0', 4),
    stroke(HOOK, '#4c4460', 19) + stroke(HOOK, '#d8dce4', 13),
    solid(round(50, 92, 30), STEEL) + disc(50, 92, 9, '#5c4444'),
  ),
  smoke: combine(190, 190, billows(4, '#9c90a4'), billows(0, '#5c5468'), billows(-14, '#7c7488')),
  gas: centred(
    100,
    160,
    stroke('M-22-48V-74H22V-48', '#6c8ca8', 7) + solid(slab(-10, -66, 20, 20), '#e2483f', 2),
    solid('M-44 66V-14Q-44-50 0-50T44-14V66Z', '#a8d0e8', 8, box(-44, -14, 88, 5, 0, '#6c8ca8')),
    solid(slab(-36, 66, 72, 11), '#6c8ca8', 0) + label('煤气', 0, 38, 36, '#c82c28'),
  ),
  // It has slid out of her handbag.
  phone: centred(
    110,
    110,
    stroke('M-36-4q10-46 40-6', '#8c4c3c', 5) + solid('M-46-8H16L22 44H-52Z', '#c86c4c', 5),
    moved(
      'translate(20 8) rotate(12)',
      solid(slab(-24, -40, 48, 80), '#3c3850', 0) + box(-19, -33, 38, 62, 4, '#6ce090'),
      stroke('M-8-14Q-10 8 9 11', '#fff', 8),
    ),
  ),
  call: centred(
    150,
    130,
    disc(0, -6, 58, '#fff') + shape('M-18 44L0 64L18 44Z', '#fff') + disc(0, -6, 51, '#3cb464'),
    label('119', 0, 11, 46, '#fff'),
  ),
});
