import { type Look, wearing } from '../../../../people/look';
import { boots, dirt, strawHat } from '../../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  bandagedFoot,
  GREY_HAIR,
  shortHair,
  shorts,
  tee,
  trousers,
} from '../../../../people/wardrobe/basics';
import { fullBeard, ponytail } from '../../../../people/wardrobe/hair';
import { jumper, slippers } from '../../../../people/wardrobe/modern';

export const TOURIST: Look = {
  woman: true,
  mood: 'happy',
  wears: [ponytail(BROWN_HAIR), tee('#ff7a6a'), shorts('#fff3da'), slippers('#ffd84a')],
};
export const CASTAWAY: Look = { ...wearing(TOURIST, dirt(), bandagedFoot()), mood: 'sad' };

export const SKIPPER: Look = {
  body: 'fat',
  complexion: '#f0c098',
  wears: [
    shortHair(GREY_HAIR),
    fullBeard(GREY_HAIR),
    strawHat(),
    jumper('#4c9c84'),
    trousers('#3f4a6b'),
    boots(),
  ],
};
