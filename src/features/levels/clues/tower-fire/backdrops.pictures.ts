/** Two blocks of flats against a burning dusk, and the morning after. */
import { backdrop } from '../../../../../art/backdrops';
import { darker, lighter } from '../../../../../art/colour';
import { pictures } from '../../../../../art/drawing';
import { plaque } from '../../../../../art/notices';
import { moved, round, slab, solid } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

/**
 * The two wall colours keep the blocks recognisable in all three scenes. Bricks, parapets and the
 * left face of the chasm are derived from them, so a change here recolours those too; the right
 * face of the chasm has a colour of its own.
 */
const [LEFT_WALL, RIGHT_WALL, SOOT, TRIM] = ['#6c8ca4', '#b8645c', '#443850', '#f0dcc8'];

/** Rings of light round the fire, from the night inward. */
const firelight = (x: number, y: number) =>
  box(0, 0, 1000, 1334, 0, '#38284c') +
  ['#583058', '#88385c', '#c84c50', '#f07c48', '#ffac54']
    .map((colour, i) => disc(x, y, 760 - i * 130, colour))
    .join('');

/**
 * Remainders scatter the sparks without chance, so the picture comes out the same each time. For i
 * = 5, x is 170 + 685 % 660 = 195 and y is 120 + 445 = 565.
 */
const sparks = repeat(26, (i) =>
  stroke(`M${170 + ((i * 137) % 660)} ${120 + ((i * 89) % 480)}l-5-9`, '#ffd05a', 3 + (i % 3)),
);

/**
 * Sixteen houses 64 apart reach past the right edge at 1000, with gaps of 6 between them. Their
 * tops vary by up to 109: for i = 3 the roof is 159 % 110 = 49 below `y`.
 */
const skyline = (y: number, colour: string) =>
  repeat(16, (i) => box(i * 64, y + ((i * 53) % 110), 58, 700, 0, colour));

/**
 * The cloud trails up and to the left from its point, with discs that grow from about 56 to 96.
 * All the larger, paler discs are drawn before the dark ones, so they show only as a rim round the
 * whole cloud and not round each puff. The opposite shifts make that rim wider on the right.
 */
const smokeCloud = (x: number, y: number) =>
  [5, -6]
    .map((grow) =>
      repeat(9, (i) =>
        disc(
          x - i * 46 + grow / 2,
          y - i * 26 + (i % 2) * 40,
          56 + i * 5 + grow,
          grow > 0 ? '#6c5468' : SOOT,
        ),
      ),
    )
    .join('');

/** A row of flames that stand on a line. */
const flames = (x: number, y: number, count: number, size: number) =>
  ['#f0512c', '#ff9a2e', '#ffe27a']
    .map((colour, layer) =>
      repeat(count, (i) =>
        moved(
          `translate(${x + i * 50 * size} ${y}) scale(${size * (1 - layer * 0.26)} ${size * (1 + (i % 3) * 0.3) * (1 - layer * 0.3)})`,
          shape('M-34 0Q-50-40-24-70Q-22-52-12-50Q-20-90 10-120Q6-84 28-64Q50-36 34 0Z', colour),
        ),
      ),
    )
    .join('');

/**
 * The frame is stroked after the glass so that it covers the edge of the gleam. The sill is 8
 * wider than the pane on either side, so panes need some room between them.
 */
const pane = (x: number, y: number, glass: string) =>
  solid(slab(x, y, 84, 88), glass, 0, shape(`M${x} ${y}h30q0 50-30 70Z`, lighter(glass, 0.4))) +
  stroke(`${slab(x, y, 84, 88)}M${x + 42} ${y}v88`, TRIM, 5) +
  box(x - 8, y + 88, 100, 9, 2, darker(TRIM));

const cooler = (x: number, y: number) =>
  solid(slab(x, y, 62, 42), '#dcdce4', 3) + disc(x + 22, y + 21, 14, '#8c8ca0');

/**
 * The furthest brick to the right starts at 1130 % 380 = 370 and ends at 404, just inside a block
 * 410 wide. The lowest ends 432 below `y`, so the lower part of a tall wall stays plain.
 */
const bricks = (x: number, y: number, wall: string) =>
  repeat(22, (i) =>
    box(x + ((i * 113) % 380), y + ((i * 67) % 460), 34, 12, 2, darker(wall, 0.16)),
  );

