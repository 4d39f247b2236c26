/*
 * Drives the save manager with a hand-set clock and hand-played frames, then looks at the raw text
 * in the store. A test usually loads a store with `start`, changes a value through `User`, and
 * lets `frame` reach its end, where a due write happens. The manager and the record are shared by
 * the tests, so loading comes first: it resets both to what the store holds.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { SharedStorage } from '../../../tests/stand-ins/shared-storage';
import { MemoryStore, setNow, stage } from '../../engine';
import { GameMgr } from './game-mgr';
import { User } from './user';

const saves = GameMgr.getInstance_custom();
const START = new Date(2024, 4, 6, 20).getTime();
let store: MemoryStore;

beforeEach(() => {
  stage.clear();
  store = new MemoryStore();
});
afterEach(() => vi.restoreAllMocks());

/** The gold that a restart of the program would find. */
const storedMoney = () => JSON.parse(store.read('data') ?? '{}').money;

/** Plays one frame, at that time since the start. */
function frame(milliseconds: number): void {
  setNow(START + milliseconds);
  stage.step(0.016);
}

function start(text?: string): void {
  if (text !== undefined) store.write('data', text);
  setNow(START);
  // Loading sets `saveTime` to 0 and asks for a write, so the next frame is due at once.
  saves.loadGameData(store, 'data');
}

it('writes at the end of a frame, at most once in three seconds, and never forgets', () => {
  start();
  User.setMoney(1);
  expect(storedMoney()).toBeUndefined();
  frame(0);
  expect(storedMoney()).toBe(1);

  User.setMoney(2);
  // The first write set `saveTime`, and the gap must exceed 3000: exactly 3000 is too early, 3001
  // is enough. The request stays pending in between.
  frame(3000);
  expect(storedMoney()).toBe(1);
  frame(3001);
  expect(storedMoney()).toBe(2);

  const write = vi.spyOn(store, 'write');
  frame(9000);
  expect(write).not.toHaveBeenCalled();
});

it('writes at once when the game is hidden, also what nobody asked for', () => {
  start();
  frame(0);
  // This setter asks for no save. `saveNow` still finds the change, because it compares the whole
  // record with the text last written.
  User.setCurSaveStockDay(4);
  saves.saveNow();
  expect(JSON.parse(store.read('data') ?? '').curSaveStockDay).toBe(4);
});

// The old key counts only if its text is a record with `firstStepIndex`. The second row lacks that
// member and the third is a list, so both begin with 0 gold.
it.each([
  ['{"money":5,"firstStepIndex":3}', 5],
  ['{"money":5}', 0],
  ['["milk"]', 0],
])('goes on with the save of the first versions, but with nothing else: %s', (text, money) => {
  const trouble = vi.fn();
  store.write('data', text);
  saves.loadGameData(store, 'data of this game');
  saves.onTrouble(trouble);
  expect(User.getMoney()).toBe(money);
  User.setMoney(7);
  saves.saveNow();
  saves.loadGameData(store, 'data of this game');
  expect([User.getMoney(), store.read('data')]).toEqual([7, text]);
  expect(trouble).not.toHaveBeenCalled();
});

it('never writes over what the player did in another window since', () => {
  const storage = new SharedStorage({ data: '{"money":1}' });
  const elsewhere = storage.openWindow();
  setNow(START);
  saves.loadGameData(storage.openWindow(), 'data');
  const money = () => JSON.parse(storage.read('data') ?? '').money;

  elsewhere.write('data', '{"money":50}');
  saves.saveNow();
  expect(money()).toBe(50);
  User.setMoney(2);
  // There is a change to write now, but the stored text is not the one this window last read, so
  // the write is refused.
  expect([saves.saveNow(), money()]).toEqual([false, 50]);

  saves.catchUp();
  expect([User.getMoney(), saves.isOutdated()]).toEqual([50, false]);
  User.setMoney(51);
  expect([saves.saveNow(), saves.isOutdated(), money()]).toEqual([true, false, 51]);
  // The player has deleted the browser's data while he plays.
  storage.remove('data');
  User.setMoney(52);
  // An absent text does not count as newer, so `catchUp` keeps the 52 and `saveNow` may write it.
  saves.catchUp();
  expect([saves.saveNow(), money()]).toEqual([true, 52]);
});

it('has nothing to write as long as the game is untouched', () => {
  start('{"money":5}');
  const write = vi.spyOn(store, 'write');
  frame(0);
  saves.saveNow();
  expect(write).not.toHaveBeenCalled();
});

it('goes on writing after the clock was set back', () => {
  start();
  frame(0);
  User.setMoney(3);
  // The clock is now an hour behind `saveTime`. The absolute difference of 3600000 exceeds 3000; a
  // signed one would hold writes back until the clock had caught up.
  frame(-3600000);
  expect(storedMoney()).toBe(3);
});

it('tries again when the store refuses', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  start();
  const write = vi.spyOn(store, 'write').mockImplementation(() => {
    throw new Error('full');
  });
  User.setMoney(1);
  frame(0);
  // The failed try also set `saveTime`, so 100 ms later no second try is due. The request stays
  // and is met at 3001.
  frame(100);
  expect(write).toHaveBeenCalledOnce();
  expect(warn).toHaveBeenCalledOnce();
  write.mockRestore();
  frame(3001);
  expect(storedMoney()).toBe(1);
});

it.each(['{"money":5', '[1]', '7', 'null'])(
  'starts anew from the broken text %s, and keeps it',
  (text) => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    User.setMoney(9);
    start(text);
    frame(0);
    expect(storedMoney()).toBe(0);
    expect(store.read('data.broken')).toBe(text);
  },
);

it('overwrites a broken save only once it has a backup, and tells the player once', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  start('{"money":5');
  const write = store.write.bind(store);
  const refuse = vi.spyOn(store, 'write').mockImplementation((key, text) => {
    // Only the backup under `data.broken` fails. The save itself would succeed, so this shows that
    // it waits for the backup.
    if (key !== 'data') throw new Error('full');
    write(key, text);
  });
  const told: string[] = [];
  saves.onTrouble((message) => told.push(message));
  frame(0);
  frame(4000);
  expect(store.read('data')).toBe('{"money":5');
  expect(told).toEqual([expect.stringContaining('已损坏'), expect.stringContaining('无法保存')]);

  refuse.mockRestore();
  frame(8000);
  expect([store.read('data.broken'), storedMoney()]).toEqual(['{"money":5', 0]);
});

it('leaves a store alone that it could not read', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(store, 'read').mockImplementationOnce(() => {
    throw new Error('busy');
  });
  start('{"money":5}');
  User.setMoney(1);
  frame(0);
  saves.saveNow();
  expect(storedMoney()).toBe(5);
});

it('writes nothing before the player is restored', async () => {
  vi.resetModules();
  const fresh = (await import('./game-mgr')).GameMgr.getInstance_custom();
  fresh.saveGameData_custom();
  fresh.saveNow();
  store.write('data', '{"money":5}');
  fresh.loadGameData(store, 'data');
  // Imported after the reset, so that it shares its record with `fresh`; the `User` at the top
  // belongs to the older modules.
  const { User: freshUser } = await import('./user');
  expect(freshUser.getMoney()).toBe(5);
});
