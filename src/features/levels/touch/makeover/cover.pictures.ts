/*
 * Composes the cover: the girl as she was on the left and the mirrored, posing beauty on the
 * right, before two colours parted by a slant.
 */
import { cover } from '../../../../../art/cover';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { box, shape } from '../../../../../art/shapes';
import { BEAUTY, GIRL, pose } from './cast';

export default cover(
  box(0, 0, 250, 190, 0, '#e2cdee'),
  shape('M145 0H250V190H105Z', '#ffdc8c'),
  moved('translate(60 240) scale(.74 .64)', posed(GIRL)),
  moved('translate(190 240) scale(-.64 .64)', posed(BEAUTY, { play: pose })),
);
