/*
 * Plays the level from its start: the right accusation wins, three wrong ones lose, and two more
 * runs try the heads and the hints. The accusations and the hints share one walk through the
 * clues, so a changed clue can fail them together.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { choose, passPrologue, placeHeads } from '../shared/clues.steps';
import { investigate, solveDorm } from './dorm.steps';

playThrough('the walnut eater did it', { level: 'shiyoumaodun' }, async (player) => {
  await solveDorm(player);
  await won(player, 3);
});

// Four heads, three foreign silhouettes and two heights make 24 drops before the right placing.
playThrough('a head fits no silhouette but its own', { level: 'shiyoumaodun' }, async (player) => {
  await player.wait(1);
  await passPrologue(player);
  const heads = [0, 1, 2, 3];
  for (const head of heads) {
    for (const other of heads.filter((other) => other !== head)) {
      // On its middle, and on its face.
      for (const y of [0, 80]) {
        await player.drag(`争吵/HeadNodeList/icon[${head}]`, { node: `争吵/影子${other}`, y });
        await player.wait(0.2);
      }
    }
  }
  await placeHeads(player, '争吵', heads.length);
});

// Both texts belong to evidence(): a piece of its tip, and the last entry of its answer.
playThrough('the hints stay with the last layer', { level: 'shiyoumaodun' }, async (player) => {
  await investigate(player);
  await player.tap('tishiAd');
  await player.see('金锤头拖到空调上');
  await player.tap('查看答案');
  await player.see('砸空调的是钱少');
});

// The pairs must agree with CHOICE; result1 is missing here because it belongs to 钱少.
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
