import { room } from '../../../../../art/backdrops';
import { darker, lighter } from '../../../../../art/colour';
import { combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { box, disc, faint, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { edged } from '../../../../../art/tones';

const WALL = '#e6c697';
const TIMBER = '#7d5434';
const STRAW = '#b98c4c';
const NIGHT = '#27345f';
const DAY = '#a9d6f2';

type Hour = 'day' | 'night';

/** What stands in the night sky. */
const atNight = (hour: Hour, ...lights: string[]) => (hour === 'night' ? lights.join('') : '');
/** Where the roof ends and where the floor begins. */
const EAVES = 322;
const FLOOR = 790;

/** Where the plaster has come off, the bricks show. */
function bareBricks(x: number, y: number, width: number): string {
  const outline = 'M14 30Q30 4 66 12T118 8T158 44T146 92T92 108T36 96T8 66Z';
  const joints = repeat(
    5,
    (row) => `M0 ${row * 24}H170${repeat(4, (i) => `M${i * 44 + (row % 2) * 22} ${row * 24}v24`)}`,
  );
  const bricks = combine(
    170,
    116,
    `<clipPath id="hole"><path d="${outline}"/></clipPath><g clip-path="url(#hole)">`,
    box(0, 0, 170, 116, 0, '#c2825a'),
    `<path d="${joints}" stroke="#dcaa82" stroke-width="4"/>`,
    '</g>',
    stroke(outline, darker(WALL, 0.25), 4),
  );
  return place(bricks, x, y, { width });
}

/** The underside of a thatched roof. */
function roof(): string {
  const layer = (row: number) => {
    const y = EAVES - row * 62;
    const colour = darker(STRAW, 0.12 + row * 0.07);
    const fringe = repeat(
      50,
      (i) => `l10 ${12 + ((i * 7 + row) % 4) * 4}L${i * 20 + 20} ${y - 10}`,
    );
    const stalks = repeat(34, (i) => `M${i * 30 + ((row * 13 + i * 5) % 17)} ${y - 50}l-3 34`);
    return shape(`M0 0V${y - 10}${fringe}V0Z`, colour) + stroke(stalks, lighter(colour, 0.16), 2.5);
  };
  const rafter = (x: number) => {
    const path = `M${500 + (x - 500) * 1.5} -10L${x} ${EAVES}`;
    return stroke(path, darker(TIMBER, 0.4), 24) + stroke(path, darker(TIMBER, 0.12), 15);
  };
  return (
    box(0, 0, 1000, EAVES, 0, STRAW) +
    repeat(6, layer) +
    [40, 200, 346, 654, 800, 960].map(rafter).join('')
  );
}

const post = (x: number) =>
  box(x, EAVES, 36, FLOOR - EAVES + 6, 3, darker(TIMBER, 0.15)) +
  box(x, EAVES, 24, FLOOR - EAVES + 6, 3, TIMBER);

/** What only wide windows show: the door, and what leans in the corners. */
const corners = () =>
  edged(
    box(4, 410, 150, 382, 4, darker(TIMBER, 0.3)),
    repeat(4, (i) => box(12 + i * 34, 420, 31, 370, 2, lighter(TIMBER, 0.12 + (i % 2) * 0.07))),
    stroke('M18 490H140L18 710H140', darker(TIMBER, 0.1), 15),
    disc(132, 606, 8, '#4a3a36'),
  ) +
  place(thing('broom', { size: 190, turn: -32 }), 850, 630) +
  place(thing('basket', { size: 130 }), 850, 930) +
  place(thing('wood', { size: 130 }), 40, 850);

const hut = () =>
  room(
    { wall: WALL, floor: '#96694a', boards: 'planks', line: FLOOR, skirting: '#7d5434' },
    bareBricks(400, 664, 120) + bareBricks(724, 366, 130) + bareBricks(880, 540, 110),
    stroke('M560 350l-14 34 16 22-10 30M546 384l-22 10M330 760l12-40-10-26', darker(WALL, 0.3), 3),
    faint(0.16, box(0, EAVES, 1000, 62, 0, '#3a1a10')),
    roof(),
    post(160) + post(826),
    box(0, EAVES - 12, 1000, 42, 0, darker(TIMBER, 0.3)) + box(0, EAVES - 12, 1000, 32, 0, TIMBER),
    stroke('M40 320h170M300 330h120M560 319h200M820 329h130', darker(TIMBER, 0.2), 3),
    corners(),
  );

const HOLE =
  'M22 66L44 52 38 30 72 34 92 12 116 30 152 16 160 40 194 48 176 70 188 94 146 94 126 116 98 98 58 110 54 86Z';

/** The stars can be seen from the bed. */
const roofHole = (hour: Hour) =>
  combine(
    216,
    130,
    stroke(HOLE, '#dcb068', 13),
    shape(HOLE, hour === 'night' ? NIGHT : DAY),
    atNight(
      hour,
      disc(128, 58, 17, '#fdf3c8') + disc(120, 52, 15, NIGHT),
      repeat(6, (i) => disc(58 + i * 22, 48 + ((i * 31) % 46), 2.4, '#fff')),
    ),
    stroke('M46 52l18 12M92 14l4 22M186 92l-24-12M100 98l4-16', '#e8c27c', 4),
  );

/** An open umbrella, wedged under the hole. The snow gathers on it. */
const roofPatch = (hour: Hour) =>
  combine(
    250,
    240,
    place(roofHole(hour), 30, 0, { width: 190 }),
    '<g transform="translate(0 -10) rotate(-7 125 120)">',
    edged(
      stroke('M125 126V204q0 20 -17 20t-17-18', '#f0c060', 8),
      box(121, 36, 8, 24, 4, '#f0c060'),
      shape(`M13 142Q22 54 125 54T237 142${'q-28 -20 -56 0'.repeat(4)}Z`, '#e2574c'),
    ),
    shape(
      'M125 55Q74 74 69 141q28 -20 56 0ZM125 55Q228 54 236 141q-27 -20 -55 0Q176 74 125 55Z',
      '#fff0d8',
    ),
    edged(shape('M74 66Q92 46 125 48T178 66Q166 78 152 70Q138 84 120 72Q100 82 92 70Z', '#f4f9ff')),
    '</g>',
  );

const WINDOW = { width: 220, height: 236 };

/** The winter in a wooden frame. */
const windowFrame = (hour: Hour, ...panes: string[]) =>
  combine(
    WINDOW.width,
    WINDOW.height,
    box(10, 6, 200, 210, 4, hour === 'night' ? NIGHT : DAY),
    shape('M10 160Q60 118 112 150T210 136V216H10Z', hour === 'night' ? '#93a9cf' : '#cfe0f4'),
    shape('M10 186Q80 160 140 182T210 176V216H10Z', hour === 'night' ? '#dce8f8' : '#f4f9ff'),
    repeat(14, (i) => disc(26 + ((i * 53) % 170), 24 + ((i * i * 29) % 120), 2.6, '#fff')),
    ...panes,
    edged(stroke('M16 12H204V212H16Z', TIMBER, 14), box(2, 210, 216, 18, 4, lighter(TIMBER, 0.15))),
  );

const brokenWindow = (hour: Hour) =>
  windowFrame(
    hour,
    faint(
      0.75,
      shape(
        'M20 16H104L84 44 70 34 56 76 42 62 20 112ZM200 16V120L182 84 168 92 158 48 126 16Z',
        '#cfe8f8',
      ),
      shape('M20 210V150L44 180 58 168 78 210ZM200 210H132L160 176 172 188 200 142Z', '#cfe8f8'),
    ),
    edged(stroke('M110 14V62M110 210L122 160M18 112H58M202 112L160 124', TIMBER, 9)),
  );

const wholeWindow = (hour: Hour) =>
  windowFrame(
    hour,
    faint(0.22, box(16, 12, 188, 200, 0, '#cfe8f8')),
    edged(stroke('M110 14V210M18 112H202', TIMBER, 9)),
  );

const plank = () =>
  combine(
    244,
    54,
    edged(box(4, 6, 236, 42, 5, '#d9a566')),
    stroke('M44 20h80M100 34h96', '#bd8748', 3),
    disc(22, 27, 4.5, '#5c5560') + disc(222, 27, 4.5, '#5c5560'),
  );

const snowdrift = () =>
  combine(
    230,
    44,
    shape(
      'M6 26Q20 4 60 14T130 8T224 24V32H190l-6 11-6-11H90l-5 9-5-9H40l-6 11-6-11H6Z',
      '#f4f9ff',
    ),
  );

const puddle = () =>
  combine(150, 40, oval(70, 20, 66, 14, '#8fb4d0a0'), oval(56, 17, 26, 4, '#e4f2ffb0'));

/** Spun into the corner at the top right. */
function cobweb() {
  const at = (spoke: number, radius: number) => {
    const angle = (spoke * Math.PI) / 8;
    return `${200 - Math.cos(angle) * radius} ${Math.sin(angle) * radius}`;
  };
  const spokes = repeat(5, (i) => `M200 0L${at(i, 194)}`);
  const ring = (radius: number) =>
    `M${at(0, radius)}${repeat(4, (i) => `Q${at(i + 0.5, radius * 0.86)} ${at(i + 1, radius)}`)}`;
  return combine(200, 200, stroke(spokes + [50, 92, 134, 176].map(ring).join(''), '#fff', 3));
}

export default pictures({
  hut: hut(),
  roofHole: roofHole('night'),
  roofHoleByDay: roofHole('day'),
  roofPatch: roofPatch('night'),
  roofPatchByDay: roofPatch('day'),
  brokenWindow: brokenWindow('night'),
  brokenWindowByDay: brokenWindow('day'),
  wholeWindow: wholeWindow('night'),
  wholeWindowByDay: wholeWindow('day'),
  plank: plank(),
  snowdrift: snowdrift(),
  puddle: puddle(),
  cobweb: cobweb(),
  spider: combine(
    50,
    130,
    stroke('M25 0V90', '#f4f0ea', 2),
    place(thing('spider', { size: 50 }), 0, 78),
  ),
});
