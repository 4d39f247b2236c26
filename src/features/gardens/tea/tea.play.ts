import { expect, playThrough } from '../../../../tests/player';
import { hire } from '../../businesses/recruit/recruit.steps';
import { pickPlot, plotsOf } from '../shared/garden.steps';
import { goToPlantation, pickManualTeas, signForPlantation } from './tea.steps';

playThrough(
  'the plantation is signed for, picked and replanted',
  { task: 'SignForPlantation' },
  async (player) => {
    await signForPlantation(player);
    expect(await player.save()).toMatchObject({
      yuanBao: 0,
      userHeTong: { buyChaChang: true },
      curJuQingUnLockIndex: 'XG_4',
    });
    await goToPlantation(player);
    await player.see('收益:2/秒');
    await player.see('西湖龙井');
    const [first] = await plotsOf(player, 'chaChangList');
    await pickPlot(player, 'chaChangList', 0);
    expect((await player.save()).bagGoodsList).toContainEqual({
      goodId: first?.goodId,
      goodNum: 1,
    });

    await player.tap('ChaChang/exitRoom');
    await goToPlantation(player);
    await player.wait(4);
    expect(await player.isSeen('childNode_0')).toBe(false);
    await player.tap('重新种植');
    await player.until(() => player.isSeen('childNode_0'));
  },
);

playThrough('the third tea ends the task', { task: 'PickManualTeas' }, async (player) => {
  await pickManualTeas(player);
  expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_QL10' });
});

playThrough(
  'one yuanbao too few signs nothing',
  { task: 'SignForPlantation', save: { yuanBao: 14_999 } },
  async (player) => {
    await goToPlantation(player);
    await player.tap('签 约');
    await player.see('元宝不足，请凑足银两再来！');
    await player.tap('关闭按钮');
    expect(await player.save()).toMatchObject({
      yuanBao: 14_999,
      userHeTong: { buyChaChang: false },
    });
  },
);

playThrough(
  'a second tap pays nothing more',
  { task: 'SignForPlantation', save: { yuanBao: 40_000 } },
  async (player) => {
    await goToPlantation(player);
    await player.tap('签 约');
    await player.tap('签 约');
    expect(await player.save()).toMatchObject({ yuanBao: 25_000 });
  },
);

playThrough('two bushes are picked side by side', { task: 'EarnGrainMoney' }, async (player) => {
  await goToPlantation(player);
  const before = await plotsOf(player, 'chaChangList');
  for (const index of [0, 1]) await player.tap(`childNode_${index}`);
  for (let taken = 0; taken < 2; taken++) {
    await player.see('放入背包');
    await player.wait(1);
    await player.tap('放入背包');
  }
  await player.wait(2);
  expect(await player.exists('getAward')).toBe(false);
  expect(await plotsOf(player, 'chaChangList')).toEqual(
    before.map((plot, index) => ({ ...plot, saveNum: index < 2 ? 0 : 1 })),
  );
});

playThrough(
  'the search for 楚峰 covers the plantation, but not its exit',
  { task: 'SearchForVillageHead' },
  async (player) => {
    await goToPlantation(player);
    await player.see('寻找楚峰');
    await expect(player.tap('childNode_0')).rejects.toThrow();
    await player.tap('ChaChang/exitRoom');
    expect(await player.exists('ChaChang')).toBe(false);
  },
);

playThrough('a recruit doubles the income', { task: 'EarnGrainMoney' }, async (player) => {
  await goToPlantation(player);
  await player.tap('zhaoMuNode');
  await hire(player, 0);
  await player.tap('chaChangZhaoMu/exitRoom');
  await player.wait(4);
  await player.see('收益:4/秒');
});
