import art from './door.pictures';
import { hinged } from './opening';
import { bodySpec, type PieceOptions, piece, spot, WOOD } from './piece';

/** A door in a wall: put it on the line where the floor begins. `inside` is its threshold. */
export function door(name: string, options: PieceOptions & { hinge?: 'left' | 'right' } = {}) {
  const { colour = WOOD, hinge = 'left', ...place } = options;
  const inside = spot('inside', 0, 4);
  const look = { face: art.leaf, trim: art.handle, backTrim: art.handle, colour, hinge };
  return piece(name, bodySpec(art.frame, colour, art.beyond), place, {
    inside,
    leaf: hinged('leaf', look, {}).hides(inside),
  });
}
