/*
 * Plays the mini game from the map to its end, with a first win, a repeated win, all five props
 * and a loss. The moves come from the steps file, and tiles are read from what is on the screen,
 * not from the board. Waits matter here, because a tap during the check of an earlier pick is
 * ignored.
 */
import { expect, type Player, playThrough } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';
import { awaitTask } from '../../story/tasks/tasks.steps';
import {
  buyProp,
  clearBoard,
  isFree,
  isInTray,
  look,
  pickTile,
  winFirstLevel,
  winPoemTiles,
} from './poem-tiles.steps';
import { LINES } from './rules/poems';

const trayOf = async (player: Player) => (await look(player)).filter(isInTray).map(({ zi }) => zi);

/**
 * Looks again before every pick, since each one changes which tiles are free. A character without
 * a free tile makes pickTile throw.
 */
async function pickFree(player: Player, characters: string): Promise<void> {
  for (const zi of characters) {
    await pickTile(
      player,
      (await look(player)).find((tile) => isFree(tile) && tile.zi === zi),
    );
  }
}

playThrough('both levels bring 50 IQ, which ends the task', { task: 'RaiseIQ' }, async (player) => {
  await winPoemTiles(player);
  await player.moment('won');
  expect(await player.texts()).toContain('智商值+50');
  // The player starts with 90, as the next test shows, and the win adds 50.
  expect(await player.save()).toMatchObject({ userIQ: 140, isFinishFKSC: true });
  // The panel of the next task doesn't cover the way out.
  expect(await player.isSeen('收起按钮')).toBe(true);
  // Closing the window also destroys the level that opened it.
  await player.tap('result_success/closeBtn');
  expect(await player.exists('level_2')).toBe(false);
  await awaitTask(player, 'FindQinManual');
});

playThrough(
  'a second win brings nothing',
  { task: 'RaiseIQ', seed: 2, save: { isFinishFKSC: true } },
  async (player) => {
    await winPoemTiles(player);
    expect(await player.texts()).not.toContain('智商值+50');
    expect(await player.save()).toMatchObject({ userIQ: 90 });
  },
);

playThrough('the five props', { task: 'RaiseIQ' }, async (player) => {
  await goToPlace(player, 'rk_chuJunGong');
  await player.see('成功过关储君宫，智商值+50');
  await player.tap('返回一步');
  await player.see('没有可以撤回的牌');

  // The lower edge of a covered tile shows, but only the eye takes it.
  const buried = { node: 'gameNode/tile[0]', y: -25 };
  await player.tap(buried);
  // With no use left, the first press only fills the stock after the video. The eye stays shut, so
  // the next tap on the buried tile is still refused, and a second press is needed to open it.
  await buyProp(player, '火眼金睛');
  await player.tap(buried);
  expect(await trayOf(player)).toEqual([]);
  await player.tap('火眼金睛');
  await player.see('你可以无视层级');
  await player.tap(buried);
  expect(await trayOf(player)).toHaveLength(1);

  // Offered at once, the undo waits until the pick is checked.
  await buyProp(player, '返回一步');
  // The lowest tile was dealt first, so it is number 0 again once it is back under its cover.
  expect((await look(player))[0]).toMatchObject({ face: 'tile', isCovered: true });

  await player.tap('字句提示');
  const marked = (await look(player)).filter(({ isMarked }) => isMarked);
  await player.moment('hint');
  await pickFree(player, marked.map(({ zi }) => zi).join(''));
  // Together with the wait inside pickTile this outlasts the second that a pick with a found line
  // keeps the board busy.
  await player.wait(1.1);
  // One line of five is gone from the 20 tiles of the first level.
  expect(await look(player)).toHaveLength(15);
  await player.tap('字句提示');
  await player.see('可获得2次可消除诗词的提示');
  await player.wait(0.3);
  await player.moment('offer');
  await player.tap('buyPropNode/closeBtn');

  for (let picks = 0; picks < 3; picks++) await pickTile(player, (await look(player)).find(isFree));
  await buyProp(player, '移出文字');
  expect(await trayOf(player)).toEqual([]);
  const before = await look(player);
  await buyProp(player, '重新排列');
  expect(await look(player)).not.toEqual(before);
  await player.moment('parked');

  // The hinted line has already been found. Passed on to clearBoard, it could never be spelled
  // again, and the helper would give up as stuck.
  const isHinted = (line: string) => marked.every(({ zi }) => line.includes(zi));
  await clearBoard(
    player,
    LINES.slice(0, 4).filter((line) => !isHinted(line)),
  );
  await player.see('难度飙升');
});

playThrough(
  'a full tray loses, and the next try begins at the first level',
  { task: 'RaiseIQ', videos: 'closed' },
  async (player) => {
    await goToPlace(player, 'rk_chuJunGong');
    await winFirstLevel(player);
    await player.tap('重新排列');
    await player.see('免费获得');
    await player.tap('btnAD');
    await player.see('广告未观看完');
    await player.tap('buyPropNode/closeBtn');
    await player.wait(2);

    // The tenth tile fills the tray and ends the level, so the loop stops there.
    while ((await trayOf(player)).length < 10) {
      if ((await trayOf(player)).length === 9) await player.moment('crowded');
      await pickTile(player, (await look(player)).find(isFree));
    }
    await player.see('别灰心~哪有那么简单');
    await player.wait(0.5);
    await player.moment('lost');
    await player.tap('btnShare');
    await player.see('录屏分享功能调用失败，请稍后再试！');
    await player.tap('btnRestart');
    await player.until(() => player.exists('level_1'));
    // Restarting opens the first level and then destroys the lost one.
    expect(await player.exists('level_2')).toBe(false);
    await player.tap('level_1/exitRoom');
    expect(await player.exists('level_1')).toBe(false);
  },
);
