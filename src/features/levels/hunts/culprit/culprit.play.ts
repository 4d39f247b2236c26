import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { convictHusband, findCulprit, investigate } from './culprit.steps';

const start = { level: 'zhaochuzhenxiong' };

playThrough('the husband did it', start, async (player) => {
  await findCulprit(player);
  await won(player, 6.5);
});

playThrough('blaming the courier fails, and a revive chooses anew', start, async (player) => {
  await investigate(player);
  await player.tap('waimai');
  await player.see('把自己送了进去');
  await lost(player, 6.5);
  await player.tap('复活');
  await player.see('谁是真凶');
  await convictHusband(player);
  await won(player, 6.5);
});

playThrough('a close-up holds its find back, and lets no other in', start, async (player) => {
  await ready(player);
  await player.tap('mapNode/保证书');
  await player.see('第八份');
  expect(await player.exists('保证书/markSp')).toBe(false);
  // Where the belt lies.
  await player.tap({ x: -54, y: -49 });
  await player.see('前七份');
  expect(await player.exists('断裂皮带/markSp')).toBe(false);
  // A finger that slips off the spot still finds it.
  await player.swipe('mapNode/断裂皮带', 0, -200);
  await player.see('断成了两截');
});
