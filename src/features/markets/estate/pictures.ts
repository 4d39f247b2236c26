/*
 * Draws the sales office, its desk and the small pictures used on the list and the models. The
 * backdrop and the desk are separate drawings, so that the scene can put the agent between the
 * two.
 */
import { room } from '../../../../art/backdrops';
import { combine, pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { halo } from '../../../../art/furniture';
import { at, bunting, inked, litWindows, rod, slab, tree } from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { box, disc, label, oval, repeat, stroke } from '../../../../art/shapes';
import { sliced } from '../../../../art/ui';

const BRAND = '#e8742c';
const DESK = '#8c5232';

/**
 * The tower ends at y = 420, the lower edge of the window, whatever its `top`. The rows of lit
 * windows follow from the height: a top of 256 gives floor(144 / 17) = 8 rows.
 */
const tower = (x: number, top: number, colour: string) =>
  box(x, top, 66, 420 - top, 0, colour) +
  litWindows(x + 9, top + 12, 3, Math.floor((400 - top) / 17), 18, x);

/**
 * The order runs from far to near: sky, sun, towers, then the bars of the window, which must come
 * after the towers to cross them. The remainder by 60 makes an uneven skyline without chance: the
 * first tops are 256, 293, 270 and 307.
 */
const office = room(
  { wall: '#fdeed4', paper: 'stripes', floor: DESK, line: 660 },
  box(0, 0, 1000, 116, 0, DESK),
  slab(20, 214, 570, 216, '#fff', 8) + box(30, 224, 550, 196, 4, '#b4e2f8'),
  disc(520, 262, 22, '#fff3b0') + oval(300, 250, 44, 11, '#fff'),
  repeat(7, (i) => tower(38 + i * 77, 256 + ((i * 37) % 60), i % 2 ? '#8cb0d8' : '#a4c4e4')),
  stroke('M215 222V422M400 222V422', '#fff', 8),
  halo(690, 390, 170, 0.2),
  at(0, 116, 2, bunting(0, 0, 140, 8), bunting(270, 0, 230, 8)),
  plaque('暖窝房产', 410, 130, 42, BRAND),
  thingAt('potted-plant', 830, 430, 170),
);

/** The model of the estate lies on it, from y = 20 to 200; the list hangs on its front. */
const desk = combine(
  1000,
  950,
  box(0, 220, 1000, 730, 0, DESK),
  repeat(10, (i) => box(i * 100 + 48, 230, 4, 720, 0, '#7a4428')),
  slab(-4, 194, 1008, 34, '#e0b078') + box(0, 220, 1000, 8, 0, '#b8844c'),
  inked('M218 20H584L606 196H196Z', '#a4d884') + slab(196, 196, 410, 16, '#fffaf0', 3),
  stroke('M212 104H590', '#d8d4cc', 14) +
    stroke(
      repeat(12, (i) => `M${220 + i * 31} 104h14`),
      '#fff',
      2,
    ),
  tree(226, 36, 0.6) + tree(576, 36, 0.6),
);

/**
 * The card is cut at 18 or more from its edges, beyond its corners of 16, so they keep their shape
 * when a row stretches it. The sky is as high as a house's drawing and slightly wider, to lie
 * behind it as a frame.
 */
export default pictures({
  office,
  desk,
  card: sliced(
    combine(48, 48, box(0, 4, 48, 44, 16, '#d8b484'), box(0, 0, 48, 44, 16, '#fffaf0')),
    18,
    18,
    18,
    20,
  ),
  sky: combine(
    204,
    150,
    box(0, 0, 204, 150, 12, '#cdeafa'),
    oval(36, 50, 26, 8, '#fff'),
    oval(170, 28, 22, 7, '#fff'),
  ),
  flag: combine(
    76,
    70,
    rod('M4 4V68', '#fff', 2),
    inked('M6 4H72l-8 16 8 16H6Z', '#dc4a3f'),
    label('我的', 35, 29, 24, '#fff'),
  ),
  keys: combine(60, 60, thingAt('key', 0, 0, 60)),
});