/** Its windows are 130 apart across, and 150 downward. */
const block = (x: number, top: number, floors: number, wall: string, glass: string) =>
  solid(slab(x, top, 410, floors * 150 + 230), wall, 14, bricks(x, top, wall)) +
  solid(slab(x - 10, top - 16, 430, 26), TRIM, 3) +
  repeat(floors * 3, (i) =>
    pane(x + 32 + (i % 3) * 130, top + 40 + Math.floor(i / 3) * 150, i % 2 ? glass : '#48446c'),
  );

/**
 * The joints fan out towards the viewer: the sixth runs straight down at 500, while the first goes
 * from 0 to -350. The cross lines lie 48, 72, 96 and 120 apart, which makes the ground seem to
 * come nearer.
 */
const paving = (y: number, colour: string) =>
  box(0, y, 1000, 1334 - y, 0, colour) +
  stroke(
    repeat(11, (i) => `M${i * 100} ${y}L${i * 170 - 350} 1334`) +
      repeat(5, (i) => `M0 ${y + i * 36 + i * i * 12}H1000`),
    darker(colour, 0.14),
    3,
  );

/**
 * The point is the left end of the upper edge, not the middle: the sleeves reach from x - 18 to x
 * + 62. In the street `y` equals the height of the washing line, so the two must move together.
 */
const vest = (x: number, y: number, colour: string) =>
  solid(`M${x} ${y}h44l18 18l-12 12l-6-6v42h-44v-42l-6 6l-12-12Z`, colour, 4);

/**
 * The legs come first, so the tank covers their tops. Their feet at 760 are hidden by the left
 * roof, which begins at 750 and is drawn later.
 */
const waterTank =
  stroke('M130 760V640M270 760V640M130 750l140-100M270 750L130 650', '#4c4c68', 8) +
  solid(
    'M110 640V440L200 390L290 440V640Q200 664 110 640Z',
    '#8ca4bc',
    14,
    stroke('M110 470q90 24 180 0M110 600q90 24 180 0', '#5c708c', 6),
  );

/** Between the roofs the walls run down to the street, where the cars are specks. */
const chasm =
  shape('M400 890H610L600 1334H400Z', '#30243c') +
  shape('M476 900H530L560 1334H446Z', '#54445c') +
  repeat(7, (i) =>
    box(488 + (i % 2) * 20, 930 + i * 42, 10, 18, 3, i % 3 ? '#ffd88c' : '#f0512c'),
  ) +
  shape('M390 760L470 900L440 1334H380Z', darker(LEFT_WALL, 0.45)) +
  shape('M620 760L536 900L566 1334H620Z', '#e8784c') +
  repeat(
    6,
    (i) =>
      shape(`M418 ${900 + i * 70}l22 22v26l-22-16Z`, '#ffd88c') +
      shape(`M590 ${900 + i * 70}l-22 22v26l22-16Z`, '#8c3838'),
  );

/**
 * The parapet takes a lighter shade of the wall below it. It spans 890 to 922 and is drawn after
 * the wall, which starts at 900, so it covers the seam.
 */
const roof = (outline: string, parapet: string, wall: string) =>
  solid(outline, '#a8909c', 0) + solid(parapet, lighter(wall, 0.25), 0);

/** Hung out to air between the blocks: it catches whoever falls. */
const quilt =
  stroke('M330 1190L420 1214M670 1190L580 1214', TRIM, 5) +
  solid(
    'M380 1200Q500 1250 620 1200L612 1290Q500 1330 388 1290Z',
    '#e8485c',
    8,
    repeat(8, (i) => disc(404 + i * 28, 1252 + (i % 2) * 30, 13, i % 3 ? '#ffb8c8' : '#6cc47c')),
  );

/**
 * The height is fixed to suit the fire engine, whose body ends at 840, so about half of each wheel
 * shows below it.
 */
const wheel = (x: number) =>
  solid(round(x, 850, 56), '#443c48') + solid(round(x, 850, 26), '#d0d4dc');

/**
 * The ladder is drawn first, so the body hides its foot. Each rung starts 19 further right and 38
 * higher than the last, which follows the slope of the rails; a change to the rails needs new
 * steps here.
 */
const fireEngine =
  stroke(
    `M560 560L760 170M600 570L792 190${repeat(10, (i) => `M${574 + i * 19} ${534 - i * 38}l36 14`)}`,
    '#f4f1ea',
    10,
  ) +
  solid('M170 560H640V520H770L840 660V840H170Z', '#e8443c', 12, box(160, 740, 700, 22, 0, '#fff')) +
  solid('M670 548H754L806 660H670Z', '#bce8fc') +
  solid(slab(690, 494, 56, 26), '#4c9cf4', 3) +
  label('消防 119', 490, 630, 56, '#fff3c8') +
  solid(round(280, 650, 66), '#fff3da') +
  stroke([50, 34, 18].map((radius) => round(280, 650, radius)).join(''), '#c8a878', 4) +
  repeat(3, (i) =>
    solid(
      slab(370 + i * 88, 652, 78, 78),
      '#d0d4dc',
      0,
      stroke(
        repeat(4, (n) => `M0 ${668 + n * 15}H1000`),
        '#9ca0b4',
        3,
      ),
    ),
  ) +
  wheel(290) +
  wheel(720);

