import { expect, playThrough } from '../../../../tests/player';

playThrough('subscribe', { scene: 'DingYue' }, async (player) => {
  await player.see('每周定期更新剧情');
  await player.tap('订阅', 2);
  await player.see('还没有公告可以订阅');
  await player.tap('closeBtn');
  expect(await player.sees('公告提醒')).toBe(false);
});
