import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { cutOut, icon } from '../../../../../art/icons';
import { moved, part, slab, solid } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { sitUp } from '../../../../people/movements/basics';
import { CASTAWAY, TOURIST } from './looks';

const phone =
  solid(slab(-20, -34, 40, 68), '#f78cb4', 3) +
  box(-15, -28, 30, 52, 3, '#bce8fc') +
  disc(0, -2, 12, '#6c4434') +
  disc(-1, 2, 9, '#ffdcc0') +
  box(-10, 11, 20, 13, 4, '#ff7a6a') +
  disc(-8, -21, 4, '#f0382e');
const stick = stroke('M0 14V-84', '#4a4458', 7) + moved('translate(0 -110)', phone);
const gun =
  solid('M-46 40L-34-14H-6L-16 44Z', '#7c4030', 3) +
  stroke('M-12 20q24 2 22-22', '#4a3444', 5) +
  solid('M-42-30H40V-36H54V4H40V-2H-42Z', '#ff6a2c', 4);
const crate =
  solid(slab(-78, -14, 156, 80), '#ff7a3c', 7, box(-54, -2, 108, 54, 6, '#fff')) +
  label('救生', 0, 40, 40, '#e2483f') +
  solid('M-92 72Q-60 48-30 62T40 60T92 72Z', '#f8d898', 0);
const seaweed = stroke('M-60-34q-14 20 0 36t-6 36', '#3c8c5c', 9);
const spike = (x: number, y: number, height: number, colour: string) =>
  solid(
    `M${x - 56} ${y}l20 ${-height * 0.5}l14 8L${x} ${y - height}l26 ${height * 0.55}l12-6L${x + 58} ${y}Z`,
    colour,
    12,
  );

export default pictures({
  stick: part(150, stick),
  hand: icon(
    centred(150, 170, moved('rotate(24) translate(0 64)', stick, disc(0, 0, 15, '#ffdcc0'))),
  ),
  slippers: icon(cutOut(6, -24, 110, oval(6, -4, 54, 18, '#3c8c54') + posed(TOURIST))),
  leg: icon(cutOut(96, -30, 120, posed(CASTAWAY, { stance: sitUp }))),
  sign: centred(
    150,
    220,
    solid(slab(-9, 0, 18, 108), '#a8744c', 4),
    solid(slab(-68, -106, 136, 126), '#ffd84a'),
    label('危险', 0, -54, 48, '#d8382e') + label('止步', 0, 2, 48, '#d8382e'),
  ),
  ledge: combine(
    290,
    130,
    solid(
      'M2 14L60 2H250L286 22L250 60L160 80L80 120L2 126Z',
      '#b87450',
      8,
      shape('M0 0H290V24L230 36H0Z', '#ecc08c'),
    ),
    stroke('M70 4L54 34L82 56L56 86L66 120M82 56l40 8l14-14M54 34l-26 12', '#4a2c20', 8),
  ),
  sand: combine(
    270,
    170,
    stroke('M96 110q-14 24 2 48M122 104q16 18 6 40', '#845434', 4),
    solid(
      'M4 20Q80-10 150 8Q200 4 214 36Q262 36 260 70Q250 100 214 92Q200 120 160 104Q130 130 90 114Q50 150 4 136Q-4 80 4 20Z',
      '#f4d48c',
      12,
      repeat(26, (i) => disc((i * 53) % 260, 20 + ((i * 37) % 100), 2 + (i % 3), '#c89c54')),
    ),
    stroke('M120 6l14 30l-16 24l20 22l-8 30M134 36l34 12', '#a87c3c', 5),
    shape('M196 94q16 30 4 74h34q-10-44 0-76Z', '#f4d48caa'),
    repeat(10, (i) => disc(190 + (i % 4) * 16, 108 + i * 6, 4, '#d8ac60')),
  ),
  reef: combine(
    420,
    220,
    oval(210, 188, 208, 30, '#e8fcfc'),
    spike(130, 180, 140, '#585c78') +
      spike(230, 180, 174, '#585c78') +
      spike(340, 190, 130, '#585c78'),
    // She is not the first.
    moved('translate(286 150) rotate(16) scale(0.9)', stick),
    spike(70, 200, 110, '#7c80a0') +
      spike(176, 206, 116, '#7c80a0') +
      spike(290, 208, 90, '#7c80a0'),
    repeat(9, (i) => disc(36 + i * 43, 200 + (i % 2) * 5, 14, '#e8fcfc')),
  ),
  buoy: thing('ring-buoy', { size: 120 }),
  bottle: centred(
    150,
    100,
    moved(
      'rotate(14)',
      solid(
        'M-64-26H-40l8 5l8-5H22L48-11V11L22 26H-24l-8-5l-8 5H-64Z',
        '#d4f0fc',
        4,
        box(-22, -26, 42, 52, 0, '#3c9cdc'),
      ),
      label('水', -1, 11, 30, '#fff') + solid(slab(48, -11, 14, 22), '#d4f0fc', 2),
    ),
    solid('M-72 46Q-70 0-40 14T10 30T66 46Z', '#f0c880', 0),
  ),
  box: centred(
    190,
    150,
    crate,
    solid(slab(-84, -44, 168, 32), '#f4f1ea'),
    stroke('M-24-44v-14h48v14', '#4a4458', 7),
    seaweed,
  ),
  openBox: centred(
    190,
    150,
    solid('M-78-14L-68-72H68L78-14Z', '#f4f1ea', 0, box(-58, -62, 116, 50, 6, '#c8e4f0')),
    crate,
  ),
  gun: centred(120, 100, gun),
  heldGun: part(90, moved('rotate(-40) scale(0.7) translate(26 -24)', gun)),
  flare: centred(
    220,
    220,
    repeat(12, (i) => moved(`rotate(${i * 30})`, shape('M0-30L9-84L0-106L-9-84Z', '#f83c4c'))),
    disc(0, 0, 40, '#f83c4c') + disc(0, 0, 27, '#fff3c8'),
  ),
  boat: combine(
    230,
    150,
    stroke('M160 96V8', '#5c4444', 6) + shape('M162 8l42 14l-42 14Z', '#ffd84a'),
    solid(slab(70, 46, 80, 54), '#fff') +
      repeat(2, (i) => box(80 + i * 34, 58, 24, 20, 4, '#5cb4e8')),
    solid('M4 84L60 96H224L206 140H40Z', '#e2574c') + oval(120, 141, 104, 8, '#d4f0fc'),
  ),
  tea: thing('teacup-without-handle', { size: 56 }),
});
