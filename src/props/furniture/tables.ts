import { drawer } from './drawer';
import { bodySpec, type PieceOptions, piece, spot, TABLE_HEIGHT, WOOD } from './piece';
import art from './tables.pictures';

export const table = (name: string, { colour = WOOD, ...place }: PieceOptions = {}) =>
  piece(name, bodySpec(art.table, colour), place, { top: spot('top', 0, TABLE_HEIGHT) });

/** With room for the knees at the left. */
export const desk = (name: string, { colour = WOOD, ...place }: PieceOptions = {}) =>
  piece(name, bodySpec(art.desk, colour), place, {
    top: spot('top', 0, TABLE_HEIGHT),
    drawer: drawer('drawer', colour, { x: 74, y: 36 }),
  });
