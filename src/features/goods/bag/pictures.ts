/*
 * Draws the open rucksack and the tag for details as layers of SVG. Later layers are painted over
 * earlier ones, so their order is part of the drawing. `seam` and `buckle` return markup for
 * details that recur, and most shades are derived from a few base colours, so a change of base
 * carries through.
 */
import { darker, lighter } from '../../../../art/colour';
import { combine, type Drawing, pictures } from '../../../../art/drawing';
import { item } from '../../../../art/people/photo';
import { box, disc, faint, mirrored, repeat, shape, stroke } from '../../../../art/shapes';
import { CREAM, GOLD, RIM, RIM_SHADE } from '../../../../art/ui';

const CANVAS = '#6f9a58';
const LEATHER = '#a8683a';
/**
 * Also fills the hole of the tag's eyelet.
 */
const LINING = '#4a3a2c';

/**
 * Stitches 11 long with gaps of 8. Without a fill, even a closed path shows just its line.
 */
const seam = (path: string, colour: string) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="3" stroke-dasharray="11 8"/>`;

/**
 * `x` is the middle and `y` the top edge: `buckle(350, 1030)` covers x from 325 to 375 and y from
 * 1030 to 1072.
 */
const buckle = (x: number, y: number) =>
  box(x - 25, y, 50, 42, 9, GOLD) +
  box(x - 16, y + 9, 32, 24, 4, darker(LEATHER, 0.3)) +
  box(x - 3, y + 2, 6, 30, 3, lighter(GOLD, 0.5));

/** A patched canvas rucksack, wide open. Its middle is at x = 350. */
function rucksack(): Drawing {
  const body =
    'M54 300Q54 70 250 70H450Q646 70 646 300V1090Q646 1190 540 1190H160Q54 1190 54 1090Z';
  const opening = 'M72 350Q72 318 104 318H596Q628 318 628 350V890H72Z';
  // The handle comes first, so that the body covers its ends. The strap and buckle around x = 167
  // are drawn once and mirrored at 350, which puts their twins around 533. The zip is a dark line
  // with a dashed gold one on it, and the lining then covers the inner half of both. The canvas
  // strip at y = 884 must follow the lining: it hides the opening's lower edge at 890, so the
  // inside seems to go down behind the front pocket.
  return combine(
    700,
    1200,
    stroke('M280 84Q280 16 350 16T420 84', darker(LEATHER, 0.35), 28),
    stroke('M280 84Q280 16 350 16T420 84', LEATHER, 18),
    stroke(body, darker(CANVAS, 0.5), 10) + shape(body, CANVAS),
    // The flap, thrown back.
    shape('M74 214Q90 74 250 74H450Q610 74 626 214Q350 250 74 214Z', darker(CANVAS, 0.3)),
    shape('M74 204Q90 70 250 70H450Q610 70 626 204Q350 238 74 204Z', lighter(CANVAS, 0.14)),
    seam('M92 192Q350 224 608 192', lighter(CANVAS, 0.6)),
    mirrored(350, box(150, 86, 34, 130, 6, LEATHER) + buckle(167, 150)),
    box(226, 104, 248, 84, 16, darker(LEATHER, 0.3)) + box(226, 100, 248, 82, 16, LEATHER),
    seam('M238 110H462V172H238Z', lighter(LEATHER, 0.55)),
    // The zip runs around the opening.
    stroke(opening, darker(CANVAS, 0.45), 22),
    `<path d="${opening}" fill="none" stroke="${GOLD}" stroke-width="14" stroke-dasharray="5 5"/>`,
    shape(opening, LINING),
    faint(
      0.05,
      repeat(
        9,
        (i) =>
          box(96 + i * 60, 320, 28, 570, 0, '#fff') + box(72, 340 + i * 60, 556, 28, 0, '#fff'),
      ),
    ),
    box(54, 884, 592, 30, 0, CANVAS) + box(54, 884, 592, 8, 0, lighter(CANVAS, 0.25)),
    // The front pocket.
    box(112, 936, 476, 226, 44, darker(CANVAS, 0.35)) +
      box(116, 932, 468, 222, 42, darker(CANVAS, 0.08)),
    seam('M134 1020V1110Q134 1138 162 1138H538Q566 1138 566 1110V1020', lighter(CANVAS, 0.5)),
    box(104, 926, 492, 96, 30, darker(CANVAS, 0.35)) +
      box(104, 920, 492, 94, 30, lighter(CANVAS, 0.14)),
    box(333, 990, 34, 110, 8, LEATHER) + buckle(350, 1030),
    `<g transform="rotate(-9 200 1080)">${box(164, 1046, 76, 68, 6, '#d9885a')}${seam('M170 1052h64v56h-64Z', CREAM)}</g>`,
    item('red-heart', 500, 1078, 52, 12),
  );
}

/** A luggage tag with an eyelet. */
function tag(): Drawing {
  // The lowest point is 292. Its shade is moved down by 8 and has half a stroke of 5 outside the
  // line, so it ends at 305, just within the height of 306. The pale disc at (138, 130) lies 152
  // left of and 23 above the middle, which is where `detailTag` puts the icon.
  const outline = 'M60 6H556Q574 6 574 24V274Q574 292 556 292H60L6 226V72Z';
  return combine(
    580,
    306,
    `<g transform="translate(0 8)">${stroke(outline, RIM_SHADE, 10)}</g>`,
    stroke(outline, RIM, 10) + shape(outline, CREAM),
    disc(30, 149, 14, GOLD) + disc(30, 149, 8, LINING),
    disc(138, 130, 80, darker(CREAM, 0.1)),
  );
}

export default pictures({
  rucksack: rucksack(),
  tag: tag(),
});
