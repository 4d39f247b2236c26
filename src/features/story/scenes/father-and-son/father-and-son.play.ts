/*
 * Plays the visit twice, tapping the mother first and then the boy first, and expects the same
 * story progress each time.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { visitSon } from './father-and-son.steps';

for (const spots of [
  ['nvTouchArea', 'xiaoHaiTouchArea'],
  ['xiaoHaiTouchArea', 'nvTouchArea'],
]) {
  playThrough(
    `the toy reaches the boy, ${spots[0]} first`,
    { task: 'VisitSon' },
    async (player) => {
      await visitSon(player, spots);
      expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_2' });
    },
  );
}
