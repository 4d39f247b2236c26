import { room } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { casement } from '../../../../../art/furniture/windows';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { endingBanner, note, plaque } from '../../../../../art/notices';
import { box, disc, label, oval, stroke } from '../../../../../art/shapes';

const kitchen =
  slab(290, 620, 250, 120, '#e8dcc4', 4) +
  stroke('M415 630v100M400 664v22M430 664v22', '#a89470', 4) +
  slab(282, 604, 266, 20, '#8c98a8', 4) +
  place(casement(200, 170), 310, 300);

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
    plaque('百善孝为先', 710, 210, 40, '#8c4830'),
    slab(570, 420, 310, 14, '#8c5838'),
    note(210, 330, -4, '本月家规', '老婆最大'),
    slab(830, 660, 76, 80, '#5a5560', 6),
  ),
  bingXiang: combine(
    160,
    300,
    slab(4, 4, 152, 288, '#c8d0dc', 12),
    stroke('M80 6V200M6 200H154M68 80v60M92 80v60M50 222h60', '#7c8898', 5),
    box(102, 34, 38, 48, 4, '#58b8e8'),
  ),
  zaoTai: centred(
    130,
    84,
    slab(-60, 10, 120, 28, '#343844', 5),
    inked('M-26 8Q-34-14-14-34Q-12-16 0-22Q8-40 16-30Q36-10 26 8Z', '#58a8f0'),
    spot(-40, 24, 7, '#c8d0dc') + spot(40, 24, 7, '#c8d0dc'),
  ),
  baoZi: thing('dumpling', { size: 84 }),
  hongJiu: thing('wine-glass', { size: 96 }),
  baoBao: thing('handbag', { size: 100 }),
  yaoShi: combine(96, 90, thingAt('key', 40, 0, 56), thingAt('automobile', 0, 18, 76)),
  shouJi: thing('mobile-phone', { size: 84 }),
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
  penZai: thing('amphora', { size: 130 }),
  lieFeng: centred(
    130,
    60,
    inked('M-60 20L-50-10L-30 6L-34 26ZM60 22L46-12L28 4L36 26ZM-14 26L0 10L16 26Z', '#c8784c'),
  ),
  siFangQian: thing('money-with-wings', { size: 96 }),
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
  banner: endingBanner('老有所养！'),
});
