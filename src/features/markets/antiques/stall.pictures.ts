/*
 * Draws the market's backdrop, the table and the price tag. The table is a picture of its own, so
 * that the keeper can stand between it and the archway. Its mats are laid out on the same grid as
 * the slots in the stall's code, and the two have to be changed together.
 */
import { backdrop } from '../../../../art/backdrops';
import { darker, lighter } from '../../../../art/colour';
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { at, inked, lantern, rod, shadow, slab, spot, sweptRoof, tree } from '../../../../art/map';
import { couplet, plaque } from '../../../../art/notices';
import { box, disc, faint, oval, repeat, shape, stroke } from '../../../../art/shapes';

/**
 * The cloth is lightened for the two flat steps of the table and darkened for the parts that hang
 * down, which gives the table its depth.
 */
const TILES = '#38a088';
const LACQUER = '#b83028';
const CLOTH = '#33608c';
const GOLD = '#f0c060';

/** A hanging scroll with mountains. */
const scroll = (x: number, y: number) =>
  at(
    x,
    y,
    1,
    stroke('M-24 0L0 -22L24 0', '#5a4030', 2),
    slab(-38, 0, 76, 170, '#d8c090') + box(-30, 14, 60, 140, 0, '#fbf2d8'),
    shape('M-30 130l20 -70l16 44l10 -24l14 40v34h-60Z', '#7c9488') + disc(12, 40, 9, '#e06048'),
    rod('M-44 170h88', '#6a4030', 6),
  );

/**
 * The outline is drawn upwards from its foot at y = 0 to the rim at -130, so x and y say where the
 * jar stands, at whatever scale.
 */
const jar = (x: number, y: number, scale: number, glaze: string, pattern: string) =>
  at(
    x,
    y,
    scale,
    shadow(0, 0, 44, 9),
    inked('M-20 -130h40l-6 24q52 28 14 106h-56q-38 -78 14 -106Z', glaze),
    stroke('M-34 -70q9 -14 17 0t17 0t17 0t17 0M-28 -16h56M-14 -112h28', pattern, 5),
  );

/**
 * Odd rows are shifted left by 85, half of the 170 from slab to slab. They need the seventh slab:
 * six would end at x = 929 and leave a gap before the edge at 1000.
 */
const paving = repeat(9, (row) =>
  repeat(7, (i) =>
    box(
      i * 170 - (row % 2) * 85,
      706 + row * 72,
      164,
      66,
      8,
      (i + row) % 3 ? '#cfc4b0' : '#c4b8a2',
    ),
  ),
);

/** Under the archway of the old street. */
const market = backdrop(
  box(0, 0, 1000, 700, 0, '#bfe4f0'),
  tree(70, 420, 4.4, '#e8b848') + tree(930, 420, 4.4, '#e09838'),
  box(0, 380, 1000, 320, 0, '#e8dcc4') + box(0, 640, 1000, 60, 0, '#a8a098'),
  slab(-4, 350, 1008, 36, '#7c8490') +
    stroke(
      repeat(42, (i) => `M${i * 24} 354v28`),
      '#5c6470',
      4,
    ),
  scroll(330, 424) + scroll(424, 436) + scroll(90, 430) + scroll(910, 430),
  box(0, 700, 1000, 634, 0, '#a89c88') + paving,
  rod('M214 230V720M786 230V720', LACQUER, 50),
  couplet('概不退换', 774, 400, 30, '#fbe9b8', '#5a2818'),
  slab(150, 206, 700, 56, '#1f5a58') +
    repeat(14, (i) => spot(175 + i * 50, 234, 11, i % 2 ? GOLD : '#6cc0b0')),
  at(100, 208, 2.5, sweptRoof(0, 0, 320, 34, TILES)),
  plaque('古玩市场', 500, 186, 58, '#5a2018'),
  lantern(120, 250, 3) + lantern(880, 250, 3),
  jar(90, 900, 1.5, '#f4f8ff', '#3c68c8') + jar(920, 880, 1.3, '#c8583c', GOLD),
  jar(900, 1150, 1.7, '#8cc8b0', '#3c8870') + jar(80, 1180, 1.2, '#dc9c58', '#582c1c'),
  shadow(500, 1196, 350, 22),
);

/** A table of two steps under a cloth; the pieces stand at y = 180 and 430. */
const table = combine(
  680,
  590,
  rod('M60 520V578M620 520V578', '#6a4030', 22),
  inked('M50 4H630L656 206H24Z', lighter(CLOTH, 0.14)) + slab(24, 206, 632, 58, darker(CLOTH, 0.2)),
  inked('M24 264H656L676 456H4Z', lighter(CLOTH, 0.14)),
  faint(0.14, shape('M24 264H656l2 22H22Z', '#000')),
  inked(`M4 456H676v88${repeat(12, () => 'q-28 26 -56 0')}Z`, darker(CLOTH, 0.2)),
  stroke('M26 207H654M6 457H674', GOLD, 4),
  stroke(
    repeat(16, (i) => `M${26 + i * 40} 542v-16h26v16h-14v-7`),
    GOLD,
    3,
  ),
  repeat(6, (i) => {
    // Three mats to a row, 196 apart, and two rows 250 apart, as in the stall's SLOT. Mat 4, for
    // example, lies at x = 340, the middle of the table, and y = 426.
    const [x, y] = [144 + (i % 3) * 196, i < 3 ? 176 : 426];
    return oval(x, y + 4, 92, 22, '#8c2420') + oval(x, y, 92, 20, '#d04838');
  }),
);

/**
 * The coin takes the left end of the tag. The stall writes the price over the rest, a little right
 * of the middle.
 */
export default pictures({
  market,
  table,
  priceTag: combine(
    170,
    46,
    slab(2, 2, 166, 42, '#fff3d4', 8),
    place(thing('coin', { size: 32 }), 8, 7),
  ),
});
