import type { Colour, Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { glasses, hardHat } from '../../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  bun,
  earrings,
  GREY_HAIR,
  longHair,
  pumps,
  shirt,
  shoes,
  shortHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { balding, bob, moustache, ponytail, wavyHair } from '../../../../people/wardrobe/hair';
import { eveningDress, jacket, narrowSkirt, sneakers } from '../../../../people/wardrobe/modern';

export const BOSS: Look = {
  body: 'fat',
  mood: 'cross',
  wears: [balding(), moustache(), trousers('#403c4a'), suit('#4a4660'), shoes()],
};

export const COURIER: Look = {
  wears: [
    shortHair(),
    hardHat('#58b868'),
    trousers('#54485a'),
    jacket('#58b868'),
    sneakers('#fff'),
  ],
};

export const BEAUTY: Look = {
  woman: true,
  mood: 'shy',
  wears: [wavyHair('#e8a04c'), eveningDress('#e8384c'), earrings(), pumps('#e8384c')],
};

const HAIR = [ponytail(BROWN_HAIR), bob(), longHair('#a2584c'), bun()];
const BLOUSES: Colour[] = ['#ffb0c4', '#ffd868', '#8cc8f4', '#c4a4f0', '#8cdcc0'];

/** Four heads of hair and five blouses: no two of the ten are alike. */
export const STAFF = Array.from(
  { length: 10 },
  (_, i): Look => ({
    woman: true,
    mood: 'worried',
    wears: [
      HAIR[i % HAIR.length] ?? bob(),
      shirt(BLOUSES[i % BLOUSES.length] ?? '#fff'),
      narrowSkirt('#56608a'),
      pumps('#4a4654'),
      ...(i % 3 === 2 ? [glasses()] : []),
    ],
  }),
);

/** The two in the news. */
export const GRANNY: Look = {
  woman: true,
  age: 'old',
  mood: 'dizzy',
  wears: [bun(GREY_HAIR), shirt('#a8607c'), trousers('#54485a'), shoes()],
};
export const HELPER: Look = { ...(STAFF[0] as Look), mood: 'happy' };

/** Doubled up, with both hands on the belly. */
export const cramps: Movement = {
  length: 0.3,
  keys: {
    0: { lean: 20, head: -14, hip: [-14, -16], near: [14, -76], far: [40, -72] },
    0.15: { hip: [-8, -20] },
  },
};
