/*
 * Plays level 1207 from its start in four ways: a win, a loss, two blows in quick succession, and
 * the hints. The names left out of findAll are what each run leaves behind, so the record itself
 * decides the sum.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { find, findAll, readHints, tapArea } from '../shared/map.steps';
import { RECORD, TRAPS } from './record';

const START = { level: '1207' };

playThrough('the right ten things make 300000', START, async (player) => {
  await ready(player);
  await player.drag('guaizhangSpine', 'penZai');
  for (const area of ['zhenTou2', 'dnKaiGuan', 'laoRen']) await tapArea(player, `${area}TouchArea`);
  await player.wait(1);
  await findAll(player, RECORD, ...TRAPS);
  await player.see('300000');
  await player.wait(3);
  await won(player, 4);
});

playThrough('the stick strikes again; a taken computer stays off', START, async (player) => {
  await ready(player);
  for (let blow = 0; blow < 2; blow++) {
    // Without this check, the words of the first blow could still be showing and pass for those of
    // the second.
    expect(await player.sees('做不了主')).toBe(false);
    await player.drag('guaizhangSpine', 'nanRenTouchArea');
    await player.see('做不了主');
    await player.wait(3.5);
  }
  await find(player, 'DianNao', '电脑');
  for (const area of ['zhenTou2', 'dnKaiGuan']) await tapArea(player, `${area}TouchArea`);
  expect(await player.isSeen('dianNaoKaiJi')).toBe(false);
  // DianNao is listed because it is taken already; the other three are left behind.
  await findAll(player, RECORD, 'DianNao', 'SiFangQian', 'YouXiZhangHao', 'YuZhuoZi');
  await lost(player, 7);
});

playThrough('the stick can be snatched up in mid-swing', START, async (player) => {
  await ready(player);
  await player.drag('guaizhangSpine', 'nanRenTouchArea');
  // There is no wait before this drag, so the blow at him is still under way.
  await player.drag('guaizhangSpine', 'penZai');
  await player.see('做不了主');
  await player.wait(1);
  await find(player, 'SiFangQian', '私房钱');
});

playThrough('its hints', START, (player) => readHints(player, '拐杖', 'YuZhuoZi'));
