import { combine, pictures } from '../../../../art/drawing';
import { down } from '../../../../art/paint';
import { shape } from '../../../../art/shapes';

/** A beam of light behind a reward; its source is in the middle of the lower edge. */
const beam = () =>
  combine(110, 450, shape('M55 450L0 0H110Z', down('#ffe58a00', '#ffe58a90', '#fff3b8')));

export default pictures({ 'soft/beam': beam() });
