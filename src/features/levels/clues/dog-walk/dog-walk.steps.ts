/*
 * Holds the winning replies and the actions for playing this level to its end.
 */
import type { Player } from '../../../../../tests/player';
import { reply } from '../shared/quiz.steps';

/**
 * One for each entry of `QUESTIONS`, in the same order.
 */
export const RETORTS = [
  '它给您写保证书了？',
  '那您更该教教它规矩！',
  '它自由了，全小区坐牢？',
  '八万八，配不起八块的绳？',
  '公园写您家房本上了？',
];

export async function leashDog(player: Player) {
  await player.until(() => player.isSeen('qianyingqi'), 12, 'the leash');
  await player.wait(0.5);
  await player.drag('qianyingqi', '狗脖子');
}

export async function winDogDuel(player: Player) {
  await reply(player, ...RETORTS);
  await leashDog(player);
}
