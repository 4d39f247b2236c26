/*
 * Drives the level shell through a headless game, from the list into a level and on to its result,
 * and checks the screens, the save and the video reports. openList builds a new game for a test,
 * puts Empty in place of the levels that have a record and returns the helpers. A test starts a
 * level by tapping the list or through start, then decides it by calling win, lose, hint or
 * showStep on the instance that running gives back. The variable game is shared with afterEach, so
 * openList has to run before a test does anything else.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import { FakePlatform } from '../../../../tests/stand-ins/fake-platform';
import { SAVE_KEY } from '../../../core/platform/app-config';
import type { Platform } from '../../../core/platform/platform';
import type { VideoOutcome } from '../../../core/platform/pretend-videos';
import { LEVEL_ORDER } from '../../../rules/levels/records';
import type { Level } from '../shared';
import { lost, won } from '../shared/level.steps';

// The shell around levels that have a record. An empty level stands in for each, so that the test
// can decide it at any moment.

let game: Headless;

// An error that the game logged fails the test even if its own expectations held. A test that
// provokes one has to take it out of game.errors itself, as the last test does with splice.
afterEach(async () => {
  await game.close();
  expect(game.errors).toEqual([]);
});

interface Setting {
  save?: object;
  videos?: VideoOutcome;
  hints?: 'text' | 'list';
  /** Its videos take the place of those that `videos` pretends. */
  platform?: Platform;
}

async function openList({ save, videos, hints = 'text', platform }: Setting = {}) {
  // The given save is spread last, so its levelNum_Array replaces the empty one.
  const stored = { [SAVE_KEY]: JSON.stringify({ levelNum_Array: [], ...save }) };
  const options = platform ? {} : { videos: videos ?? 'watched' };
  game = await Headless.open(stored, { scene: 'WZ_firstLevelSelectView', ...options }, platform);
  // The game has modules of its own, which only a new import reaches.
  const { provideLevel } = await import('./catalogue');
  const shared = await import('../shared');
  const { Node } = await import('../../../engine');
  const { zmGameConfig, levelName } = await import('../../../rules');
  const { startLevel } = await import('./start');
  const levels: Level[] = [];
  // Puts itself on the list as it begins, which is how a test gets hold of the running instance.
  // It never decides anything by itself, so a level stays open until the test acts or its time
  // runs out.
  class Empty extends shared.Level {
    readonly scene = { root: new Node('scene') };
    readonly hints =
      hints === 'list'
        ? shared.hintList(['甲', '乙', '丙'])
        : shared.textHints(['提示一', '提示二'], ['答案一', '答案二']);

    override begin(): void {
      levels.push(this);
    }
  }
  // One class serves under all the names, so only shell.play.number tells which level an instance
  // stands for.
  const source = async () => ({ default: { script: Empty } });
  for (const record of zmGameConfig) provideLevel(levelName(record), source);
  const player = new Player(game);
  await player.loaded();
  // Gives the level that began last. If nothing new has opened, that is still the former instance,
  // and tests compare with toBe to prove that the player stayed where he was. The first wait gives
  // a tap time to begin a load before loaded is asked.
  const running = async () => {
    await player.wait(0.1);
    await player.loaded();
    await player.wait(0.1);
    return levels.at(-1) as Level;
  };
  const start = (number: number) => {
    startLevel(number);
    return running();
  };
  return { player, running, start, provideLevel };
}

it('pays the first win of a level once, and leads on to the next', async () => {
  const { player, running } = await openList();
  await player.tap('落难老太');
  const level = await running();
  await player.see('1:30');
  level.win();
  // The win has been settled already, so neither of these calls may pay again or put the failure
  // screen over the success. The IQ goes from 50 to 51 and no further.
  level.shell.showSuccess();
  level.shell.showFail();
  expect(await player.save()).toMatchObject({ userIQ: 51, successLevels: [14], levelNum: 14 });
  await won(player);
  await player.wait(2);
  expect(await player.texts()).toEqual(
    expect.arrayContaining(['51', '+1', `已通关 1/${LEVEL_ORDER.length} · 奖金5000金币！`]),
  );
  expect(await player.sees('闯关失败')).toBe(false);
  await player.tap('下一关');
  await player.see('叫醒室友');
  await player.tap('主页');
  await player.tap('退出关卡');
  // Winning 14 opens the level that follows it and no more: the one after that keeps its lock.
  expect(await player.isSeen('公主请起床/lock')).toBe(false);
  expect(await player.isSeen('穿衣服/lock')).toBe(true);

  await player.tap('落难老太');
  (await running()).win();
  await player.see('重玩不加智商');
  expect(await player.save()).toMatchObject({ userIQ: 51, successLevels: [14] });
});

