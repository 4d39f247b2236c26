/*
 * Plays the level through: a plain win, a win with the last drop made after the clock has run out,
 * and a round of refused moves.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { fromTray } from '../shared/tray.steps';
import { change, readAllBut, readBothMinds } from './his-and-her-thoughts.steps';

const start = { level: 'nannvsuoxiang' };

playThrough('ten thoughts fill the two heads', start, async (player) => {
  await readBothMinds(player);
  await player.moment('full');
  // The line of an earlier thought ends before that of the last one.
  await player.until(() => player.isSeen('共识'), 2);
  await player.wait(2);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

playThrough('the last thought was in the hand as the time ran out', start, async (player) => {
  await readAllBut(player, '搞钱');
  await player.see('0:00', 120);
  // The finger takes hold before the time-up screen appears and lets go after it. The drop must
  // still count, take that screen away and win.
  const finger = await player.touch('搞钱');
  await player.see('时间到', 2);
  await finger.moveTo('搞钱位');
  await finger.lift();
  await player.wait(0.5);
  expect(await player.sees('时间到')).toBe(false);
  await won(player, 6);
});

playThrough('a thought fits only its own place, two only once changed', start, async (player) => {
  await ready(player);
  await fromTray(player, '游戏', '拉屎位');
  await fromTray(player, '新闻');
  const refusals = (await player.sounds()).filter((sound) => sound.endsWith('放置错误'));
  // One is for the game on a wrong place, the other for the news, which has not been changed yet.
  expect(refusals).toHaveLength(2);
  expect(await player.isSeen('新闻')).toBe(true);

  await change(player, '新闻', '丝袜');
  // A refused thing takes 0.2 seconds to go back to its place, so 0.4 is enough.
  await player.wait(0.4);
  expect(await player.isSeen('丝袜')).toBe(true);
  await change(player, '新闻', '西瓜');
  await player.see('八卦');
  await fromTray(player, '新闻');
  expect(await player.isSeen('想着八卦')).toBe(true);
  // The cell is still found under the name of the news, although it now shows the gossip.
  expect(await player.isSeen('新闻格')).toBe(false);

  await player.tap('tishiAd');
  await player.see('晾衣绳');
  await player.tap('查看答案');
  await player.until(() => player.isSeen('答案/男想/黑丝美女'));
  await player.wait(0.5);
});
