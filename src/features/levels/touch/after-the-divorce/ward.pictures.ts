/** The hospital ward in which he brings her the papers. */
import { room } from '../../../../../art/backdrops';
import { pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { moved, solid } from '../../../../../art/people/part';
import { portrait } from '../../../../../art/people/still';
import { box, label, mirrored, repeat, stroke } from '../../../../../art/shapes';
import { NEIGHBOUR } from './cast';

const STEEL = '#b8c8d4';
const BONE = '#e4f4fc';

const xRay = [
  slab(214, 210, 270, 170, '#e8eef4', 8),
  box(226, 222, 118, 118, 4, '#1c3450') + box(354, 222, 118, 118, 4, '#1c3450'),
  stroke('M276 242l8 32M294 292l-6 28', BONE, 15),
  stroke('M268 238h2M282 235h2M280 324h2M294 326h2', BONE, 16),
  stroke('M262 288l12-4M304 274l12-8M306 286h12', '#ff6058', 4),
  // Where his heart should be, there is nothing.
  mirrored(413, stroke('M413 232v98M406 244q-34 0-38 18M406 318q-30 0-34 10', BONE, 6)),
  label('?', 440, 306, 48, '#ff6058'),
  label('她的腿', 285, 370, 26, '#34506c') + label('他的良心', 413, 370, 26, '#34506c'),
].join('');

const ceiling =
  box(0, 0, 1000, 130, 0, '#78b8b4') +
  box(0, 130, 1000, 10, 0, '#4c8c94') +
  repeat(3, (i) => slab(60 + i * 320, 112, 240, 22, '#fcfff0', 10));

const door = [
  slab(620, 330, 220, 520, '#e8eef4') + box(636, 346, 188, 504, 0, '#386070'),
  inked('M824 346L790 366V868L824 850Z', '#78b8c8'),
  slab(548, 210, 240, 84, '#2c88b8', 10) + label('骨科病房', 694, 266, 40, '#fff'),
  spot(584, 252, 26, '#fff') + stroke('M584 238v28M570 252h28', '#30a878', 9),
].join('');

/** The next bed has the best seat, and a melon. */
const nextBed = [
  box(-30, 412, 620, 442, 0, '#6ca8a4'),
  slab(330, 464, 200, 200, '#f4f8fc', 24),
  place(portrait(NEIGHBOUR), 340, 400, { width: 180 }),
  thingAt('watermelon', 412, 524, 76),
  shadow(430, 916, 140, 10) + rod('M318 760v150M548 760v150', STEEL, 10),
  solid('M330 590H536L566 840H300Z', '#f4f8fc', 8, stroke('M322 640H546', '#78b8e0', 16)),
  solid('M-30 412H300Q270 640 296 860H-30Z', '#a4d8f0', 8),
  stroke(
    repeat(6, (i) => `M${20 + i * 46} 420q-8 200 2 380`),
    '#7cbce0',
    5,
  ),
  rod('M-30 410H590', STEEL, 8),
].join('');

const drip = [
  rod('M226 1090V480M196 486h84M190 1104l36-16l36 16', STEEL, 7),
  slab(246, 496, 52, 76, '#f4fcff', 14) + box(250, 528, 44, 40, 10, '#ffe08c'),
  stroke('M272 572q0 60-30 110t10 260', '#f4fcff', 4),
].join('');

/** What he has brought to her sickbed: one apple core. */
const trolley = [
  inked('M330 1180H800L850 1310H290Z', '#f4e4c4') + slab(290, 1310, 560, 30, '#c8a878'),
  shadow(716, 1270, 62, 10) + rod('M666 1226q50-110 100 0', '#c88c48', 7),
  inked('M700 1188h32q-16 20 2 44h-36q18-24 2-44Z', '#fff4d0'),
  inked('M694 1190q22-26 44 0Z', '#e0443c'),
  solid('M654 1220H778L764 1272H668Z', '#dca564', 6) + label('慰问品', 716, 1256, 28, '#7c3018'),
  moved('rotate(-50 590 1250)', slab(556, 1243, 72, 14, '#34405c', 6)),
].join('');

const ward = room(
  {
    wall: '#c4ece0',
    paper: 'tiles',
    floor: '#7cb4b8',
    boards: 'checks',
    skirting: '#4c8c94',
    line: 820,
  },
  ceiling,
  moved('translate(0 -46)', xRay),
  moved('translate(20 -64)', nextBed),
  moved('translate(-20 -30)', door),
  drip,
  trolley,
);

export default pictures({ ward });
