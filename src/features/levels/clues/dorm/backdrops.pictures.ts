/*
 * Draws three dormitory backdrops: the building from outside, a bedroom and a corridor. Flasks and
 * basins are drawn around the middle of their own foot and set down by `at`, so both interiors can
 * use them at different sizes. Within each scene the far things come first and the near ones cover
 * them.
 */
import { backdrop, room } from '../../../../../art/backdrops';
import { carpet } from '../../../../../art/clutter';
import { pictures, place } from '../../../../../art/drawing';
import { casement } from '../../../../../art/furniture';
import { plaque } from '../../../../../art/notices';
import { moved, round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import {
  box,
  disc,
  faint,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';
import { snapshot } from '../../../../../art/snapshot';
import { bunkBed } from '../../../../props/furniture/bunk-bed';

/** The dormitory from outside. */
function building() {
  const window = (i: number) => {
    // Five windows to a row. Number 7 is in column 2, row 1, so its corner is at 178 + 272 = 450
    // and 372 + 150 = 522.
    const [x, y] = [178 + (i % 5) * 136, 372 + Math.floor(i / 5) * 150];
    // Every fourth window from number 1 has a drying rail: 1, 9 and 17 get a shirt, 5 and 13
    // shorts.
    return (
      solid(slab(x, y, 100, 96), '#fff6ea', 0) +
      box(x + 7, y + 7, 86, 82, 0, '#7cb4d8') +
      box(x + 47, y, 6, 96, 0, '#fff6ea') +
      (i % 4 === 1
        ? stroke(`M${x - 12} ${y + 70}h124`, '#8c92a8', 5) +
          item(i % 8 === 1 ? 't-shirt' : 'shorts', x + 50, y + 96, 60)
        : '')
    );
  };
  // `x` is the middle of the trunk. The crown reaches down to 920 and hides the trunk's top at
  // 860.
  const tree = (x: number) =>
    box(x - 12, 860, 24, 160, 0, '#8a5a34') +
    solid(round(x, 820, 110, 100), '#5cb060', 14) +
    solid(round(x + 40, 750, 64), '#74c470', 8);
  // The door is painted after the windows and covers number 17, rail and all. The number plate,
  // from 474 to 514, fits between the first row, which ends at 468, and the second, which starts
  // at 522. The lawn begins at 980, above the wall's lower edge at 990, so no gap shows.
  return backdrop(
    box(0, 0, 1000, 1334, 0, '#a8dcf8'),
    solid(slab(140, 330, 720, 660), '#e8987c', 12) + solid(slab(120, 306, 760, 34), '#fff6ea', 4),
    solid(slab(204, 232, 244, 74), '#fff6ea', 4) + label('男生宿舍', 326, 288, 52, '#c8483c'),
    repeat(20, window),
    solid(slab(458, 474, 84, 40), '#fff6ea', 0) + label('404', 500, 506, 32, '#c8483c'),
    solid(slab(430, 810, 140, 180), '#5c7c9c', 5) + box(497, 810, 6, 180, 0, '#3c546c'),
    solid(slab(400, 786, 200, 26), '#fff6ea', 4),
    box(0, 980, 1000, 354, 0, '#8cc86c') + shape('M420 980H580L720 1334H280Z', '#ecdcc0'),
    tree(170) + tree(830),
  );
}

/**
 * The drawing is scaled around its own origin before it is moved, so `x` and `y` stay in page
 * units whatever the scale.
 */
const at = (x: number, y: number, scale: number, ...svg: string[]) =>
  moved(`translate(${x} ${y}) scale(${scale})`, ...svg);

/** A flask for hot water; (x, y) is the middle of its foot. */
const flask = (x: number, y: number, colour: string, scale = 1) =>
  at(
    x,
    y,
    scale,
    oval(4, -2, 38, 8, '#0000001c') + stroke('M22-92q34 6 24 62h-20', '#8c92a8', 7),
    solid(slab(-11, -126, 22, 20), '#d8a860', 3) + solid('M-20-110H20L27-84H-27Z', '#fff6ea', 4),
    solid('M-27-86H27L30 0H-30Z', colour, 8) + box(-28, -52, 57, 9, 0, '#fff6ea'),
  );

/** A washbasin with its owner's towel over the rim. */
const basin = (x: number, y: number, colour: string, towel: string, scale = 1) =>
  at(
    x,
    y,
    scale,
    oval(0, -2, 66, 10, '#0000001c') + solid('M-72-52H72L48 0H-48Z', colour, 8),
    solid(round(0, -52, 74, 15), '#fff6ea', 0) + oval(0, -50, 62, 10, '#a8d8ec'),
    solid('M8-64Q34-70 54-56L60-12L44-6L38-12L28-4L16-10Z', towel, 4),
  );

/**
 * The bunk bed goes in last, in front of everything else, and starts at -150, so the page edge
 * cuts it off. The flasks and the basin are reduced to 0.86 to suit their place near the back
 * wall, whose floor line is at 770.
 */
const bedroom = () =>
  room(
    { wall: '#e4f2e4', wainscot: '#8cc4b4', floor: '#f0dcbc', boards: 'checks', line: 770 },
    box(0, 0, 1000, 130, 0, '#f6faf0') + box(0, 126, 1000, 8, 0, '#b8d4c4'),
    stroke('M400 130v40M600 130v40', '#8c92a8', 4) + solid(slab(360, 168, 280, 18), '#ffffff', 3),
    solid(slab(660, 274, 130, 84), '#ffe8a0', 0) + label('和睦', 725, 331, 40, '#d8483c'),
    item('guitar', 900, 800, 230, -20),
    flask(400, 800, '#e2574c', 0.86) + flask(462, 804, '#4c9ce0', 0.86),
    basin(552, 808, '#f6c23c', '#f08ca0', 0.86),
    carpet([500, 1156, 600, 250], '#5c9cb0', '#fbe8c0'),
    place(snapshot(bunkBed('', { colour: '#7c9cc0' })), -150, 316, { width: 420 }),
  );

/** Doors on both sides run toward a window. */
function corridor() {
  // The left wall with its two doors, narrowing from the page edge to x = 330, where the end wall
  // begins. Its reflection about 500 makes the right wall, which stops at 670, the other end of
  // that wall.
  const side = [
    shape('M0 0L330 290V660L0 1040Z', '#f6dca8') + shape('M0 690L330 540V660L0 1040Z', '#d88c5c'),
    solid('M222 330L290 366V706L222 784Z', '#5a3a34', 0),
    solid('M30 230L150 292V868L30 1006Z', '#8a5c44', 0) + disc(132, 600, 8, '#ffd84a'),
  ].join('');
  // The floor lines give the depth. Those running away are 68 apart at the far end and 300 at the
  // near one, with the middle line upright at 500. The cross lines fall at 690, 744, 826, 936,
  // 1074 and 1240, so each gap is 28 wider than the one before. Both sets are drawn before the
  // side walls, which cover what overruns the floor.
  return backdrop(
    box(0, 0, 1000, 660, 0, '#fff6e0') + box(0, 660, 1000, 674, 0, '#a8b4bc'),
    stroke(
      repeat(5, (i) => `M${364 + i * 68} 660L${-100 + i * 300} 1334`),
      '#909ca8',
      3,
    ),
    stroke(
      repeat(6, (i) => `M0 ${690 + i * 40 + i * i * 14}H1000`),
      '#909ca8',
      3,
    ),
    box(330, 290, 340, 370, 0, '#fbe8c0') + box(330, 540, 340, 120, 0, '#e8a070'),
    place(casement(220, 200, { look: 'dusk' }), 390, 324),
    mirrored(500, side),
    plaque('走廊禁止晾衣', 500, 262, 34, '#4c8c7c'),
    faint(0.28, shape('M410 664H590L760 1200H240Z', '#fff0c0')),
    stroke('M170 150Q500 230 830 150', '#8c92a8', 4),
    flask(250, 880, '#f6c23c') + flask(226, 930, '#4cb08c', 1.1),
    basin(770, 900, '#e2574c', '#ffe08c'),
    item('t-shirt', 330, 222, 96) + item('socks', 470, 224, 72) + item('shorts', 620, 224, 84),
  );
}

/**
 * Each scene is built once, when the module loads.
 */
export default pictures({
  building: building(),
  bedroom: bedroom(),
  corridor: corridor(),
});
