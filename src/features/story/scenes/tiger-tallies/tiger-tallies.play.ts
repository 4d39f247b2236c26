import { expect, playThrough } from '../../../../../tests/player';
import { giveTallies } from './tiger-tallies.steps';

playThrough('562: five tallies for a door', { task: 562 }, async (player) => {
  await giveTallies(player);
  expect(await player.save()).toMatchObject({
    xiaoYanZhanChangStatus: 5,
    curJuQingUnLockIndex: 'XG_QL13',
  });
});
