/*
 * Plays the level through to its win and through five losing answers. Each losing row gives the
 * buttons to tap, some words of the reply and the seconds from those words to the failure screen.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { dressConsort, liftRobe, pick } from './consort.steps';

const START = { level: 'zhouwangdekuaile' };

playThrough('three outfits, and the heavy robe is lifted off', START, async (player) => {
  await dressConsort(player);
  await player.see('十八斤');
  expect(await player.isSeen('脱衣服')).toBe(false);
  await liftRobe(player);
  await player.see('大王最懂我');
  expect(await player.sees('直接就寝')).toBe(false);
  await won(player, 6);
});

for (const [title, buttons, words, seconds] of [
  ['the quilted jacket', ['左边'], '闭着眼选的', 5.7],
  ['the hen', ['右边', '右边'], '闭着眼选的', 5.7],
  ['the refused robe', ['右边', '左边', '不穿'], '白绣了', 4.5],
  ['going to bed', ['右边', '左边', '穿', '直接就寝'], '露馅', 4.8],
  ['the dance', ['右边', '左边', '穿', '欣赏舞曲'], '尾巴', 5.3],
] as const) {
  playThrough(`${title} loses`, START, async (player) => {
    await pick(player, ...buttons);
    await player.see(words);
    expect(await player.isSeen('脱衣服')).toBe(false);
    // Checks the timing from both sides: with 5.7, no failure may show at 4.7, and then it has 1.5
    // seconds to come.
    await player.wait(seconds - 1);
    expect(await player.sees('闯关失败')).toBe(false);
    await lost(player, 1.5);
  });
}
