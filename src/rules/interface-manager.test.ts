/*
 * Checks what the player is told when a save ends, and which places count as open. The tests call
 * `InterfaceManager` with a game loaded from a store in memory, while the upload to the server is
 * replaced and its callbacks are run by hand or at once. Tips go into `told` instead of onto the
 * screen, so their number and order can be compared.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GMManager } from '../core/base/gm-manager';
import { state } from '../core/common5/state';
import { CommonDefine } from '../core/platform/common-define';
import { connectPlatform } from '../core/platform/platform';
import { GameMgr, User } from '../core/save';
import { GameType, openCanvas, PrefabManage } from '../core/screens';
import { MemoryStore, stage } from '../engine';
import { InterfaceManager } from './interface-manager';

const SAVED = '保存数据成功';
const FAILED = '保存数据失败，请稍后再试';
const TOO_SOON = '保存数据过于频繁';

let store: MemoryStore;
let told: string[];

beforeEach(() => {
  openCanvas();
  told = [];
  vi.spyOn(PrefabManage, 'showTextTips').mockImplementation((text) => void told.push(text));
  store = new MemoryStore();
  GameMgr.getInstance_custom().loadGameData(store, 'data');
  User.setUserId('a');
  vi.spyOn(CommonDefine, 'getServerData').mockImplementation((onResult) => onResult(null));
  // This state outlives a test, and a finished upload leaves 30 in it.
  state.saveTime = 0;
});
afterEach(() => {
  stage.clear();
  connectPlatform({ kind: 'browser', api: {} });
  vi.restoreAllMocks();
});

// `isTaken` decides the server's answer: true accepts, false refuses, undefined never answers.
// Without an id the failure is told all the same, so it can't come from the server's callback.
it.each([
  ['taken by the server', 'douyin', true, 'a', [SAVED]],
  ['refused by the server', 'douyin', false, 'a', [FAILED, FAILED]],
  ['without a player’s id', 'douyin', undefined, '', [FAILED, FAILED]],
  ['on the device', 'browser', undefined, '', [SAVED, TOO_SOON]],
] as const)('tells truly how a save ended: %s', (_, kind, isTaken, id, expected) => {
  connectPlatform({ kind, api: {} });
  User.setUserId(id);
  const upload = vi.spyOn(CommonDefine, 'setServerData');
  upload.mockImplementation((_, onResult, onFail) => {
    if (isTaken) onResult?.({});
    else if (isTaken === false) onFail?.('网络超时');
  });
  InterfaceManager.saveData(true);
  InterfaceManager.saveData(true);
  // Asks for no tip, so it adds nothing to `told` in any of the cases.
  InterfaceManager.saveData();
  expect(told).toEqual(expected);
});

it('uploads once for several quick taps, and answers whoever asked meanwhile', () => {
  connectPlatform({ kind: 'douyin', api: {} });
  // Never answers, so the first upload is still under way when the next two calls come.
  const upload = vi.spyOn(CommonDefine, 'setServerData').mockReturnValue();
  for (const showsTip of [false, true, true]) InterfaceManager.saveData(showsTip);
  expect(upload).toHaveBeenCalledOnce();
  // The third argument is the callback for failure. Two of the three calls wanted a tip, but one
  // tip answers both.
  upload.mock.calls[0]?.[2]?.('网络超时');
  expect(told).toEqual([FAILED]);

  // The failure has ended the first upload, so this call starts another, and its success stays
  // silent.
  InterfaceManager.saveData();
  expect(upload).toHaveBeenCalledTimes(2);
  upload.mock.calls[1]?.[1]?.({});
  expect([told, state.saveTime]).toEqual([[FAILED], 30]);
});

it('tells that the device keeps nothing', () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(store, 'write').mockImplementation(() => {
    throw new Error('full');
  });
  InterfaceManager.saveData(true);
  expect(told).toEqual([FAILED]);
});

it('opens every place for a developer', () => {
  User.setCanInterGameList(GameType.DiTanMaiHuo);
  const open = () => [GameType.DiTanMaiHuo, GameType.GuPiao].map(InterfaceManager.getHaveKaiye);
  expect(open()).toEqual([true, false]);
  GMManager.GMToggle_AllGameOpen = true;
  expect(open()).toEqual([true, true]);
  // Restoring the mocks doesn't undo a plain assignment, so the switch is put back here.
  GMManager.GMToggle_AllGameOpen = false;
});
