import { expect, type Player, playThrough } from '../../../../tests/player';
import { Good } from '../../../rules/good';
import { goToPlace, inTown } from '../../places/shared/map/map.steps';
import { goodsHeld, takeAward } from '../shared/draw-game.steps';
import { fishFor } from './fishing.steps';

const NO_MONEY = '没钱钓什么鱼，赶紧搞钱去吧。';

async function cast(player: Player): Promise<void> {
  await player.tap('开始钓鱼');
  await takeAward(player);
  await player.wait(0.5);
}

for (const [task, good, after] of [
  ['FindDragonPendant', Good.DragonPendant, { curJuQingUnLockIndex: 'DH_11' }],
  ['FindTigerTally', Good.TigerTally, { curJuQingUnLockIndex: 'XG_QL3' }],
  ['FindRoyalSeal', Good.RoyalSeal, { isFinishTask567: true }],
] as const) {
  playThrough(`${task}: the lures bring what the story wants`, inTown(task), async (player) => {
    await fishFor(player, good);
    expect(await player.save()).toMatchObject(after);
  });
}

playThrough(
  'plain casts cost nothing, and never bring the pendant',
  inTown('FindDragonPendant', { money: 800 }),
  async (player) => {
    await goToPlace(player, 'diaoyu');
    await player.tap('开始钓鱼');
    await player.tap('yugouNode2');
    await player.wait(6);
    expect([await player.sees('五连竿'), await player.sees('恭喜获得')]).toEqual([false, false]);
    await takeAward(player);
    await cast(player);
    await cast(player);
    expect(await goodsHeld(player)).not.toContain(Good.DragonPendant);
    expect(await player.save()).toMatchObject({ money: 800 });
    // The worm was tapped during a cast.
    await player.see('(0/1)');
  },
);

playThrough(
  'videos open the baits, and the liver runs out',
  inTown('FindDragonPendant', { money: 799 }),
  async (player) => {
    await goToPlace(player, 'diaoyu');
    await player.tap('yugouNode2');
    await player.see('300');
    await player.tap('开始钓鱼');
    await player.see(NO_MONEY);
    await player.wait(3.1);
    expect(await player.sees(NO_MONEY)).toBe(false);
    await player.tap('yugouNode3');
    await player.see('(1/2)');
    await player.tap('yugouNode3');
    await player.see('800');

    await player.tap('yugouNode4');
    await player.see('免费次数5');
    await player.tap('yugouNode4');
    for (let left = 5; left > 0; left--) {
      await player.see(`免费次数${left}`);
      await cast(player);
    }
    expect(await player.isSeen('yugouNode4/sp')).toBe(true);
    expect(await player.isSeen('yugouNode1/selected')).toBe(true);
  },
);
