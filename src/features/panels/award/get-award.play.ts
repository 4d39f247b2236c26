import { expect, playThrough } from '../../../../tests/player';

playThrough('reward', { scene: 'GetAward' }, async (player) => {
  await player.see('恭喜获得');
  await player.tap('放入背包');
  await player.see('物品已放入背包');
  expect(await player.sees('恭喜获得')).toBe(false);
});
