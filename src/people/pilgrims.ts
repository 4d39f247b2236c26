/** The four who went west for the scriptures. */
import { fixedTo, type Look } from './look';
import art from './pilgrims.pictures';
import { boots, scarf } from './wardrobe/accessories';
import { robe, tunic } from './wardrobe/ancient';
import { shoes, trousers } from './wardrobe/basics';
import { balding, fullBeard } from './wardrobe/hair';

/**
 * The crown takes the slot of the hair, so wearing any hair later replaces it.
 */
export const MONK: Look = {
  mood: 'happy',
  wears: [
    robe('#ffe08a'),
    fixedTo('gown', art.kasaya, 'over'),
    fixedTo('chest', art.stole),
    fixedTo('head', art.monkCrown, 'hair'),
    shoes(),
  ],
};
/**
 * The tiger skirt sits in the slot 'over', as a coat does, so the two can't be worn together.
 */
export const MONKEY: Look = {
  mood: 'smug',
  body: 'thin',
  wears: [
    tunic('#ffd23a', '#d8322e'),
    trousers('#d8322e'),
    fixedTo('skirt', art.tigerSkirt, 'over'),
    scarf('#3f8fd6'),
    fixedTo('back', art.tail),
    fixedTo('head', art.fur, 'hair'),
    boots(),
  ],
};
/**
 * The snout hangs on the eyes and the ears take the place of hair. Both have their own pink, which
 * a change of complexion leaves alone.
 */
export const PIG: Look = {
  mood: 'happy',
  body: 'fat',
  complexion: '#ffcfc6',
  wears: [
    tunic('#565078'),
    trousers('#7a8aa8'),
    fixedTo('head', art.pigEars, 'hair'),
    fixedTo('eyes', art.snout),
    shoes(),
  ],
};
/**
 * Hair and beard are separate garments and need the same colour in both calls.
 */
export const PORTER: Look = {
  body: 'muscular',
  complexion: '#ecc09a',
  wears: [
    tunic('#3f9a94'),
    trousers('#8a6248'),
    fixedTo('chest', art.beads),
    balding('#b0502c'),
    fullBeard('#b0502c'),
    boots(),
  ],
};
