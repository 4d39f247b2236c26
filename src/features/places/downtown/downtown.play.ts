/*
 * Plays the downtown map: who may enter what, how the maps replace each other, and what the jade
 * slot does at different points of the story. The forged map is the delicate run, because its
 * waits are tuned to the length of the portal's scene and of the explosion.
 */
import { expect, playThrough } from '../../../../tests/player';
import { GateStage, GuideStage } from '../../../core/save';
import { Good } from '../../../rules/good';
import { goHome, goToMap, goToPlace } from '../shared/map/map.steps';

const FIRST_VISIT = { task: 'LeaseTavern' } as const;

playThrough('downtown belongs to the family at first', FIRST_VISIT, async (player) => {
  await goToMap(player, 'ShiQuPrefab');
  expect(await player.exists('CityPrefab')).toBe(false);
  expect(await player.isSeen('玉佩卡槽')).toBe(false);
  await player.tap('rk_jiTuanDaLou');
  await player.see('赘婿顾嘉不得进入！！！！');
  await player.tap('rk_kuangshan');
  await player.see('还差14个任务解锁');
  await goToMap(player, 'CityPrefab');
  expect(await player.exists('ShiQuPrefab')).toBe(false);
});

playThrough('the forged map explodes', { task: 'TryForgedMap' }, async (player) => {
  const good = { goodId: Good.ForgedMap, goodNum: 1 };
  // Makes sure the map is in the bag to begin with. Otherwise the check at the end that it is gone
  // would prove nothing.
  expect((await player.save()).bagGoodsList).toContainEqual(good);
  await goToPlace(player, '玉佩卡槽');
  await player.wait(1.5);
  // The portal's scene still plays here and covers the controls, so the tap has to fail. A second
  // later the explosion has begun and the cover is gone.
  await expect(player.tap('回家')).rejects.toThrow();
  await player.wait(1);
  // The map is free again while the jade goes to pieces.
  await player.tap('rk_jiTuanDaLou');
  await player.see('装修整改中...');
  // The explosion waits two seconds before it writes the new stage, so the old one must still be
  // saved here. The next wait of 1.6 seconds carries the run past that point.
  expect(await player.save()).toMatchObject({ guWanShiChangIndex: GateStage.ForgedMap });
  await player.wait(1.6);
  const save = await player.save();
  expect(save).toMatchObject({
    guWanShiChangIndex: GateStage.Quiet,
    curJuQingUnLockIndex: 'WX_26',
  });
  expect(save.bagGoodsList).not.toContainEqual(good);
  expect(await player.isSeen('玉佩卡槽')).toBe(false);
  await goHome(player);
});

playThrough('the guide leads to the jade slot', { task: 'SeeWifeOff' }, async (player) => {
  await goToMap(player, 'ShiQuPrefab');
  await player.until(() => player.isSeen('shouzhiNode'));
  await player.tap('玉佩卡槽');
  expect(await player.save()).toMatchObject({ firstStepIndex: GuideStage.SecondOrder });
});

playThrough(
  'downtown closes with the home that lay above it',
  { task: 'SmeltYuanbao' },
  async (player) => {
    await goToPlace(player, 'rk_daYuan');
    // The home opens above downtown without closing it. Only the way out removes both, which the
    // last check confirms.
    expect(await player.exists('ShiQuPrefab')).toBe(true);
    await player.tap('出门');
    await player.loaded();
    expect(await player.exists('ShiQuPrefab')).toBe(false);
  },
);

playThrough('the training camp opens the list of levels', FIRST_VISIT, async (player) => {
  await goToPlace(player, 'rk_zongCaiXunLianYing');
  expect(await player.isSeen('firstLevelSelectView')).toBe(true);
});
