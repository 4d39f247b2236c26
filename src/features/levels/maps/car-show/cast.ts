/*
 * Describes how the four people of the car show are dressed and what mood they start in, plus one
 * arm movement. The scene makes people from these looks, and the pictures reuse three of them for
 * portraits with the same clothes.
 */
import type { Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { hairBow } from '../../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  bun,
  earrings,
  longHair,
  pumps,
  shirt,
  skirt,
  tee,
  trousers,
} from '../../../../people/wardrobe/basics';
import { bob, ponytail } from '../../../../people/wardrobe/hair';
import { eveningDress, hoodie, narrowSkirt, sneakers } from '../../../../people/wardrobe/modern';

/**
 * The two identity cards reuse this look with their own mood. The level returns her to this smug
 * mood after each bout of sweating.
 */
export const SALESWOMAN: Look = {
  woman: true,
  mood: 'smug',
  wears: [bun(), shirt('#38508c'), narrowSkirt('#303850'), pumps('#303850')],
};
export const REPORTER: Look = {
  woman: true,
  mood: 'determined',
  wears: [
    ponytail(BROWN_HAIR),
    hairBow(),
    hoodie('#f890b8'),
    trousers('#fff'),
    sneakers('#f890b8'),
  ],
};
export const VISITOR: Look = {
  woman: true,
  mood: 'sad',
  wears: [bob(), tee('#f8d058'), skirt('#58a890'), sneakers('#fff')],
};
/**
 * Worn by both the woman who is dragged and the hidden passenger who replaces her, so the two must
 * look alike.
 */
export const WOMAN_IN_RED: Look = {
  woman: true,
  mood: 'love',
  wears: [longHair(), eveningDress('#e03038'), earrings(), pumps('#e03038')],
};

/**
 * The hand sweeps out, in and out again within 1.2 seconds, well inside the 3 seconds the level
 * allows for sweating.
 */
export const wipeBrow: Movement = {
  length: 1.2,
  keys: {
    0.3: { near: [-30, 40], nearHand: 'open', head: 6 },
    0.6: { near: [-6, 46] },
    0.9: { near: [-30, 40], head: 4 },
  },
};
