import { centred, combine, pictures } from '../../../../../art/drawing';
import { fluff } from '../../../../../art/fabrics';
import { mobile } from '../../../../../art/furniture/mobile';
import { cutOut, icon } from '../../../../../art/icons';
import { at, rod, spot } from '../../../../../art/map';
import { GOLD, head, moved, part, slab, solid } from '../../../../../art/people/part';
import { face, posed } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { FAINTED, SUSPECTS } from './looks';

const SCRATCHES = stroke(
  repeat(3, (i) => `M-8 ${8 + i * 9}l16 6`),
  '#f0605c',
  3,
);

const handbag = (colour: string) =>
  centred(
    140,
    130,
    rod('M-30-14Q-30-58 0-58T30-14', colour, 7) +
      solid('M-52-20H52L64 50Q64 60 54 60H-54Q-64 60-64 50Z', colour, 7),
    solid('M-52-20H52L56 10Q0 36-56 10Z', colour, 3) + spot(0, 20, 8, GOLD),
  );

const BOWL = solid(
  'M-56-20H56Q50 22 22 26H-22Q-50 22-56-20Z',
  '#ffffff',
  5,
  stroke('M-56-8H56', '#d8483c', 5),
);

export default pictures({
  bag: handbag('#e8883c'),
  pouch: handbag('#58a8d8'),
  backpack: centred(
    140,
    150,
    rod('M-16-56q16-26 32 0', '#38887c', 6) +
      solid('M-58 70V-6Q-58-60 0-60T58-6V70Z', '#58c0b0', 8),
    solid('M-38 14H38V60H-38Z', '#ffe08c', 4) +
      stroke('M-38 28H38M-40-16Q0-50 40-16', '#38887c', 3),
  ),
  phone: mobile(
    '#dcecf8',
    box(-18, -28, 28, 14, 4, '#fff') + box(-10, -8, 28, 14, 4, '#ffd05a'),
    spot(24, -38, 9, '#f0483c'),
  ),
  wallet: centred(
    100,
    84,
    moved('rotate(-10)', solid(slab(-30, -32, 54, 30), '#ffd8dc', 0)),
    solid(slab(-44, -18, 88, 56), '#f070a0', 5) +
      solid(slab(14, 0, 32, 20), '#d84880', 0) +
      spot(26, 10, 5, GOLD),
  ),
  wrench: centred(
    110,
    110,
    moved(
      'rotate(55)',
      solid('M-9 56V-14Q-34-30-16-56L-9-34H9L16-56Q34-30 9-14V56Z', '#d4dce8', 4) +
        rod('M0 14V52', '#e0483c', 18),
    ),
  ),
  toolbox: centred(
    150,
    120,
    rod('M-24-30V-50H24V-30', '#54505c', 8) + solid(slab(-68, -6, 136, 62), '#e0483c', 6),
    solid('M-56-32H56L70-4H-70Z', '#f06850', 3) + solid(slab(-12, -12, 24, 26), '#d4dce8', 0),
  ),
  duck: centred(
    80,
    66,
    solid('M-34 0Q-16 10-4 0Q-12-28 10-28T22 0Q36 28 0 28T-34 0Z', '#ffd840', 4),
    solid('M24-16l13 5l-13 6Z', '#f87838', 0) + disc(13, -15, 3, '#2c2428'),
  ),
  bathCap: head(
    solid(
      'M-68-18Q-84-92 0-92T66-22Z',
      '#ffffff',
      5,
      repeat(6, (i) => disc(-46 + i * 18, i % 2 ? -70 : -46, 7, '#d8b8c8')),
    ),
    solid(fluff(-2, -22, 66, 4, 18), '#ffffff', 0),
  ),
  mitt: part(
    50,
    solid('M-17-4H17V32Q0 46-17 32Z', '#f0589c', 3, stroke('M-17 10H17M-17 20H17', '#54384c', 2)),
  ),
  noodles: centred(
    130,
    110,
    at(
      0,
      24,
      1,
      solid(fluff(0, -26, 44, 14, 9), '#f8dc88', 3),
      spot(-16, -34, 13, '#ffffff'),
      disc(-16, -34, 7, '#f8a828'),
    ),
    solid('M6-18l28-4l4 18l-30 2Z', '#a85838', 2) + at(0, 24, 1, BOWL),
  ),
  emptyBowls: centred(130, 90, at(0, -6, 1, BOWL), at(0, 16, 1, BOWL)),
  table: combine(
    640,
    250,
    solid(
      'M40 4H600L636 110V246H4V110Z',
      '#fff6ec',
      0,
      repeat(8, (i) => box(20 + i * 80, 0, 40, 250, 0, '#f0605c70')),
      repeat(3, (i) => box(0, 30 + i * 80, 640, 40, 0, '#f0605c70')),
      box(0, 110, 640, 140, 0, '#80302820'),
    ),
  ),
  stain: combine(
    150,
    100,
    solid(
      'M14 50Q4 20 50 22Q80 4 116 22Q152 30 138 58Q140 88 90 82Q50 98 28 78Q4 72 14 50Z',
      '#f0509c',
      0,
      oval(96, 38, 18, 6, '#ffa8d0'),
    ),
    moved(
      'rotate(-16 44 60)',
      solid(slab(6, 46, 62, 32), '#ffffff', 3),
      solid(slab(68, 54, 14, 16), '#8c3c78', 0),
      label('染发', 37, 71, 24, '#d82c7c'),
    ),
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
    540,
    solid(
      slab(1, 1, 182, 538),
      '#f8b8c8',
      0,
      repeat(5, (i) => box(12 + i * 36, 0, 14, 540, 0, '#f0a0b8')),
    ),
  ),
  burst: combine(
    560,
    560,
    solid(
      `M556 280${repeat(32, (i) => `L${280 + Math.cos((i * Math.PI) / 16) * (i % 2 ? 232 : 276)} ${280 + Math.sin((i * Math.PI) / 16) * (i % 2 ? 232 : 276)}`)}Z`,
      '#f8785c',
      0,
    ),
    disc(280, 280, 214, '#ffc878'),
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
