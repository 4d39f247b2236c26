/*
 * Plays the rescue at sea with the notes spent in two orders, with a miss, with the clock running
 * out, and from the map through to the IQ it earns. The waits at the end of a win follow the
 * level's ending, which calls win(5) and has the old man aboard after 3.5 seconds.
 */
import { expect, type Player, playThrough } from '../../../../../tests/player';
import { goToPlace } from '../../../places/shared/map/map.steps';
import { ready, won } from '../../shared/level.steps';
import { ON_BOARD, rescueTheOldCouple, SHARK_AND_SEA, spend } from './castaways.steps';

const start = { level: 'luonanlaotai' };

playThrough('money mends everything', start, async (player) => {
  await rescueTheOldCouple(player);
  // This is said 2 seconds after win(5); 2.6 more make 4.6, when he is aboard and the success
  // screen is still to come.
  await player.see('回来啦', 1);
  await player.wait(2.6);
  expect(await player.isSeen('大爷躺下')).toBe(true);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 0.6);
});

playThrough('the ship first, the old man in the last seconds', start, async (player) => {
  await ready(player);
  await spend(player, 'ck_muTong');
  // Buying the ship takes away the target in the barrel, so here the dance is bought from the
  // seated lady.
  expect(await player.isSeen('ck_muTongLaoTai')).toBe(false);
  await spend(player, ...ON_BOARD, 'ck_chuanLaoTaiZuo');
  await player.see('每天这支舞');
  await spend(player, ...SHARK_AND_SEA);
  await player.see('0:02', 90);
  await spend(player, 'ck_daYe');
  await player.wait(2);
  expect(await player.isSeen('大爷空中spine')).toBe(true);
  await player.wait(1.5);
  // About 4.7 seconds have passed since the note spent at 0:02, so the clock must not lose a level
  // whose last note is down.
  expect(await player.sees('时间到')).toBe(false);
  await won(player, 0.6);
});

playThrough('a miss costs nothing, and a zoomed map takes notes too', start, async (player) => {
  const notesLeft = async () => (await player.pictures()).filter((name) => name === 'note').length;
  await ready(player);
  const notes = await notesLeft();
  await player.tap('qianNode');
  // The sky, where the poster will hang.
  await player.drag('qianNode', { node: 'mapNode', x: -208, y: 210 });
  expect(await notesLeft()).toBe(notes);
  // The spoken lines all contain this colon, as in 奶奶：, so its absence shows that nobody spoke.
  expect(await player.sees('：')).toBe(false);

  await player.pinch('ck_海面', 200, 240);
  await spend(player, 'ck_shaYu1');
  await player.see('游泳圈');
});

playThrough('time runs out', start, async (player) => {
  await player.see('1:30');
  await player.see('0:00', 91);
  // The clock rests on 0:00 for about a second before the loss shows.
  await player.wait(0.8);
  expect(await player.sees('时间到')).toBe(false);
  await player.see('时间到', 0.4);
});

const iq = async (player: Player) => (await player.save()).userIQ;

playThrough(
  'from downtown to the first point of IQ',
  { task: 'LeaseTavern', scene: 'ShiQuPrefab' },
  async (player) => {
    await goToPlace(player, 'rk_zongCaiXunLianYing');
    await player.see('1/8');
    expect(await player.isSeen('公主请起床/lock')).toBe(true);
    await player.tap('落难老太');
    await player.see('1:30');
    await player.wait(59.5);
    await player.see('0:30', 1);
    await player.tap('addTime');
    // The tap on addTime adds a minute: 0:30 becomes 1:30.
    await player.see('1:30', 0.5);
    expect(await iq(player)).toBe(50);
    await rescueTheOldCouple(player);
    await won(player);
    await player.see('51');
    await player.tap('下一关');
    await player.see('叫醒室友');

    await player.tap('主页');
    await player.tap('退出关卡');
    expect(await player.isSeen('公主请起床/lock')).toBe(false);
    await player.tap('落难老太');
    await rescueTheOldCouple(player);
    await won(player);
    // Winning the same level again adds no point.
    expect(await iq(player)).toBe(51);
  },
);
