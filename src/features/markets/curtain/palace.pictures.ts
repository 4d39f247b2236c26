import { backdrop, rug } from '../../../../art/backdrops';
import { combine, pictures } from '../../../../art/drawing';
import { at, lantern, slab, spot, sweptRoof } from '../../../../art/map';
import { couplet, plaque } from '../../../../art/notices';
import { box, disc, mirrored, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { boards, cloth, valance } from '../../../../art/theatre';
import { GOLD } from '../../../../art/ui';

const LACQUER = '#a82c28';
const JADE = '#2f7c6c';

const cloud = (x: number, y: number) =>
  oval(x, y, 56, 13, '#fffaf0') +
  disc(x - 12, y - 12, 18, '#fffaf0') +
  disc(x + 16, y - 8, 13, '#fffaf0');

/** Behind the contestants stands a painted screen. */
const hall = backdrop(
  box(0, 0, 1000, 900, 0, '#f0d490'),
  disc(500, 520, 210, '#f8e8b8'),
  shape('M200 880V700l70-110 80 150 60-60 90 120 110-140 50 60 70-150 70 120V880Z', '#8cbca0'),
  shape('M200 880V800l110-70 120 110 150-30 110-80 110 90v60Z', '#5c9c88'),
  cloud(290, 420) + cloud(716, 350),
  stroke('M360 200V880M640 200V880', '#c89a4c', 5) + box(0, 860, 1000, 22, 0, '#7a3c2c'),
  boards('#c8844c', JADE, '#8c3438'),
  rug(500, 1250, 620, '#b84438', GOLD),
  stroke(
    repeat(14, (i) => `M${20 + i * 70} 1098v-48h48v34h-30v-18h14`),
    '#e0b858',
    4,
  ),
);

const frame = combine(
  1000,
  1010,
  box(0, 0, 1000, 224, 0, '#5c2428'),
  valance(JADE, GOLD),
  mirrored(
    500,
    box(0, 200, 200, 810, 0, '#7c3430') +
      slab(176, 196, 54, 790, LACQUER) +
      box(210, 200, 8, 784, 0, '#d0544a') +
      slab(168, 978, 70, 30, '#d8d0c4', 8),
  ),
  couplet('力拔山兮', 90, 400, 56, '#f0d490', LACQUER) +
    couplet('本宫喜欢', 910, 400, 56, '#f0d490', LACQUER),
  slab(-4, 186, 1008, 34, JADE) + repeat(20, (i) => spot(25 + i * 50, 203, 8, GOLD)),
  at(0, 186, 2.5, sweptRoof(10, 0, 380, 30, '#e8b040')),
  plaque('王后宫健美大赛', 500, 126, 46, '#27365e'),
  mirrored(500, lantern(240, 290, 3.4)),
);

export default pictures({ hall, frame, cloth: cloth('#d8443c') });
