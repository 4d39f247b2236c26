/*
 * Plays curling through the buttons, as a player would, and checks the goods, the pieces, the save
 * and the sounds that result. Throws are random, so the tests repeat them until the outcome they
 * need has come, instead of counting on a fixed number.
 */
import { expect, playThrough } from '../../../../tests/player';
import { Good } from '../../../rules/good';
import { piecesInBag } from '../../goods/bag/bag.steps';
import { goToPlace } from '../../places/shared/map/map.steps';
import { goodsHeld } from '../shared/draw-game.steps';
import { curlForTask, throwStones } from './curling.steps';

// Each row holds the task, the good that it asks for, and the unlock index expected in the save
// afterwards.
for (const [task, goodId, next] of [
  ['FindPhoenixPendant', Good.PhoenixPendant, 'WX_10'],
  ['FindBirdTally', Good.BirdTally, 'DH_14'],
] as const) {
  playThrough(`five stones finish task ${task}`, { task }, async (player) => {
    await curlForTask(player);
    expect(await goodsHeld(player)).toContain(goodId);
    expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: next });
    expect(await player.sounds()).toContain('CommonRes/sound/冰壶碰撞');
  });
}

playThrough(
  'single stones are free, and never bring the jade',
  { task: 'FindPhoenixPendant' },
  async (player) => {
    await goToPlace(player, 'binghu');
    const before = await piecesInBag(player);
    const throws = { hit: 0, missed: 0 };
    // Goes on until there are at least three hits and one miss, so the check below covers both
    // outcomes.
    while (throws.hit < 3 || throws.missed < 1) {
      throws[(await throwStones(player, '投掷')) ? 'hit' : 'missed']++;
    }
    // One piece for each hit, and none for a miss.
    expect(await piecesInBag(player)).toBe(before + throws.hit);
    expect(await goodsHeld(player)).not.toContain(Good.PhoenixPendant);
  },
);
