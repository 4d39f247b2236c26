import type { Look } from '../../../../people/look';
import { glasses } from '../../../../people/wardrobe/accessories';
import { robe } from '../../../../people/wardrobe/ancient';
import {
  dress,
  GREY_HAIR,
  pumps,
  shirt,
  shoes,
  shortHair,
  trousers,
} from '../../../../people/wardrobe/basics';
import { bob, longBeard, topknot, wavyHair } from '../../../../people/wardrobe/hair';
import { apron, jumper } from '../../../../people/wardrobe/modern';

export const LOOKS = {
  丈夫: {
    mood: 'happy',
    wears: [shortHair(), glasses(), shirt('#a8c8e8'), trousers('#54607c'), shoes()],
  },
  妻子: {
    woman: true,
    mood: 'worried',
    wears: [bob('#6e4a44'), jumper('#88c8a8'), trousers('#6a5c64'), shoes()],
  },
  保姆: {
    woman: true,
    mood: 'sly',
    wears: [wavyHair('#e8783c'), dress('#a858a8'), apron('#fff'), pumps('#a858a8')],
  },
  道士: {
    age: 'old',
    mood: 'smug',
    wears: [topknot(GREY_HAIR), longBeard(GREY_HAIR), robe('#f0c040', '#3c3848'), shoes()],
  },
} satisfies Record<string, Look>;
