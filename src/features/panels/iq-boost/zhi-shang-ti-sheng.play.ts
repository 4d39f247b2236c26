import { expect, playThrough } from '../../../../tests/player';

playThrough('what an IQ is worth', { scene: 'ZhiShangTiSheng' }, async (player) => {
  await player.see('总裁培训班可快速提升智商');
  await player.tap('提升智商');
  await player.see('这里正在建设中，敬请期待');
  await player.tap('closeBtn');
  expect(await player.sees('智商提升')).toBe(false);
});
