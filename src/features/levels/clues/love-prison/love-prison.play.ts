import { expect, playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { searchCell, searchFlat } from './love-prison.steps';

playThrough('the prisoner is a father', { level: 'aideqiulao' }, async (player) => {
  const tapBackground = () => player.tap({ x: 200, y: -60 });
  await searchCell(player);
  await tapBackground();
  expect(await player.sees('提审')).toBe(false);
  await player.see('谁把他关在了这里', 4);
  await tapBackground();
  expect(await player.sees('谁把他关在了这里')).toBe(true);

  await searchFlat(player);
  await player.see('舍不得走', 4);
  await player.wait(2.5);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});
