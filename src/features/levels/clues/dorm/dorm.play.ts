import { playThrough } from '../../../../../tests/player';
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

for (const [roommate, protest] of [
  ['大壮', '热化了'],
  ['小寒', '自己名字'],
  ['阿文', '零分'],
] as const) {
  playThrough(`${roommate} is wrongly accused`, { level: 'shiyoumaodun' }, async (player) => {
    await investigate(player);
    await choose(player, roommate);
    await player.see(protest);
    await lost(player, 3);
  });
}
