import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { type Move, makeMoves } from '../shared/moves.steps';
import { MAKE_OVER, meetBoyfriend } from './meeting-boyfriend.steps';

const START = { level: 'nianhoujiannanyou' };

playThrough('nine steps, and then the door', START, async (player) => {
  await meetBoyfriend(player);
  await player.wait(4.8);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

const MISTAKES: [title: string, moves: Move[]][] = [
  ['a girl without stockings is a stranger to him', MAKE_OVER.slice(0, -1)],
  ['a trap spoils all nine', [...MAKE_OVER, ['丝袜脱', '她头上']]],
];

for (const [title, moves] of MISTAKES) {
  playThrough(title, START, async (player) => {
    await makeMoves(player, [...moves, ['开门']]);
    await player.see('走错门了');
    await lost(player);
  });
}
