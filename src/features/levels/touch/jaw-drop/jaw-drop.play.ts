import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { seeThroughTheFamily } from './jaw-drop.steps';

const start = { level: 'jingdiaoxiaba' };

playThrough('nothing in this family is what it seems', start, async (player) => {
  await seeThroughTheFamily(player);
  await player.wait(5.8);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 0.8);
});

playThrough('the legs and the deed keep their secret at first', start, async (player) => {
  await ready(player);
  // Her legs.
  await player.drag('props', { x: 6, y: -280 });
  await player.wait(0.5);
  await player.drag('props', '柜门');
  await player.wait(0.5);
  expect(await player.isSeen('下巴')).toBe(false);
  await player.drag('props', '新娘');
  expect(await player.isSeen('下巴')).toBe(true);
});
