/*
 * Plays level 1205 from outside, by dragging, tapping and looking for texts and pictures: one run
 * to a win, one to a loss, two short ones for the owner's answers and for overlapping blows of the
 * spade, and a reading of the hints. collectWages already contains the call to ready; the losing
 * run and the two short ones make that call themselves.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { find, findAll, readHints, tapArea } from '../shared/map.steps';
import { collectWages, wreckHouse } from './decorator.steps';
import { RECORD, TRAPS } from './record';

const START = { level: '1205' };

playThrough('spade and quilt bring out the whole debt', START, async (player) => {
  await collectWages(player);
  await player.wait(1);
  await player.moment('quits');
  await won(player, 4);
});

playThrough('a bathtub that is gone takes no quilt, and a debt remains', START, async (player) => {
  await ready(player);
  await find(player, 'YuGangZhengChang', '浴缸');
  await player.drag('beiZi', 'chaDianNode/YuGangZhengChang');
  expect(await player.isSeen('niuNaiYuGang')).toBe(false);
  await wreckHouse(player);
  await findAll(player, RECORD, 'YuGangNiuNai', ...TRAPS);
  // 200,000 less 20,000 for the plain tub and 150,000 for the other items leaves 30,000; the milk
  // bath's 50,000 can't be had any more.
  await player.see('30000');
  await lost(player, 4);
});

playThrough('she answers every tap and every threat', START, async (player) => {
  await ready(player);
  // The second round shows that neither answer is used up by the first.
  for (let round = 0; round < 2; round++) {
    await tapArea(player, 'daSaoTouchArea');
    await player.see('说了没钱！');
    await player.drag('chanZi', 'daSaoTouchArea');
    await player.see('别打我');
    await player.wait(0.5);
  }
});

playThrough(
  'the spade can be picked up in mid-swing, and both blows count',
  START,
  async (player) => {
    await ready(player);
    await player.drag('chanZi', 'lieFengTouchArea');
    await player.drag('chanZi', 'chuangHuTouchArea');
    // The first blow has not brought the wall down yet.
    expect(await player.isSeen('lanQiang')).toBe(false);
    await player.wait(1.5);
    await find(player, 'QiangMianCaiLiao', '墙面材料');
    await find(player, 'ChuangHu', '窗户');
  },
);

playThrough('its hints', START, (player) => readHints(player, '墙上有条裂缝', 'JinDan'));
