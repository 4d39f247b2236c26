/*
 * Paints the town's winter ground as one picture of 1000 × 1334, on which the buildings and the
 * trader are placed later. Small functions return pieces of the drawing, and combine() stacks them
 * from the sky at the back to the snowman in front. ROADS and RIVER are outlines that several
 * layers share, so that banks, snow and surface keep to the same course. Moving a road or the
 * square also means moving the footprints, bridge and buildings that are placed by their own
 * numbers.
 */
import { LAMPLIGHT } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import { drift, rimeTree, SNOW, snowCap, snowyBush, snowyRoof } from '../../../../art/farmyard';
import {
  at,
  inked,
  lantern,
  pane,
  pine,
  rod,
  scatter,
  shadow,
  slab,
  spot,
  wall,
} from '../../../../art/map';
import { inside } from '../../../../art/people/part';
import { box, disc, oval, repeat, shape, stroke } from '../../../../art/shapes';

/**
 * The bluish shadow on snow, used for the dips in the land, the drifts and the field.
 */
const SHADE = '#cbdcf2';
/** Where many have walked, ashes are strewn. */
const TRODDEN = '#f0dfc6';
const FOOTPRINT = '#dcc4a6';

/**
 * Open lines, to be stroked and not filled. roads() strokes them from wide to narrow, 56 down to
 * 38, so each layer leaves an edge of the one before. The ends at x -20 and 1020 and at y 1350 lie
 * off the canvas, which hides them.
 */
const ROADS =
  'M-20 722Q240 698 500 708T1020 724M-20 946Q260 934 500 944T1020 952' +
  'M502 420V700M596 710q-8 110 0 232M744 950q10 120-6 400';
/**
 * A closed outline, since it is filled, stroked and used to clip. Half of a stroke falls on either
 * side: the 20 wide one shows 10 units outside the water, and the 32 wide one, clipped by
 * inside(), shows 16 units of ice within. The lower bank bulges to about y 646 on the left, where
 * the fishery stands.
 */
const RIVER =
  'M-40 420L0 428Q150 446 320 452T620 450T1000 470L1040 478V534L1000 528Q800 492 640 500T450 512' +
  'Q410 530 408 580Q400 642 290 646Q170 650 130 590Q100 530 0 520L-40 516Z';

/**
 * The flat underside lies at y, and the puffs rise from it. The last two digits of the colour are
 * its opacity, d8 or about 85 percent, so the sky shines through.
 */
const cloud = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    shape(
      'M-44 0a14 14 0 0 1 6-26a22 22 0 0 1 40-10a18 18 0 0 1 30 12a12 12 0 0 1 6 24Z',
      '#ffffffd8',
    ),
  );

/**
 * Each band of colour starts lower and covers the rest of the one before. The clouds come before
 * the mountains and so drift behind them, and the white caps must follow the ridge whose peaks
 * they match. The sky ends at y 330, below the upper edge of land(), which hides the seam.
 */
const sky = () =>
  box(0, 0, 1000, 330, 0, '#86c8f0') +
  shape('M0 130Q500 90 1000 130V330H0Z', '#a4d8f6') +
  shape('M0 200Q500 160 1000 200V330H0Z', '#cbe8f8') +
  shape('M0 246Q500 206 1000 246V330H0Z', '#ffe9d2') +
  cloud(420, 160, 1) +
  cloud(120, 190, 0.8) +
  cloud(890, 170, 0.9) +
  shape(
    'M0 330V250l70-50l80 50l60-36l150 60l70-66l50 30l70-46l90 80l130-50l70 40l70-56l90 64V330Z',
    '#a8bfe4',
  ) +
  shape(
    'M70 200l34 22l-20-2l-12 10l-10-10l-20 0ZM430 208l30 18l-18 0l-10 10l-8-10l-14 0ZM550 192l36 32l-22-6l-12 12l-12-14l-24 0ZM910 206l34 24l-22-2l-12 10l-8-10l-20 0Z',
    '#fff',
  );

/**
 * The slopes reach down to y 520 and the plain starts at 490, so they overlap without a gap. The
 * plain's height of 844 takes it exactly to the bottom at 1334.
 */
