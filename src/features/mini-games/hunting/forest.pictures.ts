import { backdrop } from '../../../../art/backdrops';
import { darker, lighter } from '../../../../art/colour';
import { pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { at, inked, pine, rod, scatter, shadow, slab, tree } from '../../../../art/map';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

const GRASS = '#c4b858';
const AUTUMN = ['#f0a838', '#e0683c', '#f4c848'];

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
    '#4c8880',
  ),
  box(0, 520, 1000, 820, 0, GRASS),
  repeat(15, (i) => {
    const [x, y] = [i * 70 + scatter(i, 1) * 20, 538 + scatter(i, 2) * 22];
    return i % 2 ? pine(x, y, 2.1) : tree(x, y, 1.8, AUTUMN[(i / 2) % 3]);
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
      inked(
        'M-70-40a44 44 0 0 1-14-82a56 56 0 0 1 98-44a48 48 0 0 1 66 52a38 38 0 0 1-10 74Z',
        '#f4bc3c',
      ),
    ),
    disc(-26, -height - 56, 22, '#fad868') + disc(36, -height - 20, 14, '#fad868'),
  );

const tuft = (x: number, y: number) => `M${x - 9} ${y - 13}l6 13 3-19 4 19 7-14`;

const signpost = at(
  270,
  590,
  1,
  shadow(0, 0, 30, 7) + rod('M0 0V-60', '#8a5634', 10),
  slab(-60, -98, 120, 48, '#b87c44', 6) + label('长白山', 0, -62, 32, '#fff3d8'),
);

export default pictures({
  forest: backdrop(
    sky,
    cloud(330, 250, 1.1) + cloud(800, 300, 0.9) + cloud(70, 210, 1),
    mountain,
    woods,
    oval(560, 800, 440, 200, lighter(GRASS, 0.2)),
    shape(
      'M590 570q-30 60 30 130q50 110-170 170q-220 70-230 470H720q-90-260 10-420q60-130-60-230q-70-60-50-120Z',
      '#e4c888',
    ),
    shape('M0 1090q250-50 500-10t500-20V1334H0Z', '#8ca048'),
    shape('M0 1200q250-40 500 0t500-20V1334H0Z', '#74903e'),
    stroke(
      repeat(40, (i) => tuft(scatter(i, 3) * 1000, 600 + scatter(i, 4) * 720)),
      darker(GRASS, 0.24),
      3,
    ),
    repeat(36, (i) =>
      oval(scatter(i, 5) * 1000, 590 + scatter(i, 6) * 480, 8, 4, AUTUMN[i % 3] as string),
    ),
    birch(120, 800, 400) + birch(900, 760, 380),
    pine(30, 1000, 5) + pine(960, 1040, 5.4),
    signpost,
    thingAt('mushroom', 204, 690, 40) +
      thingAt('mushroom', 236, 708, 28) +
      thingAt('rock', 150, 900, 90),
  ),
});
