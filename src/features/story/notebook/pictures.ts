import { darker, lighter } from '../../../../art/colour';
import { combine, type Drawing, pictures } from '../../../../art/drawing';
import { item } from '../../../../art/people/photo';
import { box, disc, faint, label, repeat, shape, stroke } from '../../../../art/shapes';
import { GOLD, RED, sliced } from '../../../../art/ui';

const LEATHER = '#a8503c';
const PAPER = '#fdf3dc';
const BARK = '#a9764a';
const [WIDTH, HEIGHT] = [600, 1190];

const board =
  box(0, 8, WIDTH, HEIGHT - 8, 26, darker(LEATHER, 0.4)) +
  box(0, 0, WIDTH, HEIGHT - 8, 26, LEATHER);

const stitches = (x: number, y: number, width: number, height: number) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="18" fill="none" ` +
  `stroke="${lighter(LEATHER, 0.5)}" stroke-width="3" stroke-dasharray="12 9"/>`;

/** The open book: ruled paper on rings, the edges of the pages beneath, a ribbon. */
const book = (): Drawing =>
  combine(
    WIDTH,
    HEIGHT,
    board,
    stitches(8, 8, WIDTH - 16, HEIGHT - 24),
    shape('M470 1100h44v90l-22 -16l-22 16Z', GOLD),
    repeat(3, (i) =>
      box(24, 26 - i * 3, 560 - i * 5, 1138 - i * 2, 12, darker(PAPER, 0.3 - i * 0.1)),
    ),
    box(20, 18, 550, 1132, 12, PAPER),
    box(20, 18, 22, 1132, 10, darker(PAPER, 0.07)),
    stroke(
      repeat(20, (i) => `M56 ${130 + i * 50}H556`),
      darker(PAPER, 0.08),
      2,
    ),
    repeat(14, (i) => {
      const y = 70 + i * 79;
      const ring = `M38 ${y}Q14 ${y - 14} 5 ${y + 2}`;
      return disc(38, y, 7, '#5a3520') + stroke(ring, '#8a6a28', 9) + stroke(ring, '#f6dc8c', 4);
    }),
  );

const cover = (): Drawing => ({
  ...combine(
    WIDTH,
    HEIGHT,
    board,
    box(0, 0, 70, HEIGHT - 8, 20, darker(LEATHER, 0.2)),
    stitches(88, 20, WIDTH - 108, HEIGHT - 48),
    box(170, 250, 330, 170, 16, GOLD) + box(180, 260, 310, 150, 10, PAPER),
    label('记事本', 335, 364, 80, darker(LEATHER, 0.3)),
    item('deciduous-tree', 335, 680, 300),
    box(500, 540, 100, 110, 20, darker(LEATHER, 0.35)) + disc(546, 595, 22, GOLD),
  ),
  // It is only seen in motion.
  scale: 0.5,
});

const leaf = (x: number, y: number, turn: number, colour: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${shape('M0 0Q14 -16 36 0Q14 16 0 0Z', colour)}</g>`;

/** One storey of the tree, with a bough for a photo on either side. */
const bough = (): Drawing =>
  combine(
    520,
    250,
    stroke('M260 -20V0C280 80 240 170 260 250V270', BARK, 20),
    stroke('M257 -20V0C277 80 237 170 257 250V270', lighter(BARK, 0.25), 5),
    stroke('M264 56Q230 8 60 16M264 70Q300 14 460 20', BARK, 8),
    repeat(4, (i) => leaf(60 + i * 50, 14, i % 2 ? -160 : 165, i % 2 ? '#7cbc64' : '#9cd07c')),
    repeat(4, (i) => leaf(320 + i * 46, 22, i % 2 ? -24 : -8, i % 2 ? '#9cd07c' : '#7cbc64')),
    leaf(256, 226, -150, '#7cbc64') + leaf(260, 240, -30, '#9cd07c'),
  );

/** The white border of a photo. */
const mount = sliced(
  combine(40, 40, box(2, 5, 38, 35, 6, '#5a352040'), box(0, 0, 37, 35, 5, '#fff')),
  12,
  12,
  12,
  12,
);

/** Around a chapter that has been reached. */
const litFrame = sliced(
  combine(48, 48, box(0, 0, 48, 48, 12, darker(GOLD, 0.2)), box(2, 2, 44, 43, 10, GOLD)),
  16,
  16,
  16,
  16,
);

export default pictures({
  book: book(),
  cover: cover(),
  bough: bough(),
  mount,
  litFrame,
  pin: combine(
    28,
    30,
    disc(15, 18, 11, '#5a352060'),
    disc(13, 13, 12, RED),
    disc(9, 9, 4, '#ffb0a0'),
  ),
  tape: combine(
    130,
    40,
    faint(0.85, shape('M0 0h130l-6 10l6 10l-6 10l6 10H0l6 -10l-6 -10l6 -10Z', '#f6c878')),
  ),
});
