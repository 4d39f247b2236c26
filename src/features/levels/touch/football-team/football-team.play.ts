import { expect, playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { makeMoves } from '../shared/moves.steps';
import { BIRTHS, deliver } from './football-team.steps';

const start = { level: 'shenggezuqiudui' };

playThrough('ten moves bring ten babies', start, async (player) => {
  await deliver(player);
  await player.wait(2.5);
  expect(await player.isSeen('宝宝10')).toBe(true);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 2);
});

playThrough(
  'the husband helps once, and a last move in the last seconds wins',
  start,
  async (player) => {
    // He steps to the bed, close to the rattle, which has to be dragged all the same.
    await makeMoves(player, [['layerNode/老公', '给老婆'], ['拨浪鼓']], 0);
    expect(await player.isSeen('拨浪鼓')).toBe(true);
    await player.wait(4.2);
    await deliver(player, [[['layerNode/老公', '给老婆']]]);
    await player.wait(1);
    expect(await player.isSeen('宝宝1')).toBe(true);
    expect(await player.isSeen('宝宝2')).toBe(false);
    const [last = [], ...others] = BIRTHS.filter(([move]) => move?.[0] !== 'layerNode/老公');
    await deliver(player, others);
    await player.see('0:02', 120);
    await makeMoves(player, last);
    await won(player);
  },
);
