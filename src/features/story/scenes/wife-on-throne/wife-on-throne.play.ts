/*
 * Plays the scene with each of its two answers and checks that both leave the same index, XG_30,
 * in the save.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { faceWife } from './wife-on-throne.steps';

playThrough('he withdraws', { task: 'FaceWife' }, async (player) => {
  await faceWife(player);
  expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_30' });
});

playThrough('he fights, to the same end', { task: 'FaceWife' }, async (player) => {
  await faceWife(player, '背水一战');
  // Fighting brings up a message to confirm before the save is read; withdrawing goes straight
  // there.
  await player.see('王位落入林珊之手');
  await player.tap('确定');
  expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_30' });
});
