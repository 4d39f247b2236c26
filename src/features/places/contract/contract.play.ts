/*
 * Plays the signing of leases on the map and checks the save afterwards: gold spent, business
 * marked as bought, story moved on. A run starts at the task that offers the lease, then either
 * taps through the contract by hand or leaves that to leasePlace, which waits until the paper is
 * gone.
 */
import { expect, playThrough } from '../../../../tests/player';
import { MainTaskIdEnum } from '../../../rules/story/task-ids';
import { goToPlace } from '../shared/map/map.steps';
import { leasePlace } from './contract.steps';

playThrough(
  'the express station costs exactly its rent',
  { task: 'LeaseExpressStation', save: { money: 1_000_000 } },
  async (player) => {
    await goToPlace(player, 'kuaidi');
    await player.see('100万');
    await player.tap('blueBtn');
    // These three checks must come before the first wait. They show that the name on the map
    // changes right after the tap, while 收益_快递 comes later.
    expect(await player.isSeen('收益_快递')).toBe(false);
    expect(await player.isSeen('顾氏快递')).toBe(true);
    expect(await player.isSeen('小鸟快递')).toBe(false);
    await player.until(() => player.isSeen('收益_快递'), 1.2);
    await player.until(async () => !(await player.exists('DHeTong')), 1);
    expect(await player.save()).toMatchObject({
      money: 0,
      userHeTong: { buyKuaiDiZhan: true },
      curJuQingUnLockIndex: 'WX_12',
      unLockGameNameTab: expect.arrayContaining(['kuaidi']),
    });
  },
);

playThrough(
  'one coin short, nothing is signed',
  { task: 'LeaseExpressStation', save: { money: 999_999 } },
  async (player) => {
    await goToPlace(player, 'kuaidi');
    await player.tap('blueBtn');
    await player.see('余额不足，请去地摊或者商人处换钱再来！！');
    await player.tap('关闭按钮');
    expect(await player.isSeen('小鸟快递')).toBe(true);
    expect(await player.save()).toMatchObject({
      money: 999_999,
      userHeTong: { buyKuaiDiZhan: false },
      curUnLockMainTaskInfo: { Id: MainTaskIdEnum.LeaseExpressStation },
    });
  },
);

playThrough(
  'a second tap pays nothing more',
  { task: 'LeaseRiver', save: { money: 900_000 } },
  async (player) => {
    await goToPlace(player, 'diaoyu');
    // One rent is 400,000, so 900,000 must end at 500,000. The start covers two rents on purpose:
    // a second payment would go through and leave 100,000.
    await player.tap('blueBtn', 2);
    expect(await player.save()).toMatchObject({ money: 500_000, userHeTong: { buyChiTang: true } });
  },
);

for (const [task, building, sign, next] of [
  ['LeaseRiver', 'diaoyu', '顾氏水产', 'DH_8'],
  ['LeaseSewer', 'taofen', '顾氏环卫', 'WX_13'],
  ['LeaseTavern', 'rk_jiuLou', '顾氏酒楼', 'DH_10'],
] as const) {
  playThrough(`task ${task} ends with the sign ${sign}`, { task }, async (player) => {
    await leasePlace(player, building);
    await player.see(sign);
    expect(await player.save()).toMatchObject({ money: 0, curJuQingUnLockIndex: next });
  });
}
