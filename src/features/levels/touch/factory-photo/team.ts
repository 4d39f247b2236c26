import type { Look } from '../../../../people/look';
import type { Key } from '../../../../people/movement';
import {
  BROWN_HAIR,
  bun,
  earrings,
  longHair,
  pumps,
  shoes,
  trousers,
} from '../../../../people/wardrobe/basics';
import { messyHair } from '../../../../people/wardrobe/hair';
import { eveningDress, jacket } from '../../../../people/wardrobe/modern';

export const WORK_BLUE = '#3f7fd0';

export const DIVA: Look = {
  woman: true,
  mood: 'love',
  wears: [bun(BROWN_HAIR), eveningDress('#e0384c'), earrings(), pumps('#e0384c')],
};
export const SLEEPER: Look = {
  mood: 'sleeping',
  wears: [messyHair('#a860e0'), trousers('#3c4c70'), jacket('#f890b4'), shoes()],
};
export const SIPPER: Look = {
  woman: true,
  mood: 'happy',
  wears: [longHair(), trousers('#3c4c70'), jacket(WORK_BLUE), shoes()],
};

export const DAINTY: Key = { near: [-56, -12], nearHand: 'point' };
export const OGLING: Key = { head: 16, look: [2, 0.5] };
export const NODDING: Key = { head: -20, look: [-2, -1] };
export const DANGLING: Key = { near: [-30, -80], nearHand: 'fist' };
export const HOLDING: Key = { near: [-60, -66], nearHand: 'fist' };
