import { backdrop } from '../../../../art/backdrops';
import { darker, lighter } from '../../../../art/colour';
import { pictures } from '../../../../art/drawing';
import { leaf } from '../../../../art/goods/flora';
import { tuft } from '../../../../art/goods/kit';
import { at, inked, lantern, pine, rod, scatter, shadow, slab } from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { box, disc, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { PLOT_PLACES, TERRACES } from './layout';

const GRASS = '#a4d06c';
const STONE = '#c4b494';

const distance = [
  box(0, 0, 1000, 560, 0, '#c4ecec'),
  shape('M0 190q250-40 500 0t500 0V560H0Z', '#e4f6e4'),
  disc(590, 240, 46, '#fff4b8'),
  shape(
    'M0 330Q70 130 150 250Q210 120 300 260Q380 170 450 290Q520 220 600 310Q720 130 810 270Q900 150 1000 300V560H0Z',
    '#9ccfc0',
  ),
  shape('M0 380Q180 250 380 350Q640 250 1000 370V600H0Z', '#7cbc78'),
  repeat(4, (i) =>
    stroke(
      `M0 ${400 + i * 28}Q180 ${274 + i * 30} 380 ${372 + i * 26}Q640 ${274 + i * 30} 1000 ${392 + i * 28}`,
      '#58a05c',
      13,
    ),
  ),
  shape('M0 480Q500 430 1000 480V1334H0Z', GRASS),
  oval(470, 524, 300, 38, '#e4d09c'),
];

const hut = [
  shadow(340, 514, 150, 14),
  slab(226, 396, 224, 116, '#e8c88c'),
  stroke(
    repeat(13, (i) => `M${242 + i * 16} 400V510`),
    '#c8a064',
    2,
  ),
  slab(304, 436, 68, 76, '#6c4428', 4),
  inked('M196 410L258 312H418L480 410q-142 18-284 0Z', '#d4a448'),
  stroke(
    repeat(12, (i) => `M${266 + i * 13} 322L${218 + i * 22} 406`),
    '#b08030',
    2.5,
  ),
  rod('M252 312H424', '#8c5c30', 9),
  plaque('秦氏茶场', 338, 382, 28, '#7c3424'),
  at(258, 452, 2, lantern(0, 0)),
  at(418, 452, 2, lantern(0, 0)),
  rod('M486 500V262', '#8c5c30', 6),
];

/** A flat basket of leaves that dry on a trestle. */
const dryingTray = (x: number, y: number) =>
  shadow(x, y, 50, 8) +
  rod(`M${x - 32} ${y}l52-52M${x + 32} ${y}l-52-52`, '#a8703c', 5) +
  inked(`M${x - 54} ${y - 58}a54 15 0 0 1 108 0a54 20 0 0 1-108 0Z`, '#d8a458') +
  tuft(x, y - 60, 46, 12, '#4c9c44', 14);

/** A terrace, and the dry stone wall that holds the one above it. */
function terrace(top: number, n: number): string {
  const edge = `M0 ${top - 26}Q500 ${top + 26} 1000 ${top - 26}`;
  const stone = (i: number) => {
    const x = i * 50 + (n % 2) * 25 - 20;
    const y = top - ((x + 24 - 500) / 500) ** 2 * 26 + 4;
    return box(x, y, 46, 26, 9, scatter(i, n) < 0.5 ? STONE : lighter(STONE, 0.25));
  };
  return [
    shape(`${edge}V1334H0Z`, darker(STONE, 0.3)),
    repeat(21, stone),
    shape(`M0 ${top + 6}Q500 ${top + 58} 1000 ${top + 6}V1334H0Z`, darker(GRASS, 0.04 * n)),
    stroke(edge, '#7cb450', 9),
    repeat(2, (side) => tuft(70 + side * 860, top + 120, 120, 52, '#4c9c50', 18)),
  ].join('');
}

/** The earth of a plot, with the pruned stocks that show once it is picked. */
const earth = ([x, y]: readonly [number, number]) =>
  oval(x, y - 22, 142, 40, '#8c6038') +
  oval(x, y - 26, 132, 32, '#a87848') +
  repeat(4, (i) => {
    const [left, foot] = [x - 84 + i * 56, y - 22 - (i % 2) * 10];
    return (
      stroke(`M${left} ${foot}v-18l-12-16M${left} ${foot - 18}l12-20`, '#5c3c24', 6) +
      leaf(left + 12, foot - 36, 18, 30, '#8cd454', 0.55)
    );
  });

export default pictures({
  hills: backdrop(
    ...distance,
    pine(150, 500, 2.6) + pine(70, 520, 2) + pine(880, 510, 2.5),
    ...hut,
    dryingTray(626, 548) + dryingTray(748, 548),
    ...TERRACES.map(terrace),
    ...PLOT_PLACES.map(earth),
  ),
});
