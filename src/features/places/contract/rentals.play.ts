/*
 * Plays the two leases that can be signed for gold or by a video, the food street and the smelter.
 * Paying with gold must leave no debt, and the video must leave the gold alone and write down
 * exactly one debt. The food street also gives a recipe, which has to survive a restart in the
 * middle of the stamp; the smelter gives nothing.
 */
import { expect, playThrough } from '../../../../tests/player';
import { Good } from '../../../rules/good';
import { currentTask } from '../../story/tasks/tasks.steps';
import { goToPlace } from '../shared/map/map.steps';
import { leaseFoodStreet, leasePlace, takeRecipe } from './contract.steps';

/**
 * Other goods may lie in the bag too, but one entry must equal this one. A recipe handed out twice
 * and counted as 2 would fail.
 */
const RECIPE = expect.arrayContaining([{ goodId: Good.CoconutChicken, goodNum: 1 }]);
const LEASING = { task: 'LeaseFoodStreet' } as const;
const smelterIsOpen = (money: number) => ({ task: 'ForgeMap' as const, save: { money } });

playThrough('the food street costs exactly its rent', LEASING, async (player) => {
  await leaseFoodStreet(player);
  expect(await player.save()).toMatchObject({
    money: 0,
    BaoweiData: { isQianYue: true },
    bagGoodsList: RECIPE,
    provideMoneyArray: [],
    curJuQingUnLockIndex: 'WX_17',
  });
  // Checked with toEqual, because inside toMatchObject an empty object matches any object. An
  // empty array, as for provideMoneyArray above, does match only an empty array.
  expect((await player.save()).dues).toEqual({});
});

playThrough('closing the game during the stamp keeps the recipe', LEASING, async (player) => {
  await goToPlace(player, 'rk_meiShiCheng');
  await player.tap('签 约');
  // The stamp takes 1.7 seconds and the game closes right after the tap, so the rent and the
  // recipe must already be in the save before the stamp has ended.
  await player.restart();
  await player.wait(1);
  expect(await player.save()).toMatchObject({ money: 0, bagGoodsList: RECIPE });
});

playThrough(
  'on credit it costs one debt, and closing during the stamp keeps the recipe',
  { ...LEASING, save: { money: 7 } },
  async (player) => {
    await goToPlace(player, 'rk_meiShiCheng');
    await player.see('4.8亿');
    await player.tap('签 约');
    await player.see('余额不足！');
    await player.tap('videoBtn');
    await player.until(() => player.isSeen('gaizhang'));
    // Taps during the stamp must change nothing. The list below has to hold a single debt: 480,000
    // a day for 1000 days, which makes the 480,000,000 of the rent.
    await player.tap('videoBtn');
    await player.tap('关闭按钮');
    await takeRecipe(player);
    expect(await player.save()).toMatchObject({
      money: 7,
      bagGoodsList: RECIPE,
      provideMoneyArray: [{ qiankuanMoney: 480_000_000, xuhuanMoney: 480_000, shengyuDay: 1000 }],
      curJuQingUnLockIndex: 'WX_17',
    });
  },
);

playThrough('a closed video signs nothing', { ...LEASING, videos: 'closed' }, async (player) => {
  await goToPlace(player, 'rk_meiShiCheng');
  await player.tap('videoBtn');
  await player.see('广告未观看完');
  await player.tap('关闭按钮');
  await player.see('林氏美食街');
  expect(await player.save()).toMatchObject({ provideMoneyArray: [] });
  expect(await currentTask(player)).toBe('LeaseFoodStreet');
});

playThrough('the smelter is leased for gold', smelterIsOpen(18_000_000_000), async (player) => {
  await leasePlace(player, 'rk_yelianchang');
  await player.see('顾氏冶炼');
  expect(await player.save()).toMatchObject({ money: 0, userHeTong: { buyYeLianChang: true } });
});

playThrough('the smelter on credit brings no reward', smelterIsOpen(0), async (player) => {
  await goToPlace(player, 'rk_yelianchang');
  await player.see('180亿');
  await player.tap('videoBtn');
  await player.until(() => player.isSeen('gaizhang'));
  await player.tap('关闭按钮');
  await player.wait(1);
  expect(await player.exists('getAward')).toBe(false);
  expect(await player.save()).toMatchObject({
    userHeTong: { buyYeLianChang: true },
    provideMoneyArray: [{ qiankuanMoney: 18_000_000_000 }],
  });
});
