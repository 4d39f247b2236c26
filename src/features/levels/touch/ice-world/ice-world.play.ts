import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { fromTray } from '../shared/tray.steps';
import { carveStatue, harvestIce, unveil, useTools } from './ice-world.steps';

const START = { level: 'bingxuedashijie' };

playThrough('with frame and water the statue stands', START, async (player) => {
  await carveStatue(player);
  await player.wait(6);
  await player.moment('unveiled');
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 2);
});

playThrough('the frame comes too late after the first block', START, async (player) => {
  await harvestIce(player);
  await useTools(player, '冰块');
  await fromTray(player, '钢架', '冰块位');
  expect(await player.isSeen('立好的钢架')).toBe(false);
  await useTools(player, '冰块', '冰块', '水桶');
  await player.drag('装水水桶', '泼水');
  await useTools(player, '锤子');
  await unveil(player);
  await player.wait(3);
  await player.moment('collapsed');
  await lost(player, 2);
});

playThrough('water counts only between the last block and the hammer', START, async (player) => {
  await harvestIce(player);
  await useTools(player, '水桶', '钢架', '冰块');
  await player.drag('装水水桶', '冰块位');
  await useTools(player, '冰块', '冰块', '锤子');
  await player.drag('装水水桶', '铲子位');
  await unveil(player);
  await lost(player);
});
