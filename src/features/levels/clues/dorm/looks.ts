/*
 * Describes the people of the level as data: a body, a mood and a list of garments. The roommates'
 * looks also supply the face icons, so a change here shows there too. Garments that come or go
 * during the story are exported apart from the looks.
 */
import { type Garment, held, type Look, wearing } from '../../../../people/look';
import { glasses, goldChain, scarf } from '../../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  perm,
  shirt,
  shoes,
  shortHair,
  shorts,
  slickHair,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { crewCut, messyHair } from '../../../../people/wardrobe/hair';
import { coat, jacket, slippers } from '../../../../people/wardrobe/modern';
import worn from './worn.pictures';

/**
 * Not part of WEN, because he wears them only in the quarrel and on that clue's icon.
 */
export const earmuffs: Garment = { slot: 'head', pieces: [['head', worn.earmuffs]] };
/**
 * The slot is the name by which questioning() takes the mask off again.
 */
export const sleepMask: Garment = { slot: 'head', pieces: [['head', worn.sleepMask]] };
/**
 * Both pieces hang on the shin, the bare skin first and the bruise over it. The near side is the
 * leg that favourLeg spares.
 */
export const rolledTrouserLeg: Garment = {
  side: 'near',
  pieces: [
    ['shin', worn.bareShin, 'skin'],
    ['shin', worn.bruise],
  ],
};

/** Always too hot. */
export const ZHUANG: Look = {
  body: 'fat',
  wears: [crewCut(), vest(), shorts('#e2574c'), slippers('#4c9ce0')],
};

/** Rich, and it has to show. */
export const QIAN: Look = {
  mood: 'smug',
  wears: [
    slickHair('#c8563c'),
    trousers('#7a4ab0'),
    jacket('#f6c23c', '#3c3048'),
    goldChain(),
    shoes('#fff'),
  ],
};

/** Always too cold. */
export const HAN: Look = {
  body: 'thin',
  mood: 'worried',
  wears: [
    shortHair(BROWN_HAIR),
    trousers('#55607c'),
    coat('#6ca8dc'),
    scarf(),
    shoes(),
    { slot: 'head', pieces: [['head', worn.woollyHat]] },
  ],
};

/** Wants to read in peace. */
export const WEN: Look = {
  mood: 'cross',
  wears: [messyHair(), shirt('#7cc08c'), trousers('#8a7460'), shoes(), glasses()],
};

/**
 * The magnifier is part of the look, so she has it from the start in each scene, and both endings
 * must take it from her hand.
 */
export const WARDEN: Look = wearing(
  { woman: true, body: 'fat', mood: 'determined', wears: [] },
  perm('#a8a0b0'),
  shirt('#f08ca0'),
  trousers('#4a5474'),
  shoes(),
  { side: 'near', pieces: [['upperArm', worn.armband]] },
  held(worn.magnifier),
);

/** Has brought a slice of melon to watch. */
export const NEIGHBOUR: Look = wearing(
  { mood: 'happy', wears: [] },
  shortHair(),
  vest('#8cc4e8'),
  shorts('#5c7c9c'),
  slippers('#f6c23c'),
  held(worn.melon),
);
