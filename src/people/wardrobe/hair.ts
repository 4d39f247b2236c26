/** More hair and beards; the commonest styles are in `basics.ts`. */
import type { Picture } from '../../engine/picture';
import type { Colour, Garment, Mount, Piece } from '../look';
import { BLACK_HAIR, EAR } from './basics';
import doll from './doll.pictures';
import art from './hair.pictures';

/**
 * Makes a function that dyes the front and the optional back of a hairstyle in one colour. The
 * back hangs from the nape unless another mount is given, as for wavyHair.
 */
const style =
  (front: Picture, back?: Picture, mount: Mount = 'nape') =>
  (c: Colour = BLACK_HAIR): Garment => {
    const pieces: Piece[] = [['head', front, c]];
    if (back) pieces.push([mount, back, c]);
    // Compares the pictures themselves: the fringe and the parted hair cover the ear, and any
    // other front shows it. So bob gets no ear, while tightBun gets one after its bun. A new front
    // that covers the ear has to be added here.
    if (front !== doll.fringe && front !== doll.parted) pieces.push(EAR);
    return { slot: 'hair', pieces };
  };
const facial =
  (picture: Picture) =>
  (c: Colour = BLACK_HAIR): Garment => ({ slot: 'beard', pieces: [['face', picture, c]] });

export const crewCut = style(art.crew);
export const messyHair = style(art.messy);
export const balding = style(art.balding);
export const tuft = style(art.tuft);
export const bob = style(doll.fringe, art.bob);
export const wavyHair = style(doll.parted, art.waves, 'mane');
export const ponytail = style(doll.parted, art.ponytail);
export const pigtails = style(doll.fringe, art.pigtails);
export const twinBuns = style(doll.fringe, art.buns);
export const tightBun = style(art.drawn, doll.bun);
export const topknot = style(art.drawn, art.topknot);
export const warriorTail = style(art.drawn, art.ponytail);
/**
 * Written out because style takes only one back picture, so EAR has to be added by hand.
 */
export const coiledHair = (c: Colour = BLACK_HAIR): Garment => ({
  slot: 'hair',
  pieces: [['head', art.drawn, c], ['mane', doll.long, c], ['nape', art.coils, c], EAR],
});

export const moustache = facial(art.moustache);
export const fullBeard = facial(art.whiskers);
export const longBeard = (c: Colour = BLACK_HAIR): Garment => ({
  slot: 'beard',
  pieces: [
    ['face', art.beard, c],
    ['face', art.moustache, c],
  ],
});
