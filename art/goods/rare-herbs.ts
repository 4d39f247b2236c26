/*
 * Builds a table of layered vector pictures of medicinal plants, roots and fungi, combining the
 * shared leaf, flower, stem and berry helpers with hand-drawn outlines. Stems and leaves mostly
 * come early in an entry, so that blossoms, fruit or roots listed later lie over them. Regular
 * growth, such as jointed canes or a ring of leaves, is computed from loop indices, while
 * irregular growth is placed from coordinate lists. The finished table is created once, at load.
 */
import { box, disc, oval, repeat, shape, stroke } from '../shapes';
import { berries, blossom, fan, heartLeaf, LEAF, leaf, lily, put, stem, whorl } from './flora';
import {
  at,
  each,
  emoji,
  eye,
  GOLD,
  GREEN,
  type Icons,
  parts,
  patterned,
  RED,
  treasure,
  tuft,
  turned,
  WHITE,
  WOOD,
} from './kit';
import { thrown } from './vessels';

/**
 * Shared by the small discs under the body of 冬虫夏草 and the thin rootlets of 人参, so a change of
 * shade shows in both.
 */
const ROOT = '#e8c890';

/**
 * 铁皮石斛 fans three canes from (50, 98) at -24, 0 and 24 degrees; its joints are 17 long but step by
 * 16, so they overlap by one unit and leave no gap. 重楼 turns its seven leaves by 51.4 degrees,
 * close to 360 / 7, and the cosine varies their size from 32 at the first up to at most 46. In 肉苁蓉
 * odd rows of scales start 6 units further left, half of a 12-unit arc, which staggers them. 灵芝草
 * enlarges only the cap at index 0, so the order of its coordinates matters.
 */
export const rareHerbs: Icons = {
  肉苁蓉: treasure(
    [shape('M2 98Q50 70 98 98Z', '#e8b868')],
    turned(
      12,
      [
        patterned(
          thrown('2 0 18 20 19 60 14 92', '#a87444'),
          repeat(5, (i) =>
            stroke(
              `M${26 - (i % 2) * 6} ${50 + i * 8}q6 9 12 0q6 9 12 0q6 9 12 0q6 9 12 0`,
              '#603818',
              1.8,
            ),
          ),
        ),
      ],
      each('50 6 42 18 58 18 36 32 50 29 64 32 42 43 58 43', (x, y) =>
        at(x, y, 0.17, blossom('#c890e0')),
      ),
    ),
  ),
  铁皮石斛: treasure(
    repeat(3, (i) =>
      repeat(5, (j) =>
        parts([put(50, 98, i * 24 - 24, box(-5, -17 - j * 16, 10, 17, 4, '#7c9c54'))]),
      ),
    ),
    leaf(30, 56, 30, -80),
    leaf(70, 56, 30, 80),
    leaf(50, 22, 24, 10),
    each('20 26 80 28', (x, y) => at(x, y, 0.38, lily('#f0f088', '#b83060'))),
  ),
  冬虫夏草: treasure(
    [shape('M58 52C76 34 60 18 84 0C90 14 78 22 78 34Q76 48 66 58Z', '#5c3820')],
    each('10 74 18 82 29 85 40 82 49 75 56 66', (x, y) =>
      parts([disc(x, y + 10, 3, ROOT)], [disc(x, y, 11, '#dca040')]),
    ),
    [disc(62, 55, 11, '#b86428')],
    eye(64, 54, 3.5),
  ),
  灵芝草: treasure(
    fan(50, 98, 36, 6, 160, GREEN, 0.2),
    stem('M50 96Q60 60 48 24M52 88Q26 84 24 62M54 80Q76 76 78 52', '#682850', 7),
    each('48 20 24 58 78 48', (x, y, i) =>
      at(
        x,
        y,
        i ? 0.5 : 0.74,
        [shape('M2 52Q10 74 40 72L50 84L60 72Q90 74 98 52Z', '#f0d8a0')],
        [
          shape('M0 52C0 14 100 14 100 52Q86 68 58 62L50 54L42 62Q14 68 0 52Z', '#8c3878'),
          stroke('M14 52C18 26 82 26 86 52M30 54C34 38 66 38 70 54', '#d898c8', 3),
        ],
      ),
    ),
  ),
  何首乌: treasure(
    stem('M50 30Q44 10 64 12'),
    at(50, 50, 1, heartLeaf(66, 18, 84)),
    [
      stroke('M36 56L18 68M64 56L82 66M42 78L34 94M58 78L68 94', '#64402c', 11),
      oval(50, 66, 20, 20, '#64402c'),
      disc(48, 38, 16, '#64402c'),
      stroke('M40 64h14M46 73h14', '#a07850', 2),
    ],
    eye(42, 38, 3.5),
    eye(55, 38, 3.5),
  ),
  茯苓: treasure(
    [tuft(42, 42, 40, 36, '#6c4428', 9)],
    [oval(48, 44, 28, 27, '#fff4e4')],
    each('14 70 42 74 68 62', (x, y) =>
      parts([
        shape(`M${x} ${y + 6}l8 -6h20v18l-7 7h-21Z`, '#e4d4c0'),
        box(x, y + 6, 21, 19, 1, WHITE),
      ]),
    ),
  ),
  人参: treasure(
    fan(50, 32, 36, 4, 150),
    berries('50 6 44 12 56 12', 5, RED),
    stroke(
      'M34 84Q20 96 8 92M62 88Q72 100 86 96M26 62Q10 62 6 76M74 60Q90 62 94 78M48 74V98',
      ROOT,
      1.5,
    ),
    [
      shape(
        'M50 28Q66 30 64 48L78 60L62 58Q62 74 66 92Q54 82 50 70Q44 82 30 88Q38 72 37 58L22 64L36 48Q34 30 50 28Z',
        '#f4dca4',
      ),
      stroke('M43 42h12M42 50h16M44 58h10', WOOD, 1.6),
    ],
    stroke('M38 35H62', RED, 3.5),
  ),
  重楼: treasure(
    stem('M50 99V20'),
    repeat(7, (i) => leaf(50, 66, 46 - 14 * Math.abs(Math.cos(i * 0.9)), i * 51.4, LEAF)),
    fan(50, 26, 30, 6, 220, '#a8d050', 0.3),
    berries('50 22', 8, '#78307c'),
  ),
  雪见: treasure(
    [tuft(50, 84, 46, 13, '#e4f4ff', 9)],
    fan(50, 84, 52, 5, 150, '#3c9478', 0.55),
    stem('M50 70V14'),
    each('50 10 42 24 58 28 48 40', (x, y) => at(x, y, 0.2, blossom('#fcc4e0', WHITE))),
    emoji('snowflake', 18, 20, 30),
  ),
  龙葵: treasure(
    stem('M8 14Q50 4 54 36M54 36L30 62M54 36L54 72M54 36L78 60'),
    leaf(46, 18, 48, 84, LEAF, 0.6),
    leaf(26, 12, 40, -150, LEAF, 0.6),
    berries('30 66 78 64 54 56 42 85 67 84', 13, '#3c2c64'),
    at(54, 28, 0.26, whorl(5, 'pointed', WHITE), disc(50, 50, 12, GOLD)),
  ),
};
