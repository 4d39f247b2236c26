import { playFirstScene } from '../src/features/story/scenes/lin-jia-da-yuan/lin-jia-da-yuan.steps';
import { expect, playThrough } from './player';

playThrough('a new player plays the story as far as it goes', {}, async (player) => {
  await playFirstScene(player);
  await player.see('记事本');
  await player.restart();
  await player.see('记事本');
  expect(await player.sees('找出豪门赘婿被羞辱的过程')).toBe(false);
});
