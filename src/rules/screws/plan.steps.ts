import type { ScrewProgress } from '../../core/save';
import { levelOf, settle, slotsOf } from './puzzle';

/** Boards that one plan looks at, at most. */
const PATIENCE = 20_000;

/**
 * A good player for tests: the columns whose front screws to take, one after the other. The plan
 * never fills the tray; it ends with the win, or where it finds no way on.
 */
export function planMoves(progress: ScrewProgress): number[] {
  const columns = progress.paiQu_cellData;
  const total = columns.flat().length;
  const taken = columns.map(() => 0);
  const seen = new Set<string>();
  let best: number[] = [];

  function search(tray: number[], moves: number[]): void {
    if (moves.length > best.length) best = moves;
    // The tray follows from what was taken, in whatever order.
    if (best.length === total || seen.size > PATIENCE || seen.has(taken.join())) return;
    seen.add(taken.join());
    const choices = columns.flatMap((screws, column) => {
      const number = screws[taken[column] as number];
      return number ? { column, ...settle(tray, number, levelOf(progress).targetNumber) } : [];
    });
    for (const choice of choices.sort((a, b) => a.tray.length - b.tray.length)) {
      if (choice.tray.length >= slotsOf(progress)) return;
      (taken[choice.column] as number)++;
      search(choice.tray, [...moves, choice.column]);
      (taken[choice.column] as number)--;
    }
  }

  search(progress.fangZhiQu_cellData, []);
  return best;
}
