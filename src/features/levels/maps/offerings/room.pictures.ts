import { room } from '../../../../../art/backdrops';
import { onFloor, placard } from '../../../../../art/clutter';
import { pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import {
  at,
  inked,
  lantern,
  rod,
  scatter,
  shadow,
  slab,
  spot,
  sweptRoof,
} from '../../../../../art/map';
import { couplet, note, plaque } from '../../../../../art/notices';
import { face } from '../../../../../art/people/still';
import {
  box,
  disc,
  faint,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';
import { GRANDPA } from './cast';
import { GOLD, WOOD } from './colours';

const SMOKE = '#e8e4f4';

/** A pyramid of paper ingots that stands on (x, y). */
const ingots = (x: number, y: number, rows: number) =>
  repeat(rows, (row) =>
    repeat(rows - row, (i) =>
      at(
        x + (i - (rows - row - 1) / 2) * 44,
        y - row * 22,
        1,
        spot(0, -18, 10, '#ffe890') + inked('M-23-22Q0-8 23-22L14 0H-14Z', GOLD),
      ),
    ),
  );

/** The newly dead queue up to cross it. */
const bridge =
  disc(190, 200, 52, '#e8e0b8') +
  repeat(5, (i) => faint(0.85, thingAt('ghost', 60 + i * 58, 214 + (i - 2) ** 2 * 7, 58))) +
  inked('M20 340Q200 200 380 340V420H310Q200 270 90 420H20Z', '#7068a0') +
  rod('M20 326Q200 190 380 326', '#9088b8', 6) +
  label('奈何桥', 200, 312, 30, '#ffe9a0');

const lodging =
  slab(640, 130, 370, 300, '#686098') +
  stroke(
    repeat(
      7,
      (row) =>
        `M642 ${170 + row * 38}H1000${repeat(4, (i) => `M${680 + i * 90 + (row % 2) * 45} ${170 + row * 38}v38`)}`,
    ),
    '#585088',
    3,
  ) +
  sweptRoof(616, 140, 440, 50, '#307878');

const puff = (i: number, rise: number, colour: string) =>
  disc(i * 46, 522 + scatter(i, 1) * 16 - rise, 28 + scatter(i, 2) * 12, colour);

/** Grandpa's lodging in the underworld, seen through the smoke of the basin. */
const underworld = [
  box(0, 0, 1000, 520, 0, '#302858'),
  shape(
    'M0 380L90 250L190 340L300 270L420 380H600L720 260L820 330L910 240L1000 360V520H0Z',
    '#403870',
  ),
  bridge,
  lodging,
  box(0, 420, 1000, 100, 0, '#585088'),
  stroke('M0 452H1000M140 420l-24 90M330 420l-12 90M670 420l12 90M860 420l24 90', '#484078', 3),
  mirrored(500, slab(386, 170, 20, 256, '#883848')),
  sweptRoof(370, 176, 260, 44, '#307878'),
  mirrored(500, lantern(366, 204, 2.2)),
  plaque('地府养老院', 740, 150, 32, '#502838'),
  ingots(40, 470, 4) + ingots(950, 470, 5) + ingots(730, 436, 5),
  thingAt('bat', 280, 130, 56) + thingAt('bat', 40, 150, 64),
  note(930, 230, 4, '今日菜单', '孟婆汤', '明日同上'),
  rod('M160 404V466M340 404V466', '#807098', 10) + slab(136, 392, 230, 16, '#9888b0', 4),
  repeat(23, (i) => puff(i, 0, '#b8b0d0')) + repeat(23, (i) => puff(i, 7, SMOKE)),
].join('');

const nightWindow =
  slab(140, 580, 230, 210, WOOD, 6) +
  box(152, 592, 206, 186, 0, '#283868') +
  disc(334, 616, 15, '#fff0b0') +
  shape('M152 778V730h36v-30h40v46h44v-60h42v36h44v56Z', '#182448') +
  slab(128, 780, 254, 18, '#b87848', 5);

/** The ring that keeps strange ghosts from an offering; it is left open toward the window. */
const chalkRing = faint(0.75, stroke('M400 1072A190 74 0 1 1 356 1104', '#fff8e8', 7));

export default pictures({
  home: room(
    { wall: '#c8b498', paper: 'stripes', floor: '#906858', boards: 'planks', line: 890 },
    underworld,
    nightWindow,
    slab(14, 600, 92, 108, '#383038', 4) + box(22, 608, 76, 92, 0, '#d8d8d8'),
    place(face({ ...GRANDPA, mood: 'happy' }), 18, 612, { width: 84 }),
    couplet('常回家看看', 944, 590, 32, '#f4ecd8', '#484048'),
    note(200, 812, -4, '七月十五', '给爷烧纸'),
    couplet('小心火烛', 408, 600, 26, '#c84838', '#ffe9a0'),
    note(330, 808, 5, '托梦记录', '又骂我了'),
    chalkRing,
    repeat(14, (i) => {
      const [x, y] = [250 + scatter(i, 3) * 420, 950 + scatter(i, 4) * 290];
      return oval(x, y, 15, 8, '#f0d880') + box(x - 4, y - 2, 8, 4, 0, '#906858');
    }),
    shadow(300, 1196, 92, 18) + slab(216, 1160, 168, 40, '#d8a848', 20),
    onFloor('fire-extinguisher', 60, 950, 120),
    onFloor('potted-plant', 942, 946, 116),
    ingots(60, 1120, 3) + placard('爷已拒收', 68, 1172, -5),
    onFloor('black-cat', 944, 1220, 100),
  ),
});
