import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { find, findAll, readHints, reading, tapArea } from '../shared/map.steps';
import { RECORD } from './record';
import { exposeFlaws } from './used-car.steps';

const START = { level: '1301' };

playThrough('ten flaws make it 100, and the wheel stops too late', START, async (player) => {
  await ready(player);
  await exposeFlaws(player);
  await findAll(player, RECORD, 'zhuanPanChouJiang', 'baoTai');
  for (const area of ['zhuanpanArea', 'zhuanpanArea2']) {
    await tapArea(player, area);
    await player.wait(0.5);
  }
  await player.wait(3.7);
  await player.tap('chaDianNode/baoTai');
  await player.wait(3.5);
  expect(await reading(player)).toBe('100');
  await won(player, 3);
});

playThrough('the wheel holds props and voices, and its prize loses', START, async (player) => {
  await ready(player);
  await tapArea(player, 'zhuanpanArea');
  await player.drag('xiaoshudian', 'jiangJiaArea');
  await tapArea(player, 'dasaoArea');
  await player.wait(0.5);
  expect(await player.isSeen('placedPoint')).toBe(false);
  expect(await player.sees('我不管')).toBe(false);
  await tapArea(player, 'zhuanpanArea2');
  await player.wait(3.5);
  await player.wait(3.3);
  expect(await reading(player)).toBe('1299800');
  await player.see('转盘抽奖');
  await tapArea(player, 'dasaoArea');
  await player.see('我不管');
  await exposeFlaws(player);
  await findAll(player, RECORD, 'zhuanPanChouJiang', 'baoTai');
  expect(await reading(player)).toBe('20730');
  await lost(player, 7);
});

playThrough('half-hearted moves uncover nothing', START, async (player) => {
  await ready(player);
  await player.swipe('qianBoli', 0, 50, 0.4);
  // The coat comes off alone: the buyer doesn't follow it to the back seat.
  await player.drag('maiJiaPeo', 'houzuoArea');
  await player.drag('yaogang2', 'qicheTouchArea');
  await player.wait(6);
  await player.tap('qianBoli');
  for (const item of ['baoTai', 'huaHeng', 'dianDongMaDa']) {
    await player.tap(`chaDianNode/${item}`);
  }
  await find(player, 'cheDengPoSui', '车灯破碎');
  expect(await reading(player)).toBe('1199800');
});

playThrough('its hints', START, (player) => readHints(player, '转盘别抽', 'baoTai'));
