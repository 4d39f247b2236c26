import { room } from '../../../../../art/backdrops';
import { centred, pictures } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { at, bunting, inked, rod, scatter, shadow, slab, spot } from '../../../../../art/map';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { teamPlace } from './team';

const WOOD = '#cf9459';

/** A play mat like a pitch, with a numbered place for each baby. */
const pitch =
  inked('M216 1140H784L830 1340H170Z', '#68bc60') +
  stroke('M232 1152H768L806 1326H194ZM500 1152V1326', '#e8f8e0', 4) +
  repeat(10, (i) => {
    const [x, y] = teamPlace(i);
    return oval(x, y - 8, 38, 22, '#489c48') + label(`${i + 1}`, x, y + 3, 30, '#fff');
  });

const cot =
  shadow(290, 1112, 96, 14) +
  slab(214, 1030, 152, 50, '#fff0f4', 10) +
  rod(
    `M210 990V1108M370 990V1108M210 1020H370M210 1084H370${repeat(5, (i) => `M${237 + i * 27} 1020v64`)}`,
    '#fff',
    7,
  );

const sideTable =
  shadow(470, 1112, 90, 12) +
  rod('M410 1060v48M530 1060v48', WOOD, 10) +
  slab(384, 1042, 174, 22, WOOD, 6);

const bedroom = room(
  { wall: '#ffe4b8', paper: 'stripes', floor: '#dcae88', boards: 'checks', line: 700 },
  at(0, 160, 3, bunting(0, 0, 333, 12)),
  slab(214, 244, 212, 232, '#fff', 6) + box(226, 256, 188, 208, 0, '#38306c'),
  faint(0.4, shape('M250 256L400 464H290ZM390 256L350 464H240Z', '#ff9ce0')),
  repeat(12, (i) => disc(234 + scatter(i, 1) * 172, 264 + scatter(i, 2) * 120, 3, '#ffe890')),
  slab(446, 366, 136, 14, WOOD, 4) + slab(446, 516, 136, 14, WOOD, 4),
  slab(40, 280, 130, 170, '#fff', 4) + thingAt('trophy', 55, 310, 100),
  slab(836, 280, 130, 170, '#68bc60', 4) + thingAt('soccer-ball', 856, 320, 90),
  pitch,
  cot,
  sideTable,
  shape('M650 1062H756L768 1122H652Z', '#4c3428'),
);

export default pictures({
  bedroom,
  brick: centred(
    130,
    76,
    inked('M-58-31H50L62 31H-56Z', '#a8b8c4'),
    stroke('M-20-30l10 20l-12 14', '#68788c', 3),
  ),
  curtain: centred(
    236,
    260,
    slab(-112, -120, 224, 244, '#84bce8', 8),
    stroke(
      repeat(6, (i) => `M${i * 32 - 80}-112V116`),
      '#68a0d4',
      6,
    ),
    rod('M-112-122H112', WOOD, 8),
  ),
  pane: centred(
    200,
    220,
    faint(0.55, box(-94, -104, 188, 208, 0, '#c4e4f8')),
    rod('M0-102V102M-92 0H92', '#fff', 8),
  ),
  noodles: centred(
    130,
    120,
    thingAt('steaming-bowl', -58, -62, 116),
    slab(-42, 22, 84, 32, '#d8383c', 6) + label('螺蛳粉', 0, 47, 24, '#fff'),
  ),
  drink: centred(
    76,
    124,
    slab(-13, -60, 26, 16, '#d8383c', 3) + inked('M-12-44H12L28-24V58H-28V-24Z', '#ffc83c'),
    box(-27, -14, 54, 54, 0, '#3468c8') + shape('M6-10L-14 18H-2L-6 36L14 8H2Z', '#fff'),
  ),
  potato: thing('roasted-sweet-potato', { size: 88 }),
  bracelet: centred(
    80,
    80,
    rod('M-28 0a28 26 0 1 0 56 0a28 26 0 1 0-56 0', GOLD, 11),
    stroke('M-24-12q8-12 20-14', '#fff8d0', 4) + spot(0, 26, 9, '#e8384c'),
  ),
  gong: centred(
    110,
    110,
    spot(0, 0, 50, '#e8a830'),
    spot(0, 0, 38, GOLD),
    spot(0, 0, 15, '#e8a830'),
  ),
  rattle: centred(
    100,
    130,
    rod('M0 58V0', WOOD, 8) + stroke('M-40-6L0-30L40-46', '#7c3c14', 3),
    spot(0, -28, 30, '#e8383c') + spot(0, -28, 21, '#fff0d0') + label('福', 0, -19, 26, '#e8383c'),
    spot(-40, -6, 7, GOLD) + spot(40, -46, 7, GOLD),
  ),
  redPacket: thing('red-envelope', { size: 70 }),
  ball: thing('soccer-ball', { size: 84 }),
  banner: centred(
    560,
    100,
    inked('M-276-44H276L250 0L276 44H-276L-250 0Z', '#e0383c'),
    label('十个娃，奶奶守门！', 8, 17, 48, '#ffe890'),
  ),
});
