/** Hats, glasses and other small things to wear. */
import type { Picture } from '../../engine/picture';
import type { Colour, Garment, Mount, Slot } from '../look';
import art from './accessories.pictures';
import basics from './basics.pictures';

/** A garment of one picture, with the colour that it usually has. */
const one =
  (slot: Slot, mount: Mount, picture: Picture, usual: Colour = '#fff') =>
  (c = usual): Garment => ({ slot, pieces: [[mount, picture, c]] });

export const glasses = one('face', 'eyes', art.glasses, '#4a3c40');
export const sunglasses = one('face', 'eyes', art.sunglasses);
export const faceMask = one('face', 'eyes', art.faceMask, '#bfe3f5');
export const cap = one('head', 'head', art.cap, '#e2574c');
export const strawHat = one('head', 'head', art.strawHat, '#efc873');
export const sunHat = one('head', 'head', art.sunHat, '#fbe6c0');
export const hardHat = one('head', 'head', art.hardHat, '#ffcb38');
export const chefHat = one('head', 'head', art.chefHat);
export const headband = one('head', 'head', art.headband, '#e2483f');
export const hairBow = one('head', 'head', art.bow, '#f2688c');
export const veil = one('head', 'nape', art.veil);
export const scarf = one('neck', 'chest', art.scarf, '#e2574c');
export const bowTie = one('neck', 'chest', art.bowTie, '#d8453e');
export const goldChain = one('neck', 'chest', art.chain);
export const rosette = one('neck', 'chest', art.rosette, '#ee4a44');

export const watch = (c: Colour = '#ffd05a'): Garment => ({
  side: 'near',
  pieces: [['forearm', art.watch, c]],
});
export const dirt = (): Garment => ({ pieces: [['face', art.dirt]] });
/** Dark rings under the eyes of who hasn't slept. */
export const eyeBags: Garment = { pieces: [['face', art.eyeBags]] };
export const boots = (c: Colour = '#55464a'): Garment => ({
  slot: 'feet',
  pieces: [
    ['foot', basics.shoe, c],
    ['foot', art.bootLeg, c],
  ],
});
/** Shows while the person lies or sits up in bed. */
export const blanket = (c: Colour = '#f5a8a0'): Garment => ({
  slot: 'cover',
  pieces: [
    ['cover', art.blanket, c],
    ['cover', art.blanketFold],
  ],
});
