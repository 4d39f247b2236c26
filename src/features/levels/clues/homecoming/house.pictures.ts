/*
 * Draws the same house twice, as a hovel in the snow and as a villa in fine weather. Both are
 * painted from back to front, with the sky first, then the wall, the roof and the ground. They
 * share the wall and roof outlines and the floor height, so the house keeps its place when one
 * picture takes over from the other.
 */
import { backdrop } from '../../../../../art/backdrops';
import { courses, pantiles, slabFloor } from '../../../../../art/courses';
import { pictures } from '../../../../../art/drawing';
import { GOLD } from '../../../../../art/furniture/gold';
import { halo } from '../../../../../art/furniture/lights';
import { at, inked, lantern, rod, scatter, slab } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { inside, round, solid } from '../../../../../art/people/part';
import { box, disc, repeat, stroke } from '../../../../../art/shapes';

const FLOOR_Y = 660;
/**
 * Ends at FLOOR_Y, where the ground of both pictures begins, so no gap shows under the wall.
 */
const GABLE = `M60 290L500 130L940 290V${FLOOR_Y}H60Z`;
/**
 * A bent band whose outer edge peaks at y = 50 and whose inner edge peaks at y = 140. The inner
 * edge lies just below the top of the gable, at y = 130, so the roof hides the upper edge of the
 * wall.
 */
const ROOF = 'M10 250L500 50L990 250V318L500 140L10 318Z';
/**
 * Used twice, to bound the bricks and to draw the crack round them, so the two edges agree.
 */
const BARE_PATCH = 'M400 200l60-34l80 4l70 26l30 50l-50 34l-80-10l-70 12l-60-36Z';
const CRACK = '#54402c';

/**
 * Drawn around its own origin and moved into the hole by at(518, 220). Its lowest edge, 36 below
 * the origin, then falls on y = 256, the bottom of the hole.
 */
const hen = [
  inked('M-8-30q0-18 8-8q8-14 10 0q10-4 2 12Z', '#e8483c'),
  solid('M-54 36Q-70 0-58-12Q-36 14-18 0Q-20-32 4-30Q26-28 24 0Q34 20 22 36Z', '#fff6e8', 4),
  inked('M22-16l16 6l-16 6Z', '#f8b838') + disc(10, -15, 3.5, '#2c2428'),
].join('');

/** Mud and thatch in the snow. A hen has moved into the hole in the gable. */
const hovel = backdrop(
  box(0, 0, 1000, FLOOR_Y, 0, '#6c7c98'),
  repeat(50, (i) => disc(scatter(i, 1) * 1000, scatter(i, 2) * 260, 3 + (i % 3), '#e4ecf8')),
  solid(GABLE, '#b09874', 0),
  repeat(70, (i) =>
    stroke(
      `M${70 + scatter(i, 4) * 840} ${300 + scatter(i, 5) * 350}l16 ${(i % 3) * 5 - 5}`,
      '#947c58',
      2,
    ),
  ),
  inside(BARE_PATCH, courses([370, 160, 280, 130], '#a86c4c', 24, 52)) +
    stroke(BARE_PATCH, CRACK, 3),
  inked('M450 204l44-20l60 10l22 36l-20 26H456l-16-24Z', '#44506c') + at(518, 220, 1, hen),
  stroke(
    'M380 246l-30 10l-8-16l-36 14M640 246l30 20l16-14l50 30M604 272l10 50l-14 30l16 60M420 280l-12 40l14 30',
    CRACK,
    4,
  ),
  solid(ROOF, '#c4a058', 0),
  stroke(
    repeat(66, (i) => {
      // Runs from 14 to 989, nearly the whole width of the roof.
      const x = 14 + i * 15;
      // The straw starts lower the further it is from the ridge, and leans outwards. At x = 14 it
      // starts at about y = 263.5 and leans 9.7 to the left; near x = 500 it hangs almost
      // straight.
      return `M${x} ${74 + Math.abs(x - 500) * 0.39 + (i % 3) * 14}l${(x - 500) / 50} ${46 + (i % 2) * 10}`;
    }),
    '#94743c',
    3,
  ),
  inked(
    'M6 250L500 42L994 250q-40 24-90-14q-50 14-100-34q-50 10-110-40q-60 0-110-44Q500 70 416 118q-50 44-110 44q-60 50-110 40q-50 48-100 34q-50 38-90 14Z',
    '#f0f4fc',
  ),
  box(0, FLOOR_Y, 1000, 674, 0, '#84705c') + box(0, FLOOR_Y, 1000, 14, 0, '#6c5848'),
  repeat(26, (i) =>
    stroke(
      `M${scatter(i, 6) * 1000} ${700 + i * 24}l34 ${(i % 3) * 8 - 8}m-26 8l22-14`,
      '#c4a868',
      3,
    ),
  ),
  // Snow has drifted in under the door.
  solid('M630 656H790Q830 690 770 700Q700 720 650 694Q600 686 630 656Z', '#e4ecf8', 4),
);

/**
 * The lower wall starts at y = 540 and is 120 high, which brings it down to FLOOR_Y exactly.
 */
const villa = backdrop(
  box(0, 0, 1000, FLOOR_Y, 0, '#8cd0f4') + halo(770, 130, 110, 0.5),
  solid(GABLE, '#fff0d4', 0) + box(60, 540, 880, 120, 0, '#f0c48c') + box(60, 534, 880, 8, 0, GOLD),
  pantiles(ROOF, 40, 320, '#dc5440') + rod('M10 318L500 140L990 318', GOLD, 10),
  plaque('家和万事兴', 500, 208, 34, '#c8382e'),
  lantern(366, 226, 2.6) + lantern(634, 226, 2.6),
  slabFloor(FLOOR_Y, '#f0d8b0', 170) + slab(0, FLOOR_Y - 8, 1000, 12, '#b87848'),
  solid(round(500, 1080, 340, 200), '#58a098', 0) +
    stroke(round(500, 1080, 312, 178), '#ffd878', 6),
);

export default pictures({ hovel, villa });
