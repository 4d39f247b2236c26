/*
 * Walks through the steps of the level for the tests. A wait is a little longer than the reaction
 * before it, because a drag or tap made too soon is ignored. Both bunk scripts stop right at their
 * last drop, so that the caller can time what follows from there.
 */
import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';

/** Drops a thing, and waits until the girls have calmed down. */
export async function use(
  player: Player,
  thing: string,
  area: string,
  seconds = 3.2,
): Promise<void> {
  await player.drag(thing, area);
  await player.wait(seconds);
}

export async function wakeUpperBunk(player: Player): Promise<void> {
  await player.tap('空调node');
  await player.wait(3.2);
  await player.swipe('上铺盖上的被子', 0, -90);
  // The quilt takes 0.5 + 2 = 2.5 seconds, half a second less than the usual 1 + 2.
  await player.wait(2.7);
  await use(player, '臭袜子', 'touchArea_heiYiNv');
  await player.swipe('touchArea_zhenTou', 0, 90);
  // The pillow slides for 0.4 seconds, and the clock can be dragged only after that.
  await player.wait(0.6);
  // The clock rings for 2 seconds before she wakes and she dozes off 2 later, 4 in all.
  await use(player, '闹钟', 'touchArea_heiYiNv', 4.2);
  await use(player, '水盆node', 'touchArea_shangPuNvTou');
  await player.swipe('touchArea_guiZi', 90, 0);
  await player.wait(0.7);
  await use(player, '手电筒1', 'touchArea_heiYiNv');
  await player.swipe('touchArea_baoBao', 0, 90);
  await player.wait(0.4);
  await player.drag('防狼喷雾node', 'touchArea_heiYiNv');
}

export async function wakeLowerBunk(player: Player): Promise<void> {
  // No wait is needed, since the areas under the quilt appear at once.
  await player.swipe('touchArea_xiaPuBeiZi', 0, 90);
  await use(player, '丝袜', 'touchArea_xiaPuJiao');
  await use(player, '臭屁虫', 'touchArea_chouPiChong');
  await use(player, '苍蝇node', 'touchArea_xiaPuJiao');
  await player.tap('床上手机');
  await player.wait(0.4);
  await player.tap('音乐播放按钮');
  // The music lasts 2 seconds, and as the fourth disturbance it opens the lap for the photo only
  // at its end.
  await player.wait(2.6);
  await player.drag('上铺相框', 'touchArea_zhaoPian');
}

/** Plays up to the twelfth step; the success screen follows. */
export async function wakeTheRoomMates(player: Player): Promise<void> {
  await ready(player);
  await wakeUpperBunk(player);
  // Less than the usual 3 seconds will do: the seventh attack frees taps and drags when she wakes,
  // after 1.
  await player.wait(2);
  await wakeLowerBunk(player);
}
