/*
 * Plays level 1212 from its start in each run and checks the win, the loss, the stacking of
 * close-ups, a zoomed map and the hints. The winning route itself lives in `cureHusband`.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { findsNothing, readHints, tapArea } from '../shared/map.steps';
import { cureHusband } from './recovery.steps';

const START = { level: '1212' };

playThrough('ten frights, and he walks', START, async (player) => {
  await cureHusband(player);
  await player.see('100%');
  // The win notice must hold back: 4.4 seconds after 100% it is still absent.
  await player.wait(4.4);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

playThrough('the fifth strike loses', START, async (player) => {
  await ready(player);
  await findsNothing(player, 'Cha');
  // With nothing found yet, a tap on the wife is a strike, and the fifth one loses.
  for (let strike = 0; strike < 5; strike++) {
    await tapArea(player, 'nvRenTouchArea');
    await player.wait(1);
  }
  await lost(player, 4);
});

playThrough('the latest secret lies in front of one that is still open', START, async (player) => {
  await ready(player);
  await tapArea(player, 'huiYuanKaTouchArea');
  await tapArea(player, 'nanShouJiTouchArea');
  await player.wait(0.8);
  // The phone was opened after the card at the same spot on the wall, so this press must reach the
  // phone.
  await player.tap('livingRoom/shouJi1');
  await player.see('老公的手机');
});

playThrough('a zoomed map shows at once what a tap holds up', START, async (player) => {
  await ready(player);
  await player.pinch({ x: 0, y: 0 }, 100, 500);
  await player.swipe({ x: 0, y: 0 }, 250, 500, 0.4);
  await tapArea(player, 'huiYuanKaTouchArea');
  // Checked without a wait, since the close-up has to be in view at once.
  expect(await player.isSeen('livingRoom/huiYuanKa')).toBe(true);
});

playThrough('its hints', START, (player) => readHints(player, '刺激老公', 'Cha'));
