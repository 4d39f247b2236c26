/*
 * Draws the round button that leads to the dealer: a cream disc with a gold rim, the character 收
 * and a money bag.
 */
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { disc, label } from '../../../../art/shapes';
import { CREAM, GOLD } from '../../../../art/ui';

export default pictures({
  dealer: combine(
    92,
    92,
    disc(46, 48, 44, GOLD) + disc(46, 48, 39, CREAM),
    label('收', 43, 61, 46, '#8c231d'),
    place(thing('money-bag', { size: 38 }), 56, 52),
  ),
});
