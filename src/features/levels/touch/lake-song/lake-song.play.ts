import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { fromTray } from '../shared/tray.steps';
import { prompt, promptTheSong } from './lake-song.steps';

const start = { level: 'xinbai30nian' };

playThrough('twelve foods get the song to its end', start, async (player) => {
  await promptTheSong(player);
  await player.see('人家要辣椒');
  await player.wait(4.1);
  expect(await player.isSeen('横幅')).toBe(true);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 0.6);
});

playThrough('a line waits for all of its foods, and takes no others', start, async (player) => {
  await ready(player);
  await player.see('咋唱来着', 8);
  await fromTray(player, '鱿鱼');
  expect(await player.isSeen('鱿鱼')).toBe(true);
  expect((await player.sounds()).join()).not.toContain('放置错误');

  await player.swipe({ x: 0, y: 100 }, 80, 0);
  await prompt(player, '芋头');
  await player.wait(10);
  expect(await player.sees('咋唱来着')).toBe(true);
  await prompt(player, '酒');
  await player.see('芋头蓑衣等你酒');
  expect(await player.sees('咋唱来着')).toBe(false);
  await player.see('犹豫');
  expect(await player.isSeen('凳上的酒')).toBe(false);
});
