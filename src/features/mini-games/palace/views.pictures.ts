/** What is seen through the moon gate behind each of the five. */
import { darker, lighter } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import { scatter, spot } from '../../../../art/map';
import { inside, moved, round } from '../../../../art/people/part';
import { box, disc, oval, repeat, shape, stroke } from '../../../../art/shapes';

/**
 * Kept as a path because it is used twice: to cut the scenery to the opening and to draw the line
 * around it.
 */
const GATE = round(270, 290, 226);
const BOUGHS =
  'M30 300Q110 230 130 130M96 228Q70 180 76 150M112 190Q170 140 220 96M510 260Q430 210 400 110M450 212Q400 220 370 250';

/**
 * The far ridge is paler and painted first, so the near one overlaps it. Both reach down to 540,
 * beyond the gate's lowest point at 290 + 226 = 516, so their flat base stays hidden.
 */
const hills = (colour: string) =>
  shape('M0 400Q90 290 170 370T330 350T540 340V540H0Z', lighter(colour, 0.35)) +
  shape('M0 450Q130 380 270 440T540 420V540H0Z', colour);

/** Two trees that lean in from the sides, with so many leaves or flowers. */
const trees = (count: number, leaf: (x: number, y: number, i: number) => string) =>
  stroke(BOUGHS, '#6a4438', 8) +
  repeat(count, (i) => {
    // Odd leaves go to the left tree and even ones to the right. With scatter between 0 and 1 they
    // cover 60 to 200 and 350 to 490, which keeps the middle open for the performer.
    const x = (i % 2 ? 60 : 350) + scatter(i, 1) * 140;
    // The index is passed on so that a caller can vary the colour, as the peach and maple views do
    // with every third one.
    return leaf(Math.round(x), Math.round(100 + scatter(i, 2) * 170), i);
  });

/**
 * One petal is drawn above the centre and turned by 72 degrees five times, a full circle. The
 * yellow heart comes last and covers the place where the petals meet.
 */
const flower = (x: number, y: number, r: number, colour: string) =>
  repeat(5, (n) => moved(`rotate(${n * 72} ${x} ${y})`, disc(x, y - r, r * 0.75, colour))) +
  disc(x, y, r * 0.5, '#ffe9a0');

/**
 * The order of painting makes the frame: the golden disc of radius 240 lies under scenery cut to
 * 226, so a ring 14 wide remains. The floor starts at 530 and covers the wall's lower edge at 540.
 */
const view = (wall: string, sky: string, ...scenery: string[]) =>
  combine(
    540,
    640,
    box(0, 0, 540, 540, 0, wall),
    spot(270, 290, 240, '#e0b058'),
    inside(GATE, box(0, 0, 540, 540, 0, sky), ...scenery),
    stroke(GATE, '#8c5430', 4),
    box(0, 530, 540, 110, 0, '#b87848') + box(0, 530, 540, 12, 0, '#94583a'),
    oval(270, 596, 200, 36, darker(wall, 0.2)) + oval(270, 596, 182, 29, wall),
  );

/**
 * Scenery is painted in the order listed, so hills come before the trees in front of them. The
 * moon's halo has an eight-digit colour whose last pair, 20 in hexadecimal, makes it about one
 * eighth opaque.
 */
export default pictures({
  peach: view(
    '#b84c68',
    '#e4f4f4',
    hills('#9cd08c'),
    trees(34, (x, y, i) => flower(x, y, 10, i % 3 ? '#ffb4cc' : '#f888ac')),
  ),
  moon: view(
    '#54488c',
    '#2c3468',
    repeat(24, (i) => disc(scatter(i, 4) * 540, 70 + scatter(i, 6) * 280, 2.5, '#fdf2c4')),
    disc(410, 200, 74, '#fdf2c420') + disc(410, 200, 52, '#fdf2c4'),
    stroke('M380 240h100M410 258h80M60 230h90M84 248h84', '#8484bc', 12),
    hills('#3c4c84'),
  ),
  bamboo: view(
    '#2c7868',
    '#f4f8d8',
    hills('#b4d8a0'),
    repeat(6, (i) => {
      // Three stalks stand on each side, and the gap from 164 to 384 is left for the performer.
      const x = [76, 118, 164, 384, 424, 466][i] as number;
      // The remainder shifts the joints by 0, 18 or 36, so that those of neighbouring stalks don't
      // line up. The leaves below are staggered in the same way, by 26.
      const joints = repeat(6, (n) => `M${x - 8} ${110 + n * 70 + (i % 3) * 18}h16`);
      const leaves = repeat(
        3,
        (n) =>
          `M${x} ${160 + n * 100 + (i % 3) * 26}q24-22 52-8q-26 14-52 8q-26 2-44 26q28 0 44-26`,
      );
      // The stalk is 14 wide and its joints 16, so they stand out by 1 on both sides.
      return (
        box(x - 7, 40, 14, 500, 0, i % 2 ? '#58a868' : '#7cc078') +
        stroke(joints, '#38784c', 3) +
        shape(leaves, '#3c9458')
      );
    }),
  ),
  maple: view(
    '#a8502c',
    '#ffe4b8',
    disc(430, 340, 44, '#ff9858'),
    hills('#d08858'),
    trees(36, (x, y, i) =>
      shape(
        `M${x} ${y - 20}l6 13 13-5-5 13 8 7-17 3-5 9-5-9-17-3 8-7-5-13 13 5Z`,
        i % 3 ? '#e8502c' : '#f89030',
      ),
    ),
  ),
  snow: view(
    '#44608f',
    '#c4d8ec',
    hills('#f4f8ff'),
    trees(22, (x, y) => flower(x, y, 7, '#dc3c48')),
    repeat(30, (i) => disc(scatter(i, 7) * 540, 60 + scatter(i, 8) * 360, 4, '#fff')),
  ),
});
