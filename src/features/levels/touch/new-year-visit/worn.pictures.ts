/*
 * Draws what the wardrobe lacks: the loud trimmings, the marks on the face and the red envelopes.
 * Each picture is drawn about the body part that it is fastened to, through head, chest, facePart
 * or part, so its coordinates mean nothing on another part. Small helpers repeat the flowers,
 * spots and shutters.
 */
import { pictures } from '../../../../../art/drawing';
import {
  chest,
  facePart,
  head,
  moved,
  part,
  round,
  slab,
  solid,
} from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, stroke } from '../../../../../art/shapes';

const NEON = ['#ff4fa0', '#ffd83a', '#4fe07a', '#3ac0ff', '#b06aff'];
/**
 * Five petals stand 1.26 radians apart, about a fifth of a full turn. An odd i gives pink petals
 * and an even one white.
 */
const flower = (x: number, y: number, i: number) =>
  oval(x + 7, y + 5, 6, 3, '#2fa860') +
  repeat(5, (n) =>
    disc(x + 4 * Math.cos(n * 1.26), y + 4 * Math.sin(n * 1.26), 3.4, i % 2 ? '#ffc0dc' : '#fff'),
  ) +
  disc(x, y, 2.4, '#ffd83a');
/**
 * Spots swing 4 to either side and step down by 9. With six rows the last one lies at y = 6 + 45 =
 * 51.
 */
const spots = (rows: number) =>
  repeat(rows, (i) => oval(i % 2 ? 4 : -4, 6 + i * 9, 4.5, 3, '#5a3a26'));
/**
 * One lens, with x as its left edge. The three slats lie at y 0, 8 and 16, inside a frame that
 * runs from -4 to 24.
 */
const shutter = (x: number) =>
  solid(
    slab(x, -4, 38, 28),
    '#ff4fa0',
    0,
    repeat(3, (i) => box(x + 4, i * 8, 30, 4, 0, '#332e3c')),
  );

/**
 * Seven spikes fan out from -57 to 57 degrees in steps of 19, and the sixth and seventh start the
 * five colours over. On the chest, i >> 1 gives flowers 0 and 1 one colour and 2 and 3 the other,
 * while the side changes with each flower.
 */
export default pictures({
  spikes: head(
    repeat(7, (i) =>
      moved(`rotate(${i * 19 - 57})`, solid('M-18-44L0-124L18-44Z', NEON[i % 5] as string, 3)),
    ),
  ),
  boa: chest(
    repeat(5, (i) => solid(round(-20 - (i % 2) * 4, -80 + i * 14, 11), '#7cf04a', 2)),
    repeat(5, (i) => solid(round(26 + (i % 2) * 4, -80 + i * 14, 11), '#7cf04a', 2)),
    repeat(5, (i) => solid(round(-22 + i * 12, -94 + (i % 4 ? 6 : 0), 11), '#7cf04a', 2)),
  ),
  flowers: chest(repeat(8, (i) => flower(i % 2 ? 13 : -15, -82 + i * 10, i >> 1))),
  sleeveFlowers: part(40, flower(-1, 10, 0), flower(-1, 28, 1)),
  leopard: part(60, spots(6)),
  stubble: facePart(
    repeat(14, (i) =>
      stroke(`M${-14 + i * 4.4} ${44 + (i % 2) * 5 - Math.abs(i - 7) * 0.8}v3`, '#6a5658', 1.6),
    ),
  ),
  gleam: facePart(faint(0.9, stroke('M-34 22v14M-41 29h14M52 26v10M47 31h10', '#fff', 3))),
  cucumber: facePart(
    [
      [-28, 34],
      [48, 34],
    ]
      .map(([x = 0, y = 0]) => solid(round(x, y, 10), '#3f9a4a', 0) + disc(x, y, 7, '#e4f7c0'))
      .join(''),
  ),
  partyShades: facePart(stroke('M-52 2H60', '#ff4fa0', 5), shutter(-31), shutter(20)),
  envelopes: chest(
    repeat(4, (i) =>
      moved(
        `translate(0 -8) rotate(${i * 26 - 39})`,
        solid(slab(-14, -58, 28, 44), '#ee3a34', 0) + label('福', 0, -34, 17, '#ffd83a'),
      ),
    ),
  ),
});
