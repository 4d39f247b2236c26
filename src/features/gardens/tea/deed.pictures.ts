import { centred, combine, pictures } from '../../../../art/drawing';
import { leaf } from '../../../../art/goods/flora';
import { at, inked, pine, slab } from '../../../../art/map';
import { inside } from '../../../../art/people/part';
import { box, disc, faint, oval, repeat, shape, stroke } from '../../../../art/shapes';

const CINNABAR = '#d8302c';

const roller = (y: number) =>
  slab(2, y + 5, 586, 24, '#6c3c24', 12) +
  slab(26, y, 538, 34, '#3c7c5c', 8) +
  box(34, y + 6, 522, 6, 3, '#78b490');

/** The land that the deed is about, as a painting. */
const painting = inside(
  'M72 168H518V368H72Z',
  box(72, 168, 446, 200, 0, '#e0f0dc'),
  disc(440, 212, 22, '#f08c64'),
  shape('M60 290Q130 150 200 250Q270 170 340 260Q430 210 530 280V370H60Z', '#a4ccbc'),
  shape('M60 330Q290 200 530 320V370H60Z', '#94c868'),
  repeat(4, (i) =>
    stroke(`M60 ${344 + i * 22}Q290 ${216 + i * 26} 530 ${334 + i * 22}`, '#4c9c50', 12),
  ),
  slab(268, 236, 54, 32, '#e8c88c') + slab(288, 248, 14, 20, '#6c4428'),
  inked('M256 240l18-26h42l18 26Z', '#d4a448'),
  pine(226, 276, 0.9) + pine(360, 274, 0.7),
  at(104, 372, 3, leaf(0, 0, 26, -16, '#6cbc4c', 0.5), leaf(0, 0, 24, 44, '#8cd454', 0.5)),
);

export default pictures({
  scroll: combine(
    590,
    960,
    slab(30, 20, 530, 920, '#4c9470'),
    box(48, 50, 494, 860, 2, '#fbeecb'),
    stroke('M58 60H532V900H58Z', '#c8603c', 2.5),
    painting + stroke('M72 168H518V368H72Z', '#a8845c', 3),
    roller(2) + roller(924),
  ),
  handPrint: centred(
    150,
    170,
    faint(
      0.88,
      oval(4, 36, 40, 42, CINNABAR),
      stroke('M-26-10L-38-54M-4-18L-8-72M18-16L24-68M36-4L52-44M-40 36L-62 10', CINNABAR, 19),
      stroke('M-22 22q24 4 34 38M-8 12q22 8 44 4', '#fbeecb', 2.5),
    ),
  ),
});
