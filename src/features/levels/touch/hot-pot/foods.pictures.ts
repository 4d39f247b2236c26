/*
 * Draws the things that can go into the pot, along with the whole potato. Shapes that occur more
 * than once are built around the origin as strings, and `at` or `moved` then sets copies where
 * they are wanted. Many pictures use `repeat` and work out place, tilt or colour from the index,
 * so changing a count also changes the spread.
 */
import { centred, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { at, inked, rod, scatter, slab, spot } from '../../../../../art/map';
import { moved } from '../../../../../art/people/part';
import { disc, oval, repeat, stroke } from '../../../../../art/shapes';

/** Small discs in a ring, as seeds or holes. */
const ring = (count: number, radius: number, size: number, colour: string) =>
  repeat(count, (i) => moved(`rotate(${(i * 360) / count})`, disc(radius, 0, size, colour)));

/**
 * Rind, flesh and six seeds, one every 60 degrees at 8 from the middle. The flesh is 4 smaller
 * than the rind, which leaves a green edge.
 */
const cucumber = spot(0, 0, 20, '#3c9c48') + disc(0, 0, 16, '#dcf4b8') + ring(6, 8, 2, '#94c870');
/**
 * The cut end with its spiral comes last, so it covers the right end of the roll. `羊肉卷` stacks
 * three copies, the lowest first.
 */
const meatRoll =
  slab(-44, -13, 84, 26, '#e8646c', 12) +
  stroke('M-30-9l8 18M-10-9l8 18M10-9l8 18', '#fff0e8', 4) +
  spot(36, 0, 13, '#fbd8d0') +
  stroke('M36 0a3 3 0 1 1 4 3a7 7 0 1 1 2-8', '#d8505c', 2);

/**
 * In `小孩头发` one wave is 20 wide, and lower locks start further left and have more waves: the first
 * has 4 and runs from -42 to 38, the last has 7 and runs from -74 to 66. In `香菜` the tilt goes
 * from -30 to 30 degrees in steps of 15, all from one foot at (0, 44).
 */
export default pictures({
  黄瓜片: centred(96, 76, at(-22, 0, 1, cucumber), at(23, 0, 1, cucumber)),
  魔芋枕头: centred(
    120,
    84,
    inked('M-56-36Q0-24 56-36Q46 0 56 36Q0 26-56 36Q-46 0-56-36Z', '#b8acb4'),
    repeat(30, (i) => disc(scatter(i, 1) * 84 - 42, scatter(i, 2) * 44 - 22, 1.8, '#5c4c58')),
  ),
  香菜: centred(
    96,
    96,
    repeat(5, (i) =>
      moved(
        `translate(0 44) rotate(${i * 15 - 30})`,
        stroke('M0 0V-60', '#78c058', 4),
        at(0, (i % 2) * 14 - 68, 1, ring(5, 9, 7, i % 2 ? '#58b048' : '#2c8c40')),
      ),
    ),
  ),
  小孩头发: centred(
    170,
    110,
    inked('M-72 40Q-84-44 0-46Q84-44 70 26Q10 6-40 24Z', '#e8b030'),
    repeat(5, (i) =>
      rod(
        `M${-42 - i * 8} ${-38 + i * 14}${'q5-12 10 0t10 0'.repeat([4, 5, 6, 6, 7][i] ?? 0)}`,
        '#ffdc68',
        7,
      ),
    ),
  ),
  鱼: thing('fish', { size: 76, tint: '#f87838' }),
  海带: centred(
    64,
    92,
    repeat(3, (i) =>
      inked(`M${i * 17 - 22} 42q-12-20 0-40t2-42q20 18 10 42t0 40Z`, i % 2 ? '#4c9850' : '#2c7444'),
    ),
  ),
  窗帘: centred(
    200,
    190,
    repeat(7, (i) =>
      inked(
        `M${i * 26 - 90}-90h24q8 44 0 88t0 ${80 + (i % 2) * 8}h-24q-8-44 0-88Z`,
        i % 2 ? '#fff4dc' : '#f0dcb4',
      ),
    ),
  ),
  藕: centred(
    120,
    84,
    slab(-56, -18, 48, 40, '#f0d4b0', 20),
    slab(-14, -26, 56, 52, '#f0d4b0', 22),
    at(30, 0, 1, spot(0, 0, 27, '#fff4e0'), ring(7, 16, 5, '#b08860'), disc(0, 0, 4, '#b08860')),
  ),
  猪脑: thing('brain', { size: 80 }),
  金针菇: centred(
    96,
    96,
    repeat(9, (i) => {
      // The caps spread from -36 to 36 across, and their height alternates between -34 and -18 so
      // that neighbours do not form a straight row.
      const [x, y] = [i * 9 - 36, (i % 2) * 16 - 34];
      // Dividing x by 3 at the foot draws the stems into a bunch: the first starts at -12 and
      // bends out to its cap at -36.
      return rod(`M${x / 3} 42Q${x / 2} 0 ${x} ${y}`, '#fff8e4', 4) + spot(x, y, 7, '#f8d880');
    }),
  ),
  土豆: thing('potato', { size: 92 }),
  土豆片: centred(
    116,
    76,
    repeat(
      4,
      (i) =>
        spot(i * 18 - 27, (i % 2) * 6 - 3, 28, '#c8984c') +
        oval(i * 18 - 27, (i % 2) * 6 - 3, 25, 25, '#fbe498'),
    ),
  ),
  羊肉卷: centred(
    120,
    90,
    at(-4, 26, 1, meatRoll),
    at(6, 2, 1, meatRoll),
    at(-2, -22, 1, meatRoll),
  ),
  牛肉裤子: centred(
    100,
    110,
    inked('M-34-50H34L46 50H10L0-10L-10 50H-46Z', '#d84450'),
    stroke(
      'M-30-38H30M-32-18l20-8M10-22l22 8M-36 6l22-8M14 0l22 8M-38 32l22-8M18 26l22 8',
      '#fff0e8',
      5,
    ),
  ),
  拖把: centred(
    90,
    230,
    rod('M0-110V50', '#5c9cd0', 8),
    repeat(6, (i) =>
      rod(`M${i * 6 - 15} 54q${i * 9 - 22} 14 ${i * 4 - 10} 26t${i * 5 - 12} 26`, '#f0a898', 7),
    ),
    slab(-22, 42, 44, 14, '#5c9cd0', 4),
  ),
  萝卜: thing('carrot', { size: 76 }),
});
