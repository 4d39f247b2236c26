import type { Garment, Look } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { cap, chefHat, glasses, hardHat, headband } from '../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  bun,
  dress,
  GREY_HAIR,
  longHair,
  perm,
  shoes,
  shortHair,
  skirt,
  tee,
  trousers,
  vest,
} from '../../../people/wardrobe/basics';
import {
  bob,
  crewCut,
  messyHair,
  moustache,
  pigtails,
  ponytail,
} from '../../../people/wardrobe/hair';
import { apron, hoodie, jacket, jumper } from '../../../people/wardrobe/modern';
import { chopsticks } from '../../../people/wardrobe/things';

export const inTurn = <T>(list: readonly T[], slot: number) => list[slot % list.length] as T;

const dressed = (who: Partial<Look>, ...wears: Garment[]): Look => ({
  mood: 'happy',
  ...who,
  wears: [trousers('#54587a'), shoes(), ...wears],
});

// Five cooks, seven buildings and six guests: no two stalls come out alike.
export const COOKS = [
  dressed({ body: 'fat' }, crewCut(), moustache(), chefHat(), tee('#fff'), apron('#e2574c')),
  dressed({ woman: true }, ponytail(), headband(), tee('#ffe08c'), apron('#3fa08c')),
  dressed({ body: 'muscular' }, messyHair(), headband('#fff'), vest(), apron('#44608f')),
  dressed({ woman: true, body: 'fat' }, perm(), tee('#f8a8c4'), apron('#fff')),
  dressed({ age: 'old' }, shortHair(GREY_HAIR), cap('#fff'), tee('#8ec0ec'), apron('#a8784c')),
];

export const GUESTS = [
  dressed({ woman: true }, bob(BROWN_HAIR), hoodie('#f48ab8')),
  dressed({}, shortHair(), glasses(), jacket('#4c9ad8')),
  dressed({ woman: true, age: 'child' }, pigtails(), jumper('#ffc83c'), skirt('#e2574c')),
  dressed({ body: 'fat' }, crewCut(), tee('#6cc860')),
  dressed({ woman: true, age: 'old' }, bun(GREY_HAIR), jumper('#9a64d0')),
  dressed({ body: 'thin' }, messyHair('#d8904c'), hoodie('#f08a3c')),
];

export const MODEL = dressed({ woman: true }, longHair(BROWN_HAIR), dress('#e2483f'));
export const WRECKER = dressed(
  { body: 'fat', mood: 'tired' },
  crewCut(),
  hardHat(),
  jacket('#f08a3c'),
);

/** A hungry guest beats the table with his chopsticks. */
export const drum: Movement = {
  length: 0.5,
  holds: chopsticks(),
  keys: {
    0: { near: [-34, -20], far: [66, -56], nearHand: 'fist', farHand: 'fist', head: -4 },
    0.25: { near: [-14, -54], far: [74, -18], head: 3 },
  },
};

/** Both hands at work above the counter. */
export const cook: Movement = {
  length: 0.7,
  keys: {
    0: { near: [44, -24], far: [72, -12], twist: 14, lean: 5, head: 4, look: [0.5, -0.4] },
    0.35: { near: [58, -6], far: [68, -26], lean: 1, head: 0 },
  },
};
