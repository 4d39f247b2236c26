/*
 * Paints the rink with its surroundings, and the fence as a picture of its own. Whatever lies on
 * the ice is given in the rink's units and goes through inView, the projection that also places
 * the moving stones, so painted rings and real stones agree. The lists run from back to front:
 * what comes later covers what came before.
 */
import { backdrop } from '../../../../art/backdrops';
import { LAMPLIGHT } from '../../../../art/colour';
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { icicles } from '../../../../art/ice';
import { at, bunting, inked, pine, rod, slab } from '../../../../art/map';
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
} from '../../../../art/shapes';
import { inView, RINK, SPOTS, START, STONE_RADIUS } from './layout';

const SNOW = '#dfe9fa';
const ICE = '#c8ecfc';
/**
 * Half the size, as the rink is measured from its middle: x runs from -360 to 360 and y from -500
 * to 500.
 */
const [RIGHT, BACK] = [RINK.width / 2, RINK.height / 2];

/** A line on the ice through these points of the rink. */
const onIce = (...points: [x: number, y: number][]) =>
  points
    .map(([x, y], i) => {
      // Only the given points are projected. That is enough for straight lines, which this
      // perspective keeps straight; a curve has to come as many points.
      const seen = inView({ x, y });
      return `${i ? 'L' : 'M'}${seen.x.toFixed(1)} ${seen.y.toFixed(1)}`;
    })
    .join('');

/**
 * A circle on the ice as 36 points, 10 degrees apart. Each is projected by itself, so the ring
 * gets smaller and flatter the further away it lies.
 */
const ring = ({ x, y }: { x: number; y: number }, radius: number, colour: string) => {
  const rim = Array.from({ length: 36 }, (_, i): [number, number] => [
    x + radius * Math.cos((i * Math.PI) / 18),
    y + radius * Math.sin((i * Math.PI) / 18),
  ]);
  return shape(`${onIce(...rim)}Z`, colour);
};

/**
 * The outline of the ice, moved outwards by `out` units of the rink: edge(0) is the ice itself,
 * and edge(34) reaches x 394 and y 534.
 */
const edge = (out: number) =>
  `${onIce([-RIGHT - out, -BACK - out], [-RIGHT - out, BACK + out], [RIGHT + out, BACK + out], [RIGHT + out, -BACK - out])}Z`;

/**
 * The stars are scattered by remainders, not by chance, so the sky is the same each time. Star 3,
 * for instance, lies at x 1191 % 1000 = 191 and y 100 + 159 = 259, with radius 2.5.
 */
const sky = [
  box(0, 0, 1000, 460, 0, '#27407e'),
  faint(0.3, shape('M0 190q200-130 460-50t540-70v110q-280 130-540 60T0 300Z', '#48d8c0')),
  faint(0.3, shape('M0 260q240-90 480-30t520-60v200H0Z', '#9c78e8')),
  repeat(24, (i) => disc((i * 397) % 1000, 100 + ((i * 53) % 170), 1.5 + (i % 2), '#fdf2c4')),
];

/**
 * All towers stand on y 450, so a smaller `top` means a taller one. With top 240 and width 130
 * there are floor(210 / 28) = 7 lines across the wall, from y 268 to 436, and the roof's tip is
 * 143 above the wall.
 */
const tower = (x: number, top: number, width: number, colour: string) =>
  slab(x - width / 2, top, width, 450 - top, colour) +
  box(x + width / 2 - 14, top + 1, 13, 448 - top, 0, '#4878c830') +
  stroke(
    repeat(
      Math.floor((450 - top) / 28),
      (i) => `M${x - width / 2 + 3} ${top + 28 * (i + 1)}h${width - 6}`,
    ),
    '#ffffff60',
    2,
  ) +
  inked(
    `M${x - width / 2 - 9} ${top}L${x} ${top - width * 1.1}L${x + width / 2 + 9} ${top}Z`,
    '#e4f6ff',
  ) +
  box(x - 9, top + 18, 18, 32, 9, LAMPLIGHT);

/**
 * The tower at x 500 stands on the mirror's axis, so it is drawn once, after the side towers and
 * over them.
 */
const palace = [
  mirrored(500, tower(70, 350, 64, '#98d4f4') + slab(100, 372, 300, 78, '#84bcec')),
  mirrored(500, tower(232, 316, 70, '#c0b0f4') + tower(350, 268, 76, '#98e4e8')),
  tower(500, 240, 130, '#a8dcf8'),
  inked('M462 450v-66a38 38 0 0 1 76 0v66Z', LAMPLIGHT),
  icicles(440, 240, [22, 32, 20, 28]),
];

/**
 * The snow-blue border comes first, so that the ice leaves only its rim showing. Each spot is a
 * coloured ring of radius 46 with white of radius 35 on top. The boards are drawn twice along
 * edge(14): in blue, then in white dashes of 34 with gaps of 44, which gives the stripes.
 */
const rink = [
  shape(edge(34), '#b4c4e8'),
  shape(edge(0), ICE),
  faint(0.5, shape(`${onIce([-RIGHT, 60], [-RIGHT, 260], [-80, BACK], [-260, BACK])}Z`, '#fff')),
  faint(0.4, shape(`${onIce([-200, -BACK], [RIGHT, 160], [RIGHT, -20], [-40, -BACK])}Z`, '#fff')),
  stroke(onIce([0, -BACK], [0, BACK]), '#9cd0ec', 3),
  stroke(onIce([-RIGHT, -350], [RIGHT, -350]), '#f08880', 5),
  ring(START, 50, '#9cd0ec'),
  ...SPOTS.map(
    (spot, i) =>
      ring(spot, STONE_RADIUS + 2, i % 2 ? '#4c98e8' : '#f0645c') +
      ring(spot, STONE_RADIUS - 9, '#fff'),
  ),
  stroke(edge(4), '#84b8e0', 14),
  rod(edge(14), '#3c78d0', 15),
  `<path d="${edge(14)}" fill="none" stroke="#fff" stroke-width="15" stroke-dasharray="34 44"/>`,
];

/**
 * The fence is kept apart from the backdrop because the scene puts it in after the children and
 * the penguin.
 */
export default pictures({
  fence: combine(
    456,
    64,
    slab(2, 8, 452, 54, '#3468c0', 6) + slab(2, 2, 452, 12, '#f4f8ff', 6),
    label('冰 雪 世 界', 228, 51, 36, '#fff'),
  ),
  rink: backdrop(
    ...sky,
    ...palace,
    shape('M0 440q130-22 260 0t240 0 240 0 260 0V1334H0Z', SNOW),
    mirrored(500, at(-10, 372, 2.2, bunting(0, 0, 110))),
    mirrored(
      500,
      pine(110, 560, 2.6, true) + pine(40, 760, 3.2, true) + pine(110, 1010, 3.4, true),
    ),
    mirrored(500, oval(90, 1210, 190, 36, '#f4f8ff') + oval(190, 720, 70, 14, '#f4f8ff')),
    pine(238, 556, 1.8, true),
    oval(762, 552, 36, 9, '#b4c4e8'),
    place(thing('snowman-without-snow', { size: 100 }), 712, 456),
    ...rink,
  ),
});
