import { room } from '../../../../../art/backdrops';
import { type Colour, underLight } from '../../../../../art/colour';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { casement } from '../../../../../art/furniture';
import { at, bush, inked, rod, slab, spot } from '../../../../../art/map';
import { endingBanner, note } from '../../../../../art/notices';
import { face } from '../../../../../art/people/still';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { snapshot } from '../../../../../art/snapshot';
import { dog } from '../../../../props/animals/dog';
import { bed } from '../../../../props/furniture/bed';
import { television } from '../../../../props/furniture/television';
import { BUTLER } from './cast';

const GOLD = '#ffcc38';
const WOOD = '#a8744c';
const STONE = '#f0ece4';
const IRON = '#8898a8';
const WATER = '#68c8f0';

const glint = thingAt('sparkles', 0, 0, 50);
const toilet = (colour: Colour) => underLight(colour, thingAt('toilet', 0, 0, 160));

const radish = (colour: Colour, roots = '') =>
  centred(
    90,
    130,
    rod('M0-30L-16-56M0-30V-60M0-30L16-56', '#58a848', 8),
    roots,
    inked('M-22-22Q0-44 22-22Q26 16 0 56Q-26 16-22-22Z', colour),
    stroke('M-18-8h14M4 8h12M-10 24h10', '#b89868', 3),
  );

const gourd = (colour: Colour, shine = '') =>
  combine(
    84,
    104,
    rod('M42 18q0-10 10-13', '#6c4428', 4),
    spot(42, 72, 29, colour) + spot(42, 34, 19, colour),
    rod('M28 49h28', '#c82c30', 4),
    shine,
  );

const potted = (crown: string) =>
  combine(
    170,
    200,
    rod('M85 160Q60 130 88 104T84 50M80 122L44 112M92 92l36-6', '#7c5030', 11),
    crown,
    inked('M42 156h86l-12 40H54Z', '#4878b0'),
  );

const pipe = (path: string, more: string) =>
  combine(
    120,
    460,
    rod(path, IRON, 22),
    slab(62, 70, 36, 14, IRON, 3),
    slab(62, 380, 36, 14, IRON, 3),
    more,
  );

const statue = combine(
  150,
  330,
  slab(30, 262, 90, 62, '#c8c0b4', 4) + slab(20, 252, 110, 16, STONE, 4),
  rod('M52 100Q26 130 52 156', STONE, 15),
  inked('M48 92Q75 80 102 92L92 150Q112 200 104 252H46Q40 200 58 150Z', STONE),
  stroke('M52 96L92 146M58 156Q80 180 96 166M66 186v60M86 192v54', '#b8b0a4', 3),
  spot(52, 28, 14, STONE) + spot(75, 54, 33, STONE),
  stroke(
    'M46 46Q70 46 78 26Q88 44 106 46M58 60q6 5 12 0M82 60q6 5 12 0M70 74q6 4 12 0',
    '#8c8478',
    3,
  ),
);

/** A mouse has seen it coming, and moves out. */
const mouseHole =
  inked('M486 622v-24a22 22 0 0 1 44 0v24Z', '#3c2c28') +
  thingAt('mouse', 470, 604, 54) +
  thingAt('luggage', 520, 616, 40);

const washing =
  stroke('M490 196Q600 232 790 190', '#78644c', 3) +
  thingAt('socks', 510, 202, 60) +
  thingAt('shorts', 590, 206, 66) +
  thingAt('fish', 676, 200, 58);

/** The plank of tools, on two trestles. */
const bench =
  rod('M180 1230l-16 70M200 1230l16 70M800 1230l-16 70M820 1230l16 70', WOOD, 12) +
  slab(134, 1226, 732, 20, WOOD, 4) +
  inked('M150 1144H850L866 1230H134Z', '#d8a868') +
  stroke('M146 1172H854M140 1202H860', '#c09050', 2);

