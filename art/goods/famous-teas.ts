/*
 * Builds a table that maps tea names to finished drawings, all computed once when the module
 * loads. Each drawing goes through `treasure` and mixes vessels, leaves, labels and hand-written
 * paths on a grid about 100 units wide. Pieces are listed from back to front, so a label comes
 * after the box or pot it is written on, and swapping the two would let the surface cover its
 * writing.
 */
import { box, disc, label, oval, shape, stroke } from '../shapes';
import { fan, heap, LEAF, leaf } from './flora';
import {
  around,
  at,
  dots,
  each,
  GOLD,
  gleam,
  type Icons,
  INK,
  PAPER,
  parts,
  RED,
  STEEL,
  steam,
  treasure,
  tuft,
  turned,
  WHITE,
  WOOD,
} from './kit';
import { bowl, COBALT, glass, PALE, plate, teacup, teapot, thrown } from './vessels';

/**
 * Leaf sprays come from `fan`, which divides by count - 1, so each count must be at least 2: seven
 * leaves over 100 degrees stand at -50, -33.3, -16.7, 0, 16.7, 33.3 and 50. In 西湖龙井, with i
 * counting from 0, the angle i * 9 - 16 gives -16, -7, 2, 11 and 20, and a length of 28 with
 * breadth 0.25 makes each leaf 7 units wide. The curl in 洞庭碧螺春 uses relative arcs after its M, so
 * the same path works at all 13 places that `heap` hands out.
 */
export const famousTeas: Icons = {
  西湖龙井: treasure(
    glass(
      '27 4 26 60 22 98',
      18,
      '#d4e878',
      each('36 60 50 48 63 62 42 92 58 92', (x, y, i) => leaf(x, y, 28, i * 9 - 16, LEAF, 0.25)),
    ),
    gleam('M30 22l2 30'),
    [
      box(68, 52, 26, 46, 3, '#2c7848'),
      label('龙', 81, 73, 19, WHITE),
      label('井', 81, 93, 19, WHITE),
    ],
  ),
  洞庭碧螺春: treasure(
    plate(
      WHITE,
      COBALT,
      at(
        50,
        56,
        1,
        heap((x, y) =>
          parts([
            disc(x, y, 10, '#3c8c50'),
            stroke(`M${x} ${y}a2.5 2.5 0 1 1 3 3a6 6 0 1 1 2 -9`, '#c0e4a8', 1.8),
          ]),
        ),
      ),
    ),
  ),
  信阳毛尖: treasure(
    at(
      66,
      46,
      0.9,
      [
        thrown('24 14 24 60 24 98', '#308858'),
        label('毛', 50, 52, 25, WHITE),
        label('尖', 50, 80, 25, WHITE),
      ],
      [box(23, 4, 54, 18, 4, GOLD)],
    ),
    [oval(32, 86, 32, 11, WHITE)],
    fan(32, 90, 42, 7, 100, '#78c048', 0.15),
  ),
  安化黑茶: treasure(
    turned(
      -10,
      [
        shape('M6 36L20 20H96V66L84 82H6Z', '#302420'),
        shape('M6 36L20 20H96L84 36Z', '#64503c'),
        stroke('M12 46l8 4M12 70l9 -4M70 46l8 5M72 72l7 -5M30 28h10M70 27h10', '#b0904c', 2),
      ],
      [shape('M28 82V36L42 20H76L62 36V82Z', PAPER), label('黑', 45, 70, 29, INK)],
    ),
  ),
  祁门红茶: treasure(
    steam(48, 24),
    teacup(WHITE, '#b82c14', stroke('M10 56Q50 72 90 56', RED, 5) + label('祁', 50, 84, 17, RED)),
  ),
  安溪铁观音: treasure(
    [stroke('M26 44C20 -6 80 -6 74 44', WOOD, 5)],
    teapot(
      '#585c68',
      dots('26 54 38 50 50 49 62 50 74 54', 2.4, STEEL) + label('观音', 50, 80, 22, GOLD),
    ),
  ),
  黄山毛峰: treasure(
    [
      shape('M8 60L24 18L36 38L52 0L68 36L78 20L94 60Z', '#7ca494'),
      stroke('M52 4L48 34M24 22L22 42M78 24L76 44', '#d4e8d8', 2.5),
    ],
    [tuft(24, 50, 20, 7, WHITE, 7)],
    at(50, 70, 0.8, bowl('#e8c858', '', PALE)),
    fan(60, 72, 30, 3, 90, '#8cc848'),
  ),
  武夷大红袍: treasure(
    [tuft(50, 30, 36, 26, LEAF, 11)],
    each('30 30 50 20 70 30', (x, y) => fan(x, y, 17, 2, 70, '#a8dc60')),
    [
      shape('M26 38Q50 50 74 38Q90 60 96 88Q50 100 4 88Q10 60 26 38Z', '#d82828'),
      stroke('M28 40Q50 52 72 40M8 86Q50 97 92 86', GOLD, 4),
    ],
    at(50, 72, 0.5, teacup(WHITE, '#c86420')),
  ),
  云南普洱茶: treasure(
    [disc(50, 50, 46, '#54381c'), around(14, stroke('M48 8l5 7M40 20l8 2', '#b08c44', 2))],
    [
      shape('M50 4A46 46 0 1 0 96 50L80 44L76 28L58 24Z', PAPER),
      label('普洱', 46, 68, 29, '#b02820'),
      stroke('M22 76Q46 92 72 76', LEAF, 3),
    ],
  ),
};
