/*
 * Dresses the five members of the family. The father, the granny and the girl have two looks, and
 * the better one is derived from the poor one; the son and the wife have one each.
 */
import { changedInto, type Look } from '../../../../people/look';
import {
  dirt,
  goldChain,
  hairBow,
  scarf,
  strawHat,
  sunglasses,
  sunHat,
} from '../../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  dress,
  earrings,
  GREY_HAIR,
  pearls,
  pumps,
  rags,
  shoes,
  slickHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { balding, moustache, pigtails, tightBun, wavyHair } from '../../../../people/wardrobe/hair';
import { coat, eveningDress } from '../../../../people/wardrobe/modern';
import { fan, handbag } from '../../../../people/wardrobe/things';

/**
 * The spread comes first so that the sad mood and the new list replace the look's own. The look's
 * own items are then added back behind the shared ones: the girl ends up with rags, trousers, dirt
 * and pigtails. With the spread last, the rags would be lost.
 */
const inRags = (look: Look, colour: `#${string}`): Look => ({
  ...look,
  mood: 'sad',
  wears: [rags(colour), trousers('#6c6870'), dirt(), ...look.wears],
});

export const SON: Look = {
  mood: 'happy',
  wears: [slickHair(), suit('#34508c'), trousers('#34508c'), shoes(), goldChain()],
};

/** The only one in the house who wears anything new. */
export const WIFE: Look = {
  woman: true,
  mood: 'smug',
  wears: [
    wavyHair('#b8583c'),
    eveningDress('#e83c78', '#ffd05a'),
    pumps('#e83c78'),
    pearls(),
    earrings(),
    sunHat(),
    handbag('#ffd05a'),
  ],
};

/**
 * These entries give what differs between the three, such as age, hair and the colour of the rags.
 * Trousers, dirt and mood come from inRags, so a change there reaches all of them.
 */
export const POOR = {
  father: inRags(
    { age: 'old', wears: [balding(GREY_HAIR), moustache(GREY_HAIR), strawHat()] },
    '#a8b0b4',
  ),
  granny: inRags(
    { age: 'old', woman: true, wears: [tightBun(GREY_HAIR), scarf('#8c7868')] },
    '#5c7494',
  ),
  girl: inRags({ age: 'child', woman: true, wears: [pigtails(BROWN_HAIR)] }, '#b85c54'),
};

/**
 * Each look starts from its poor counterpart and lists what is put on, so age and hair are stated
 * once, in POOR.
 */
export const WELL_OFF = {
  father: changedInto(
    POOR.father,
    suit('#8c3440', '#ffd05a'),
    trousers('#8c3440'),
    shoes(),
    sunglasses(),
  ),
  granny: changedInto(
    POOR.granny,
    trousers('#4a3c60'),
    coat('#9c54c8'),
    scarf('#ffd05a'),
    shoes(),
    earrings(),
    fan('#ff6a7a'),
  ),
  girl: changedInto(POOR.girl, dress('#ffcf4a'), shoes('#e2574c'), hairBow()),
};
