/*
 * Plays the bedtime level through its endings: a full win, a kick for want of the quilt, time
 * bought after the clock runs out, and giving up. The last three depend on a timer that starts
 * when the wife gets cold, so their waits are measured against it.
 */
import { expect, type Player, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { makeMoves } from '../shared/moves.steps';
import { putWifeToSleep, quietenTheRoom } from './good-night.steps';

const start = { level: 'wananbaobei' };

playThrough('the wife falls asleep', start, async (player) => {
  await putWifeToSleep(player);
  expect(await player.sees('怒气')).toBe(false);
  const music = (await player.sounds()).filter((path) => /背景音|打呼/.test(path));
  // The snoring replaces the music for a while, and the music has to come back afterwards.
  expect(music.map((path) => path.split('/').pop())).toEqual(['背景音', '打呼', '背景音']);
  await player.wait(1.8);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

playThrough('without the quilt she kicks him out of bed', start, async (player) => {
  await quietenTheRoom(player);
  expect(await player.isSeen('被子')).toBe(false);
  await player.wait(7.8);
  await player.see('怒气 5/6', 0.1);
  // The quilt is held but not delivered when her patience ends, so holding it does not stop the
  // kick.
  const finger = await player.touch('被子');
  await player.see('又吵又冷', 1);
  // Too late: it is back at the foot of the bed.
  await finger.moveTo('老婆身上', 0.2);
  await finger.lift();
  await player.wait(0.9);
  expect(await player.isSeen('被子')).toBe(true);
  await player.wait(3.2);
  expect(await player.sees('闯关失败')).toBe(false);
  await lost(player, 1);
});

/** She is cold, and the quilt out of reach. */
async function runOutOfTime(player: Player) {
  // Three steps, so that the next one makes her cold.
  await makeMoves(player, [['遥控器', '电视屏幕'], ['台灯亮光'], ['猫', '猫窝']]);
  await player.see('0:04', 90);
  // The fourth step comes with about four seconds left: the clock stops the game before her
  // patience of some eight seconds is spent.
  await makeMoves(player, [['关闭窗帘', 'up']]);
  await player.see('时间到', 8);
}

playThrough('she waits for the quilt while more time is bought', start, async (player) => {
  await runOutOfTime(player);
  // Longer than her patience, which shows that it stands still while the offer of more time is
  // open.
  await player.wait(10);
  await player.tap('我要加时');
  await player.see('1:29', 2);
  await player.drag('被子', '老婆身上');
  await player.see('暖和了', 1);
  await player.see('1:20', 10);
});

playThrough('who gives up in the cold hears nothing of the kick', start, async (player) => {
  await runOutOfTime(player);
  await player.tap('放弃');
  await lost(player);
  // Long enough for a kick that was still pending to be heard.
  await player.wait(8);
  expect((await player.sounds()).join()).not.toContain('踢飞');
});
