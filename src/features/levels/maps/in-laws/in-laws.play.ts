import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { readHints, reading, tapArea } from '../shared/map.steps';
import { makePeace } from './in-laws.steps';

const START = { level: '1213' };

playThrough('ten kind moves make peace', START, async (player) => {
  await ready(player);
  await makePeace(player);
  await tapArea(player, 'kongTiaoTouchArea');
  await player.tap('btn_mai');
  expect(await reading(player)).toBe('10');
  await player.wait(3.5);
  await won(player, 2);
});

playThrough('the air conditioner before its plug spoils a perfect run', START, async (player) => {
  await ready(player);
  await tapArea(player, 'kongTiaoTouchArea');
  await player.see('心静自然凉');
  expect(await reading(player)).toBe('-1');
  await makePeace(player);
  await player.tap('btn_mai');
  expect(await reading(player)).toBe('9');
  await lost(player, 6);
});

playThrough('the broom is refused again and again; three moves cost', START, async (player) => {
  await ready(player);
  for (const [who, words] of [
    ['nvRen', '坐月子'],
    ['poPo', '保姆'],
    ['nvRen', '坐月子'],
  ] as const) {
    await player.drag('saoZhou', `${who}TouchArea`);
    await player.see(words);
    await player.wait(0.7);
  }
  await player.tap('chaDianNode/HeJiTang');
  expect(await reading(player)).toBe('0');

  for (const area of ['guiMen', 'shouJi']) await tapArea(player, `${area}TouchArea`);
  await player.wait(0.6);
  // The soup lies under it.
  await player.tap({ node: 'cart', x: -128, y: -10 });
  await player.tap('btn_shanchu');
  await player.drag('chaoNanGua', 'nvRenTouchArea');
  await player.drag('yiFu', 'nvRenTouchArea');
  await tapArea(player, 'shouJiTouchArea');
  await player.wait(0.6);
  expect(await reading(player)).toBe('-3');
  for (const gone of ['btn_mai', 'yiFu']) expect(await player.isSeen(gone)).toBe(false);
});

playThrough('its hints', START, (player) => readHints(player, '那盘南瓜', 'KaiKongTiao'));
