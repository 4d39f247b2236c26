/*
 * Draws pieces of a street as drawings that a larger scene can place. The markup goes to `combine`
 * back to front, so a later part covers an earlier one and the order of the arguments matters. The
 * house works its height out from its floors, and the garden wall scales its gate with its height,
 * while the lamp has fixed measures.
 */
import { type Colour, darker, LAMPLIGHT, lighter } from './colour';
import { combine, type Drawing } from './drawing';
import { box, disc, faint, label, repeat, shape, stroke } from './shapes';

export interface HouseLook {
  /**
   * Also decides how many window columns and awning stripes there are: a wider house gets more of
   * them.
   */
  width: number;
  /** Floors above the shop. */
  floors: number;
  wall: Colour;
  /** Awning and sign. */
  colour: Colour;
  /** What is written over the door. */
  sign?: string;
  /** Windows with light behind them. */
  lit?: boolean;
}

/** A town house with a shop in it; it stands on the drawing's lower edge. */
export function house({ width: w, floors, wall, colour, sign, lit }: HouseLook): Drawing {
  const storey = 110;
  const shop = 190;
  // The 24 units on top leave room for the cornice. Two floors give 2 * 110 + 190 + 24 = 434.
  const h = floors * storey + shop + 24;
  const shade = darker(wall, 0.16);
  // `inLight` leaves exactly LAMPLIGHT unchanged, so lit panes keep glowing when the house is put
  // under coloured light.
  const pane = lit ? LAMPLIGHT : '#a9dcec';
  const columns = Math.max(2, Math.round(w / 90));
  const windows = repeat(floors * columns, (i) => {
    // Centres a pane of 46 in its column: a width of 300 gives 3 columns of 100, and the first
    // pane starts at 50 - 23 = 27.
    const x = ((i % columns) + 0.5) * (w / columns) - 23;
    const y = 44 + Math.floor(i / columns) * storey;
    return [
      box(x - 5, y - 5, 56, 72, 4, lighter(wall, 0.5)),
      box(x, y, 46, 60, 2, darker(pane, 0.12)),
      box(x, y + 5, 46, 55, 2, pane),
      shape(`M${x + 21} ${y}h4v60h-4ZM${x} ${y + 24}h46v4h-46Z`, lighter(wall, 0.5)),
      box(x - 9, y + 62, 64, 8, 3, shade),
    ].join('');
  });
  const front = h - shop;
  const stripes = Math.round(w / 36);
  // Whole stripes fill the width without a rest: 300 units give 8 stripes of 37.5.
  const stripe = w / stripes;
  const awning = repeat(stripes, (i) => {
    // Starts 2 units above the lower edge of the sign board, which is painted later and hides the
    // seam.
    const path = `M${i * stripe} ${front + 52}h${stripe}v28a${stripe / 2} 13 0 0 1 ${-stripe} 0Z`;
    return shape(path, i % 2 ? '#fff6e6' : colour);
  });
  const door = w * 0.62;
  return combine(
    w,
    h,
    box(0, 14, w, h - 14, 0, wall),
    box(w - 14, 14, 14, h - 14, 0, shade),
    box(0, 0, w, 18, 3, darker(wall, 0.35)),
    box(0, 0, w, 10, 3, lighter(wall, 0.3)),
    windows,
    // The shop: a display window and a door under an awning, a sign above.
    box(0, front, w, shop, 0, darker(colour, 0.45)),
    box(14, front + 74, door - 26, 92, 3, pane),
    faint(0.35, shape(`M${door * 0.3} ${front + 166}l40 -92h26l-40 92Z`, '#fff')),
    box(door, front + 74, w - door - 14, 116, 3, darker(colour, 0.2)),
    box(door + 9, front + 84, w - door - 32, 62, 2, pane),
    disc(door + 10, front + 160, 4, '#ffe08a'),
    box(0, h - 14, w, 14, 0, shade),
    faint(0.2, box(0, front + 80, w, 20, 0, '#3a1a10')),
    awning,
    box(0, front, w, 54, 4, darker(colour, 0.2)),
    box(0, front, w, 49, 4, colour),
    sign ? label(sign, w / 2, front + 36, Math.min(34, (w - 24) / sign.length), '#fff6e6') : '',
  );
}

/** A street lamp, 330 units high. */
export const lamp = (): Drawing =>
  combine(
    70,
    330,
    stroke('M35 322V62', '#4b4f63', 9),
    stroke('M33 300V70', '#6d7289', 3),
    box(20, 312, 30, 18, 5, '#4b4f63'),
    shape('M14 20H56L48 62H22Z', LAMPLIGHT),
    shape('M16 22h12l2 38h-8Z', '#fff4cf'),
    shape('M6 22L35 2L64 22Z', '#4b4f63'),
    box(18, 60, 34, 7, 3, '#4b4f63'),
  );

/** A whitewashed wall under grey tiles, as around old houses; a round gate on demand. */
export function gardenWall(width: number, height: number, gate = false): Drawing {
  const tile = 26;
  // Rounded up so that no gap stays at the right end: a width of 300 takes 12 tiles, 312 units.
  const tiles = Math.ceil(width / tile);
  const [x, r] = [width / 2, height * 0.36];
  // The centre lies less than a radius above the lower edge, which therefore cuts the circle: a
  // height of 300 gives r = 108 and y of about 207.
  const y = height - r * 0.86;
  return combine(
    width,
    height,
    box(0, 40, width, height - 40, 0, '#f5efe2'),
    box(0, 40, width, 16, 0, '#cfc6b8'),
    box(0, height - 26, width, 26, 0, '#b9b2a6'),
    gate
      ? disc(x, y, r + 16, '#8d8a88') +
          disc(x, y, r, '#a8cf8e') +
          shape(`M${x - r} ${y}a${r} ${r} 0 0 1 ${2 * r} 0q${-r} -40 ${-2 * r} 0Z`, '#cfeaf5') +
          shape(
            `M${x - r * 0.52} ${height}L${x - 14} ${y + 10}h28L${x + r * 0.52} ${height}Z`,
            '#e3d3b2',
          )
      : '',
    shape(`M0 44L14 8H${width - 14}L${width} 44Z`, '#5f646e'),
    shape(
      repeat(tiles, (i) => `M${i * tile + 9} 12h8v26h-8Z`),
      '#7d838e',
    ),
    repeat(tiles, (i) => disc(i * tile + 13, 42, 9, '#7d838e')),
    box(0, 0, width, 14, 7, '#474b54'),
  );
}
