/*
 * Describes who appears in the haunted room: looks for the people, two movements, and the little
 * ghosts as props with clips. In hover hips and feet both shift by 16, from 20 to 36 and from 24
 * to 40, so the whole figure floats. An imp starts in the fool loop; when its thing is found the
 * level sets the sorry loop and plays caught once, and the wedding switches it to party. Clips
 * change the expression by swapping the face's picture, and the face is attached to the sheet, so
 * it follows the sheet's turns and stretches.
 */
import type { Picture } from '../../../../engine';
import { changedInto, fixedTo, held, inFarHand, type Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { glasses, rosette } from '../../../../people/wardrobe/accessories';
import { hairpin, officialHat, phoenixCrown, robe } from '../../../../people/wardrobe/ancient';
import { GREY_HAIR, shoes } from '../../../../people/wardrobe/basics';
import {
  balding,
  coiledHair,
  longBeard,
  moustache,
  topknot,
} from '../../../../people/wardrobe/hair';
import { prop } from '../../../../props/prop';
import art from './ghosts.pictures';

/**
 * Shared by both ghosts until ROSY replaces it.
 */
const PALE = '#e6f0ff';

/** He looks after the old theatre. */
export const KEEPER: Look = {
  age: 'old',
  mood: 'scared',
  wears: [
    balding(GREY_HAIR),
    moustache(GREY_HAIR),
    robe('#b0763c'),
    shoes(),
    inFarHand(held(art.lantern)),
  ],
};
export const SINGER: Look = {
  woman: true,
  mood: 'sad',
  complexion: PALE,
  wears: [
    coiledHair('#3a3a68'),
    robe('#eef4ff', '#8fc8e8'),
    hairpin('#8fe8e0'),
    fixedTo('face', art.rouge),
  ],
};
/** Both get their colour back at the wedding. */
export const ROSY = '#ffdcc4';
/**
 * Derived from SINGER, so the two stay one person. The level dresses her in this first and then
 * applies ROSY, as no complexion is set here.
 */
export const BRIDE = changedInto(
  SINGER,
  robe('#e8403c', '#ffd05a'),
  phoenixCrown(),
  fixedTo('face', art.rouge),
);
/** He left for the examinations eighty years ago, and has passed at last. */
export const SCHOLAR: Look = {
  mood: 'laughing',
  complexion: PALE,
  wears: [
    topknot(GREY_HAIR),
    longBeard(GREY_HAIR),
    glasses(),
    officialHat(),
    robe('#e8403c', '#ffd05a'),
    rosette(),
  ],
};

/**
 * The two keys lie a tenth of a second apart and differ by a few units in far arm and hip, so a
 * loop shivers five times a second; near arm, fist and lean are given once, as they do not move.
 */
export const tremble: Movement = {
  length: 0.2,
  keys: {
    0: { far: [76, -34], farHand: 'fist', near: [12, -16], hip: [-2, -10], lean: -4 },
    0.1: { far: [78, -31], hip: [2, -10] },
  },
};
/** Hovers, with the sleeves swaying as on the stage. */
export const hover: Movement = {
  length: 2.4,
  keys: {
    0: {
      near: [-66, -44],
      far: [84, -8],
      hip: [0, 20],
      nearFoot: [-4, 24],
      farFoot: [-8, 24],
      head: 5,
    },
    1.2: {
      near: [-74, -20],
      far: [80, -36],
      hip: [0, 36],
      nearFoot: [-8, 40],
      farFoot: [-12, 40],
      head: -4,
    },
  },
};

/** One of the little ghosts who have borrowed her things. */
export const imp = (name: string, face: Picture = art.grin) =>
  prop(name, {
    origin: [art.sheet.width / 2, art.sheet.height / 2],
    face: ['face', 30],
    parts: { sheet: { picture: art.sheet }, face: { picture: face, on: 'sheet', at: [66, 52] } },
    clips: {
      fool: {
        length: 1.2,
        loop: true,
        keys: { 0: { sheet: { turn: -6 } }, 0.6: { sheet: { turn: 6, y: -8 } } },
      },
      caught: {
        length: 0.8,
        keys: {
          0: { face: { picture: art.gasp } },
          0.15: { sheet: { y: -36, scaleY: 1.25, scaleX: 0.85 } },
          0.4: { sheet: { y: 0, scaleY: 0.85, scaleX: 1.1 } },
          0.6: { sheet: { scaleY: 1, scaleX: 1 } },
        },
      },
      sorry: {
        length: 2,
        loop: true,
        keys: { 0: { face: { picture: art.blush }, sheet: { turn: 8 } }, 1: { sheet: { y: -5 } } },
      },
      party: {
        length: 0.5,
        loop: true,
        keys: { 0: { sheet: { turn: -10 } }, 0.25: { sheet: { turn: 10, y: -26 } } },
      },
    },
  }).loop('fool');
