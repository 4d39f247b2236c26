import type { Colour } from '../../../../art/colour';
import { combine, type Drawing, type PictureSet, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { portrait } from '../../../../art/people/still';
import { disc } from '../../../../art/shapes';
import { HERO, WIFE } from '../../../people/family';
import type { Look } from '../../../people/look';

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

export default [
  {
    bundle: 'CommonRes',
    pictures: {
      // Marks what leads to the settings.
      'ui/gear': combine(
        40,
        40,
        disc(20, 20, 20, '#fff'),
        place(thing('gear', { size: 34 }), 3, 3),
      ),
      'texture/headImg1': headPicture({ ...HERO, mood: 'happy' }, '#8ccdf0'),
      'texture/headImg2': headPicture({ ...WIFE, mood: 'neutral' }, '#ffd98a'),
      'texture/headImg3': headPicture(
        { hair: 'slick', hairColor: '#3a4152', glasses: true, top: 'suit', topColor: '#35406b' },
        '#b9e0a5',
      ),
      'texture/headImg4': headPicture(
        {
          hair: 'pigtails',
          hairColor: '#8a4b32',
          top: 'dress',
          topColor: '#2f9a8a',
          mood: 'happy',
        },
        '#f7b7c2',
      ),
    },
  },
  {
    bundle: 'GameRes',
    pictures: {
      yinXiao: thing('musical-notes', { size: 56, tint: '#d9663f' }),
      zhenDong: thing('vibration-mode', { size: 56 }),
    },
  },
] satisfies PictureSet[];
