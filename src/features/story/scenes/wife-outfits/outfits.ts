/*
 * Defines the three questions of the quiz and the looks that their answers lead to. The screen
 * takes captions and the right answer from a choice, while the show takes the looks, both for the
 * magazine pages and for what she changes into.
 */
import { WIFE, WIFE_DRESSED_UP } from '../../../../people/cast';
import { type Garment, type Look, wearing } from '../../../../people/look';
import {
  boots,
  goldChain,
  hairBow,
  scarf,
  strawHat,
  sunglasses,
} from '../../../../people/wardrobe/accessories';
import { dress, pearls, pumps, skirt, stockings, tee } from '../../../../people/wardrobe/basics';
import { apron, eveningDress, jumper, pyjamas, slippers } from '../../../../people/wardrobe/modern';

/**
 * The spread comes first so that the plain body replaces the one in WIFE.
 */
export const AS_SHE_IS: Look = { ...WIFE, body: 'plain' };
const outfit = (...garments: Garment[]) => wearing(AS_SHE_IS, ...garments);

/**
 * One index serves all: 0 is the left button and results[0], 1 is the right button and results[1].
 */
export interface Choice {
  btnArray: readonly [left: string, right: string];
  /**
   * An index, not a side: in the second choice it is 0, so the left button wins.
   */
  right: 0 | 1;
  /** What she wears after each answer. */
  results: readonly [Look, Look];
  /** How many of those are shown beforehand. */
  shown: 1 | 2;
}

/**
 * The third choice shows one page, so the look for refusing it is first seen when she wears it.
 */
export const CHOICES: readonly Choice[] = [
  {
    btnArray: ['左边', '右边'],
    right: 1,
    results: [
      outfit(eveningDress('#8ce02c', '#ff3ca8'), sunglasses(), goldChain(), slippers('#ff3ca8')),
      outfit(jumper('#fff0d8', '#f0a868'), skirt('#b8744c'), stockings('#6a5c64'), boots()),
    ],
    shown: 2,
  },
  {
    btnArray: ['左边', '右边'],
    right: 0,
    results: [
      outfit(dress('#8cc4f0'), pearls(), hairBow('#fff'), pumps('#fff')),
      outfit(pyjamas('#e8342c', '#48c858'), apron('#48c858'), strawHat(), scarf('#ffe02c')),
    ],
    shown: 2,
  },
  {
    btnArray: ['穿', '不穿'],
    right: 0,
    results: [WIFE_DRESSED_UP, outfit(tee('#a8a29c'), skirt('#8c8680'))],
    shown: 1,
  },
];
