import { hinged } from './opening';
import { bodySpec, type CaseOptions, piece, spot, WOOD } from './piece';
import art from './wardrobe.pictures';

const TWO_DOORS = { face: art.door, trim: art.handle, back: art.doorBack };
const WIDE_DOOR = { face: art.wideDoor, trim: art.wideDoorPull, back: art.wideDoorBack };

/** Tall enough for somebody to hide in. Clothes hang in its left half, unless it is `empty`. */
export function wardrobe(name: string, options: CaseOptions & { empty?: boolean } = {}) {
  const { colour = WOOD, empty, opensTo, ...place } = options;
  const shelf = spot('shelf', 0, 354);
  const inside = spot('inside', 0, 34);
  const look = opensTo ? WIDE_DOOR : TWO_DOORS;
  return piece(name, bodySpec(art.body, colour, empty ? null : art.clothes), place, {
    top: spot('top', 0, 441),
    shelf,
    inside,
    doors: hinged('doors', { ...look, colour, hinge: opensTo ?? 'both' }, { y: 27 }).hides(
      shelf,
      inside,
    ),
  });
}
