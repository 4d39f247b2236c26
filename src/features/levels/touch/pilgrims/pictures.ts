import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { moved, part, round, solid } from '../../../../../art/people/part';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const GOLD = '#ffcf40';
const WOOD = '#a87c54';
const RUST = '#94848c';
const INK = '#3a3048';
const COAT = { fill: '#fff', shade: '#dcd8f0', line: '#7a70a0' };

/** A layer of the horse, who faces left; its hooves are at y = 270. */
const horse = (...svg: string[]) => combine(280, 300, ...svg);
const leg = (path: string) => stroke(path, COAT.line, 22) + stroke(path, '#fff', 18);
const hoof = (x: number, y: number) => slab(x - 12, y - 6, 24, 16, '#6a6080', 4);
const LEGS = [112, 144, 204, 234];

const rake = (colour: string, teeth: number, width: number) =>
  rod('M0 50V-150', colour, 9) +
  rod(
    repeat(
      teeth,
      (i) => `M${(i / (teeth - 1) - 0.5) * width}-150v-${teeth < 9 && i === 1 ? 12 : 30}`,
    ),
    colour,
    5,
  ) +
  slab(-width / 2 - 6, -158, width + 12, 16, colour, 5);
const woodenRake = rake(WOOD, 3, 56);
const goldRake = rake(GOLD, 9, 100) + spot(0, -150, 10, '#f0506c');
const onBack = (svg: string) => part(270, moved('translate(-24 -58) rotate(-21) scale(1.1)', svg));

const cartWheel = (x: number) =>
  rod(`M${x - 40} 96h80M${x} 56v80M${x - 28} 68l56 56M${x + 28} 68l-56 56`, WOOD, 5) +
  rod(round(x, 96, 42), '#84603c', 9) +
  spot(x, 96, 9, RUST);

const cage = (colour: string, bars: string, ...more: string[]) =>
  combine(
    170,
    270,
    rod(bars, colour, 4),
    rod('M10 262V80Q10 22 85 22T160 80V262', colour, 8),
    slab(2, 252, 166, 14, colour, 4),
    ...more,
  );

