/*
 * Draws the ground of downtown, 1000 by 1334, as one picture from back to front: sky, paving,
 * park, streets, then flats, lamps and trees. The parts rely on that order, since several are
 * drawn too large and trimmed by what follows. Buildings, people and the portal aren't in it; they
 * are placed on it by coordinates, so streets and islands can't be moved here alone.
 */
import { LAMPLIGHT } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import { bush, litWindows, rod, scatter, slab, spot, tree, wall } from '../../../../art/map';
import { box, disc, oval, repeat, shape, stroke } from '../../../../art/shapes';

const PAVING = '#c6c2cc';
const KERB = '#e6e2e4';
const ASPHALT = '#666880';
const LEAVES = '#56ac78';
const SKY = ['#62b0ea', '#78bef0', '#90ccf4', '#a8daf6', '#c2e8f8', '#dcf2f6', '#f8f4e2'];
/** The middle lines of the three streets. */
const STREETS = [482, 716, 948];
/**
 * The two avenues run from the middle of the first street to that of the last, so their ends must
 * match the first and last number in STREETS.
 */
const AVENUE = 'M150 482V948M850 482V948';

const skyline = (salt: number, foot: number, tallest: number, colour: string) =>
  repeat(19, (i) => {
    // The height lies between 45 and 100 percent of the tallest: with 160, a scatter value of 0
    // gives 72 and one of 1 gives 160. Houses stand 54 apart and are 46 wide, which leaves gaps of
    // 8.
    const [x, height] = [i * 54 - 12 + salt * 9, tallest * (0.45 + 0.55 * scatter(i, salt))];
    // Two columns of four windows, reaching 67 below the roof. A house of the nearer row can be
    // only 54 high; windows that hang out below it are hidden by the paving, which is painted
    // later from y 346.
    const lights = repeat(8, (j) =>
      scatter(i * 8 + j, salt) > 0.55
        ? box(x + 9 + (j % 2) * 18, foot - height + 12 + Math.floor(j / 2) * 16, 7, 7, 0, '#d4ecf8')
        : '',
    );
    return box(x, foot - height, 46, height, 2, colour) + (salt > 1 ? lights : '');
  });

/**
 * Each band of colour reaches down to 360 and the next one covers its lower part, so just a strip
 * of each remains. The second begins at 84, the last at 254.
 */
const sky = () =>
  SKY.map((colour, i) =>
    shape(`M0 ${i ? 50 + i * 34 : 0}q500 ${i ? -30 : 0} 1000 0V360H0Z`, colour),
  ).join('') +
  [
    [150, 96],
    [560, 64],
    [760, 170],
  ]
    .map(([x = 0, y = 0]) =>
      shape(`M${x - 70} ${y}q4-24 34-20q14-26 44-14q34-6 36 20q22 2 20 14Z`, '#ffffffc0'),
    )
    .join('') +
  skyline(1, 350, 160, '#a4cce4') +
  skyline(2, 360, 120, '#84b0d0');

/**
 * The same lines are stroked three times, each thinner: 62, 58 and 46 leave an edge of 2 and a
 * kerb of 6 on either side. Streets and avenues must share each stroke, or a kerb would cut across
 * the crossings.
 */
const streets = () => {
  const all = STREETS.map((y) => `M0 ${y}H1000`).join('') + AVENUE;
  return (
    stroke(all, '#9c9aac', 62) +
    stroke(all, KERB, 58) +
    stroke(all, ASPHALT, 46) +
    STREETS.map((y) => repeat(25, (i) => box(i * 42, y - 1, 20, 2.5, 1, '#dcdce6'))).join('') +
    [
      [396, 482],
      [604, 716],
      [396, 948],
    ]
      .map(
        ([x = 0, y = 0]) =>
          box(x - 22, y - 22, 44, 44, 0, ASPHALT) +
          repeat(5, (i) => box(x - 15, y - 20 + i * 8.6, 30, 5, 1, '#f4f4f8')),
      )
      .join('')
  );
};

