/*
 * Plays both acts by node name and checks that the saved step index is still 0 after the last
 * clue, and 1 once the closing card is over.
 */
import { expect, type Player } from '../../../../../tests/player';

/** From the empty silhouettes to the end of the closing card. */
export async function playFirstScene(player: Player) {
  for (const head of [0, 1, 2, 3]) {
    await player.drag(`layer1/content/icon[${head}]`, `layer1/影子${head}`);
  }
  await player.until(() => player.isSeen('GuideMskNode'));
  // While the guide mask is up, a tap elsewhere must fail; the same spot is tapped again once the
  // phone was used.
  await expect(player.tap('shouShangTui')).rejects.toThrow('GuideMskNode" lies on top');
  await player.tap('shouJi');
  await player.tap('丈母娘手机放大');
  await player.wait(2.5);
  await player.tap('shouShangTui');
  await player.tap('kuLian');
  await player.tap('jianDao');
  await player.see('落魄的男主');
  await player.until(() => player.isSeen('layer2'));
  await player.drag('layer2/content/icon[0]', 'layer2/影子0');
  for (const spot of ['beiXin', 'kuLian2', 'diXiLian']) await player.tap(spot);
  expect(await player.save()).toMatchObject({ firstStepIndex: 0 });
  await player.wait(6.9);
  expect(await player.save()).toMatchObject({ firstStepIndex: 1 });
}
