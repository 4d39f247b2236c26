import { shuffle } from '../../../../core/common5/chance';
import { overlaps, quartersOf } from './grid';
import { insertionOf } from './insertion';

export const TRAY_SLOTS = 10;

export interface Level {
  /** 1 to 6. The higher, the more lines are mixed with each other in the deal. */
  difficult: number;
  /** The lines to be found. */
  result: readonly string[];
  /** The cells of each layer, from the bottom up: as many as the lines have characters. */
  layers(): number[][];
}

export interface Tile {
  zi: string;
  readonly layer: number;
  readonly cell: number;
  /** Its place in the temporary area, once it has been moved there. */
  pile?: number;
  /** A hint has pointed it out. */
  isMarked?: boolean;
}

export interface Slot {
  tile: Tile;
  /** Characters that were placed together share a number, and so a colour. */
  group: number;
}

export interface Board {
  readonly bands: number;
  /** The lines that are still open. */
  restList: string[];
  /** The tiles still to be picked, on the grid or parked: as dealt, then those that came back. */
  waiting: Tile[];
  tray: Slot[];
  /** The number of the latest group. */
  colorIndex: number;
  lastPicked?: Tile;
  /** The next pick may take a covered tile. */
  isOpenHuoYanJinJing: boolean;
}

/** What came of a pick. */
export interface Pick {
  /** The tray with the picked tile in it, before a line left. */
  tray: Slot[];
  removed?: { line: string; tiles: Tile[] };
  end?: 'won' | 'lost';
}

/** Cuts a list into so many parts of nearly the same length. */
export function inBands<T>(list: readonly T[], bands: number): T[][] {
  const border = (band: number) => Math.floor((band * list.length) / bands);
  return Array.from({ length: bands }, (_, band) => list.slice(border(band), border(band + 1)));
}

/** Characters are mixed only within their band of lines. The first lines come to lie on top. */
export function deal({ difficult, result, layers }: Level): Board {
  const bands = 8 - difficult;
  const ziList = inBands(result, bands)
    .reverse()
    .flatMap((lines) => shuffle([...lines.join('')]));
  const waiting = layers()
    .flatMap((cells, layer) => cells.map((cell) => ({ layer, cell })))
    .map((place, index) => ({ ...place, zi: ziList[index] as string }));
  const restList = [...result];
  return { bands, restList, waiting, tray: [], colorIndex: 0, isOpenHuoYanJinJing: false };
}

export const isParked = (tile: Tile): boolean => tile.pile !== undefined;

/** The parked tiles at one place, from the bottom up. */
export const pileAt = (board: Board, pile: number | undefined): Tile[] =>
  board.waiting.filter((tile) => tile.pile === pile);

export function isCovered(board: Board, tile: Tile): boolean {
  if (isParked(tile)) return pileAt(board, tile.pile).pop() !== tile;
  return board.waiting.some(
    (other) => other.layer > tile.layer && !isParked(other) && overlaps(other.cell, tile.cell),
  );
}

/** The tiles on the grid of which nothing is seen: others lie over all of them. */
export function buried({ waiting }: Board): Set<Tile> {
  const hidden = new Set<Tile>();
  const taken = new Set<number>();
  const onGrid = waiting.filter((tile) => !isParked(tile));
  for (const tile of onGrid.sort((one, other) => other.layer - one.layer)) {
    const quarters = quartersOf(tile.cell);
    if (quarters.every((cell) => taken.has(cell))) hidden.add(tile);
    for (const cell of quarters) taken.add(cell);
  }
  return hidden;
}

export const canPick = (board: Board, tile: Tile): boolean =>
  board.waiting.includes(tile) && (board.isOpenHuoYanJinJing || !isCovered(board, tile));

/** Takes a tile into the tray, and removes the first open line that is then complete. */
export function pick(board: Board, tile: Tile): Pick {
  const text = board.tray.map((slot) => slot.tile.zi).join('');
  const { slot, joins } = insertionOf(tile.zi, text, board.restList);
  const group = joins === undefined ? ++board.colorIndex : (board.tray[joins] as Slot).group;
  board.tray.splice(slot, 0, { tile, group });
  board.waiting = board.waiting.filter((other) => other !== tile);
  board.lastPicked = tile;
  board.isOpenHuoYanJinJing = false;

  const tray = [...board.tray];
  for (const line of board.restList) {
    const tiles = spell(line, tilesIn(tray));
    if (tiles.length < line.length) continue;
    board.restList = board.restList.filter((open) => open !== line);
    board.tray = tray.filter((kept) => !tiles.includes(kept.tile));
    const removed = { line, tiles };
    return board.waiting.length > 0 ? { tray, removed } : { tray, removed, end: 'won' };
  }
  return tray.length < TRAY_SLOTS ? { tray } : { tray, end: 'lost' };
}

export const tilesIn = (slots: readonly Slot[]): Tile[] => slots.map(({ tile }) => tile);

/** For each character of the line the first free tile that carries it, as far as there is one. */
export function spell<T extends { zi: string }>(line: string, tiles: readonly T[]): T[] {
  const found: T[] = [];
  for (const zi of line) {
    const tile = tiles.find((other) => other.zi === zi && !found.includes(other));
    if (tile) found.push(tile);
  }
  return found;
}
