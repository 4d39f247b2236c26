import { backdrop } from '../../../../../art/backdrops';
import { courses, pantiles, slabFloor } from '../../../../../art/courses';
import { pictures } from '../../../../../art/drawing';
import { fluff } from '../../../../../art/fabrics';
import { GOLD } from '../../../../../art/furniture/gold';
import { halo } from '../../../../../art/furniture/lights';
import { at, inked, rod, scatter, shadow, slab, spot, sweptRoof } from '../../../../../art/map';
import { couplet, plaque } from '../../../../../art/notices';
import { inside, round, solid } from '../../../../../art/people/part';
import {
  box,
  disc,
  faint,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';

const LACQUER = '#7c3430';

const flame = (x: number, y: number, scale: number) =>
  at(x, y, scale, inked('M0-34Q20-4 0 0Q-20-4 0-34Z', '#ffc838'), oval(0, -8, 4, 6, '#fff8d8'));

const candle = (x: number, y: number) =>
  halo(x, y - 80, 90, 0.12) +
  inked(`M${x - 18} ${y}l12-18h12l12 18Z`, GOLD) +
  slab(x - 8, y - 70, 16, 54, '#f8f0e0', 3) +
  flame(x, y - 72, 1);

const paperLantern = (x: number, y: number, sign: string) =>
  halo(x, y, 100, 0.12) +
  rod(`M${x} ${y - 90}V${y + 76}`, '#c8483c', 3) +
  slab(x - 20, y - 56, 40, 112, '#3c3040', 3) +
  solid(round(x, y, 44, 48), '#fff0c8', 6) +
  label(sign, x, y + 16, 44, '#a82820');

/** A paper lotus with a light in it, which shows the dead their way. */
const lotus = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    halo(0, -14, 52, 0.16) + oval(0, 4, 40, 9, '#48987c') + flame(0, -18, 0.8),
    mirrored(0, inked('M0 4Q-36 4-40-24Q-12-22 0 4Z', '#f078a0')),
    inked('M0 4Q-22-8 0-28Q22-8 0 4Z', '#ffb0c8'),
  );

const jossPaper = (top: number) =>
  repeat(12, (i) =>
    at(
      160 + scatter(i, 1) * 700,
      top + i * 30,
      1,
      oval(0, 0, 17, 8, '#d8c890'),
      box(-4, -2, 8, 4, 0, '#48485c'),
    ),
  );

const altar = [
  shadow(480, 800, 160, 14) + rod('M350 640V796M610 640V796', LACQUER, 16),
  solid('M366 630H594V770H366Z', '#b0403c', 0, stroke('M366 756H594', GOLD, 6)),
  inked('M322 596q8 16 26 16H612q18 0 26-16v24q-6 16-26 16H348q-20 0-26-16Z', '#94483c'),
  candle(366, 612) + candle(594, 612),
  stroke('M468 584V548M480 584V542M492 584V548', '#e8a060', 3),
  solid('M452 582H508Q512 612 480 612T452 582Z', GOLD, 4),
  spot(420, 598, 14, '#f89c38') + spot(540, 598, 14, '#f89c38'),
].join('');

const cabinet = [
  shadow(720, 846, 96, 12) +
    slab(640, 590, 162, 254, LACQUER, 3) +
    slab(632, 580, 178, 16, '#94483c', 3),
  box(652, 606, 138, 190, 0, '#946050') + box(652, 772, 138, 24, 0, '#543034'),
  stroke('M654 820H788', GOLD, 3),
].join('');

const roundTable = (colour: string, leg: string) =>
  shadow(620, 1250, 170, 20) +
  solid('M560 1080H680L700 1250H540Z', leg, 8) +
  solid('M430 1050v22a190 62 0 0 0 380 0v-22Z', leg, 0) +
  solid(round(620, 1050, 190, 62), colour, 0);

const hall = backdrop(
  courses([0, 0, 1000, 780], '#3c5060', 34, 96) + slabFloor(776, '#48546c'),
  box(0, 0, 1000, 130, 0, '#2c2430') + slab(-4, 112, 1008, 40, '#5c3430'),
  solid('M350 250H610V612H350Z', '#54383c', 0) + stroke('M362 262H598V600H362Z', '#94683c', 3),
  plaque('慎终追远', 480, 170, 42, '#2c2430'),
  halo(480, 520, 260, 0.07),
  mirrored(500, slab(150, 150, 62, 650, LACQUER) + slab(138, 784, 86, 34, '#7c8494', 12)),
  stroke(
    'M212 152L320 152M212 152L300 214M212 152L250 250M286 152Q280 186 268 192Q254 214 240 224Q226 222 212 232M252 152Q248 172 240 174Q230 190 212 194',
    '#a8b8c8',
    1.5,
  ),
  altar + cabinet,
  // Moonlight, through the lattice of a window.
  faint(
    0.16,
    repeat(6, (i) =>
      shape(
        `M${380 + (i % 3) * 120 - Math.floor(i / 3) * 40} ${850 + Math.floor(i / 3) * 70}h106l-34 60h-106Z`,
        '#c8f0ff',
      ),
    ),
  ),
  roundTable('#a86848', '#6c3c30'),
);

