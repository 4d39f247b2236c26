import { playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { feedCat } from './feed-cat.steps';

playThrough('the cat gets its fish', { level: 'example' }, async (player) => {
  await player.see('咪咪饿坏了');
  await feedCat(player);
  await won(player);
});

playThrough('chocolate is bad for cats', { level: 'example' }, async (player) => {
  await ready(player);
  await player.drag('巧克力', '猫');
  await lost(player);
});
