/*
 * Draws regional dishes and publishes the same drawings in two settings: on a cookery-book page
 * and alone. The small helpers near the top make toppings, noodles, buns and tarts, and `DISHES`
 * combines them with shared vessels into lists of layers, ordered from back to front. `drawnAs`
 * then passes those lists through a chosen drawing function, once for each export. An edit to a
 * dish therefore reaches both tables, while an edit to `recipe` touches only the page version. All
 * of this runs at load, so the constants must stand above the code that uses them.
 */
import { type Colour, lighter } from '../colour';
import { box, disc, label, oval, repeat, shape, stroke } from '../shapes';
import { berries, fan, LEAF, leaf, put, stem } from './flora';
import {
  at,
  BLACK,
  BLUE,
  BROWN,
  dots,
  each,
  emoji,
  eye,
  GOLD,
  GREEN,
  gleam,
  type Icons,
  INK,
  icon,
  ORANGE,
  PAPER,
  type Part,
  parts,
  RED,
  ring,
  STEEL,
  tuft,
  turned,
  WHITE,
  WOOD,
  YELLOW,
} from './kit';
import { bowl, COBALT, chopsticks, fret, mouth, plate, thrown } from './vessels';

/**
 * Used for the broad ribbon in 陕西裤带面 and the lifted strands of 兰州拉面; other noodle dishes pass
 * their own shades.
 */
const NOODLE = '#fbe6a8';
/**
 * Colours sauce, broth and one plate. The scattered pieces made by `chillies` have a brighter red
 * of their own, which keeps them visible on this one, as in 陕西裤带面.
 */
const CHILLI = '#d8381c';
/**
 * Serves more than baked dough: it is also the third argument of the bowl in 武汉热干面 and the
 * speckles in 山东煎饼, so check those when changing it.
 */
const CRUST = '#d88c34';
/**
 * Shared by the slices in 兰州拉面 and the filling of 河北驴肉火烧.
 */
const MEAT = '#984830';

/** A recipe: its dish on a page from a cookery book. */
const recipe = (...dish: Part[]) =>
  icon(
    turned(-7, [
      box(12, 2, 76, 94, 4, '#fff3d4'),
      box(12, 2, 76, 12, 4, RED),
      dots('26 8 42 8 58 8 74 8', 2.2, WHITE),
    ]),
    at(50, 54, 0.98, ...dish),
  );

/**
 * `places` is a flat list of x and y pairs, so it needs an even count of numbers. Callers may also
 * compute it: in 长沙臭豆腐 the piece at (32, 26) passes `46 36 55 38`, which puts two rings on its
 * sauce.
 */
const scallions = (places: string) => each(places, (x, y) => ring(x, y, 2.2, '#40a838', 2));
/**
 * The box is centred on the origin, so `put` turns a piece about its own middle. Angles grow by 70
 * degrees with the position in the list: three places give 0, 70 and 140. The count restarts with
 * each call, so reordering a list changes how its pieces lie.
 */
const chillies = (places: string) =>
  each(places, (x, y, i) => put(x, y, i * 70, box(-4, -2, 8, 4, 2, '#f02818')));
/**
 * A stripe for the outside of a bowl, given as the second argument of `bowl`. The curve is pulled
 * towards 94 but only reaches y 80 at its middle, (66 + 2 × 94 + 66) / 4, so use that depth when
 * fitting something below it.
 */
const band = (colour: Colour) => stroke('M6 66Q50 94 94 66', colour, 4);

/** A mound of noodles. */
const noodles = (colour: Colour, width = 4) =>
  repeat(5, (i) =>
    stem(
      `M${14 + i * 6} 58C${14 + i * 7} ${16 + i * 8} ${86 - i * 5} ${16 + i * 8} ${86 - i * 7} 60`,
      colour,
      width + 1.5,
    ),
  );

/** Noodles that hang from a pair of chopsticks. */
const lifted = (colour: Colour, count: number, width: number) =>
  chopsticks +
  repeat(count, (i) => stem(`M${44 + i * (width + 1)} 9q-5 14 0 24t-2 22`, colour, width));

