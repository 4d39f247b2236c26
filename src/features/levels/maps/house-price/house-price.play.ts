import { playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { find, findAll, findsNothing, readHints, tapArea } from '../shared/map.steps';
import { RECORD } from './record';

const READINGS = [
  { version: 2, afterStatue: '2100万', last: '1亿' },
  { version: 4, afterStatue: '21000000', last: '100000000' },
];

for (const { version, afterStatue, last } of READINGS) {
  const start = { level: '1203', version };

  playThrough(`version ${version}: the price climbs to ${last}`, start, async (player) => {
    await ready(player);
    await player.wait(3);
    await player.moment('the hovel');
    await player.drag('chuiZi', 'diaoXiang');
    await findsNothing(player, 'DuBiDiaoXiang');
    await player.wait(1);
    await find(player, 'DuBiDiaoXiang', '独臂雕像');
    await player.see(afterStatue);
    await player.wait(3);
    await player.drag('luoSiDao', 'screwArea');
    await player.drag('gouYiFu', 'gou');
    await player.drag('huLuAn', 'fangZhu');
    await player.drag('zhuanTou', 'tvArea');
    await player.drag('jianDao', 'penZai');
    await player.drag('huangYouQi', 'maTong');
    await player.drag('caiDao', 'shuiGuan');
    await tapArea(player, 'chuangLianTouchArea');
    await player.wait(2.5);
    await player.moment('done up');
    await findAll(player, RECORD, 'DuBiDiaoXiang');
    await player.see(last);
    await player.wait(1);
    await player.moment('sold');
    await won(player, 4);
  });
}

playThrough('the butler bows late', { level: '1203' }, async (player) => {
  await ready(player);
  await find(player, 'GuanJia', '管家');
  await player.wait(3.5);
  await player.see('得嘞', 2);
});

playThrough('its hints', { level: '1203' }, (player) => readHints(player, '窗帘一拉开', 'PenZai'));
