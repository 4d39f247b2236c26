import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { readHints } from '../shared/map.steps';
import { request, requestAll, songOver } from './concert.steps';

playThrough('the concert: ten songs are found', { level: '519' }, async (player) => {
  await requestAll(player);
  await player.wait(8.7);
  await player.moment('curtain call');
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

playThrough('the concert: a song is heard out', { level: '519' }, async (player) => {
  await ready(player);
  await player.pinch({ x: 0, y: 350 }, 100, 260);
  await player.swipe({ x: 0, y: -200 }, 100, 600, 0.4);
  await request(player, 'PingGuo');
  // The view is back at the whole stage, but a tap finds nothing yet.
  await player.tap('chaDianNode/SanErSan');
  await songOver(player);
  expect(await player.sees('三两三')).toBe(false);

  await request(player, 'KaFei');
  await player.wait(2.5);
  expect(await player.isSeen('dengGuang_ShaSeng')).toBe(true);
  expect(await player.sounds()).toContain('map519/sound/2kafei1800');
  await songOver(player);
  await request(player, 'SanErSan');
});

playThrough(
  'the concert: a song sounds on until the next one',
  { level: '519' },
  async (player) => {
    const warmUps = async () =>
      (await player.sounds()).filter((name) => name.includes('暖场')).length;
    await ready(player);
    const before = await warmUps();
    await request(player, 'PingGuo');
    await songOver(player);
    await request(player, 'WuHuan');
    // The first song would be over by now, but not the second.
    await player.wait(5);
    expect(await warmUps()).toBe(before);
    await player.wait(3);
    expect(await warmUps()).toBe(before + 1);
  },
);

playThrough('the concert: time runs out in a song', { level: '519' }, async (player) => {
  await ready(player);
  await player.see('0:03', 130);
  await request(player, 'PingGuo');
  await player.see('时间到', 6);
  const before = (await player.sounds()).length;
  await player.wait(8);
  expect((await player.sounds()).slice(before)).toEqual([]);
  await player.tap('我要加时');
  await player.until(async () => (await player.sounds()).at(-1) === 'map519/暖场', 9, 'the music');
});

playThrough('the concert: its hints', { level: '519' }, (player) =>
  readHints(player, '苹果、枣糕', 'ShouBiao'),
);