// Hints count from 0 here. With hint(1) reached, 0 and 2 are the ones left over, and they are
// named only after the win, since an undecided level may still earn them.
it('leaves a trace of the hints that a won level has not earned', async () => {
  const { start } = await openList({ hints: 'list' });
  const { unearnedHints } = await import('../../../dev/unearned-hints');
  const level = await start(14);
  level.hint(1);
  expect(unearnedHints()).toEqual([]);
  level.win();
  const missing = ['hint(0) for "甲"', 'hint(2) for "丙"'];
  expect(unearnedHints()).toEqual(missing.map((hint) => expect.stringContaining(hint)));
});

// For a moment after the result appears its buttons count a touch as stray. At 0.3 seconds 再试一次 is
// still deaf, and half a second later it answers.
it('takes no answer from a finger that was on its way elsewhere as the result came', async () => {
  const { player, start } = await openList();
  (await start(14)).lose();
  await player.see('闯关失败');
  await player.wait(0.3);
  const isDeaf = async () => game.ask('isStray', await game.ask('aim', '再试一次'));
  expect(await isDeaf()).toBe(true);
  await player.wait(0.5);
  expect(await isDeaf()).toBe(false);
});

it('lets the first decision stand, and stops the countdown with it', async () => {
  const { player, start } = await openList();
  const level = await start(14);
  await player.see('0:01', 90);
  // This settles the outcome without bringing up the result screen, so the win that follows is
  // refused and the clock stays at 0:01 for the 5 seconds. The later lose agrees with the decision
  // and does show the screen, closing the leave dialog as it comes.
  expect(level.decide('lost')).toBe(true);
  level.win();
  await player.wait(5);
  expect(await player.sees('0:01')).toBe(true);
  expect(await player.isSeen('addTime')).toBe(false);
  await player.tap('主页');
  await player.see('中途退出');
  expect(await player.isSeen('跳过本关')).toBe(false);
  level.lose(1);
  await lost(player);
  expect(await player.sees('中途退出')).toBe(false);
  expect(await player.isSeen('复活')).toBe(false);
  expect(await player.save()).toMatchObject({ userIQ: 50, successLevels: [] });
});

it('skips a level without clearing it, and stays in it when nothing is left', async () => {
  // All levels but the last but one are cleared. Skipping from it leads to the last, although that
  // is cleared, and skipping again comes back to the one unfinished level.
  const [open, cleared] = LEVEL_ORDER.slice(-2) as [number, number];
  const successLevels = LEVEL_ORDER.filter((number) => number !== open);
  const save = { successLevels, levelNum_Array: Array(62).fill(1) };
  const { player, start, running } = await openList({ save });
  const skip = async () => {
    await player.tap('主页');
    await player.tap('跳过本关');
    return running();
  };
  await start(open);
  expect((await skip()).shell.play.number).toBe(cleared);
  const unfinished = await skip();
  expect(unfinished.shell.play.number).toBe(open);
  unfinished.win();
  await player.tap('下一关');
  const last = await running();
  // A restart would have put a new instance on the list, so being the same object proves that the
  // level was not even reopened.
  expect(await skip()).toBe(last);
  await player.see('恭喜您已通关！');
  // This level was in successLevels from the start, so the win adds nothing. The 51 comes from the
  // win of the open one alone.
  last.win();
  await won(player);
  expect(await player.save()).toMatchObject({
    userIQ: 51,
    successLevels: [...successLevels, open],
  });
});

