import type { Look } from '../../../../people/look';
import {
  bun,
  GREY_HAIR,
  pearls,
  pumps,
  shirt,
  shoes,
  shortHair,
  trousers,
} from '../../../../people/wardrobe/basics';
import { wavyHair } from '../../../../people/wardrobe/hair';
import { eveningDress, jumper, slippers } from '../../../../people/wardrobe/modern';

export const MOTHER: Look = {
  woman: true,
  age: 'old',
  mood: 'cross',
  wears: [bun(GREY_HAIR), shirt('#7888a8'), trousers('#4c4858'), shoes()],
};
export const SON: Look = {
  mood: 'worried',
  wears: [shortHair(), jumper('#78b088'), trousers('#54607c'), slippers('#58a8d8')],
};
export const WIFE: Look = {
  woman: true,
  mood: 'disgusted',
  wears: [wavyHair('#a84830'), eveningDress('#9c58b8'), pearls(), pumps('#9c58b8')],
};
