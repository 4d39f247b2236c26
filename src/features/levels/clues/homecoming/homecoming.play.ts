/*
 * Plays the level to both of its endings, relying on the outcome being settled when the tenth
 * note's line has ended.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { giveMoney, IN_NEED } from './homecoming.steps';

const START = { level: 'huibaojiaren' };

playThrough(
  'ten notes for those in need win, whatever the eleventh does',
  START,
  async (player) => {
    await giveMoney(player);
    // Ten needy targets have been served by now, so even the trap must not spoil the win.
    await giveMoney(player, ['妈妈']);
    await player.see('再买个包');
    await player.wait(3);
    await won(player, 3);
  },
);

playThrough('a note for the wife loses, but only after the tenth', START, async (player) => {
  // The trap and eight others make nine notes, one short of an ending.
  await giveMoney(player, ['妈妈', ...IN_NEED.slice(0, 8)]);
  await player.wait(8);
  expect(await player.sees('闯关失败')).toBe(false);
  await giveMoney(player, ['墙']);
  await player.see('环游世界', 4);
  await lost(player, 7);
});