it('sells tip and answer for each step, and remembers them', async () => {
  const { player, start } = await openList();
  const level = await start(9);
  await player.tap('tishiAd');
  await player.see('提示一');
  await player.tap('查看答案');
  await player.see('答案一');
  await player.tap('我知道了');
  expect(await player.isSeen('hint/答案')).toBe(true);
  // Steps count from 1 here, while the saved flags are a list from 0. In [2, 1] the first step has
  // its answer and the second only its tip.
  level.showStep(2);
  await player.tap('tishiAd');
  await player.see('提示二');
  level.shell.hints.order(0)();
  expect(await player.save()).toMatchObject({ wordGameAnswerUnlock: [{ level: 9, flag: [2, 1] }] });

  // A fresh start of level 9 finds the answer still bought, while level 10 asks for a video:
  // purchases belong to a level, not to the player as a whole.
  await start(9);
  expect(await player.isSeen('hint/答案')).toBe(true);
  await start(10);
  expect(await player.isSeen('tishiAd')).toBe(true);
});

it('lists the hints that are open, and features the first that is not done', async () => {
  const { player, start } = await openList({ hints: 'list' });
  // A hint that is reached in play is saved as open, but counts as done only in that play. In the
  // next start hint 2 is therefore readable and not ticked off, and hint 0 is done, which makes
  // hint 1 the one to feature.
  (await start(14)).hint(2);
  expect(await player.save()).toMatchObject({ wordGameAnswerUnlock: [{ flag: [0, 0, 2] }] });
  const level = await start(14);
  level.hint(0);
  await player.tap('tishiNoAd');
  await player.see('02：未获得');
  expect(await player.texts()).toEqual(expect.arrayContaining(['乙', '01：甲', '03：丙']));
  await player.tap('更多提示');
  await player.see('02：乙');
  // Hints 0 and 2 were open and the video has opened 1, so there is nothing left to sell and the
  // button goes.
  expect(await player.sees('更多提示')).toBe(false);
  level.win();
  await won(player);
  expect(await player.sees('02：乙')).toBe(false);
});

it('gives nothing for a video that was closed early', async () => {
  const { player, start, running } = await openList({ videos: 'closed' });
  // First the ways to open a locked level from the list, then everything a video pays for inside a
  // level. None may leave a mark in the save, the countdown or the choice of level.
  for (const button of ['穿衣服', '解锁全部', '解锁本关']) {
    await player.tap(button);
    await player.wait(0.2);
  }
  const level = await start(14);
  for (const button of ['tishiAd', 'addTime', '主页', '跳过本关']) await player.tap(button);
  await player.see('广告未看完');
  expect(await running()).toBe(level);
  expect(level.shell.countdown.allTime).toBe(90);
  const { dayUnlock, wordGameAnswerUnlock, levelNum_Array } = await player.save();
  expect(dayUnlock).toMatchObject({ DayUnlockAllNum: 0 });
  expect(wordGameAnswerUnlock).toEqual([]);
  expect(levelNum_Array).not.toContain(1);
});

it('runs out of time once: seconds that are bought afterwards end nothing', async () => {
  const { player, start } = await openList({ videos: 'closed' });
  const { pretendVideos } = await import('../../../core/platform/pretend-videos');
  await start(14);
  await player.see('时间到', 92);
  // The video is closed early, so no time is added, but the background music has to come back.
  await player.tap('我要加时');
  await player.wait(0.1);
  expect((await player.sounds()).at(-1)).toBe('CommonRes/bg');
  // From here videos are watched to the end. The 60 seconds start from zero, so 0:59 shows at
  // once, and after 62 seconds they are used up without a second 时间到.
  pretendVideos('watched');
  await player.tap('addTime');
  await player.see('0:59', 2);
  await player.wait(62);
  expect(await player.sees('0:00')).toBe(true);
  expect(await player.sees('时间到')).toBe(false);
});

it('opens a level without fetching the bundle "xiyouweiji"', async () => {
  const { start, provideLevel } = await openList();
  const source = vi.fn().mockRejectedValue(new Error('not wanted'));
  provideLevel('xiyouweiji', source);
  // The source would reject, but the expectation is stricter: it may not even be asked. The number
  // of the shell proves that each start really opened its level and did not leave the former one
  // running.
  for (const number of [39, 40, 41, 42, 43, 44, 45, 48, 55, 56]) {
    expect((await start(number)).shell.play.number).toBe(number);
  }
  expect(source).not.toHaveBeenCalled();
});

