/*
 * Plays through the locks, wins and passes of the levels on a restarted game. The clock is set by
 * hand, so that the end of a pass can be tested to the second.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { wires } from '../../core/base/wires';
import { state } from '../../core/common5/state';
import { User } from '../../core/save';
import { setNow } from '../../engine';
import { DayUnlock } from './day-unlock';
import { DayUnlock as withExtras } from './extras/day-unlock';
import { LevelProgress } from './progress';
import { LEVEL_ORDER, levelName, recordOf, zmGameConfig } from './records';

beforeEach(() => {
  wires.iqRaised = () => {};
  User.restartGame();
});
afterEach(() => setNow());

it('lists no level twice, and none that was given up', () => {
  const names = LEVEL_ORDER.map((level) => levelName(recordOf(level)));
  // An empty name marks a number that was given up. Levels 2 and 4 share a bundle but differ as
  // map519 and map10054.
  expect(names.filter((name, position) => !name || names.indexOf(name) < position)).toEqual([]);
});

it('has a place for the lock of each level in the save', () => {
  expect(zmGameConfig.length).toBeLessThanOrEqual(state.addGameArr.length);
});

it('turns to the first locked level at the end of the list, and from a level without a button', () => {
  for (const level of [14, 0, 2]) User.setLevelAryy_custom(level);
  const last = LEVEL_ORDER.at(-1) as number;
  // Nothing follows 51, so the search finds 1, the first locked level after 14 and 0. Level 3
  // isn't in the list; by then 1 and 2 are open too, which leaves 4.
  expect([last, 3].map(LevelProgress.chooseNext)).toEqual([1, 4]);
  expect([1, 4, 5].map(LevelProgress.isPlayable)).toEqual([true, true, false]);
  expect(User.getLeveNum_custom()).toBe(4);
});

it('opens all levels for 24 hours with the third video; what is won meanwhile stays open', () => {
  const day = 24 * 3600 * 1000;
  setNow(day);
  expect([1, 2].map(DayUnlock.countVideo)).toEqual([1, 2]);
  expect(LevelProgress.isPlayable(22)).toBe(false);
  // The third video stores 3 % 3 = 0 and starts the pass, but still returns 3.
  expect(DayUnlock.countVideo()).toBe(3);
  // A win unlocks the level itself, so 23 outlasts the pass and 22 doesn't.
  LevelProgress.win(23);
  setNow(2 * day - 1000);
  expect(LevelProgress.isPlayable(22)).toBe(true);
  setNow(2 * day + 1000);
  expect([22, 23].map(LevelProgress.isPlayable)).toEqual([false, true]);
  expect(DayUnlock.getDayUnlockVideoAllNum()).toBe(0);
});

it('pays the gold of a milestone once, for levels of the list only', () => {
  User.setMoney(10);
  const unlisted = zmGameConfig.findIndex((_, level) => !LEVEL_ORDER.includes(level));
  const wins = [unlisted, ...LEVEL_ORDER.slice(0, 5), ...LEVEL_ORDER.slice(0, 5)];
  // The first and fifth listed wins reach milestones. In the second round the count stays at 5,
  // and without a rise nothing is paid.
  expect(wins.map((level) => LevelProgress.win(level).gold)).toEqual([
    ...[0, 5_000, 0, 0, 0, 30_000],
    ...[0, 0, 0, 0, 0],
  ]);
  expect(User.getMoney()).toBe(35_010);
});

it('opens no level with the second pass, and keeps the count of the first', () => {
  setNow(1000);
  DayUnlock.countVideo();
  withExtras.addNewDayUnlocksicalAll_rvjd();
  // `withExtras` is the same object as `DayUnlock`, extended; only the stored end times keep the
  // passes apart.
  expect(withExtras.getDayUnlockVideoAllTime_rvjd()).toBe(24 * 3600 * 1000);
  expect(LevelProgress.isPlayable(22)).toBe(false);
  expect(DayUnlock.getDayUnlockVideoAllNum()).toBe(1);
});
