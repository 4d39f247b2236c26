/*
 * Draws the room and the loose things of the level: what the girl can be given, what she takes
 * off, and the traces on her body. Most of the things are drawn around their own middle, with
 * coordinates running to both sides of zero, so that the scene can place and turn them freely. Two
 * helpers serve the shapes that recur, the flowers on a coat and the pairs of stockings. A few
 * pictures, such as the hen and the pimples, are taken over whole from the shared art.
 */
import { room } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { casement } from '../../../../../art/furniture/windows';
import { hen } from '../../../../../art/hen';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { pimples } from '../../../../../art/people/pimples';
import { face } from '../../../../../art/people/still';
import { tuftOfHair } from '../../../../../art/people/tuft';
import { box, disc, faint, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { BOYFRIEND } from './couple';

/**
 * Fills a grid row by row, 30 apart, with across as the number of columns. For flowers(9, -30,
 * -24, 3) the flower i = 4 falls in column 1 and row 1, at 0 and 6, and is yellow because 4 is
 * even. The position is the centre of the first flower and not a corner of the grid.
 */
const flowers = (count: number, x: number, y: number, across: number) =>
  repeat(count, (i) =>
    disc(x + (i % across) * 30, y + Math.floor(i / across) * 30, 7, i % 2 ? '#58b868' : '#ffe08c'),
  );

/**
 * One stocking with its toe to the right. The leg is 24 wide around x and the foot reaches 28 to
 * the right of it, so a pair set at -22 and 14 overlaps a little at the foot. Both run from -44 to
 * 44 in height.
 */
const sock = (x: number, colour: `#${string}`) =>
  inked(`M${x - 12}-44H${x + 12}V22l16 8q2 14-14 14H${x - 12}Z`, colour);

/**
 * The scene uses these keys twice, to find the drawing and to name the node, so renaming one also
 * renames what appears on screen as a node. The boyfriend at the window is put together with
 * combine, so its coordinates start at the corner, and 65 is the middle of its 130. The worn
 * stockings and the ones from the floor share a shape and differ in colour, and only the worn pair
 * has spots.
 */
export default pictures({
  room: room(
    { wall: '#f8e0c4', floor: '#b8a898', boards: 'checks', wainscot: '#98c8a0', line: 700 },
    place(casement(210, 200), 220, 240),
    rod('M200 232H450', '#8a5a34', 8),
    oval(350, 446, 56, 14, '#e0b858'),
    spot(510, 222, 6, '#8a5a34') + spot(500, 424, 6, '#8a5a34'),
    slab(606, 230, 168, 48, '#dc3a30') + label('喜迎新春', 690, 267, 34, '#ffe9a0'),
  ),
  男友敲门: combine(
    130,
    130,
    spot(65, 65, 62, '#8a3c30'),
    disc(65, 65, 54, '#cfeaf4'),
    place(face(BOYFRIEND), 5, 2, { width: 120 }),
  ),
  鸡: hen,
  鸡蛋: thing('egg', { size: 64 }),
  窗帘: centred(
    110,
    220,
    inked('M-48-104H48Q40 0 14 30L36 104H-48Z', '#f8d048'),
    stroke('M-24-100V98M4-100Q4 0-6 30l10 68', '#e0b030', 3),
  ),
  假发: centred(
    120,
    140,
    inked(
      'M0-62Q56-60 50 0Q64 40 40 64L26 20Q34-20 0-26Q-34-20-26 20L-40 64Q-64 40-50 0Q-56-60 0-62Z',
      '#a8603c',
    ),
  ),
  绳子: centred(
    90,
    160,
    stroke('M-24 30Q-34-76 0-74T24 30', '#f068a0', 5),
    rod('M-24 30V70M24 30V70', '#58a8e0', 13),
  ),
  洗发水: centred(
    66,
    100,
    rod('M0-26V-42H18', '#fff', 7),
    slab(-25, -26, 50, 72, '#68b8f0', 12),
    label('洗', 0, 6, 24, '#fff'),
    label('发', 0, 34, 24, '#fff'),
  ),
  面膜: centred(
    100,
    96,
    inked('M-44-20Q0-64 44-20Q48 44 0 44Q-48 44-44-20Z', '#f4fcf8'),
    oval(-18, -6, 11, 7, '#a8c4b8') +
      oval(18, -6, 11, 7, '#a8c4b8') +
      oval(0, 24, 10, 5, '#a8c4b8'),
  ),
  剪刀: thing('scissors', { size: 84 }),
  脱毛膏: centred(
    120,
    64,
    slab(40, -12, 16, 24, '#fff', 3),
    inked('M-54-26L42-16V16L-54 26Z', '#f890b4'),
    label('脱毛膏', -6, 9, 25, '#fff'),
  ),
  直板夹: centred(
    120,
    70,
    rod('M-50 4L50-22M-50 6L50 22', '#54485a', 14),
    stroke('M14-6L50-14M14 10L50 14', '#ff7c3c', 5),
  ),
  丝袜脱: centred(
    100,
    100,
    sock(-22, '#b89078'),
    sock(14, '#b89078'),
    disc(-22, -12, 7, '#8a7868') + disc(14, 6, 8, '#8a7868'),
  ),
  套头的丝袜: centred(
    170,
    190,
    faint(
      0.75,
      inked('M-66 60Q-84-60-10-64Q10-92 60-86Q30-76 26-60Q84-40 70 60Q0 92-66 60Z', '#a88068'),
    ),
  ),
  地上丝袜: centred(100, 100, sock(-22, '#4a4054'), sock(14, '#4a4054')),
  毛线针: centred(
    90,
    90,
    rod('M-34 36L30-34M34 36L-30-34', '#f0dcb0', 5),
    spot(30, -34, 7, '#e8403c'),
    spot(-30, -34, 7, '#e8403c'),
  ),
  腋毛: tuftOfHair,
  痘痘: pimples,
  外套脱1: centred(
    120,
    110,
    inked('M-22-50H22L46-36Q60 10 54 50H-54Q-60 10-46-36Z', '#c84c48'),
    flowers(9, -30, -24, 3),
    oval(14, 20, 16, 10, '#7c5834'),
  ),
  外套脱2: centred(
    120,
    100,
    inked('M-52-36H52L48 44H6L0 0L-6 44H-48Z', '#6c7c4c'),
    box(-38, 6, 22, 20, 2, '#c8a868'),
    oval(28, 16, 12, 9, '#4c4028'),
  ),
});
