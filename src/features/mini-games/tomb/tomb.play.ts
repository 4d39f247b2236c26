/*
 * Plays the tomb from the map onwards: the two tasks whose good lies in a chest, chests that stay
 * open between visits, and a video that is closed early. Chests are tapped by the index in their
 * node's name, and the steps for opening one are shared with `searchTomb`.
 */
import { expect, playThrough } from '../../../../tests/player';
import { Good } from '../../../rules/good';
import { goToPlace, inQuarter } from '../../places/shared/map/map.steps';
import { goodsHeld } from '../shared/draw-game.steps';
import { openChest, searchTomb } from './tomb.steps';

// Each row holds a task, the good that ends it and the story index that the save must show
// afterwards.
for (const [task, good, next] of [
  ['FindQilinTally', Good.QilinTally, 'XG_QL9'],
  ['FindQinManual', Good.QinManual, 'XG_28'],
] as const) {
  playThrough(`${task}: a chest holds the task's good`, inQuarter(task), async (player) => {
    await searchTomb(player);
    expect(await goodsHeld(player)).toContain(good);
    expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: next });
  });
}

playThrough(
  'chests stay open until they are refreshed',
  inQuarter('AttackGardenAgain'),
  async (player) => {
    await goToPlace(player, 'rk_qinWangLing');
    await player.wait(1);
    // Six chests take more than the four goes of a day, so `openChest` watches a video at the
    // fifth. That gives four again, two of which are used, and the popup further down therefore
    // reads 2/4.
    for (let chest = 0; chest < 6; chest++) await openChest(player, chest);
    await player.see('搬空了');
    await player.tap('exitRoom');
    await goToPlace(player, 'rk_qinWangLing');
    // A tap on an open chest must bring up no popup, even after leaving and coming back.
    await player.tap('node_3');
    expect([await player.isSeen('node_3/kai'), await player.exists('tipBoxNode')]).toEqual([
      true,
      false,
    ]);
    await player.tap('刷新宝箱');
    await player.tap('node_3');
    await player.see('开启2/4');
    await player.tap('关闭');
    expect((await player.save()).qingWangLingBaoXiangStatus).toEqual(Array(6).fill(false));
  },
);

playThrough(
  'a closed video brings no goes',
  { ...inQuarter('AttackGardenAgain', { qingQangLingFreeNum: 0 }), videos: 'closed' },
  async (player) => {
    await goToPlace(player, 'rk_qinWangLing');
    await player.tap('node_0');
    await player.tap('获取次数');
    await player.see('广告未观看完');
    // With no goes granted, the popup still offers the video and not the free button.
    expect([await player.isSeen('btnAd'), await player.isSeen('btnFree')]).toEqual([true, false]);
  },
);
