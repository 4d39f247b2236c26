import { backdrop } from '../../../../../art/backdrops';
import { centred, pictures } from '../../../../../art/drawing';
import { inked, rod, scatter, shadow, slab, spot } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { moved, round, solid } from '../../../../../art/people/part';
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
import { boards, valance } from '../../../../../art/theatre';

const STEEL = '#98a4b4';
const LIGHT = '#fff0a8';

const beerCrate = (x: number, y: number, colour: string) =>
  slab(x, y, 120, 70, colour, 5) +
  box(x + 40, y + 9, 40, 10, 5, '#282c3c') +
  repeat(5, (i) => box(x + 11 + i * 21, y + 30, 14, 30, 3, '#282c3c'));

/** Of the street he sees only the feet. */
const streetWindow = [
  slab(566, 128, 236, 104, '#30404c') +
    box(574, 136, 220, 88, 0, '#bce4f8') +
    box(574, 208, 220, 16, 0, '#d8ccb8'),
  shape('M604 136h22l-8 62h-18ZM630 136h22l14 58l-18 4Z', '#44507a'),
  stroke('M602 204h24M652 202l22-6', '#4a2c24', 11),
  stroke('M726 138l-4 58M748 138l10 56', '#fcd0b0', 11) +
    stroke('M726 198l-16 10M726 198v10M762 196l-14 12M762 196v12', '#e83848', 6),
  stroke('M638 136v88M690 136v88M776 136v88', '#30404c', 4),
].join('');

const bathroom = [
  slab(560, 290, 244, 404, '#f0e4d8') + box(572, 302, 220, 392, 0, '#f8c4c0'),
  stroke(
    repeat(7, (i) => `M572 ${334 + i * 42}h220`) + repeat(5, (i) => `M${594 + i * 44} 302v310`),
    '#e0a0a4',
    3,
  ),
  box(572, 612, 220, 82, 0, '#b87c88'),
  rod('M770 540V350q0-22-40-20', STEEL, 6) + inked('M704 352q2-30 34-22l4 14Z', '#dce4ec'),
  rod('M574 316H790', STEEL, 4),
  solid(
    'M574 318H642Q634 440 596 490L610 600H574Z',
    '#58c0c8',
    4,
    stroke('M594 318V480M618 318q-2 100-26 166', '#fff', 4),
  ),
  slab(634, 246, 96, 40, '#fff') + label('浴室', 682, 277, 28, '#d8546c'),
].join('');

const cellar = [
  box(0, 0, 1000, 700, 0, '#54707c') + box(0, 500, 1000, 200, 0, '#38505c'),
  stroke(
    repeat(
      7,
      (row) =>
        `M0 ${80 + row * 70}H1000${repeat(7, (i) => `M${i * 160 + (row % 2) * 80} ${10 + row * 70}v70`)}`,
    ),
    '#48626e',
    3,
  ),
  box(0, 694, 1000, 640, 0, '#606478') + box(0, 694, 1000, 22, 0, '#4c5064'),
  stroke('M120 800l60 20l20 40l50 10M860 1180l-50 20l-10 50M600 740l40 26l60-4', '#4c5064', 3),
  rod('M0 116H520Q546 116 546 90V0', '#b86848', 20) + rod('M150 0V690M860 0V690', STEEL, 24),
  [240, 420].map((x) => slab(x, 100, 14, 32, '#d88860', 3)).join('') +
    stroke(`${round(150, 420, 28)}M122 420h56M150 392v56`, '#e8483c', 7),
  streetWindow + bathroom,
  // The poster leaves a clean patch.
  box(214, 166, 152, 210, 0, '#64808c') +
    label('此处', 290, 262, 34, '#a8c0c8') +
    label('发霉', 290, 304, 34, '#a8c0c8'),
  slab(404, 300, 76, 12, STEEL, 4) + rod('M442 314v20', STEEL, 6),
  slab(478, 404, 60, 60, '#fff', 6) + stroke('M498 424v20M518 424v20', '#54434a', 5),
  shadow(330, 716, 140, 10) + beerCrate(208, 644, '#48a868') + beerCrate(332, 644, '#e8a030'),
  // Exercise mats in the only good light.
  repeat(6, (i) => {
    const [row, column] = [Math.floor(i / 3), (i % 3) - 1.5];
    const corner = (c: number, r: number) => `${500 + c * (120 + r * 22)} ${1130 + r * 90}`;
    return inked(
      `M${corner(column, row)}L${corner(column + 1, row)}L${corner(column + 1, row + 1)}L${corner(column, row + 1)}Z`,
      i % 2 ? '#f0c848' : '#e87858',
    );
  }),
  faint(0.16, shape('M500 360H516L780 1260H220Z', LIGHT), oval(500, 1260, 280, 60, LIGHT)),
  stroke('M540 126V300q0 24-32 28', '#282c3c', 3) + faint(0.3, disc(508, 360, 34, LIGHT)),
  slab(500, 326, 16, 18, STEEL, 3) + spot(508, 360, 17, LIGHT),
].join('');

