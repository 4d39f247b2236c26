import { expect, playThrough } from '../../../../../tests/player';
import { Taken } from '../../../../core/save';
import { giveTallies } from './tiger-tallies.steps';

playThrough('five tallies for a door', { task: 'GiveTallies' }, async (player) => {
  await giveTallies(player);
  expect(await player.save()).toMatchObject({
    xiaoYanZhanChangStatus: Taken.PrincesPalace,
    curJuQingUnLockIndex: 'XG_QL13',
  });
});
