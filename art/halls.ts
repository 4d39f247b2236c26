/** The mansion of the Lin family, inside and out. Both are symmetric: one half is drawn. */
import { backdrop, room } from './backdrops';
import { type Colour, darker, LAMPLIGHT, lighter } from './colour';
import { combine, type Drawing, place } from './drawing';
import { chandelier, halo } from './furniture';
import { GOLD, GOLD_LIGHT, GOLD_SHADE } from './furniture/gold';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from './shapes';

/**
 * The axis of a picture 1000 units wide. Half widths in this file are measured from it, and both
 * mirrors about it.
 */
const MIDDLE = 500;
const MARBLE = '#fdf4e2';
const CARPET = '#b8322f';
const JADE = '#2f6f6a';

/**
 * Joins the pieces first, so that the whole group is mirrored at once: a column at x = 190 gets a
 * twin at 810. Pieces meant to meet in the middle must end exactly at MIDDLE. Lettering stays
 * outside, since its twin would read backwards.
 */
const both = (...svg: string[]) => mirrored(MIDDLE, svg.join(''));

/** A band across the middle, from its upper edge to its lower: [y, half its width]. */
type Edge = readonly [y: number, half: number];
/**
 * Goes along the top edge from the left, down to the right end of the lower edge, and back. For
 * [766, 290] and [840, 340] the path is M210 766h580L840 840h-680Z.
 */
const band = ([top, a]: Edge, [bottom, b]: Edge, fill: Colour) =>
  shape(`M${MIDDLE - a} ${top}h${2 * a}L${MIDDLE + b} ${bottom}h${-2 * b}Z`, fill);

/** A runner with golden borders, which widens toward the player. */
function runner([top, a]: Edge, [bottom, b]: Edge, colour: Colour): string {
  // Both half widths shrink by the same share, so the border widens with the carpet: from 130 to
  // 400, the gold grows from 5.2 to 16 units a side. The heights stay the same, so there is no
  // border at the two ends.
  const inset = (share: number, fill: Colour) => band([top, a * share], [bottom, b * share], fill);
  // The widest band goes first, and each narrower one leaves only a rim of the last in sight.
  return inset(1, darker(colour, 0.2)) + inset(0.94, GOLD) + inset(0.9, colour);
}

/** Stairs that come down toward the player, with a runner on them. */
function stairs([top, a]: Edge, [bottom, b]: Edge, count: number, stone: Colour, carpet: Colour) {
  // The hall has (750 - 470) / 10 = 28 units a step, the front door 32. A count of zero would
  // divide by zero.
  const rise = (bottom - top) / count;
  // Steps run from the top down, so each lower one is painted over the foot of the one above.
  return repeat(count, (i) => {
    // The height counts from i but the width from i + 1, so the last step is exactly b wide on
    // either side and the first is already wider than a. In the hall that is 118.2 for the first
    // step and 210 for the last.
    const [y, half] = [top + i * rise, a + ((b - a) * (i + 1)) / count];
    // The dark box is the riser, and the light one over its upper 40 percent is the tread: 11 of
    // 28 units. The extra unit of height closes the seam to the next step and makes the last one
    // end a unit below bottom, which is why the drive at the front door starts at 937 and not 936.
    const step = (width: number, colour: Colour) =>
      box(MIDDLE - width, y, 2 * width, rise + 1, 0, darker(colour, 0.17)) +
      box(MIDDLE - width, y, 2 * width, Math.round(rise * 0.4), 0, colour);
    // Gold shows between 0.58 and 0.62 of the half width. On the last step in the hall it reaches
    // 210 * 0.62 = 130.2, which matches the runner that goes on from there with a half width of
    // 130.
    return step(half, stone) + step(half * 0.62, GOLD) + step(half * 0.58, carpet);
  });
}

/**
 * Here x is the axis of the shaft, and the capital and base stick out beyond width. They take 30
 * units at the top and 62 at the foot, so a column has to be taller than 92 to show any shaft.
 */
function column(x: number, top: number, foot: number, width: number, stone: Colour): string {
  // Widens the piece by out on both sides, which keeps it centred on x.
  const block = (y: number, height: number, out: number, fill: Colour) =>
    box(x - width / 2 - out, y, width + 2 * out, height, 4, fill);
  // The dark shaft lies under a light one of 76 percent from the left, so the right edge stays in
  // shade: 16.8 units of 70. The three grooves fall on the light part. Mirrored, the shade changes
  // sides, so both columns are dark toward the middle.
  return [
    block(top, foot - top, 0, darker(stone, 0.14)),
    box(x - width / 2, top, width * 0.76, foot - top, 0, stone),
    repeat(3, (i) => box(x - width * (0.32 - i * 0.22), top, 4, foot - top, 0, darker(stone, 0.1))),
    block(top, 18, 14, GOLD) + block(top + 18, 12, 6, GOLD_SHADE),
    block(foot - 62, 12, 6, GOLD) + block(foot - 50, 50, 12, darker(stone, 0.14)),
    block(foot - 50, 10, 12, stone),
  ].join('');
}

