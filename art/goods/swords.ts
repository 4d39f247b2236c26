/*
 * Composes the icons of legendary swords from interchangeable blades and guards. The sword builder
 * looks both up by key, so a misspelt name fails type checking, and joins them at the point 50 68.
 * It paints blade and pattern, then grip and pommel, and the guard with its red stud last, so that
 * the guard covers the seam. The result stands upright and runs from above y = 0 to below 100, so
 * the entries turn it before placing it among their scenery.
 */
import { type Colour, darker } from '../colour';
import { box, disc, label, mirrored, repeat, shape, stroke } from '../shapes';
import { peachBlossom, stem } from './flora';
import {
  at,
  BLACK,
  BROWN,
  dots,
  drop,
  emoji,
  GOLD,
  ICE,
  type Icons,
  INK,
  JADE,
  ORANGE,
  PAPER,
  PINK,
  parts,
  patterned,
  RED,
  ring,
  STEEL,
  treasure,
  turned,
  WHITE,
  YELLOW,
} from './kit';
import { BRONZE } from './vessels';

/** Blades, from the guard at y = 68 up to the point. */
const BLADES = {
  slim: 'M44 68V6L50 -10L56 6V68Z',
  broad: 'M39 68V10L50 -10L61 10V68Z',
  waisted: 'M41 68L44 44Q32 14 50 -10Q68 14 56 44L59 68Z',
  chisel: 'M37 68V4L63 -6V68Z',
  tapered: 'M40 68L50 -12L60 68Z',
  wavy: 'M43 68Q36 58 43 48T43 28L52 8L57 28Q64 38 57 48T57 68Z',
};

/**
 * Guards, each of which has to cover the middle from y = 68, where the blades end, to y = 72,
 * where the grip begins; a shallower one would show the gap. The bar, for example, spans 64 to 73.
 * They also need room around 50 68 for the stud of radius 3.5. The disc's arc ends 0.1 to the side
 * of its start because SVG drops an arc whose two ends coincide; Z closes the sliver that is left.
 */
const GUARDS = {
  bar: 'M30 64H70V73H30Z',
  wings: 'M22 54Q36 66 50 62Q64 66 78 54Q74 76 50 76T22 54Z',
  horns: 'M26 80Q28 62 50 63T74 80Q62 72 50 73T26 80Z',
  disc: 'M50 56a12 12 0 1 0 0.1 0Z',
  diamond: 'M26 68L50 58L74 68L50 78Z',
  cloud: 'M36 62a7 7 0 1 0 0 13H64a7 7 0 1 0 0 -13Q50 54 36 62Z',
};

/** An upright sword, longer than the icon: it is shown leaning. */
const sword = (
  blade: keyof typeof BLADES,
  steel: Colour,
  guard: keyof typeof GUARDS,
  mount: Colour,
  pattern = stroke('M50 2V62', darker(steel, 0.35), 1.6),
) =>
  parts(
    [shape(BLADES[blade], steel), pattern],
    [box(45, 72, 10, 26, 2, darker(mount, 0.7)), stroke('M46 81l8 3M46 89l8 3', mount, 2)],
    [disc(50, 101, 6.5, mount)],
    [shape(GUARDS[guard], mount), disc(50, 68, 3.5, RED)],
  );

/**
 * Four flames climb down the blade on alternate sides: i % 2 gives x = 36 or 64, 14 either side of
 * the centre line, while y grows by 9, so they land at 36 22, 64 31, 36 40 and 64 49. They use the
 * upright sword's coordinates, so they have to be passed inside the same turn as the blade, and
 * ahead of it to stay behind the steel.
 */
const flames = repeat(4, (i) => drop(36 + (i % 2) * 28, 22 + i * 9, 9, ORANGE));

/**
 * A fifth argument to sword replaces the default centre line rather than adding to it, so several
 * marks must be joined with + into one, as with the two characters on 太阿剑. The seven stars repeat
 * the corner points of the line that links them; change both lists together. Turns near 180 point
 * the blade down, into the furnace or the fish. The crescent on 承影剑 is a pale disc partly covered
 * by another in the backdrop's own colour, so those two colours must match. The black block on 秦王剑
 * comes after the sword and hides part of it.
 */
