/*
 * Plays the exchange as a player would and checks both the words on the screen and the save behind
 * them. Most runs begin in the exchange with a save made by holding, which sets the money and the
 * shares of one company; the buyout walks there itself. The steps shared with other runs come from
 * stocks.steps.
 */
import { expect, type Player, playThrough } from '../../../../tests/player';
import type { StockHolding, StockPrice } from '../../../core/save';
import { buyOutLinGroup, enterExchange, openBox } from './stocks.steps';

const PIE = '画饼科技';

const quotesOf = async (player: Player) =>
  (await player.save()).stocksData as Record<string, StockPrice>;
const heldBy = async (player: Player) =>
  (await player.save()).myStockData as Record<string, StockHolding>;

/**
 * The holding is bought at 245, while the runs below meet a price of 416.
 */
const holding = (money: number, prossess: number) => ({
  task: 'BuyOutLinGroup' as const,
  scene: 'GuPiao' as const,
  save: { money, myStockData: { [PIE]: { stockName: PIE, buyPrice: 245, prossess } } },
});

playThrough("the family's company is bought out", { task: 'BuyOutLinGroup' }, async (player) => {
  await buyOutLinGroup(player);
  expect(await player.save()).toMatchObject({
    curJuQingUnLockIndex: 'WX_20',
    userHeTong: { buyJiTuan: true },
  });
  // The buyout ends outside, so the player has to come back in to find the company sold out.
  await enterExchange(player);
  await openBox(player, '林氏集团', 'buy');
  await player.see('还剩（0股）');
  await player.tap('确认买入');
  await player.see('当前股票卖完了换一支股票吧');
  // A refusal for want of shares leaves the box open.
  expect(await player.isSeen('BuyStockBox/confirm')).toBe(true);
});

playThrough('shares are sold less the fee', holding(0, 400), async (player) => {
  await player.tap('我的股票');
  for (const figure of ['69.8%', '0.04%']) await player.see(figure);
  await openBox(player, PIE, 'sell');
  // The count starts at 1 and doesn't go below it, so this tap changes nothing and nine more make
  // 10. Ten shares bring 10 × 416 = 4160, with a gain of 10 × (416 - 245) = 1710.
  await player.tap('btn_reduce');
  await player.tap('btn_add', 9);
  for (const figure of ['4160', '盈利:1710', '还剩:390股']) await player.see(figure);
  await player.tap('确认卖出');
  // The fee takes 84 of the 4160.
  expect((await player.save()).money).toBe(4076);
  expect((await heldBy(player))[PIE]).toMatchObject({ buyPrice: 245, prossess: 390 });

  await openBox(player, PIE, 'sell');
  // Selling the rest removes the company from the list, and the note for an empty list appears.
  await player.tap('最大');
  await player.tap('确认卖出');
  await player.see('还没有股票');
});

playThrough(
  'a held button leaps, but not beyond the shares left',
  holding(1e9, 999_950),
  async (player) => {
    await openBox(player, PIE, 'buy');
    // Of a million shares 50 are left, and the box already counts 1 of them.
    await player.see('还剩（49股）');
    const finger = await player.touch('btn_add');
    await player.see('还剩（0股）');
    await finger.lift();
    await player.tap('最小');
    // If the lifted button went on counting, the purchase after this second would be larger than
    // 1.
    await player.wait(1);
    await player.tap('确认买入');
    expect((await heldBy(player))[PIE]?.prossess).toBe(999_951);
  },
);

playThrough('an open box follows the price at midnight', holding(1e6, 1), async (player) => {
  await openBox(player, PIE, 'buy');
  await player.tap('btn_add');
  await player.see('832');
  const price = async () => (await quotesOf(player))[PIE]?.curPrice;
  await player.until(async () => (await price()) !== 416, 400);
  // Two shares are chosen, so the box must show twice the new price without being opened again.
  await player.see(`${2 * ((await price()) ?? 0)}`);
});

playThrough('a player in debt gets no shares', holding(-5e6, 1), async (player) => {
  await openBox(player, PIE, 'buy');
  await player.tap('确认买入');
  await player.see('余额不足挣钱去吧');
  await openBox(player, PIE, 'buy');
  await player.tap('btn_add');
  await player.tap('确认买入');
  await player.see('当前股票卖完了换一支股票吧');
  // Neither refusal may add a share to the one held at the start.
  expect((await heldBy(player))[PIE]?.prossess).toBe(1);
});

playThrough('what the headlines name rises with the next prices', holding(0, 1), async (player) => {
  await player.tap('低风险');
  await player.see('铁饭碗');
  await player.tap('查阅');
  await player.see('悄悄告诉你');
  await player.wait(0.3);
  const named = (await player.texts()).join('').match(/【.+?】/g) ?? [];
  await player.tap('确 定');
  // Read after the headlines and before the refresh, so that the comparison spans just the change
  // of prices.
  const before = await quotesOf(player);
  await player.tap('股票刷新');
  await player.see('开盘喽');
  const after = await quotesOf(player);
  // Checked before the loop, which would pass without testing anything if no names were found.
  expect(named).toHaveLength(4);
  // The slice takes off the brackets 【 and 】. A name without a quote gives NaN, which fails the
  // comparison.
  for (const name of named) expect(Number(after[name.slice(1, -1)]?.curRate)).toBeGreaterThan(0);
  expect(after[PIE]?.curPrice).not.toBe(before[PIE]?.curPrice);
  await player.see(`${after.铁饭碗?.curRate}%`);
});