/**
 * The oval is flattened to 0.66 of its width to look as if it lies on the dish, and a paler line
 * as long as `r` is centred on it. With `r` 11 at (22, 50), the oval is 7.26 high from its centre
 * and the line runs from 16.5 to 27.5.
 */
const slices = (places: string, r: number, colour: Colour) =>
  each(places, (x, y) =>
    parts([
      oval(x, y, r, r * 0.66, colour),
      stroke(`M${x - r / 2} ${y}h${r}`, lighter(colour, 0.4), 1.4),
    ]),
  );

/**
 * Drawn at full size around (50, 50), then shrunk and moved, so `x` and `y` give the centre rather
 * than a corner. The pleats share one starting point just under the tip; move them along with the
 * outline. In 天津狗不理 the rear bun is drawn first, so that the front two overlap it.
 */
const bun = (x: number, y: number, scale: number) =>
  at(x, y, scale, [
    shape('M50 12C64 28 96 36 94 66Q90 88 50 88T6 66C4 36 36 28 50 12Z', WHITE),
    stroke('M50 20Q30 36 24 54M50 20L42 56M50 20L60 56M50 20Q70 36 78 52', '#d4b890', 3.5),
  ]);

/**
 * The order builds the tart upwards: metal case, ruffled crust over its rim, then the filling with
 * its scorched spots. The filling must stay narrower than the crust, 36 against 50, or the pastry
 * edge disappears. The scale is fixed at 0.66, so two tarts on one canvas overlap and the later
 * call is in front.
 */
const tart = (x: number, y: number) =>
  at(
    x,
    y,
    0.66,
    [
      shape('M6 46L20 80Q50 92 80 80L94 46Z', STEEL),
      stroke('M26 62l4 18M50 66v18M74 62l-4 18', '#8894a0', 2),
    ],
    [tuft(50, 44, 50, 29, '#e8ac54', 16)],
    [
      oval(50, 43, 36, 19, YELLOW),
      oval(40, 40, 9, 5, '#8c4418'),
      oval(62, 47, 7, 4, '#a85c1c'),
      oval(60, 34, 5, 2.5, '#8c4418'),
    ],
  );

/**
 * Values are bare layer lists, not finished pictures, so that they can be framed in more than one
 * way; keep any background page out of them. Some details hang on list position: 贵州凉拌折耳根 turns its
 * nine roots by 10, 53 and so on up to 354 degrees, and 云南过桥米线 picks a topping colour by index,
 * with `RED` reached only if a fourth saucer is added. `noodles` draws strands 1.5 wider than the
 * width it is given, whereas `lifted` uses the width as it is and spaces strands one unit more, so
 * width 3 starts them at 44, 48, 52, 56 and 60.
 */
