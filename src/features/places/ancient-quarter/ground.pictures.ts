/*
 * Paints the still backdrop of the quarter as one 1000 by 1334 picture. Small helpers return
 * strings of drawing, which are joined from far to near: sky and peaks, then the walled city, then
 * the river and fields. Later strings cover earlier ones, so the order of the joins is what makes
 * things stand in front of each other. Scattered details take their place from an index and a
 * salt.
 */
import { darker, lighter } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import {
  at,
  bush,
  inked,
  pine,
  rod,
  roof,
  scatter,
  slab,
  sweptRoof,
  tree,
  wall,
} from '../../../../art/map';
import { box, disc, mirrored, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { GINKGO, LACQUER, MAPLE, MARBLE } from './colours';

/**
 * Listed from the top of the sky downwards, since the index of a colour sets where its band
 * starts.
 */
const SKY = ['#f4a868', '#f8bc78', '#fbd090', '#fde2ac', '#fff0cc'];
const COURT = '#e4c898';
const AVENUE = '#f8e8c4';
const FIELD = '#c8bc60';
const TRACK = '#ecd498';
const EVERGREEN = '#4c9c70';

/** A range of steep peaks, as in an ink painting. */
const peaks = (salt: number, foot: number, tallest: number, colour: string) =>
  repeat(9, (i) => {
    const x = i * 124 - 20 + scatter(i, salt) * 50;
    // A scatter value of 0 gives 0.55 of the tallest height and 1 gives all of it, so with
    // `tallest` at 190 a peak is between 104.5 and 190 high.
    const h = tallest * (0.55 + 0.45 * scatter(i, salt + 7));
    // Left open on purpose: the silhouette and its lighter face both continue from this same line,
    // so their left edges coincide.
    const slope = `M${x - 130} ${foot}L${x - 66} ${foot - h * 0.5}l16 4L${x - 12} ${foot - h}q12-10 22 2`;
    return (
      shape(`${slope}L${x + 40} ${foot - h * 0.62}l18-2L${x + 130} ${foot}Z`, colour) +
      shape(`${slope}l-18 ${h * 0.4}l12 ${h * 0.2}L${x - 30} ${foot}Z`, lighter(colour, 0.2))
    );
  });

/**
 * The lower bar starts 0.3 of `w` further right and is 0.9 of `w` long, so a bank of 110 reaches
 * 132 across.
 */
const mist = (x: number, y: number, w: number) =>
  box(x, y, w, 16, 8, '#fff4dc') + box(x + w * 0.3, y + 13, w * 0.9, 14, 7, '#fff4dc');

const pagoda = (x: number, y: number) =>
  at(
    x,
    y,
    0.8,
    rod('M0-128v-16', GINKGO, 2),
    repeat(5, (i) => {
      // From the top storey to the bottom one, `half` grows from 11 to 23 and `top` falls from
      // -116 to -20, just below which the pagoda meets its origin.
      const [half, top] = [11 + i * 3, -116 + i * 24];
      return (
        slab(-half, top, 2 * half, 22, '#f4e4c4') +
        box(-3, top + 5, 6, 9, 3, '#8a5040') +
        sweptRoof(-half - 16, top, 2 * half + 32, 10, '#b85840')
      );
    }),
  );

/**
 * The sky bands start at 0, 104, 148, 192 and 236, and each later one covers the lower part of
 * those before it. `i &&` keeps the first band at the very top.
 */
const distance = () =>
  SKY.map((colour, i) => box(0, i && 60 + i * 44, 1000, 360, 0, colour)).join('') +
  disc(668, 178, 66, '#fff4dc55') +
  disc(668, 178, 46, '#f0603c') +
  peaks(1, 360, 190, '#e0b490') +
  mist(690, 216, 110) +
  mist(250, 226, 110) +
  peaks(2, 372, 130, '#7ca498') +
  mist(40, 300, 130) +
  mist(800, 290, 150) +
  shape('M0 344Q140 310 300 336T640 344Q740 300 860 330T1000 336V460H0Z', '#a8b068');

const house = (x: number, y: number) =>
  wall(x + 6, y - 34, 76, 34, '#f8ecd4') +
  slab(x + 34, y - 22, 18, 22, LACQUER) +
  sweptRoof(x - 6, y - 30, 100, 22, '#78808c');

/**
 * The avenue is painted after the wall and its roof, so it cuts through them. Its cross lines
 * start 2.5 further left and grow by 5 at each step, which keeps them centred on 500.
 */
const city = () =>
  box(0, 420, 1000, 480, 0, COURT) +
  stroke(
    repeat(
      20,
      (row) =>
        `M0 ${432 + row * 24}H1000${repeat(21, (i) => `M${i * 48 + (row % 2) * 24} ${432 + row * 24}v24`)}`,
    ),
    darker(COURT, 0.05),
    1.5,
  ) +
  wall(-4, 406, 1008, 26, LACQUER) +
  roof(-10, 408, 1020, 10, '#f0b040') +
  shape('M436 400H564L604 900H396Z', darker(COURT, 0.12)) +
  shape('M442 400H558L597 900H403Z', AVENUE) +
  box(0, 600, 1000, 30, 0, AVENUE) +
  stroke(
    repeat(15, (i) => `M${446 - i * 2.5} ${440 + i * 30}h${108 + i * 5}`),
    darker(AVENUE, 0.06),
    2,
  ) +
  oval(500, 615, 62, 26, darker(AVENUE, 0.1)) +
  oval(500, 615, 54, 21, AVENUE) +
  oval(500, 615, 30, 11, darker(AVENUE, 0.1)) +
  mirrored(500, house(50, 560) + house(76, 760) + tree(30, 700, 1.1, GINKGO));

/**
 * The water is 34 high on a bank of 40, which leaves a strip of 6 along the lower shore. The
 * bridge follows the track, so it covers the track's upper end.
 */
const country = () =>
  box(0, 890, 1000, 444, 0, FIELD) +
  repeat(12, (i) => oval(scatter(i, 5) * 1000, 980 + scatter(i, 6) * 330, 80, 18, '#d8c868')) +
  box(0, 896, 1000, 40, 0, '#a89870') +
  box(0, 896, 1000, 34, 0, '#58b0ac') +
  stroke(
    repeat(14, (i) => `M${i * 76 + 10} ${912 + (i % 2) * 9}h26`),
    '#a0dcd0',
    2.5,
  ) +
  stroke('M500 940V1040Q500 1110 600 1124M500 1040Q480 1130 380 1120', TRACK, 56) +
  stroke('M520 1036H1000', TRACK, 34) +
  inked('M466 896h68l8 44H458Z', MARBLE) +
  mirrored(500, rod('M466 892l-9 42', LACQUER, 4)) +
  stroke(
    repeat(46, (i) => `M${scatter(i, 8) * 1000} ${960 + scatter(i, 9) * 360}l-3-7m5 7l3-9`),
    '#a89c48',
    2,
  );

// biome-ignore format: one row for each part of the map
const TREES: [x: number, y: number, scale: number, leaves: string][] = [
  [660, 396, 1, MAPLE], [790, 400, 1.1, GINKGO], [170, 396, 1.1, MAPLE], [60, 392, 1, GINKGO], [900, 398, 1, MAPLE],
  [404, 500, 0.9, EVERGREEN], [596, 500, 0.9, EVERGREEN], [182, 520, 1.1, MAPLE], [822, 520, 1.1, MAPLE],
  [186, 830, 1, GINKGO], [816, 830, 1, GINKGO],
  [140, 1040, 1.3, MAPLE], [60, 1130, 1.4, GINKGO], [820, 1130, 1.25, MAPLE], [900, 1010, 1.2, GINKGO],
  [930, 1200, 1.4, MAPLE], [130, 1290, 1.4, MAPLE],
];

const ground = combine(
  1000,
  1334,
  distance(),
  pagoda(730, 384),
  pine(694, 396, 0.8) + pine(120, 380, 0.9),
  city(),
  country(),
  ...TREES.map((row) => tree(...row)),
  bush(830, 1160, 1, GINKGO) + bush(424, 1010, 0.9, MAPLE) + tree(206, 1000, 0.9, MAPLE),
  repeat(60, (i) =>
    oval(scatter(i, 11) * 1000, 450 + scatter(i, 12) * 380, 3.4, 2, i % 2 ? MAPLE : GINKGO),
  ),
);

export default pictures({ ground });
