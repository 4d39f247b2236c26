import { expect, type Player, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { find, findAll, findsNothing, readHints, tapArea } from '../shared/map.steps';
import { RECORD } from './record';

/** Brings to light all that is hidden, but for the burger. */
async function ransack(player: Player): Promise<void> {
  await tapArea(player, 'zhuTouTouchArea');
  await tapArea(player, 'guiZiTouchArea');
  for (const target of ['chuangTouchArea', 'diZhuan']) {
    await player.wait(1);
    await player.drag('chuiZi', target);
  }
  await player.drag('heiSuan', 'daSao');
  await player.see('老婆，你没事吧');
  await player.wait(0.6);
  await player.moment('the boss shows himself');
  await player.drag('daSao', 'laoBan');
  await player.see('东山再起');
  await player.wait(0.6);
  await player.moment('they leave');
  await findsNothing(player, 'YongJin');
  await player.wait(2.6);
}

for (const version of [2, 4]) {
  const start = { level: '1202', version };

  playThrough(`version ${version}: the burger settles the debt`, start, async (player) => {
    await ready(player);
    await player.see('30000');
    await player.wait(3.5);
    await player.moment('the bedroom');
    await player.drag('hanBao', 'baYinHe');
    await ransack(player);
    await findAll(player, RECORD, 'BaYinHeWanJu');
    await player.wait(2);
    expect(await player.isSeen('横幅')).toBe(true);
    await player.moment('paid');
    await won(player, 4);
  });

  playThrough(`version ${version}: the music box leaves 9900 owing`, start, async (player) => {
    await ready(player);
    await find(player, 'BaYinHeWanJu', '八音盒玩具');
    await player.drag('hanBao', 'chaDianNode/BaYinHeWanJu');
    expect(await player.isSeen('hanBao')).toBe(true);
    await ransack(player);
    await findAll(player, RECORD, 'BaYinHeWanJu', 'MiZhiXiaoHanBao');
    await player.see('9900');
    await lost(player, 7);
  });
}

playThrough('its hints', { level: '1202' }, (player) =>
  readHints(player, '别直接点八音盒', 'JinYa'),
);
