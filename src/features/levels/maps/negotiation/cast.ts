/*
 * Describes the people of the night-market level and the movements made for them. A look combines
 * a mood, a build and a list of clothes, while a movement gives a length in seconds and poses
 * keyed by time within it. The level script reads both: it changes moods and clothes when
 * something is found, and it times its waits against some of these lengths.
 */
import { fixedTo, held, inFarHand, type Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { chefHat, goldChain, scarf } from '../../../../people/wardrobe/accessories';
import {
  dress,
  GREY_HAIR,
  perm,
  pumps,
  shirt,
  shoes,
  shorts,
  slickHair,
  suit,
  tee,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { crewCut, messyHair, moustache, tightBun } from '../../../../people/wardrobe/hair';
import { apron, coat, jacket } from '../../../../people/wardrobe/modern';
import art from './things.pictures';

/** The two kings of the night market, who both want its best pitch. */
export const POTATO_KING: Look = {
  mood: 'cross',
  body: 'fat',
  wears: [
    slickHair(),
    moustache(),
    jacket('#9a4a8c', '#ffd24a'),
    goldChain(),
    trousers('#4a3a58'),
    shoes(),
  ],
};
/**
 * The garlic is in his far hand because brandish, the movement he plays on the cover, raises that
 * hand.
 */
export const GARLIC_KING: Look = {
  mood: 'sly',
  body: 'muscular',
  complexion: '#f5c9a2',
  wears: [
    fixedTo('head', art.garlicHair, 'hair'),
    moustache('#8a8494'),
    suit('#f6f2ea', '#5fb356'),
    trousers('#f6f2ea'),
    shoes('#8a4a2c'),
    inFarHand(held(art.garlic)),
  ],
};
export const GUARD: Look = {
  mood: 'cross',
  body: 'muscular',
  complexion: '#e8b48c',
  wears: [crewCut(), suit('#3a3644', '#3a3644'), trousers('#3a3644'), shoes()],
};
/**
 * The script takes off what is on his head when the gas goes up and gives him messy hair and dirt,
 * so the hat has to stay a separate piece of clothing.
 */
export const COOK: Look = {
  mood: 'worried',
  body: 'fat',
  wears: [crewCut(), chefHat(), shirt('#fff'), scarf(), trousers('#565078'), shoes()],
};
/**
 * He wears no shoes, unlike the other men here. The script gives him sneakers once jiaoqi is
 * found.
 */
export const LACKEY: Look = {
  mood: 'love',
  body: 'thin',
  wears: [messyHair('#f0c03c'), vest('#4f9fe0'), shorts('#e8704a')],
};
export const LANDLADY: Look = {
  woman: true,
  mood: 'angry',
  wears: [perm(), dress('#e8587a'), apron('#fff3d8'), pumps('#8f1f2c'), inFarHand(held(art.bill))],
};
export const GRANNY: Look = {
  woman: true,
  age: 'old',
  mood: 'cross',
  wears: [tightBun(GREY_HAIR), coat('#c8504a'), scarf('#ffd24a'), inFarHand(held(art.rollingPin))],
};
export const NEIGHBOUR: Look = {
  age: 'child',
  mood: 'laughing',
  wears: [crewCut(), tee('#5fb356'), scarf()],
};

/**
 * Shared by the eating movement and the ending, where the potato king is given it to hold again.
 */
export const POTATO_IN_HAND = held(art.bittenPotato);

/**
 * One loop is one bite. Its 0.3 seconds equal BITE_SECONDS in the script, so three waits cover
 * three whole loops; change both together.
 */
export const chihongshu: Movement = {
  length: 0.3,
  holds: POTATO_IN_HAND,
  keys: {
    0: { mood: 'love', near: [26, 4], twist: 14, speaks: true, head: 6 },
    0.15: { near: [34, -12], head: -3 },
  },
};
/**
 * Its length also sets how long the cloud takes to pop up and how long the script waits before
 * unlocking anqi, so a longer movement delays the find. He drops by 34 at 0.15 and has come
 * halfway back up, to 16, at 1.1.
 */
export const fangpi: Movement = {
  length: 1.5,
  keys: {
    0: { mood: 'hurt', near: [20, -40], far: [66, -36], nearHand: 'fist', farHand: 'fist' },
    0.15: { hip: [0, 34], lean: 20, nearFoot: [0, 26], farFoot: [0, 26] },
    1.1: { mood: 'shy', hip: [0, 16], lean: 14, nearFoot: [0, 10], farFoot: [0, 10] },
  },
};
/**
 * Leans back by 8 first and then forward by 12 at 0.25, when the mouth opens. It lasts 1.4 seconds
 * but the script waits only 1, so kouqi is unlocked while he is still finishing.
 */
export const kouchou: Movement = {
  length: 1.4,
  keys: {
    0: { mood: 'laughing', lean: -8, head: -10 },
    0.25: { lean: 12, head: -8, near: [-50, -60], speaks: true },
    1.1: { lean: 10, head: -6 },
  },
};
/** Looks down at his empty stomach. */
export const rubBelly: Movement = {
  length: 1.6,
  keys: {
    0: { near: [38, -72], twist: 14, far: [58, -80], head: 8, look: [0, -3] },
    0.4: { near: [50, -84] },
    0.8: { near: [38, -96], head: 4 },
    1.2: { near: [26, -84] },
  },
};
/** Raises what is in the far hand, again and again. */
export const brandish: Movement = {
  length: 1.2,
  keys: {
    0: { far: [74, -44], farHand: 'fist', near: [-26, -68], head: 2 },
    0.6: { far: [80, -24], tilt: 14, head: -3 },
  },
};
/**
 * The foot stays raised at the same place while the hand and the heel go to and fro, with the
 * second pose at half of the 0.36 seconds so that both strokes take equally long.
 */
export const scratchFoot: Movement = {
  length: 0.36,
  keys: {
    0: { near: [56, -50], twist: 20, lean: 8, nearFoot: [66, 76], nearHeel: -60, head: -6 },
    0.18: { near: [68, -44], nearHeel: -72 },
  },
};
