/*
 * Turns the state of the man into a look, and holds the looks of the others. `lookOf` is the one
 * place where progress becomes body, skin and clothes; the weakling at the start and the finished
 * charmer are two states put through it or ready for it. No mood is part of progress, so whoever
 * uses a look adds one.
 */
import { fixedTo, type Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { cap, dirt } from '../../../../people/wardrobe/accessories';
import {
  dress,
  longHair,
  pumps,
  rags,
  shoes,
  shorts,
  slickHair,
  suit,
  tee,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { bob, crewCut, messyHair, ponytail } from '../../../../people/wardrobe/hair';
import { slippers, sneakers } from '../../../../people/wardrobe/modern';
import skin from '../shared/pimples.pictures';
import art from './worn.pictures';

/**
 * Shared by the suit he wears and the picture of it, so that they match.
 */
export const NAVY = '#3c4c88';

/** What has been made of the man so far. */
export interface Progress {
  /** From 0 to `MUSCULAR`. */
  peopleStatus: number;
  /** The hair: unkempt, wet, dried. */
  faxingStatus: 'chou' | 'shi' | 'gan';
  /**
   * Adds the pimples to his face.
   */
  isHaveDouDou: boolean;
  /**
   * Slippers if true, leather shoes if not.
   */
  isTuoxie: boolean;
  /**
   * Suit and trousers if true, the orange shorts if not.
   */
  isXiZhuang: boolean;
}

export const WEAKLING: Readonly<Progress> = {
  peopleStatus: 0,
  faxingStatus: 'chou',
  isHaveDouDou: true,
  isTuoxie: true,
  isXiZhuang: false,
};

/** The muscles come limb by limb. */
const BUILDS = [
  { body: 'thin', arms: 'thin', legs: 'thin' },
  { body: 'thin', arms: 'muscular', legs: 'thin' },
  { body: 'plain', arms: 'muscular', legs: 'fat' },
  { body: 'muscular', arms: 'muscular', legs: 'fat' },
] as const;
/**
 * The last index in `BUILDS`, now 3. A `peopleStatus` beyond it finds no build, and the look would
 * silently lack a body.
 */
export const MUSCULAR = BUILDS.length - 1;

/**
 * Each state brings what he wears on top as well: rags while unkempt, a vest once washed. The suit
 * goes over that vest.
 */
const HAIR = {
  chou: [messyHair(), dirt(), rags()],
  shi: [crewCut(), fixedTo('eyes', art.drips), vest()],
  gan: [slickHair(), vest()],
};

/**
 * For `WEAKLING` this gives thin limbs, pale skin, messy hair, dirt, rags, shorts, slippers and
 * pimples. The skin darkens only at the last build, not step by step.
 */
export const lookOf = (man: Progress): Look => ({
  ...BUILDS[man.peopleStatus],
  complexion: man.peopleStatus === MUSCULAR ? '#f8c8a0' : '#f8e4c4',
  wears: [
    ...HAIR[man.faxingStatus],
    ...(man.isXiZhuang ? [suit(NAVY), trousers(NAVY)] : [shorts('#e8884c')]),
    man.isTuoxie ? slippers('#4a90d8') : shoes('#7a4428'),
    ...(man.isHaveDouDou ? [fixedTo('face', skin.pimples)] : []),
  ],
});

/**
 * Made by `lookOf`, so he can't drift from what the player ends up with.
 */
export const CHARMER: Look = {
  ...lookOf({
    peopleStatus: MUSCULAR,
    faxingStatus: 'gan',
    isHaveDouDou: false,
    isTuoxie: false,
    isXiZhuang: true,
  }),
  mood: 'smug',
};
export const STRONGMAN: Look = {
  body: 'muscular',
  complexion: '#e0a070',
  mood: 'smug',
  wears: [crewCut('#e8c060'), vest('#e2483f'), shorts('#3c3c58')],
};
export const PARTNER: Look = {
  woman: true,
  mood: 'happy',
  wears: [
    ponytail('#a8603c'),
    cap('#38b89c'),
    tee('#38b89c'),
    trousers('#454050'),
    sneakers('#fff'),
  ],
};
/**
 * Only his face is drawn, on the television, so hair is enough.
 */
export const PRESENTER: Look = { mood: 'happy', wears: [slickHair('#8a5a44')] };
export const ADMIRERS: readonly Look[] = [
  { woman: true, mood: 'love', wears: [longHair(), dress('#ff9ab0'), pumps('#fff')] },
  { woman: true, mood: 'love', wears: [bob('#e8a860'), dress('#7fd0e8'), pumps('#fff')] },
];

/**
 * The second key lies at half the length, 1.2 of 2.4. He sways between a lean of 9 and 13 and
 * doesn't straighten up.
 */
export const slouch: Movement = {
  length: 2.4,
  keys: { 0: { lean: 9, head: 6, hip: [-6, -6] }, 1.2: { lean: 13, head: 9, hip: [-8, -10] } },
};
