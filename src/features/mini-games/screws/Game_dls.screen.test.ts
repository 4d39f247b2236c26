// What a player does while a move is being shown: a browser under load is too slow for it.
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { AppPlatform } from '../../../core/platform/app-platform';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../core/screens';
import { type Node, seedRandom, stage } from '../../../engine';
import { NewDataManage_nls as Screws } from '../../../rules';
import { DLSLinjian } from './part';

const player = new Player(new Headless());
/**
 * Called anew for each look, so that an expectation sees the save as it is after the moves.
 */
const progress = Screws.getGameProgressData;

/**
 * Taps the front screw of each column in turn, without waiting for the move to be shown. That is
 * how later taps fall into an earlier move.
 */
async function take(...columns: number[]): Promise<void> {
  for (const column of columns) await player.tap(`luosi${column}_0`);
}

// Level 3 with one place left; column n holds the number n + 1.
beforeEach(() => {
  seedRandom(1);
  openCanvas();
  User.initiUser_custom();
  Screws.setCurGuanQiaNum(3);
  // Two 2s wait here for a third, which column 1 has in front.
  progress().fangZhiQu_cellData = [4, 3, 2, 2];
  progress().paiQu_cellData = [[1, 1], [2], [3], [4], [5], [6], [], []];
  PrefabManage.open(GameType.Game_dls);
});

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

it('plays the last of the taps that came during a merge', async () => {
  // The 2 from column 1 makes three, which merge into a 3. Meanwhile the 5 is tapped and then the
  // 1, which takes over the one waiting place, so the 5 stays in its column.
  await take(1, 4, 0);
  await player.wait(2);
  expect(progress().fangZhiQu_cellData).toEqual([4, 3, 3, 1]);
});

it('makes no move after the winning one', async () => {
  // The 6 from column 5 is the last that the level needs. Had the 2 from column 1 been taken as
  // well, the tray would have merged to 4, 3, 3.
  progress().muBiaoQu_cellData = Array(21).fill(6);
  await take(5, 1);
  await player.wait(2);
  expect(progress().fangZhiQu_cellData).toEqual([4, 3, 2, 2]);
  // The save moves on only when the result is shown, three seconds after the winning move.
  await player.wait(6);
  expect(progress().curGuanQiaNum).toBe(4);
});

it('shows a loss that was left unseen at the next visit', async () => {
  // The 1 matches nothing and fills the last place.
  await take(0);
  await player.tap('exitRoom');
  // Longer than the second between a loss and its result, so a result that was still to come would
  // be there by now.
  await player.wait(2);
  expect(await player.exists('dlsResult')).toBe(false);
  PrefabManage.open(GameType.Game_dls);
  await player.see('组装失败', 0.9);
});

it('takes the result away when a re-sort that outlasted the loss is granted', async () => {
  // The mocked video never ends by itself; the test closes it once the loss is on show.
  const video = vi.spyOn(AppPlatform, 'playVideo_custom').mockReturnValue();
  // With the free use gone, the button has to play a video.
  Screws.setUses('freePaixu', 1);
  await take(0);
  await player.tap('重排');
  await player.see('组装失败');
  // The grant empties the tray and opens a new screen. The old board takes its result along when
  // it is destroyed.
  video.mock.calls[0]?.[0].onClose?.(true);
  await player.loaded();
  expect([await player.exists('dlsResult'), progress().fangZhiQu_cellData]).toEqual([false, []]);
});

it('opens the board and each part alone, by their screen types', async () => {
  const opened = new Map<GameType, Node>();
  // Relies on the twenty part types being consecutive numbers.
  const parts = Array.from({ length: 20 }, (_, index) => GameType.Game_dlsLinjian1 + index);
  for (const gameType of [GameType.Game_dlsLevel1, ...parts]) {
    PrefabManage.loadPrefabByType(gameType, null, (root) => opened.set(gameType, root));
  }
  await player.loaded();
  expect(opened.get(GameType.Game_dlsLevel1)?.name).toBe('dlsLevel1');
  const holes = parts.map((type) => opened.get(type)?.get(DLSLinjian)?.holes.length);
  expect(holes).toEqual([4, 6, 10, 11, 9, 12, 10, 14, 11, 16, 12, 10, 10, 10, 9, 6, 6, 6, 5, 14]);
});
