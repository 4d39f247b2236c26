import { expect, playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { makeMoves } from '../shared/moves.steps';
import { frySmellyRice } from './fried-rice.steps';

playThrough('only what stinks goes into the rice', { level: 'baodanchaofan' }, async (player) => {
  await makeMoves(player, [['白菜', 'checkGuo']]);
  await player.see('糊弄我');
  expect(await player.isSeen('白菜')).toBe(true);
  await frySmellyRice(player);
  await player.see('就是这个味');
  await player.drag('白菜', 'checkGuo');
  await player.see('糊弄我');
  await player.wait(5.2);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});
