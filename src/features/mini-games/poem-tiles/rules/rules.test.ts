/*
 * Checks the rules of the tile game without any view: the deal, where a picked character enters
 * the tray, what a pick brings about, and the props. Most boards are either the first level or a
 * flat board from `openBoard`, whose lines are made of Latin letters so that each case is easy to
 * follow. `take` plays a string of characters, and the tests then compare the tray, the waiting
 * tiles or the last result as text.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { seedRandom } from '../../../../engine';
import { type Board, buried, canPick, deal, isCovered, pick, type Tile, tilesIn } from './board';
import { overlaps } from './grid';
import { insertionOf } from './insertion';
import { FIRST_LEVEL, SECOND_LEVEL } from './levels';
import { backStep, canUndo, moveToTempArea, reshuffle, ziJuTiShi } from './props';

// The random layers draw on the engine's generator, so a fresh seed keeps each test independent of
// those before it.
beforeEach(() => seedRandom(7));

const textOf = (tiles: Tile[]) => tiles.map(({ zi }) => zi).join('');
/**
 * For comparing which characters are there when a shuffle has made their order unknown.
 */
const sorted = (text: string) => [...text].sort().join('');
const trayOf = (board: Board) => textOf(tilesIn(board.tray));

/** All tiles in one layer, so that none is covered. */
function openBoard(...result: string[]): Board {
  // From the eighth tile on, cells reach the next row and may overlap others, but a tile is
  // covered only by one of a higher layer.
  const cells = [...result.join('')].map((_, index) => index * 2);
  // A difficulty of 6 gives 8 - 6 = 2 bands. The order within them doesn't matter, as `take` finds
  // tiles by character.
  return deal({ difficult: 6, result, layers: () => [cells] });
}

/** Picks these characters, and returns what came of the last. */
const take = (board: Board, text: string) =>
  [...text].map((zi) => pick(board, board.waiting.find((tile) => tile.zi === zi) as Tile)).pop();

describe('the deal', () => {
  it('lays the first two lines of the first level over the other two', () => {
    const board = deal(FIRST_LEVEL);
    const free = board.waiting.filter((tile) => !isCovered(board, tile));
    expect(sorted(textOf(free))).toBe(sorted('床前明月光疑是地上霜'));
  });

  it('fills ten layers of twenty, without overlaps, with the first six lines on top', () => {
    const { waiting, restList } = deal(SECOND_LEVEL);
    expect(sorted(textOf(waiting))).toBe(sorted(restList.join('')));
    // Forty lines in 6 bands put the first border at floor(40 / 6) = 6 lines, or 30 characters.
    // The bands are dealt in reverse, so these come last and lie on top.
    expect(sorted(textOf(waiting.slice(-30)))).toBe(sorted(restList.slice(0, 6).join('')));
    for (const tile of waiting) {
      const layer = waiting.filter((other) => other.layer === tile.layer);
      expect(layer).toHaveLength(20);
      // A tile overlaps itself, so it must be the sole match.
      expect(layer.filter((other) => overlaps(other.cell, tile.cell))).toEqual([tile]);
    }
  });

  it('does not let the end of a row touch the start of the next', () => {
    // Cell 13 ends row 0 and cell 14 begins row 1: the rows are neighbours, but the columns lie 13
    // apart.
    expect([overlaps(13, 14), overlaps(0, 15), overlaps(0, 2)]).toEqual([false, true, false]);
  });
});

// Each row gives the picked character, the tray, the open lines and the expected place. In the run
// of four, `ABDE` starts at slot 1 and scores 110 - 1 = 109, against 10 + 1 - 0 = 11 for `V`. In
// the last row both lines score 11, and the later one wins the tie.
it.each([
  ['into the run of its line', 'C', 'XBDY', ['ABCDE'], { slot: 2, joins: 1 }],
  ['to the end without a run', 'C', 'XY', ['ABCDE'], { slot: 2 }],
  ['past a run that has it already', 'B', 'ABXA', ['ABCDE'], { slot: 4, joins: 3 }],
  ['behind its twin', 'A', 'ABD', ['ABCAD'], { slot: 2, joins: 0 }],
  ['not between a pair of another line', 'C', 'BX', ['ABCDE', 'VWBXY'], { slot: 2 }],
  ['between them to complete a line', 'C', 'ABDE', ['ABCDE', 'VBWDY'], { slot: 2, joins: 0 }],
  [
    'to a run of four before one further left',
    'C',
    'VABDE',
    ['ABCDE', 'VWCXY'],
    { slot: 3, joins: 1 },
  ],
  ['to the later line among equals', 'C', 'VAB', ['ABCDE', 'CVWXY'], { slot: 0, joins: 0 }],
])('a character goes %s', (_, zi, tray, lines, insertion) => {
  expect(insertionOf(zi, tray, lines)).toEqual(insertion);
});

it('a tile is buried when those over it leave no quarter free', () => {
  const at = (layer: number, cell: number, pile?: number): Tile => ({
    zi: '月',
    layer,
    cell,
    pile,
  });
  // Cell 30 takes up the quarters 30, 31, 44 and 45.
  const below = at(0, 30);
  const isBuried = (...over: Tile[]) =>
    buried({ ...openBoard('月'), waiting: [...over, below] }).has(below);
  expect(isBuried(at(1, 30))).toBe(true);
  // Half a tile to the left and half a tile to the right.
  expect(isBuried(at(1, 29), at(2, 31))).toBe(true);
  // These two take 30, 44 and 45, but leave 31 in sight.
  expect(isBuried(at(1, 29), at(2, 45))).toBe(false);
  // Pile 0 counts as parked too, since the check is for `undefined`; a parked tile hides nothing
  // on the grid.
  expect(isBuried(at(1, 30, 0))).toBe(false);
});

