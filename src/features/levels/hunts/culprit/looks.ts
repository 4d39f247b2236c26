import type { Garment, Look } from '../../../../people/look';
import { cap, goldChain } from '../../../../people/wardrobe/accessories';
import {
  BROWN_HAIR,
  longHair,
  shirt,
  shoes,
  shortHair,
  slickHair,
  tee,
  trousers,
} from '../../../../people/wardrobe/basics';
import { moustache } from '../../../../people/wardrobe/hair';
import { jacket, slippers } from '../../../../people/wardrobe/modern';
import worn from './worn.pictures';

const MINT = '#7cc8b0';

const longSkirt: Garment = {
  slot: 'hips',
  dyes: { seat: MINT, thigh: MINT, shin: MINT },
  pieces: [['gown', worn.longSkirt, MINT]],
};
export const gatheredSkirt: Garment = {
  slot: 'hips',
  dyes: { seat: MINT, thigh: MINT },
  pieces: [['gown', worn.gatheredSkirt, MINT]],
};
export const swelling: Garment = { side: 'near', pieces: [['shin', worn.swelling]] };
export const sleeves: Garment = { dyes: { upperArm: '#fff0c8', forearm: '#fff0c8' } };
export const bruise: Garment = { side: 'near', pieces: [['forearm', worn.bruise]] };
/** Over the sleeves: the cuff has slipped, and doesn't hide all of the bruise. */
export const slippedCuff: Garment = {
  side: 'near',
  pieces: [
    ['forearm', worn.bruiseEdge],
    ['forearm', worn.cuff, '#fff0c8'],
  ],
};

export const WIFE: Look = {
  woman: true,
  mood: 'sad',
  wears: [longHair(BROWN_HAIR), tee('#fff0c8'), sleeves, longSkirt, slippers('#f8a8c0')],
};

export const HUSBAND: Look = {
  mood: 'sly',
  wears: [
    slickHair(),
    moustache(),
    trousers('#7c8498'),
    jacket('#8c3c48', '#3c3048'),
    goldChain(),
    shoes(),
  ],
};

export const COURIER: Look = {
  mood: 'worried',
  wears: [shortHair(), trousers('#4a5474'), shirt('#f8a030'), shoes(), cap('#f8a030')],
};
