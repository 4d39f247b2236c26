import type { Look } from '../../../../people/look';
import { glasses } from '../../../../people/wardrobe/accessories';
import {
  bun,
  GREY_HAIR,
  shirt,
  shoes,
  shortHair,
  skirt,
  tee,
  trousers,
} from '../../../../people/wardrobe/basics';
import { balding, bob, moustache } from '../../../../people/wardrobe/hair';
import { apron, coat, jacket, sneakers } from '../../../../people/wardrobe/modern';

export const LOOKS = {
  老周: {
    mood: 'cross',
    wears: [shortHair('#6c6470'), moustache(), jacket('#5c7088'), trousers('#54485a'), shoes()],
  },
  妻子: {
    woman: true,
    mood: 'tired',
    wears: [bun(), shirt('#c88c98'), trousers('#6a5c64'), apron('#f0dcb0'), shoes()],
  },
  女儿: {
    woman: true,
    age: 'child',
    mood: 'worried',
    wears: [bob(), tee('#f8d060'), skirt('#5c8cd0'), sneakers('#fff')],
  },
} satisfies Record<string, Look>;

export const DOCTOR: Look = {
  age: 'old',
  mood: 'happy',
  wears: [balding(GREY_HAIR), glasses(), trousers('#54607c'), coat('#fff'), shoes()],
};
