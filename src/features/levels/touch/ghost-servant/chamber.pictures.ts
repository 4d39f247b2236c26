/*
 * Paints the still backdrop of the room as one picture, `chamber`. Each part is a string of drawn
 * shapes at fixed positions; within a part, later shapes cover earlier ones. `room` gets the wall
 * and floor first and then the parts in the order in which they are to lie. The loose things that
 * are dragged or tapped are put over this backdrop by the scene, so the door, the window and the
 * bare nail have to stay where the scene expects them.
 */
import { room } from '../../../../../art/backdrops';
import { pictures } from '../../../../../art/drawing';
import { GOLD } from '../../../../../art/furniture/gold';
import { halo } from '../../../../../art/furniture/lights';
import { inked, rod, scatter, slab, spot } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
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
import { INK, LACQUER, PAPER } from './colours';

const RULES = ['半夜不许尖叫', '白天不许出门', '头掉了自己捡'];

/**
 * One leaf is written out and mirrored about x 108, the middle of the frame (14 to 202). The leaf
 * runs from 26 to 108, so the two halves meet without a gap. The studs fill rows of three: stud 5
 * lands at x 44 + 2 * 23 = 90, y 440 + 32 = 472.
 */
const door =
  slab(14, 386, 188, 394, INK) +
  mirrored(
    108,
    slab(26, 400, 82, 378, LACQUER) +
      repeat(12, (i) => disc(44 + (i % 3) * 23, 440 + Math.floor(i / 3) * 32, 4, GOLD)) +
      spot(88, 596, 7, GOLD) +
      stroke('M88 598a12 12 0 1 0 .1 0', GOLD, 3),
  ) +
  plaque('阴宅', 108, 326, 32, INK);

/**
 * The scene's lattice covers x 208 to 392 from y 250 down, 8 wider than this sky on either side,
 * so the edges of the sky stay behind its frame.
 */
const nightOutside =
  box(216, 250, 168, 200, 0, '#283058') +
  disc(350, 290, 22, '#f8f0c0') +
  shape('M294 372h12l50 78H244Z', '#585880') +
  stroke(
    'M236 430V350l-12-22m12 40l20-30m-10 16l16 2M366 420V372l12-16m-12 28l-14-16',
    '#101428',
    5,
  );

/**
 * The three rules stand at y 300, 340 and 380 on paper that ends at 402. A fourth would fall at
 * 420, below the paper.
 */
const rules =
  slab(534, 206, 198, 196, PAPER, 4) +
  label('家规', 633, 254, 36, '#a82820') +
  RULES.map((rule, i) => label(rule, 633, 300 + i * 40, 30, INK)).join('');

/** The wall is paler where a picture has hung for long. */
const bareNail = box(738, 426, 108, 150, 2, '#585080') + disc(792, 434, 4, PAPER);

/**
 * The cord ends at y 186, behind the upper cap (182 to 192), which is drawn later and hides the
 * join.
 */
const whiteLantern = (x: number) =>
  halo(x, 230, 96, 0.08) +
  stroke(`M${x} 150v36M${x} 276v26`, PAPER, 3) +
  spot(x, 230, 42, '#e8f4ec') +
  box(x - 20, 182, 40, 10, 3, INK) +
  box(x - 20, 268, 40, 10, 3, INK) +
  label('冥', x, 245, 40, '#38785c');

/**
 * Five swags of 200 fill the width of 1000. The rod comes last and covers the line where they
 * hang.
 */
const mourningDrapes =
  box(0, 0, 1000, 140, 0, '#302848') +
  repeat(5, (i) => inked(`M${i * 200} 140q100 70 200 0q-100 30-200 0Z`, '#d8d4e8')) +
  rod('M0 140H1000', '#5c3444', 12);

/**
 * Separate second arguments give x and y their own scatter. The small box has the floor's colour
 * and so looks like a hole; change the two together.
 */
const paperCoins = repeat(22, (i) => {
  const [x, y] = [scatter(i, 1) * 1000, 820 + scatter(i, 2) * 500];
  return faint(0.45, oval(x, y, 15, 7, PAPER)) + box(x - 4, y - 2, 8, 4, 0, '#5c5068');
});

/** The supplies of the table stand on it. */
const tray = inked('M244 1150H756L780 1216H220Z', '#40283c') + slab(220, 1214, 560, 12, LACQUER, 4);

/**
 * The lanterns follow the drapes, whose swags reach down to about y 175, past the tops of the
 * cords at 150.
 */
const chamber = room(
  { wall: '#4c4470', floor: '#5c5068', boards: 'planks', wainscot: '#443c60', line: 780 },
  mourningDrapes,
  whiteLantern(108) + whiteLantern(850),
  door,
  nightOutside,
  rules,
  paperCoins,
  tray,
  bareNail,
);

export default pictures({ chamber });
