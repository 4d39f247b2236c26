/*
 * Draws the three places where the dealer can stand, each with the same cart in another colour and
 * with other wares. The cart is the last layer of each view, so it stands in front of the scenery.
 * It has one fixed position in all of them, which lets the title, the purse and the dealer keep
 * theirs whichever view is shown.
 */
import { backdrop } from '../../../../art/backdrops';
import { type Colour, darker, lighter } from '../../../../art/colour';
import { type Drawing, pictures, place } from '../../../../art/drawing';
import { drift, rimeTree, SNOW, snowCap } from '../../../../art/farmyard';
import { pine } from '../../../../art/map';
import { courtyard, street } from '../../../../art/outdoors';
import { item } from '../../../../art/people/photo';
import { box, disc, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { edged } from '../../../../art/tones';
import { CREAM, GOLD } from '../../../../art/ui';

const WOOD = '#c08448';

/**
 * `x` is the hub, and its height is fixed at 578. The slanting spokes reach 27 across and 27 down,
 * which is about 38, the length of the straight ones.
 */
const wheel = (x: number) =>
  disc(x, 578, 50, darker(WOOD, 0.5)) +
  disc(x, 578, 39, darker(WOOD, 0.05)) +
  stroke(`M${x - 38} 578h76M${x} 540v76M${x - 27} 551l54 54m0 -54l-54 54`, darker(WOOD, 0.4), 6) +
  disc(x, 578, 11, GOLD);

/** A handcart under a striped awning, with an empty sign on its side. */
function cart(colour: Colour, wares: readonly [string, string, string]): string {
  // Stripes are 39 wide at the top and 48.5 at the bottom, so the awning flares. Eight of them run
  // from 246 to 558 above and from 208 to 596 below, both centred on 402. The arc's radius of
  // 24.25 is half the lower width, so each stripe ends in one full scallop.
  const stripe = (i: number) => {
    const [top, bottom] = [246 + i * 39, 208 + i * 48.5];
    const path = `M${top} 196h39L${bottom + 48.5} 266a24.25 22 0 0 1 -48.5 0Z`;
    return shape(path, i % 2 ? CREAM : colour);
  };
  // The shadow on the ground stays outside `edged`. The wares come before the boards, which are
  // thus painted over them, and the sign comes last. The sign's middle is (402, 497), which is 98
  // left of and 170 above the middle of a view of 1000 by 1334: the place that `cart.ts` gives the
  // title.
  return (
    oval(404, 626, 196, 14, '#3a1a1030') +
    edged(
      box(240, 250, 14, 210, 3, darker(WOOD, 0.25)) + box(550, 250, 14, 210, 3, darker(WOOD, 0.25)),
      repeat(8, stripe),
      box(238, 186, 328, 16, 8, darker(colour, 0.25)),
      item(wares[0], 300, 398, 96) + item(wares[1], 404, 392, 108) + item(wares[2], 504, 402, 88),
      stroke('M236 500L140 470', darker(WOOD, 0.2), 14),
      box(228, 440, 348, 124, 8, WOOD),
      box(218, 432, 368, 20, 7, lighter(WOOD, 0.25)),
      wheel(286) + wheel(518),
      box(262, 458, 280, 78, 12, darker(colour, 0.3)) + box(268, 464, 268, 66, 8, CREAM),
    )
  );
}

/** The order covers the lower half of the screen, so the view is raised by so many units. */
const raised = (view: Drawing, by: number, ground: Colour, ...things: string[]) =>
  backdrop(place(view, 0, -by), box(0, 700, 1000, 634, 0, ground), ...things);

/**
 * The widths add up to 1000, the full width of the view. The first three snow caps below are
 * placed for these houses, so they have to move along with them.
 */
const HOUSES = [
  { width: 260, floors: 2, wall: '#f3dcc0', colour: '#7fb5a0' },
  { width: 320, floors: 1, wall: '#e9e2d4', colour: '#9ab4d0' },
  { width: 420, floors: 2, wall: '#f0d0c4', colour: '#d9b070' },
];

/**
 * The screen's plain ground has this colour too, so it matches the snow while the view loads.
 */
const SNOW_SHADE = '#dbe6f4';

/** It lies on the shops' signs, and along their walls where it was swept. */
const streetSnow = [
  snowCap(6, 230, 238, 18) + snowCap(276, 230, 300, 18) + snowCap(586, 230, 420, 18),
  box(0, 430, 1000, 904, 0, SNOW_SHADE),
  drift(`M-20 424${repeat(8, () => 'q65-24 130 0')}V490q-260 26-520 6T-20 494Z`),
  oval(410, 636, 330, 60, SNOW),
];

/** The river, which has frozen only along its banks. */
const river = [
  box(0, 0, 1000, 140, 0, '#b4e0f6'),
  shape('M0 50Q250-20 500 40T1000 30V150H0Z', SNOW),
  repeat(12, (i) => pine(20 + i * 88, 126 - (i % 3) * 12, 1, true)),
  box(0, 130, 1000, 500, 0, '#4eaee2'),
  shape('M0 130H1000V152Q500 178 0 152Z', '#d4effb'),
  repeat(7, (i) => drift(`M${(i * 271) % 960} ${210 + i * 34}l18-12h44l18 12-24 11h-36Z`)),
  shape('M0 520Q260 440 520 500T1000 480V700H0Z', '#d4effb'),
  shape('M0 560Q260 480 520 540T1000 520V1334H0Z', SNOW_SHADE),
  shape('M0 572Q260 492 520 552T1000 532V600Q500 560 0 640Z', SNOW),
  rimeTree(226, 556, 3.2) + rimeTree(820, 546, 3.6),
];

/**
 * The street and the courtyard are moved up by 370, and a plain ground fills the view from y = 700
 * down. The river is drawn at its final height and needs no move. The views are loaded on demand,
 * which is why the screen puts a plain ground behind them.
 */
export default pictures(
  {
    town: raised(
      street({ houses: HOUSES }),
      370,
      SNOW_SHADE,
      ...streetSnow,
      cart('#e2574c', ['package', 'abacus', 'money-bag']),
    ),
    river: backdrop(...river, cart('#3f9ad0', ['amphora', 'basket', 'teapot'])),
    ancient: raised(
      courtyard(),
      370,
      '#cfc5b2',
      cart('#8a4aa8', ['scroll', 'balance-scale', 'amphora']),
    ),
  },
  { onDemand: true },
);
