import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { cutOut, icon } from '../../../../../art/icons';
import { moved, part, round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { posed } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { sitUp } from '../../../../people/movements/basics';
import { CASTAWAY, TOURIST } from './looks';

const phone = solid(slab(-20, -34, 40, 68), '#f78cb4', 3) + box(-15, -28, 30, 52, 3, '#bce8fc');
const stick = stroke('M0 14V-84', '#4a4458', 7) + moved('translate(0 -110)', phone);
const gun =
  solid('M-46 40L-34-14H-6L-16 44Z', '#7c4030', 3) +
  stroke('M-12 20q24 2 22-22', '#4a3444', 5) +
  solid('M-42-30H40V-36H54V4H40V-2H-42Z', '#ff6a2c', 4);
const crate = solid(slab(-70, -14, 140, 72), '#f4f1ea') + label('救生', 0, 38, 40, '#e2483f');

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
    240,
    110,
    solid('M2 4H236L210 44L130 66L60 100L2 106Z', '#dcac7c', 8),
    stroke('M70 6L54 30L78 48L56 72L62 96M78 48l30 6', '#4a2c20', 7),
  ),
  sand: combine(
    220,
    130,
    solid('M0 72H214L180 96L60 104L0 126Z', '#a06e4c', 6),
    solid('M2 76Q50 56 76 14Q96-4 120 22Q160 62 212 72L200 98L186 80L160 96L146 80Z', '#f4d48c', 8),
    repeat(9, (i) => disc(64 + i * 9, 36 + (i % 3) * 14, 3, '#c89c54')),
    repeat(6, (i) => disc(150 + i * 11, 106 + (i % 2) * 16, 5, '#f4d48c')),
  ),
  reef: combine(
    340,
    170,
    oval(170, 144, 168, 24, '#e8fcfc'),
    solid('M20 144L60 40L100 96L150 8L204 90L256 34L320 144Q170 166 20 144Z', '#6c7088', 12),
    solid('M70 152L110 100H220L262 152Q170 166 70 152Z', '#8c90a4', 8),
  ),
  jump: combine(
    190,
    260,
    stroke(round(100, 212, 78, 36), '#fff3a0', 7),
    repeat(5, (i) => disc(14 + i * 34 - i * i * 3.2, 14 + i * i * 6.4, 9, '#fff3a0')),
    solid('M70 146H130L100 204Z', '#ffd84a', 3),
  ),
  phone: centred(130, 120, moved('translate(34 -16) rotate(20)', phone), item('crab', -14, 14, 92)),
  bottle: centred(
    130,
    70,
    solid('M-60-24H20L42-10V10L20 24H-60Z', '#d4f0fc', 4, box(-36, -24, 44, 48, 0, '#f4786c')),
    solid(slab(42, -12, 14, 24), '#3c7cc8', 2),
  ),
  shark: combine(
    130,
    100,
    oval(65, 84, 62, 13, '#d4f0fc'),
    solid('M20 84Q44 16 104 6Q86 48 108 84Z', '#5c6884', 8),
  ),
  box: centred(150, 120, crate, solid(slab(-74, -40, 148, 28), '#ff7a3c')),
  openBox: centred(150, 120, solid('M-70-14L-60-56H60L70-14Z', '#ffe8c0', 0), crate),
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
