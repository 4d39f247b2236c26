import { expect, playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { cookStew } from './pork-stew.steps';

playThrough('nine ingredients make the stew', { level: 'zhuroudunfentiao' }, async (player) => {
  await cookStew(player);
  await player.wait(3.8);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});
