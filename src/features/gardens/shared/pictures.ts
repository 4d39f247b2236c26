/*
 * Draws the blank sign on which each plot writes its good's name.
 */
import { combine, pictures } from '../../../../art/drawing';
import { slab } from '../../../../art/map';
import { box } from '../../../../art/shapes';

export default pictures({
  sign: combine(156, 48, slab(2, 2, 152, 44, '#c8904c', 8), box(7, 7, 142, 34, 5, '#fff3da')),
});
