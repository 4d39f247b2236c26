import { playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { findAll, findsNothing, readHints, tapArea } from '../shared/map.steps';
import { RECORD } from './record';

const START = { level: '1204' };

playThrough('ten grievances leave no overtime', START, async (player) => {
  await ready(player);
  await player.see('100h');
  await tapArea(player, 'maoZiTouchArea');
  await findsNothing(player, 'DiZhongHai');
  await tapArea(player, 'bingXiangGuan');
  await findAll(player, RECORD);
  await player.see('老糊涂了');
  await won(player, 5);
});

playThrough('its hints', START, (player) => readHints(player, '掀开员工的帽子', 'DiZhongHai'));