const gate = backdrop(
  box(0, 0, 1000, 420, 0, '#1c2450') + halo(690, 180, 150, 0.12) + disc(690, 180, 76, '#f8f0c8'),
  disc(664, 160, 14, '#e8dcac') + disc(716, 204, 20, '#e8dcac'),
  stroke(
    'M-20 360L100 300Q220 240 260 150M220 226l90-30l30-50M256 160l-30-50M310 196l70 6',
    '#10142c',
    11,
  ),
  inked('M330 200q-6-34 18-36q14 0 16 10l14 4l-14 5q2 18-34 17l-18 8Z', '#10142c') +
    disc(354, 173, 3, '#ffe08c'),
  box(0, 380, 1000, 500, 0, '#8c9cb4') + courses([0, 720, 1000, 160], '#54647c', 32, 80),
  pantiles('M-4 340H1004V400H-4Z', 340, 400, '#3c4460'),
  slab(266, 350, 468, 526, '#4c2c2c'),
  // Beyond the doors, lights lead up from the river.
  box(288, 366, 424, 510, 0, '#2c7484') +
    disc(500, 700, 170, '#48a0a0') +
    disc(500, 700, 110, '#78ccbc'),
  shape('M470 700H530L690 876H310Z', '#b0ecd8'),
  repeat(3, (i) => mirrored(500, lotus(440 - i * 46, 716 + i * 56, 0.5 + i * 0.16))),
  at(170, 362, 3, sweptRoof(0, 0, 220, 30, '#485078')),
  paperLantern(244, 470, '中') + paperLantern(756, 470, '元'),
  slabFloor(876, '#4c5878') +
    slab(256, 868, 488, 26, '#8c98b0') +
    slab(226, 894, 548, 28, '#748098'),
  jossPaper(950) + repeat(3, (i) => lotus(540 + i * 100, 1030 + i * 120, 1 + i * 0.2)),
  halo(700, 980, 130, 0.1) + shadow(700, 1044, 66, 12),
  oval(700, 996, 62, 16, '#2c2428') +
    flame(674, 1002, 1.6) +
    flame(724, 1002, 1.8) +
    flame(698, 1006, 2.6),
  solid('M636 996Q700 1020 764 996L744 1042H656Z', '#a87844', 6),
);

const RIVER = 'M0 640H1000V900H0Z';

const dawn = backdrop(
  ...['#9c98d0', '#c8a4cc', '#f4b4b8', '#ffd0a8', '#ffe8b8'].map((sky, i) =>
    box(0, i * 130, 1000, 130, 0, sky),
  ),
  halo(690, 560, 220, 0.3) + disc(690, 560, 76, '#fff8dc'),
  solid(fluff(620, 400, 80, 14, 9), '#ffe4dc', 0),
  // A persimmon tree, and two swallows that come home.
  rod('M1000 330Q800 300 690 200L600 170M760 256L660 300M720 224L750 150', '#6c4840', 10),
  repeat(6, (i) =>
    at(
      620 + i * 34,
      196 + ((i * 53) % 130),
      1,
      spot(0, 0, 19, '#ff9038'),
      inked('M-16-16L0-22L16-16L0-10Z', '#58884c'),
    ),
  ),
  stroke('M440 190q16-18 28 4q14-20 30-8M500 260q12-14 22 3q10-16 24-6', '#443c5c', 5),
  shape('M400 640Q520 520 620 600Q700 560 780 590Q880 500 1000 560V650H400Z', '#b494bc'),
  shape(RIVER, '#98c4d8') +
    inside(
      RIVER,
      repeat(7, (i) => oval(690, 656 + i * 34, 60 + (i % 3) * 30, 5, '#fff0c8')),
    ),
  lotus(520, 690, 0.6) + lotus(780, 700, 0.6) + lotus(640, 670, 0.45),
  solid('M0 440H440V900H0Z', '#fff0dc', 0) + courses([0, 790, 440, 110], '#a89ca4', 28, 70),
  slab(250, 540, 140, 140, '#94483c') + box(260, 550, 120, 120, 0, '#ffe08c'),
  stroke(
    repeat(3, (i) => `M${290 + i * 30} 550v120M260 ${580 + i * 30}h120`),
    '#94483c',
    4,
  ),
  couplet('岁岁平安', 416, 530, 24, '#d8483c', '#ffe9a0'),
  pantiles('M-4 250H410Q440 420 520 450L500 480H-4Z', 250, 480, '#6c7490') +
    rod('M0 250H400q20 0 26-24', '#8c94ac', 14),
  // The brother has left the ladder standing.
  rod(
    `M452 440L478 890M496 440L526 890${repeat(7, (i) => `M${455 + i * 3.4} ${500 + i * 56}h45`)}`,
    '#d8b070',
    6,
  ),
  slabFloor(896, '#d0b49c') + slab(-4, 884, 1008, 20, '#b0a098'),
  roundTable('#e4dcd8', '#a8a0a8'),
);

export default pictures({ hall, gate, dawn });
