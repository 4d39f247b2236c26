import { bagOf } from '../../../../tests/goods';
import { expect, type Player, playThrough } from '../../../../tests/player';
import { Good } from '../../../rules/good';
import { MainTaskIdEnum } from '../../../rules/story/task-ids';
import { leaseFoodStreet } from '../../places/contract/contract.steps';
import { goToPlace } from '../../places/shared/map/map.steps';
import { takeOpeningReward, turnToPackets } from '../opening/opening.steps';
import { hire } from '../recruit/recruit.steps';
import { openFiveStalls, openStalls, rentStall } from './food-street.steps';

const RECIPES = [Good.CoconutChicken, '长沙臭豆腐', '武汉热干面', '福建佛跳墙', '山东煎饼'];
const gold = async (player: Player) => (await player.save()).money as number;

playThrough(
  'the first stall lights up, and fills the pile',
  { task: 'LeaseFoodStreet' },
  async (player) => {
    await leaseFoodStreet(player);
    await player.see('收益:0/秒');
    expect(await player.isSeen('No自动收银')).toBe(false);
    await rentStall(player);
    await player.see('【海南椰子鸡】开业啦');
    await takeOpeningReward(player);
    expect(await gold(player)).toBe(1_112_280);
    await player.see('收益:7.4');
    await player.wait(3);

    const { shouYiMoneyCount } = await player.save();
    const pile = (shouYiMoneyCount as Record<string, number>).美食街 as number;
    await player.tap('No自动收银');
    // The clock may have added a second between the look and the tap.
    expect([pile, pile + 74_152]).toContain((await gold(player)) - 1_112_280);
    expect(pile).toBeGreaterThan(0);
    expect(await player.isSeen('No自动收银')).toBe(false);
    await player.until(() => player.isSeen('No自动收银'), 3.2);
  },
);

playThrough(
  'five recipes open five stalls',
  { task: 'OpenFiveStalls', save: { bagGoodsList: bagOf(RECIPES) } },
  async (player) => {
    await openFiveStalls(player);
    const save = await player.save();
    expect(save.curUnLockMainTaskInfo).not.toMatchObject({ Id: MainTaskIdEnum.OpenFiveStalls });
    expect(save.bagGoodsList).not.toContainEqual(expect.objectContaining({ goodNum: 1 }));
  },
);

playThrough(
  'levels are bought by the step, all of them or none',
  { task: 'OpenFiveStalls', save: { money: 480_753, bagGoodsList: bagOf(['长沙臭豆腐']) } },
  async (player) => {
    await goToPlace(player, 'rk_meiShiCheng');
    await openStalls(player, 1);
    await player.tap('升级按钮', 2);
    expect(await player.texts()).toContain('50');
    await player.tap('shengjiBtn');
    await player.see('余额不足');
    await player.tap('升级按钮', 2);
    await player.tap('shengjiBtn');
    // The reward of 250,260 came, and ten levels cost 669,840.
    expect(await gold(player)).toBe(61_173);
    await player.see('2.4');

    await player.tap('exitRoom');
    await goToPlace(player, 'rk_meiShiCheng');
    expect(await player.texts()).toContain('10');
    await player.tap('收益提升');
    await player.see('当前智商');
  },
);

for (const [videos, reward] of [
  ['watched', 11_122_800],
  ['closed', 1_112_280],
] as const) {
  playThrough(
    `the large red packet, with a video that is ${videos}`,
    { task: 'OpenFiveStalls', save: { money: 0 }, videos },
    async (player) => {
      await goToPlace(player, 'rk_meiShiCheng');
      await rentStall(player);
      await turnToPackets(player);
      await player.tap('十倍红包');
      if (videos === 'closed') {
        await player.see('广告未观看完');
        await player.tap('红包');
      }
      await player.until(async () => !(await player.exists('kaiyeLayer')));
      expect(await gold(player)).toBe(reward);
    },
  );
}

playThrough(
  'a drag moves the street, and buys nothing where it began',
  { task: 'FindDragonPendant', save: { money: 10_000_000 } },
  async (player) => {
    await goToPlace(player, 'rk_meiShiCheng');
    await player.wait(1);
    expect(await player.isSeen('内蒙古奶酪/shengjiBtn')).toBe(false);
    await player.swipe('武汉热干面/shengjiBtn', -300, 0, 0.5);
    expect((await player.sounds()).join()).not.toContain('钱币入账');
    await player.wait(1);
    expect(await player.isSeen('内蒙古奶酪/shengjiBtn')).toBe(true);
    expect(await gold(player)).toBe(10_000_000);
  },
);

playThrough(
  'a hire for the express station runs down on the recruit button',
  { task: 'FindDragonPendant' },
  async (player) => {
    await goToPlace(player, 'rk_meiShiCheng');
    await player.tap('招募模特');
    await hire(player, 0);
    await player.tap('meiNvZhaoMu/exitRoom');
    await player.see('59:5');
  },
);
