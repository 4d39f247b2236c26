import { expect, playThrough } from '../../../../tests/player';

const bag = (...goodIds: number[]) => goodIds.map((goodId) => ({ goodId, goodNum: 2 }));
const WISHES = [1434, 1435, 1430, 1432];

playThrough(
  'a wish is still open',
  { task: 513, save: { bagGoodsList: bag(1434, 1430, 1432) } },
  async (player) => {
    await player.tap('心愿清单');
    await player.see('小卖部');
    await player.tap('按摩椅');
    await player.wait(3.2);
    expect(await player.sees('小卖部')).toBe(false);
    await player.tap('tihuo');
    await player.see('数量不够交货');
    expect((await player.save()).bagGoodsList).toEqual(bag(1434, 1430, 1432));
  },
);

playThrough(
  'all wishes come true',
  { task: 513, save: { bagGoodsList: bag(...WISHES), nianHuoExistIdTab: [1430] } },
  async (player) => {
    await player.tap('心愿清单');
    await player.tap('tihuo');
    expect(await player.sees('交 货')).toBe(false);
    expect(await player.save()).toMatchObject({
      bagGoodsList: WISHES.map((goodId) => ({ goodId, goodNum: 1 })),
      nianHuoExistIdTab: [1430, 1434, 1435, 1432],
    });
  },
);
