/*
 * Draws the backdrop and the loose pieces of the wedding photo as SVG markup. The lawn uses one
 * large coordinate system, in which the scene also gives its places, while the small pieces are
 * drawn around their own middle so that they can be pinned to a person or put on the set. The keys
 * of the exported object are the names by which the scene and the level ask for a picture.
 */
import { backdrop } from '../../../../../art/backdrops';
import { centred, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { glove } from '../../../../../art/glove';
import { at, bunting, inked, rod, scatter, slab, spot, tree } from '../../../../../art/map';
import { tuftOfHair } from '../../../../../art/people/tuft';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const ROSES = ['#f8788c', '#fff', '#ffb8c8'] as const;

/** The i-th of 25 flowers up, over and down the arch. */
const rose = (i: number) => {
  // Runs from 0 at flower 5 to pi at flower 19, half a turn in 14 steps.
  const turn = (Math.PI * (i - 5)) / 14;
  // Flowers 0 to 4 climb the left post from y 720 to 520, and 20 to 24 go down the right one from
  // 520 to 720. Those between follow the curve: 5 is at (250, 470), 12 at the top (500, 240), 19
  // at (750, 470). The radii 250 and 230 are those of the arch in the lawn, so change them
  // together.
  const [x, y] =
    i < 5
      ? [250, 720 - i * 50]
      : i > 19
        ? [750, 470 + (i - 19) * 50]
        : [500 - 250 * Math.cos(turn), 470 - 230 * Math.sin(turn)];
  return (
    oval(x + 14, y + 20, 24, 13, '#5cae5c') +
    spot(x, y, 25, ROSES[i % 3] ?? '#fff') +
    stroke(`M${x} ${y}a5 5 0 1 1 8 5a11 11 0 1 1 2-16`, '#d8708c', 2)
  );
};

/**
 * Painted from back to front: sky and grass, trees, bunting, arch, stage, carpet, then the flowers
 * over the arch's edge. The bucket comes late and is centred at x 746, where the scene puts the
 * bouquet.
 */
const lawn = backdrop(
  box(0, 0, 1000, 660, 0, '#c4e8f8') + oval(500, 700, 900, 150, '#b4dc9c'),
  tree(90, 680, 6) + tree(910, 680, 6),
  at(0, 120, 3, bunting(0, 0, 333, 26)),
  box(0, 660, 1000, 674, 0, '#8ccc74'),
  shape('M250 740V470a250 230 0 0 1 500 0V740Z', '#fde4ec'),
  stroke(
    repeat(7, (i) => `M${320 + i * 60} 420V730`),
    '#f8d0dc',
    6,
  ),
  faint(0.5, label('囍', 508, 400, 130, '#f8788c')),
  slab(150, 730, 700, 56, '#fff6ec', 8) + slab(150, 780, 700, 26, '#f0d8c8', 4),
  shape('M420 806H580L640 1334H360Z', '#e0505c'),
  repeat(25, rose),
  inked('M716 700H776L766 756H726Z', '#8cc4e8') + slab(710, 692, 72, 14, '#c4e4f8', 6),
  repeat(30, (i) =>
    oval(scatter(i, 1) * 1000, 830 + scatter(i, 2) * 490, 9, 5, ROSES[i % 3] ?? '#fff'),
  ),
);

/**
 * Writes the first two characters of the name one below the other on the ribbon. A longer name
 * would be cut, and a shorter one leaves a gap.
 */
const corsage = (who: string, colour: `#${string}`) =>
  centred(
    46,
    70,
    inked('M-12-10H12V32L0 26L-12 32Z', colour),
    label(who[0] ?? '', 0, 8, 16, '#fff'),
    label(who[1] ?? '', 0, 24, 16, '#fff'),
    spot(0, -19, 14, colour),
    disc(0, -19, 5, GOLD),
  );

/**
 * In legHair, even strokes start from x -26 and odd ones from 6, which makes two legs. They go
 * down 3 units at a time, from -24 to 21, and the bend changes side after every two strokes.
 */
export default pictures({
  lawn,
  bouquet: thing('bouquet', { size: 104 }),
  leek: centred(
    50,
    190,
    rod('M0-30l-14-58M0-30l2-62M0-30l16-54', '#4cae4c', 8),
    rod('M0 26V-30', '#f4f8e4', 12),
  ),
  veil: centred(
    130,
    150,
    faint(0.88, inked('M30-40Q-30-62-50 10Q-62 50-54 70Q-20 64-10 20Q0-16 44-22Z', '#fff')),
    repeat(3, (i) => spot(8 + i * 17, -38 + i * 5, 9, '#ffb8c8')),
  ),
  groomRose: corsage('新郎', '#e8303c'),
  bestManRose: corsage('伴郎', '#5c8cdc'),
  razor: centred(
    46,
    64,
    inked('M-3 28Q-8 4-3-8L-12-16H12L3-8Q8 4 3 28Z', '#28b8d0'),
    slab(-17, -29, 34, 16, '#2c7cb8', 5),
    stroke('M-12-24H12M-12-19H12', '#fff', 2.5),
    disc(-15, -27, 4, '#fff') + disc(14, -28, 3.5, '#fff'),
  ),
  pocket: centred(30, 26, inked('M-13-10H13V6Q0 14-13 6Z', '#8494b8')),
  tuft: tuftOfHair,
  legHair: centred(
    84,
    60,
    stroke(
      repeat(
        16,
        (i) =>
          `M${(i % 2 ? 6 : -26) + scatter(i, 1) * 20} ${-24 + i * 3}q${i % 4 < 2 ? 9 : -9} 0 ${i % 4 < 2 ? 10 : -10} 8`,
      ),
      '#2c2428',
      2.5,
    ),
  ),
  glove,
  zip: centred(30, 44, inked('M0-18Q14 0 0 18Q-14 0 0-18Z', '#f0282c'), disc(0, 18, 4, GOLD)),
});
