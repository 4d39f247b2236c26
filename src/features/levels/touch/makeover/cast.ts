/*
 * Dresses the people of the level and gives two poses. What the girl loses or gains is kept in
 * constants of its own, because the level has to name the same garment when it takes it off or
 * puts it on. BEAUTY is put together from the same wig, make-up and powder, so the girl at the
 * party matches the one who was groomed.
 */
import { fixedTo, type Garment, type Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { hairBow, headband } from '../../../../people/wardrobe/accessories';
import {
  bun,
  dress,
  earrings,
  pearls,
  pumps,
  shoes,
  shortHair,
  shorts,
  slickHair,
  suit,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { messyHair, pigtails, wavyHair } from '../../../../people/wardrobe/hair';
import { eveningDress, slippers, sneakers } from '../../../../people/wardrobe/modern';
import skin from '../shared/pimples.pictures';
import art from './worn.pictures';

/**
 * Also the colour of the drawn dress, so that the worn one and the one she is given agree.
 */
export const RED = '#e83858';
export const WOOL = '#9a62d8';
const PALE = '#fff0e6';

export const PIMPLES = fixedTo('face', skin.pimples);
export const LEG_HAIR = fixedTo('shin', art.legHair);
export const MAKE_UP = fixedTo('face', art.makeUp);
export const WIG = wavyHair('#6a4038');
/**
 * The shins are dyed and the knit is laid over them in the same wool as the ball of yarn.
 */
export const STOCKINGS: Garment = { dyes: { shin: WOOL }, pieces: [['shin', art.knit]] };
/**
 * Only a part of a look, so it can be spread into BEAUTY or handed to become without touching the
 * rest.
 */
export const POWDERED: Partial<Look> = { complexion: PALE };

/**
 * Two hair styles merged into one garment: their pieces are joined in order under the single hair
 * slot, and a style without pieces adds none.
 */
const RATS_NEST: Garment = {
  slot: 'hair',
  pieces: [pigtails(), messyHair()].flatMap(({ pieces = [] }) => pieces),
};

/**
 * The body agrees with the level's first figure, which is applied again at the start.
 */
export const GIRL: Look = {
  woman: true,
  body: 'fat',
  complexion: '#ecc49c',
  mood: 'sad',
  wears: [
    RATS_NEST,
    hairBow(),
    vest('#ffd45c'),
    shorts('#5a9ad0'),
    slippers('#f08aa0'),
    PIMPLES,
    LEG_HAIR,
  ],
};
export const BEAUTY: Look = {
  woman: true,
  ...POWDERED,
  mood: 'laughing',
  wears: [WIG, MAKE_UP, eveningDress(RED, '#ffd05a'), pearls(), earrings(), pumps(RED)],
};
export const COACH: Look = {
  body: 'muscular',
  complexion: '#f0b88c',
  mood: 'smug',
  wears: [shortHair('#c8843c'), headband(), vest('#38b89c'), shorts('#3c3c58'), sneakers('#fff')],
};
export const EX: Look = {
  mood: 'love',
  wears: [slickHair(), suit('#5a6a98'), trousers('#5a6a98'), shoes()],
};
export const FIANCEE: Look = {
  woman: true,
  mood: 'angry',
  wears: [bun('#e8b060'), dress('#fff', '#f8c8d8'), pumps('#fff')],
};

/** Both arms are up, so that what grows under them shows. */
export const scratchHead: Movement = {
  length: 0.7,
  keys: {
    0: { near: [-88, 30], far: [92, 26], head: -3 },
    0.35: { near: [-86, 42], far: [94, 18], head: 0 },
  },
};
/** A hand on the hip, the other in the hair. */
export const pose: Movement = {
  length: 2,
  keys: {
    0: { near: [-34, -66], far: [74, 22], farHand: 'open', hip: [6, 0], lean: -4, head: -5 },
    1: { far: [80, 12], hip: [-2, 0], head: 2 },
  },
};
