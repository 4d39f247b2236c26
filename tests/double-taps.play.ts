/*
 * Taps twice, or several times in quick succession, where the first tap changes what lies under
 * the finger. In the first plays the second tap must do nothing, since it would hit a button that
 * the player has not yet seen; most of them compare the save or the screen with what the first tap
 * alone brings about. Where the same button stays or the next of a kind moves up, the rule is the
 * opposite: every tap has to count.
 */
import { openStalls } from '../src/features/businesses/food-street/food-street.steps';
import { goToDesk, signContract } from '../src/features/businesses/group-tower/group-tower.steps';
import { awaitBuyer, layOut } from '../src/features/businesses/stall/stall.steps';
import { enterTavern } from '../src/features/businesses/tavern/tavern.steps';
import { piecesInBag } from '../src/features/goods/bag/bag.steps';
import { appraise, buyPiece } from '../src/features/markets/antiques/antiques.steps';
import { progressOf } from '../src/features/mini-games/screws/screws.steps';
import { goToPlace } from '../src/features/places/shared/map/map.steps';
import { zhaopinMoney } from '../src/rules/businesses/cashier';
import { Good } from '../src/rules/good';
import { newProgress } from '../src/rules/screws/puzzle';
import { bagOf } from './goods';
import { expect, playThrough } from './player';

// The second tap falls where another button has appeared.

playThrough(
  'a house that is bought in haste is not sold again',
  { task: 'BuyOutLinGroup', save: { money: 1_000_000 } },
  async (player) => {
    await goToPlace(player, 'rk_lianJiaFangChan');
    await player.see('还在犹豫什么？机会不要错过');
    // The price takes all the money, so a sale by the second tap would show twice: in the money,
    // which would no longer be 0, and in the missing house.
    await player.doubleTap('茅草屋/buyNode');
    expect(await player.save()).toMatchObject({ money: 0, myFangChanData: { 茅草屋: {} } });
    // A single tap later does sell, which shows that the button works and that only the hasty tap
    // was held back.
    await player.tap('茅草屋/saleNode');
    expect((await player.save()).myFangChanData).toEqual({});
  },
);

playThrough(
  'no contract is signed unread',
  {
    task: 'SmeltYuanbao',
    save: {
      money: 1000,
      nixiHetongNum: [8, 10].map((heTongId) => ({ heTongId, isqianshu: false })),
    },
  },
  async (player) => {
    await goToDesk(player);
    await signContract(player);
    // Read after the first contract is signed, so that any later change must come from the double
    // tap. Of the two contracts in the save, one then has to be left.
    const { money } = await player.save();
    await player.doubleTap({ node: 'closehouxu', x: 70 });
    await player.wait(4);
    expect((await player.save()).money).toBe(money);
    await player.see('剩余1份');
  },
);

playThrough(
  'who hires the cashier has not asked for a video',
  { task: 'CastHeroine', scene: 'ShiQuPrefab', save: { money: zhaopinMoney } },
  async (player) => {
    await enterTavern(player);
    await player.tap('收银员');
    await player.doubleTap('招聘');
    await player.wait(1);
    await player.see('1级收银员技能');
  },
);

playThrough(
  'who sells the last coat has not asked for the next good',
  { task: 'SellBelongings', scene: 'CityPrefab', save: { bagGoodsList: bagOf(['衣服', '包包']) } },
  async (player) => {
    await goToPlace(player, 'ditan');
    await layOut(player, 1, '衣服');
    await awaitBuyer(player, Good.Coat);
    await player.doubleTap('kuang1');
    await player.wait(1);
    // The first tap sells the coat and empties the place; the second would open the store for a
    // new good. The lone tap below shows that it opens once the moment has passed.
    expect(await player.sees('货仓')).toBe(false);
    await player.tap('kuang1');
    await player.see('货仓');
  },
);

playThrough(
  'two quick upgrades are two upgrades',
  { task: 'OpenFiveStalls', save: { money: 1e9, bagGoodsList: bagOf(['长沙臭豆腐']) } },
  async (player) => {
    await goToPlace(player, 'rk_meiShiCheng');
    await openStalls(player, 1);
    // Here the button stays what it was, so both taps are meant and both have to raise the level.
    await player.doubleTap('shengjiBtn');
    const [stall] = (await player.save()).industryList as { levelNum: number }[];
    expect(stall?.levelNum).toBe(382);
  },
);

playThrough(
  'who puts a find into the bag has not asked for other antiques',
  {
    task: 'OpenFiveStalls',
    scene: 'HuXinGongYuan',
    save: { money: 800_000, todayAntiqueIdList: Array(6).fill({ goodId: 5, isBuy: false }) },
  },
  async (player) => {
    await buyPiece(player, 0);
    for (let step = 0; step < 3; step++) await appraise(player);
    // Taken after the purchase and the appraisal, which may change the list themselves. From here
    // on, the three taps must leave it as it is.
    const { todayAntiqueIdList } = await player.save();
    await player.drum('放入背包', 3, 0.2);
    await player.wait(1);
    expect(await player.save()).toMatchObject({ todayAntiqueIdList });
  },
);

// Quick fingers, where the next of a kind moves up.

playThrough('four proposals are leafed through', { task: 'SmeltYuanbao' }, async (player) => {
  await goToDesk(player);
  await player.drum('下一张', 4, 0.25);
  await player.see('剩余1份');
});

playThrough('three rewards are taken', { save: { bagGoodsList: [] } }, async (player) => {
  // The rewards are opened one after another without taking any. As the bag starts empty, a count
  // of 3 means that each tap took one.
  for (let i = 0; i < 3; i++) await player.open('GetAward', bagOf(['长沙臭豆腐']));
  await player.wait(1);
  await player.drum('放入背包[2]', 3, 0.25);
  expect(await piecesInBag(player)).toBe(3);
});

playThrough(
  'two screws of a column are taken',
  {
    task: 'RenovateTavern',
    scene: 'CityPrefab',
    save: { saveGameProgressData_nls: { ...newProgress(), curGuanQiaNum: 2 } },
  },
  async (player) => {
    await goToPlace(player, 'daluosi');
    await player.drum('luosi1_0', 2, 0.3);
    expect((await progressOf(player)).fangZhiQu_cellData).toHaveLength(2);
  },
);
