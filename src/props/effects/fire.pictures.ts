/*
 * Draws one white flame with its foot at 0 0, for fire.ts to colour.
 */
import { jointed, pictures } from '../../../art/drawing';
import { shape } from '../../../art/shapes';

export default pictures({
  flame: jointed(
    96,
    shape('M0 0C-46 0 -40 -44 -18 -62Q-4 -76 0 -94C14 -70 34 -54 34 -30Q33 0 0 0Z', '#ffffff'),
  ),
});
