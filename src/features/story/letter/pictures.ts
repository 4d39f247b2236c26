import { combine, pictures } from '../../../../art/drawing';
import { at, inked, rod, slab, spot, sweptRoof } from '../../../../art/map';
import { box, disc, label, oval, shape, stroke } from '../../../../art/shapes';

const FEATHERS = '#fbfcff';
const SHADE = '#d4dcec';

const cloud = (x: number, y: number) =>
  box(x - 56, y, 112, 26, 13, '#fff') +
  disc(x - 12, y, 22, '#fff') +
  disc(x + 18, y + 4, 16, '#fff');

const sky = combine(
  480,
  360,
  box(0, 0, 480, 360, 0, '#9cd4f0') + disc(410, 60, 34, '#fff0b0'),
  cloud(80, 70) + cloud(420, 170),
  shape('M0 290Q80 210 180 290T480 260V360H0Z', '#8cbcac'),
  slab(20, 320, 120, 44, '#c8483c') + sweptRoof(-4, 324, 168, 36, '#e8b040'),
  stroke('M2 2H478V358H2Z', '#8c5632', 8),
);

/** The layers of the pigeon, which flies to the right. */
const layer = (...parts: string[]) => combine(340, 340, ...parts);

const wing = (x: number, colour: string) =>
  at(
    x,
    140,
    1,
    inked('M24 4Q30 -70 -50 -122q-14 16 2 34q-30 -4 -14 28q-26 6 -2 30q-12 22 24 34Z', colour),
    stroke('M-48 -88l36 34M-62 -60l42 28M-64 -30l40 16', '#b4c0d8', 3),
  );

export default pictures({
  sky,
  farWing: layer(wing(196, SHADE)),
  nearWing: layer(wing(160, FEATHERS)),
  body: layer(
    inked('M104 146L20 124q-12 16 6 24q-18 14 2 24q-4 18 20 16l60 -14Z', SHADE),
    rod('M176 192l-4 24M196 190l2 24', '#f08c6c', 5),
    inked('M280 104l28 12l-28 10Z', '#f8a040'),
    inked(
      'M90 152Q150 124 212 120Q216 78 252 80T284 126Q272 196 190 198Q124 196 90 170Z',
      FEATHERS,
    ),
    spot(260, 108, 6, '#3a2c30') + disc(258, 106, 2, '#fff') + oval(252, 126, 9, 6, '#ffc4c4'),
  ),
  letter: layer(
    stroke('M172 214l14 26l12 -26', '#d0382f', 4),
    slab(126, 236, 120, 78, '#f8e4b4', 5) + box(164, 238, 44, 74, 0, '#d0382f'),
    label('信', 186, 288, 34, '#fff3d4'),
  ),
});
