/*
 * Composes four photographs, each with the hero at the left and one relative facing him from the
 * right, and the pen that writes in the notebook. A photograph takes two colours and then its
 * contents.
 */
import { pictures } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { actor, item, photo } from '../../../../art/people/photo';
import { label } from '../../../../art/shapes';
import { BROTHER, HERO, HERO_IN_VEST, MOTHER, WIFE } from '../../../people/cast';
import { wearing } from '../../../people/look';
import { foldArms, point } from '../../../people/movements/basics';
import { shiver, startle } from '../../../people/movements/feelings';
import { rosette } from '../../../people/wardrobe/accessories';
import { apron } from '../../../people/wardrobe/modern';
import { mop } from '../../../people/wardrobe/things';

/**
 * Shared by the four who stand on the right, between x = 280 and 336. Where one of them also has a
 * movement, the object is spread and `play` added to the copy.
 */
const LEFT = { left: true, time: 0.5 };

/**
 * Things joined with + form one drawing, and the later one is painted on top: the sparkles lie
 * over the watch.
 */
export default pictures({
  wedding: photo(
    '#d8544c',
    '#a02d2c',
    label('囍', 210, 110, 84, '#ffe08c'),
    actor(wearing(HERO, rosette()), 'happy', 110),
    actor(WIFE, 'shy', 310, LEFT),
  ),
  chores: photo(
    '#ecd6ae',
    '#b9825a',
    actor(wearing(HERO, apron('#f0a860'), mop()), 'tired', 100),
    item('bucket', 214, 256, 72),
    actor(MOTHER, 'cross', 324, { ...LEFT, play: foldArms }),
  ),
  watch: photo(
    '#8a74b4',
    '#5a4884',
    actor(HERO, 'shocked', 96, { play: startle, time: 0.3 }),
    item('watch', 196, 240, 76, 30) + item('sparkles', 212, 186, 44),
    actor(BROTHER, 'sly', 336, { ...LEFT, play: point }),
  ),
  street: photo(
    '#56648c',
    '#dfe8f4',
    item('snowflake', 40, 50, 40) + item('snowflake', 380, 90, 48),
    actor(HERO_IN_VEST, 'sad', 140, { play: shiver }),
    actor(WIFE, 'happy', 280, LEFT),
  ),
  pen: thing('fountain-pen', { size: 130 }),
});
