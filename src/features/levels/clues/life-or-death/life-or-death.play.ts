import { playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { choose } from '../shared/clues.steps';
import { reachTheGame } from './life-or-death.steps';

const start = { level: 'shengsijueze' };

playThrough('scissors win, also in the last second', start, async (player) => {
  await reachTheGame(player);
  await player.wait(8.7);
  await choose(player, '剪刀');
  await player.see('故意输给我');
  await won(player, 3);
});

for (const [hand, words] of Object.entries({ 布: '想赢我', 石头: '我留下' })) {
  playThrough(`${hand} loses`, start, async (player) => {
    await reachTheGame(player);
    await choose(player, hand);
    await player.see(words);
    await lost(player, 3);
  });
}

playThrough('waiting loses', start, async (player) => {
  await reachTheGame(player);
  await lost(player, 10.5);
});
