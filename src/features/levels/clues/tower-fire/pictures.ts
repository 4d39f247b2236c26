import { centred, combine, pictures } from '../../../../../art/drawing';
import { icon } from '../../../../../art/icons';
import { round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { face } from '../../../../../art/people/still';
import { box, disc, label, repeat, shape, stroke } from '../../../../../art/shapes';
import { DAUGHTER, GUARD, MOTHER } from './looks';

const STEEL = '#ffc83c';
const carton = (x: number, y: number) =>
  solid(slab(x, y, 70, 54), '#dca464', 5, box(x + 28, y, 14, 22, 0, '#f8e4b8'));
const crack = (x: number, y: number) => stroke(`M${x} ${y}l-10 10l16 8l-10 12`, '#3c2424', 6);
const PUFFS = [
  [142, 148, 36],
  [118, 112, 42],
  [52, 70, 42],
  [96, 50, 44],
  [140, 66, 38],
] as const;
const billows = (grow: number, colour: string) =>
  PUFFS.map(([x, y, radius]) => disc(x, y, Math.max(radius + grow, 0), colour)).join('');

export default pictures({
  mother: icon(face(MOTHER)),
  daughter: icon(face(DAUGHTER)),
  guard: icon(face(GUARD)),
  bridge: combine(
    200,
    90,
    stroke(`M4 8H196${repeat(6, (i) => `M${8 + i * 37} 8V56`)}`, '#e8e4ec', 6),
    solid(slab(2, 54, 196, 32), '#dcd0c8'),
    crack(104, 54) + crack(60, 54),
  ),
  crane: combine(
    300,
    250,
    stroke(
      `M90 250V50M122 250V50${repeat(5, (i) => `M90 ${250 - i * 40}l32-20l-32-20`)}`,
      STEEL,
      7,
    ),
    stroke(`M10 46H294L280 70H10${repeat(7, () => 'l19-24l19 24')}M30 46L106 6L250 46`, STEEL, 6),
    solid(slab(8, 60, 46, 40), '#9c98a8') + solid(slab(116, 72, 40, 38), '#bce8fc', 3),
    stroke('M262 72V130q-16 14 0 22t12-8', '#e8e4ec', 5),
  ),
  blaze: combine(
    130,
    130,
    solid(slab(16, 36, 98, 90), '#4c2830', 0) + box(24, 44, 82, 74, 2, '#f8742c'),
    item('fire', 65, 62, 120),
  ),
  scooter: combine(
    190,
    180,
    item('motor-scooter', 95, 92, 176),
    solid(slab(120, 44, 52, 28), '#fff', 3) + item('high-voltage', 158, 30, 60),
  ),
  boxes: combine(150, 114, carton(3, 58) + carton(76, 58) + carton(38, 3)),
  plank: combine(250, 50, solid('M4 8L246 4V38L4 42Z', '#dca464'), crack(128, 6), crack(100, 10)),
  splinter: combine(124, 40, solid('M2 4H112L100 14L122 22L104 36H2Z', '#dca464')),
  hook: combine(
    100,
    190,
    stroke('M42 0V80M58 0V80', '#c8c4d0', 4),
    stroke('M50 110V130Q18 140 24 164T70 172Q80 164 78 150', '#d8dce4', 14),
    solid(round(50, 92, 30), STEEL) + disc(50, 92, 9, '#5c4444'),
  ),
  smoke: combine(190, 190, billows(4, '#9c90a4'), billows(0, '#5c5468'), billows(-14, '#7c7488')),
  gas: centred(
    90,
    140,
    solid(slab(-18, -66, 36, 26), '#e2483f', 3),
    solid('M-38 66V-14Q-38-46 0-46T38-14V66Z', '#8cb8d8', 8),
    label('煤气', 0, 26, 31, '#c82c28'),
  ),
  phone: centred(
    70,
    100,
    solid(slab(-28, -46, 56, 92), '#f4f1ea', 3) + box(-22, -38, 44, 70, 4, '#4cc070'),
    stroke('M-9-16Q-12 8 10 12', '#fff', 9),
  ),
  call: centred(
    150,
    130,
    disc(0, -6, 58, '#fff') + shape('M-18 44L0 64L18 44Z', '#fff') + disc(0, -6, 51, '#3cb464'),
    label('119', 0, 11, 46, '#fff'),
  ),
});
