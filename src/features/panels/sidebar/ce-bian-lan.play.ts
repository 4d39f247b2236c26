import { expect, playThrough } from '../../../../tests/player';

playThrough('side bar', { scene: 'CeBianLan' }, async (player) => {
  await player.see('x30000');
  await player.tap('进入侧边栏');
  await player.see('这里打不开侧边栏');
  await player.tap('closeBtn');
  expect(await player.sees('侧边栏福利')).toBe(false);
  expect(await player.save()).toMatchObject({ money: 0, isFinishCeBianLanAward: false });
});
