import { centred, combine, pictures } from '../../../../art/drawing';
import { inked, rod, shadow, slab, spot } from '../../../../art/map';
import { box, disc, mirrored, oval, repeat, stroke } from '../../../../art/shapes';

const emptyBowl = (x: number) =>
  inked(`M${x - 19} 16q2 20 19 20t19-20Z`, '#f4f8ff') +
  stroke(`M${x - 13} 27q13 7 26 0`, '#4c84c8', 2.5) +
  inked(`M${x - 19} 16a19 5 0 1 0 38 0a19 5 0 1 0-38 0Z`, '#d0d8e8');

const PUFFS = [
  [-40, -16],
  [-8, -30],
  [30, -24],
  [46, 4],
  [22, 26],
  [-16, 26],
  [-44, 10],
] as const;

export default pictures({
  /** White, to be tinted. */
  cloth: combine(
    236,
    130,
    shadow(118, 118, 116, 11),
    mirrored(118, rod('M34 90V118', '#b8a090', 9)),
    inked(`M8 44H228l4 62${repeat(6, () => 'q-19 12-38 0')}Z`, '#e4dcdc'),
    inked('M28 18H208L228 44H8Z', '#fff'),
  ),
  /** What lies on the cloth, and the card that is pinned to it. */
  setting: combine(
    236,
    130,
    emptyBowl(62) + emptyBowl(174),
    rod('M114 16l-4-14M119 16V1M124 16l5-13', '#f0d090', 2) + slab(108, 14, 22, 22, '#8ab860', 3),
    slab(20, 48, 196, 62, '#fff4d8', 6) + box(24, 81, 188, 25, 4, '#f4dcb0'),
  ),
  dream: centred(
    160,
    170,
    spot(-34, 74, 5, '#fffaf0') + spot(-24, 60, 8, '#fffaf0'),
    PUFFS.map(([x, y]) => spot(x, y, 27, '#fffaf0')).join(''),
    PUFFS.map(([x, y]) => disc(x, y, 26, '#fffaf0')).join('') + oval(0, 0, 46, 30, '#fffaf0'),
  ),
});