/**
 * Returns the path alone, because archedWindow needs it for the pane and again for the frame. The
 * half circle takes up the first half units below top; the straight sides follow, so bottom has to
 * lie below top + half.
 */
const arch = (x: number, top: number, bottom: number, half: number) =>
  `M${x - half} ${bottom}V${top + half}a${half} ${half} 0 0 1 ${2 * half} 0V${bottom}Z`;

/**
 * The frame is stroked last and wider than the bars, 9 units to 5, to cover their ends.
 */
function archedWindow(x: number, top: number, bottom: number, half: number, glass: Colour) {
  // One upright bar and two level ones: where the arch begins, and midway from there to the sill.
  // For a window from 214 to 420 with half = 50 they lie at 264 and 342.
  const bars = `M${x} ${top}V${bottom}M${x - half} ${top + half}h${2 * half}M${x - half} ${(top + half + bottom) / 2}h${2 * half}`;
  return (
    shape(arch(x, top, bottom, half), glass) +
    stroke(bars, GOLD_SHADE, 5) +
    stroke(arch(x, top, bottom, half), GOLD_SHADE, 9)
  );
}

/**
 * The gold box shows as a rim of 7 units around the dark one. Only the width can vary, and the
 * lettering keeps size 40: with half = 74 the dark field is 134 wide, enough for three Chinese
 * characters but not for four.
 */
const plaque = (y: number, words: string, half: number) =>
  box(MIDDLE - half, y, 2 * half, 70, 8, GOLD) +
  box(MIDDLE - half + 7, y + 7, 2 * half - 14, 56, 4, '#4a2420') +
  label(words, MIDDLE, y + 50, 40, GOLD_LIGHT);

