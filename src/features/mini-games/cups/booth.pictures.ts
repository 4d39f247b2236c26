/*
 * Draws the booth as a full backdrop and its table as a separate picture of 800 by 450. Both are
 * stacked from back to front, so the order of the arguments decides what covers what. Symmetrical
 * parts are given once and mirrored about the middle, which is x 500 in the booth and x 400 on the
 * table.
 */
import { backdrop } from '../../../../art/backdrops';
import { darker, lighter } from '../../../../art/colour';
import { combine, pictures, place } from '../../../../art/drawing';
import { at, inked, slab, spot, sweptRoof } from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { box, disc, faint, mirrored, repeat, shape, stroke } from '../../../../art/shapes';
import { yuanbao } from '../../../../art/signs';
import { CREAM, GOLD } from '../../../../art/ui';

const LACQUER = '#c03c34';
const SCREEN = '#f0b860';
const FELT = '#2f9468';
const STONE = '#9c8478';

/** A giant lucky coin hangs behind the dealer, with rays all around it. */
const rays = repeat(
  12,
  (i) => `<g transform="rotate(${i * 30} 500 520)">${shape('M500 520l-70-560h140Z', '#fff')}</g>`,
);
/**
 * Three discs on one centre: the darker one shows only as a ring 8 wide between the rim and the
 * pale face.
 */
const coin =
  spot(500, 520, 186, GOLD) +
  disc(500, 520, 168, darker(GOLD, 0.12)) +
  disc(500, 520, 160, lighter(GOLD, 0.45));

/**
 * The pane sits 9 inside the frame. Three uprights cut its 92 into four columns of 23, and nine
 * bars 31 apart cut its height into ten rows.
 */
const lattice = (x: number) =>
  slab(x, 330, 110, 330, '#7c3428', 4) +
  box(x + 9, 339, 92, 312, 0, '#ffd890') +
  stroke(
    repeat(3, (i) => `M${x + 32 + i * 23} 339v312`) +
      repeat(9, (i) => `M${x + 9} ${370 + i * 31}h92`),
    '#7c3428',
    4,
  );

/** Embroidered on the cloth of the table. */
const oldCoin = (x: number) =>
  `M${x - 38} 338a38 38 0 1 0 76 0a38 38 0 1 0-76 0ZM${x - 12} 326h24v24h-24Z`;

/**
 * The floor lines lie at 930, 992, 1078, 1188 and 1322: the gaps grow by 24 each time, which makes
 * the floor seem to come nearer. The roof is drawn at scale 3 from -30 to 1032, so no end of it
 * shows. On the table the cloth comes before the top, whose front edge hides the seam, and the
 * felt is narrower at the back (102 to 698) than in front (32 to 768).
 */
export default pictures({
  booth: backdrop(
    box(0, 0, 1000, 900, 0, SCREEN),
    faint(0.22, rays),
    coin,
    mirrored(500, lattice(24)),
    box(0, 700, 1000, 190, 0, '#7c3428') + box(0, 700, 1000, 12, 0, GOLD),
    box(0, 880, 1000, 460, 0, STONE),
    stroke(
      repeat(5, (i) => `M0 ${930 + i * i * 12 + i * 50}H1000`),
      darker(STONE, 0.15),
      3,
    ),
    mirrored(
      500,
      slab(158, 160, 50, 730, LACQUER) + box(166, 161, 10, 728, 0, lighter(LACQUER, 0.2)),
    ),
    box(0, 0, 1000, 150, 0, '#3c3060'),
    slab(-4, 150, 1008, 44, '#2c7c74') + repeat(20, (i) => disc(25 + i * 50, 176, 7, GOLD)),
    at(0, 0, 3, sweptRoof(-10, 50, 354, 40, '#d8503c')),
    stroke('M340 194v60M660 194v60', '#7c3428', 4),
    inked('M306 250h388l-14 32 14 32H306l14-32Z', CREAM),
    plaque('时来运转', 500, 148, 54, '#8c2420'),
  ),
  table: combine(
    800,
    450,
    inked('M14 254H786l-6 180q-380 24-760 0Z', LACQUER),
    stroke('M22 426q378 24 756 0', GOLD, 9),
    mirrored(400, stroke('M60 280l-4 132M96 280l-2 100', darker(LACQUER, 0.15), 6)),
    stroke(
      repeat(5, (i) => oldCoin(160 + i * 120)),
      darker(LACQUER, 0.12),
      6,
    ),
    inked('M84 2H716L796 244v22H4V244Z', '#8c5030'),
    shape('M86 4H714L793 244H7Z', '#b87444'),
    inked('M102 16H698L768 232H32Z', FELT),
    stroke('M116 28H684L746 220H54Z', lighter(FELT, 0.3), 3),
    place(yuanbao(70), 118, 176) + place(yuanbao(56), 180, 192),
  ),
});