export const swords: Icons = {
  轩辕剑: treasure(
    [ring(50, 50, 32, RED, 5)],
    at(
      50,
      50,
      0.9,
      turned(
        180,
        sword(
          'broad',
          YELLOW,
          'wings',
          GOLD,
          disc(50, 18, 5, RED) + stroke('M43 42l7 -12l7 12M43 52q4 -5 7 0t7 0', BROWN, 2),
        ),
      ),
    ),
  ),
  湛卢剑: treasure(
    turned(45, sword('broad', '#383844', 'bar', STEEL, stroke('M50 0V62', '#9ca4c0', 2))),
  ),
  赤霄剑: treasure(turned(40, [flames], sword('tapered', '#e83028', 'wings', GOLD))),
  太阿剑: treasure(
    turned(
      -45,
      sword(
        'chisel',
        '#a8bcd0',
        'horns',
        '#9060c8',
        label('太', 50, 30, 20, INK) + label('阿', 50, 53, 20, INK),
      ),
    ),
  ),
  七星龙渊剑: treasure(
    turned(
      45,
      sword(
        'waisted',
        '#3068c8',
        'cloud',
        JADE,
        stroke('M46 8L54 14L52 24L46 28L51 38L49 48L52 56', ICE, 1) +
          dots('46 8 54 14 52 24 46 28 51 38 49 48 52 56', 2.6, YELLOW),
      ),
    ),
  ),
  干将剑: treasure(
    [shape('M8 62H92Q88 74 68 76V86L78 97H24L34 86V76Q14 74 8 62Z', BLACK)],
    at(
      50,
      44,
      0.88,
      turned(
        160,
        sword(
          'broad',
          '#f09048',
          'diamond',
          '#b83028',
          stroke('M43 14l14 10l-14 10l14 10l-14 10', '#a04010', 2),
        ),
      ),
    ),
  ),
  莫邪剑: treasure(
    stem('M84 88Q66 100 56 88T28 92M84 88Q100 74 90 56', PINK, 4),
    turned(-42, sword('slim', '#e8f4ff', 'disc', PINK)),
    at(62, 63, 0.3, peachBlossom),
    at(68, 22, 0.2, peachBlossom),
    at(18, 60, 0.16, peachBlossom),
  ),
  鱼肠剑: treasure(
    emoji('fish', 46, 68, 76),
    at(
      56,
      38,
      0.86,
      turned(
        215,
        sword('wavy', STEEL, 'bar', BRONZE, stroke('M50 26q-6 10 0 20t0 16', BLACK, 1.5)),
      ),
    ),
  ),
  纯钧剑: treasure(
    turned(-38, [
      box(41, -2, 18, 100, 7, '#28a8a0'),
      stroke('M43 10H57M43 50H57M43 88H57', GOLD, 6),
    ]),
    turned(38, sword('slim', WHITE, 'cloud', GOLD)),
  ),
  承影剑: treasure(
    [
      patterned(
        disc(50, 50, 44, '#443c7c'),
        disc(26, 36, 11, PAPER),
        disc(31, 32, 10, '#443c7c'),
        turned(70, shape(BLADES.slim, '#201c44')),
      ),
    ],
    turned(
      40,
      sword('slim', '#a8a0e8', 'horns', STEEL, stroke('M45 60V6L50 -6L55 6V60', WHITE, 1.5)),
    ),
  ),
  秦王剑: treasure(
    [box(10, 86, 80, 10, 3, '#982820')],
    mirrored(50, stem('M28 86V46', '#982820', 7)),
    at(50, 42, 0.9, turned(-80, sword('waisted', BRONZE, 'diamond', GOLD))),
    [box(36, 56, 28, 28, 2, BLACK), label('秦', 50, 79, 23, GOLD)],
  ),
};
