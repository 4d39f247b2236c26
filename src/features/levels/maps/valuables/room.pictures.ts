/*
 * Paints the fixed backdrop of the rented room: wall, floor and the clutter that takes no part in
 * the play. The larger pieces are composed first as constants and then handed to room() in one
 * list, together with small items placed on the spot. Positions are room coordinates shared with
 * the scene, which hangs and stands its movable things over this picture, so a piece shifted here
 * may need its partner shifted there.
 */
import { room } from '../../../../../art/backdrops';
import { mouseHole, newspaper, onFloor, placard } from '../../../../../art/clutter';
import { type Drawing, pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { casement } from '../../../../../art/furniture/windows';
import { groceries } from '../../../../../art/goods/groceries';
import { at, inked, shadow, slab, spot } from '../../../../../art/map';
import { couplet, note } from '../../../../../art/notices';
import { face, portrait } from '../../../../../art/people/still';
import { box, label, repeat, stroke } from '../../../../../art/shapes';
import { perm } from '../../../../people/wardrobe/basics';
import { LADY } from '../shared/godfather-cast';
import { DARK, RED } from './colours';

const CHALK = '#fff';

/**
 * The portrait takes the lady's shared look with a happier mood; the mood must follow the spread,
 * or LADY's own would win. Frame, paper, portrait and caption are joined in painting order, the
 * later ones on top.
 */
const sweetheart =
  slab(146, 226, 124, 156, '#f0a0b0', 6) +
  box(156, 236, 104, 104, 0, '#fff0f0') +
  place(portrait({ ...LADY, mood: 'happy' }), 156, 230, { width: 104 }) +
  label('非她不娶', 208, 371, 27, RED);

/** What he can't afford he has chalked on the wall. */
const chalkedAppliances =
  stroke('M150 146H330V204H150ZM162 190H318', CHALK, 4) +
  label('空调', 240, 180, 30, CHALK) +
  stroke('M508 490H596V560H508ZM530 466L552 490L576 464M530 560l-8 16M574 560l8 16', CHALK, 4) +
  label('彩电', 552, 536, 30, CHALK);

/** She wants her share, too. */
const landlady =
  slab(724, 456, 136, 104, '#886848', 4) +
  box(734, 466, 116, 86, 0, '#f8e0a0') +
  place(face({ woman: true, body: 'fat', mood: 'cross', wears: [perm()] }), 742, 458, {
    width: 100,
  }) +
  slab(716, 548, 152, 14, '#a88058', 4) +
  placard('交租！', 700, 474, -12);

/** Comes to light when suit and fridge are gone. */
const bareSpots =
  box(316, 244, 120, 160, 24, '#bcd4e4') +
  spot(376, 232, 7, '#687080') +
  label('明年', 376, 316, 32, '#587088') +
  label('发财', 376, 354, 32, '#587088') +
  mouseHole(204, 682) +
  placard('饿三天', 204, 600, -5);

/**
 * Spans about 430 to 748 across and 790 to 900 down, so that the scene's hidden pile of money at
 * (590, 830) lies on it.
 */
const mattress =
  shadow(590, 900, 170, 14) +
  inked('M462 790H712L748 880V900H430V880Z', '#e8e0c8') +
  inked('M540 786H716L754 884H524Z', '#78a078') +
  stroke('M580 790l-4 92M626 790l8 92M672 790l22 92M536 818H726M530 850H740', '#98bc90', 5) +
  slab(456, 800, 62, 56, '#c06848', 4);

/**
 * A pyramid of six: row 0 has three cups, row 1 two, row 2 one. Each row starts 22 further right,
 * half of the 44 between cups, and 30 higher, so the single top cup is at x = 738 + 2 * 22 = 782
 * and y = 762 - 2 * 30 = 702.
 */
const emptyCups = repeat(3, (row) =>
  repeat(3 - row, (i) =>
    place(groceries.泡面 as Drawing, 738 + i * 44 + row * 22, 762 - row * 30, { width: 52 }),
  ),
);

/**
 * The scene asks for this picture by the key den. The cord at x = 560 ends at y = 196, just above
 * the ceiling lamp that the scene hangs at (560, 256), and the nail and pale patch in bareSpots
 * sit behind the suit at (376, 316).
 */
export default pictures({
  den: room(
    {
      wall: '#a8c4d8',
      paper: 'planks',
      floor: '#c09060',
      boards: 'planks',
      line: 680,
      skirting: '#587088',
    },
    place(casement(150, 220), -50, 250),
    couplet('知足常乐', 940, 250, 38, RED, '#ffe9a0'),
    newspaper(950, 560, 84) + newspaper(60, 560, -8),
    at(590, 372, 1.5, note(0, 0, -5, '房租', '已欠仨月')),
    stroke('M560 0V196', DARK, 5),
    chalkedAppliances,
    bareSpots,
    sweetheart,
    landlady,
    stroke('M640 170Q770 226 1000 170', DARK, 3) + spot(640, 170, 6, '#687080'),
    thingAt('socks', 676, 184, 70) + thingAt('briefs', 770, 186, 76),
    mattress,
    emptyCups,
    onFloor('potted-plant', 60, 760, 120) + onFloor('wastebasket', 946, 760, 100),
    onFloor('cockroach', 312, 790, 44) + onFloor('running-shoe', 668, 1126, 64),
    onFloor('package', 56, 1060, 110) + onFloor('guitar', 944, 1080, 120),
    repeat(4, (i) => newspaper(250 + i * 166, 1188, i % 2 ? 4 : -5)),
  ),
});
