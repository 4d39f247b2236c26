/*
 * Draws the stall's wooden wall, its shelf and the small scenes that fill an empty place on it.
 * Each scene is laid out around its own middle, with y growing downwards, so what stands on the
 * shelf, such as the jar and the carton, ends at y 84. Parts are painted in the order listed,
 * later ones on top, which is how the carton's front covers the lower part of the cat.
 */
import { centred, combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { chillies, corn } from '../../../../art/farmyard';
import { halo } from '../../../../art/furniture';
import { inked, slab, spot } from '../../../../art/map';
import { moved } from '../../../../art/people/part';
import { box, disc, label, repeat, stroke } from '../../../../art/shapes';

/** What is found where no good lies. The shelf is 84 units below the middle. */
const nook = (...svg: string[]) => centred(180, 196, ...svg);

/**
 * The origin is the middle of the top edge, close to the pin at y 2, so the paper turns about its
 * pin. Its height follows the number of lines: two make 14 + 2 * 30 = 74 units, with the words at
 * y 32 and 62.
 */
const slip = (x: number, y: number, turn: number, ...lines: string[]) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    slab(-60, 0, 120, 14 + lines.length * 30, '#e8d4a4', 3) + spot(0, 2, 4, '#c8402f'),
    ...lines.map((words, i) => label(words, 0, 32 + i * 30, 24, '#6a4028')),
  );

/**
 * The threads spread from the corner at 88, -90. The last one drops from 18, -50 to y 10, which is
 * inside the spider's body (its top is at 20 - 13 = 7), so thread and spider have to move
 * together.
 */
const web = stroke(
  'M88-90H-20M88-90L0-40M88-90L46-4M88-90V10M2-90Q22-76 18-50Q50-48 54-20Q72-28 88-10M42-90Q54-82 52-70Q68-68 70-54Q80-58 88-50M18-50V10',
  '#e8dcc8',
  2,
);

/**
 * In the wall, the six lines at x 80, 158, 236 and so on to 470 edge the three darker planks,
 * which are 78 wide and start every 156.
 */
export default pictures({
  wall: combine(
    548,
    620,
    slab(1, 1, 546, 618, '#8a5c3c', 14),
    repeat(3, (i) => box(80 + i * 156, 3, 78, 614, 0, '#7e5234')),
    stroke(
      repeat(6, (i) => `M${80 + i * 78} 4V616`),
      '#5e3a26',
      3,
    ),
    repeat(3, (i) => box(3, 208 + i * 196, 542, 14, 0, '#3a201838')),
  ),
  shelf: combine(
    184,
    20,
    box(0, 0, 184, 20, 0, '#5e3a26'),
    box(0, 2, 184, 15, 0, '#d8a060'),
    box(0, 2, 184, 5, 0, '#f0c488'),
  ),
  cobweb: nook(
    web,
    stroke('M-2 8l40 22M-2 30l40-22M-4 19h44', '#30242c', 3),
    spot(18, 20, 13, '#403440'),
    disc(13, 22, 4, '#fff') + disc(23, 22, 4, '#fff'),
  ),
  bulb: nook(
    halo(0, -14, 76, 0.14),
    stroke('M0-98V-40', '#30242c', 3),
    spot(0, -12, 21, '#ffe890'),
    slab(-9, -44, 18, 16, '#8890a0', 3),
    stroke('M-6-20l6 12 6-12', '#e89830', 2.5),
  ),
  mouse: nook(
    slip(0, -72, -4, '太穷了', '我搬家了'),
    inked('M22 84V54a27 27 0 0 1 54 0V84Z', '#2c1c1c'),
    place(thing('rat', { size: 92 }), -78, 0),
  ),
  harvest: nook(
    corn(-34, -76),
    chillies(34, -72),
    spot(-34, -82, 4, '#8890a0') + spot(34, -78, 4, '#8890a0'),
  ),
  jar: nook(
    inked('M-40-8Q-76 34-42 84H42Q76 34 40-8Z', '#58483c'),
    inked('M-28-14q0-28 28-28t28 28Z', '#a8a4a8') + slab(-48, -18, 96, 16, '#6c584c', 8),
    slab(-32, 20, 64, 38, '#c8402f', 3) + label('酸菜', 0, 48, 25, '#ffe9a0'),
  ),
  carton: nook(
    inked('M-56 14L-82-12L-34-6L-20 14ZM56 14L82-12L34-6L20 14Z', '#c89458'),
    place(thing('cat-face', { size: 76 }), -38, -46),
    slab(-58, 12, 116, 72, '#d8a464', 3) + label('非卖品', 0, 58, 26, '#6a4028'),
  ),
  motto: nook(
    slip(0, -66, 3, '今天空仓', '明天满仓'),
    place(thing('teapot', { size: 72 }), -36, 20),
  ),
});
