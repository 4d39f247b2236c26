/*
 * Plays the level to each of its endings: a win by the phone after a long pause, and a loss by
 * either option. Each run begins in the street and searches both layers first.
 */
import { playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { choose } from '../shared/clues.steps';
import { callFireBrigade, findDangers } from './tower-fire.steps';

const START = { level: 'jingtianhuozai' };

playThrough('the call wins, however long she thinks', START, async (player) => {
  await findDangers(player);
  await player.wait(12);
  await callFireBrigade(player);
  await won(player, 6.5);
});

for (const option of ['呼喊妈妈', '去找妈妈']) {
  playThrough(`${option} breaks the plank, and no call undoes it`, START, async (player) => {
    await findDangers(player);
    await choose(player, option);
    // The button is hidden once an option is chosen, so this taps a bare point on the screen
    // instead of a name.
    await player.tap({ x: -244, y: -93 });
    await player.wait(7);
    await lost(player, 3.5);
  });
}
