/*
 * Plays the level through once, then checks that ball and hen can't skip the egg.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { makeMoves } from '../shared/moves.steps';
import { fillBowl } from './skewer-pot.steps';

playThrough('fourteen look-alikes fill the bowl', { level: 'boboji' }, async (player) => {
  await fillBowl(player);
  // The success screen must leave time for the party, so 3.8 seconds after the last move it still
  // isn't up.
  await player.wait(3.8);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

playThrough('ball and hen stay until the egg is laid', { level: 'boboji' }, async (player) => {
  // Nothing has been opened yet: the ball's only target is the hen, and the hen's is still hidden.
  await makeMoves(player, [['皮球', '钵里']]);
  await makeMoves(player, [['母鸡', '微波炉']]);
  expect([await player.isSeen('皮球'), await player.isSeen('母鸡')]).toEqual([true, true]);
});
