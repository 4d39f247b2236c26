import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { choose } from '../shared/clues.steps';
import { investigate, solveDorm } from './dorm.steps';

playThrough('the walnut eater did it', { level: 'shiyoumaodun' }, async (player) => {
  await solveDorm(player);
  await won(player, 3);
});

playThrough('the hints stay with the last layer', { level: 'shiyoumaodun' }, async (player) => {
  await investigate(player);
  await player.tap('tishiAd');
  await player.see('金锤头拖到空调上');
  await player.tap('查看答案');
  await player.see('砸空调的是钱少');
});

for (const [roommate, ending] of [
  ['大壮', 'result2'],
  ['小寒', 'result3'],
  ['阿文', 'result4'],
] as const) {
  playThrough(`${roommate} is wrongly accused`, { level: 'shiyoumaodun' }, async (player) => {
    await investigate(player);
    await choose(player, roommate);
    expect(await player.isSeen(ending)).toBe(true);
    await lost(player, 3);
  });
}
