import { room } from '../../../../../art/backdrops';
import { type Colour, underLight } from '../../../../../art/colour';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { halo } from '../../../../../art/furniture';
import { at, inked, litWindows, rod, shadow, slab, spot } from '../../../../../art/map';
import { couplet, endingBanner, note } from '../../../../../art/notices';
import { face, posed } from '../../../../../art/people/still';
import {
  box,
  disc,
  faint,
  heart,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';
import { flex } from '../../../../people/movements/feelings';
import { shorts, slickHair } from '../../../../people/wardrobe/basics';
import { moustache } from '../../../../people/wardrobe/hair';
import { BOSS, BOSSES_WIFE } from './cast';

const GOLD = '#f0c040';
const WOOD = '#8c5838';
const SATIN = '#f06890';
const VELVET = '#b83858';

/** A white thing in another colour. */
const dyed = (name: string, colour: Colour) =>
  combine(84, 84, underLight(colour, thingAt(name, 0, 0, 84)));

/** The boss's way out. Its glass is 370 × 270 about (590, 345). */
const nightWindow =
  slab(391, 196, 398, 298, GOLD, 6) +
  box(405, 210, 370, 270, 0, '#38508c') +
  disc(716, 262, 30, '#fff4c0') +
  shape('M405 480V370h70v50h50V330h70v120h90V390h90v90Z', '#283a68') +
  litWindows(418, 384, 3, 5, 20, 1) +
  litWindows(700, 404, 3, 4, 20, 2) +
  mirrored(
    590,
    inked('M376 180H470Q456 330 400 400Q420 450 414 506H376Z', VELVET) +
      stroke('M404 190Q404 310 386 390M436 190Q430 310 394 396M394 410V500', '#8c2440', 6) +
      rod('M382 400h26', GOLD, 8),
  ) +
  rod('M366 182H814', GOLD, 12) +
  slab(378, 490, 424, 20, '#fbe6b0', 4);

/** Puffs of cold from under the bed: fish doesn't keep itself cool. */
const cold = repeat(5, (i) =>
  faint(0.6, oval(-120 + i * 60, 168 + (i % 2) * 8, 44, 15, '#dcf4ff')),
);

const headboard =
  inked('M-176 30V-96Q-176-176-96-170Q-40-168 0-196Q40-168 96-170Q176-176 176-96V30Z', GOLD) +
  inked('M-158 30V-92Q-154-158-94-152Q-36-150 0-174Q36-150 94-152Q154-158 158-92V30Z', VELVET) +
  repeat(9, (i) => disc(-120 + (i % 5) * 60 + (i > 4 ? 30 : 0), i > 4 ? -78 : -120, 6, GOLD));

const pillows = mirrored(
  0,
  inked('M-146-30Q-80-64-14-30Q-6 6-14 16H-140Q-156 0-146-30Z', '#fff6f0'),
);

const wholeBed = [
  headboard,
  pillows,
  inked('M-160 12H160L184 118H-184Z', SATIN),
  inked(
    'M-184 118H184V160q-18 12-37 0t-37 0t-37 0t-36 0t-37 0t-37 0t-37 0t-37 0t-36 0t-37 0Z',
    '#d84c78',
  ),
  heart(0, 66, 3.4, '#ffd0dc'),
  cold,
  // The tail of the last delivery.
  inked('M96 166l40-16l16-18l6 24l14 20l-26 2l-46 6Z', '#78b8d0'),
];

const brokenBed = [
  headboard,
  stroke('M0-190L-20-130L18-96L-10-40L8 0', '#6c2038', 7),
  inked('M-150 0H150L176 150H-176Z', '#4a2838'),
  mirrored(
    0,
    inked('M-166-6L-40 54L-54 130L-190 96Z', SATIN) +
      inked('M-190 96L-54 130L-60 164L-190 140Z', '#d84c78') +
      inked('M-158-44Q-100-64-56-20L-70 26Q-110 10-150 8Z', '#fff6f0'),
  ),
  rod('M-44 44l20 16M40 40l-16 24', WOOD, 9),
  cold,
];

const pigHead = (mouth: string) =>
  combine(
    150,
    172,
    inked('M8 8H142V108Q142 150 75 168Q8 150 8 108Z', WOOD),
    thingAt('pig-face', 11, 12, 128),
    mouth,
  );

export default pictures({
  room: room(
    {
      wall: '#8c6490',
      paper: 'damask',
      floor: '#b8805c',
      boards: 'planks',
      skirting: '#e0b860',
      line: 650,
    },
    nightWindow,
    couplet('诚信为本', 840, 186, 38, '#5c3048', '#ffe9a0'),
    note(330, 396, 4, '老板不在', '真的不在'),
    oval(560, 1004, 330, 92, '#6c3458') + oval(560, 998, 322, 86, '#a04878'),
    `<ellipse cx="560" cy="998" rx="290" ry="70" fill="none" stroke="${GOLD}" stroke-width="6"/>`,
    rod('M462 610V540', GOLD, 8) +
      halo(462, 520, 74) +
      inked('M436 544L448 496H476L488 544Z', '#fff0b8'),
  ),
  jianShenZhao: combine(
    130,
    172,
    slab(3, 3, 124, 166, GOLD, 4),
    box(13, 13, 104, 146, 0, '#a8e0f0'),
    at(
      65,
      154,
      0.4,
      posed(
        { ...BOSS, body: 'muscular', wears: [slickHair(), moustache(), shorts('#c82c30')] },
        { play: flex, time: flex.length / 2 },
      ),
    ),
  ),
  yanHuiGang: centred(
    110,
    84,
    `<g transform="translate(0 4) scale(1.15)">`,
    inked('M-42 4H42L34 30H-34Z', '#88c0d8'),
    oval(0, 4, 42, 11, '#c8e8f4') + oval(0, 5, 30, 6, '#6c7480'),
    rod('M0 2L34-12', '#fff', 7) + stroke('M26-9l8-3', '#e89040', 7),
    stroke('M0-6q-10-8 0-14t-2-12', '#c8d0dc', 3),
    '</g>',
  ),
  zipaiGan: combine(
    120,
    270,
    rod('M60 90V210L20 262M60 210L100 262M60 210V266', '#a8b0bc', 7),
    spot(60, 56, 54, '#fff8e0') + disc(60, 56, 44, '#7c5880'),
    thingAt('camera', 14, 10, 92),
  ),
  相机: thing('camera'),
  大嫂头像: face(BOSSES_WIFE),
  niuMa: combine(
    190,
    120,
    thingAt('ox', 0, 8, 104) + thingAt('horse', 86, 6, 104),
    slab(6, 104, 178, 13, GOLD, 4),
  ),
  baYinHe: combine(
    140,
    164,
    rod('M118 134h14v-16', GOLD, 6),
    slab(14, 108, 106, 50, '#e86890', 9),
    slab(24, 98, 86, 12, GOLD, 4),
    label('♪♫', 67, 146, 34, '#fff6d8'),
    thingAt('carousel-horse', 16, 0, 104),
  ),
  aWangHanBao: combine(
    134,
    164,
    oval(67, 146, 62, 15, '#fffaf0'),
    thingAt('hamburger', 12, 44, 110) + thingAt('crown', 43, 10, 48),
  ),
  hanBao: combine(120, 116, oval(60, 100, 58, 14, '#fffaf0'), thingAt('hamburger', 12, 4, 96)),
  heiSuan: dyed('garlic', '#a890b8'),
  chuiZi: thing('hammer', { size: 110 }),
  zhuTou: pigHead(slab(80, 116, 20, 24, GOLD, 4) + thingAt('sparkles', 92, 100, 40)),
  zhuTouMeiYa: pigHead(oval(75, 126, 26, 14, '#6c2830') + box(56, 114, 13, 13, 3, '#fff')),
  zhuTouJinYa: dyed('tooth', '#ffc830'),
  chuang: centred(384, 400, shadow(0, 170, 186, 18), ...wholeBed),
  poChuang: centred(400, 400, shadow(0, 170, 190, 18), ...brokenBed),
  dongYu: combine(
    170,
    134,
    slab(6, 14, 158, 114, '#d0f0fc', 14),
    thingAt('fish', 8, 18, 88) + thingAt('fish', 74, 38, 88),
    stroke('M22 112l26-10M122 30l24 12', '#fff', 6),
  ),
  diZhuan: centred(
    190,
    100,
    inked('M-72-36L70-30L88 38H-90Z', '#f0d8b0'),
    stroke('M-20-32l14 26l-22 16l16 26M-6-6l40 10l16 26', WOOD, 4),
    // A corner of pink paper looks out.
    inked('M52-36l34-6l6 22l-30 4Z', '#f8b0c8') + heart(74, -30, 0.9, '#e03858'),
  ),
  poDiBan: centred(
    210,
    110,
    inked('M-72-34L-12-26L24-38L70-30L88 38L24 30L-16 44L-90 36Z', '#4a2c28'),
    repeat(3, (i) => inked(`M${-100 + i * 84} ${16 + (i % 2) * 16}l28-8l8 24h-26Z`, '#f0d8b0')),
  ),
  qingShu: thing('love-letter', { size: 96 }),
  zuanJie: thing('ring', { size: 96 }),
  yongJin: thing('money-bag', { size: 140 }),
  bill: combine(
    90,
    110,
    slab(3, 3, 84, 104, '#fffaf0', 3),
    label('欠', 45, 48, 40, '#d02c30') + stroke('M16 66h58M16 80h58M16 94h36', '#a09088', 4),
  ),
  banner: endingBanner('佣金两清！'),
});
