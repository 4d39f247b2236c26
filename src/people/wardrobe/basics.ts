/** The clothes and the hair of the first scene, which nearly every other scene needs too. */

import { type Colour, type Garment, held, type Piece } from '../look';
import art from './basics.pictures';
import doll from './doll.pictures';

export const BLACK_HAIR = '#54434a';
export const BROWN_HAIR = '#8a5a44';
export const GREY_HAIR = '#f2f0f2';
/** An ear in the colour of the skin: the last piece of every hairstyle that doesn't cover it. */
export const EAR: Piece = ['head', doll.ear, 'skin'];

/**
 * The cowlick is kept out of the pieces, in a field of its own, so code that goes through the
 * pieces alone won't meet it.
 */
export const shortHair = (c: Colour = BLACK_HAIR): Garment => ({
  slot: 'hair',
  pieces: [['head', doll.short, c], EAR],
  cowlick: ['head', doll.cowlick, c],
});
export const slickHair = (c: Colour = BLACK_HAIR): Garment => ({
  slot: 'hair',
  pieces: [['head', doll.slick, c], EAR],
});
/**
 * There is no EAR here, since the fringe covers it. The length hangs from the mane, apart from the
 * head.
 */
export const longHair = (c: Colour = BLACK_HAIR): Garment => ({
  slot: 'hair',
  pieces: [
    ['head', doll.fringe, c],
    ['mane', doll.long, c],
  ],
});
export const bun = (c: Colour = BLACK_HAIR): Garment => ({
  slot: 'hair',
  pieces: [
    ['head', doll.parted, c],
    ['nape', doll.bun, c],
  ],
});
/**
 * EAR stays last, after the mop at the nape, as in the other styles that show it.
 */
export const perm = (c: Colour = BROWN_HAIR): Garment => ({
  slot: 'hair',
  pieces: [['head', doll.curls, c], ['nape', doll.mop, c], EAR],
});

/** The dyes of a top with long sleeves. */
export const sleeved = (c: Colour) => ({ trunk: c, upperArm: c, forearm: c });
/**
 * Takes the colour of the skin instead of the cloth, which makes the top look cut out. The evening
 * dress uses it too.
 */
export const NECKLINE: Piece = ['chest', art.neckline, 'skin'];

/**
 * Dyes the trunk alone, so the arms stay bare.
 */
export const vest = (c: Colour = '#fff'): Garment => ({
  slot: 'body',
  dyes: { trunk: c },
  pieces: [NECKLINE],
});
export const rags = (c: Colour = '#e6dfd0'): Garment => ({
  slot: 'body',
  dyes: { trunk: c },
  pieces: [NECKLINE, ['chest', art.rags, c]],
});
/**
 * The short sleeve is a picture on the upper arm. Dyeing the arm itself, as sleeved does, would
 * colour it down to the elbow.
 */
export const tee = (c: Colour): Garment => ({
  slot: 'body',
  dyes: { trunk: c },
  pieces: [['upperArm', art.sleeve, c]],
});
export const shirt = (c: Colour): Garment => ({
  slot: 'body',
  dyes: sleeved(c),
  pieces: [
    ['chest', art.placket, c],
    ['forearm', art.cuff, c],
  ],
});
/**
 * The order matters: the tie lies on the shirt front, and the lapels lie over the edges of both.
 * The shirt front and the cuffs get no colour, so they don't follow the suit.
 */
export const suit = (c: Colour, tie: Colour = '#d8453e'): Garment => ({
  slot: 'body',
  dyes: sleeved(c),
  pieces: [
    ['chest', art.shirtFront],
    ['chest', art.tie, tie],
    ['chest', art.lapels, c],
    ['forearm', art.cuff],
  ],
});
/**
 * Dyes the seat and the thighs as well, so that no other colour shows around the skirt when the
 * legs move. The shins stay as they are.
 */
export const dress = (c: Colour, trim: Colour = '#fff'): Garment => ({
  slot: 'body',
  dyes: { trunk: c, seat: c, thigh: c },
  pieces: [
    ['upperArm', art.sleeve, c],
    ['skirt', art.skirt, c],
    ['waist', art.belt, trim],
    ['chest', art.collar, trim],
  ],
});
export const trousers = (c: Colour): Garment => ({
  slot: 'legs',
  dyes: { seat: c, thigh: c, shin: c },
  pieces: [['shin', art.trouserLeg, c]],
});
/**
 * The legs of the shorts hang from the shin, not the thigh: their hem lies just around its top, at
 * the knee, and the shin itself isn't dyed.
 */
export const shorts = (c: Colour): Garment => ({
  slot: 'legs',
  dyes: { seat: c, thigh: c },
  pieces: [['shin', art.shortsLeg, c]],
});
/**
 * Consists of dyes alone. It shares the slot of the trousers, while skirts have the slot 'hips',
 * so the two can go together.
 */
export const stockings = (c: Colour): Garment => ({ slot: 'legs', dyes: { shin: c, foot: c } });
export const skirt = (c: Colour): Garment => ({
  slot: 'hips',
  dyes: { seat: c, thigh: c },
  pieces: [['skirt', art.skirt, c]],
});
export const belt = (c: Colour): Garment => ({ slot: 'hips', pieces: [['waist', art.belt, c]] });
export const shoes = (c: Colour = '#55464a'): Garment => ({
  slot: 'feet',
  pieces: [['foot', art.shoe, c]],
});
export const pumps = (c: Colour): Garment => ({ slot: 'feet', pieces: [['foot', art.pump, c]] });
export const pearls = (): Garment => ({ slot: 'neck', pieces: [['chest', art.pearls]] });
export const earrings = (c: Colour = '#ffd05a'): Garment => ({
  slot: 'ears',
  pieces: [['head', art.earring, c]],
});

/**
 * Has a side but no slot, so it doesn't claim the place of the shoes.
 */
export const bandagedFoot = (side: 'near' | 'far' = 'near'): Garment => ({
  side,
  pieces: [['foot', art.bandage]],
});
export const handPrint = (): Garment => ({ pieces: [['face', art.handPrint]] });
export const phone = () => held(art.phone);
export const scissors = () => held(art.scissors);
