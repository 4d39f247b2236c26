/*
 * Plays the level once to a win and once to a loss through the whole potato.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { cookAllButPotato, fillHotPot } from './hot-pot.steps';

const START = { level: 'shuaihuoguo' };

playThrough('fifteen things fill the pot', START, async (player) => {
  await fillHotPot(player);
  await player.wait(1.6);
  await player.moment('feast');
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

playThrough('the whole potato loses, and slicing comes too late', START, async (player) => {
  await cookAllButPotato(player);
  await player.drag('土豆', '锅里');
  // By their places on the screen: the knife, the hole in the floor, the pot.
  const hole = { x: 216, y: -595 };
  // The potato is already in the pot, so the knife must find nothing to slice, neither here nor in
  // the pot.
  await player.drag({ x: 20, y: -609 }, hole);
  expect(await player.isSeen('土豆片')).toBe(false);
  await player.drag(hole, { x: 40, y: -390 });
  await lost(player, 3);
  // Waits on after the loss, to show that no win comes in late.
  await player.wait(4);
  expect(await player.sees('闯关成功')).toBe(false);
});
