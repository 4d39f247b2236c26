/*
 * Describes how the people of the station look, as data built from the shared wardrobe. The keeper
 * is the hero with work clothes added, while each customer joins a list of clothes to a voice, so
 * that speech and figure fit together.
 */
import { HERO } from '../../../people/family';
import { type Look, wearing } from '../../../people/look';
import { cap, glasses, goldChain, sunglasses } from '../../../people/wardrobe/accessories';
import {
  dress,
  GREY_HAIR,
  perm,
  pumps,
  shirt,
  shoes,
  shorts,
  tee,
  trousers,
  vest,
} from '../../../people/wardrobe/basics';
import { balding, crewCut, messyHair, wavyHair } from '../../../people/wardrobe/hair';
import { apron, hoodie, pyjamas, slippers, sneakers } from '../../../people/wardrobe/modern';
import type { Speaker } from '../../../sound/speech';

/**
 * The same blue as the sign and the counter, which keep their own copies in the two picture files,
 * so a new colour has to be changed there too.
 */
const UNIFORM = '#2f8fd8';

export const KEEPER = wearing(HERO, tee('#fff'), apron(UNIFORM), cap(UNIFORM));

/** They come in this order, again and again. */
export const CUSTOMERS: readonly (Look & { voice: Speaker })[] = [
  {
    voice: 'woman',
    woman: true,
    body: 'fat',
    wears: [perm(), pyjamas('#f2688c', '#fff3c4'), slippers('#ffd04a')],
  },
  {
    voice: 'boy',
    body: 'thin',
    wears: [messyHair(), glasses(), hoodie('#6cb86a'), trousers('#54608a'), sneakers('#fff')],
  },
  {
    voice: 'loud-girl',
    woman: true,
    wears: [wavyHair('#e8b45c'), dress('#a878e8'), pumps('#fff')],
  },
  {
    voice: 'old-man',
    age: 'old',
    wears: [balding(GREY_HAIR), shirt('#c8a878'), trousers('#6a5c54'), shoes()],
  },
  {
    voice: 'man',
    body: 'muscular',
    wears: [
      crewCut(),
      sunglasses(),
      vest('#44404c'),
      goldChain(),
      shorts('#e8603e'),
      slippers('#4ab0f0'),
    ],
  },
];
