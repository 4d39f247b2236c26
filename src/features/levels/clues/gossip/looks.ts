/*
 * Dresses the four villagers and the skeleton that lightning shows. Looks are plain data, turned
 * into people by the scene and by strike. Garments that change hands during the duel are named
 * constants, so that the look and the code that removes or adds them speak of the same object.
 */
import { fixedTo, type Garment, held, inFarHand, type Look } from '../../../../people/look';
import { strawHat } from '../../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  bun,
  dress,
  GREY_HAIR,
  perm,
  pumps,
  shirt,
  shoes,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { balding, moustache, wavyHair } from '../../../../people/wardrobe/hair';
import worn from './worn.pictures';

/**
 * Worn from the start and lost in the third exchange she loses; the binoculars follow in the
 * fourth.
 */
export const blossoms = fixedTo('chest', worn.blossoms);
export const binoculars = fixedTo('chest', worn.binoculars, 'neck');
/**
 * Shared by three wearers: the gossip after her second loss, the girl after her last life, and the
 * skeleton.
 */
export const frizz = fixedTo('head', worn.frizz, 'hair');

export const GOSSIP: Look = {
  woman: true,
  age: 'old',
  body: 'fat',
  mood: 'sly',
  wears: [
    perm(GREY_HAIR),
    shirt('#e2404c'),
    trousers('#3f7a5c'),
    shoes(),
    blossoms,
    binoculars,
    inFarHand(held(worn.fan)),
  ],
};

export const GIRL: Look = {
  woman: true,
  mood: 'happy',
  wears: [wavyHair(BROWN_HAIR), dress('#58b8e8', '#ffe27a'), pumps('#fff')],
};

export const GRANNY: Look = {
  woman: true,
  age: 'old',
  mood: 'sly',
  wears: [bun(GREY_HAIR), shirt('#8a6cc0'), trousers('#4a4458'), shoes()],
};

export const GRANDPA: Look = {
  age: 'old',
  mood: 'sly',
  wears: [
    balding(GREY_HAIR),
    moustache(GREY_HAIR),
    vest(),
    trousers('#5a6c8c'),
    shoes(),
    strawHat(),
  ],
};

/**
 * The same colour as the X_RAY background of the skull drawing; if they differ, the disc behind
 * the skull stands out from the body.
 */
const DARK = '#2a2c54';
const LIMBS = ['upperArm', 'forearm', 'thigh', 'shin'] as const;

/**
 * One bone drawing serves all four limb parts, next to the skull and the ribs.
 */
const bones: Garment = {
  pieces: [
    ['eyes', worn.skull],
    ['chest', worn.ribs],
    ...LIMBS.map((limb) => [limb, worn.bone] as const),
  ],
};

/** What a flash of lightning shows of anybody. */
export const X_RAYED: Look = { complexion: DARK, mood: 'shocked', wears: [frizz, bones] };
