import { recolour } from '../../../../../art/colour';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { down } from '../../../../../art/paint';
import { inside, moved, round, solid } from '../../../../../art/people/part';
import { portrait } from '../../../../../art/people/still';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { WAITER } from './cast';

const GOLD = '#ffcf40';
const RED = '#e8504a';
const NAVY = '#2c4a86';
const WHITE = { fill: '#fffdf8', shade: '#d8e2f0', line: '#6f7f9c' };
const LIGHTS = ['#ff6a8a', '#ffe04a', '#5ae0ff', '#8af07a'];

/** A part of the ship, in the coordinates of the backdrop from (180, 220) on. */
const aboard = (...svg: string[]) => combine(640, 630, moved('translate(-180 -220)', ...svg));

const DECK = 'M204 610Q204 550 250 548H700Q780 548 806 580Q790 690 660 692H260Q204 690 204 640Z';
const HULL = 'M202 630H790L808 578Q806 720 730 822H262Q204 790 202 630Z';

const funnel = solid(
  'M516 366l10-110h70l8 110Z',
  RED,
  8,
  box(500, 250, 120, 26, 0, NAVY),
  box(500, 296, 120, 30, 0, '#fffdf8'),
  label('¥', 561, 322, 30, '#e0a020'),
);
const cabin =
  solid(
    'M222 566V380H610Q650 440 656 566Z',
    WHITE,
    10,
    box(200, 536, 480, 12, 0, GOLD),
    box(200, 380, 480, 16, 0, '#d8e2f0'),
  ) +
  inked('M566 412h40q16 30 22 70h-62Z', '#7fd0f4') +
  stroke('M580 466l20-40', '#fff', 5) +
  repeat(2, (i) => spot(402 + i * 80, 440, 22, GOLD) + spot(402 + i * 80, 440, 15, '#7fd0f4')) +
  rod(`M222 328H510${repeat(7, (i) => `M${222 + i * 48} 328v36`)}`, '#fffdf8', 4) +
  slab(208, 360, 420, 22, NAVY, 10);

/** The bulbs that hang from the railing. */
const bulbs = (bulb: (x: number, y: number, colour: string) => string) =>
  repeat(11, (i) => bulb(250 + i * 46, i % 2 ? 716 : 710, LIGHTS[i % LIGHTS.length] ?? ''));

const sheet = (...print: string[]) =>
  centred(116, 150, slab(-54, -71, 108, 142, '#ffb0c8', 4), disc(0, -16, 46, '#ffe0ea'), ...print);
const idol = place(portrait(WAITER), -50, -69, { width: 100 });

/** A stage lamp that stands in its bracket and looks up. */
const lamp = (glass: string, body: string, ...marks: string[]) =>
  centred(
    90,
    100,
    rod('M-30-8v24q0 10 10 10h40q10 0 10-10v-24M0 26v14', '#55526a', 5),
    solid('M-25-20v14q0 24 25 24t25-24v-14Z', body, 5),
    inked(round(0, -20, 29, 22), body),
    inked(round(0, -21, 22, 16), glass),
    ...marks,
  );

