/*
 * Holds, as plain data, how the people at the stall are dressed and which movement a customer
 * makes while waiting. A look is a build, a mood and a list of garments, which the wardrobe
 * helpers make from colours. The customers sit in one table keyed by kind, so whoever knows a
 * walker's kind can fetch both clothes and movement from it. Staff, thief and neighbours are bare
 * looks, because no kind leads to them. The drawings for the frog's hat, the megaphone and the
 * sack come from the pictures beside this.
 */
import { type Garment, held, inFarHand, type Look } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { foldArms, point, talk } from '../../../people/movements/basics';
import { clap, think } from '../../../people/movements/feelings';
import {
  boots,
  cap,
  faceMask,
  glasses,
  goldChain,
  hairBow,
  scarf,
  sunglasses,
} from '../../../people/wardrobe/accessories';
import {
  bun,
  GREY_HAIR,
  perm,
  shoes,
  shortHair,
  skirt,
  slickHair,
  suit,
  trousers,
} from '../../../people/wardrobe/basics';
import {
  balding,
  bob,
  messyHair,
  moustache,
  ponytail,
  twinBuns,
} from '../../../people/wardrobe/hair';
import { apron, coat, hoodie, jacket, jumper, sneakers } from '../../../people/wardrobe/modern';
import { handbag, money } from '../../../people/wardrobe/things';
import art from './pictures';
import type { KindName } from './trade';

/**
 * The lists in `changes` are partial outfits: the auntie's name hair, coat and scarf or glasses,
 * but no trousers or shoes. An empty list among them brings no garment of its own.
 */
interface Figure {
  look: Look;
  waits: Movement;
  /** Those who come often are not all dressed alike. */
  changes?: Garment[][];
}

/**
 * `Record` makes the type checker ask for an entry for each kind in `KindName`, so a new kind
 * doesn't compile until it is dressed here. The rich man's entry also feeds the portrait in
 * `quanbaoDialog`, so a change to his clothes or waiting movement shows there too.
 */
export const CUSTOMERS: Record<KindName, Figure> = {
  /** A mine owner, all gold. */
  fuweng: {
    look: {
      body: 'fat',
      mood: 'smug',
      wears: [
        slickHair(),
        moustache(),
        sunglasses(),
        trousers('#f6efe0'),
        suit('#f2bc3c', '#b8323a'),
        goldChain(),
        shoes('#8a5230'),
        money(),
      ],
    },
    waits: talk,
  },
  /** An auntie on her way from the square dance. */
  baozupo: {
    look: {
      woman: true,
      body: 'fat',
      wears: [
        perm('#9a4a6c'),
        trousers('#54485a'),
        coat('#e2574c'),
        scarf('#7ad0a8'),
        shoes(),
        handbag('#f0b040'),
      ],
    },
    waits: point,
    changes: [
      [],
      [perm('#54434a'), coat('#3fa08c'), scarf('#ffd04a')],
      [bun(GREY_HAIR), coat('#d870a8'), scarf('#fff')],
      [bun('#8a5a44'), coat('#f09a3c'), glasses()],
    ],
  },
  /** The barber's apprentice. */
  huangmao: {
    look: {
      body: 'thin',
      mood: 'smug',
      wears: [messyHair('#ffd84e'), jacket('#8a5cd0'), trousers('#3c4460'), sneakers('#fff')],
    },
    waits: foldArms,
    changes: [[], [slickHair('#ffd84e'), jacket('#3c4460', '#e2574c')]],
  },
  /** A pensioner who collects everything. */
  huoyunxieshen: {
    look: {
      age: 'old',
      wears: [
        balding(GREY_HAIR),
        moustache(GREY_HAIR),
        cap('#6a7c9a'),
        trousers('#54485a'),
        coat('#a8784c'),
        boots(),
      ],
    },
    waits: think,
  },
  /** A clerk after overtime. */
  clerk: {
    look: {
      woman: true,
      mood: 'tired',
      wears: [bob('#6e4a44'), glasses('#c8483c'), jumper('#4c9ad8'), skirt('#44507a'), boots()],
    },
    waits: think,
  },
  /** A student in a frog's hat. */
  qingwaren: {
    look: {
      mood: 'happy',
      wears: [
        shortHair(),
        { slot: 'head', pieces: [['head', art.frogHat]] },
        hoodie('#6cc860'),
        trousers('#f0e0b0'),
        sneakers('#f0a040'),
      ],
    },
    waits: clap,
  },
};

/**
 * Mask, hoodie and trousers share one dark colour, so change all three together.
 */
export const THIEF: Look = {
  woman: true,
  body: 'thin',
  mood: 'sly',
  wears: [ponytail(), faceMask('#403c4a'), hoodie('#403c4a'), trousers('#403c4a'), shoes()],
};

/**
 * Cap and apron are the same orange, which makes them read as a uniform.
 */
export const SALESPERSON: Look = {
  woman: true,
  mood: 'happy',
  wears: [
    ponytail('#8a5a44'),
    cap('#f08a3c'),
    jumper('#fff3d8'),
    trousers('#54485a'),
    apron('#f08a3c'),
    shoes(),
  ],
};

/**
 * Hair and skirt repeat one pink.
 */
export const HOST: Look = {
  woman: true,
  mood: 'happy',
  wears: [
    twinBuns('#f48ab8'),
    hairBow('#fff'),
    hoodie('#7ad8e8'),
    skirt('#f48ab8'),
    sneakers('#fff'),
  ],
};

/** The neighbours at the fair, who are dressed for the weather. */
export const FISHMONGER: Look = {
  body: 'fat',
  mood: 'smug',
  wears: [shortHair(), moustache(), cap('#8a5c3c'), coat('#48845c'), scarf('#e8d8b8')],
};

/**
 * Like the fishmonger, she has neither trousers nor shoes in her list.
 */
export const SWEET_SELLER: Look = {
  woman: true,
  age: 'old',
  mood: 'happy',
  wears: [bun(GREY_HAIR), coat('#8a5cd0'), scarf('#ffd04a')],
};

/**
 * `hawk` calls this while the module loads, so it has to stand above that constant; moved below,
 * it would throw on import.
 */
const megaphone = () => held(art.megaphone);
/**
 * `inFarHand` wraps the held sack, which puts it in the other hand from the one that `held` alone
 * would use.
 */
export const sack = () => inFarHand(held(art.sack));

/** The megaphone before his mouth, the other arm waving people over. */
export const hawk: Movement = {
  length: 0.9,
  holds: megaphone(),
  keys: {
    0: {
      speaks: true,
      near: [52, -12],
      twist: 20,
      far: [-60, -40],
      farHand: 'open',
      lean: 3,
      head: -6,
    },
    0.45: { near: [56, -4], far: [-76, -10], lean: -2, head: -10, tilt: -8 },
  },
};
