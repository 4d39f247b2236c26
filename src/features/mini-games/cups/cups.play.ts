import { expect, type Player, playThrough } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';
import { pickACup, result, stake } from './cups.steps';

const inTown = (money: number, more = {}) => ({
  task: 503,
  scene: 'CityPrefab' as const,
  save: { money, ...more },
});
const gold = async (player: Player) => (await player.save()).money;

playThrough('a win pays twice the stake', { ...inTown(12345), seed: 1 }, async (player) => {
  await goToPlace(player, 'shilaiyunzhuan');
  await stake(player, '1%');
  await stake(player, '10%');
  await player.see('投入 1234');
  expect(await pickACup(player)).toBe(true);
  await player.see('恭喜您选对了，获得2468元!');
  await expect(player.tap('exitRoom')).rejects.toThrow();
  await player.tap('确 定');
  await player.see('开始(4/5)');
  expect(await gold(player)).toBe(13579);

  await player.tap('btn_start');
  await player.see('请选择任意小球');
});

const LATE = { sanXianGuiDongRateIndex: 6 };

playThrough('a video gives half of a lost stake back', inTown(12345, LATE), async (player) => {
  await goToPlace(player, 'shilaiyunzhuan');
  await stake(player, '10%');
  expect(await pickACup(player)).toBe(false);
  await player.tap('返50%');
  await player.until(async () => (await gold(player)) === 11728);
  expect(await player.exists('failBox')).toBe(false);
});

playThrough(
  'without free rounds two cups can still be opened, and a video gives five more',
  inTown(1000, { sanXianGuiDongFreeNum: 0 }),
  async (player) => {
    await goToPlace(player, 'shilaiyunzhuan');
    expect(await player.isSeen('btn_start')).toBe(false);
    await stake(player, '5%');
    await player.tap('二连开');
    const isWin = await result(player);
    await player.tap('确 定');
    expect(await player.save()).toMatchObject({ money: isWin ? 1050 : 950, YunshiChallenge: 1 });
    await player.tap('次数x5');
    await player.see('开始(5/5)');
  },
);

playThrough('who has no gold gets no ball', inTown(0), async (player) => {
  await goToPlace(player, 'shilaiyunzhuan');
  await player.tap('资产10%');
  await player.see('去地摊或商人处换钱再来');
  expect(await player.sees('投入 ')).toBe(false);
});
