/*
 * Plays level 1303 in four ways: the full win, a loss with cheap things, the swatter used up, and
 * the hints. The names given to findAll are the ones to leave alone.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { enterCode, find, findAll, readHints, tapArea } from '../shared/map.steps';
import { RECORD, TRAPS } from './record';

const START = { level: '1303' };

playThrough('the phone tells the code, and the wages add up', START, async (player) => {
  await ready(player);
  await player.drag('充电器', 'shoujiArea1');
  await tapArea(player, 'shoujiArea');
  await player.wait(0.5);
  expect(await player.isSeen('手机特写')).toBe(true);
  const onPhoneAndDrawer = { x: 93, y: -120 };
  await player.tap(onPhoneAndDrawer);
  // The tap landed on the close-up, so the drawer behind it must have stayed shut.
  expect(await player.isSeen('抽屉开')).toBe(false);
  await tapArea(player, 'baoxianguiArea');
  await player.see('密码在手机里');
  await enterCode(player, '5188');
  await tapArea(player, 'bingxiangArea');
  await tapArea(player, 'choutiArea');
  await findAll(player, RECORD, ...TRAPS);
  await player.see('500000');
  await player.wait(1);
  await won(player, 4);
});

playThrough('a taken phone takes no charger, and trifles lose', START, async (player) => {
  await ready(player);
  await find(player, 'Shouji', '手机');
  await player.drag('充电器', 'shoujiArea1');
  // The charger is still there because it was refused, not used up.
  expect(await player.isSeen('充电器')).toBe(true);
  // Eight names are skipped in all. With the phone that makes ten finds worth 61,216, far below
  // the 500,000 needed.
  const left = ['Shouji', 'BaoxianguiQian', 'GuoTou', 'Fangchangzheng', 'Yifu', 'Diannao'];
  await findAll(player, RECORD, ...left, 'Jinchan', 'Dahongpao');
  await lost(player, 7);
});

playThrough('three swats, and no fourth', START, async (player) => {
  await ready(player);
  for (const outcry of ['哎哟', '我真没钱', '我错了']) {
    await player.drag('changyinpai', 'laobanArea');
    await player.see(outcry);
    await player.wait(3.5);
  }
  await player.drag('changyinpai', 'laobanArea');
  await player.wait(2);
  // 没钱 occurs in all three cries, so this rules out a repeat of any of them.
  expect(await player.sees('没钱')).toBe(false);
});

playThrough('its hints', START, (player) => readHints(player, '先给手机充电', 'Jinchan'));
