/*
 * Dresses the people of the tavern. `DiningRoom` picks guests, waiter and cashier from here, and
 * `Renovation` takes the builder together with the movement of his blows. Guests are chosen by a
 * running number modulo the length of the list: restaurant 2 has the numbers 8 to 11, which give
 * the looks 8, 9, 10 and 0. Cashiers are chosen by level minus one, so the order of that list is
 * the order of her training.
 */
import { held, type Look, wearing } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import {
  bowTie,
  cap,
  glasses,
  goldChain,
  hairBow,
  hardHat,
  rosette,
  scarf,
} from '../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  bun,
  dress,
  earrings,
  GREY_HAIR,
  longHair,
  pearls,
  perm,
  pumps,
  shirt,
  shoes,
  shortHair,
  skirt,
  slickHair,
  suit,
  tee,
  trousers,
} from '../../../people/wardrobe/basics';
import {
  balding,
  bob,
  crewCut,
  messyHair,
  moustache,
  ponytail,
  twinBuns,
} from '../../../people/wardrobe/hair';
import { apron, hoodie, jacket, jumper, sneakers } from '../../../people/wardrobe/modern';
import { bowl, money } from '../../../people/wardrobe/things';
import art from './pictures';

/** The storeys take their guests from here in turn. A prime number of them keeps the tables apart. */
export const GUESTS: Look[] = [
  { wears: [shortHair(), trousers('#44506c'), jacket('#4a84c8'), sneakers('#fff')] },
  { woman: true, wears: [longHair(BROWN_HAIR), dress('#f2688c'), pumps('#fff')] },
  {
    age: 'old',
    wears: [balding(GREY_HAIR), glasses(), trousers('#54485a'), shirt('#c8b088'), shoes()],
  },
  {
    woman: true,
    body: 'fat',
    wears: [perm('#9a4a6c'), trousers('#54485a'), jumper('#e2574c'), shoes()],
  },
  {
    body: 'fat',
    wears: [slickHair(), moustache(), trousers('#3a3a48'), suit('#3a3a48'), goldChain(), shoes()],
  },
  { woman: true, wears: [bob(), glasses(), skirt('#3c5488'), shirt('#fff'), pumps('#3a2a2a')] },
  { wears: [messyHair(BROWN_HAIR), trousers('#54485a'), hoodie('#6cc860'), sneakers('#f99c22')] },
  { woman: true, wears: [ponytail(), trousers('#4a84c8'), tee('#ffd04a'), sneakers('#fff')] },
  { woman: true, age: 'old', wears: [bun(GREY_HAIR), dress('#8c6ab0'), pearls(), shoes()] },
  { body: 'muscular', wears: [crewCut(), trousers('#4c6c4c'), tee('#f0683a'), shoes()] },
  { woman: true, wears: [twinBuns(), dress('#6cc8d8'), pumps('#d8546c')] },
];

/**
 * One look serves the waiters of all storeys. The mood is part of the look here, while the guests
 * get theirs from `DiningRoom`.
 */
export const WAITER: Look = {
  mood: 'happy',
  wears: [
    shortHair(),
    cap('#b8322c'),
    trousers('#3a2a2a'),
    shirt('#b8322c'),
    apron('#fff'),
    shoes(),
    bowl(),
  ],
};

/**
 * The hammer is held as part of the look, so it follows the hand when `chui` swings the arm.
 */
export const BUILDER: Look = {
  mood: 'determined',
  wears: [crewCut(), hardHat(), trousers('#44506c'), jacket('#f0683a'), shoes(), held(art.hammer)],
};

/** The builder's blows. */
export const chui: Movement = {
  length: 0.6,
  keys: {
    0: { near: [66, -14], twist: 20, tilt: 35, lean: -3 },
    0.35: { near: [72, 0], tilt: 20, lean: -5 },
    0.45: { near: [74, -34], tilt: 85, lean: 9 },
  },
};

/**
 * The base of all five cashier looks, to which `wearing` adds the clothes of a level. A change
 * here therefore shows at each level. The first of the finished looks also dresses the figure that
 * stays hidden until somebody is hired.
 */
const CASHIER: Look = {
  woman: true,
  mood: 'happy',
  wears: [bun(), skirt('#54485a'), shirt('#fff'), pumps('#3a2a2a')],
};

/** She dresses better with each level, from 1 to 5. */
export const CASHIERS: Look[] = [
  wearing(CASHIER, apron('#f8a8c8')),
  wearing(CASHIER, shirt('#8fd0f0'), bowTie(), hairBow()),
  wearing(CASHIER, jacket('#3ca890'), scarf('#ffd04a'), glasses()),
  wearing(CASHIER, suit('#3c5488'), earrings(), money()),
  wearing(CASHIER, suit('#f2bc3c'), rosette(), earrings(), money()),
];
