import { bagOf } from '../../../../tests/goods';
import { expect, playThrough } from '../../../../tests/player';
import { type BagEntry, GuideStage, WifeStage } from '../../../core/save';
import { Good } from '../../../rules/good';
import type { TaskName } from '../../../rules/story/task-ids';
import { duringTask } from '../../story/tasks/tasks.steps';
import { handIn } from './bag.steps';

const UNKNOWN = 4242;
const holding = (bagGoodsList: BagEntry[], task?: TaskName) => ({
  ...duringTask(task),
  bagGoodsList,
});

const FULL = [
  ...bagOf([Good.Chicken, '萝卜刀', '贵州凉拌折耳根'], 3),
  { goodId: UNKNOWN, goodNum: 3 },
  ...bagOf([Good.DragonPendant, '自拍杆', '恐龙睡衣', '压扁的纸箱', '零分试卷'], 3),
  ...bagOf(['有房蜗牛', '囤粮松鼠', '泥鳅', '鸡蛋'], 3),
];

playThrough('a look into the bag', { save: holding(FULL) }, async (player) => {
  await player.tap('我的背包');
  await player.wait(0.5);
  await player.tap('乌鸡');
  await player.see('售价：600');
  expect(await player.sees('提 交')).toBe(false);
  await player.tap('神秘物品');
  await player.see('售价：0');
  await player.tap('关闭');
  await player.swipe('list', 0, 400);
  await player.see('飞天玉佩');

  await player.tap('普通');
  await player.see('贵州凉拌折耳根');
  expect(await player.sees('乌鸡')).toBe(false);
  await player.tap('剧情');
  await player.see('乌鸡');
  expect(await player.sees('神秘物品')).toBe(false);
  await player.tap('藏宝图');
  for (const piece of ['碎玉佩1', '碎玉佩2', '碎玉佩3灰'])
    expect(await player.isSeen(piece)).toBe(true);
  await player.tap('exitBtn');
  expect(await player.sees('藏宝图')).toBe(false);
});

playThrough(
  'the jade is whole',
  { scene: 'BeiBao', save: holding(bagOf([Good.DragonPendant, Good.PhoenixPendant])) },
  async (player) => {
    await player.tap('普通');
    await player.see('这一格还空着');
    await player.tap('藏宝图');
    expect([await player.isSeen('完整玉佩'), await player.isSeen('碎玉佩1')]).toEqual([
      true,
      false,
    ]);
  },
);

const WITH_CHICKEN = {
  ...holding(bagOf(['萝卜刀', Good.Chicken], 3), 'HuntChicken'),
  firstStepIndex: GuideStage.Chicken,
};

playThrough(
  'nobody who only looks into the bag is guided',
  { scene: 'BeiBao', save: WITH_CHICKEN },
  async (player) => {
    await player.wait(0.5);
    await player.tap('乌鸡');
    await player.see('售价：600');
  },
);

playThrough(
  'the guide leads to the chicken, which is handed in',
  { save: WITH_CHICKEN },
  async (player) => {
    await handIn(player);
    expect(await player.isSeen('needGoodNode_nz')).toBe(false);
    expect(await player.save()).toMatchObject({
      firstStepIndex: GuideStage.FirstOrder,
      curJuQingUnLockIndex: 'DH_4',
      nianHuoExistIdTab: [Good.Chicken],
      bagGoodsList: expect.arrayContaining([{ goodId: Good.Chicken, goodNum: 2 }]),
    });
  },
);

playThrough(
  'the snow lotus heals her',
  { task: 'HealWife', save: { bagGoodsList: bagOf([Good.SnowLotus]) } },
  async (player) => {
    await handIn(player);
    expect(await player.save()).toMatchObject({
      newRoomStatus: WifeStage.Well,
      curJuQingUnLockIndex: 'DH_13',
    });
  },
);

playThrough(
  'nothing to hand in',
  { save: holding(bagOf([Good.Chicken]), 'BuyMilkPowder') },
  async (player) => {
    await player.tap('needGoodNode_nz');
    await player.see('当前背包没有该物品');
  },
);
