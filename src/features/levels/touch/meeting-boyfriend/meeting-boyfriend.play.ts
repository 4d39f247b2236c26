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

const MISTAKES: [title: string, moves: Move[], reason: string][] = [
  ['he sees what is missing', MAKE_OVER.slice(0, -1), '光着腿'],
  ['a trap spoils all nine', [...MAKE_OVER, ['丝袜脱', '她头上']], '别打劫我'],
];

for (const [title, moves, reason] of MISTAKES) {
  playThrough(title, START, async (player) => {
    await makeMoves(player, [...moves, ['开门']]);
    await player.see(reason);
    await lost(player);
  });
}

playThrough(
  'hair remover only takes her hair, and no wig brings it back',
  START,
  async (player) => {
    await makeMoves(player, [['脱毛膏', '腋毛']]);
    expect(await player.isSeen('脱毛膏')).toBe(true);
    await player.wait(3.5);
    await makeMoves(player, [['脱毛膏', '她头上']]);
    await player.see('头发掉光了');
    await makeMoves(player, [['假发', '她身上']]);
    await player.tap('提示');
    await player.see('再来一次');
    await player.tap('我知道了');
    await makeMoves(player, [['开门']]);
    await player.see('头发呢');
    await lost(player);
  },
);
