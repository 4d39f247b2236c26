import { expect, type Player } from '../../../../../tests/player';
import { goToPlace } from '../../../places/shared/map/map.steps';

export async function openIdentityScene(player: Player): Promise<void> {
  await goToPlace(player, '玉佩卡槽');
  await player.see('找出顾嘉真实身份');
}

/** Task LearnIdentity; ends in the ancient quarter. */
export async function learnIdentity(player: Player): Promise<void> {
  await openIdentityScene(player);
  for (const head of [0, 1, 2]) await player.drag(`layer/content/icon[${head}]`, `影子${head}`);
  await player.tap('ZhaoChuShenFen/男主');
  await player.wait(2.5);
  await player.tap('ZhaoChuShenFen/村长');
  expect(await player.isSeen('完整玉佩')).toBe(false);
  await player.wait(4);
  await player.tap('完整玉佩');
  await player.see('参见太子');
  await player.until(async () => !(await player.exists('ZhaoChuShenFen')), 12);
}
