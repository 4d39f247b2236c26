import { expect, playThrough } from '../../../../../tests/player';
import { faceWife } from './wife-on-throne.steps';

playThrough('566: he withdraws', { task: 566 }, async (player) => {
  await faceWife(player);
  expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_30' });
});

playThrough('566: he fights, to the same end', { task: 566 }, async (player) => {
  await faceWife(player, '背水一战');
  await player.see('王位落入林珊之手');
  await player.tap('确定');
  expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_30' });
});
