import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { face } from '../../../../art/people/still';
import { disc } from '../../../../art/shapes';
import { CREAM, GOLD } from '../../../../art/ui';
import { MERCHANT } from '../../../people/cast';

export default pictures({
  dealer: combine(
    92,
    92,
    disc(46, 48, 44, GOLD) + disc(46, 48, 39, CREAM),
    place(face(MERCHANT), -2, -6, { width: 96 }),
    place(thing('money-bag', { size: 38 }), 56, 52),
  ),
});
