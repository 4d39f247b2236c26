/*
 * Plays the level by touch and checks what is on the screen. One play goes from the start to the
 * win; others press on the limits that the level keeps, such as the length of a tearing swipe, the
 * half second of a double tap, and the wait before the map slides.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { readHints, tapArea } from '../shared/map.steps';
import { cheerHerUp } from './childhood.steps';

const START = { level: '1308' };

playThrough('ten finds, and she flies her kite', START, async (player) => {
  await cheerHerUp(player);
  await player.wait(1);
  expect(await player.texts()).toContain('100');
  await player.wait(12.1);
  // The ending's pauses and the meadow alone take 2 + 1 + 0.5 + 5.5 seconds, besides her run, so
  // success must not be announced yet.
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

playThrough('a closed oven, a short swipe, a plan closed while it tears', START, async (player) => {
  await ready(player);
  await tapArea(player, 'bingxiangArea');
  // Nothing has opened the oven, so the raw chicken must go back to the fridge.
  await player.drag('烤鸡冰箱', '烤箱门关闭');
  expect([await player.isSeen('烤鸡冰箱'), await player.isSeen('烤鸡生')]).toEqual([true, false]);

  await tapArea(player, 'jihuaBiaoArea');
  await player.wait(0.6);
  // One unit short of the 200 that tear the plan; the next swipe hits the limit exactly.
  await player.swipe('sizhi', 0, -199, 0.4);
  expect(await player.isSeen('学习计划')).toBe(true);
  await player.swipe('sizhi', 0, -200, 0.4);
  // Cuts the tearing off halfway. The find must still count, and count once.
  await player.tap('kechenbiao');
  await player.wait(3);
  await player.see('心情 1/10');
});

playThrough('only a quick pair of taps folds the ad', START, async (player) => {
  await ready(player);
  await tapArea(player, 'xingqubanArea');
  await player.wait(0.8);
  // At its edge, which must not reach the bed.
  await player.tap({ node: '招生广告放大', x: -116, y: 0 });
  expect([await player.isSeen('招生广告放大'), await player.isSeen('床')]).toEqual([false, true]);
  await tapArea(player, 'xingqubanArea');
  // Longer than the half second of a double tap, so the next tap folds nothing but starts a new
  // pair.
  await player.wait(0.6);
  await tapArea(player, 'xingqubanArea');
  expect(await player.sees('心情 0/10')).toBe(true);
  await tapArea(player, 'xingqubanArea');
  await player.see('心情 1/10');
});

playThrough('three quick taps on a zoomed map all hit the ad', START, async (player) => {
  await ready(player);
  await player.pinch({ x: 0, y: 0 }, 100, 300);
  await player.swipe({ x: 0, y: 0 }, -400, 0, 0.4);
  await player.drum('feiChaDianNode/xingqubanArea', 3, 0.2);
  await player.see('心情 1/10');
});

playThrough('a zoomed map slides to the ad, once no finger pans it', START, async (player) => {
  for (const isPanning of [false, true]) {
    await ready(player);
    await player.pinch({ x: 0, y: 0 }, 100, 300);
    await player.swipe({ x: 0, y: 0 }, -500, 0, 0.4);
    await tapArea(player, 'xingqubanArea');
    // A pan lasting 0.6 seconds keeps the map waiting, while without one it has already slid to
    // the ad.
    await (isPanning ? player.swipe({ x: 0, y: 0 }, -40, 0, 0.6) : player.wait(0.6));
    expect(await player.isSeen('招生广告放大')).toBe(!isPanning);
    await player.wait(1);
    expect(await player.isSeen('招生广告放大')).toBe(true);
    await player.restart();
  }
});

playThrough('its hints', START, (player) => readHints(player, '开心起来', 'kaojishu'));
