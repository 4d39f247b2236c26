import { playThrough } from '../../../../tests/player';
import { lost, ready, won } from '../shared/level.steps';

playThrough('the cat gets its fish', { level: 'example' }, async (player) => {
  await player.see('咪咪饿坏了');
  await ready(player);
  await player.tap('冰箱门');
  await ready(player);
  await player.drag('鱼', '猫');
  await won(player);
});

playThrough('chocolate is bad for cats', { level: 'example' }, async (player) => {
  await ready(player);
  await player.drag('巧克力', '猫');
  await lost(player);
});
