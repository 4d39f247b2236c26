/*
 * Plays the level from the same opening to its different ends: a win by the leap and the flare,
 * and losses by running out of time or by picking either of the other two options.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { choose } from '../shared/clues.steps';
import { reachLedge, searchIsland, signalBoat } from './sea-escape.steps';

const START = { level: 'bihaitaosheng' };

playThrough('a leap and a flare bring her home', START, async (player) => {
  await reachLedge(player);
  await player.wait(8);
  await searchIsland(player);
  // No boat yet: the only flare is kept.
  await player.tap({ x: 190, y: -209 });
  expect(await player.isSeen('枪')).toBe(true);
  await signalBoat(player);
  await won(player, 6.5);
});

playThrough('the bar runs out, and the leap comes too late', START, async (player) => {
  await reachLedge(player);
  await player.wait(9.5);
  expect(await player.isSeen('跳崖')).toBe(true);
  // Together the two waits bracket the limit: the leap is still offered after 9.5 seconds and gone
  // after 10.5, so the winning run's 8 seconds stay inside it.
  await player.wait(1);
  expect(await player.isSeen('跳崖')).toBe(false);
  expect(await player.sees('原地等待')).toBe(false);
  await lost(player, 5);
});

for (const option of ['原地等待', '攀爬求生']) {
  playThrough(`${option} ends on the rocks`, START, async (player) => {
    await reachLedge(player);
    await choose(player, option);
    await player.wait(2.5);
    await lost(player, 3);
  });
}
