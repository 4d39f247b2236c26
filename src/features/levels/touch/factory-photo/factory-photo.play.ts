import { expect, playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { makeMoves } from '../shared/moves.steps';
import { fixFactoryPhoto } from './factory-photo.steps';

const START = { level: 'gongchangxingxiang' };

playThrough('thirteen changes make the factory photo', START, async (player) => {
  await fixFactoryPhoto(player);
  await player.wait(4.8);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

playThrough('a hand with milk tea takes no bolt; the time runs out', START, async (player) => {
  await makeMoves(player, [['大螺丝', '奶茶'], ['横批']]);
  await player.see('形象分 1/13');
  await player.see('0:00', 180);
  await player.see('时间到', 3);
});
