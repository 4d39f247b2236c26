/*
 * Plays the cup game from the town as a player would and checks the gold in the save. Which rounds
 * win is left to chance, so the helper repeats rounds until the wanted result comes, and sums are
 * worked out from the gold before that last round. Tests that don't need a certain result accept
 * either.
 */
import { expect, type Player, playThrough } from '../../../../tests/player';
import { goToPlace, inTown } from '../../places/shared/map/map.steps';
import { pickACup, result, stake } from './cups.steps';

const withGold = (money: number, more = {}) => inTown('SellBelongings', { money, ...more });
const gold = async (player: Player) => (await player.save()).money as number;

/** Stakes a tenth round after round until one ends so, and returns the gold before that one. */
async function playUntil(player: Player, isWin: boolean): Promise<number> {
  // It returns with the result panel still open, so the caller can choose the button. A round with
  // the other result is closed, and its gain or loss is in the next reading.
  for (;;) {
    const before = await gold(player);
    // The refill button shows only when the free rounds are used up, which a long streak can do.
    if (await player.isSeen('btn_ad')) await player.tap('次数x5');
    await stake(player, '10%');
    if ((await pickACup(player)) === isWin) return before;
    await player.tap('确 定');
  }
}

playThrough('a win pays twice the stake', withGold(12345), async (player) => {
  await goToPlace(player, 'shilaiyunzhuan');
  // The tenth staked next replaces this ball before a round starts, so the 1% costs nothing.
  await stake(player, '1%');
  const before = await playUntil(player, true);
  const tenth = Math.floor(before / 10);
  await player.see(`恭喜您选对了，获得${2 * tenth}元!`);
  // The room can't be left while the result is open.
  await expect(player.tap('exitRoom')).rejects.toThrow();
  await player.tap('确 定');
  expect(await gold(player)).toBe(before + tenth);

  // Collecting the win has cleared the table, so a ball is asked for again.
  await player.tap('二连开');
  await player.see('请选择任意小球');
});

playThrough('a video gives half of a lost stake back', withGold(12345), async (player) => {
  await goToPlace(player, 'shilaiyunzhuan');
  const before = await playUntil(player, false);
  await player.tap('返50%');
  await player.until(async () => !(await player.exists('failBox')));
  // The refund is rounded down, so the loss is rounded up: a stake of 1235 returns 617 and costs
  // 618.
  expect(await gold(player)).toBe(before - Math.ceil(Math.floor(before / 10) / 2));
});

playThrough(
  'without free rounds two cups can still be opened, and a video gives five more',
  withGold(1000, { sanXianGuiDongFreeNum: 0 }),
  async (player) => {
    await goToPlace(player, 'shilaiyunzhuan');
    expect(await player.isSeen('btn_start')).toBe(false);
    await stake(player, '5%');
    await player.tap('二连开');
    const isWin = await result(player);
    await player.tap('确 定');
    // The stake is 50, so a win ends at 1050 and a loss at 950. Either way the round counts once.
    expect(await player.save()).toMatchObject({ money: isWin ? 1050 : 950, YunshiChallenge: 1 });
    await player.tap('次数x5');
    await player.see('开始(5/5)');
  },
);

playThrough('who has no gold gets no ball', withGold(0), async (player) => {
  await goToPlace(player, 'shilaiyunzhuan');
  await player.tap('资产10%');
  await player.see('去地摊或商人处换钱再来');
  // The ball is refused before it flies, so no stake is shown.
  expect(await player.sees('投入 ')).toBe(false);
});
