import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { CHECKS } from '../../../../../art/fabrics';
import { chandelier, painting } from '../../../../../art/furniture';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { head, moved, round, solid } from '../../../../../art/people/part';
import { box, disc, faint, label, mirrored, oval, repeat, stroke } from '../../../../../art/shapes';
import { bicycle, sportsCar } from '../../../../../art/vehicles';

const GOLD = '#ffcf40';
const INK = '#3a3048';
const SKIN = { fill: '#ffdcc0', shade: '#f8c0a0', line: '#c98060' };

const bar = (colour: string, ...marks: string[]) =>
  solid('M-44-24H44L58 24H-58Z', colour, 5, ...marks);
const bottle = (x: number, y: number) =>
  stroke(`M${x} 96V${y}`, '#8c7458', 2) +
  inked(`M${x - 4} ${y}h8v14q8 4 8 14v32h-24v-32q0-10 8-14Z`, '#48a860') +
  box(x - 10, y + 34, 20, 14, 0, '#fff0c0');
const onScreen = (back: string, strip: string, words: string) =>
  centred(
    232,
    128,
    box(-116, -64, 232, 128, 0, back),
    box(-116, 26, 232, 38, 0, strip),
    label(words, 0, 56, 30, '#fff'),
  );

export default pictures({
  glasses: centred(
    190,
    90,
    rod('M-14-6q14-12 28 0', INK, 6),
    mirrored(
      0,
      disc(-48, 0, 35, '#c8f4ffb0') +
        rod(`${round(-48, 0, 35)}M-84-8l-6-16`, INK, 6) +
        stroke('M-64-4l16-16', '#fff', 5),
    ),
  ),
  case: centred(
    260,
    120,
    oval(0, 46, 124, 12, '#0003'),
    solid(round(0, 0, 124, 52), '#3c7c94', 6),
    oval(0, -2, 110, 40, '#e0f0f0'),
  ),
  /** Hangs from the upper lip, and stretches in its middle. */
  jaw: {
    ...combine(
      64,
      52,
      solid('M2 0V22Q2 50 32 50T62 22V0', SKIN, 0),
      inked('M12 8q0-6 6-6h28q6 0 6 6V24q0 16-20 16T12 24Z', '#8c2440'),
      box(18, 3, 28, 7, 2, '#fff') + oval(32, 31, 13, 7, '#f0708a') + box(23, 35, 18, 5, 2, '#fff'),
    ),
    slice: [0, 14, 0, 32],
  },
  poppingEyes: centred(
    110,
    60,
    ...[-24, 24].map((x) => spot(x, 0, 22, '#fff') + disc(x + 5, 1, 4.5, INK)),
  ),
  warPaint: head(
    faint(0.6, disc(-20, 28, 13, '#f0483e'), disc(48, 26, 9, '#f0483e')),
    stroke('M-30 4l-9-3m9 8l-9 3M0-26q14-5 28 0M2 26q-6 8-3 16', '#a86848', 2),
    disc(38, 40, 4, INK) + stroke('M38 40q10 0 12 8', INK, 1.5),
  ),

  // Both reach from her hem to the floor.
  longLegs: combine(
    170,
    190,
    oval(85, 180, 70, 9, '#0003'),
    solid(
      'M44 0H126Q140 90 162 176Q85 192 8 176Q30 90 44 0Z',
      '#e03848',
      7,
      stroke('M0 164Q85 182 170 164', GOLD, 6),
    ),
    inked('M96 6Q70 100 74 183L136 180Q116 90 96 6Z', '#8c2030'),
    solid('M96 10Q120 70 108 110L106 162L122 176H94L92 110Q84 70 96 10Z', SKIN, 3),
    inked('M92 164l14 4l22 12h-24l-8-6v8h-4Z', GOLD),
  ),
  stilts: combine(
    170,
    190,
    oval(85, 182, 56, 7, '#0003'),
    mirrored(
      87,
      rod('M68 72L62 182', '#c8a068', 9) +
        slab(50, 70, 38, 10, '#94684a', 2) +
        stroke('M58 92l16 4m-16 4l16 4', '#e03848', 4),
    ),
  ),

  interview: onScreen('#68b0f0', '#d83038', '本市首富专访'),
  wanted: onScreen('#c8c8cc', INK, '欠钱不还名单'),
  painting: combine(
    190,
    150,
    place(painting(190, 130), 0, 0),
    slab(30, 116, 130, 32, GOLD, 4),
    label('价值一亿', 95, 141, 26, '#8c3020'),
  ),
  hole: centred(
    190,
    150,
    inked('M-88-20L-60-64L-10-52L40-68L86-30L72 10L84 52L20 66L-30 52L-76 60Z', '#c07858'),
    inked('M-66-14L-48-44L-8-36L36-48L64-22L54 10L60 38L18 46L-28 36L-58 42Z', '#b8e8fc'),
    thingAt('rat', -40, -30, 76),
  ),
  chandelier: combine(170, 230, place(chandelier(120, true), 0, 0, { width: 170, height: 230 })),
  bottles: combine(
    170,
    230,
    stroke('M85 0V70M20 96L85 66L150 96', '#8c7458', 3),
    rod('M14 96H156', '#a07c58', 6),
    repeat(5, (i) => bottle(25 + i * 30, 116 + (i % 2) * 34)),
  ),
  car: combine(226, 90, place(sportsCar('#f8b820'), 0, 0, { width: 226 })),
  bicycle: combine(170, 112, place(bicycle('#a86040'), 0, 0, { width: 170 })),
  gold: centred(
    130,
    80,
    bar(GOLD),
    label('999', 0, 13, 32, '#b87818'),
    stroke('M44-38v24m-12-12h24', '#fff', 4),
  ),
  brick: centred(
    130,
    80,
    slab(-56, -24, 112, 50, '#c05838', 3),
    repeat(3, (i) => disc(i * 30 - 20, 4, 8, '#6c3020')),
    inked('M-56-24h44q-6 14-16 10t-8 22t-20 2Z', GOLD),
  ),
  handbag: centred(
    120,
    130,
    rod('M-24-14q0-44 24-44t24 44', GOLD, 5),
    solid(
      'M-42-18H42L52 56H-52Z',
      '#f890b8',
      6,
      stroke(
        repeat(6, (i) => `M${i * 26 - 100}-20l80 80m0-80l-80 80`),
        '#e070a0',
        2,
      ),
    ),
    thingAt('gem-stone', -20, -6, 40),
  ),
  sack: centred(
    120,
    130,
    solid(
      'M-14-36L-28-58H28L14-36Q58-10 52 56H-52Q-58-10-14-36Z',
      '#f0ecdc',
      6,
      faint(0.3, CHECKS),
    ),
    rod('M-16-36H16', '#d83038', 4) + label('化肥', 0, 28, 38, '#287848'),
  ),
  deed: centred(
    130,
    110,
    slab(-60, -50, 120, 100, '#c82830', 6),
    spot(0, -22, 14, GOLD),
    label('房产证', 0, 30, 35, GOLD),
  ),
  debt: centred(
    150,
    130,
    moved(
      'rotate(-6)',
      slab(-66, -54, 132, 108, '#fff8e0', 2),
      label('欠条', 0, -10, 42, INK),
      label('八百万', 0, 36, 38, '#d82c30'),
    ),
  ),
  panda: centred(
    150,
    180,
    oval(0, 78, 62, 10, '#0003'),
    solid('M44 50q34-6 24-44q-6 22-26 22Z', '#e0a458', 0),
    solid(round(0, 36, 46, 44), '#ffffff', 5),
    mirrored(
      0,
      solid(round(-38, -64, 17), INK, 0) +
        solid(round(-34, 68, 21, 15), INK, 0) +
        solid(round(-32, 22, 15, 25), INK, 0),
    ),
    solid(round(0, -30, 52, 42), '#ffffff', 4),
    mirrored(0, oval(-21, -32, 13, 16, INK) + disc(-19, -34, 5, '#fff') + disc(-18, -34, 2.5, INK)),
    solid('M-7-6v12q7 10 14 0V-6Z', '#f0708a', 0) + oval(0, -15, 8, 5, INK),
  ),
  paintPuddle: centred(150, 40, oval(0, 0, 70, 15, INK), oval(24, 2, 30, 8, '#fff')),
});
