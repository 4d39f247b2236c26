import { expect, type Player, playThrough } from '../../../../tests/player';
import { GuideStage } from '../../../core/save';
import { goHome, goToMap, goToPlace, inQuarter } from '../shared/map/map.steps';

const isGuided = (player: Player) => player.isSeen('GuChangJing/shouzhiNode');

playThrough('through the gate, and home again', { task: 'VisitSon' }, async (player) => {
  await goToPlace(player, 'rk_wangGong');
  await player.see('等待剧情解锁');
  await player.tap('rk_qinWangLing');
  await player.see('还差15个任务解锁');
  expect(await player.exists('ShiQuPrefab')).toBe(true);
  for (const node of ['潜入王城', '楚氏部落/house', 'frozenArmy']) {
    expect(await player.isSeen(node)).toBe(true);
  }
  expect(await player.isSeen('收益_茶场')).toBe(false);
  await goHome(player);
  expect([await player.exists('NewRoom'), await player.exists('ShiQuPrefab')]).toEqual([
    true,
    false,
  ]);
});

playThrough(
  'the army is awake while the money for its grain is earned',
  inQuarter('EarnGrainMoney'),
  async (player) => {
    await player.until(() => player.isSeen('GuChangJing/war'));
    expect(await player.isSeen('frozenArmy')).toBe(false);
  },
);

playThrough(
  'the guide leads back through the gate',
  inQuarter('FindDragonTally'),
  async (player) => {
    await player.until(() => isGuided(player));
    await expect(player.tap('GuChangJing/回家')).rejects.toThrow();
    await goToMap(player, 'ShiQuPrefab');
    expect(await player.save()).toMatchObject({ firstStepIndex: GuideStage.DragonTally });
  },
);

playThrough('the guide waits at the battlefield, once', inQuarter('AttackWall'), async (player) => {
  await player.until(() => isGuided(player));
  expect(await player.save()).toMatchObject({ firstStepIndex: GuideStage.Done });
  // Anything that redraws the map must leave the guide where it is.
  await player.startTask('AttackWall');
  await player.wait(4);
  expect(await isGuided(player)).toBe(true);
  await player.restart();
  await goToMap(player, 'GuChangJing');
  expect(await player.exists('GuChangJing/shouzhiNode')).toBe(false);
});

playThrough(
  'the tea pays in yuanbao',
  inQuarter('SearchForVillageHead', { yuanBao: 0 }),
  async (player) => {
    await player.wait(7);
    expect(await player.isSeen('秦氏部落/house')).toBe(true);
    await player.tap('收益_茶场');
    const { yuanBao } = await player.save();
    expect([12, 14]).toContain(yuanBao);
    expect(await player.isSeen('收益_茶场')).toBe(false);
    await player.until(() => player.isSeen('收益_茶场'), 5.2);
    await player.tap('GuChangJing/daoye');
    await player.loaded();
    expect(await player.exists('DaoYeShouGou')).toBe(true);
  },
);

playThrough('the mark calls the player home to his wife', inQuarter('HealWife'), async (player) => {
  await player.loaded();
  expect(await player.isSeen('GuChangJing/感叹号')).toBe(true);
  await player.tap('rk_xiaoYanZhanChang');
  await player.see('等待剧情解锁');
});

const FLAGS = ['战场围墙', '佳丽宫房子', '御花园', '王后宫房子', '储君宫房子'];

for (const [stage, task, sign] of [
  [0, 'ExposeGeneral', '王室秘闻'],
  [1, 'TakeSingersPalace', undefined],
  [2, 'BringFallenHome', '忠魂归乡'],
  [3, 'FindHeroInQueensPalace', undefined],
  [4, 'ExchangeForSon', '换回儿子'],
  [5, 'TakeRoyalPalace', undefined],
  [6, 'FaceWife', '宫门哗变'],
] as const) {
  playThrough(`the war at stage ${stage}`, inQuarter(task), async (player) => {
    await player.wait(2);
    for (const [index, place] of FLAGS.entries()) {
      const flags = [await player.isSeen(`${place}/林旗`), await player.isSeen(`${place}/秦旗`)];
      expect(flags).toEqual([index >= stage, index < stage]);
    }
    expect(await player.isSeen('rk_xiaoYanZhanChang')).toBe(stage < 6);
    expect(await player.sees('秦王宫')).toBe(stage === 6);
    expect(await player.isSeen('GuChangJing/感叹号')).toBe(false);
    if (sign) await player.see(sign);
  });
}
