import { playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { type Move, makeMoves } from '../shared/moves.steps';

const START = { level: 'jiujiumeinv' };
const NINE: Move[] = [
  ['窗户', 'left'],
  ...['垃圾桶', '石墩', '路灯', '狗狗', '相册', '配电箱', '玻璃窗', '消防栓', '井盖子'].map(
    (name): Move => [name, '她身边'],
  ),
];

playThrough('ten things are as high as the wall', START, async (player) => {
  await makeMoves(player, [...NINE, ['铁桶', '她身边']]);
  await player.see('得救啦');
  await won(player, 3);
});

playThrough('the newspaper loses, even with nine on the pile', START, async (player) => {
  await makeMoves(player, [...NINE, ['报纸']]);
  await lost(player, 4);
});
