import art from './fridge.pictures';
import { hinged } from './opening';
import { bodySpec, type PieceOptions, piece, spot } from './piece';
import { PLOP } from './sounds';

/** `door` hides `shelf` and `inside`; `freezerDoor` hides `freezer`. They open to the left. */
export function fridge(name: string, { colour = '#b9e6dc', ...place }: PieceOptions = {}) {
  const freezer = spot('freezer', 0, 249);
  const shelf = spot('shelf', 0, 125);
  const inside = spot('inside', 0, 31);
  const both = { colour, hinge: 'left', openSound: PLOP } as const;
  const lower = { face: art.lower, trim: art.lowerTrim, backTrim: art.lowerLining, ...both };
  const upper = { face: art.upper, trim: art.upperTrim, backTrim: art.upperLining, ...both };
  return piece(name, bodySpec(art.body, colour, art.inside), place, {
    top: spot('top', 0, 352),
    freezer,
    shelf,
    inside,
    door: hinged('door', lower, { y: 14 }).hides(shelf, inside),
    freezerDoor: hinged('freezerDoor', upper, { y: 236 }).hides(freezer),
  });
}
