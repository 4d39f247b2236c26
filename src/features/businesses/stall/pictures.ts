/*
 * Draws the stall's pictures in code, as vector shapes layered from back to front, and exports
 * them as one set whose keys the other stall modules use. Pictures made with `combine` have a
 * width and a height and are measured from a corner. Those made with `part` are worn or held by
 * people, and their points lie on both sides of zero. Later shapes cover earlier ones, so shadows
 * come first and labels last.
 */
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { snowCap } from '../../../../art/farmyard';
import { inked, rod, slab, spot } from '../../../../art/map';
import { part, round, solid } from '../../../../art/people/part';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { CREAM, GOLD, INK } from '../../../../art/ui';

/**
 * Used for both the eyes and the crown of the hat, which must match. The hoodie in `looks.ts` has
 * the same value written out, so change the two together.
 */
const FROG = '#6cc860';

/** A round sign for a button of the lower row. */
const badge = (colour: string, name: string) =>
  combine(
    92,
    92,
    spot(46, 46, 44, CREAM),
    disc(46, 46, 38, colour),
    place(thing(name, { size: 62 }), 15, 15),
  );

/**
 * The weave of the tray is 14 pairs of crossing diagonals, 22 apart. For i = 5 one runs from x 0
 * to 124 and the other from 124 back to 0. The first pairs begin left of the picture so that the
 * pattern reaches that edge as well. In a badge, the 62-wide icon sits at 15 because (92 - 62) / 2
 * = 15 centres it.
 */
export default pictures({
  /** A winnowing tray. */
  patch: combine(
    188,
    160,
    oval(94, 90, 91, 68, '#40101840'),
    solid(round(94, 82, 90, 68), '#c8904c', 0),
    solid(
      round(94, 82, 80, 58),
      '#fff0c8',
      0,
      stroke(
        repeat(14, (i) => `M${i * 22 - 110} 20l124 124M${i * 22 + 14} 20l-124 124`),
        '#f0dca8',
        3,
      ),
    ),
  ),
  frostSign: combine(
    116,
    150,
    oval(56, 143, 22, 6, '#5068a030') + rod('M56 142V60', '#b87c48', 7),
    slab(8, 14, 100, 70, '#f4dca8', 3) + snowCap(4, 4, 108, 13),
    label('今日', 58, 45, 24, INK) + label('-28℃', 58, 75, 28, '#2868b8'),
  ),
  priceTag: combine(170, 38, slab(2, 2, 166, 34, '#ffe9a0', 6)),
  /** A carton that is still taped up. */
  carton: combine(
    150,
    110,
    oval(75, 100, 72, 9, '#2a1c3040'),
    inked('M14 32L30 8H120L136 32Z', '#dca868'),
    slab(14, 32, 122, 68, '#cc9450', 3),
    shape('M66 9h18l3 23v20H63V32Z', '#f8e4b8'),
    label('解锁', 75, 88, 30, INK),
  ),
  wish: combine(
    92,
    172,
    `<path d="M24 3H68Q89 3 89 24V130Q89 151 68 151H60L46 169L32 151H24Q3 151 3 130V24Q3 3 24 3Z" fill="#fff" stroke="${INK}" stroke-width="4" stroke-linejoin="round"/>`,
    box(9, 92, 74, 38, 17, '#217a3d'),
    box(9, 92, 74, 34, 17, '#3fb15d'),
    label('卖出', 46, 118, 26, '#fff'),
    box(11, 133, 70, 12, 6, '#e0d4c8'),
  ),
  hawking: badge('#ffd04a', 'megaphone'),
  salesperson: badge('#8fd8a0', 'person-tipping-hand'),
  host: badge('#f8a8c8', 'selfie'),
  priceBoost: badge('#8fd0f0', 'chart-increasing'),
  sellOut: badge('#f89a6a', 'money-bag'),

  megaphone: part(
    90,
    solid('M-5-20H6V10H-5Z', '#55464a', 0),
    solid('M-14-38H8L56-62V4L8-18H-14Z', '#fff8ec', 4, stroke('M12-44V-14', '#e2483f', 7)),
    solid(round(56, -29, 9, 34), '#e2483f', 3),
  ),
  sack: part(
    150,
    solid('M-16-16L0-4L18-16L10 8Q74 40 66 96Q0 122-62 96Q-68 40-8 8Z', '#d8b078', 7),
    stroke('M-11 8H13', '#c8402f', 6),
    disc(2, 66, 25, GOLD),
    label('包', 2, 78, 32, '#a8402f'),
  ),
  frogHat: part(
    130,
    mirrored(
      4,
      solid(round(-28, -72, 22), FROG, 3) +
        disc(-28, -74, 14, '#fff') +
        disc(-25, -73, 7, '#3a2a2a'),
    ),
    solid(
      'M-66-12Q-68-72 2-72Q70-72 68-16Q4-44-66-12Z',
      FROG,
      5,
      stroke('M-14-52Q6-40 26-52', '#2f7a3c', 3),
    ),
  ),
});
