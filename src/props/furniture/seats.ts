import { bodySpec, type PieceOptions, piece, spot, WOOD } from './piece';
import art from './seats.pictures';

// A seat's spot is on the floor, under the hips of who sits there with `sitOn()`.

/** Faces right, as people do; `face('left')` turns it with whoever sits on it. */
export const chair = (name: string, { colour = WOOD, ...place }: PieceOptions = {}) =>
  piece(name, bodySpec(art.chair, colour), place, { seat: spot('seat', 0, 0) });

export const stool = (name: string, { colour = WOOD, ...place }: PieceOptions = {}) =>
  piece(name, bodySpec(art.stool, colour), place, { seat: spot('seat', 0, 0) });

/** `cushions` is for things, and for who lies down. */
export const sofa = (name: string, { colour = '#d9705f', ...place }: PieceOptions = {}) =>
  piece(name, bodySpec(art.sofa, colour), place, {
    cushions: spot('cushions', 0, 66),
    left: spot('left', -86, -4),
    right: spot('right', 86, -4),
  });
