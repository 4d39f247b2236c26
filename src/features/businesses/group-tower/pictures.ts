/*
 * Draws everything in the chairman's office that is not a person: the room with its view, the
 * desk, the papers, the pen and the seal. Furniture and small things are strings of shapes put
 * together first, and the export places them in pictures of fixed size. Later shapes cover earlier
 * ones. Several measures are shared with office.ts and papers.ts, which place people, text and
 * other pictures by them.
 */
import { backdrop } from '../../../../art/backdrops';
import { combine, jointed, pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { at, inked, rod, scatter, shadow, slab, spot } from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { sliced } from '../../../../art/ui';

const WALNUT = '#8a5234';
const GOLD = '#f0c050';
/**
 * Used for the seal and for the lettering on the pile of proposals.
 */
const SEAL = '#d8302c';
const PAPER = '#fffaea';

/**
 * The point is the middle of the flat lower oval; the smaller one sits 14 to the right and 16
 * higher.
 */
const cloud = (x: number, y: number) =>
  oval(x, y, 70, 18, '#fff') + oval(x + 14, y - 16, 38, 22, '#fff');

/** The city from the top floor: every roof lies below the window. */
const city = [
  box(0, 230, 1000, 470, 0, '#9cd4f4'),
  box(0, 400, 1000, 300, 0, '#c4e8fa'),
  cloud(250, 330) + cloud(600, 300) + cloud(850, 370),
  repeat(15, (i) => box(i * 70 - 10, 440 + scatter(i, 1) * 70, 58, 260, 2, '#a4c8e8')),
  repeat(11, (i) => {
    // Eleven houses, 96 apart and 76 wide, reach from -20 to 1016 and so past both sides of the
    // room.
    const [x, y] = [i * 96 - 20, 500 + scatter(i, 2) * 90];
    // Eight rows of windows, 22 apart. The last lies 18 + 7 * 22 = 172 below the roof, well within
    // the height of 220.
    const storeys = repeat(8, (n) => `M${x + 12} ${y + 18 + n * 22}h52`);
    return box(x, y, 76, 220, 3, '#7ca4d0') + stroke(storeys, '#d4ecfc', 6);
  }),
  faint(0.2, shape('M300 230h70L170 700H100ZM760 230h40L600 700H560Z', '#fff')),
  repeat(5, (i) => box(i * 250 - 7, 230, 14, 470, 0, '#54485a')),
];

/**
 * The buttons form two rows of three: number 4 falls in column 1 and row 1, at x = 405 and y =
 * 570.
 */
const armchair =
  slab(290, 420, 230, 320, '#6c2c34', 60) +
  box(312, 442, 186, 290, 44, '#8c3c44') +
  repeat(6, (i) => disc(345 + (i % 3) * 60, 490 + Math.floor(i / 3) * 80, 5, '#5c242c'));

/**
 * The origin is the middle of the cup's foot, so it can be set down at a point of the desk. The
 * handle comes first, as the cup has to cover its ends; the tea comes last and fills the rim.
 */
const teacup =
  shadow(0, 4, 50, 12) +
  rod('M30-46q28 0 22 20q-4 12-24 12', '#fff', 6) +
  inked('M-34-60H34V-14q0 18-34 18t-34-18Z', '#fff') +
  box(-33, -40, 66, 10, 0, '#4c8ac8') +
  inked('M-34-60a34 9 0 0 1 68 0a34 9 0 0 1-68 0Z', '#b8c868');

/**
 * Drawn upwards from the middle of its lower edge, like the teacup.
 */
const nameplate =
  shadow(0, 2, 116, 10) +
  slab(-110, -52, 220, 52, GOLD, 6) +
  box(-103, -45, 206, 38, 3, '#4a2c24') +
  label('董事长 顾嘉', 0, -16, 28, '#ffe8a0');

/**
 * The turning point (170, 190) is the middle of both the sheet and the 340 by 380 picture, so the
 * sheets fan out in place. In the stack the unturned one comes last and carries the lettering.
 */
const sheetAt = (turn: number, fill: string) =>
  `<g transform="rotate(${turn} 170 190)">${slab(36, 30, 268, 320, fill, 6)}</g>`;

/**
 * The view ends at y = 700. The desk, 660 high and centred at 1004 in office.ts, has its top at
 * 1004 - 330 + 20 = 694, so no gap shows between them. The paper sheet is sliced with borders of
 * 24, which lets papers.ts stretch it to 580 by 500 while its corners keep their shape.
 */
export default pictures({
  office: backdrop(
    box(0, 0, 1000, 1334, 0, '#a87048'),
    stroke(
      repeat(25, (i) => `M${i * 40 + 20} 0V230`),
      '#96603c',
      4,
    ),
    ...city,
    box(0, 220, 1000, 16, 0, '#54485a'),
    plaque('顾氏集团', 500, 128, 48, '#5c2c24'),
    thingAt('potted-plant', 10, 500, 230),
    armchair,
  ),
  desk: combine(
    1000,
    660,
    box(0, 20, 1000, 640, 0, WALNUT),
    box(0, 20, 1000, 12, 0, '#b87c50'),
    stroke(
      repeat(9, (i) => `M0 ${80 + i * 66}q250 ${i % 2 ? 16 : -14} 500 0t500 0`),
      '#7c482c',
      3,
    ),
    inked('M250 150H750L796 600H204Z', '#2f5c50'),
    stroke('M264 164H736L779 586H221Z', GOLD, 2),
    at(404, 108, 1, nameplate),
    at(690, 116, 1, teacup),
    thingAt('telephone', 30, 60, 150),
    thingAt('trophy', 840, 0, 140),
  ),
  stack: combine(
    340,
    380,
    shadow(170, 350, 160, 22),
    sheetAt(-7, '#e8dcc4') + sheetAt(5, '#f4ead4') + sheetAt(0, PAPER),
    label('合作案', 170, 128, 56, SEAL),
    stroke('M76 152H264', SEAL, 4),
    stroke('M76 190H264M76 220H264M76 250H200', '#d0c4ac', 8),
    slab(130, 16, 80, 32, GOLD, 8),
  ),
  sheet: sliced(
    combine(100, 100, box(6, 10, 92, 88, 8, '#2a1c3050'), slab(2, 2, 92, 88, PAPER, 6)),
    24,
    24,
    24,
    24,
  ),
  photo: combine(170, 160, slab(2, 2, 166, 156, '#fff', 6), box(10, 10, 150, 140, 3, '#d4ecfc')),
  /** Its nib is the lower left corner. */
  pen: combine(
    130,
    150,
    inked('M3 147L14 110L34 126Z', GOLD),
    rod('M30 110L112 16', '#34304c', 22),
    stroke('M62 58L80 74', GOLD, 6),
    spot(112, 16, 8, GOLD),
  ),
  heldPen: jointed(44, rod('M-10-30L8 24', '#34304c', 8), inked('M4 26L13 38L13 23Z', GOLD)),
  seal: combine(
    104,
    104,
    stroke('M6 6H98V98H6Z', SEAL, 7),
    label('顾嘉', 52, 48, 38, SEAL),
    label('之印', 52, 87, 38, SEAL),
  ),
  rise: combine(110, 90, stroke('M6 80L38 44L58 62L100 12M70 10H102V42', '#d20d00', 10)),
  fall: combine(110, 90, stroke('M6 10L38 46L58 28L100 78M70 80H102V48', '#03a239', 10)),
});
