import type { Look } from '../../../../people/look';
import type { Key, Movement } from '../../../../people/movement';
import { into } from '../../../../people/movements/basics';
import { BROWN_HAIR, shorts, vest } from '../../../../people/wardrobe/basics';
import { bob, messyHair } from '../../../../people/wardrobe/hair';
import { pyjamas } from '../../../../people/wardrobe/modern';

export const WIFE: Look = {
  woman: true,
  mood: 'tired',
  wears: [bob(BROWN_HAIR), pyjamas('#f8a8c0')],
};
export const HUSBAND: Look = {
  body: 'fat',
  mood: 'sleeping',
  wears: [messyHair(), shorts('#5c9cdc'), vest()],
};

/** The bed is seen from above: who lies in it stands, clear of the floor and so without a shadow. */
export const inBed = into({ level: 20 });

export const ARM_OUT: Key = { near: [-70, -56], nearHand: 'open' };
export const LEGS_APART: Key = { nearFoot: [-26, 0], farFoot: [22, 0] };
export const PHONE_IN_HAND: Key = { near: [-56, -74], nearHand: 'fist' };

/** Her foot arrives after a second. */
export const kickOut: Movement = {
  length: 1.8,
  keys: {
    0: { mood: 'angry', near: [-50, -50], nearHand: 'fist', farHand: 'fist' },
    0.85: { farFoot: [-24, 44], lean: 8, farHeel: 30 },
    1: { farFoot: [110, 80], farHeel: -70, lean: -16, hip: [16, -3] },
    1.5: { farFoot: [104, 76], farHeel: -60, lean: -14, hip: [16, -3] },
  },
};
