import { pictures } from '../../../../../art/drawing';
import { part, round, slab, solid } from '../../../../../art/people/part';
import { stroke } from '../../../../../art/shapes';

export default pictures({
  shackle: part(30, solid(slab(-16, -20, 32, 14), '#ff6a5c', 3)),
  key: part(
    70,
    stroke('M0-58V-8M0-56h15M0-43h12', '#a8741c', 12),
    stroke(round(0, 6, 13), '#a8741c', 12),
    stroke(`M0-58V-8M0-56h15M0-43h12${round(0, 6, 13)}`, '#ffd84a', 7),
  ),
});