/** A blue and white vase with its foot at (x, y). */
const vase = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})">${[
    oval(0, 0, 44, 10, '#dcc39a'),
    shape('M-24 0C-30-40-64-96-22-128V-150L-30-164H30L22-150V-128C64-96 30-40 24 0Z', '#eef4f8'),
    stroke('M-22-146H22M-34-112Q0-100 34-112M-26-20H26', '#3f6fb0', 7),
    stroke('M-24-68q12-24 24 0t24 0M0-88v2M0-46v2', '#3f6fb0', 8),
  ].join('')}</g>`;

/** The hall, with its great staircase. The floor begins at y = 720. */
export function mansionHall(name = '林府', sky: Colour = '#c9e8f4'): Drawing {
  // Most heights below are offsets from these two. The windows and curtains have fixed ones, so a
  // different landing means moving those by hand.
  const [landing, floor] = [470, 720];
  // On the gallery these reach from landing - 78 to landing - 2. The handrail and the marble edge,
  // both painted later, cover the two ends. Beside the stairs they step 19 left for 54 down, close
  // to the slope of the rail there.
  const baluster = (x: number, y: number) => box(x - 4, y, 8, 76, 4, GOLD);
  // Painted from the far wall toward the player: gallery, landing, stairs, then columns and vases.
  // The stairs come after the landing, whose marble edge runs across the full width and would
  // otherwise cut over the top step. The ceiling beam ends at y = 68, exactly where the columns
  // begin.
  return room(
    { wall: '#f0d6a6', wainscot: MARBLE, floor: '#f6e6c6', boards: 'checks', line: floor },
    // The gallery, and the way to it.
    box(0, 0, 1000, landing, 0, JADE),
    repeat(10, (i) => box(i * 100 + 25, 0, 50, landing, 0, darker(JADE, 0.06))),
    both(
      archedWindow(318, 214, 420, 50, sky),
      archedWindow(70, 214, 420, 50, sky),
      shape('M250 196H386Q380 250 318 232Q280 270 272 440H246Z', CARPET),
      box(242, 188, 152, 12, 6, GOLD),
    ),
    shape(arch(MIDDLE, 196, landing, 100), GOLD),
    shape(arch(MIDDLE, 206, landing, 90), '#f7e2b4'),
    place(chandelier(96), 370, 0),
    plaque(272, name, 74),
    both(
      repeat(14, (i) => baluster(372 - i * 28, landing - 78)),
      box(0, landing - 88, 384, 14, 7, '#6b3a26'),
      box(0, landing - 4, MIDDLE, 26, 0, MARBLE),
      box(0, landing + 22, MIDDLE, 8, 0, GOLD),
    ),
    stairs([landing, 108], [floor + 30, 210], 10, MARBLE, CARPET),
    both(
      repeat(5, (i) => baluster(376 - i * 19, landing - 52 + i * 54)),
      stroke(`M384 ${landing - 82}L290 ${floor - 42}`, '#6b3a26', 14),
      box(276, floor - 50, 28, 84, 5, GOLD_SHADE) + disc(290, floor - 60, 19, GOLD),
      column(190, 68, floor + 60, 70, MARBLE),
      vase(80, floor + 130),
    ),
    box(0, 0, 1000, 60, 0, darker(JADE, 0.35)) + box(0, 60, 1000, 8, 0, GOLD),
    runner([floor + 30, 130], [1334, 400], CARPET),
    oval(MIDDLE, 1050, 190, 76, lighter(CARPET, 0.14)) + oval(MIDDLE, 1050, 178, 68, CARPET),
  );
}

/**
 * This and the two snow colours also feed the winter entry of SEASONS, so a change here recolours
 * the front door at night.
 */
export const NIGHT = '#232c54';
export const SNOW = '#d5def4';
export const SNOW_SHADE = '#b2bfe2';

/** The board over the front door. */
export const doorPlate = (name: string): Drawing =>
  combine(148, 70, `<g transform="translate(${74 - MIDDLE} 0)">${plaque(0, name, 74)}</g>`);

/**
 * The check by satisfies leaves the season names as literal keys, from which mansionDoor derives
 * its parameter type. A new season has to give all ten colours, because mansionDoor reads every
 * one of them.
 */
const SEASONS = {
  winterNight: {
    sky: NIGHT,
    wall: '#56577f',
    joints: '#4a4b72',
    stone: '#8e8cb4',
    eaves: SNOW,
    glass: LAMPLIGHT,
    ground: SNOW,
    path: '#f6ecdc',
    mound: '#eaf0ff',
    moundShade: SNOW_SHADE,
  },
  summerDay: {
    sky: '#a8dcf4',
    wall: '#dca484',
    joints: '#c88e70',
    stone: '#f0dcb8',
    eaves: '#b8564a',
    glass: '#c9e8f4',
    ground: '#94cc78',
    path: '#f2e2c0',
    mound: '#5cab58',
    moundShade: '#7cb868',
  },
} satisfies Record<string, Record<string, Colour>>;

/** The front door, wide open. Its porch lies between y = 760 and 830. */
export function mansionDoor(season: keyof typeof SEASONS = 'winterNight', name = '林府'): Drawing {
  const { sky, wall, joints, stone, eaves, glass, ground, path, mound, moundShade } =
    SEASONS[season];
  // The cord runs from y - 110 to y + 66 in one line behind the body, so its lower end shows as a
  // tassel. The two caps cover the top and bottom of the ovals, which end at y - 35 and y + 35.
  const lantern = (x: number, y: number) =>
    halo(x, y, 74, 0.12) +
    stroke(`M${x} ${y - 110}V${y + 66}`, GOLD, 5) +
    oval(x, y, 40, 35, '#e5483a') +
    oval(x, y, 20, 35, '#ff7a4e') +
    box(x - 17, y - 40, 34, 10, 3, GOLD) +
    box(x - 17, y + 30, 34, 10, 3, GOLD);
  // The wall is laid over the full height first, then the sky covers its top 200 units and the
  // porch roof overlaps both. The three arches of the doorway share a centre at y = 480, as in 316
  // + 164 and 334 + 146, which keeps the outer frame an even 18 units thick; change top and half
  // together. The ground comes after the columns, so it hides their feet below 800. The shaded
  // part of each mound follows the same lower curve as the light part, so no gap opens between
  // them.
  return backdrop(
    box(0, 0, 1000, 800, 0, wall),
    repeat(11, (i) => box(0, 250 + i * 50, 1000, 3, 0, joints)),
    box(0, 0, 1000, 200, 0, sky),
    // The roof of the porch.
    shape('M120 226L500 96L880 226V250H120Z', stone),
    shape('M250 218L500 134L750 218Z', darker(stone, 0.2)),
    stroke('M116 220L500 88L884 220M0 200H150M850 200H1000', eaves, 22),
    both(archedWindow(70, 380, 640, 56, glass)),
    shape(arch(MIDDLE, 316, 770, 164), lighter(stone, 0.25)),
    shape(arch(MIDDLE, 334, 770, 146), '#ffd98c'),
    shape(arch(MIDDLE, 380, 770, 100), '#ffe9b4'),
    both(
      shape('M354 470L300 446V790L354 768Z', '#7a3a2c') + disc(312, 630, 8, GOLD),
      column(210, 250, 812, 66, lighter(stone, 0.25)),
      lantern(290, 350),
    ),
    plaque(244, name, 74),
    box(0, 800, 1000, 534, 0, ground),
    band([766, 290], [840, 340], lighter(stone, 0.45)),
    runner([766, 130], [840, 196], CARPET),
    stairs([840, 330], [936, 380], 3, lighter(stone, 0.45), CARPET),
    // The drive, which at night is the light that falls from the hall.
    band([937, 230], [1334, 420], path),
    both(
      shape('M0 800Q70 760 130 830Q190 900 170 950Q80 990 0 960Z', mound),
      shape('M0 960Q80 990 170 950Q140 1010 0 1010Z', moundShade),
    ),
  );
}
