import type { Look } from '../../../../people/look';
import { rosette } from '../../../../people/wardrobe/accessories';
import { hairpin, officialHat, phoenixCrown, robe } from '../../../../people/wardrobe/ancient';
import { bun, GREY_HAIR, shoes, shortHair } from '../../../../people/wardrobe/basics';
import { coiledHair, longBeard, tightBun, topknot } from '../../../../people/wardrobe/hair';

const RED = '#e0383c';
const GOLD = '#ffd868';

export const GROOM: Look = {
  mood: 'happy',
  wears: [shortHair(), robe(RED, GOLD), officialHat(), rosette(), shoes()],
};
export const BRIDE: Look = {
  woman: true,
  mood: 'shy',
  wears: [coiledHair(), robe(RED, GOLD), phoenixCrown(), shoes(RED)],
};
export const FATHER: Look = {
  age: 'old',
  mood: 'happy',
  wears: [topknot(GREY_HAIR), longBeard(GREY_HAIR), robe('#54789c'), shoes()],
};
export const MOTHER: Look = {
  woman: true,
  age: 'old',
  mood: 'happy',
  wears: [tightBun(GREY_HAIR), robe('#9c5c94'), shoes()],
};
export const MATCHMAKER: Look = {
  woman: true,
  body: 'fat',
  mood: 'worried',
  wears: [bun(), hairpin('#f8588c'), robe('#48a878', '#f888a8'), shoes()],
};
