import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { at, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { endingBanner, note, plaque } from '../../../../../art/notices';
import { face } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { MOTHER, SON, WIFE } from './cast';

const kitchen =
  box(282, 440, 266, 170, 0, '#e0f0ec') +
  stroke(
    repeat(4, (i) => `M282 ${474 + i * 34}h266M${335 + i * 53} 440v166`),
    '#b8d4cc',
    2,
  ) +
  inked('M330 0h52V390l46 50H284l46-50Z', '#c8d0dc') +
  rod('M446 462h90', '#8c98a8', 3) +
  thingAt('lobster', 440, 460, 54) +
  thingAt('meat-on-bone', 488, 462, 52) +
  slab(290, 620, 250, 120, '#e8dcc4', 4) +
  stroke('M415 630v100M400 664v22M430 664v22', '#a89470', 4) +
  slab(282, 604, 266, 20, '#8c98a8', 4) +
  note(480, 650, 3, '剩饭留给', '老太太');

/** The family's portraits, in the order of their rank. */
const portraits =
  slab(404, 190, 150, 180, '#e2ae48', 6) +
  box(415, 201, 128, 158, 0, '#f8d8f0') +
  place(face({ ...WIFE, mood: 'smug' }), 414, 222, { width: 130 }) +
  thingAt('crown', 452, 196, 52) +
  slab(140, 210, 130, 120, '#e2ae48', 6) +
  box(150, 220, 110, 100, 0, '#d8ecf8') +
  thingAt('poodle', 160, 224, 92) +
  slab(134, 356, 60, 64, '#a8744c', 3) +
  place(face(SON), 136, 360, { width: 56 }) +
  `<g transform="rotate(16 506 400)">${slab(490, 384, 34, 38, '#c8b8a0') + place(face(MOTHER), 491, 387, { width: 32 })}</g>` +
  note(256, 356, -4, '本月家规', '老婆最大');

/** What there is money for. */
const luxuries =
  rug(560, 1110, 640, '#c87888', '#ffe0b0') +
  slab(130, 1054, 150, 46, '#b868b8', 22) +
  thingAt('poodle', 150, 974, 104) +
  label('狗粮三千', 205, 1092, 19, '#fff') +
  repeat(5, (i) => thingAt('package', 884 + (i % 2) * 50, 900 - i * 44, 90)) +
  thingAt('shopping-bags', 880, 1090, 100) +
  thingAt('potted-plant', -14, 590, 130);

const fridge = combine(
  160,
  300,
  slab(4, 4, 152, 288, '#c8d0dc', 12),
  stroke('M80 6V200M6 200H154M68 80v60M92 80v60M50 222h60', '#7c8898', 5),
  box(102, 34, 38, 48, 4, '#58b8e8'),
);
const wine = centred(
  80,
  110,
  inked('M-20-52h14v26q12 8 12 22v54h-38v-54q0-14 12-22Z', '#681c34'),
  slab(-28, 4, 30, 30, '#fff3da') + label('82', -13, 26, 18, '#a82820'),
  thingAt('wine-glass', -4, -2, 54),
);
const handbag = thing('handbag', { size: 100 });

const computer = (...shown: string[]) =>
  combine(
    150,
    136,
    rod('M75 100v28M45 130h60', '#5a5560', 8),
    slab(3, 3, 144, 102, '#5a5560', 8),
    box(12, 12, 126, 84, 4, '#2c303c'),
    ...shown,
  );

export default pictures({
  room: room(
    { wall: '#f4e0d4', paper: 'stripes', floor: '#c89c70', boards: 'planks', line: 720 },
    kitchen,
    portraits,
    luxuries,
    plaque('百善孝为先', 710, 210, 40, '#8c4830'),
    slab(570, 420, 296, 14, '#8c5838'),
    note(820, 450, 4, '儿子零花', '每月五元'),
  ),
  tower: centred(
    76,
    130,
    slab(-35, -62, 70, 124, '#5a5560', 6),
    stroke('M-22 26h44M-22 38h44M-22 50h44', '#b878f0', 4),
  ),
  bingXiang: fridge,
  zaoTai: centred(
    130,
    84,
    slab(-60, 10, 120, 28, '#343844', 5),
    inked('M-26 8Q-34-14-14-34Q-12-16 0-22Q8-40 16-30Q36-10 26 8Z', '#58a8f0'),
    spot(-40, 24, 7, '#c8d0dc') + spot(40, 24, 7, '#c8d0dc'),
  ),
  baoZi: centred(
    90,
    76,
    inked('M-30 14Q-34-20 0-28Q34-20 30 14Z', '#fffaf0'),
    stroke('M0-26l-14 16M0-26v18M0-26l14 16', '#d8c4a0', 2.5),
    slab(-40, 8, 80, 22, '#d8b070', 5) + stroke('M-38 19h76', '#a8804c', 2),
  ),
  hongJiu: wine,
  baoBao: handbag,
  yaoShi: centred(
    80,
    96,
    inked('M-6 8H6V44l-6 2l-6-8l4-6l-4-6Z', '#d8dce4'),
    slab(-24, -44, 48, 60, '#343844', 18),
    thingAt('automobile', -20, -38, 40),
  ),
  shouJi: combine(84, 90, thingAt('mobile-phone', 6, 4, 72), slab(16, 70, 52, 14, '#f4f4f0', 5)),
  yinHangKa: thing('credit-card', { size: 80 }),
  zhenTou2: centred(
    124,
    90,
    inked('M-56-38Q0-28 56-38Q46 0 56 38Q0 28-56 38Q-46 0-56-38Z', '#f8d070'),
    disc(0, 0, 6, '#d8a040'),
  ),
  dianNao: computer(),
  dianNaoKaiJi: computer(
    box(12, 12, 126, 84, 4, '#6c48a8'),
    thingAt('crown', 48, 12, 52),
    label('氪金王', 75, 90, 32, '#ffe070'),
  ),
  powerButton: centred(
    60,
    60,
    spot(0, 0, 24, '#58d878'),
    stroke('M-9-8a13 13 0 1 0 18 0M0-14V0', '#fff', 4),
  ),
  penZai: centred(
    110,
    140,
    shadow(0, 62, 40, 7),
    inked('M-24-64H24Q10-44 18-30Q66 4 26 62H-26Q-66 4-18-30Q-10-44-24-64Z', '#f4f8fc'),
    stroke('M-16-34H16M-30 48H30M-32-10q16 12 32 0t32 0', '#3868c8', 5),
    repeat(5, (i) =>
      at(0, 20, 1, disc(11 * Math.cos(i * 1.257), 11 * Math.sin(i * 1.257), 6, '#3868c8')),
    ),
    // A corner of what is hidden in it.
    inked('M-2-65l6-4l14 4Z', '#f08890'),
  ),
  lieFeng: centred(
    130,
    60,
    inked('M-60 20L-50-10L-30 6L-34 26ZM60 22L46-12L28 4L36 26ZM-14 26L0 10L16 26Z', '#dce8fc'),
  ),
  siFangQian: centred(
    110,
    90,
    repeat(3, (i) => slab(-48 + i * 4, 4 - i * 14, 86, 38, '#f08890', 3)),
    label('100', 4, 4, 24, '#a82820'),
  ),
  diBanXia: centred(
    190,
    100,
    inked('M-84 0L-56-30L-20-22L14-38L46-20L86-8L62 26L20 22L-14 38L-50 24Z', '#4c3020'),
    slab(-92, 22, 56, 14, '#c89c70') + slab(46, -42, 46, 14, '#c89c70'),
  ),
  yuZhuo: centred(
    90,
    70,
    `<ellipse rx="33" ry="23" fill="none" stroke="#2c7c58" stroke-width="18"/>`,
    `<ellipse rx="33" ry="23" fill="none" stroke="#68d8a0" stroke-width="12"/>`,
    oval(-18, -19, 9, 3, '#fff'),
  ),
  guaizhangSpine: centred(84, 170, rod('M14 78V-52q0-24-22-24t-22 22', '#8c5838', 11)),
  /** All that she carries off, roped onto her travelling bag. */
  haul: combine(
    220,
    380,
    shadow(110, 368, 104, 10),
    place(fridge, 40, 70, { width: 124 }) +
      place(handbag, 30, -6) +
      place(wine, 110, -2, { width: 60 }),
    place(computer(), 110, 170, { width: 104 }),
    slab(10, 260, 200, 108, '#f4f4f0', 16),
    repeat(5, (i) => box(26 + i * 37, 262, 18, 104, 0, i % 2 ? '#e8584c' : '#4c78c8')),
    rod('M40 130L166 170M40 230L166 120', '#d8b070', 4),
  ),
  banner: endingBanner('老有所养！'),
});
