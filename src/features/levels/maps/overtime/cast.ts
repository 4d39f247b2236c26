import type { Look } from '../../../../people/look';
import { glasses } from '../../../../people/wardrobe/accessories';
import { shirt, shoes, slickHair, suit, trousers } from '../../../../people/wardrobe/basics';
import { balding } from '../../../../people/wardrobe/hair';

export const BOSS: Look = {
  body: 'fat',
  mood: 'sly',
  wears: [slickHair(), suit('#3c4c74'), trousers('#3c4c74'), shoes()],
};
/** The clerk without his cap. */
export const BAREHEADED: Look = {
  body: 'thin',
  mood: 'tired',
  wears: [balding(), glasses(), shirt('#e88c74'), trousers('#54607c'), shoes()],
};
