/*
 * Plays the negotiation map in three runs: a full win, the release of the two kinds that start out
 * of reach, and the hints. The checks bracket each delay, with one look before the change and one
 * after it.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { find, findsNothing, readHints, tapArea } from '../shared/map.steps';
import { clearTheAir } from './negotiation.steps';

const START = { level: '10054' };

playThrough('the negotiation: ten finds make peace', START, async (player) => {
  await clearTheAir(player);
  // The icon has flown for 0.4 of the 3.5 s.
  await player.wait(2.8);
  await player.moment('peace');
  // At this point 3.2 of the 3.5 seconds have passed, so the winning text must not be up yet. The
  // last 0.3 fits into the 0.6 given to `won`.
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 0.6);
});

playThrough('the negotiation: two kinds have to be let out first', START, async (player) => {
  await ready(player);
  await player.drag('hongshu', 'garlicKing');
  await player.wait(3);
  await findsNothing(player, 'anqi');
  await player.drag('hongshu', 'diner/area');
  await player.wait(2.1);
  // Dropped at the right spot, the potato still needs time: nothing at 2.1 s, but the find has to
  // work about 0.3 s later.
  await findsNothing(player, 'anqi');
  await player.wait(0.3);
  await find(player, 'anqi', '氨气');

  await tapArea(player, 'kouqi');
  await findsNothing(player, 'kouqi');
  await player.wait(1);
  await find(player, 'kouqi', '口气');
  await player.pinch({ x: 0, y: 150 }, 100, 300);
});

playThrough('the negotiation: its hints', START, (player) =>
  readHints(player, '燃气、雾气', 'anqi'),
);
