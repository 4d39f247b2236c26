/*
 * Draws the portraits that a player can choose from, each a look set on its own ground colour.
 */
import type { Colour } from '../../art/colour';
import { combine, type Drawing, pictures, place } from '../../art/drawing';
import { portrait } from '../../art/people/still';
import { disc } from '../../art/shapes';
import { HERO, WIFE } from '../people/family';
import type { Look } from '../people/look';
import { glasses } from '../people/wardrobe/accessories';
import { BROWN_HAIR, dress, slickHair, suit } from '../people/wardrobe/basics';
import { pigtails } from '../people/wardrobe/hair';

/** A portrait to choose as the player's own, cut to a disc that fits into the golden ring. */
function headPicture(look: Look, ground: Colour): Drawing {
  // The group opened here closes in the last part, so what is to be cut to the disc must stand
  // between them.
  return combine(
    104,
    104,
    `<clipPath id="disc">${disc(52, 52, 52, '')}</clipPath><g clip-path="url(#disc)">`,
    disc(52, 52, 52, ground),
    place(portrait(look), 0, -4, { width: 104 }),
    '</g>',
  );
}

/**
 * `HeadPicture` looks these keys up by the name in the save record; a name missing here shows
 * `headImg1`.
 */
export default pictures({
  headImg1: headPicture({ ...HERO, mood: 'happy' }, '#8ccdf0'),
  headImg2: headPicture({ ...WIFE, mood: 'neutral' }, '#ffd98a'),
  headImg3: headPicture({ wears: [slickHair(), glasses(), suit('#44507a')] }, '#b9e0a5'),
  headImg4: headPicture(
    { woman: true, mood: 'happy', wears: [pigtails(BROWN_HAIR), dress('#2f9a8a')] },
    '#f7b7c2',
  ),
});
