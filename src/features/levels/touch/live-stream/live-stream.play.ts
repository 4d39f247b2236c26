import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { makeMoves, onto } from '../shared/moves.steps';
import { CLOSE_PHONE, makeHerFamous, OPEN_PHONE } from './live-stream.steps';

const start = { level: 'zhiboyijie' };

playThrough('fifteen rockets make a star', start, async (player) => {
  await makeHerFamous(player);
  await player.wait(3.4);
  await player.wait(2.4);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 0.8);
});

playThrough('while the phone is open only its count takes a rocket', start, async (player) => {
  await makeMoves(player, [OPEN_PHONE]);
  // The table, beside the phone.
  await player.drag('props', { x: 200, y: -370 });
  await player.wait(1);
  await makeMoves(player, [CLOSE_PHONE, ...onto('桌子')]);
  await player.see('泡面，退下', 1);
  // Her joy outlasts the phone.
  await makeMoves(player, [OPEN_PHONE, ...onto('粉丝数'), CLOSE_PHONE]);
  await player.see('我火啦', 0.1);
});

playThrough('a phone left open does not spoil the next play', start, async (player) => {
  await makeMoves(player, [OPEN_PHONE]);
  await player.see('时间到', 185);
  await player.tap('放弃');
  await lost(player);
  await player.wait(2);
  await player.tap('再试一次');
  await makeMoves(player, onto('桌子'));
  await player.see('泡面，退下', 1);
});
