import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { casement } from '../../../../../art/furniture/windows';
import { inked, shadow, slab, spot } from '../../../../../art/map';
import { note } from '../../../../../art/notices';
import { box, label, repeat, stroke } from '../../../../../art/shapes';

const STEEL = '#5c7c74';
const HEART = 'M0 28C-52-6-24-42 0-16C24-42 52-6 0 28Z';

const office = room(
  { wall: '#d8d4a8', paper: 'planks', floor: '#a87c50', boards: 'planks', line: 800 },
  rug(500, 1020, 700, '#c8584a', '#ffe9a0'),
  stroke('M190 318l30 20M810 318l-30 20', '#6a4a38', 3),
  inked('M220 330Q500 346 780 330V410Q500 426 220 410Z', '#dc3a30'),
  label('顾氏集团 高管招聘会', 500, 396, 48, '#ffe9a0'),
  place(casement(190, 200), 660, 450),
  note(270, 520, -6, '总裁办', '兼卧室'),
  thingAt('potted-plant', 730, 690, 130),
);

const safe = (...front: string[]) =>
  combine(
    190,
    230,
    shadow(95, 222, 90, 7),
    slab(26, 206, 26, 16, '#3c504c') + slab(138, 206, 26, 16, '#3c504c'),
    slab(12, 4, 166, 206, STEEL, 12),
    ...front,
  );

export default pictures({
  office,
  safe: safe(
    slab(26, 18, 138, 178, '#74988c', 6) + spot(95, 122, 32, '#d8e0e4') + spot(95, 122, 12, GOLD),
    stroke(
      repeat(4, (i) => ['M95 94v8', 'M95 142v8', 'M67 122h8', 'M115 122h8'][i] ?? ''),
      '#3c504c',
      3,
    ),
    slab(44, 32, 102, 42, '#fff3da', 3) + label('机密', 95, 65, 32, '#a82820'),
  ),
  openSafe: safe(
    box(26, 18, 138, 178, 6, '#243430') + box(26, 104, 138, 8, 0, STEEL),
    inked('M26 18L3 2V216L26 196Z', '#74988c'),
    thingAt('spider-web', 96, 20, 66),
  ),
  loot: combine(100, 100, thingAt('money-bag', 0, 0, 100)),
  greyHeart: centred(72, 66, inked(HEART, '#b8b4b0')),
  redHeart: centred(72, 66, inked(HEART, '#f8486c'), stroke('M-20-10q4-8 10-4', '#ffc4d0', 4)),
  halfHeart: centred(72, 66, inked('M0 28C-52-6-24-42 0-16l-7 12l11 10l-8 10Z', '#f8486c')),
});
