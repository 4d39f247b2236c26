import art from './cabinets.pictures';
import { drawer } from './drawer';
import { hinged } from './opening';
import { bodySpec, type CaseOptions, type PieceOptions, piece, spot, WOOD } from './piece';

export const chestOfDrawers = (name: string, { colour = WOOD, ...place }: PieceOptions = {}) =>
  piece(name, bodySpec(art.chest, colour), place, {
    top: spot('top', 0, 227),
    lower: drawer('lower', colour, { y: 22 }),
    middle: drawer('middle', colour, { y: 84 }),
    upper: drawer('upper', colour, { y: 146 }),
  });

export const nightstand = (name: string, { colour = WOOD, ...place }: PieceOptions = {}) =>
  piece(name, bodySpec(art.nightstand, colour), place, {
    top: spot('top', 0, 113),
    drawer: drawer('drawer', colour, { y: 32 }),
  });

export const tvStand = (name: string, { colour = WOOD, ...place }: PieceOptions = {}) =>
  piece(name, bodySpec(art.tvStand, colour), place, {
    top: spot('top', 0, 101),
    left: drawer('left', colour, { x: -73, y: 22 }),
    right: drawer('right', colour, { x: 73, y: 22 }),
  });

const TWO_DOORS = { face: art.door, trim: art.doorKnob, back: art.doorBack };
const WIDE_DOOR = { face: art.wideDoor, trim: art.wideDoorPull, back: art.wideDoorBack };

export function cupboard(name: string, options: CaseOptions = {}) {
  const { colour = WOOD, opensTo, ...place } = options;
  const inside = spot('inside', 0, 30);
  const look = opensTo ? WIDE_DOOR : TWO_DOORS;
  return piece(name, bodySpec(art.cupboard, colour), place, {
    top: spot('top', 0, 163),
    inside,
    doors: hinged('doors', { ...look, colour, hinge: opensTo ?? 'both' }, { y: 24 }).hides(inside),
  });
}
