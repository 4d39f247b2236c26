/*
 * Draws the diner as one still background plus the pieces that are kept apart from it: window
 * frame, counter, table, oven and crate. The room is made of fragments in room coordinates,
 * layered in the order they are passed. The separate pieces each have their own small coordinate
 * space starting at the top left. Rows of similar things are computed from an index, so their
 * spacing depends on the numbers in the formula and on the count together.
 */
import { room } from '../../../../../art/backdrops';
import { combine, pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { couplet, note, plaque } from '../../../../../art/notices';
import { GOLD, moved, round, slab, solid } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const WOOD = '#8a4a2c';
const RED = '#cf3b35';
const STEEL = '#b8c4cc';
/**
 * The last two of the eight digits are the opacity: 30 in hexadecimal is 48 of 255, about a fifth,
 * so the floor shows through.
 */
const SHADOW = '#3a1a1030';

/**
 * The pennants are 52 wide and 60 apart, which leaves gaps of 8. Seventeen are needed to reach the
 * right edge, as the last runs from 954 to 1006. The index modulo 3 stays within the three
 * colours, which is why the cast to string holds.
 */
const ceiling =
  box(0, 0, 1000, 150, 0, '#2c5a54') +
  box(0, 140, 1000, 22, 0, WOOD) +
  repeat(17, (i) =>
    shape(`M${i * 60 - 6} 162h52l-26 34Z`, [RED, GOLD, '#fff3d8'][i % 3] as string),
  );

/** The street behind the window; the pane and the frame are pictures of their own. */
const street =
  box(150, 250, 236, 186, 0, '#27356a') +
  repeat(22, (i) => disc(156 + ((i * 67) % 224), 256 + ((i * 43) % 170), 2.5, '#fff'));

/**
 * The order decides where each dish hangs, since the menu lays them out two to a row.
 */
const DISHES = ['拍黄瓜', '夫妻肺片', '热炒鱿鱼', '闭门羹'];
/**
 * The beam and the post are painted after the tiles to cover their top and left edges. Along the
 * beam, even places get garlic and odd ones a pepper: three and two.
 */
const kitchen =
  solid(
    slab(650, 250, 350, 340),
    '#e8f0ee',
    0,
    stroke(
      repeat(9, (i) => `M650 ${250 + i * 40}H1000M${650 + i * 40} 250V590`),
      '#c8d8d4',
      2,
    ),
  ) +
  box(642, 240, 358, 16, 0, WOOD) +
  box(642, 240, 14, 380, 0, WOOD) +
  repeat(5, (i) => thingAt(i % 2 ? 'hot-pepper' : 'garlic', 664 + i * 36, 256, 38)) +
  thingAt('poultry-leg', 900, 258, 60) +
  thingAt('kitchen-knife', 930, 340, 56);

/**
 * The remainder picks the column and the halved index the row. Dish 3 lands at 36 + 52 = 88 across
 * and 230 + 150 = 380 down.
 */
const menu = DISHES.map((dish, i) =>
  couplet(dish, 36 + (i % 2) * 52, 230 + (i >> 1) * 150, 24, '#fff3d8', '#8f1f2c'),
).join('');

/**
 * The filling is painted before the cloth, so only what rises above the sack's mouth at y - 96
 * remains visible. The point (x, y) is the middle of the foot, where the shadow lies.
 */
const sack = (x: number, y: number, words: string, filling: string) =>
  oval(x, y, 62, 12, SHADOW) +
  repeat(3, (i) => thingAt(filling, x - 50 + i * 26, y - 130 + (i % 2) * -10, 50)) +
  solid(
    `M${x - 46} ${y - 96}H${x + 46}Q${x + 70} ${y} ${x + 40} ${y}H${x - 40}Q${x - 70} ${y} ${x - 46} ${y - 96}Z`,
    '#d9b878',
    7,
  ) +
  label(words, x, y - 38, 24, WOOD);

/**
 * The remainders scatter the shells without chance, so the floor looks the same each time. Shell 4
 * falls at 560 + 284 % 260 = 584 and 1040 + 116 % 70 = 1086.
 */
const litter =
  repeat(16, (i) => oval(560 + ((i * 71) % 260), 1040 + ((i * 29) % 70), 6, 3, '#fff6ea')) +
  moved(
    'rotate(-20 560 1305)',
    solid(round(560, 1305, 30, 12), '#4f9fe0', 0),
    stroke('M552 1295l18 10l-18 10', '#fff', 4),
  ) +
  thingAt('mouse', 60, 1090, 52) +
  thingAt('cheese-wedge', 20, 1112, 34);

/**
 * Takes the middle of the card as x, because the slab starts 46 to the left of it and is 92 wide.
 */
const nameCard = (x: number, words: string) =>
  solid(slab(x - 46, 108, 92, 32), '#ffd8e0', 0) + label(words, x, 132, 20, '#8f1f2c');

/**
 * Order matters within the pieces as well: on the counter, the flames come before the wok so that
 * it sits in them. The two name cards stand at 84 and 276, each 96 from the table's middle at 180.
 * The table spreads the combined drawing into an object of its own in order to add a scale.
 */
export default pictures({
  diner: room(
    { wall: '#f6dfa8', floor: '#c9764e', boards: 'checks', line: 640, wainscot: '#3f9a88' },
    ceiling,
    plaque('和气生财', 515, 200, 42, '#4a2a1c'),
    street + kitchen + menu,
    note(432, 300, -5, '本店禁止', '掀桌子') + note(596, 298, 6, '打架一次', '碗十块'),
    faint(0.9, oval(500, 1020, 360, 92, '#8f2f34')) + stroke(round(500, 1020, 340, 80), GOLD, 4),
    sack(70, 930, '烤红薯', 'roasted-sweet-potato') + sack(930, 960, '独头蒜', 'garlic'),
    litter,
  ),
  frame: combine(
    268,
    222,
    stroke(slab(12, 10, 244, 194), WOOD, 14),
    solid(slab(1, 202, 266, 18), '#b9783f', 0),
  ),
  counter: combine(
    360,
    190,
    solid(slab(4, 56, 354, 132), STEEL, 0, stroke('M120 76V188M240 76V188', '#8a98a4', 3)),
    solid('M12 40H358V72H2Z', '#dfe8ec', 0),
    // The steamer, and the wok on its burner.
    repeat(2, (i) =>
      solid(
        slab(16, 32 - i * 26, 104, 26),
        '#e0b064',
        5,
        stroke(`M16 ${45 - i * 26}H120`, '#b8843c', 2),
      ),
    ),
    repeat(5, (i) => shape(`M${196 + i * 14} 58q-8-12 4-22q10 12 4 22Z`, '#4f9ff0')),
    solid('M176 16H276Q268 46 226 46Q184 46 176 16Z', '#45434f', 0) +
      stroke('M276 18l36-10', WOOD, 7),
    stroke('M226 72Q250 130 206 142', '#f08a2c', 7),
    note(60, 100, -3, '概不赊账', '大哥也是'),
  ),
  // Fine enough to be zoomed in on.
  table: {
    scale: 1.5,
    ...combine(
      360,
      270,
      oval(180, 250, 160, 18, SHADOW),
      solid(
        'M12 110L22 244Q180 276 338 244L348 110Z',
        RED,
        10,
        stroke('M20 228Q180 260 340 228', GOLD, 5),
      ),
      solid(round(180, 108, 170, 44), '#fff6e4', 0),
      label('夜市一号摊位', 180, 192, 28, '#ffe9a0') + label('第八轮谈判', 180, 224, 22, '#ffe9a0'),
      thingAt('teapot', 146, 38, 70) + thingAt('teacup-without-handle', 66, 72, 34),
      repeat(4, (i) => thingAt('garlic', 232 + i * 19, 72 - (i % 2) * 12, 34)),
      solid('M150 112H206L214 142H142Z', '#fff', 0) +
        stroke('M158 120h40M156 128h28', '#9c8a94', 2) +
        disc(198, 133, 5, RED),
      nameCard(84, '红薯大王') + nameCard(276, '大蒜大王'),
    ),
  },
  oven: combine(
    150,
    150,
    oval(75, 138, 70, 11, SHADOW),
    solid(
      'M14 24V132Q75 152 136 132V24Z',
      '#6a6478',
      9,
      stroke('M14 48Q75 66 136 48M14 116Q75 134 136 116', '#45434f', 4),
    ),
    solid(round(75, 24, 61, 16), '#8f88a0', 0) + oval(75, 24, 44, 10, '#f0702c'),
    label('免费试吃', 75, 98, 26, '#ffe066'),
  ),
  crate: combine(
    120,
    70,
    oval(60, 62, 58, 8, SHADOW),
    solid(slab(8, 8, 104, 54), '#3f8fd6', 5),
    repeat(4, (i) => box(17 + i * 23, 20, 16, 30, 4, '#245a94')),
  ),
});
