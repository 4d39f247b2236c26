import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { at, bunting, inked, rod, scatter, shadow, slab, spot } from '../../../../../art/map';
import { face } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { SWEETHEART } from './cast';

const WALL = '#bce4d4';
const FRAME = '#fff6e8';
const DARK = '#38344c';
const HEART = 'M0 40C-70-6-36-58 0-22C36-58 70-6 0 40Z';

/** A device on the door, and what it shows. */
const panel = (screen: string, ...shown: string[]) =>
  centred(
    130,
    130,
    slab(-60, -60, 120, 120, DARK, 16),
    box(-50, -50, 100, 100, 10, screen),
    ...shown,
  );
const sign = (name: string) => place(thing(name, { size: 84 }), -42, -42);
const handset = (...shown: string[]) =>
  centred(
    76,
    110,
    slab(-32, -52, 64, 104, '#f878a8', 10),
    box(-26, -44, 52, 86, 5, '#e8f8ff'),
    ...shown,
  );
const corner = (x: number, y: number) =>
  box(x, y, 28, 28, 0, DARK) +
  box(x + 5, y + 5, 18, 18, 0, '#fff') +
  box(x + 9, y + 9, 10, 10, 0, DARK);
const lips =
  inked('M-40 0Q-22-30 0-16Q22-30 40 0Q26 30 0 30T-40 0Z', '#f04860') +
  stroke('M-38 0Q0 12 38 0', '#901c34', 3) +
  oval(-12, 18, 9, 3, '#ffb0b8');

