import type { Look } from '../../../../people/look';
import { boots, headband } from '../../../../people/wardrobe/accessories';
import {
  belt,
  bun,
  dress,
  earrings,
  GREY_HAIR,
  longHair,
  perm,
  pumps,
  shortHair,
  tee,
  trousers,
} from '../../../../people/wardrobe/basics';
import { ponytail, wavyHair } from '../../../../people/wardrobe/hair';
import { coat, jumper, slippers } from '../../../../people/wardrobe/modern';

export const GUEST: Look = {
  woman: true,
  body: 'thin',
  mood: 'tired',
  wears: [
    longHair('#b8486c'),
    trousers('#f8c8d4'),
    tee('#fff'),
    coat('#f8c8d4'),
    belt('#fff'),
    slippers('#f08ca0'),
  ],
};

export const FAINTED: Look = { ...GUEST, complexion: '#f0f4f8', mood: 'dizzy' };

/** Her friend, her colleague and the plumber. */
export const SUSPECTS = [
  {
    woman: true,
    mood: 'worried',
    wears: [ponytail(), trousers('#6cb8a0'), tee('#f8d860'), slippers('#4c9ce0')],
  },
  {
    woman: true,
    mood: 'smug',
    wears: [wavyHair('#d89c48'), dress('#8c5cc8'), earrings(), pumps('#e2403c')],
  },
  {
    woman: true,
    body: 'fat',
    wears: [
      perm(),
      earrings(),
      trousers('#4a5474'),
      jumper('#34487c'),
      boots('#f6c23c'),
      headband('#f6c23c'),
    ],
  },
] as const satisfies Look[];

/** The regulars, who miss nothing. */
export const BATHERS = [
  { woman: true, age: 'old', mood: 'shocked', wears: [shortHair(GREY_HAIR), tee('#e8584c')] },
  { woman: true, body: 'fat', mood: 'scared', wears: [shortHair(), tee('#8c5cc8')] },
] as const satisfies Look[];

export const SCRUBBER: Look = {
  woman: true,
  body: 'muscular',
  mood: 'smug',
  wears: [bun(), trousers('#54434a'), tee('#e8584c'), slippers('#fff')],
};
