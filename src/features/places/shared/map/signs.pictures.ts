/*
 * Draws the plates, speech bubbles and badges for a map. Plates and bubbles go through sliced(),
 * so that signs.ts can give them a width to suit their text. A bubble and its tail are separate
 * pictures that the caller lays over each other.
 */
import { combine, pictures } from '../../../../../art/drawing';
import { inked, slab, spot } from '../../../../../art/map';
import { box, disc, label, repeat, shape, stroke } from '../../../../../art/shapes';
import { CREAM, GOLD, INK, RED, RIM, sliced } from '../../../../../art/ui';

/**
 * The radii shrink by 2 with each inset of 2, from 13 to 9. The slices of 16 exceed the largest
 * radius, so the round corners stay out of the stretched middle.
 */
const plate = (face: string, rim: string, edge = INK) =>
  sliced(
    combine(
      48,
      40,
      box(0, 0, 48, 40, 13, edge),
      box(2, 2, 44, 35, 11, rim),
      box(4, 4, 40, 29, 9, face),
    ),
    16,
    16,
    16,
    16,
  );

/**
 * Two caps of height / 2 leave 4 units to stretch: a height of 44 gives a width of 48, less 2 ×
 * 22.
 */
const bubble = (height: number, face: string, rim: string) =>
  sliced(
    combine(
      height + 4,
      height,
      box(0, 0, height + 4, height, height / 2, rim),
      box(3, 3, height - 2, height - 6, height / 2 - 3, face),
    ),
    height / 2,
    0,
    height / 2,
    0,
  );

/**
 * The face starts 4 units above the rim, so it can cover the bubble's own rim where they overlap.
 */
const tail = (face: string, rim: string) =>
  combine(28, 20, shape('M0 4H28L14 20Z', rim), shape('M1 0H27L14 15Z', face));

/**
 * A bubble and its tail need the same two colours, or the joint shows.
 */
export default pictures({
  plate: plate(CREAM, RIM),
  ownedPlate: plate('#c8362e', GOLD),
  lockedPlate: plate('#6c6a7e', '#8d8a9e', '#3f3c50'),
  lock: combine(
    22,
    26,
    stroke('M6 12V8a5 5 0 0 1 10 0v4', '#e4e1ea', 3.4),
    box(1, 11, 20, 15, 4, GOLD),
    disc(11, 17, 2.4, INK) + box(10, 17, 2, 6, 1, INK),
  ),
  call: bubble(44, '#ff7a3c', '#fff'),
  callTail: tail('#ff7a3c', '#fff'),
  purse: bubble(54, '#fffbe8', '#d98a1c'),
  purseTail: tail('#fffbe8', '#d98a1c'),
  mark: combine(
    48,
    48,
    disc(24, 24, 24, '#fff'),
    disc(24, 24, 21, RED),
    label('!', 24, 37, 36, '#fff'),
  ),
  bus: combine(
    92,
    92,
    disc(46, 46, 46, '#fff3da') + spot(46, 46, 41, '#9edcff'),
    shape('M9 64H83A41 41 0 0 1 9 64Z', '#8fd06a'),
    inked('M13 28q0-7 7-7H68q8 0 10 9l3 14V62q0 4-4 4H17q-4 0-4-4Z', '#ffc93c'),
    box(14, 51, 66, 5, 0, RED),
    repeat(3, (i) => slab(18 + i * 15, 28, 12, 16, '#d8f3ff', 2)),
    inked('M64 28h7l4 16H64Z', '#d8f3ff'),
    repeat(2, (i) => spot(29 + i * 36, 66, 8, '#4c4658') + disc(29 + i * 36, 66, 3, '#fff')),
  ),
});
