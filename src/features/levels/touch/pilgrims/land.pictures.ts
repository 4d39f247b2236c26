import { backdrop } from '../../../../../art/backdrops';
import { underLight } from '../../../../../art/colour';
import { centred, pictures } from '../../../../../art/drawing';
import { fluff } from '../../../../../art/fabrics';
import { halo } from '../../../../../art/furniture';
import { inked, rod, slab } from '../../../../../art/map';
import { moved, round, solid } from '../../../../../art/people/part';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const deadTree = rod('M0 0V-150M0-70L-44-120V-150M0-100L40-140L70-146M40-140V-176', '#7a5a48', 11);

/** The road west, between crags. */
const land = [
  shape(
    'M0 470L90 380L170 450L260 400L380 520L500 430L600 500L740 410L860 480L1000 390V700H0Z',
    '#c898a0',
  ),
  shape('M0 580Q160 500 340 570T700 560T1000 550V760H0Z', '#d8a080'),
  box(0, 660, 1000, 674, 0, '#e0b478'),
  shape('M0 740Q500 700 1000 740V1170Q500 1220 0 1170Z', '#f0d09c'),
  stroke(
    repeat(14, (i) => `M${(i * 233) % 1000} ${830 + ((i * 97) % 330)}h${30 + (i % 3) * 20}`),
    '#d8b07c',
    5,
  ),
  stroke(
    repeat(12, (i) => `M${i * 86 + 20} ${1240 + ((i * 37) % 80)}l-8-20m8 20v-26m0 26l10-20`),
    '#a09850',
    4,
  ),
  moved('translate(110 700)', deadTree) + moved('translate(900 690) scale(-1.2 1.2)', deadTree),
  solid('M226 1310v-84q0-34 48-34t48 34v84Z', '#c8c4c0', 6),
  label('西天', 274, 1246, 32, '#c8402f') + label('还很远', 274, 1286, 26, '#5a4a48'),
  solid('M690 1300q4-44 44-44t50 44Z', '#b8a898', 6),
].join('');

const stars = repeat(40, (i) => disc((i * 379) % 1000, (i * i * 53) % 420, 2 + (i % 2), '#fff4c8'));

export default pictures({
  night: backdrop(box(0, 0, 1000, 700, 0, '#2c2858'), stars, underLight('#8880b8', land)),
  dawn: backdrop(
    box(0, 0, 1000, 700, 0, '#ffd8a0'),
    repeat(9, (i) =>
      moved(`rotate(${i * 22 - 88} 450 520)`, shape('M450 520l-80-900h160Z', '#ffe6b8')),
    ),
    disc(450, 500, 110, '#ff9058'),
    land,
  ),
  moon: centred(
    240,
    240,
    halo(0, 0, 116),
    disc(0, 0, 78, '#fff0b0'),
    oval(-30, -24, 18, 14, '#f0d888') + disc(28, 26, 20, '#f0d888') + disc(30, -38, 9, '#f0d888'),
  ),
  palace: centred(
    200,
    190,
    slab(-48, -14, 96, 62, '#e8544c'),
    repeat(3, (i) => box(-38 + i * 28, 14, 20, 34, 8, '#ffe680')),
    inked('M-78-22Q-34-22-24-52H24Q34-22 78-22Q66-4 48-6H-48Q-66-4-78-22Z', '#4cb8b0'),
    inked('M-44-62Q-14-62 0-88Q14-62 44-62Q36-48 22-50H-22Q-36-48-44-62Z', '#4cb8b0'),
    slab(-48, 46, 96, 36, '#8c2c48', 6) + label('广寒宫', 0, 74, 27, '#ffe680'),
  ),
  darkCloud: centred(
    270,
    170,
    solid(fluff(14, -14, 96, 46, 9), '#5c5884', 8),
    solid(fluff(-6, 30, 112, 40, 10), '#6c6894', 8),
  ),
  fairyCloud: centred(300, 110, solid(fluff(0, 0, 124, 32, 11), '#fff0f8', 6)),
  grave: centred(
    180,
    220,
    oval(0, 92, 86, 16, '#4c3c5c'),
    solid('M-58 92V-40q0-56 58-56t58 56V92Z', '#c8c8d8', 8),
    label('猴', 0, -14, 50, '#4c4460') + label('哥', 0, 44, 50, '#4c4460'),
    rod(round(0, -88, 44, 12), '#ffd95a', 7),
  ),
});
