import { combine, pictures } from '../../../../../art/drawing';
import { box } from '../../../../../art/shapes';

export default pictures({
  /** Stretched and tinted: phones and their messages. */
  rounded: { ...combine(64, 64, box(0, 0, 64, 64, 24, '#fff')), slice: [28, 28, 28, 28] },
});
