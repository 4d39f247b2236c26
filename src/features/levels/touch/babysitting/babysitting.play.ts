import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { makeMoves } from '../shared/moves.steps';
import { handOut, pan, settleElevenBabies, settleTheLastTwo } from './babysitting.steps';

const START = { level: 'quanjiadaiwa' };

playThrough('thirteen babies find a place', START, async (player) => {
  await settleElevenBabies(player);
  await settleTheLastTwo(player);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 2);
});

playThrough('a refused baby stays next, and the stranger loses', START, async (player) => {
  await handOut(player, 13, '奶奶1', '奶奶2', '奶奶0');
  await player.see('不行喽，老骨头要散架喽！');
  await handOut(player, 11, '奶奶0');
  await pan(player, -380);
  await player.see('不行喽，老骨头要散架喽！');
  await makeMoves(player, [['右滑窗户', 'right']]);
  await handOut(player, 11, '坏人');
  await player.moment('gloating');
  await lost(player, 3);
});
