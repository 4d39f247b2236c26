/*
 * Plays the level through with one winning run and three losing ones, picking things by name and
 * then waiting for the end screens. The waits follow the script's timing, so slower scenes there
 * need longer waits here.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { choose } from '../shared/choices.steps';
import { courtTheHeiress } from './heiress.steps';

const start = { level: 'nixirensheng' };

playThrough('flowers, lipstick, wine and cake win her', start, async (player) => {
  await courtTheHeiress(player);
  await player.wait(4.6);
  expect(await player.isSeen('endLayer1')).toBe(true);
  await player.wait(1.8);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

// One row goes wrong at once, the other only at the third pick; both get the same rejection.
for (const picks of [
  ['纸巾', '扳手', '高脚杯'],
  ['鲜花', '口红', '爱心'],
]) {
  playThrough(`${picks} is judged after the third pick`, start, async (player) => {
    await choose(player, ...picks);
    await player.see('请回吧', 6);
    await player.wait(5.5);
    expect(await player.isSeen('endLayer0')).toBe(true);
    await lost(player, 3.5);
  });
}

playThrough('the camera loses the last scene, without the door', start, async (player) => {
  await choose(player, '鲜花', '口红', '口红', '相机');
  await player.wait(4.8);
  expect(await player.isSeen('endLayer0')).toBe(true);
  await lost(player, 3);
});
