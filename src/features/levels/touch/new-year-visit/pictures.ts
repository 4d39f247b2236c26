/*
 * Draws the backdrops and loose pictures of the visit: the room where he dresses, her parents'
 * home, the dinner table and the cloud of fog. The scene places people and props over the two
 * rooms by fixed coordinates, so furniture moved here may end up behind someone. The cover borrows
 * the parents' home as well.
 */
import { room, rug } from '../../../../../art/backdrops';
import { centred, pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { casement, curtains } from '../../../../../art/furniture';
import { couplet, plaque } from '../../../../../art/notices';
import { moved, round, slab, solid } from '../../../../../art/people/part';
import { box, disc, label, mirrored, repeat, stroke } from '../../../../../art/shapes';

const [RED, GOLD] = ['#dc3a34', '#ffd86a'];
/**
 * One colour for each shirt on the rail. The loop that hangs them runs four times and reads this
 * list by index, so a shorter list would leave a shirt without a colour.
 */
const SHIRTS = ['#f2688c', '#6cc4f0', '#ffd05a', '#7cc87a'];

/**
 * Only the square is inside the rotation, so it stands on its corner while the letter stays
 * upright. The letter scales with it: at size 70 it is 50.4 large and sits 18.2 below the centre
 * point.
 */
const blessing = (x: number, y: number, size: number) =>
  moved(`translate(${x} ${y}) rotate(45)`, solid(slab(-size / 2, -size / 2, size, size), RED, 0)) +
  label('福', x, y + size * 0.26, size * 0.72, GOLD);

/**
 * Both rooms set line to 800, and the scene stands its people below that, from y 830 down.
 * Changing one calls for a look at the other.
 */
export default pictures({
  dressingRoom: room(
    { wall: '#d4ebdc', paper: 'stripes', floor: '#d8a870', boards: 'planks', line: 800 },
    place(casement(230, 250), 240, 190) + place(curtains(310, 320, '#f4a8a0'), 200, 160),
    blessing(355, 330, 70),
    solid(slab(630, 170, 130, 150), '#fff', 0, box(630, 170, 130, 46, 0, RED)),
    label('正月', 695, 204, 30, '#fff') + label('初二', 695, 286, 52, RED),
    stroke('M690 850V440H980V850M660 850h60M950 850h60', '#8a6a52', 12),
    repeat(4, (i) =>
      moved(
        `translate(${748 + i * 58} 446)`,
        stroke('M0 0V24', '#8a6a52', 4),
        solid(
          'M-14 22Q0 40 14 22Q38 28 46 44L58 118L38 124L36 90Q38 150 40 206Q0 216-40 206Q-38 150-36 90L-38 124L-58 118L-46 44Q-38 28-14 22Z',
          SHIRTS[i] as string,
          6,
          stroke('M0 36V206', '#00000030', 3),
        ),
      ),
    ),
    rug(520, 1040, 640, '#f6e6c8', '#e8a08c'),
    thingAt('wrapped-gift', 700, 850, 110) + thingAt('tangerine', 730, 940, 60),
  ),
  parentsHome: room(
    { wall: '#fbe2b4', floor: '#b8683e', boards: 'checks', wainscot: '#b8503c', line: 800 },
    plaque('阖家团圆', 500, 150, 48, RED),
    couplet('迎新春万事如意', 350, 236, 32, RED, GOLD) +
      couplet('盼女婿一表人才', 650, 236, 32, RED, GOLD),
    blessing(500, 360, 140),
    mirrored(500, stroke('M255 0V200', '#8a3a26', 4) + thingAt('red-paper-lantern', 185, 180, 140)),
    rug(500, 1090, 800, RED, GOLD),
  ),
  dinner: centred(
    640,
    260,
    solid('M-300-10H300V130H-300Z', '#b82a2c', 0) + solid(round(0, -10, 300, 76), '#fff3e0', 6),
    [-200, -70, 70, 200].map((x) => solid(round(x, -8, 58, 26), '#dceefa', 2)).join(''),
    thingAt('dumpling', -244, -68, 84) + thingAt('fish', -116, -70, 92),
    thingAt('poultry-leg', 30, -66, 80) + thingAt('pot-of-food', 154, -70, 92),
  ),
  fog: {
    ...centred(
      460,
      760,
      repeat(27, (i) => {
        // Three columns and nine rows, filled from the bottom up. The remainders scatter the discs
        // without chance, so the cloud has the same shape each time. For i = 5 the column is 1 and
        // the row 1, which gives x = 70 + 5 = 75 and y = 290 - 70 = 220.
        const [x, y] = [((i % 3) - 1) * (70 + ((i * 37) % 60)), 290 - Math.floor(i / 3) * 70];
        const [r, dy] = [56 + ((i * 13) % 30), (i * 29) % 40];
        // The grey disc lies a little lower and to the left of a slightly smaller white one, which
        // leaves a shaded rim. For i = 5 the radii are 61 and 59.
        return disc(x, y - dy + 8, r, '#d8dff0') + disc(x + 4, y - dy, r - 2, '#fff');
      }),
    ),
    scale: 0.7,
  },
});
