import { hinged } from './opening';
import { bodySpec, type PieceOptions, piece, spot, WOOD } from './piece';
import art from './wardrobe.pictures';

/** Tall enough for somebody to hide in. Clothes hang in its left half, unless it is `empty`. */
export function wardrobe(name: string, options: PieceOptions & { empty?: boolean } = {}) {
  const { colour = WOOD, empty, ...place } = options;
  const shelf = spot('shelf', 0, 354);
  const inside = spot('inside', 0, 34);
  const look = { face: art.door, trim: art.handle, back: art.doorBack, colour };
  return piece(name, bodySpec(art.body, colour, empty ? null : art.clothes), place, {
    top: spot('top', 0, 441),
    shelf,
    inside,
    doors: hinged('doors', { ...look, hinge: 'both' }, { y: 27 }).hides(shelf, inside),
  });
}
