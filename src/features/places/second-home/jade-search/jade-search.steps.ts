/*
 * Plays the whole search as a player would, for use in any test that has to get past this task. It
 * returns only when the screen is gone.
 */
import type { Player } from '../../../../../tests/player';
import { takeAward } from '../../../mini-games/shared/draw-game.steps';

/** Task FindTrueMap, on coming home. */
export async function findTrueMap(player: Player): Promise<void> {
  await player.tap('开始寻找');
  // A swipe up and then one down; both go well beyond the 30 units that wall.ts asks for.
  await player.drag('掀靠垫', { node: '掀靠垫', x: 0, y: 90 });
  await player.drag('拉抽屉', { node: '拉抽屉', x: 0, y: -90 });
  await player.until(() => player.isSeen('水果刀1'));
  await player.wait(0.6);
  await player.drag('水果刀1', 'ZhaoChuYuPei/裂缝');
  await player.until(() => player.isSeen('mainNode/藏宝图'));
  await player.wait(1.5);
  await player.tap('mainNode/藏宝图');
  await takeAward(player);
  await player.until(async () => !(await player.exists('ZhaoChuYuPei')));
}
