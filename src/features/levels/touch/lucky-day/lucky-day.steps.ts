/*
 * Plays the level for a test: eleven moves fill the hall, three bows follow with a tap on xinlang
 * between them, and two last tiles finish it.
 */
import type { Player } from '../../../../../tests/player';
import { makeMoves } from '../shared/moves.steps';

export const prepareHall = (player: Player) =>
  makeMoves(
    player,
    [
      ['hua', '帘杆'],
      ['tang', 'tang1'],
      ['tang', 'tang2'],
      ['er', '联左'],
      ['guan', '联右'],
      ['bottom/xi', '横批'],
      ['bottom/xi', '墙'],
      ['bottom/xi', '墙'],
      ['huo', 'huo1'],
      ['huo', 'huo2'],
      ['ji', 'area'],
    ],
    1.6,
  );

export async function bow(player: Player): Promise<void> {
  await player.drag('bai', 'xinlang');
  await player.wait(3.2);
}

/** Plays until the door closes; the success screen follows. */
export async function holdWedding(player: Player): Promise<void> {
  await prepareHall(player);
  await bow(player);
  await player.tap('xinlang');
  await bow(player);
  await player.tap('xinlang');
  await bow(player);
  // The two halves of the door plate's character come last, after the third bow, which no tap
  // follows.
  await player.drag('shui', '洞左');
  await player.drag('tong', '洞右');
}
