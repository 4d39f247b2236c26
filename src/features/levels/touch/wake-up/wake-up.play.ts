/*
 * Plays the level from start to finish in both orders, and checks what must not work: things
 * dropped too early or in the wrong place, and a switch used twice. The waits are measured against
 * the delays in the level's reactions, so a change there can call for new numbers here.
 */
import { expect, type Player, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { use, wakeLowerBunk, wakeTheRoomMates, wakeUpperBunk } from './wake-up.steps';

const start = { level: 'gongzhuqingqichuang' };
const countdown = async (player: Player) =>
  (await player.texts()).find((text) => /^\d:\d\d$/.test(text));

playThrough('both room-mates get up', start, async (player) => {
  await player.see('3:00');
  await wakeTheRoomMates(player);
  const timeLeft = await countdown(player);
  // Together with the 0.6 below this brackets the 5 seconds given to win: no success screen at
  // 4.7, but one by 5.3.
  await player.wait(4.7);
  expect(await countdown(player)).toBe(timeLeft);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 0.6);
});

playThrough('the upper bunk can come last', start, async (player) => {
  await ready(player);
  await wakeLowerBunk(player);
  // The lower girl needs 2 seconds to run off, and taps are ignored until then.
  await player.wait(2.2);
  await wakeUpperBunk(player);
  // The clock stops at the drop, a second before she wakes.
  const timeLeft = await countdown(player);
  // One second until she wakes and five until the win make 6, which lies between 5.7 and 6.3.
  await player.wait(5.7);
  expect(await countdown(player)).toBe(timeLeft);
  await won(player, 0.6);
});

playThrough('things wait for their turn, but swipes do not', start, async (player) => {
  await ready(player);
  // The lower quilt is still on, so the areas for these three are hidden and the things stay where
  // they were.
  for (const thing of ['丝袜', '苍蝇node', '上铺相框']) {
    await player.drag(thing, { node: 'touchArea_xiaPuBeiZi', x: 40, y: 0 });
    expect(await player.isSeen(thing)).toBe(true);
  }

  await player.tap('空调node');
  // The cold takes 3 seconds in all, so the sock is refused while it plays.
  await use(player, '臭袜子', 'touchArea_heiYiNv', 0.8);
  expect(await player.isSeen('臭袜子')).toBe(true);
  // A swipe gets through at the same moment, and the quilt's line follows half a second later.
  await player.swipe('上铺盖上的被子', 0, -90);
  await player.see('竟敢掀本公主的被子', 1);

  await player.wait(4);
  // Taps work again by now, but the air conditioner counts once. Its line would come after 1
  // second, so 1.5 is long enough to miss it.
  await player.tap('空调node');
  await player.wait(1.5);
  expect(await player.sees('谁开的空调')).toBe(false);
});

playThrough('the sock is not for the upper bunk', start, async (player) => {
  await ready(player);
  // Her face is a valid area, but only for the basin.
  await player.drag('臭袜子', 'touchArea_shangPuNvTou');
  expect(await player.isSeen('臭袜子')).toBe(true);
});