const mattress = [
  shadow(490, 838, 170, 12),
  inked('M366 736H620L650 812H336Z', '#c8d4c0') + slab(336, 810, 314, 26, '#a0b09c', 10),
  stroke(
    repeat(9, (i) => `M${388 + i * 26.5} 739L${362 + i * 32.5} 808`),
    '#98b0a8',
    5,
  ),
  solid('M362 742q30-20 66-4l-4 44q-40 12-74-2Z', '#fff0c8', 4),
].join('');

/** The only one who trains here. */
const mouse = [
  shadow(0, 0, 24, 5) + stroke('M-12-8q-30 8-26-18', '#f0a8b0', 3),
  rod('M-12-30L-24-46V-74M12-30L24-46V-74', '#c8c0c8', 5),
  solid(round(0, -19, 15, 19), '#c8c0c8', 3),
  mirrored(0, spot(13, -60, 8, '#f0a8b0')) + spot(0, -46, 14, '#c8c0c8'),
  mirrored(0, disc(5, -47, 2, '#3c2420')) +
    disc(0, -41, 2.5, '#e8687c') +
    stroke('M-12-54H12', '#e8483c', 4),
  rod('M-38-76H38', '#dce4ec', 3) + mirrored(0, slab(30, -88, 10, 24, '#383c4c', 3)),
].join('');

const furniture = [
  // A cable drum for a table.
  shadow(268, 1040, 90, 12) + solid(round(268, 1020, 84, 20), '#b8844c', 3),
  slab(228, 930, 80, 92, '#383c4c', 10) +
    stroke(
      repeat(6, (i) => `M232 ${950 + i * 12}h72`),
      '#5c6478',
      3,
    ),
  solid(round(268, 936, 88, 24), '#a87440', 0) + solid(round(268, 926, 88, 24), '#dcac6c', 0),
  shadow(266, 1306, 84, 10) +
    inked('M204 1186H320L336 1236H192Z', '#e8c088') +
    slab(192, 1236, 144, 70, '#d0a064'),
  label('泡面', 264, 1284, 34, '#b8402c'),
  // The weight bench has long been the hen's.
  shadow(736, 1030, 90, 10) + rod('M690 950V1026M786 950V1026M700 940V790M780 940V790', STEEL, 9),
  rod('M664 796H830', '#dce4ec', 7) +
    slab(672, 768, 14, 56, '#383c4c', 5) +
    slab(794, 768, 14, 56, '#383c4c', 5),
  [716, 748].map((x) => inked(`M${x} 792h18v34l10 8q-4 12-28 2Z`, '#f4f0e4')).join(''),
  slab(664, 944, 150, 26, '#d8483c', 12),
  shadow(734, 1166, 76, 9) +
    slab(668, 1120, 132, 46, '#f4f0e4') +
    slab(662, 1108, 144, 18, '#e8584c') +
    label('面试用', 734, 1156, 26, '#7c5430'),
].join('');

const step = (x: number, top: number, width: number, rank: string, colour: string) =>
  slab(x - width / 2, top, width, 1000 - top, colour, 4) +
  slab(x - width / 2 - 6, top - 6, width + 12, 16, '#fff4d8', 4) +
  label(rank, x, 990, 46, '#7c3c20');

export default pictures({
  flat: backdrop(cellar, mattress, furniture),
  stage: backdrop(
    box(0, 0, 1000, 900, 0, '#382468'),
    faint(0.22, mirrored(500, shape('M180 130L700 900H380Z', '#ff98d8'))),
    repeat(50, (i) =>
      box(scatter(i, 1) * 1000, 260 + scatter(i, 2) * 560, 9, 14, 2, i % 2 ? '#ffd860' : '#70e0f0'),
    ),
    boards('#d89858', '#8c2440', '#241840'),
    box(0, 0, 1000, 150, 0, '#b82840') +
      moved('translate(-500 -60) scale(2 1)', valance('#b82840', '#f4c24f')),
    plaque('年度型男', 500, 130, 72, '#d8344c'),
    step(280, 940, 170, '2', '#c8d0dc') +
      step(720, 940, 170, '3', '#e0a070') +
      step(500, 890, 270, '1', '#f8c840'),
    repeat(17, (i) => disc(20 + i * 60, 1044, 9, LIGHT)),
  ),
  mouse: centred(96, 110, moved('translate(0 44)', mouse)),
  trophy: centred(
    110,
    190,
    mirrored(0, rod('M26-70q30-2 18 22l-22 14', '#f8c840', 5)),
    solid('M-32-80H32Q34-26 6-18V10H24V24H-24V10H-6V-18Q-34-26-32-80Z', '#f8c840', 6),
    spot(0, -54, 11, '#e8483c'),
  ),
});
