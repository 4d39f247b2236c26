import { backdrop } from '../../../../art/backdrops';
import { pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { drift, rimeTree, SNOW, snowCap } from '../../../../art/farmyard';
import { at, inked, pine, rod, scatter, shadow, slab } from '../../../../art/map';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

const SHADE = '#cbdcf2';

const sky = ['#5cacec', '#78bcf0', '#98d0f4', '#bce2f6']
  .map((colour, i) => box(0, i ? 70 + i * 80 : 0, 1000, 400, 0, colour))
  .join('');

const cloud = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size,
    shape(
      'M-70 0a20 20 0 0 1 14-32a32 32 0 0 1 60-12a26 26 0 0 1 44 16a15 15 0 0 1 16 28Z',
      '#fff',
    ),
  );

/** The white mountain, with the notch of its crater lake. */
const mountain = [
  shape('M-20 520L130 340l70 60 70-50 190 170ZM640 520L860 320l160 170v30Z', '#9cb4dc'),
  shape(
    'M130 340l-44 54 34-10 16 22 20-24 24 0ZM860 320l-60 56 40-8 18 24 22-26 34 10Z',
    '#eef4fc',
  ),
  shape('M220 540L500 236l36 22 40-6 34-26L900 540Z', '#7890c4'),
  shape('M610 226L900 540H660l-30-110 16-80Z', '#647cb4'),
  shape('M500 236l36 22 40-6 34-26 130 142-62-22 4 54-56-50-34 66-34-64-52 52-6-56-84 34Z', '#fff'),
  shape('M610 226l130 142-62-22 4 54-56-50 8-50ZM500 236l10 62-16 46 12 60-6-56-30 12Z', '#d4e2f6'),
].join('');

const woods = [
  shape(
    `M0 560V490${repeat(25, (i) => `l20-${44 + (i % 3) * 14}l20 ${44 + (i % 3) * 14}`)}V560Z`,
    '#7ca4b4',
  ),
  box(0, 520, 1000, 820, 0, '#e4eefa'),
  repeat(15, (i) => {
    const [x, y] = [i * 70 + scatter(i, 1) * 20, 538 + scatter(i, 2) * 22];
    return i % 2 ? pine(x, y, 2.1, true) : rimeTree(x, y, 1.8);
  }),
].join('');

const birch = (x: number, y: number, height: number) =>
  at(
    x,
    y,
    1,
    shadow(4, 0, 44, 10),
    inked(`M-20 0l8-${height}h22l10 ${height}Z`, '#f8f2e6'),
    stroke(
      repeat(7, (i) => `M${i % 2 ? -12 : 2} ${-30 - i * 44}h11`),
      '#54443c',
      5,
    ),
    at(
      0,
      80 - height,
      1,
      drift(
        'M-70-40a44 44 0 0 1-14-82a56 56 0 0 1 98-44a48 48 0 0 1 66 52a38 38 0 0 1-10 74Z',
        '#dce8f8',
      ),
    ),
    disc(-26, -height - 56, 22, '#fff') + disc(36, -height - 20, 14, '#fff'),
  );

const tuft = (x: number, y: number) => `M${x - 9} ${y - 13}l6 13 3-19 4 19 7-14`;

const signpost = at(
  270,
  590,
  1,
  shadow(0, 0, 30, 7) + rod('M0 0V-60', '#8a5634', 10),
  slab(-60, -98, 120, 48, '#b87c44', 6) +
    snowCap(-62, -106, 124, 14) +
    label('长白山', 0, -62, 32, '#fff3d8'),
);

export default pictures({
  forest: backdrop(
    sky,
    cloud(330, 250, 1.1) + cloud(800, 300, 0.9) + cloud(70, 210, 1),
    mountain,
    woods,
    oval(560, 800, 440, 200, SNOW),
    shape(
      'M590 570q-30 60 30 130q50 110-170 170q-220 70-230 470H720q-90-260 10-420q60-130-60-230q-70-60-50-120Z',
      '#f0dfc6',
    ),
    shape('M0 1090q250-50 500-10t500-20V1334H0Z', SHADE),
    shape('M0 1200q250-40 500 0t500-20V1334H0Z', '#b4c8e6'),
    stroke(
      repeat(24, (i) => tuft(scatter(i, 3) * 1000, 600 + scatter(i, 4) * 720)),
      '#b89c68',
      3,
    ),
    birch(120, 800, 400) + birch(900, 760, 380),
    pine(30, 1000, 5, true) + pine(960, 1040, 5.4, true),
    signpost,
    thingAt('rock', 150, 900, 90),
  ),
});
