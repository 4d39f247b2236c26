/*
 * Draws five pimples in the coordinates of `head`, each a red disc with a smaller pale one
 * slightly higher.
 */
import { pictures } from '../../../../../art/drawing';
import { head } from '../../../../../art/people/part';
import { disc } from '../../../../../art/shapes';

const PIMPLES = [
  [-24, 26],
  [-10, 38],
  [-30, 40],
  [46, 28],
  [42, 42],
] as const;

export default pictures({
  pimples: head(
    ...PIMPLES.map(([x, y]) => disc(x, y, 4.5, '#ee6a5c') + disc(x, y - 1, 1.6, '#ffe')),
  ),
});