export default pictures({
  room: room(
    { wall: '#d8c8a8', paper: 'bricks', floor: '#a89078', boards: 'planks', line: 620 },
    stroke('M520 120l20 50l-24 30l30 44M150 230l30 30l-10 40', '#78644c', 4),
    place(casement(170, 220), 300, 240),
    slab(290, 560, 190, 14, WOOD, 3),
    slab(484, 450, 200, 14, WOOD, 3),
    note(220, 250, -6, '吉房', '急售'),
    thingAt('spider-web', 740, 100, 90) +
      thingAt('broom', 880, 540, 130) +
      thingAt('bucket', 20, 600, 90),
    rod('M835 0V176', IRON, 22),
    washing,
    mouseHole,
    note(742, 330, 4, '学区房', '距校', '八十里'),
    thingAt('mushroom', 660, 418, 34) + thingAt('cockroach', 716, 470, 40),
    bench,
  ),
  fangJianShui: combine(
    1000,
    520,
    faint(
      0.85,
      shape(
        `M0 10${repeat(10, () => 'q25-16 50 0t50 0')}V500${repeat(10, () => 'q-25 16-50 0t-50 0')}Z`,
        WATER,
      ),
    ),
    stroke(
      repeat(16, (i) => `M${(i * 263) % 940} ${50 + i * 28}q15 10 30 0q15 10 30 0`),
      '#e0f8ff',
      4,
    ),
  ),
  泳圈: combine(110, 100, oval(55, 76, 52, 20, WATER), thingAt('ring-buoy', 10, 4, 90)),
  shuiGuan: pipe(
    'M80 0V456',
    spot(80, 230, 26, '#d84840') +
      stroke('M58 230h44M80 208v44', '#fff', 4) +
      thingAt('droplet', 40, 256, 34),
  ),
  poShuiGuan: pipe(
    'M80 0V200M80 456V290L100 256',
    shape('M68 208Q20 260 10 456H60Q56 290 92 208Z', WATER) +
      stroke('M66 240Q36 320 32 430', '#fff', 4),
  ),
  maTong: combine(160, 160, toilet('#e0dcc8')),
  jinMaTong: combine(160, 160, toilet(GOLD), glint),
  diaoXiang: statue,
  半身像: combine(130, 150, place(statue, -6, -8)),
  胳膊: centred(70, 100, rod('M-22 36Q22 26 16-24', STONE, 15), spot(16, -32, 12, STONE)),
  penZai: potted(
    bush(80, 126, 3.6, '#789848') +
      stroke('M30 70L8 50M84 34L76 6M130 60l28-26M146 106l20 6', '#587030', 5),
  ),
  迎客松: potted(
    bush(40, 116, 1.7, '#38985c') +
      bush(124, 92, 1.8, '#38985c') +
      bush(82, 60, 2.2, '#38985c') +
      glint,
  ),
  chuangLian: combine(
    210,
    260,
    slab(10, 10, 190, 244, '#786898', 6),
    stroke(
      repeat(5, (i) => `M${42 + i * 32} 14q-8 120 0 236`),
      '#584878',
      4,
    ),
    slab(120, 160, 44, 40, '#c89858', 2),
    rod('M4 10H206', WOOD, 8),
  ),
  guangXian: combine(260, 320, faint(0.45, shape('M50 0H210L256 320H4Z', '#fff0a0'))),
  baiLuoBo: radish('#fffaf0'),
  huLuoBo: radish(
    '#f8b848',
    rod('M-18-4Q-40 4-38 30M18-4Q40 4 38 30M-8 30L-22 58M8 30L22 58', '#f8b848', 6),
  ),
  huLuAn: gourd('#a89c78'),
  huLuLiang: gourd('#e07820', stroke('M24 72q0-12 10-16', '#fff', 5) + at(48, 50, 0.7, glint)),
  ningLuoSiSpine: centred(
    60,
    60,
    spot(0, 0, 22, '#c8d0d8'),
    stroke('M-12 0h24M0-12v24', '#485060', 6),
  ),
  gouYiFu: centred(
    90,
    80,
    inked('M-22-34L-42-20L-34-2L-28-6V34H28V-6L34-2L42-20L22-34Q0-22-22-34Z', '#34487c'),
    label('保安', 0, 14, 26, GOLD),
  ),
  gouShenShangYi: centred(
    96,
    76,
    slab(-44, -33, 82, 64, '#34487c', 20),
    label('保安', -6, 12, 30, GOLD),
  ),
  huangYouQi: centred(
    84,
    90,
    stroke('M-30-18Q0-66 30-18', '#586070', 4),
    slab(-32, -22, 64, 62, '#d8dce4', 6),
    box(-31, 0, 62, 34, 0, GOLD) + oval(0, -20, 30, 8, GOLD) + disc(-16, -10, 6, GOLD),
    label('漆', 0, 28, 30, '#6c4428'),
  ),
  caiDao: thing('kitchen-knife', { size: 84 }),
  jianDao: thing('scissors', { size: 80 }),
  luoSiDao: thing('screwdriver', { size: 80 }),
  zhuanTou: centred(
    90,
    80,
    inked('M-42-6L-24-24H42L24-6Z', '#e08860'),
    inked('M24-6L42-24V6L24 24Z', '#a04830'),
    slab(-42, -6, 66, 30, '#c86040'),
  ),
  chuiZi: thing('hammer', { size: 84 }),
  账本: thing('clipboard', { size: 70 }),
  安保犬: snapshot(dog('', {})),
  管家: face(BUTLER),
  电视机: snapshot(television('')),
  摇摇床: snapshot(bed('')),
  banner: endingBanner('一个亿成交'),
});
