/*
 * Plays the whole level through a simulated player: a win, a loss, a run through the edge cases of
 * dragging and tapping, and the hints. The first two runs start from the shared steps that uncover
 * the fakes, then part ways: one finds the ten that bring the counter to 0, the other mixes in the
 * traps and ends on another sum.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { find, findAll, readHints, tapArea } from '../shared/map.steps';
import { exposeTycoon, PAGES, scanWatch, uncoverFakes } from './fake-tycoon.steps';
import { RECORD, TRAPS } from './record';

const START = { level: '1307' };

playThrough('ten fakes leave him worth nothing', START, async (player) => {
  await exposeTycoon(player);
  expect(await player.texts()).toContain('0');
  await player.wait(1.5);
  await player.moment('ending');
  await won(player, 4);
});

playThrough('slaps knock change out of him, and the traps spoil the sum', START, async (player) => {
  await uncoverFakes(player);
  const finger = await player.touch('苍蝇拍');
  for (const cheek of ['zuolianArea', 'youlianArea']) {
    await finger.moveTo(cheek, 0.3);
    // The moves go up and down by 10, so the swatter stays about the cheek while its moves go on
    // triggering slaps.
    for (let move = 0; move < 14; move++) await finger.moveBy(0, move % 2 ? 10 : -10, 0.5);
  }
  await finger.moveTo('橘子树', 0.3);
  await finger.lift();
  await tapArea(player, 'huapingArea');
  await player.wait(1.5);
  await player.moment('traps');
  const coins = (await player.pictures()).filter((name) => name.endsWith('硬币'));
  // Fourteen moves could knock out more coins than this, but a heap destroys its tenth piece
  // before it takes a new one.
  expect(coins).toHaveLength(10);
  for (const trap of TRAPS) await find(player, trap, RECORD.ChaNode[trap].desc);
  await findAll(
    player,
    RECORD,
    ...TRAPS,
    ...Object.keys(PAGES),
    'hetao',
    'haocheDaHuoji',
    'dajinXianglian',
    'yiFu',
    'quWenXiangshui',
  );
  // Pages 6,200,000, chair and painting 800,000, traps 250,016: 10,000,000 - 7,250,016 =
  // 2,749,984.
  expect(await player.texts()).toContain('2749984');
  await lost(player, 6);
});

playThrough('the scan screen stays within reach; the ace must come off', START, async (player) => {
  await ready(player);
  // Too short a pull: the ace has to get clear of the bottle's box.
  await player.swipe('黑桃A', 0, 60, 0.4);
  await player.wait(0.3);
  expect(await player.isSeen('黑桃A')).toBe(true);

  await tapArea(player, 'shoujiNvArea');
  await player.wait(0.3);
  for (const y of [-640, 640]) {
    await player.drag('扫码界面', { x: 0, y });
    await player.wait(0.3);
  }
  await player.moment('let go');
  await tapArea(player, 'kongArea');
  expect(await player.isSeen('扫码界面')).toBe(false);
  await scanWatch(player);
  const onPageAndCarDoor = { x: 130, y: 318 };
  await player.tap(onPageAndCarDoor);
  await player.see('7000000');
  await player.wait(1);
  // The second's wait would have let the door swing open, had the tap gone through the page.
  expect(await player.isSeen('合同文件')).toBe(false);
  await tapArea(player, 'shoujiNvArea');
  expect(await player.isSeen('扫码界面')).toBe(false);
});

playThrough('its hints', START, (player) => readHints(player, '零钱别点', 'jinYizi'));
