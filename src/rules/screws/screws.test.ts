/*
 * Checks the screw puzzle from a single screw put in the tray up to whole levels won, continued
 * and reloaded. The first table calls settle directly; the other tests move screws through Screws
 * and read the progress record, which board overwrites in place with a small position. The game is
 * restarted before each test, and the level test then plays it through from one level to the next.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { type ScrewProgress, User } from '../../core/save';
import { PrefabManage } from '../../core/screens';
import { seedRandom } from '../../engine';
import { Good } from '../good';
import { BagManager } from '../goods/bag-manager';
import { GuanQiaConfig } from './levels';
import { planMoves } from './plan.steps';
import { NewDataManage_nls as Screws } from './progress';
import { newProgress, settle } from './puzzle';

const progress = Screws.getGameProgressData;
const popups = vi.spyOn(PrefabManage, 'open');

beforeEach(() => {
  seedRandom(1);
  User.restartGame();
  popups.mockReset().mockReturnValue();
});

/** Level 3, whose target is 6, with one screw at the front of column 0. */
function board(tray: number[], front: number, more: Partial<ScrewProgress> = {}): void {
  Screws.setCurGuanQiaNum(3);
  const paiQu_cellData = [[front, 1], [], [], [], [], [], [], []];
  Object.assign(progress(), { fangZhiQu_cellData: tray, paiQu_cellData }, more);
}

// Trays run from high to low, and a screw goes in behind its equals. In the third row the new 2
// completes three 2s at index 2; they become a 3, and the three 3s at index 0 become a 4, which is
// the target and leaves the tray empty.
it.each([
  [[3, 2, 1], 2, 4, [3, 2, 2, 1], 2, [], false],
  [[5, 5, 3, 3], 3, 6, [5, 5, 4], 4, [2], false],
  [[3, 3, 2, 2], 2, 4, [], 4, [2, 0], true],
  [[3, 1], 4, 4, [3, 1], 0, [], true],
])('settles the tray %j plus %i', (tray, number, target, after, insertIndex, merges, isTarget) => {
  expect(settle(tray, number, target)).toEqual({
    tray: after,
    insertIndex,
    heChengPosTab: merges.map((first, n) => ({
      samePosTab: [first, first + 1, first + 2],
      heChengNumber: number + n + 1,
    })),
    isHaveTargetHeCheng: isTarget,
  });
});

it('deals the screws of each level evenly, and each can be won with continues', () => {
  for (const [index, { paiQuDataTab }] of GuanQiaConfig.entries()) {
    expect(progress()).toMatchObject({ curGuanQiaNum: index + 1, isTongGuan: false });
    const screws = progress().paiQu_cellData.flat();
    const counts: Record<number, number> = {};
    for (const number of screws) counts[number] = (counts[number] ?? 0) + 1;
    expect(counts).toEqual(paiQuDataTab);
    expect(progress().paiQu_cellData[7]).toHaveLength(Math.floor(screws.length / 8));

    // The bound makes a level that can't be won fail the check below instead of looping forever. A
    // continue puts the tray back into the columns, and the next plan starts from there.
    for (let tries = 0; tries < 100 && !Screws.isWon(); tries++) {
      for (const column of planMoves(progress())) Screws.moveCardAndHeChengLogic(0, column);
      if (!Screws.isWon()) Screws.failGameContinue();
    }
    expect(Screws.isWon()).toBe(true);
    expect([...progress().paiQu_cellData.flat(), ...progress().fangZhiQu_cellData]).toEqual([]);
    Screws.nextLevelGetData();
  }
  expect(progress()).toEqual({ ...newProgress(), isTongGuan: true });
  expect([BagManager.getBagGoodNums(Good.Certificate), popups.mock.calls.length]).toEqual([1, 1]);
});

// Five places are open, six with the video place. Filling the last one loses, unless a merge makes
// room: on [4, 3, 2, 2, 1] with six places, a 5 fills them, while a 2 leaves [4, 3, 3, 1].
it.each([
  ['a fifth screw loses', [4, 3, 2, 2], 1, false, true, 5],
  ['a fifth screw that merges does not', [4, 3, 2, 2], 2, false, false, 5],
  ['the video place stays open while unused', [4, 3, 2, 2], 1, true, false, 6],
  ['it closes under a screw that merges', [4, 3, 2, 2, 1], 2, true, false, 5],
  ['it closes under a screw that loses', [4, 3, 2, 2, 1], 5, true, true, 5],
  ['a target screw leaves it open', [4, 3, 2, 2, 1], 6, true, false, 6],
])('%s', (_, tray, front, hasVideoPlace, isLost, slots) => {
  board(tray, front);
  if (hasVideoPlace) Screws.openVideoPlace();
  expect(Screws.moveCardAndHeChengLogic(0, 0)?.isFaZhiQuFull).toBe(isLost);
  expect(Screws.getGuankaCaowei()).toBe(slots);
  // The 1 behind the front screw is still there to be moved, so undefined here means that a lost
  // game refuses the move.
  expect(Screws.moveCardAndHeChengLogic(0, 0) === undefined).toBe(isLost);
});

it('continues with the tray in the first columns, and keeps what is on the part', () => {
  board([3, 2, 1], 5, { muBiaoQu_cellData: [6, 6] });
  Screws.failGameContinue();
  // Tray screw n joins column n. Sorting leaves its place within the column open.
  const columns = progress().paiQu_cellData.map((screws) => screws.sort());
  expect(columns).toEqual([[1, 3, 5], [2], [1], [], [], [], [], []]);
  expect(progress()).toMatchObject({ fangZhiQu_cellData: [], muBiaoQu_cellData: [6, 6] });
});

it.each([
  ['a level under way', { fangZhiQu_cellData: [4, 3, 2, 1] }, 3, 2],
  ['a loss at 6 of 6', { fangZhiQu_cellData: [5, 4, 3, 2, 2, 1] }, 3, 128],
  ['a win', { muBiaoQu_cellData: Array(22).fill(6) }, 4, 193],
  ['a damaged record', { curGuanQiaNum: 9 }, 1, 50],
])('starts the game after %s', (_, left, level, screws) => {
  board([], 1, left);
  User.initiUser_custom(JSON.parse(User.getSaveData_custom()));
  Screws.setStartCellData();
  expect(progress().curGuanQiaNum).toBe(level);
  // Only column screws count, so the first row keeps its two, while the loss has level 3 dealt
  // anew with 128.
  expect(progress().paiQu_cellData.flat()).toHaveLength(screws);
});
