import { combine, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { cutOut, icon } from '../../../../../art/icons';
import { part, round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { face, posed } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { FAINTED, SUSPECTS } from './looks';

const SCRATCHES = stroke(
  repeat(3, (i) => `M-8 ${8 + i * 9}l16 6`),
  '#f0605c',
  3,
);

export default pictures({
  bag: thing('handbag', { size: 140 }),
  pouch: thing('handbag', { size: 130, tint: '#58a8d8' }),
  backpack: thing('backpack', { size: 150 }),
  phone: thing('mobile-phone', { size: 90 }),
  wallet: thing('purse', { size: 100 }),
  wrench: thing('wrench', { size: 110 }),
  toolbox: thing('toolbox', { size: 160 }),
  noodles: thing('steaming-bowl', { size: 120 }),
  stain: combine(
    150,
    100,
    solid(
      'M14 50Q4 20 50 22Q80 4 116 22Q152 30 138 58Q140 88 90 82Q50 98 28 78Q4 72 14 50Z',
      '#f0509c',
      0,
      oval(96, 38, 18, 6, '#ffa8d0'),
    ),
    item('lotion-bottle', 40, 62, 60, 80),
  ),
  clawMarks: combine(
    110,
    70,
    stroke(
      repeat(4, (i) => `M${22 + i * 22} 6q2 30-14 58`),
      '#8c8478',
      5,
    ),
  ),
  hair: combine(
    120,
    70,
    stroke(
      repeat(
        5,
        (i) => `M${8 + i * 6} ${16 + i * 9}q24-${22 - i * 3} 44 0t${44 - i * 2} ${i * 3 - 8}`,
      ),
      '#54434a',
      3,
    ),
  ),
  lightSwitch: combine(
    90,
    110,
    solid(slab(4, 4, 82, 102), '#ffffff', 4) +
      solid(slab(28, 18, 34, 48), '#e2574c', 4) +
      label('关', 45, 96, 24, '#55607c'),
  ),
  belt: combine(
    90,
    190,
    disc(45, 12, 9, '#8a5a34'),
    stroke('M45 14Q10 60 28 170M45 14Q80 60 62 150', '#a82c38', 9) +
      stroke('M52 148h20v24h-20Z', '#ffd05a', 5),
  ),
  pills: combine(
    100,
    130,
    solid(slab(24, 4, 52, 22), '#ffffff', 3) +
      solid('M20 26H80Q94 30 94 46V126H6V46Q6 30 20 26Z', '#5cc090', 6),
    box(10, 56, 80, 48, 0, '#fff') + label('减肥药', 50, 90, 25, '#c8382e'),
  ),
  curtain: combine(
    184,
    440,
    solid(
      slab(1, 1, 182, 438),
      '#f8b8c8',
      0,
      repeat(5, (i) => box(12 + i * 36, 0, 14, 440, 0, '#f0a0b8')),
    ),
  ),
  burst: combine(
    560,
    560,
    solid(round(280, 280, 274), '#f8785c', 0),
    disc(280, 280, 236, '#ffc878'),
  ),
  towel: part(60, solid('M-20-2H20L24 48H-24Z', '#ffffff', 4, box(-30, 32, 60, 7, 0, '#4c9ce0'))),
  scratches: part(50, SCRATCHES),
  scratchedArm: cutOut(
    0,
    20,
    70,
    solid('M-14-14H14L12 44Q18 60 0 60T-12 44Z', '#ffdcc0', 4) + SCRATCHES,
  ),
  paleFace: icon(face(FAINTED)),
  stripes: icon(cutOut(0, -160, 130, posed(SUSPECTS[2]))),
});