const land = () =>
  shape('M0 300Q250 270 500 300T1000 290V520H0Z', '#eef5fc') +
  shape('M0 380q120-26 240 6t260 10t240 20t260-26V520H0Z', SHADE) +
  box(0, 490, 1000, 844, 0, '#e4eefa') +
  repeat(10, (i) => {
    // A different second argument for each use keeps place and width independent. Values of 0.5
    // would give x 500, y 930 and a half-width of 105.
    const [x, y, rx] = [scatter(i, 1) * 1000, 580 + scatter(i, 2) * 700, 80 + scatter(i, 3) * 50];
    // The shade is painted first and shifted by 8 and 7, so it shows at the lower right of the
    // drift.
    return oval(x + 8, y + 7, rx, 24, SHADE) + oval(x, y, rx, 24, SNOW);
  });

/** The snow that was shovelled aside lies along them. */
const roads = () =>
  at(0, 5, 1, stroke(ROADS, '#b9cbe6', 56) + oval(502, 626, 97, 70, '#b9cbe6')) +
  stroke(ROADS, '#fff', 54) +
  oval(502, 626, 96, 69, '#fff') +
  stroke(ROADS, '#d8bfa2', 42) +
  oval(502, 626, 88, 61, '#d8bfa2') +
  at(0, 2, 1, stroke(ROADS, TRODDEN, 38) + oval(502, 626, 86, 59, TRODDEN)) +
  repeat(14, (i) =>
    oval(502 + 70 * Math.cos(i * 0.449), 626 + 46 * Math.sin(i * 0.449), 7, 4, FOOTPRINT),
  ) +
  repeat(28, (i) =>
    oval(
      i * 37 + scatter(i, 6) * 12,
      (i % 2 ? 712 : 944) + (i % 4 > 1 ? 5 : -3),
      5,
      2.5,
      FOOTPRINT,
    ),
  );

/** It steams, and freezes only along its banks. */
const river = () =>
  stroke(RIVER, '#b9cbe6', 20) +
  stroke(RIVER, SNOW, 15) +
  shape(RIVER, '#4eaee2') +
  inside(RIVER, stroke(RIVER, '#d4effb', 32)) +
  stroke('M-20 474Q200 492 330 486T620 478T1020 504', '#3c9cd6', 12) +
  repeat(7, (i) =>
    at(
      [60, 250, 400, 640, 860, 396, 160][i] as number,
      [452, 468, 470, 464, 484, 560, 560][i] as number,
      1,
      drift('M-18 0l10-7h20l9 7l-12 6h-19Z'),
    ),
  );

/**
 * Must be painted after the river, which covers the road at x 502. The two lamp posts mirror each
 * other: i = 0 stands at 446 with an arm of +16, i = 1 at 558 with an arm of -16, and the arms end
 * at 462 and 542, where the lanterns hang.
 */
const bridge = () =>
  shadow(510, 490, 40, 30) +
  inked('M476 436h52q8 44 2 88h-56q-6-44 2-88Z', '#dca868') +
  stroke(
    repeat(8, (i) => `M474 ${446 + i * 10}h56`),
    '#b8844c',
    1.6,
  ) +
  rod('M475 428q-9 44-3 88M529 428q9 44 3 88', '#e0483a', 4) +
  rod('M475 426v12M470 468v14M472 512v14M529 426v12M534 468v14M532 512v14', '#e0483a', 5) +
  repeat(6, (i) =>
    drift(`M${[471, 466, 468, 525, 530, 528][i]} ${[425, 467, 511][i % 3]}a4 4 0 0 1 8 0Z`),
  ) +
  repeat(
    2,
    (i) =>
      rod(`M${446 + i * 112} 566V522h${16 - i * 32}`, '#8a5a3c', 2.4) +
      lantern(462 + i * 80, 538, 1.1),
  );

/**
 * The point given is the middle of the wall's foot. The chimney precedes the roof, so that the
 * roof can cover its lower end.
 */
const cottage = (x: number, y: number, colour: string) =>
  at(
    x,
    y,
    1,
    shadow(0, 0, 52, 7),
    slab(20, -84, 12, 24, '#b8705c') + snowCap(17, -90, 18, 9),
    wall(-40, -44, 80, 44, '#fff0d4'),
    snowyRoof(-48, -42, 96, 26, colour),
    slab(-26, -28, 16, 28, '#9a6238'),
    pane(4, -29, 22, 17, LAMPLIGHT) + lantern(-2, -26, 0.7),
  );

