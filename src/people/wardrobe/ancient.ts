/** What people wear in the ancient chapters. */
import type { Colour, Garment } from '../look';
import art from './ancient.pictures';
import { sleeved } from './basics';
import basics from './basics.pictures';

/**
 * A colour code for the coronet, separate from the GOLD that the pictures import.
 */
const GOLD = '#ffd05a';

/**
 * The sash takes the colour of the trim unless it gets its own. Each hem follows the cloth it
 * edges in the list, since it has to lie over it.
 */
export const robe = (c: Colour, trim: Colour = '#fff6e4', sash: Colour = trim): Garment => ({
  slot: 'body',
  dyes: { ...sleeved(c), seat: c, thigh: c, shin: c },
  pieces: [
    ['gown', art.gown, c],
    ['gown', art.gownHem, trim],
    ['chest', art.crossedCollar, trim],
    ['waist', art.sash, sash],
    ['forearm', art.wideSleeve, c],
    ['forearm', art.sleeveHem, trim],
  ],
});
export const dragonRobe = (c: Colour = '#ffcf48', trim: Colour = '#c8402f'): Garment => {
  const plain = robe(c, trim);
  // Pieces are optional in a garment, hence the empty fallback. The dragon goes last, over the
  // collar, in a new list.
  return { ...plain, pieces: [...(plain.pieces ?? []), ['chest', art.dragon]] };
};
/** A commoner's short jacket, worn with trousers. */
export const tunic = (c: Colour, trim: Colour = '#f0e2c4'): Garment => ({
  slot: 'body',
  dyes: sleeved(c),
  pieces: [
    ['chest', art.crossedCollar, trim],
    ['waist', art.sash, trim],
    ['forearm', basics.cuff, trim],
  ],
});
/**
 * The dyes are of cloth and the plates of metal, with a belt of cloth between them. The shins
 * aren't dyed, so the colour there is left to other garments.
 */
export const armour = (cloth: Colour, metal: Colour = '#dfe5ee'): Garment => ({
  slot: 'over',
  dyes: { ...sleeved(cloth), seat: cloth, thigh: cloth },
  pieces: [
    ['skirt', art.tassets, metal],
    ['chest', art.cuirass, metal],
    ['waist', basics.belt, cloth],
    ['upperArm', art.pauldron, metal],
    ['forearm', basics.cuff, metal],
  ],
});
export const cape = (c: Colour): Garment => ({ slot: 'back', pieces: [['back', art.cape, c]] });
/**
 * The plume is a picture of its own so that its colour can differ from the metal. It comes first,
 * so that the helmet covers its root.
 */
export const helmet = (metal: Colour = '#dfe5ee', plume: Colour = '#e2483f'): Garment => ({
  slot: 'head',
  pieces: [
    ['head', art.plume, plume],
    ['head', art.helmet, metal],
  ],
});
export const crown = (): Garment => ({ slot: 'head', pieces: [['head', art.crown]] });
export const phoenixCrown = (): Garment => ({ slot: 'head', pieces: [['head', art.phoenix]] });
export const coronet = (c: Colour = GOLD): Garment => ({
  slot: 'head',
  pieces: [['head', art.coronet, c]],
});
export const officialHat = (c: Colour = '#4c4658'): Garment => ({
  slot: 'head',
  pieces: [['head', art.officialHat, c]],
});
export const hairpin = (c: Colour): Garment => ({
  slot: 'head',
  pieces: [['head', art.hairpin, c]],
});
