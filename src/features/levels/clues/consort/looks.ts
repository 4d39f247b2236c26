/*
 * Defines what the king and the consort wear, as data for the scene and the cover. Her outfits are
 * all derived from CONSORT through changedInto, and take their cloth and trim from COLOURS, so
 * what she wears agrees with those shared colours. The fox parts are kept separate, to be added on
 * top of an outfit.
 */
import { changedInto, fixedTo, type Look, wearing } from '../../../../people/look';
import { headband } from '../../../../people/wardrobe/accessories';
import {
  cape,
  coronet,
  crown,
  dragonRobe,
  hairpin,
  phoenixCrown,
  robe,
  tunic,
} from '../../../../people/wardrobe/ancient';
import { earrings, shoes, stockings, trousers } from '../../../../people/wardrobe/basics';
import { coiledHair, fullBeard, topknot } from '../../../../people/wardrobe/hair';
import { slippers } from '../../../../people/wardrobe/modern';
import { fan } from '../../../../people/wardrobe/things';
import { COLOURS, type Outfit } from './colours';
import worn from './worn.pictures';

const { quilted, peach, moon, hen, phoenix } = COLOURS;

export const KING: Look = {
  body: 'fat',
  mood: 'happy',
  wears: [topknot(), fullBeard(), crown(), dragonRobe(), shoes()],
};

/** In what she likes best. */
export const CONSORT: Look = {
  woman: true,
  wears: [coiledHair(), tunic('#a8e0cc', '#fff'), trousers('#fff3e0'), slippers('#f7a8bc')],
};

/**
 * Typed by Outfit, so a key added to COLOURS does not compile until it has a look here. The
 * quilted jacket alone also sets body and cheeks; these come after the spread, since the later
 * keys win.
 */
export const DRESSED: Record<Outfit, Look> = {
  quilted: {
    ...changedInto(
      CONSORT,
      tunic(quilted.cloth, quilted.trim),
      trousers(quilted.trim),
      shoes(),
      headband(quilted.trim),
      fixedTo('chest', worn.peonies, 'over'),
    ),
    body: 'fat',
    cheeks: 'plain',
  },
  peach: changedInto(
    CONSORT,
    robe(peach.cloth, peach.trim, '#f2688c'),
    fixedTo('gown', worn.blossoms, 'over'),
    shoes(peach.cloth),
    hairpin(peach.cloth),
    fan(),
  ),
  moon: changedInto(
    CONSORT,
    robe(moon.cloth, moon.trim),
    fixedTo('gown', worn.moon, 'over'),
    cape('#fff'),
    shoes(moon.cloth),
    coronet('#eef2ff'),
    earrings('#fff'),
  ),
  hen: changedInto(
    CONSORT,
    tunic(hen.cloth, hen.cloth),
    stockings(hen.trim),
    fixedTo('chest', worn.feathers, 'neck'),
    fixedTo('head', worn.comb, 'head'),
  ),
  phoenix: changedInto(
    CONSORT,
    robe(phoenix.cloth, phoenix.trim),
    fixedTo('gown', worn.phoenix, 'over'),
    fixedTo('chest', worn.collar, 'neck'),
    cape(phoenix.trim),
    shoes(phoenix.trim),
    phoenixCrown(),
    earrings(),
  ),
};

/**
 * A single piece rather than a whole look, so it can be added to whatever she has on.
 */
export const foxHead = fixedTo('eyes', worn.foxHead, 'face');
/**
 * Built on the phoenix robe, because the tails come out in the evening, when she has already
 * agreed to wear it.
 */
export const NINE_TAILED = wearing(DRESSED.phoenix, fixedTo('back', worn.tails, 'back'));
