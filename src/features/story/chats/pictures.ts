import { combine, type Drawing, pictures, place } from '../../../../art/drawing';
import { box, disc, mirrored, repeat, shape, stroke } from '../../../../art/shapes';
import { sliced } from '../../../../art/ui';

// What is drawn in white takes the colours of the messenger that shows it.
const WHITE = '#fff';

const rounded = (radius: number): Drawing => {
  const size = radius * 2 + 8;
  const border = radius + 2;
  return sliced(
    combine(size, size, box(0, 0, size, size, radius, WHITE)),
    border,
    border,
    border,
    border,
  );
};

const line = (path: string) => stroke(path, WHITE, 3.5);

/** Wallpapers, to be tiled. */
const doodles = combine(
  240,
  240,
  line(
    'M30 30h36a12 12 0 0 1 12 12v10a12 12 0 0 1-12 12H46l-12 11V64a14 12 0 0 1-16-12V42a12 12 0 0 1 12-12Z',
  ),
  line('M176 44l7 14 15 2-11 11 3 15-14-7-14 7 3-15-11-11 15-2Z'),
  line('M64 196c-34-22-20-46 0-30 20-16 34 8 0 30Z'),
  line('M140 170l62-22-20 56-14-22ZM168 182l34-34'),
  disc(120, 112, 4, WHITE) +
    disc(222, 116, 3, WHITE) +
    disc(20, 126, 3, WHITE) +
    disc(116, 222, 3, WHITE),
);

const cloud = combine(
  120,
  60,
  line(
    'M112 50H26a15 15 0 1 1 5-29a20 20 0 0 1 38-2a13 13 0 0 1 19 17H104M50 36a9 9 0 1 1 9-9M26 40a5 5 0 1 1 5-5',
  ),
);

export default pictures({
  bubble: rounded(26),
  pill: rounded(40),
  /** Points to the left. */
  tail: combine(24, 28, shape('M24 0V28Q12 22 2 8Q0 4 5 5Q16 6 24 0Z', WHITE)),
  /** Lies on a square portrait, and rounds its corners. */
  frame: combine(
    112,
    112,
    `<rect x="3.5" y="3.5" width="105" height="105" rx="18" fill="none" stroke="${WHITE}" stroke-width="7"/>`,
  ),
  doodles,
  clouds: combine(280, 240, place(cloud, 10, 24), place(cloud, 150, 146, { flip: true })),
  ruled: combine(64, 64, box(0, 60, 64, 3, 0, WHITE)),

  back: combine(28, 44, stroke('M23 5L6 22L23 39', WHITE, 6.5)),
  send: combine(44, 44, shape('M4 4L42 22L4 40L10 25L26 22L10 19Z', WHITE)),
  transfer: combine(
    76,
    76,
    `<circle cx="38" cy="38" r="34" fill="none" stroke="${WHITE}" stroke-width="5"/>`,
    stroke('M22 32H54L45 22M54 44H22L31 54', WHITE, 5),
  ),
  /** A border for the ancient header, to be tiled. */
  fret: combine(
    64,
    20,
    mirrored(32, stroke('M0 17H26V3H8V10H17', WHITE, 2.5)),
    stroke('M26 17H38', WHITE, 2.5),
  ),
  /** The marker of a voice message, with one to three waves. */
  waves1: waves(1),
  waves2: waves(2),
  waves3: waves(3),
});

function waves(count: number): Drawing {
  const wave = (i: number) =>
    stroke(`M${6 + i * 9} ${17 - i * 6}q${5 + i * 4} ${5 + i * 6} 0 ${10 + i * 12}`, '#fff', 4);
  return combine(36, 44, repeat(count, wave));
}
