/*
 * Holds the looks of the courier and the heiress as plain data. The outfits for dinner and the
 * wedding are derived from the two base looks, while make-up, lips and hat are single pieces that
 * can be put on by themselves.
 */
import { changedInto, fixedTo, type Look, wearing } from '../../../../people/look';
import { hardHat, rosette, veil } from '../../../../people/wardrobe/accessories';
import {
  dress,
  earrings,
  pearls,
  pumps,
  shoes,
  shortHair,
  slickHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { wavyHair } from '../../../../people/wardrobe/hair';
import { eveningDress, jacket, sneakers } from '../../../../people/wardrobe/modern';
import art from './pictures';

export const COURIER: Look = {
  mood: 'happy',
  wears: [
    shortHair(),
    hardHat('#ff9a3c'),
    jacket('#ff9a3c'),
    trousers('#47506a'),
    sneakers('#fff'),
    fixedTo('back', art.deliveryBox, 'back'),
  ],
};

const JEWELS = [pearls(), earrings()];
export const HEIRESS: Look = {
  woman: true,
  wears: [wavyHair('#8a4a36'), dress('#8a5cd0'), pumps('#d8354a'), ...JEWELS],
};
export const AT_DINNER = wearing(HEIRESS, eveningDress('#d8354a', '#ffd05a'));
/**
 * The level takes this piece off and puts RED_LIPS on when she gets the lipstick.
 */
export const RUNNY_MAKE_UP = fixedTo('face', art.runnyMakeUp);
export const PARTY_HAT = fixedTo('head', art.partyHat, 'head');
export const RED_LIPS = fixedTo('face', art.redLips);

export const GROOM = changedInto(
  COURIER,
  ...[slickHair(), suit('#39405c'), trousers('#39405c'), shoes(), rosette()],
);
export const BRIDE = wearing(HEIRESS, eveningDress('#fff', '#ffb4c8'), veil());
