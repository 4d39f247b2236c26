import { combine, pictures } from '../../../../art/drawing';
import { down, glow } from '../../../../art/paint';
import { box, disc } from '../../../../art/shapes';

/** White gradients, to be tinted and stretched. They need the colours of a page for themselves. */
export default pictures({
  glow: {
    ...combine(128, 128, disc(64, 64, 64, glow('#fff', '#fffa', '#fff3', '#fff0'))),
    scale: 1,
  },
  dusk: {
    ...combine(2, 128, box(0, 0, 2, 128, 0, down('#fff0', '#fff8', '#fffe', '#fff'))),
    scale: 1,
  },
});
