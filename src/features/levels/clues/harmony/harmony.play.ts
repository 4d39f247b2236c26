import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { tapClues } from '../shared/clues.steps';

playThrough('ten things are against the rules', { level: 'hexiesushe' }, async (player) => {
  const find = (names: string) =>
    tapClues(player, ...names.split(' ').map((name) => `${name}/spot`));
  await ready(player);
  await find('猫 电火锅 插排 臭袜子 蜡烛');
  await player.swipe('被子', 80, 0);
  await player.swipe('宿舍/抽屉', 0, -80);
  await player.drag('扫把', '床底');
  await player.wait(1.2);
  await find('替身 麻将');
  expect(await player.isSeen('吊篮')).toBe(false);
  await find('垃圾 吊篮');
  await player.tap('挡');
  await player.see('真的没人');
  await player.wait(2);
  await player.swipe('柜门', -80, 0);
  await find('外校同学');
  await player.wait(4);
  await won(player, 2);
});
