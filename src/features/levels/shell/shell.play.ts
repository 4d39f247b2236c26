/*
 * Plays levels by taps and drags, and checks what the countdown, the hints, the results and the
 * save then show. Each scenario gets its start options, such as the level or how videos behave,
 * and awaits its steps one by one. The order matters, as a step relies on the state that the steps
 * before it have left.
 */
import { expect, playThrough } from '../../../../tests/player';
import { lost, ready, won } from '../shared/level.steps';
import { feedCat } from '../touch/example/feed-cat.steps';

const EXAMPLE = { level: 'example' };

playThrough('time is bought, runs out, and is bought again', EXAMPLE, async (player) => {
  await player.see('1:30');
  await player.see('0:30', 61);
  await player.tap('addTime');
  await player.see('1:30', 0.5);
  await player.see('0:00', 91);
  // The tick that reaches 0:00 doesn't end the time, the one after it does. So 0.8 seconds later
  // the popup must still be absent.
  await player.wait(0.8);
  expect(await player.sees('时间到')).toBe(false);
  await player.see('看个视频立即加90秒', 0.6);
  await player.tap('我要加时');
  await player.see('1:30', 0.5);
  // Going on fills the clock anew and clears its finished flag, so the time can run out a second
  // time: 90 ticks to 0:00 and one more.
  await player.see('时间到', 92);
  await player.tap('放弃');
  await lost(player);
  await player.tap('再试一次');
  await player.see('咪咪饿坏了');
  await player.see('1:29');
});

// Running out of time sets no result, so a win can still be taken after the video was broken off.
playThrough(
  'a level without time can still be won',
  { ...EXAMPLE, videos: 'closed' },
  async (player) => {
    await player.see('时间到', 92);
    await player.tap('我要加时');
    await player.see('广告未观看完');
    await feedCat(player);
    await won(player);
  },
);

playThrough(
  'what is decided stays decided: the fish in the hand as the time ran out wins',
  EXAMPLE,
  async (player) => {
    await ready(player);
    await player.tap('冰箱门');
    await ready(player);
    await player.see('0:00', 91);
    // Touched between 0:00 and the popup, the fish stays in the hand while 时间到 opens. The deciding
    // move then closes that popup.
    const finger = await player.touch('鱼');
    await player.see('时间到', 2);
    await finger.moveTo('猫');
    await finger.lift();
    await player.wait(0.5);
    expect(await player.sees('时间到')).toBe(false);
    await won(player);
  },
);

playThrough('a lost level takes no more time', { ...EXAMPLE, videos: 'late' }, async (player) => {
  await player.see('时间到', 92);
  await player.tap('我要加时');
  await player.see('暂时没有视频', 11);
  await player.tap('放弃');
  await lost(player);
  await player.wait(30);
  // Giving up has decided the play, and from then on the shell refuses more time.
  expect(await player.sees('0:00')).toBe(true);
});

playThrough('hints are bought and earned', EXAMPLE, async (player) => {
  await ready(player);
  await player.tap('tishiAd');
  await player.see('01：点一下冰箱门');
  await player.see('02：未获得');
  await player.tap('我知道了');
  // A hint that is open but whose step isn't done turns the button to reading. Once the step is
  // done and another hint is locked, it offers a video again.
  expect(await player.isSeen('tishiNoAd')).toBe(true);
  await player.tap('冰箱门');
  await ready(player);
  await player.tap('tishiAd');
  await player.see('02：把冰箱里的鱼');
  expect(await player.sees('更多提示')).toBe(false);
});

playThrough('a revive goes on where the level was lost', EXAMPLE, async (player) => {
  await ready(player);
  await player.drag('巧克力', '猫');
  await lost(player);
  await player.tap('复活');
  await player.until(() => player.isSeen('addTime'));
  await feedCat(player);
  await won(player);
  // The sample level has no number, so its win finds no next level, pays no IQ and leaves the save
  // as it was.
  expect(await player.sees('下一关')).toBe(false);
  expect(await player.save()).toMatchObject({
    userIQ: 50,
    successLevels: [],
    levelNum_Array: [],
    wordGameAnswerUnlock: [],
  });
});

playThrough('the home button leads out to the list', EXAMPLE, async (player) => {
  await player.tap('主页');
  await player.see('中途退出');
  await player.tap('继续游戏');
  await player.tap('主页');
  await player.tap('退出关卡');
  await player.see('1/8');
});

for (const [scene, words] of [
  ['WZ_ExitTip', '中途退出'],
  ['WZ_GameFailTimeOutView', '看个视频立即加90秒'],
  ['WZ_GameFailView', '闯关失败'],
  ['WZ_GameSuccessView', '闯关成功'],
  ['WZ_tipPrefab', '01：未获得'],
] as const) {
  playThrough(`the address opens ${scene} over a level`, { scene }, async (player) => {
    await player.see(words);
    await player.wait(1);
    expect(await player.save()).toMatchObject({ userIQ: 50, successLevels: [] });
  });
}

playThrough(
  'an address with no such level leads to the list',
  { level: 'Level1' },
  async (player) => {
    await player.see('没有这一关');
    await player.see('1/8');
  },
);
