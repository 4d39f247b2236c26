import type { Colour } from '../../art/colour';
import { combine, type Drawing, pictures, place } from '../../art/drawing';
import { portrait } from '../../art/people/still';
import { disc } from '../../art/shapes';
import { HERO, WIFE } from '../people/family';
import type { Look } from '../people/look';

/** A portrait to choose as the player's own, cut to a disc that fits into the golden ring. */
function headPicture(look: Look, ground: Colour): Drawing {
  return combine(
    104,
    104,
    `<clipPath id="disc">${disc(52, 52, 52, '')}</clipPath><g clip-path="url(#disc)">`,
    disc(52, 52, 52, ground),
    place(portrait(look), 0, -4, { width: 104 }),
    '</g>',
  );
}

export default pictures({
  headImg1: headPicture({ ...HERO, mood: 'happy' }, '#8ccdf0'),
  headImg2: headPicture({ ...WIFE, mood: 'neutral' }, '#ffd98a'),
  headImg3: headPicture(
    { hair: 'slick', hairColor: '#3a4152', glasses: true, top: 'suit', topColor: '#35406b' },
    '#b9e0a5',
  ),
  headImg4: headPicture(
    {
      hair: 'pigtails',
      hairColor: '#8a4b32',
      top: 'dress',
      topColor: '#2f9a8a',
      mood: 'happy',
    },
    '#f7b7c2',
  ),
});
