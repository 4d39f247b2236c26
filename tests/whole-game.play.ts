/*
 * Checks that a new player's progress survives a restart: after the first scene the reopened game
 * shows one title and neither of two other texts.
 */
import { closeNotebook } from '../src/features/story/notebook/notebook.steps';
import { playFirstScene } from '../src/features/story/scenes/lin-jia-da-yuan/lin-jia-da-yuan.steps';
import { expect, playThrough } from './player';

playThrough('a new player plays the story as far as it goes', {}, async (player) => {
  await playFirstScene(player);
  await closeNotebook(player);
  await player.restart();
  await player.see('重返豪门');
  // Absence is tested only after the title was seen, as an unfinished screen would lack these
  // texts too.
  expect(await player.sees('点击章节查看剧情简介')).toBe(false);
  expect(await player.sees('找出豪门赘婿被羞辱的过程')).toBe(false);
});
