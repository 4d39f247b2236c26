import { combine, pictures } from '../../../../../art/drawing';
import { box, shape, stroke } from '../../../../../art/shapes';

const ARROW = 'M8 26H50V8L88 38L50 68V50H8Z';

export default pictures({
  arrow: combine(96, 76, stroke(ARROW, '#5a2d12', 9), shape(ARROW, '#ffe066')),
  /** Stretched and tinted: phones and their messages. */
  rounded: { ...combine(64, 64, box(0, 0, 64, 64, 24, '#fff')), slice: [28, 28, 28, 28] },
});
