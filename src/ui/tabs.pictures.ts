/*
 * Draws one raised tab from three nested boxes in the colours of the orange button, and exports it
 * as a sliced picture.
 */
import { combine, pictures } from '../../art/drawing';
import { box } from '../../art/shapes';
import { BUTTONS, sliced } from '../../art/ui';

const [face, gloss, edge] = BUTTONS.orange;

/** A raised tab. */
const chosen = combine(
  56,
  84,
  box(0, 0, 56, 84, 18, edge),
  box(3, 3, 50, 73, 15, face),
  box(7, 7, 42, 28, 12, gloss),
);

export default pictures({ chosen: sliced(chosen, 22, 38, 22, 26) });
