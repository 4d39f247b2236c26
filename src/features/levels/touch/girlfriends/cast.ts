/*
 * Describes the people of the level: three girls and those who wait for them, keyed by the meeting
 * that each girl is dressed for. `MEETINGS` is the source of the keys and also sets the order from
 * left to right on the cover.
 */
import type { Look } from '../../../../people/look';
import { cap, glasses, sunglasses } from '../../../../people/wardrobe/accessories';
import {
  GREY_HAIR,
  perm,
  shirt,
  shoes,
  shorts,
  slickHair,
  suit,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { balding, bob, tightBun, twinBuns, wavyHair } from '../../../../people/wardrobe/hair';
import { hoodie, jacket, jumper, sneakers } from '../../../../people/wardrobe/modern';

/** Whom a girl is about to meet. The signs over the three arches hang in this order. */
export const MEETINGS = ['见老公', '见闺蜜', '见父母'] as const;
/**
 * Derived from the list, so a new meeting won't compile until both records below have an entry for
 * it.
 */
export type Meeting = (typeof MEETINGS)[number];

/**
 * All three girls start in the same plain clothes, so hair and mood alone tell them apart.
 * Spreading the list gives each girl an array of her own.
 */
const IN_SPORTSWEAR = [vest('#c4ccd8'), shorts('#9aa6b8')];

export const GIRLS: Record<Meeting, Look> = {
  见老公: { woman: true, mood: 'shy', wears: [wavyHair('#7a4638'), ...IN_SPORTSWEAR] },
  见闺蜜: { woman: true, mood: 'sly', wears: [bob('#b48ae8'), ...IN_SPORTSWEAR] },
  见父母: { woman: true, mood: 'worried', wears: [tightBun(), ...IN_SPORTSWEAR] },
};

/** Who waits behind each curtain. */
export const VISITORS: Record<Meeting, readonly Look[]> = {
  见老公: [{ mood: 'love', wears: [slickHair(), suit('#46557a'), trousers('#46557a'), shoes()] }],
  见闺蜜: [
    {
      woman: true,
      mood: 'laughing',
      wears: [
        twinBuns('#ff8fb8'),
        sunglasses(),
        hoodie('#ffd84a'),
        shorts('#444'),
        sneakers('#fff'),
      ],
    },
    {
      woman: true,
      mood: 'laughing',
      wears: [bob('#f0c860'), cap('#58c8b0'), jacket('#ff7a5c'), shorts('#444'), sneakers('#fff')],
    },
  ],
  见父母: [
    {
      age: 'old',
      mood: 'happy',
      wears: [balding(GREY_HAIR), glasses(), shirt('#8aa0b0'), trousers('#55505c'), shoes()],
    },
    {
      age: 'old',
      woman: true,
      mood: 'happy',
      wears: [perm(GREY_HAIR), jumper('#c85a78'), trousers('#55505c'), shoes()],
    },
  ],
};
