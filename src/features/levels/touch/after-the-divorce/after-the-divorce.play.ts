/*
 * Plays the level through in both orders, her wedding before his ruin and his ruin before her
 * wedding, and expects a win either way.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { divorce, marryHer, ruinHim, sendHimBegging } from './after-the-divorce.steps';

const start = { level: 'nizhenshiele' };

playThrough('she marries, he begs', start, async (player) => {
  await divorce(player);
  await marryHer(player);
  await ruinHim(player);
  await sendHimBegging(player);
  await player.wait(0.5);
  expect(await player.isSeen('男跪')).toBe(false); // not back on his own side
  await player.wait(7.7);
  // This is 8.2 seconds after the last move, and the closing words must still hold back the
  // success screen.
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 0.6);
});

playThrough('his money is no use to her, and he waits for her wedding', start, async (player) => {
  await divorce(player);
  await player.drag('money2', '轮椅背面女主');
  await player.wait(0.5);
  expect(await player.isSeen('轮椅')).toBe(true);
  await ruinHim(player);
  await player.wait(10);
  // Too early, as she is not married yet: he has to remain in sight and be draggable again later.
  await player.drag('男跪', { x: -150, y: -100 });
  await player.wait(3);
  expect(await player.isSeen('男跪')).toBe(true);
  await marryHer(player);
  await sendHimBegging(player);
  await won(player);
});