it('warns of a frightening level, and shows the rules of one that has some', async () => {
  const { player, start } = await openList();
  const { recordOf } = await import('../../../rules');
  await start(0);
  expect(await player.sees('规则')).toBe(false);
  // The record has to be changed before the start, because the shell is given it when the level
  // opens. Other tests don't see the change, as their games have records of their own.
  Object.assign(recordOf(14), { isTer: true, gameType: 'guize' });
  const level = await start(14);
  await player.see('微恐');
  await player.tap('confirm');
  level.shell.setGuizeText('天黑别开门');
  await player.tap('规则');
  await player.see('天黑别开门');
  await player.tap('guizeNode/closeBtn');
  expect(await player.sees('天黑别开门')).toBe(false);
  await player.tap('规则');
  level.win();
  await won(player);
  expect(await player.sees('天黑别开门')).toBe(false);
});

it('keeps a smaller countdown large enough to read and to hit', async () => {
  const { player, start } = await openList();
  const { shell } = await start(14);
  shell.setTimeScale(0.7);
  await player.wait(1);
  await player.tap('addTime');
  // About a second of the 90 has gone when 60 are added, which leaves a little under 2:30. The
  // text is matched in part, so that the exact second doesn't matter, while allTime is exactly 90
  // + 60 = 150.
  await player.see('2:2');
  expect(shell.countdown.allTime).toBe(150);
});

it('lets neither time pass nor a touch through while a video loads and plays', async () => {
  const api = new FakePlatform();
  const { player, start } = await openList({ platform: { kind: 'wechat', api } });
  const { countdown } = (await start(14)).shell;
  // The load stays unanswered until api.answer, and the video then plays until api.closeVideo, so
  // the test can stretch both phases. The 5 and 100 seconds together exceed the whole countdown,
  // which would be at zero if it ran on.
  api.silentOn = 'load';
  await player.tap('addTime');
  const left = countdown.lefTime;
  await player.see('正在加载');
  await player.wait(5);
  api.answer();
  await player.wait(100);
  expect(await player.sees('正在加载')).toBe(false);
  expect(countdown.lefTime).toBe(left);
  api.closeVideo();
  await player.wait(0.1);
  expect(countdown.lefTime).toBe(left + 60);

  // The platform never reports the end of this one.
  api.silentOn = undefined;
  await player.tap('addTime');
  await player.wait(30);
  expect(countdown.lefTime).toBe(left + 60);
  // A touch that reaches the game shows that the video is no longer in front. It counts as closed
  // early: no reward, but the clock runs again and the buttons work.
  await game.finger('start', 1, 0, 0);
  await game.finger('end', 1, 0, 0);
  await player.see('广告未观看完');
  await player.wait(2);
  expect(countdown.lefTime).toBeLessThan(left + 60);
  await player.tap('主页');
  await player.see('要离开吗');
});

it('reports each video under the series of its level', async () => {
  const { player, start } = await openList();
  const { ZaVuDurizo } = await import('../../../core/reports/za-vu-durizo');
  const { recordOf } = await import('../../../rules');
  const { offerLevelVideo } = await import('./videos');
  // The spy only listens; the report still goes through.
  const report = vi.spyOn(ZaVuDurizo, 'ADReport');
  await start(14);
  for (const button of ['addTime', 'tishiAd', '查看答案']) await player.tap(button);
  await player.see('答案一');
  // No level with this record is running, so the last row shows that title and series are taken
  // from the record and not from the level on screen.
  offerLevelVideo(recordOf(17), '复活', { reward() {} });
  await player.wait(1);
  expect(report.mock.calls).toEqual([
    ['落难老太加时', 1, 'vivad'],
    ['落难老太提示', 1, 'vivad'],
    ['落难老太答案', 1, 'vivad'],
    ['第一关复活', 1, '失物招领'],
  ]);
});

it('goes back to the list when the next level does not load', async () => {
  const { player, start, provideLevel } = await openList();
  const source = vi.fn().mockRejectedValue(new Error('offline'));
  // Replaces the source that openList gave to the level after 14.
  provideLevel('gongzhuqingqichuang', source);
  (await start(14)).win();
  await player.tap('下一关');
  await player.see('加载失败');
  // Checks that the failure was logged once and removes it, or afterEach would fail the test.
  expect(game.errors.splice(0)).toHaveLength(1);
  await player.tap('pageNew/right');
  await player.see('2/8');
});