export default pictures({
  ship: aboard(
    rod('M740 560V470', '#fffdf8', 7),
    solid(
      HULL,
      WHITE,
      12,
      shape('M190 780H820V830H190Z', NAVY),
      box(190, 772, 630, 8, 0, RED),
      label('夕阳红号', 462, 764, 34, '#d8453e'),
      repeat(
        2,
        (i) => spot(276 + i * 56, 752, 12, '#7fd0f4') + spot(600 + i * 56, 752, 12, '#7fd0f4'),
      ),
    ),
    inked(DECK, '#eebf80'),
    inside(
      DECK,
      stroke(
        repeat(6, (i) => `M200 ${572 + i * 22}H810`),
        '#d9a468',
        2,
      ),
      oval(500, 600, 86, 26, '#e8625c'),
    ),
    funnel,
    cabin,
    shape(`M236 820${'q16-20 33 0'.repeat(16)}q-30 24-264 24t-264-24Z`, '#f2fbf4'),
  ),
  railing: aboard(
    rod(
      `M206 600Q206 656 260 658H660Q776 656 802 552M206 600v36M802 552v28M770 620v26${repeat(10, (i) => `M${250 + i * 52} ${i > 8 ? 649 : 658}v34`)}`,
      GOLD,
      5,
    ),
    stroke(`M227 692${'q46 30 92 0'.repeat(5)}q23 14 46-10`, '#4a4458', 2.5),
    bulbs((x, y) => spot(x, y, 9, '#77748a')),
  ),
  bulbsLit: aboard(bulbs((x, y, colour) => disc(x, y, 10, colour) + disc(x - 2, y - 3, 4, '#fff'))),
  halos: aboard(
    faint(
      0.45,
      bulbs((x, y, colour) => disc(x, y, 20, colour)),
    ),
  ),
  deadLamp: lamp(
    '#55526a',
    '#9a96a6',
    stroke('M-14-32l12 9l-6 14m6-14l20-4m-20 4l8 14', '#eee', 2),
  ),
  lamp: lamp(
    '#fff8b0',
    '#7a58d0',
    oval(0, -21, 13, 9, '#fff'),
    stroke('M-32-40l-8-6M32-40l8-6', '#ffe04a', 4),
  ),
  beam: {
    ...combine(
      150,
      560,
      faint(0.8, shape('M58 560L0 0H150L92 560Z', down('#fff0', '#fff8', '#fff'))),
    ),
    scale: 0.4,
  },
  stool: combine(
    90,
    76,
    rod('M22 20l-8 52M68 20l8 52M18 52h54', GOLD, 6),
    solid(round(45, 18, 40, 14), '#b0408c', 4),
  ),
  table: combine(
    160,
    110,
    rod('M40 60l-10 44M120 60l10 44M80 60v38', '#9a6238', 8),
    solid(
      'M6 28v36q12 14 24 4q12 14 25 4q12 12 25 2q13 10 25-2q13 10 25-4q12 10 24-4V28Z',
      '#f0706c',
      5,
    ),
    solid(round(80, 28, 74, 24), WHITE, 0),
    solid(round(80, 28, 34, 13), WHITE, 0),
    oval(80, 28, 21, 7, '#d8e2f0'),
    rod('M28 20l-4 16M132 20l4 16', '#b8c0cc', 3),
  ),
  seafood: combine(
    180,
    150,
    solid(round(90, 124, 76, 20), GOLD, 3),
    place(thing('lobster', { size: 124, turn: 8 }), 30, 0),
    place(thing('crab', { size: 76, turn: -10 }), 2, 66),
    place(thing('oyster', { size: 56 }), 116, 80),
    place(thing('fried-shrimp', { size: 52 }), 72, 92),
  ),
  poster: sheet(idol, box(-53, 38, 106, 32, 0, '#d8386c'), label('随叫随到', 0, 63, 24, '#fff')),
  emptyPoster: sheet(recolour(idol, () => '#ffffff')),
  tray: centred(130, 24, solid(round(0, 0, 60, 9), '#d4dce8', 2)),
  soda: combine(
    70,
    124,
    rod('M38 34V10l18-6', RED, 4),
    solid(
      'M10 38q0-8 8-8h34q8 0 8 8v76q0 8-8 8h-34q-8 0-8-8Z',
      '#3cb860',
      6,
      box(0, 28, 70, 10, 0, '#d4dce8'),
    ),
    label('雷', 36, 76, 32, '#fff'),
    label('碧', 36, 110, 32, '#fff36a'),
  ),
  wine: combine(
    124,
    160,
    solid(
      'M30 4h18v42q18 10 18 32v78h-54V78q0-22 18-32Z',
      '#7a1c3c',
      5,
      box(20, 0, 40, 30, 0, GOLD),
      box(10, 88, 60, 44, 0, '#fff3d8'),
    ),
    label('82', 39, 122, 32, '#7a1c3c'),
    place(thing('wine-glass', { size: 84 }), 52, 74),
  ),
  buoy: centred(
    110,
    110,
    `<g transform="scale(.92 1) rotate(14)">`,
    stroke('M30-20A36 36 0 1 0 36 4', '#6a4a44', 28),
    stroke('M30-20A36 36 0 1 0 36 4', '#d8d0c0', 24),
    stroke('M-12-34A36 36 0 0 1 6-35M-35 8A36 36 0 0 1-35-8M10 35A36 36 0 0 1-8 35', '#d8684c', 24),
    slab(-38, 14, 24, 20, '#7a9ac0'),
    stroke('M-32 10v8m10-8v8m-10 12v8m10-8v8M-28-34l6 8l-6 6', '#4a3c40', 2),
    '</g>',
  ),
  toilet: combine(
    120,
    160,
    solid('M66 22h44v74h-44Z', GOLD, 6),
    slab(61, 12, 54, 13, '#ffe27a', 5),
    solid(round(62, 60, 22, 38), '#ffe27a', 4),
    inked('M62 44l11 14l-11 16l-11-16Z', '#ff5a7a'),
    solid(
      'M6 102h98q0 28-22 36l6 18h-58l6-20q-28-8-30-34Z',
      GOLD,
      7,
      stroke('M22 118q6 10 18 13', '#fffbe0', 4),
    ),
    solid(round(52, 101, 48, 13), '#ffe27a', 0),
    oval(50, 101, 31, 6, '#6fd0f0'),
  ),
  glint: centred(44, 44, shape('M0-21Q3-3 21 0Q3 3 0 21Q-3 3-21 0Q-3-3 0-21Z', '#fffbe0')),
  beachChair: combine(
    300,
    230,
    rod('M40 226L30 70', '#fffdf8', 5),
    rod('M90 196l-14 30M250 196l14 30', '#b9834e', 7),
    solid(
      'M44 116l18-10l62 76h156v18H112Z',
      '#fffdf8',
      0,
      stroke(
        repeat(7, (i) => `M${40 + i * 38} 210l24-110`),
        '#38a8e8',
        17,
      ),
    ),
  ),
  parasol: combine(
    220,
    80,
    solid(
      `M6 66Q30 6 110 6T214 66${'q-26 14-52 0'.repeat(4)}Z`,
      '#ffd84a',
      0,
      shape('M110 6Q66 20 58 80H110ZM110 6Q154 20 162 80H230V0Z', RED),
    ),
  ),
});