/** Under the snow stand the stubbles of the maize, and its straw in a stack. */
const field = (x: number, y: number) =>
  box(x, y, 130, 74, 10, SHADE) +
  repeat(18, (i) =>
    stroke(
      `M${x + 15 + (i % 6) * 20} ${y + 22 + Math.floor(i / 6) * 21}v-9m5 9l2-7`,
      '#c8a468',
      2.6,
    ),
  ) +
  inked(`M${x + 40} ${y + 50}l14-46h22l14 46q-25 8-50 0Z`, '#e4bc6c') +
  snowCap(x + 49, y - 2, 32, 15);

/**
 * The point given is the foot of the first post. Posts stand 14 apart, so 5 posts from x 206 end
 * at 262 and need a rail of 4 × 14 = 56.
 */
const fence = (x: number, y: number, posts: number) =>
  rod(
    `M${x} ${y - 9}h${(posts - 1) * 14}${repeat(posts, (i) => `M${x + i * 14} ${y}v-16`)}`,
    '#b98458',
    2.6,
  ) + repeat(posts, (i) => drift(`M${x + i * 14 - 4} ${y - 15}a4 4 0 0 1 8 0Z`));

/**
 * The two balls overlap between y -31 and -27, and the scarf, painted later, lies over that seam.
 */
const snowman = (x: number, y: number) =>
  at(
    x,
    y,
    1,
    shadow(2, 0, 22, 5),
    rod('M-14-26l-14-9M14-26l14-10', '#8a5a3c', 1.6),
    spot(0, -15, 16, SNOW) + spot(0, -39, 12, SNOW),
    disc(-4, -42, 1.8, '#333') + disc(4, -42, 1.8, '#333') + shape('M0-40l10 3l-10 2Z', '#ff8a2c'),
    rod('M-9-29q9 5 18 0M6-28l3 11', '#e8403a', 3.6),
    inked('M-10-49l3-12H7l3 12Z', '#4a90d8'),
  );

/**
 * Scale comes last, and the lists below are unpacked in this order.
 */
type Plant = [x: number, y: number, scale: number];
/**
 * Trees are painted in list order, so a later one covers an earlier one where they meet. A tree
 * that stands nearer, with a larger y, belongs after those it should hide.
 */
const PINES: Plant[] = [
  [40, 340, 1],
  [100, 390, 1.2],
  [160, 330, 0.9],
  [420, 318, 0.7],
  [592, 322, 0.8],
  [606, 372, 0.7],
  [830, 340, 1],
  [880, 410, 1.2],
  [950, 360, 1],
];
/**
 * Drawn by the same pine() as the list above, but these stand in the foreground from y 620 down,
 * mostly at a larger scale.
 */
const FIRS: Plant[] = [
  [60, 640, 1.3],
  [846, 620, 1.2],
  [396, 800, 0.85],
  [160, 880, 1.2],
  [846, 860, 1.3],
  [140, 1060, 1.3],
  [850, 1080, 1.3],
  [80, 1220, 1.4],
  [900, 1260, 1.4],
];
/**
 * Painted after the cottages, fields and fences, so they can stand in front of these.
 */
const RIMED: Plant[] = [
  [592, 566, 0.9],
  [792, 1030, 0.95],
  [700, 1024, 0.8],
  [190, 1010, 0.9],
];
const BUSHES: Plant[] = [
  [398, 890, 0.9],
  [204, 676, 0.9],
  [358, 1150, 0.9],
  [526, 1152, 0.9],
  [360, 992, 0.8],
];

/**
 * The order is the depth. The river has to cover the road before the bridge carries it across, and
 * whatever stands on the ground comes after the land and the roads. Buildings are not part of this
 * picture, so they lie above everything here, whatever their y.
 */
const ground = combine(
  1000,
  1334,
  sky(),
  land(),
  roads(),
  river(),
  bridge(),
  ...[...PINES, ...FIRS].map(([x, y, scale]) => pine(x, y, scale, true)),
  cottage(80, 850, '#5a7cb0') + cottage(930, 660, '#e0644a') + cottage(936, 890, '#d8b45c'),
  field(6, 980) + field(880, 990),
  fence(206, 990, 5) + fence(650, 992, 4) + fence(404, 752, 3),
  ...RIMED.map(([x, y, scale]) => rimeTree(x, y, scale)),
  ...BUSHES.map(([x, y, scale]) => snowyBush(x, y, scale)),
  snowman(424, 596),
);

export default pictures({ ground });
