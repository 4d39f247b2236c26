/*
 * Plays the stall from start to end as a player would, by tapping named nodes and then comparing
 * the save. Each run starts from a prepared save with no money, so whatever gold is there at the
 * end was earned on the cloth. The steps for laying out goods and awaiting a buyer are shared with
 * other play-throughs. Customers come by chance, so the runs wait for a state to appear instead of
 * counting on a fixed moment.
 */
import { bagOf } from '../../../../tests/goods';
import { expect, type Player, playThrough } from '../../../../tests/player';
import { GuideStage } from '../../../core/save';
import { Good } from '../../../rules/good';
import type { TaskName } from '../../../rules/story/task-ids';
import { countOf } from '../../goods/bag/bag.steps';
import { goToPlace, inTown } from '../../places/shared/map/map.steps';
import { awaitBuyer, layOut, sellBelongings } from './stall.steps';

/**
 * Fills the bag with the given numbers of coats and handbags. The task defaults to the one that
 * selling both completes.
 */
const selling = (coats: number, bags: number, task: TaskName = 'SellBelongings') =>
  inTown(task, {
    money: 0,
    firstStepIndex: GuideStage.Chicken,
    bagGoodsList: [...bagOf([Good.Coat], coats), ...bagOf([Good.Handbag], bags)],
  });
const gold = async (player: Player) => (await player.save()).money;

async function openWithCoats(player: Player): Promise<void> {
  await goToPlace(player, 'ditan');
  await layOut(player, 1, '衣服');
}

playThrough('the coat and the bag are sold', selling(1, 1), async (player) => {
  await sellBelongings(player);
  // One coat at 25,000 and one handbag at 10,000 make 35,000, and the sales record must show the
  // same sum as the purse.
  expect(await player.save()).toMatchObject({
    money: 35_000,
    ditanSaleGoodsIndex: 35_000,
    bagGoodsList: [],
    curJuQingUnLockIndex: 'DH_3',
  });
  expect(await player.isSeen('ditan')).toBe(true);
});

playThrough('raised prices last a visit, a box for good', selling(2, 1), async (player) => {
  await openWithCoats(player);
  await player.see('衣服X2');
  // Each video adds half of the guide price, not half of the last price: 25,000 becomes 37,500,
  // 50,000 and 62,500. The display drops the digits after the first decimal.
  for (const price of ['3.7万', '5万', '6.2万']) {
    await player.tap('售价x150%');
    await player.see(`售价:${price}`);
  }
  await awaitBuyer(player, Good.Coat);
  expect(await player.isSeen('dianjixiaoguo')).toBe(true);
  await player.tap(`wish_${Good.Coat}`);
  await player.see('衣服X1');
  expect([await gold(player), await player.isSeen('dianjixiaoguo')]).toEqual([62_500, false]);

  await player.tap('kuang5');
  await player.until(() => player.isSeen('kuang5/btn'));
  await player.restart();
  await goToPlace(player, 'ditan');
  // Box 4 still shows its lock, so the video opened box 5 alone.
  expect(await player.isSeen('kuang4/sp')).toBe(true);
  await layOut(player, 5, '衣服');
  // The raises live in the `Stall` object of one visit and are not saved, so the coat is back at
  // its guide price.
  await player.see('售价:2.5万');
});

playThrough('helpers sell for a minute', selling(90, 90, 'BuyBirthTools'), async (player) => {
  await openWithCoats(player);
  await layOut(player, 2, '包包');
  for (const boost of ['btnYaohe', 'btnZhubo', 'btnshouhuoyuan']) {
    await player.tap(boost);
    await player.wait(1);
  }
  expect(await player.sounds()).toContain('CommonRes/sound/地摊吆喝');
  for (let look = 0; look < 4; look++) await player.wait(8);
  // The salesperson leaves when her time is up; the counts are read after that.
  await player.until(async () => !(await player.isSeen('street/售货员')), 40);
  const [coats, bags] = [
    90 - (await countOf(player, Good.Coat)),
    90 - (await countOf(player, Good.Handbag)),
  ];
  expect(Math.min(coats, bags)).toBeGreaterThan(0);
  await player.wait(20);
  // The counts were taken 20 seconds earlier, so this also fails if anything was sold after she
  // had left.
  expect(await gold(player)).toBe(coats * 25_000 + bags * 10_000);
  // Of the music and hawking sounds, the last one played must be the music, which means it came
  // back after the cries.
  expect((await player.sounds()).filter((path) => /背景音|吆喝/.test(path)).pop()).toContain(
    '背景音',
  );
});

playThrough('the rich man takes the whole store', selling(2, 3), async (player) => {
  await openWithCoats(player);
  await player.see('清空货仓', 200);
  await player.wait(0.4);
  await player.tap('全包');
  // The bags were not laid out, yet they count: 2 × 25,000 + 3 × 10,000 = 80,000.
  await player.until(async () => (await gold(player)) === 80_000);
  await player.wait(1.6);
  expect(await player.sees('清空货仓')).toBe(false);
  expect(await player.save()).toMatchObject({ bagGoodsList: [], curJuQingUnLockIndex: 'DH_3' });
  await player.until(async () => !(await player.exists('fuweng')));
});

for (const videos of ['closed', 'failed'] as const) {
  playThrough(
    `after a ${videos} video the trade goes on`,
    { ...selling(1, 1), videos },
    async (player) => {
      await openWithCoats(player);
      await player.see('清空货仓', 200);
      // Each of these buttons asks for a video, and none may give its reward when the video
      // doesn't finish.
      for (const button of ['全包', '一键售空', 'kuang4', 'btnshouhuoyuan', '售价x150%']) {
        await player.tap(button);
        await player.wait(1);
      }
      await player.until(async () => !(await player.exists('fuweng')));
      await player.tap('取消');
      await player.wait(10);
      await awaitBuyer(player, Good.Coat);
      expect([await gold(player), await player.isSeen('kuang4/sp')]).toEqual([0, true]);
      await player.tap('kuang1');
      // Exactly the guide price, so the price video that fell through raised nothing.
      expect(await gold(player)).toBe(25_000);
    },
  );
}
