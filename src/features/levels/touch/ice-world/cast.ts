import { changedInto, type Look } from '../../../../people/look';
import { boots } from '../../../../people/wardrobe/accessories';
import { GREY_HAIR, shorts, trousers, vest } from '../../../../people/wardrobe/basics';
import { balding, moustache, pigtails } from '../../../../people/wardrobe/hair';
import { coat } from '../../../../people/wardrobe/modern';

export const OLD_MAN: Look = {
  age: 'old',
  body: 'thin',
  mood: 'worried',
  wears: [balding(GREY_HAIR), moustache(GREY_HAIR), vest('#f0b060'), trousers('#54485a'), boots()],
};

/** The old man as he remembers himself. */
export const STATUE: Look = {
  ...changedInto(OLD_MAN, vest('#b8c0d0'), shorts('#8890a0'), boots('#8890a0')),
  age: 'grown',
  body: 'muscular',
  mood: 'smug',
};

export const VISITOR: Look = {
  woman: true,
  age: 'child',
  mood: 'love',
  wears: [pigtails(), trousers('#fff3da'), coat('#f06888'), boots()],
};
