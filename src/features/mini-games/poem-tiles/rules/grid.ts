import { random } from '../../../../engine';

// A layer is a grid of half tiles. A tile is anchored at a cell, and reaches into the next row and
// the next column. Cells count row by row from the lower left.
const ROWS = 12;
const COLUMNS = 14;

export const rowOf = (cell: number) => Math.floor(cell / COLUMNS);
export const columnOf = (cell: number) => cell % COLUMNS;

export const overlaps = (cell: number, other: number): boolean =>
  Math.abs(rowOf(cell) - rowOf(other)) <= 1 && Math.abs(columnOf(cell) - columnOf(other)) <= 1;

/** The cells that a tile lies on, seen as half tiles. */
export const quartersOf = (cell: number): number[] => [
  cell,
  cell + 1,
  cell + COLUMNS,
  cell + COLUMNS + 1,
];

/** The cells of a random layer, in rising order. There is always room for up to 20 tiles. */
export function getSingleLayerData(count: number): number[] {
  const cells: number[] = [];
  while (cells.length < count) {
    const row = Math.floor(random() * (ROWS - 1));
    const cell = row * COLUMNS + Math.floor(random() * (COLUMNS - 1));
    if (!cells.some((other) => overlaps(cell, other))) cells.push(cell);
  }
  return cells.sort((a, b) => a - b);
}
