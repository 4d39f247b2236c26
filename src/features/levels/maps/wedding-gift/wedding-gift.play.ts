import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { readHints, reading } from '../shared/map.steps';
import { cutTheGift, findExcuses, findItem, layFruits, readDiagnosis } from './wedding-gift.steps';

const START = { level: '1210' };

playThrough('ten excuses cut the gift from 8000 to 1', START, async (player) => {
  await ready(player);
  expect(await player.texts()).toContain('8000');
  await cutTheGift(player);
  await player.wait(2);
  expect(await player.texts()).toContain('1');
  await won(player, 5);
});

playThrough('packed dishes and two fruits on one plate leave too much', START, async (player) => {
  await ready(player);
  await findExcuses(player);
  await player.drag('suLiaoDai', 'fanCaiTouchArea');
  await player.tap('chaDianNode/ChiYiGeCai');
  await player.wait(2.1);
  await findItem(player, 'JiuXiDaBao');
  expect(await player.texts()).toEqual(expect.arrayContaining(['+500', '3301']));
  await layFruits(player, [0, 1, 2, 2]);
  expect(await reading(player)).toBe('3301');
  await findItem(player, 'TuTeChan');
  expect(await player.texts()).toContain('3101');
  await lost(player, 8);
});

playThrough('full hands refuse a gift, and a begun meal refuses the bag', START, async (player) => {
  const staysAfterDrop = async (prop: string, area = 'nanShengTouchArea') => {
    await player.drag(prop, area);
    await player.wait(0.3);
    return player.isSeen(prop);
  };
  await ready(player);
  expect(await staysAfterDrop('shuaTong')).toBe(true);
  await readDiagnosis(player);
  expect(await staysAfterDrop('shuaTong')).toBe(false);
  expect(await staysAfterDrop('jiaoDai')).toBe(true);
  await findItem(player, 'ChiYiGeCai');
  expect(await staysAfterDrop('suLiaoDai', 'fanCaiTouchArea')).toBe(true);
});

playThrough('its hints', START, (player) => readHints(player, '别打包', 'ZaoShengGuiZi'));