export default pictures({
  horse: horse(
    solid('M240 140Q284 140 272 222Q252 206 244 170Z', '#6fc8f0', 3),
    leg('M144 190V262M204 190V262M234 180V262'),
    hoof(144, 264) + hoof(204, 264) + hoof(234, 264),
    solid('M96 24Q150 30 158 130L120 120Z', '#6fc8f0', 3),
    solid('M72 70L118 52L140 124H214Q252 126 250 168Q248 208 210 208H130Q88 206 88 160Z', COAT, 7),
    solid('M154 122h56v44q-28 14-56 0Z', '#d8453e', 3, stroke('M154 158q28 14 56 0', GOLD, 5)),
    solid('M92 30L106 2L118 40Z', COAT, 0),
    solid('M14 84L52 36Q80 12 108 34Q132 66 100 96L52 124Z', COAT, 5),
    solid(round(34, 102, 30, 26), '#ffd9d9', 3) + oval(20, 92, 3, 5, '#a85a62'),
    solid('M54 36Q62 6 98 22Q86 42 72 34Q64 44 54 36Z', '#6fc8f0', 2),
  ),
  lameLeg: horse(
    rod('M84 272L100 184M86 184h28', WOOD, 6),
    leg('M112 194L92 222L112 244'),
    solid(round(106, 236, 24, 22), '#f8ecd0', 3, stroke('M84 226l44 8M84 242l42 6', '#c8b490', 2)),
    stroke('M98 236h16m-8-8v16', '#e8483e', 5),
  ),
  fireWheels: horse(
    leg('M112 194V258'),
    ...LEGS.map(
      (x) =>
        inked(`M${x} 250q26-2 36-20q2 16-4 22l14-2q-10 40-46 40Z`, '#ff7038') +
        spot(x, 270, 19, GOLD) +
        spot(x, 270, 8, '#e8483e'),
    ),
  ),
  thirsty: horse(
    spot(78, 60, 13, '#fff') + disc(74, 64, 6, INK) + stroke('M64 56h28M66 78q12 6 24-2', INK, 3),
    solid('M26 116q-8 44 12 42t14-44Z', '#f0708a', 2),
    stroke('M16 114q22 8 42-4', '#a85a62', 3),
    stroke('M50 114l34 10m-12-4l10-10m-10 10l6 14', '#b09c48', 3),
  ),
  milkTea: horse(
    shape('M46 50H108v8q-2 22-24 22q-16 0-18-16q-18 10-20-14Z', INK) +
      stroke('M78 68l10-10', '#9ab0e0', 3),
    stroke('M18 112q24 12 44-8', '#a85a62', 3),
    rod('M38 116V150', '#f0508c', 7),
    stroke('M10 146Q50 120 104 112M66 146L104 112', '#d8453e', 3),
    inked('M8 144H68L60 220H16Z', '#e8bc88'),
    repeat(7, (i) => disc(23 + (i % 4) * 10 + (i > 3 ? 5 : 0), i > 3 ? 200 : 211, 4.5, INK)),
    slab(4, 138, 68, 10, '#fff', 4) + label('奶茶', 38, 182, 23, '#8c4830'),
  ),

  // The deck of both is at y = 24.
  cart: combine(
    420,
    150,
    oval(230, 138, 180, 10, '#0003'),
    rod('M70 50L4 20', WOOD, 8),
    solid('M50 20H404V48H50Z', WOOD, 3),
    solid('M54 48H300l-14 10l18 8l-10 12H54Z', '#94684a', 3) +
      solid('M326 48h74v30h-62Z', '#94684a', 3),
    moved('rotate(-10 220 50)', slab(190, 38, 64, 22, '#d0a874', 2)),
    cartWheel(124) + cartWheel(338),
  ),
  limousine: combine(
    420,
    150,
    oval(230, 138, 186, 10, '#0003'),
    rod('M60 56L4 20', GOLD, 8),
    solid(
      'M36 110Q24 50 70 34Q90 16 120 16H384L414 4Q420 70 406 110Z',
      '#e83c48',
      8,
      stroke('M30 52H420', GOLD, 6),
    ),
    oval(46, 70, 9, 13, '#fff8c8') + slab(26, 98, 390, 14, GOLD, 7),
    label('大唐一号', 230, 88, 28, '#ffe9a0'),
    ...[118, 342].map(
      (x) => spot(x, 102, 38, INK) + spot(x, 102, 22, GOLD) + disc(x, 102, 8, '#fff'),
    ),
  ),
  ironCage: cage(
    RUST,
    'M40 34V110l-14 30M40 252V200l-12-16M70 24V90l16 24M70 252V214M100 24Q130 140 100 252M130 34V150M130 252V200l10-14',
    moved(
      'rotate(12 85 50)',
      slab(40, 32, 90, 36, '#d0a874', 3),
      label('猴笼', 85, 60, 28, '#6a3828'),
    ),
  ),
  goldCage: cage(
    GOLD,
    'M34 40V252M136 40V252M68 170V252M102 170V252M10 170H160',
    slab(22, 4, 126, 38, '#d8322e', 8) + label('悟空专座', 85, 33, 27, '#ffe9a0'),
  ),
  // The foot of both is at (170, 450).
  pole: combine(
    200,
    450,
    rod('M170 446L164 240L174 10', WOOD, 12),
    stroke('M154 230l22 6m-22 4l22 6', '#e8dcc0', 5),
    solid('M168 18Q100 4 40 24l18 16l-16 16l20 12l-10 24Q110 76 166 94Z', '#d8ccb0', 4),
    label('取经', 114, 66, 40, '#8c5848'),
  ),
  neonPole: combine(
    200,
    450,
    rod('M170 446V20', GOLD, 12),
    slab(4, 8, 192, 92, GOLD, 18) + box(18, 22, 164, 64, 10, '#a02878'),
    repeat(9, (i) => disc(20 + i * 20, 15, 4, '#fff') + disc(20 + i * 20, 93, 4, '#fff')),
    label('西天专线', 100, 68, 38, '#a8fff0'),
  ),

  apple: part(
    70,
    solid(
      'M8-52Q-24-66-24-30Q-20 4 8-4Q32 2 38-18Q20-24 38-42Q32-62 8-52Z',
      '#c0503c',
      4,
      disc(-8, -22, 9, '#6c4830'),
      disc(14, -14, 5, '#6c4830'),
    ),
    rod('M8-52l4-12', '#6c4830', 3) + rod('M-8-24q-16-8-8-22', '#b8e060', 6),
  ),
  peach: part(100, place(thing('peach', { size: 96 }), -34, -88)),
  rake: part(190, woodenRake),
  goldRake: part(190, goldRake),
  rakeOnBack: onBack(woodenRake),
  goldRakeOnBack: onBack(goldRake),
  staff: part(160, rod('M0 110V-150', '#e8483e', 9), rod('M0 110V84M0-150v26', GOLD, 11)),
  antidote: centred(
    140,
    170,
    solid(round(0, -36, 32), '#58d8a0', 5) + solid(round(0, 30, 56, 50), '#58d8a0', 7),
    slab(-12, -80, 24, 18, '#e8483e', 4) + slab(-46, 6, 92, 50, '#fff8e0', 6),
    label('解药', 0, 46, 42, '#d8322e'),
  ),
  almsBowl: centred(
    300,
    130,
    oval(0, 52, 110, 11, '#0003'),
    solid('M-140-24Q-130 56 0 56T140-24Z', '#a060c0', 8, stroke('M-140 14Q0 56 140 14', GOLD, 6)),
    inked(round(0, -24, 140, 28), GOLD) + oval(0, -24, 128, 20, '#54306c'),
  ),
});
