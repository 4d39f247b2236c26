/*
 * Draws a jagged burst, a small star and a flat ring, with star outlines computed from their
 * number of rays and two radii.
 */
import { jointed, pictures } from '../../../art/drawing';
import { repeat, shape, stroke } from '../../../art/shapes';

/** The outline of a star. `ragged` shortens some of its rays by up to that share. */
const star = (rays: number, outer: number, inner: number, ragged = 0) =>
  `${repeat(rays * 2, (i) => {
    const radius = i % 2 ? inner : outer * (1 - (ragged * ((i * 2) % 3)) / 2);
    const angle = (i * Math.PI) / rays;
    const [x, y] = [Math.sin(angle) * radius, -Math.cos(angle) * radius];
    return `${i ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}`;
  })}Z`;

/**
 * The three layers of the burst have the same rays and raggedness, so their points line up. With
 * 0.28 the rays take turns at 1, 0.86 and 0.72 of full length: 84, about 72 and about 60 in the
 * outermost.
 */
export default pictures({
  burst: jointed(
    86,
    shape(star(11, 84, 42, 0.28), '#f2642f'),
    shape(star(11, 68, 34, 0.28), '#ffcf3f'),
    shape(star(11, 42, 22, 0.28), '#fffbe6'),
  ),
  star: jointed(
    22,
    stroke(star(5, 17, 9), '#d9821e', 8),
    stroke(star(5, 17, 9), '#ffd84a', 3),
    shape(star(5, 17, 9), '#ffd84a'),
  ),
  orbit: jointed(66, stroke('M-62 0a62 16 0 1 0 124 0a62 16 0 1 0 -124 0', '#ffe9a0', 4)),
});
