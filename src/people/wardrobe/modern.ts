/** What people wear today. */
import type { Colour, Garment } from '../look';
import { NECKLINE, sleeved } from './basics';
import basics from './basics.pictures';
import art from './modern.pictures';

export const hoodie = (c: Colour): Garment => ({
  slot: 'body',
  dyes: sleeved(c),
  pieces: [
    ['chest', art.hood, c],
    ['forearm', basics.cuff, c],
  ],
});
/**
 * The wool gets its colour from the dyes alone; the stripes and the cuffs share the second colour.
 */
export const jumper = (c: Colour, stripes: Colour = '#fff'): Garment => ({
  slot: 'body',
  dyes: sleeved(c),
  pieces: [
    ['chest', art.stripes, stripes],
    ['forearm', basics.cuff, stripes],
  ],
});
export const pyjamas = (c: Colour, dots: Colour = '#fff'): Garment => ({
  slot: 'body',
  dyes: { ...sleeved(c), seat: c, thigh: c, shin: c },
  pieces: [
    ['chest', art.dots, dots],
    ['chest', basics.collar, dots],
    ['forearm', basics.cuff, dots],
    ['shin', basics.trouserLeg, dots],
  ],
});
/**
 * Leaves the arms undyed and so bare. Without a colour of its own, the sash matches the dress.
 */
export const eveningDress = (c: Colour, sash: Colour = c): Garment => ({
  slot: 'body',
  dyes: { trunk: c, seat: c, thigh: c, shin: c },
  pieces: [NECKLINE, ['gown', art.longSkirt, c], ['waist', basics.belt, sash]],
});
/**
 * The dyes make the whole trunk the colour of the jacket, so the opening is painted on top in the
 * colour of what is worn under it. The collar follows, to lie over the edge of the opening.
 */
export const jacket = (c: Colour, under: Colour = '#fff'): Garment => ({
  slot: 'over',
  dyes: sleeved(c),
  pieces: [
    ['chest', art.openFront, under],
    ['chest', art.jacketCollar, c],
    ['forearm', basics.cuff, c],
  ],
});
export const coat = (c: Colour): Garment => ({
  slot: 'over',
  dyes: sleeved(c),
  pieces: [
    ['skirt', art.coatTails, c],
    ['chest', art.coatFront, c],
    ['forearm', basics.cuff, c],
  ],
});
/**
 * Has no dyes, so the clothes beneath keep their colours around it.
 */
export const apron = (c: Colour): Garment => ({
  slot: 'over',
  pieces: [
    ['skirt', art.apronSkirt, c],
    ['chest', art.apronBib, c],
  ],
});
export const narrowSkirt = (c: Colour): Garment => ({
  slot: 'hips',
  dyes: { seat: c, thigh: c },
  pieces: [['skirt', art.narrowSkirt, c]],
});
/**
 * The sole gets no colour, so it stays the same whatever the colour of the shoe.
 */
export const sneakers = (c: Colour): Garment => ({
  slot: 'feet',
  pieces: [
    ['foot', art.sneaker, c],
    ['foot', art.sole],
  ],
});
export const slippers = (c: Colour): Garment => ({
  slot: 'feet',
  pieces: [['foot', art.slipper, c]],
});
/**
 * Only dyes the hands, with neither pieces nor a slot.
 */
export const gloves = (c: Colour): Garment => ({ dyes: { hand: c } });
