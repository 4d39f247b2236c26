import { centred, combine, pictures } from '../../../../art/drawing';
import { inked, rod, shadow, slab, spot } from '../../../../art/map';
import { round } from '../../../../art/people/part';
import { box, disc, faint, oval, repeat, shape, stroke } from '../../../../art/shapes';

const STEEL = '#c4ccd8';

const HOOK = rod('M46 12V58a17 17 0 0 1-34 0V46l8 8', STEEL, 4.5) + rod(round(46, 9, 4), STEEL, 3);
/** The eye of the hook is at the middle of the upper edge. */
const hooked = (...bait: string[]) => combine(92, 92, HOOK, ...bait);

const eye = (x: number, y: number, r: number) =>
  disc(x, y, r, '#fff') + disc(x - r * 0.2, y, r * 0.55, '#2c2434');

/** Fish face left. */
const FISH = 'M-60 0C-44-34 10-36 36-8L62-26Q54 0 62 26L36 8C10 36-44 34-60 0Z';
const FINS = 'M-22-22Q-4-46 18-20ZM-14 22Q-4 42 10 22Z';
const fish = (size: number, colour: string, fins: string) =>
  centred(
    130 * size,
    84 * size,
    `<g transform="scale(${size})">`,
    inked(FINS, fins) + inked(FISH, colour),
    stroke('M-26-16q8 16 0 32M-6-14q7 7 0 14q7 7 0 14M12-7q7 7 0 14', fins, 3),
    eye(-40, -5, 7),
    '</g>',
  );

export default pictures({
  putongyugou: hooked(),
  qiuying: hooked(
    rod('M22 66q14 14 24-4t22-14t10-20', '#f08c94', 11),
    stroke('M34 67l1 9M46 56l7 5M60 45l2 9', '#c85c6c', 2),
    eye(77, 28, 4),
  ),
  yuer: hooked(
    inked('M42 34q24 6 26 28a25 24 0 0 1-50 2q2-20 24-30Z', '#f4b84c'),
    repeat(7, (i) =>
      disc(30 + ((i * 13) % 30), 52 + ((i * 11) % 26), 2.4, i % 2 ? '#c8702c' : '#fff0b8'),
    ),
  ),
  zhugan: hooked(
    inked('M20 52q8-20 36-16q28 2 24 18q-4 12-22 16q-8 18-26 14q-18-8-12-32Z', '#a03c48'),
    stroke('M32 50q8-8 20-6', '#d8808c', 4) + stroke('M58 68q-8-6-6-16', '#782834', 2.5),
  ),
  luyayugou: combine(
    92,
    92,
    rod('M46 62v14a9 9 0 0 1-18 0M46 76a9 9 0 0 0 18 0', STEEL, 3),
    inked('M46 4c22 14 18 44 0 62c-18-18-22-48 0-62Z', '#ffd83c'),
    stroke('M36 36h20M38 47h16', '#f0503c', 5) + eye(46, 21, 6),
  ),
  float: centred(
    36,
    84,
    rod('M0-38V34', '#ffe45c', 4) + stroke('M0-38v8M0-22v6', '#f0503c', 4),
    inked('M-14 4a14 18 0 0 1 28 0Z', '#f0503c') + inked('M-14 4a14 20 0 0 0 28 0Z', '#fff'),
  ),
  handle: centred(
    84,
    60,
    slab(-38, -7, 76, 14, '#d8a060', 6) + slab(-40, -8, 12, 16, '#5c4040', 4),
    spot(22, 15, 12, '#e8584c') + spot(22, 15, 4, STEEL),
    spot(0, 0, 12, '#ffdcc0') + stroke('M-3-9v8M4-9v8', '#c98f80', 1.6),
  ),
  section: combine(
    38,
    12,
    box(0, 0, 38, 12, 3, '#3c2c30'),
    box(0, 2.5, 31, 7, 0, '#c8483c'),
    box(31, 2.5, 5, 7, 0, '#ffd05a'),
  ),
  bucket: combine(
    84,
    76,
    shadow(42, 69, 38, 6),
    inked('M6 14H78L68 66q-26 8-52 0Z', '#e8584c') + stroke('M20 28l4 32', '#f89888', 5),
    shape(round(42, 14, 35, 8), '#6cc4e8') + rod(round(42, 14, 36, 9), '#f4786c', 4),
  ),
  biter: centred(130, 84, shape(FINS, '#173c58') + shape(FISH, '#173c58'), eye(-40, -6, 7)),
  carp: fish(0.8, '#f8943c', '#e0602c'),
  minnow: fish(0.42, '#d4ecf0', '#84b8cc'),
  weed: combine(
    90,
    190,
    stroke('M44 186q-20-40 0-80t-4-98', '#3ca474', 13),
    stroke('M36 186q-30-30-18-60t-8-56M54 186q28-30 16-62t10-70', '#5cc080', 10),
  ),
  waves: combine(1100, 30, stroke(`M0 16${repeat(18, () => 'q30 14 61 0')}`, '#e8fbff', 6)),
  glint: centred(70, 14, stroke('M-30-3H14M-6 4H30', '#fff8d8', 4)),
  bubble: centred(
    24,
    24,
    faint(0.7, stroke(round(0, 0, 9), '#e8fbff', 2.5), disc(-3, -3, 2.5, '#fff')),
  ),
  boat: combine(
    170,
    70,
    oval(85, 60, 78, 7, '#4898b060'),
    inked('M50 44q0-34 26-34h30q20 0 20 34Z', '#c8a060') +
      stroke('M76 12q-10 8-10 30M100 12q-8 8-8 30', '#98703c', 3),
    inked('M4 32q30 12 81 12t81-12q-10 28-40 28H44q-30 0-40-28Z', '#8a5634'),
  ),
});
