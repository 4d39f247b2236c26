import { backdrop } from '../../../../../art/backdrops';
import { courses, slabFloor } from '../../../../../art/courses';
import { combine, pictures } from '../../../../../art/drawing';
import { fluff } from '../../../../../art/fabrics';
import { GOLD } from '../../../../../art/furniture/gold';
import { halo } from '../../../../../art/furniture/lights';
import { at, inked, lantern, rod, shadow, slab, spot } from '../../../../../art/map';
import { couplet, plaque } from '../../../../../art/notices';
import { inside, moved, round, solid } from '../../../../../art/people/part';
import { box, label, mirrored, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const WATER = '#58c8d8';
const WOOD = '#d89858';
const CHROME = '#c4d0dc';
const TOWELS = ['#f8a0b0', '#88c8f0', '#ffe08c'];

const basin = (x: number, y: number, colour: string) =>
  at(x, y, 1, solid('M-46-30H46L34 0H-34Z', colour, 5), slab(-50, -36, 100, 9, '#fff6e8', 4));

const towels = (x: number, y: number) =>
  TOWELS.map((colour, i) => slab(x - 40, y - 20 - i * 20, 80, 20, colour, 9)).join('');

const bench = (x: number, y: number, width: number, top: string) =>
  shadow(x + width / 2, y + 124, width / 2, 12) +
  rod(`M${x + 30} ${y + 40}v80M${x + width - 30} ${y + 40}v80`, '#8c6040', 16) +
  solid(`M${x + 16} ${y}h${width - 32}l16 44H${x}Z`, top, 0) +
  slab(x, y + 44, width, 16, top, 4);

const wheel = (x: number, y: number) =>
  rod(`${round(x, y, 26)}h52M${x} ${y - 26}v52`, '#e0483c', 6) + spot(x, y, 8, GOLD);

const MURAL = 'M230 570V380Q230 230 500 230T770 380V570Z';

/** A hot spring between green hills with a pine, in tiles. */
const mural =
  rod(MURAL, '#3c88b0', 20) +
  inside(
    MURAL,
    box(230, 220, 540, 360, 0, '#fff0d4'),
    shape(
      'M440 570V400Q470 290 520 290T590 400V570ZM690 570V420Q710 340 750 340T800 400V570Z',
      '#a8d4b4',
    ),
    shape(
      'M330 570V440Q360 340 410 340T480 430V570ZM560 570V420Q590 320 640 320T710 440V570Z',
      '#68b088',
    ),
    stroke('M520 400V520', '#ffffff', 34) + stroke('M512 410V510M528 400V514', '#a8e0f0', 5),
    oval(520, 560, 250, 52, '#58b8d0') + oval(520, 530, 64, 16, '#ffffff'),
    stroke('M420 520q-16-20 0-40t0-40M620 520q16-20 0-40t0-40', '#ffffffc0', 10),
    stroke('M250 560Q300 440 290 380L370 340M292 420l80-10', '#8c5c40', 14),
    repeat(4, (i) =>
      solid(
        fluff(290 + (i % 2) * 80, 350 - (i % 2) * 20 + (i > 1 ? 76 : 0), 40, 10, 8),
        '#3c8860',
        0,
      ),
    ),
    stroke(
      repeat(18, (i) => `M${230 + i * 30} 220v360M230 ${240 + i * 30}h540`),
      '#ffffff50',
      2,
    ),
  );

const hall = backdrop(
  courses([0, 0, 1000, 580], '#a8dce0', 48) + mural + plaque('大众浴池', 500, 132, 48, '#d8483c'),
  slab(-4, 560, 1008, 22, '#f8f8f0') + box(0, 582, 1000, 120, 0, WATER),
  rod('M740 470H690q-24 0-24 30', GOLD, 20) +
    stroke('M666 512V606', '#d0f8ff', 16) +
    wheel(740, 470),
  solid(fluff(666, 612, 34, 6, 8), '#ffffff', 0),
  slabFloor(776, '#e8e4d4', 110),
  oval(300, 1110, 130, 20, '#c8e8ec') + oval(520, 884, 110, 14, '#c8e8ec'),
  bench(300, 1196, 400, WOOD) + towels(400, 1226) + basin(590, 1228, '#e8584c'),
  at(
    520,
    888,
    1,
    inked('M-34-96H34L48 0H-48Z', '#ffd040'),
    label('小心', 0, -54, 28, '#4a2c1a'),
    label('地滑', 0, -20, 28, '#4a2c1a'),
  ),
);

/** The near half of the pool, which hides the bathers up to their shoulders. */
const poolFront = combine(
  1000,
  130,
  shape(`M0 10${'q25-14 50 0t50 0'.repeat(10)}V70H0Z`, WATER),
  stroke('M250 26q40 14 90 0M420 30q40 14 90 0', '#d0f8ff', 4),
  courses([0, 70, 1000, 60], '#4c98c8', 30) + slab(-4, 52, 1008, 22, '#f8f8f0', 6),
);

const locker = (i: number) =>
  at(
    62 + (i % 8) * 124,
    250 + Math.floor(i / 8) * 176,
    1,
    slab(2, 2, 120, 172, WOOD, 4) + stroke('M16 16h92v144H16Z', '#b87840', 2),
    oval(62, 44, 26, 18, '#fff6e8') + label(`${i + 1}`, 62, 53, 25, '#a82820'),
    spot(96, 96, 6, CHROME) + (i % 3 ? stroke(round(96, 118, 10, 16), '#e0483c', 4) : ''),
  );

const lockers = backdrop(
  courses([0, 0, 1000, 800], '#f0e0b8', 48) + plaque('更衣室', 380, 140, 44, '#3c78b8'),
  basin(600, 242, '#e8584c') + basin(600, 222, '#68b8a0') + towels(730, 242),
  slab(-4, 242, 1008, 548, '#8c6040') + repeat(24, locker),
  slab(556, 426, 248, 176, '#6c4830') + box(558, 580, 244, 20, 0, '#b87840'),
  slabFloor(790, '#a8c8b4', 110),
  shape(fluff(650, 1084, 96, 30, 7), '#d0ecec') + solid(round(716, 1088, 34, 16), CHROME, 0),
  stroke('M700 1081v14M716 1079v18M732 1081v14', '#5c6478', 4),
);

const vanity = backdrop(
  courses([0, 0, 1000, 800], '#d8a8c4', 48) + courses([0, 620, 1000, 180], '#9c6490', 45),
  plaque('梳妆间', 360, 130, 44, '#8c3c78'),
  slab(210, 240, 320, 420, '#fff0e0', 60) + slab(244, 274, 252, 360, '#c0e8f4', 36),
  stroke('M264 340l44-44M266 376l76-76', '#ffffff', 9),
  moved('rotate(-10 390 390)', label('我最瘦', 390, 404, 52, '#e0305c')),
  repeat(5, (i) => mirrored(370, spot(227, 310 + i * 76, 12, '#b8b0b8'))),
  repeat(3, (i) => spot(300 + i * 70, 257, 12, '#b8b0b8')),
  moved(
    'rotate(3 690 200)',
    slab(590, 150, 190, 200, '#fffaf0', 4) + label('瘦身榜', 685, 198, 38, '#d82c5c'),
    label('1 小美', 676, 252, 32, '#4a2c1a') + label('2 丽丽', 676, 308, 32, '#4a2c1a'),
    stroke('M620 222l116 40M736 222l-116 40', '#e0302c', 5),
  ),
  slab(660, 396, 132, 18, WOOD, 6),
  slabFloor(796, '#f0dcdc', 110),
  shadow(370, 826, 190, 12) +
    slab(196, 680, 350, 144, '#f8e4d8', 4) +
    slab(186, 660, 370, 22, '#ffffff', 6),
  slab(506, 610, 30, 50, '#68c8b8', 8) + slab(514, 596, 14, 14, GOLD),
  // The scales have not survived the contest.
  shadow(650, 872, 84, 10) +
    rod('M650 830V720', CHROME, 14) +
    solid('M592 824H708L724 868H576Z', '#ffffff', 5),
  spot(650, 690, 50, CHROME) + spot(650, 690, 41, '#ffffff') + label('斤', 650, 720, 26, '#54434a'),
  stroke('M620 680q30-40 60 0', '#68b880', 7) + rod('M650 686q30-20 20 0t26-6t30-30', '#e0302c', 4),
  bench(516, 1010, 290, '#c85c84'),
);

const boiler = backdrop(
  courses([0, 0, 1000, 820], '#7c5450', 34, 90) + slabFloor(816, '#68646c'),
  rod('M330 330V170H1000M0 220H250V340', '#8c98ac', 40) + wheel(560, 170),
  rod('M480 600H1000M770 600V820', '#b87848', 40),
  repeat(3, (i) => slab(560 + i * 84, 574, 16, 52, '#8c5c38', 3)),
  shadow(350, 850, 200, 16) + solid('M180 400Q180 280 350 280T520 400V846H180Z', '#48887c', 18),
  repeat(9, (i) => spot(198 + i * 38, 420, 6, '#88b8a8')),
  spot(400, 350, 48, GOLD) +
    spot(400, 350, 39, '#ffffff') +
    stroke('M412 322q20 10 20 30', '#e0483c', 8),
  stroke('M400 350l26-12', '#2c2428', 5),
  plaque('锅炉重地', 670, 250, 40, '#44506c'),
  slab(600, 350, 140, 92, '#ffd040', 4) +
    label('漏水', 670, 388, 30, '#4a2c1a') +
    label('第8天', 670, 426, 30, '#a82820'),
  solid('M480 660H650Q680 660 680 690V856H480Z', '#48887c', 8),
  halo(590, 760, 190, 0.12) +
    slab(500, 690, 160, 150, '#3c3840', 12) +
    box(518, 710, 124, 104, 30, '#f86828'),
  shape(
    'M524 814q-4-50 24-70q4 26 16 26q0-40 26-54q0 44 16 50q10-10 12-26q26 34 18 74Z',
    '#ffd048',
  ),
  stroke(
    repeat(4, (i) => `M${542 + i * 26} 708v108`),
    '#3c3840',
    6,
  ),
  solid(round(716, 900, 90, 20), '#78b0d0', 0) + basin(720, 900, '#e8584c'),
  shadow(660, 1146, 140, 10) + slab(530, 1066, 264, 80, '#b88850', 3),
  stroke('M532 1092H792M532 1118H792', '#8c6040', 3),
);

/** The tiles of the showers serve as the height chart of a line-up. */
const showers = backdrop(
  courses([0, 0, 1000, 800], '#b0dcc8', 50) + plaque('淋浴间', 500, 124, 44, '#2c8870'),
  repeat(4, (i) => stroke(`M196 ${420 + i * 90}H804`, '#4c8c78', 3)),
  repeat(3, (i) =>
    at(
      300 + i * 200,
      330,
      1,
      rod('M-50 440V-30q0-24 26-24T0-30', CHROME, 9) + solid('M-32 0Q0-50 32 0Z', CHROME, 4),
      stroke('M-20 14l-6 18M0 16v26M20 14l6 18', '#ffffff', 4),
    ),
  ),
  slabFloor(796, '#d8e4e8', 110) +
    repeat(4, (i) => slab(192 + i * 200, 250, 16, 570, '#ffffff', 4)),
  rod('M0 250H1000', '#8c9cb4', 10),
  bench(210, 1170, 400, WOOD),
);

const canteen = backdrop(
  box(0, 0, 1000, 800, 0, '#f8d8a0') + courses([0, 560, 1000, 240], '#c88858', 240, 70),
  slabFloor(796, '#d8a878') + plaque('浴池小吃部', 500, 262, 44, '#c8382e'),
  lantern(250, 300, 4.5) + lantern(750, 300, 4.5),
  ['牛肉面', '大排面', '加个蛋', '管吃饱']
    .map((dish, i) => couplet(dish, 380 + i * 80, 350, 28, '#fff6e0', '#a82820'))
    .join(''),
);

export default pictures({ hall, poolFront, lockers, vanity, boiler, showers, canteen });
