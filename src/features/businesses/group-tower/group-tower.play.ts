/*
 * Plays the tower as a player would, from the map to the news, and compares the saved gold after
 * each step. withBatch fixes the contracts on the desk, so that exact sums can be expected.
 */
import { expect, type Player, playThrough } from '../../../../tests/player';
import { goToDesk, signContract } from './group-tower.steps';

/**
 * Read from the save, so the checks cover what was stored and not just what is displayed.
 */
const gold = async (player: Player) => (await player.save()).money as number;

/** The tower is open, and these positions of the table lie on the desk. */
const withBatch = (...positions: number[]) => ({
  task: 'SmeltYuanbao' as const,
  save: {
    money: 1000,
    nixiHetongNum: positions.map((heTongId) => ({ heTongId, isqianshu: false })),
  },
});

// The batch after the video is random, so the last check asks for a gain and not for a sum.
playThrough(
  'a loss, a gain, and better odds by video',
  withBatch(8, 10, 0, 1, 2),
  async (player) => {
    await goToDesk(player);
    await player.see('海景豪宅开发');
    await signContract(player);
    await player.see('亏损：3.9');
    expect(await gold(player)).toBe(1000 - 396_000_000);
    await player.tap('知道了');
    await player.see('剩余4份');
    await signContract(player);
    await player.see('赚取：6550万');
    await player.tap('知道了');
    await player.tap('下一张', 3);
    await player.see('今日合作案已处理完毕');
    const before = await gold(player);
    expect(before).toBe(1000 - 396_000_000 + 65_500_000);

    await player.tap('立即刷新');
    await player.see('剩余5份');
    await signContract(player);
    expect(await gold(player)).toBeGreaterThan(before);
  },
);

// Leaving books 36,000,000 on top of the 1000. The last wait outlasts the rest of the signature,
// so a second booking by the interrupted script would show.
playThrough('leaving under the pen books the contract, once', withBatch(9, 3), async (player) => {
  await goToDesk(player);
  await player.tap('签 署');
  await player.wait(1);
  expect(await gold(player)).toBe(1000);
  await player.tap('exitRoom');
  expect(await gold(player)).toBe(36_001_000);
  await goToDesk(player);
  await player.see('共享枕头创业计划');
  await player.wait(2);
  expect(await gold(player)).toBe(36_001_000);
});

// Passed-over contracts stay in the save, marked as handled. The batch is therefore not empty on
// the second visit, and no new one is drawn.
playThrough(
  'the day has five contracts, and a closed video brings no more',
  { task: 'SmeltYuanbao', videos: 'closed' },
  async (player) => {
    await goToDesk(player);
    await player.tap('下一张', 5);
    await player.tap('立即刷新');
    await player.see('广告未观看完');
    await player.tap('closeTips');
    await player.tap('exitRoom');
    await goToDesk(player);
    await player.see('今日合作案已处理完毕');
  },
);
