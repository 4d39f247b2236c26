/*
 * Plays the level from its start to the win, then checks apart from that the two covered faces and
 * the hints.
 */
import { playThrough } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { find, findsNothing, readHints } from '../shared/map.steps';
import { RECORD } from './record';
import { winWedding } from './wedding.steps';

const START = { level: '523' };

playThrough('the wedding: ten faces are found', START, winWedding);

playThrough('the wedding: two faces have to be uncovered first', START, async (player) => {
  await ready(player);
  for (const item of ['LaoTaiTaiLian', 'MianJu'] as const) {
    // The first tap starts to uncover it, the second comes too early.
    await findsNothing(player, item);
    await findsNothing(player, item);
    // Gives the uncovering time to finish; without it `find` would come too early, like the second
    // tap.
    await player.wait(1);
    await find(player, item, RECORD.ChaNode[item].desc);
  }
});

playThrough('the wedding: its hints', START, (player) => readHints(player, '掀开盖头', 'MianJu'));