/**
 * Each scene is listed from the sky to the nearest things, and the order matters because later
 * shapes cover earlier ones. The ground hides the feet of the blocks: in the street the left one
 * is 2 * 150 + 230 = 530 high from 510, so it ends at 1040, below the paving's edge at 950. A
 * block moved up or given fewer floors must still reach that edge. On the rooftops the walls come
 * after the chasm and trim its sides.
 */
export default pictures({
  street: backdrop(
    firelight(640, 620) + skyline(690, '#a84850') + smokeCloud(660, 230),
    block(-10, 510, 2, LEFT_WALL, '#ffd88c') + flames(630, 300, 6, 1.1),
    block(596, 290, 3, RIGHT_WALL, '#ff9a4c') + sparks,
    cooler(330, 652) + stroke('M190 668H326', TRIM, 3) + vest(236, 668, '#f8a8c0'),
    paving(950, '#8c6c78') + faint(0.3, oval(620, 1040, 330, 80, '#ffac54')),
    solid(slab(616, 770, 176, 180), TRIM, 0) + box(628, 782, 152, 168, 0, '#30243c'),
    solid(slab(628, 728, 152, 42), '#2c9c5c', 0) + label('安全出口', 704, 760, 31, '#fff'),
    plaque('消防先进小区', 702, 580, 26, '#8c2430'),
    stroke('M214 600Q196 760 204 860T250 1010', '#fff', 6),
  ),
  rooftops: backdrop(
    firelight(760, 700) +
      skyline(640, '#88385c') +
      skyline(790, '#583058') +
      smokeCloud(800, 300) +
      sparks,
    // The jib of the fallen crane.
    stroke('M0 190L580 262M0 250L560 296L580 262', '#e8a834', 11),
    stroke(`M0 250${repeat(9, () => 'l34-54l28 59')}`, '#e8a834', 7),
    waterTank + flames(650, 770, 6, 1.6) + chasm,
    solid(slab(-20, 900, 430, 450), LEFT_WALL, 0, bricks(0, 920, LEFT_WALL)),
    solid(slab(596, 900, 430, 450), RIGHT_WALL, 0, bricks(600, 920, RIGHT_WALL)),
    roof('M-20 750H386L420 890H-20Z', slab(-20, 890, 440, 32), LEFT_WALL),
    roof('M620 750H1020V890H586Z', slab(586, 890, 440, 32), RIGHT_WALL),
    pane(80, 980, '#48446c') +
      pane(850, 980, '#ff9a4c') +
      pane(230, 1210, '#ffd88c') +
      pane(680, 1210, '#ff9a4c'),
    solid(slab(230, 950, 150, 180), '#ffd88c', 0) +
      stroke('M230 950h150v180h-150ZM305 950v180', TRIM, 6),
    solid(slab(200, 1126, 204, 22), TRIM, 3) +
      stroke(`M206 1070H398${repeat(6, (i) => `M${208 + i * 38} 1070v56`)}`, '#4c4c68', 5),
    quilt,
  ),
  morning: backdrop(
    box(0, 0, 1000, 1334, 0, '#8cd0f4') +
      disc(480, 520, 330, '#c4e8f4') +
      disc(480, 520, 220, '#fff0cc'),
    ['#f8a0a0', '#ffe08c', '#a8e0b0']
      .map((colour, i) => stroke(round(500, 560, 330 - i * 16), colour, 16))
      .join(''),
    skyline(470, '#c4c8dc'),
    block(-110, 280, 3, lighter(LEFT_WALL), '#bce8fc') +
      block(680, 190, 4, lighter(RIGHT_WALL), SOOT),
    faint(0.5, shape('M690 420q-10-120 40-170q10 50 40 20t50 40t60 110Z', SOOT)),
    paving(820, '#c0b4b4') + fireEngine,
    oval(500, 1270, 290, 40, '#a8d8ec') +
      stroke('M200 860Q120 1000 400 1000T900 1100', '#fff3da', 18),
    stroke('M300 290H680', '#5c4444', 4),
    plaque('先打119', 490, 286, 56, '#c82c30'),
  ),
});
