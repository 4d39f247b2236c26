import { expect, type Player } from '../../../../../tests/player';
import { GuideStage } from '../../../../core/save';

/** From the empty silhouettes to the end of the closing card. */
export async function playFirstScene(player: Player) {
  // The title floats over the picture at first.
  await player.wait(3.5);
  for (const head of [0, 1, 2, 3]) {
    await player.drag(`layer1/content/icon[${head}]`, `layer1/影子${head}`);
  }
  await player.until(() => player.isSeen('GuideMskNode'));
  await expect(player.tap('shouShangTui')).rejects.toThrow('GuideMskNode" lies on top');
  await player.tap('shouJi');
  await player.tap('丈母娘手机放大');
  await player.see('让全网都看看你');
  await player.tap('shouShangTui');
  await player.see('怎么上楼偷金表');
  await player.tap('kuLian');
  await player.see('听着呢');
  await player.tap('jianDao');
  await player.see('落井下石');

  await player.until(async () => !(await player.isSeen('layer1')));
  await player.drag('layer2/content/icon[0]', 'layer2/影子0');
  await player.tap('beiXin');
  await player.see('骨气可没破');
  await player.tap('kuLian2');
  await player.see('我不冷');
  expect(await player.save()).toMatchObject({ firstStepIndex: GuideStage.FirstScene });
  await player.tap('diXiLian');
  await player.see('属于他们的家', 6);
  await player.until(async () => (await player.save()).firstStepIndex === GuideStage.Cleaning, 3);
}