const DISHES: Record<string, Part[]> = {
  长沙臭豆腐: [
    plate(WHITE, WOOD),
    each('32 26 12 48 50 50', (x, y) =>
      parts([
        box(x, y, 36, 31, 6, '#38343c'),
        oval(x + 18, y + 11, 10, 6, CHILLI),
        scallions(`${x + 14} ${y + 10} ${x + 23} ${y + 12}`),
      ]),
    ),
    stroke('M22 36q-6 -6 0 -12t0 -12M78 38q-6 -6 0 -12t0 -12', '#90b038', 3.5),
  ],
  武汉热干面: [
    bowl(
      YELLOW,
      label('热干', 50, 86, 16, RED),
      CRUST,
      noodles('#e0a850'),
      [tuft(50, 32, 19, 10, '#84502c', 7)],
      scallions('44 30 56 28 30 46'),
      chillies('66 44 52 36'),
    ),
  ],
  内蒙古奶酪: [
    [box(2, 68, 96, 20, 8, BLUE), fret(10, 75, 7, WHITE)],
    emoji('cheese-wedge', 42, 42, 72),
    [box(62, 52, 24, 20, 3, WHITE)],
    [box(68, 34, 22, 19, 3, WHITE)],
  ],
  山西刀削面: [
    at(44, 57, 0.86, bowl(BLACK, band(RED), '#b8642c', fan(50, 62, 36, 5, 140, '#fff4d8', 0.25))),
    leaf(18, 34, 22, 20, '#fff4d8'),
    leaf(34, 34, 22, 50, '#fff4d8'),
    turned(
      -20,
      [box(86, 12, 20, 8, 3, BROWN)],
      [box(52, 12, 36, 24, 2, STEEL), gleam('M56 32h28')],
    ),
  ],
  青海老酸奶: [
    [stroke('M60 40L84 6', WOOD, 6)],
    [
      thrown('34 34 36 70 24 92', WHITE),
      box(16, 54, 68, 24, 3, BLUE),
      label('酸奶', 50, 73, 20, WHITE),
    ],
    mouth(34, 35, WHITE, '#fcecac'),
  ],
  福建佛跳墙: [
    [thrown('24 34 48 48 42 82 24 94', '#844424'), label('佛', 50, 82, 30, GOLD)],
    mouth(36, 30, '#a45c30', GOLD),
    slices('38 33', 11, '#f0d098'),
    emoji('shrimp', 60, 28, 28),
    put(20, 18, -35, parts([oval(0, 0, 20, 7, '#844424'), disc(0, -8, 4, '#844424')])),
  ],
  宁夏羊杂碎: [
    emoji('ewe', 56, 24, 54),
    bowl(
      '#58a878',
      band(WHITE),
      '#e88c48',
      slices('26 50 60 58 74 48', 11, '#b08878'),
      slices('46 46 38 60', 10, '#f4e4cc'),
      scallions('58 44 20 44 52 54'),
    ),
  ],
  广东肠粉: [
    [box(0, 34, 100, 54, 14, '#94d0c8'), box(6, 40, 88, 42, 12, '#8c4820')],
    repeat(3, (i) =>
      parts([
        put(
          26 + i * 24,
          54,
          14,
          box(-11, -28, 22, 54, 10, WHITE),
          oval(0, -8, 5, 8, '#fcb8a0'),
          stroke('M-10 8q10 6 20 -2', '#a85c28', 3),
        ),
      ]),
    ),
    scallions('30 38 52 68 76 40'),
  ],
  西藏风干牛肉: [
    emoji('water-buffalo', 54, 26, 56),
    [box(0, 68, 100, 22, 8, WOOD)],
    each('50 74 46 62 54 52', (x, y, i) =>
      parts([
        put(
          x,
          y,
          8 - i * 9,
          shape('M-40 -5L-10 -8L38 -6L42 0L36 7L-4 6L-42 8L-37 1Z', '#842c24'),
          stroke('M-30 -1H0M-10 3H30M12 -2H32', '#d8906c', 1.5),
        ),
      ]),
    ),
  ],
  南昌拌粉: [
    plate(
      WHITE,
      RED,
      noodles('#fff0d8', 3),
      at(50, 62, 0.9, noodles('#f4d4a4', 3)),
      berries('34 42 62 60 44 64 70 46', 4, '#b85430'),
      chillies('50 34 56 46 28 58'),
      scallions('44 48 60 34 74 62'),
    ),
  ],
  天津狗不理: [
    [oval(50, 56, 48, 18, '#a87434')],
    bun(50, 30, 0.48),
    bun(29, 48, 0.48),
    bun(71, 48, 0.48),
    [
      shape('M2 56Q50 80 98 56V78Q50 104 2 78Z', '#e4b868'),
      stroke('M3 67Q50 92 97 67', '#a87434', 2.5),
    ],
  ],
  老北京豆汁: [
    at(44, 42, 0.88, bowl(WHITE, band(COBALT), '#a8b494')),
    [ring(76, 74, 15, CRUST, 8)],
    [ring(52, 82, 11, '#e8a444', 7)],
  ],
  陕西裤带面: [
    bowl(
      WHITE,
      fret(20, 73, 5, COBALT),
      CHILLI,
      [shape('M12 48Q30 30 48 46T88 44L86 58Q66 74 48 60T16 60Z', NOODLE)],
      chopsticks,
      [
        shape('M42 6H64Q58 22 64 34T60 58H38Q46 44 40 32T42 6Z', '#fff2c8'),
        stroke('M47 10q-4 12 -1 22', '#e0c078', 1.5),
      ],
      chillies('52 44 26 48 72 56'),
      scallions('34 52 78 50'),
    ),
  ],
  台湾手抓饼: [
    [tuft(50, 32, 36, 22, GREEN, 12)],
    [
      disc(50, 46, 34, '#f0bc60'),
      stroke('M50 42a5 5 0 1 1 7 5a14 14 0 1 1 6 -20M26 44a26 26 0 0 1 30 -26', '#b87024', 2.5),
    ],
    stem('M66 44L80 14', '#e06050', 10),
    [shape('M14 48L50 58L86 48L78 94H22Z', '#c89458'), label('饼', 50, 86, 24, RED)],
  ],
  柳州螺狮粉: [
    bowl(
      RED,
      band(GOLD),
      '#e85c1c',
      at(50, 52, 0.85, noodles(WHITE, 3)),
      [put(72, 34, 24, box(-13, -18, 26, 34, 3, GOLD), dots('-4 -8 5 0 -3 6', 2, CRUST))],
      [
        shape('M12 42L18 10L44 30Z', '#5c6430'),
        disc(29, 40, 16, '#747c3c'),
        stroke('M29 40a3 3 0 1 1 4 3a9 9 0 1 1 2 -14M17 22l12 -2', '#303818', 2),
      ],
      leaf(44, 62, 24, 70, LEAF),
    ),
  ],
  香港鸡蛋仔: [
    [tuft(50, 42, 42, 38, CRUST, 6)],
    berries('34 18 52 14 69 20 22 34 41 33 60 33 78 37 31 50 50 50 69 52', 9, '#fcd068'),
    [
      shape('M14 54L50 64L86 54L56 96H44Z', '#f07888'),
      stroke('M32 62L47 92M68 62L53 92', WHITE, 4),
    ],
  ],
  澳门葡式蛋挞: [tart(64, 34), tart(36, 66)],
  兰州拉面: [
    bowl(
      COBALT,
      band(WHITE),
      '#e8c884',
      slices('22 50 32 58', 11, MEAT),
      slices('76 52', 10, WHITE),
      lifted(NOODLE, 5, 3),
      scallions('66 60 30 42 74 42'),
    ),
  ],
  河南三不沾: [
    plate(
      '#d8f0e4',
      '#58a888',
      [
        shape('M14 62C12 22 88 22 86 62Q84 80 50 80T14 62Z', '#ffcc1c'),
        gleam('M28 52q8 -13 24 -13', 5),
      ],
      berries('60 36', 5, RED),
    ),
  ],
  安徽臭鳜鱼: [
    plate(
      '#a85424',
      WHITE,
      [shape('M74 56L98 36L94 74Z', '#94602c')],
      [shape('M28 40L36 22L44 32L52 22L58 34L68 28L70 48Z', '#94602c')],
      [
        shape('M2 58Q36 16 80 56Q40 92 2 58Z', '#c48c44'),
        stroke(
          'M40 46q5 10 0 22M52 46q5 10 0 20M64 50q3 6 0 12M14 51l7 7m0 -7l-7 7',
          '#5c2c14',
          2.5,
        ),
      ],
      chillies('34 52 58 54 46 62'),
      scallions('48 46 30 66'),
    ),
  ],
  黑龙江红肠: [
    [stroke('M16 66C6 10 84 2 84 46', '#b02c24', 20), gleam('M16 44Q24 20 50 19')],
    each('42 74 60 76 78 72', (x, y) =>
      parts([
        disc(x, y, 14, '#b02c24'),
        disc(x, y, 11, '#f09890'),
        dots(`${x - 4} ${y - 3} ${x + 4} ${y} ${x - 1} ${y + 5}`, 1.8, WHITE),
      ]),
    ),
  ],
  吉林粘豆包: [
    leaf(0, 80, 106, 76, LEAF, 0.55),
    berries('50 30 30 46 70 44 26 68', 17, '#f8cc48'),
    [disc(62, 68, 19, '#f8cc48'), tuft(62, 68, 12, 12, '#742830', 8)],
  ],
  浙江金华火腿: [
    turned(
      40,
      [shape('M42 -8L50 -2L58 -8L57 14H43Z', '#54301c')],
      [thrown('7 8 8 34 32 58 30 90 16 96', '#b85430')],
      [oval(50, 86, 26, 13, '#fce8d0'), oval(50, 86, 21, 9, '#d8404c'), disc(50, 86, 4, WHITE)],
      stroke('M42 20H58', GOLD, 4),
      label('金华', 50, 66, 17, YELLOW),
    ),
  ],
  辽宁铁板鱿鱼: [
    [box(2, 22, 96, 66, 8, BLACK), stroke('M10 36H90M10 55H90M10 74H90', '#686674', 3)],
    turned(
      40,
      stem('M50 60V108', PAPER),
      stem('M40 60q-10 12 -4 28M47 60q-4 14 0 30M54 60q4 14 0 30M60 60q10 12 4 28', '#e88048', 5),
      [
        shape('M50 -2L76 24L64 26L66 62H34L36 26L24 24Z', '#e88048'),
        stroke('M40 30h20M40 41h20M40 52h20', '#8c3014', 3),
      ],
    ),
  ],
  河北驴肉火烧: [
    at(
      50,
      20,
      0.5,
      fan(50, 40, 56, 2, 56, '#8c8490'),
      [oval(50, 52, 28, 32, '#8c8490')],
      [oval(50, 70, 24, 15, WHITE), dots('41 67 59 67', 3, INK)],
      eye(38, 44, 6),
      eye(62, 44, 6),
    ),
    [box(6, 62, 88, 24, 11, CRUST)],
    [tuft(50, 62, 45, 12, MEAT, 14), dots('24 66 48 68 72 66', 3, GREEN)],
    [box(6, 38, 88, 21, 10, '#ecb458'), stroke('M26 45l8 8M46 45l8 8M66 45l8 8', '#b06c24', 3)],
  ],
  贵州凉拌折耳根: [
    plate(
      '#a83820',
      BLACK,
      each('30 66 66 68 48 70 28 54 70 54 48 56 38 44 60 44 50 36', (x, y, i) =>
        parts([
          put(
            x,
            y,
            i * 43 + 10,
            stroke('M-16 2Q-6 -8 2 -1T17 -3', '#f8e4b8', 4.5),
            stroke('M-8 -5v4M2 -3v4M11 -1v4', WOOD, 1.4),
          ),
        ]),
      ),
      chillies('26 58 56 48 72 62 46 66'),
      scallions('38 52 62 60'),
      leaf(54, 36, 24, 50, LEAF, 0.7),
    ),
  ],
  云南过桥米线: [
    at(50, 57, 0.86, bowl('#70442c', band(PAPER), '#f8dc84', at(50, 56, 0.8, noodles(WHITE, 3)))),
    each('16 26 50 14 84 26', (x, y, i) =>
      parts(
        [oval(x, y, 16, 11, WHITE)],
        [oval(x, y - 1, 9, 6, ['#f08080', GOLD, GREEN][i] ?? RED)],
      ),
    ),
  ],
  新疆大盘鸡: [
    plate(
      '#c84c1c',
      BLUE,
      each('14 54 64 62 40 66 68 42', (x, y) => parts([box(x, y, 19, 16, 5, '#f8cc58')])),
      emoji('poultry-leg', 44, 40, 58),
      leaf(22, 76, 20, 60),
      leaf(72, 62, 20, 50),
      chillies('62 76 20 48'),
    ),
  ],
  重庆酸辣粉: [
    [
      thrown('36 40 33 70 28 94', WHITE),
      box(17, 58, 66, 24, 2, RED),
      label('酸辣', 50, 77, 20, WHITE),
    ],
    mouth(40, 38, WHITE, '#b82414'),
    at(50, 40, 0.8, lifted('#c49c74', 4, 4)),
    emoji('hot-pepper', 20, 26, 38),
  ],
  上海生煎包: [
    stem('M76 44L98 16', BROWN, 9),
    [oval(48, 60, 48, 32, BLACK)],
    each('48 40 26 60 68 60 46 74', (x, y) =>
      parts(
        [oval(x, y + 5, 17, 11, '#c87424')],
        [
          oval(x, y - 1, 16, 13, WHITE),
          dots(`${x - 6} ${y - 4} ${x} ${y - 8} ${x + 7} ${y - 2} ${x - 1} ${y}`, 1.2, INK),
          scallions(`${x + 3} ${y - 5}`),
        ],
      ),
    ),
  ],
  江苏盐水鸭: [
    plate(
      '#88c070',
      WHITE,
      stem('M32 56C14 46 34 20 20 20', '#f4dcac', 11),
      [shape('M14 16L-2 24L16 27Z', ORANGE)],
      [disc(20, 20, 9, '#f4dcac'), stroke('M16 19h5', INK, 1.8)],
      [
        shape('M22 58Q34 32 74 42L92 34Q92 78 52 78Q24 78 22 58Z', '#f4dcac'),
        stroke('M44 42q-6 16 0 33M56 42q-6 16 0 34M68 43q-5 16 0 30', '#d8907c', 2.5),
      ],
    ),
  ],
  海南椰子鸡: [
    fan(22, 46, 40, 4, 90, LEAF, 0.2),
    [thrown('42 46 44 84 16 94', '#74482c'), stroke('M24 68l4 10M48 72v12M72 68l-4 10', WOOD, 2)],
    [oval(50, 46, 42, 16, WHITE), oval(50, 47, 34, 11, '#f8e098')],
    emoji('chicken', 58, 28, 52),
  ],
  四川麻辣兔头: [
    plate(
      CHILLI,
      WHITE,
      fan(50, 48, 48, 2, 44, '#b8542c', 0.4),
      [
        oval(50, 58, 27, 22, '#b8542c'),
        stroke('M35 52l8 7m0 -7l-8 7M57 52l8 7m0 -7l-8 7', INK, 2.2),
      ],
      [box(44, 68, 12, 12, 2, WHITE), stroke('M50 68v11', INK, 1)],
      emoji('hot-pepper', 84, 66, 30),
      chillies('16 62 24 76 50 44'),
    ),
  ],
  山东煎饼: [
    turned(
      42,
      fan(50, 24, 34, 3, 50, LEAF, 0.25),
      stem('M45 40V18M56 40V16', '#f0f8dc', 8),
      [
        box(29, 30, 42, 68, 8, '#f0c870'),
        stroke('M30 38Q60 56 70 84', '#b87c2c', 2.2),
        dots('40 62 48 80 60 44 38 86 62 90', 2.6, CRUST),
      ],
      [oval(50, 32, 18, 4, '#743418')],
    ),
  ],
};

/**
 * Spreading `dish` hands every layer to `draw` as its own argument, in the listed order, so
 * stacking is kept. Names pass through unchanged, which gives both exports the same keys in the
 * same sequence. `recipe` fits the type of `icon` because it too accepts any number of parts. It
 * must be called below `DISHES`, which is read as soon as the call runs.
 */
const drawnAs = (draw: typeof icon): Icons =>
  Object.fromEntries(Object.entries(DISHES).map(([name, dish]) => [name, draw(...dish)]));

/**
 * Only the page is tilted by 7 degrees; the dish is placed outside that turn and stays upright. At
 * scale 0.98 it is wider than the 76-unit page and spills over both sides, and its centre sits at
 * 54, a little low, which leaves more of the red strip at the top in view.
 */
export const recipes = drawnAs(recipe);
/** The dishes alone, as the food street serves them. */
export const dishes = drawnAs(icon);
