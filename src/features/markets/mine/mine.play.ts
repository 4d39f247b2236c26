import { expect, playThrough } from '../../../../tests/player';
import { chooseMountain, digMountain, digOre, goToMine, oreOf } from './mine.steps';

/** The offer with these mountains: the first of the top row is 昆仑雪山, of the bottom row 密林竹山. */
const withOffer = (money: number, ids = [0, 1, 4, 6, 9, 14, 13, 10]) => ({
  task: 'SmeltYuanbao' as const,
  save: { money, curDayMountingArr: ids.map((id) => ({ id, isFinish: false })) },
});

playThrough('a mountain is dug with the last gold', withOffer(1_200_000_000), async (player) => {
  await goToMine(player);
  await chooseMountain(player, 'itemTopNode/item_0');
  await player.tap('开采(5/5)');
  await player.see('含金矿石');
  await player.wait(1);
  await player.tap('放入背包');
  expect([70, 80, 100]).toContain(await oreOf(player));
  expect(await player.isSeen('btn_kanTan')).toBe(false);
  await player.wait(4);
  await player.tap('KaiKuangMainView/exitRoom');
  expect(await player.exists('itemTopNode/item_0')).toBe(false);
  expect(await player.save()).toMatchObject({ kaiKuangFreeNum: 4, kaikuangNum: 1 });
  await chooseMountain(player, 'itemTopNode/item_1');
  await player.see('余额不足挣钱去吧');
  expect(await player.exists('KaiKuangMainView')).toBe(false);
});

playThrough(
  'who leaves during the dig keeps his ore',
  withOffer(50_000_000, [2, 3, 5, 7, 8, 14, 13, 12]),
  async (player) => {
    await goToMine(player);
    await chooseMountain(player, 'itemBottomNode/item_0');
    await player.tap('btn_kanTan');
    await player.wait(1);
    await player.tap('KaiKuangMainView/exitRoom');
    await player.wait(3);
    expect(await player.exists('getAward')).toBe(false);
    expect([5, 7, 9]).toContain(await oreOf(player));
  },
);

playThrough('who closes the game gets his ore, and only once', withOffer(1e9), async (player) => {
  await goToMine(player);
  await chooseMountain(player, 'itemBottomNode/item_0');
  await player.tap('btn_kanTan');
  await player.restart();
  await goToMine(player);
  const first = await oreOf(player);
  expect([5, 7, 9]).toContain(first);

  await digMountain(player, 'itemBottomNode/item_1');
  const both = await oreOf(player);
  expect([6, 8, 12]).toContain(both - first);
  await player.restart();
  await goToMine(player);
  expect(await oreOf(player)).toBe(both);
});

playThrough(
  'videos bring new mountains and new digs',
  { task: 'SmeltYuanbao', save: { money: 20_000_000_000 } },
  async (player) => {
    // More than five digs can bring.
    await digOre(player, 501);
    const { kaikuangNum, kaiKuangFreeNum } = await player.save();
    expect((kaikuangNum as number) + (kaiKuangFreeNum as number)).toBe(10);
  },
);
