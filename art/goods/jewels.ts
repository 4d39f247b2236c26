/*
 * Builds gem and orb icons on the rays that `treasure` adds. A cut stone takes both its outline
 * and its facets from one string of corners; an orb likewise takes its thin line and its stars
 * from one string. The markup is made as the module loads, so `star` and `orb` must stand above
 * the record.
 */
import { type Colour, darker, lighter, turnHue } from '../colour';
import { glow } from '../paint';
import { disc, faint, mirrored, oval, repeat, shape, stroke } from '../shapes';
import { stand } from './figures';
import { fan, put, whorl } from './flora';
import {
  around,
  at,
  each,
  emoji,
  GOLD,
  gleam,
  type Icons,
  type Part,
  PINK,
  parts,
  patterned,
  ring,
  STEEL,
  treasure,
  tuft,
  turned,
  WHITE,
} from './kit';
import { thrown } from './vessels';

/** A cut stone: its outline as "x y x y …", and facets from there to a smaller table. */
function faceted(outline: string, colour: Colour): string {
  const numbers = outline.split(' ').map(Number);
  // Pulls corner i towards the middle (50, 50): at reach 0.56 the corner 68 8 lands at 60.08
  // 26.48. The modulo lets the last facet ask for corner i + 1 and get the first one.
  const corner = (i: number, reach: number) =>
    [0, 1]
      .map((axis) => 50 + ((numbers[(2 * i + axis) % numbers.length] ?? 0) - 50) * reach)
      .join(' ');
  // A facet takes its tone from its starting corner, lit from the top left: 68 8 gives -0.2 and is
  // lightened, 84 64 gives 0.4 and is darkened.
  const facets = each(outline, (x, y, i) => {
    const shade = (x + y - 100) / 120;
    const tone = shade > 0 ? darker(colour, shade) : lighter(colour, -shade);
    return (
      shape(
        `M${corner(i, 1)}L${corner(i + 1, 1)}L${corner(i + 1, 0.56)}L${corner(i, 0.56)}Z`,
        tone,
      ) +
      faint(0.5, stroke(`M${corner(i, 1)}L${corner(i, 0.56)}L${corner(i + 1, 0.56)}`, WHITE, 1.2))
    );
  });
  // The facets leave the table open, so the base shape must lie below them to fill it.
  return parts([shape(`M${outline}Z`, colour), facets, gleam('M40 50l10 -12M46 56l10 -12', 2.5)]);
}

/**
 * Five spikes share the middle: at r = 10 each is 10 long on a base 7.2 wide, so the bases overlap
 * without a hole.
 */
const star = (x: number, y: number, r: number) =>
  put(
    x,
    y,
    0,
    repeat(5, (i) => put(0, 0, i * 72, shape(`M0 ${-r}L${r * 0.36} 0H${-r * 0.36}Z`, '#fffbd0'))),
  );

/** An orb on its own mount, with a constellation inside. */
const orb = (colour: Colour, stars: string, r: number, ...mount: Part[]) =>
  treasure(...mount, [
    disc(50, 46, 37, glow(lighter(colour, 0.15), colour, darker(colour, 0.3))),
    faint(0.6, stroke(`M${stars}`, WHITE, 1.2)),
    each(stars, (x, y) => star(x, y, r)),
    gleam('M21 36q4 -14 16 -19'),
  ]);

/**
 * An orb's string needs one pair per star, and the radius shrinks from 23 to 8 as stars are added.
 * The lone point `50 46` leaves no line to stroke.
 */
export const jewels: Icons = {
  钻石: treasure(emoji('gem-stone')),
  红宝石: treasure(faceted('50 24 68 8 88 14 97 36 84 64 50 95 16 64 3 36 12 14 32 8', '#e82040')),
  蓝宝石: treasure(faceted('50 0 72 28 86 58 78 85 50 98 22 85 14 58 28 28', '#2860e8')),
  祖母绿: treasure(faceted('30 4 70 4 84 18 84 82 70 96 30 96 16 82 16 18', '#10a870')),
  金绿宝石: treasure(
    [around(14, disc(50, 8, 6, GOLD))],
    [
      disc(50, 50, 39, glow('#e8e060', '#a8a820', '#687414')),
      shape('M50 12Q62 50 50 88Q38 50 50 12Z', '#fffcd8'),
    ],
  ),
  欧泊: treasure(
    turned(
      -30,
      [oval(50, 50, 49, 36, STEEL)],
      [
        patterned(
          oval(50, 50, 44, 31, '#4058b8'),
          each('20 44 36 30 40 56 58 38 60 68 76 50 30 70 74 28 52 50 86 60', (x, y, i) =>
            put(x, y, i * 50, shape('M-11 -4L2 -10L11 2L-3 9Z', turnHue('#68f0d0', i * 77))),
          ),
        ),
        gleam('M20 42q8 -14 26 -16', 4),
      ],
    ),
  ),

  一星珠: orb('#e85088', '50 46', 23, [tuft(50, 84, 40, 12, '#8858b8', 4)]),
  二星珠: orb('#e87c18', '36 54 64 38', 16, stand),
  三星珠: orb('#38a048', '50 28 33 58 67 58', 14, fan(50, 96, 46, 6, 160, PINK, 0.6)),
  四星珠: orb(
    '#18a8b8',
    '35 31 65 31 65 61 35 61',
    12,
    [tuft(28, 82, 27, 13, WHITE, 7)],
    [tuft(72, 82, 27, 13, WHITE, 7)],
  ),
  五星珠: orb(
    '#3068d8',
    '50 24 72 40 64 66 36 66 28 40',
    11,
    mirrored(50, turned(-56, fan(26, 46, 38, 4, 70, WHITE))),
    [shape('M36 78H64L50 100Z', GOLD)],
  ),
  六星珠: orb(
    '#9040c8',
    '50 22 71 34 71 58 50 70 29 58 29 34',
    10,
    at(50, 46, 1, whorl(12, 'pointed', STEEL)),
  ),
  七星珠: orb(
    '#28285c',
    '24 36 37 30 48 38 56 48 52 64 68 66 75 50',
    8,
    [thrown('10 78 6 90 26 99', GOLD)],
    [ring(50, 46, 43, GOLD, 5)],
  ),
};