describe('a pick', () => {
  it('shares the group of the run that it joins', () => {
    const board = openBoard('ABCDE', 'VWXYZ');
    take(board, 'DXB');
    // `B` goes in front of `D` and takes over its group 1, while `X` has begun group 2.
    expect([trayOf(board), board.tray.map(({ group }) => group)]).toEqual(['BDX', [1, 1, 2]]);
  });

  it('removes only the first of two lines that it completes, and wins with the last', () => {
    const board = openBoard('ABCDE', 'VWCYZ');
    // Both lines lack just the `C`. The open lines are tried in order, and the pick returns after
    // the first complete one.
    expect(take(board, 'VWYZABDEC')).toMatchObject({ removed: { line: 'ABCDE' } });
    expect(trayOf(board)).toBe('VWYZ');
    expect(take(board, 'C')?.end).toBe('won');
  });

  it('needs both copies of a repeated character', () => {
    const board = openBoard('AABCD', 'VWXYZ');
    expect(take(board, 'ABCDV')?.removed).toBeUndefined();
    expect(take(board, 'A')?.removed?.line).toBe('AABCD');
  });

  it.each([
    ['L', 'lost'],
    ['E', undefined],
  ])('of %s into the tenth slot ends: %s', (zi, end) => {
    // Nine tiles are held before the last pick. `L` fills the tenth slot without completing a
    // line; `E` completes `ABCDE`, and a removal is handled before the tray is checked for being
    // full.
    expect(take(openBoard('ABCDE', 'KLMNO', 'VWXYZ'), `ABCDVWXYK${zi}`)?.end).toBe(end);
  });
});

describe('the props', () => {
  it('the eye frees one covered tile', () => {
    const board = deal(FIRST_LEVEL);
    // The first ten waiting tiles are the lower layer, so both of these are covered.
    const [first, second] = board.waiting as [Tile, Tile];
    board.isOpenHuoYanJinJing = true;
    expect(canPick(board, first)).toBe(true);
    pick(board, first);
    // The pick has used up the eye, so covered tiles are locked again.
    expect(canPick(board, second)).toBe(false);
  });

  it('the undo covers again what the pick had freed, once', () => {
    const board = deal(FIRST_LEVEL);
    // Index 0 lies at cell 30 and index 10 at cell 44, one row further up. No other tile of the
    // upper layer reaches the lower one.
    const [below, above] = [board.waiting[0], board.waiting[10]] as [Tile, Tile];
    pick(board, above);
    expect(isCovered(board, below)).toBe(false);
    backStep(board);
    expect([isCovered(board, below), trayOf(board), canUndo(board)]).toEqual([true, '', false]);
  });

  it('the undo takes only a tile that is still in the tray', () => {
    const board = openBoard('ABCDE', 'VWXYZ');
    // `E` is the latest pick, but it has left with its line; `W` stays behind and must not be
    // undone in its place.
    take(board, 'WABCDE');
    expect(canUndo(board)).toBe(false);
    take(board, 'X');
    moveToTempArea(board);
    expect([canUndo(board), backStep(board)]).toEqual([false, []]);
  });

  it('the move parks the four rightmost, on top of earlier ones', () => {
    const board = openBoard('ABCDE', 'VWXYZ');
    take(board, 'ABCVW');
    const first = moveToTempArea(board);
    // The tiles are taken from the right, so `W`, `V`, `C` and `B` go to piles 0 to 3.
    expect([textOf(first), trayOf(board)]).toEqual(['WVCB', 'A']);
    moveToTempArea(board);
    // `A` is now the rightmost tile and lands on pile 0, over `W`.
    expect(first.map((tile) => isCovered(board, tile))).toEqual([true, false, false, false]);
  });

  it('the shuffle keeps each half to itself, and leaves parked tiles alone', () => {
    const board = deal(FIRST_LEVEL);
    // `reshuffle` changes the characters on the tiles but not the order of `waiting`, so each
    // slice of ten stays one layer.
    const halves = () => [0, 10].map((from) => textOf(board.waiting.slice(from, from + 10)));
    const before = halves();
    reshuffle(board);
    expect(halves()).not.toEqual(before);
    expect(halves().map(sorted)).toEqual(before.map(sorted));

    // `pick` doesn't ask whether a tile is covered, so `take` can reach 举 in the lower layer. The
    // three belong to different lines, and none is completed.
    take(board, '床疑举');
    const parked = moveToTempArea(board);
    const text = textOf(parked);
    reshuffle(board);
    expect(textOf(parked)).toBe(text);
    // Parked tiles are still waiting, so together with the grid they must spell all the open
    // lines.
    expect(sorted(textOf(board.waiting))).toBe(sorted(board.restList.join('')));
  });

  it('the hint marks what the nearest line lacks', () => {
    const board = deal(FIRST_LEVEL);
    take(board, '疑是地上');
    // The hint searches `waiting` from its end. With 霜 moved there, the line held in the tray is
    // complete at depth 1, before any other.
    board.waiting.push(
      ...board.waiting.splice(
        board.waiting.findIndex(({ zi }) => zi === '霜'),
        1,
      ),
    );
    ziJuTiShi(board);
    // The four tiles in the tray are marked as well, but they no longer count as waiting.
    expect(textOf(board.waiting.filter(({ isMarked }) => isMarked))).toBe('霜');
  });
});