export default pictures({
  landing: room(
    { wall: WALL, floor: '#e4c8a8', boards: 'checks', line: 880, wainscot: '#78b4a4' },
    slab(532, 356, 268, 526, FRAME, 8),
    box(550, 374, 232, 506, 0, '#ffc8d8'),
    box(550, 800, 232, 80, 0, '#f8a8c0'),
    at(666, 580, 2, shape(HEART, '#f8688c')),
    at(666, 306, 1.5, inked(HEART, '#f8688c')),
    label('心房', 666, 320, 36, '#fff'),
    slab(212, 216, 250, 250, FRAME, 10),
    box(228, 232, 218, 222, 4, '#ffc8d8'),
    shape('M228 232h50Q270 330 228 380ZM446 232h-50Q404 330 446 380Z', '#f890b0'),
    spot(268, 520, 6, '#c89858'),
    shadow(726, 1290, 60, 12),
    place(thing('sunflower', { size: 130 }), 661, 1106),
    inked('M680 1220H772L758 1290H694Z', '#d87850'),
  ),
  sill: combine(274, 30, slab(2, 2, 270, 26, FRAME, 6)),
  mat: combine(
    250,
    76,
    inked('M24 4H226L246 72H4Z', '#d85860'),
    label('闲人免进', 125, 50, 32, '#ffe8c8'),
  ),
  bedroom: room(
    { wall: '#ffc8d8', paper: 'stripes', floor: '#e8b890', boards: 'planks', line: 860 },
    at(0, 170, 3, bunting(0, 0, 333, 20)),
    at(500, 620, 7.4, shape(HEART, '#f8a0b8')),
    at(500, 620, 6, shape(HEART, '#f8789c')),
    rug(500, 1130, 640, '#fff0f0', '#f8a0b8'),
  ),
  door: combine(
    232,
    506,
    slab(1, 1, 230, 504, '#ffffff', 3),
    slab(20, 20, 192, 300, '#f0ecec', 10),
    slab(20, 344, 192, 138, '#f0ecec', 10),
    spot(26, 332, 12, '#c8c0c0'),
  ),
  doorSign: centred(216, 56, slab(-104, -24, 208, 48, '#fffaf0', 8)),

  lock0: centred(
    130,
    130,
    rod('M-26-8V-30a26 26 0 0 1 52 0V-8', '#c8d0dc', 12),
    slab(-46, -12, 92, 72, '#f8c840', 12),
    disc(0, 14, 11, DARK),
    box(-4, 16, 8, 28, 3, DARK),
  ),
  lock1: panel(
    '#fff',
    repeat(144, (i) =>
      scatter(i, 3) < 0.45
        ? box(-42 + (i % 12) * 7, -42 + Math.floor(i / 12) * 7, 7, 7, 0, DARK)
        : '',
    ),
    corner(-42, -42),
    corner(14, -42),
    corner(-42, 14),
  ),
  lock2: panel('#b8ecff', sign('eyes')),
  lock3: panel('#ffe8f0', lips),
  lock4: centred(
    130,
    300,
    slab(-34, -146, 68, 292, '#fffaf0', 4),
    repeat(11, (i) => box(-34, -100 + i * 22, i % 2 ? 18 : 32, 3, 0, DARK)),
    slab(-60, -146, 120, 40, '#f04848', 6),
    label('2米', 0, -115, 30, '#fff'),
  ),
  lock5: centred(
    130,
    130,
    spot(0, 0, 60, '#f04848'),
    disc(0, 0, 42, '#fff'),
    disc(0, 0, 24, '#f04848'),
  ),
  lock6: panel(
    '#d8f8e0',
    oval(0, -8, 22, 26, '#78b898'),
    shape('M-36 50Q-34 20 0 20T36 50Z', '#78b898'),
    stroke('M-42-24V-42H-24M24-42H42V-24M-44 0H44', '#20a858', 4),
  ),
  lock7: panel(
    '#204858',
    repeat(7, (i) =>
      stroke(`M${i * 13 - 39} ${-10 - ((i * 11) % 28)}V${10 + ((i * 11) % 28)}`, '#68f0e0', 7),
    ),
  ),
  lock8: panel(
    '#585470',
    repeat(10, (i) => {
      const [x, y] = [i < 9 ? (i % 3) * 31 : 31, Math.floor(i / 3) * 23.5];
      return (
        box(-45 + x, -46 + y, 28, 21, 4, '#fff') +
        label(`${(i + 1) % 10}`, -31 + x, -28 + y, 21, DARK)
      );
    }),
  ),
  lock9: centred(130, 130, spot(0, 0, 60, '#fff0c0'), sign('footprints')),

  key: thing('key', { size: 88 }),
  phone: handset(stroke('M-18-6V-18H-6M6-18H18V-6M18 6V18H6M-6 18H-18V6', '#20a858', 4)),
  selfie: handset(place(face({ ...SWEETHEART, mood: 'love' }), -40, -42, { width: 80 })),
  bee: thing('honeybee', { size: 76 }),
  swollenLips: centred(90, 70, lips),
  stilts: centred(
    80,
    260,
    repeat(
      2,
      (i) =>
        rod(`M${i * 36 - 18} -124V124`, '#d8a058', 11) +
        rod(`M${i * 36 - 18} 10h${i ? 16 : -16}`, '#e04848', 12),
    ),
  ),
  stilt: centred(50, 130, rod('M0-56V60', '#d8a058', 11), rod('M-10-54H18', '#e04848', 9)),
  gloves: combine(
    120,
    120,
    stroke('M34 50L60 4L86 50', '#806050', 3),
    place(thing('boxing-glove', { size: 74 }), 0, 42),
    place(thing('boxing-glove', { size: 74, flip: true }), 46, 42),
  ),
  glove: thing('boxing-glove', { size: 62 }),
  microphone: thing('microphone', { size: 84 }),
  radio: thing('radio', { size: 100 }),
  idCard: centred(
    110,
    76,
    slab(-52, -34, 104, 68, '#e8f4ff', 7),
    place(face(SWEETHEART), 4, -28, { width: 48 }),
    label('生日', -24, -13, 20, DARK),
    label('0520', -22, 12, 22, '#e03848'),
  ),
});
