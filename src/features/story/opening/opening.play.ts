/*
 * Plays the opening twice from its first slide, once read to the end and once skipped.
 */
import { expect, playThrough } from '../../../../tests/player';
import { FLASHBACK } from './lines';

playThrough('the opening is read to its end', { scene: 'GameGuide' }, async (player) => {
  // The slide still moves.
  await player.tap('startLayer');
  for (const line of FLASHBACK) {
    await player.see(line);
    await player.tap('startLayer');
  }
  for (const reply of ['这本子会自己...', '村里大家伙都...', '开始游戏']) {
    await player.see(reply, 8);
    await player.wait(0.4);
    await player.tap(reply);
  }
  await player.see('第1天');
  expect(await player.save()).toMatchObject({ firstIn: false });
});

playThrough('the opening is skipped', { scene: 'GameGuide' }, async (player) => {
  // This skips the slides; the second tap on the same caption skips the notebook.
  await player.tap('跳过');
  await player.see('这本子会自己...');
  await player.tap('这本子会自己...');
  await player.tap('跳过');
  await player.see('开始游戏', 1.2);
  // Time enough for a story that was not stopped to ask its second reply.
  await player.wait(6);
  expect(await player.sees('村里大家伙都...')).toBe(false);
});
