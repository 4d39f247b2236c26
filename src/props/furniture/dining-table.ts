import art from './dining-table.pictures';
import { bodySpec, type PieceOptions, piece, spot, TABLE_HEIGHT, WOOD } from './piece';

/** Round, under a cloth of the given colour, for a family: who sits behind it has his knees hidden. */
export const diningTable = (name: string, { colour = WOOD, ...place }: PieceOptions = {}) =>
  piece(name, bodySpec(art.diningTable, colour), place, { top: spot('top', 0, TABLE_HEIGHT) });
