import type { Look } from '../../../../people/look';
import { eyeBags, glasses } from '../../../../people/wardrobe/accessories';
import {
  bun,
  GREY_HAIR,
  pearls,
  perm,
  pumps,
  shirt,
  shoes,
  shortHair,
  skirt,
  slickHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { ponytail } from '../../../../people/wardrobe/hair';
import { eveningDress, jacket, pyjamas, sneakers } from '../../../../people/wardrobe/modern';

export const LOOKS = {
  老师: {
    woman: true,
    wears: [ponytail(), glasses(), shirt('#f4e8d0'), skirt('#58948c'), pumps('#54485a')],
  },
  小川: {
    age: 'child',
    mood: 'tired',
    wears: [shortHair(), jacket('#4c84d0'), trousers('#4c84d0'), sneakers('#c8c0b0'), eyeBags],
  },
  爸爸: { mood: 'smug', wears: [slickHair(), suit('#6c5c88'), trousers('#54485a'), shoes()] },
  妈妈: {
    woman: true,
    mood: 'happy',
    wears: [perm(), eveningDress('#d85878'), pearls(), pumps('#d85878')],
  },
  奶奶: { woman: true, age: 'old', mood: 'worried', wears: [bun(GREY_HAIR), pyjamas('#8c84a8')] },
} satisfies Record<string, Look>;
