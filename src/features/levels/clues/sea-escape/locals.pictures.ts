/** Who lives on this coast: a shark that has booked a table, and a crab. */
import { centred, pictures } from '../../../../../art/drawing';
import { moved, round, slab, solid } from '../../../../../art/people/part';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const [SHARK, CRAB, INK] = ['#7894b8', '#f4603c', '#3c2c3c'];

const eye = (x: number, y: number, r: number) =>
  solid(round(x, y, r), '#fff', 0) + disc(x - r * 0.3, y, r * 0.5, INK);

const napkin = solid(
  'M-72 36Q0 62 72 36L0 116Z',
  '#fff',
  0,
  stroke(
    repeat(5, (i) => `M${-56 + i * 28} 30v90M-80 ${56 + i * 26}h160`),
    '#f4786c99',
    11,
  ),
);

/** Upright in the water, facing the player. */
const shark = (face: string, inFins: string) =>
  centred(
    260,
    290,
    oval(0, 116, 122, 24, '#e8fcfc') + inFins,
    mirrored(0, solid('M66 44Q100 40 108 14Q126 70 72 92Z', SHARK, 4)),
    solid(
      'M-80 116Q-96-60-6-138Q92-66 80 116Q0 136-80 116Z',
      SHARK,
      10,
      oval(0, 60, 68, 116, '#f4f8fc'),
    ),
    face + napkin,
  );
const cutlery =
  stroke('M-108 40V-36M-120-62v18q12 18 24 0v-18M-108-62v26', '#f4f8fc', 6) +
  solid('M103 40V-66Q128-44 121-8H113V40Z', '#f4f8fc', 0);
const grin =
  eye(-32, -62, 14) +
  eye(28, -62, 14) +
  stroke('M-48-84l28 10M44-84l-28 10', INK, 5) +
  solid(
    'M-58-32Q0-14 58-32Q46 34 0 34T-58-32Z',
    '#982c44',
    0,
    oval(0, 30, 28, 16, '#f48c9c'),
    shape(`M-60-28${repeat(6, () => 'l10 24l10-24')}V-60H-60Z`, '#fff'),
  );
const sob =
  stroke('M-46-60l26-8M42-60l-26-8', INK, 6) +
  stroke('M-38-54q-10 40-8 84M34-54q10 40 8 84', '#6cd0fc', 11) +
  solid('M-28 16Q0-50 28 16Q0 4-28 16Z', '#982c44', 0);

const crab =
  mirrored(0, stroke('M30 34l26 4l8 18M26 42l18 6l4 12M12 8V-6', '#b83c28', 6)) +
  stroke('M-34 22L-54 0M34 22L50 0', '#b83c28', 8) +
  solid(round(0, 28, 42, 26), CRAB, 5) +
  eye(-13, -10, 10) +
  eye(13, -10, 10) +
  stroke('M-12 26q12 12 24 0', INK, 3) +
  moved(
    'translate(54 -44) rotate(14)',
    solid(slab(-20, -34, 40, 68), '#f78cb4', 3) + box(-15, -28, 30, 52, 3, '#44507c'),
    shape('M-15-2q8-8 15 0t15 0V24H-15Z', '#6cd0fc'),
  ) +
  mirrored(0, solid('M52 6Q28-6 42-28L52-12L64-28Q78-4 52 6Z', CRAB, 3));

export default pictures({
  shark: shark(grin, cutlery),
  hungryShark: shark(
    sob,
    solid(round(-100, -6, 28, 34), '#fff', 0) + stroke(round(-100, -6, 16, 21), '#9cc8e8', 3),
  ),
  crab: centred(170, 160, moved('translate(-4 14)', crab)),
  // What her followers write.
  egging: centred(
    200,
    56,
    box(-98, -26, 196, 52, 26, '#fff'),
    label('再往外一点！', 4, 10, 29, '#e8487c'),
  ),
});
