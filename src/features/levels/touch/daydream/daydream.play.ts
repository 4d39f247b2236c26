import { playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { type Move, makeMoves } from '../shared/moves.steps';

const START = { level: 'bairizuomeng' };
const buy = (names: string) => names.split(' ').map((name): Move => ['props', name]);
const EIGHT = buy('房子 男人 老婆 扫把 爸妈 电动车 鸭子 院子外的人');

playThrough('nine purchases spend it all', START, async (player) => {
  await ready(player);
  await player.see('金钱：18000万元');
  await makeMoves(player, EIGHT, 1.6);
  await player.see('金钱：10000万元');
  await player.until(() => player.isSeen('裤兜'), 2);
  await makeMoves(player, [['裤兜', 'up'], ...buy('银行卡')]);
  await player.see('金钱：0');
  await won(player, 6);
});

playThrough('the plane as the ninth purchase still loses', START, async (player) => {
  await makeMoves(player, [...EIGHT, ...buy('飞机模型')]);
  await player.see('金钱：0');
  await player.wait(4);
  await lost(player, 3);
});