/**
 * The park begins at 966, under the lower edge of the last street, which reaches 979 and hides the
 * seam. The islands at x 470 and 690 carry the antique market and the portal, which are placed
 * there separately.
 */
const park = () =>
  box(0, 966, 1000, 368, 0, '#7cc088') +
  repeat(9, (i) => oval(scatter(i, 5) * 1000, 1020 + scatter(i, 6) * 280, 80, 22, '#8ccc94')) +
  oval(660, 1104, 236, 108, '#d8cec4') +
  oval(660, 1104, 229, 102, '#5aa4dc') +
  oval(670, 1090, 170, 66, '#78bcea') +
  oval(470, 1112, 112, 46, '#d8cec4') +
  oval(690, 1108, 98, 42, '#9c8ca0') +
  rod('M560 1116h50', '#e0d0c8', 22) +
  rod('M566 1104h44M566 1126h44M570 1104v-9M606 1104v-9M566 1096h44', '#d8503c', 3) +
  oval(690, 1103, 96, 39, '#e0d0c8') +
  oval(470, 1108, 108, 42, '#e0d0c8') +
  repeat(
    4,
    (i) =>
      oval(596 + i * 58, 1040 + (i % 2) * 12, 12, 5, '#5cb884') +
      disc(598 + i * 58, 1036 + (i % 2) * 12, 3.5, '#ffb8d8'),
  );

const lamp = (x: number, y: number) =>
  oval(x, y + 2, 26, 9, '#ffe08c44') +
  disc(x, y - 46, 15, '#ffe08c44') +
  rod(`M${x} ${y}v-42`, '#4c4670', 2) +
  spot(x, y - 46, 6, LAMPLIGHT);

/**
 * The foot is the line on which the house stands. Five floors make a wall of 5 * 18 + 18 = 108,
 * and the roof slab ends 114 above the foot.
 */
const flats = (x: number, foot: number, floors: number, colour: string) =>
  wall(x, foot - floors * 18 - 18, 88, floors * 18 + 18, colour) +
  slab(x - 3, foot - floors * 18 - 24, 94, 8, '#68588c', 2) +
  litWindows(x + 9, foot - floors * 18 - 6, 4, floors, 18, x % 7);

const ground = combine(
  1000,
  1334,
  sky(),
  box(0, 346, 1000, 640, 0, PAVING),
  shape('M0 346H410q-10 60-40 128H0Z', '#b09c94'),
  stroke(
    repeat(18, (i) => `M0 ${500 + i * 26}H1000`) + repeat(20, (i) => `M${i * 52} 480V950`),
    '#b8b4c0',
    1.5,
  ),
  park(),
  streets(),
  flats(18, 436, 5, '#c890a8') + flats(16, 670, 6, '#8c90d0') + flats(18, 902, 5, '#e0a890'),
  flats(850, 436, 7, '#8c90d0') + flats(896, 670, 6, '#e0a890') + flats(896, 902, 5, '#c890a8'),
  tree(398, 600, 0.8, LEAVES) +
    tree(604, 590, 0.8, LEAVES) +
    tree(596, 400, 0.75, LEAVES) +
    tree(404, 396, 0.75, LEAVES),
  [
    [404, 444],
    [600, 444],
    [398, 678],
    [604, 678],
    [394, 910],
    [610, 910],
    [200, 910],
    [804, 678],
  ]
    .map(([x = 0, y = 0]) => lamp(x, y))
    .join(''),
  tree(90, 1070, 1.2, LEAVES) +
    tree(150, 1150, 1.1, '#e898c0') +
    tree(920, 1060, 1.2, LEAVES) +
    tree(120, 1280, 1.3, LEAVES) +
    tree(890, 1270, 1.3, '#e898c0'),
  bush(570, 1006, 0.9, LEAVES) + bush(384, 1160, 0.9, LEAVES) + bush(790, 1000, 1, LEAVES),
);

export default pictures({ ground });
