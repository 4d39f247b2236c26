import { held, inFarHand, type Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { strawHat } from '../../../../people/wardrobe/accessories';
import { hairpin, robe, tunic } from '../../../../people/wardrobe/ancient';
import { GREY_HAIR, shoes, shortHair, trousers } from '../../../../people/wardrobe/basics';
import { coiledHair, longBeard } from '../../../../people/wardrobe/hair';
import art from './pictures';

export const SINGER: Look = {
  woman: true,
  mood: 'happy',
  wears: [coiledHair(), hairpin('#ffb0c8'), robe('#62c8a0', '#eafff2'), shoes('#3c9a78')],
};

export const FERRYMAN: Look = {
  age: 'old',
  mood: 'happy',
  wears: [
    ...[shortHair(GREY_HAIR), longBeard(GREY_HAIR), strawHat()],
    ...[tunic('#b88a54'), trousers('#5a6078'), shoes()],
    inFarHand(held(art.oar)),
  ],
};

export const singing: Movement = {
  length: 1.7,
  keys: {
    0: { near: [14, -36], far: [86, 4], farHand: 'open', lean: -4, head: -7 },
    0.85: { near: [-62, -40], far: [70, -34], nearHand: 'open', lean: 4, head: 3 },
  },
};

export const rowing: Movement = {
  length: 1.3,
  keys: {
    0: { far: [84, -30], near: [52, -46], tilt: 6, lean: 8, head: -10, hip: [6, -4] },
    0.65: { far: [64, -44], near: [24, -60], tilt: -6, lean: -8, head: -2, hip: [-6, 0] },
  },
};

/** At rest he keeps the oar upright, away from his face. */
export const resting: Movement = {
  length: 2.4,
  keys: { 0: { far: [78, -40], lean: -3 }, 1.2: { far: [78, -43], lean: -1, head: 4 } },
};
