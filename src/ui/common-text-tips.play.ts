/*
 * Opens a tip by its type name in a played game; four seconds later neither `tips` nor
 * `commonTextTips` may exist.
 */
import { expect, playThrough } from '../../tests/player';

playThrough(
  'a tip opened by its type leaves nothing behind',
  { task: 'RepairWindow' },
  async (player) => {
    await player.open('CommonTextTips', '金币不足');
    await player.see('金币不足');
    await player.wait(4);
    expect([await player.exists('tips'), await player.exists('commonTextTips')]).toEqual([
      false,
      false,
    ]);
  },
);
