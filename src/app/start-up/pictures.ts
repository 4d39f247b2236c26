import { combine, pictures } from '../../../art/drawing';
import { down } from '../../../art/paint';
import { box, disc, mirrored, repeat, shape } from '../../../art/shapes';

// These pictures are inlined in the main script, so they are kept tiny: flat colours, and gradients
// that the GPU interpolates.

/** Three colours in three pixels; stretched, they flow into each other. */
const sky = () => ({
  ...combine(1, 3, ...['#ee7b52', '#ffc069', '#fff0bd'].map((c, i) => box(0, i, 1, 1, 0, c))),
  scale: 1,
});

const sun = () => ({
  ...combine(
    320,
    320,
    disc(160, 160, 160, '#fff6c840'),
    disc(160, 160, 132, '#fff6c870'),
    disc(160, 160, 104, '#fff9dc'),
  ),
  scale: 0.5,
});

/** One of the sun's rays, from the sun upward. */
const ray = () => ({
  ...combine(160, 700, shape('M76 700L0 0H160L84 700Z', down('#fff6c800', '#fff6c880'))),
  scale: 0.1,
});

/** The Lins' mansion, far away against the morning light. */
const mansion = () => ({
  ...combine(
    312,
    176,
    '<g transform="translate(6 38)">',
    mirrored(150, shape('M4 138V70H96V44H150V138Z', '#c4835f')),
    mirrored(150, shape('M-6 72L18 44H96V72ZM88 48L112 8H150V48ZM147 8V-38h3V8Z', '#8f4f45')),
    shape('M150 -38h34l-9 9l9 9h-34Z', '#d8483f'),
    mirrored(
      150,
      repeat(4, (i) => box(15 + i * 21, 84, 11, 24, 5, '#ffe9a8')),
    ),
    mirrored(150, box(110, 60, 12, 22, 6, '#ffe9a8') + box(110, 92, 12, 24, 6, '#ffe9a8')),
    box(136, 86, 28, 52, 14, '#8f4f45'),
    '</g>',
  ),
  scale: 1,
});

const tree = (x: number, y: number, size: number, colour: string) =>
  box(x - size * 0.07, y - size * 0.5, size * 0.14, size * 0.5, 0, '#7a5236') +
  disc(x, y - size * 0.8, size * 0.36, colour) +
  disc(x - size * 0.26, y - size * 0.58, size * 0.28, colour) +
  disc(x + size * 0.26, y - size * 0.58, size * 0.28, colour);

/** Hills, and the way that leads back to the mansion. */
const hills = () => ({
  ...combine(
    1000,
    640,
    shape('M0 110Q170 10 400 70V200H0ZM1000 70Q800 0 600 70V200H1000Z', '#f0b76c'),
    shape('M0 190Q240 60 500 52T1000 160V640H0Z', '#d6b457'),
    tree(140, 162, 90, '#a9a245') + tree(215, 148, 62, '#a9a245') + tree(850, 142, 96, '#a9a245'),
    shape('M0 280Q300 170 640 200T1000 260V640H0Z', '#9fb14b'),
    tree(70, 300, 130, '#79963b') + tree(920, 280, 150, '#79963b'),
    shape(
      'M492 52C560 100 420 116 436 162S560 210 520 264S330 320 300 440H700C700 350 640 320 640 264S560 180 520 152S580 100 508 52Z',
      '#f8dfa8',
    ),
    shape('M0 400Q260 310 540 350T1000 380V640H0Z', '#5f8b3c'),
    shape('M0 440Q260 350 540 390T1000 420V640H0Z', '#4c7634'),
  ),
  scale: 0.45,
});

export default pictures({
  'land/hills': hills(),
  mansion: mansion(),
  sky: sky(),
  'sun/disc': sun(),
  ray: ray(),
  track: { ...combine(44, 40, box(0, 0, 44, 40, 20, '#2c4a20')), slice: [20, 18, 20, 18] },
  fill: {
    ...combine(28, 24, box(0, 0, 28, 24, 12, '#ffae34'), box(8, 5, 12, 5, 2.5, '#ffe08a')),
    slice: [13, 11, 13, 11],
  },
});
