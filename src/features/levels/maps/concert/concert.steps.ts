import type { Player } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { find } from '../shared/map.steps';
import { type Name, RECORD } from './songs';

export const request = (player: Player, name: Name) =>
  find(player, name, RECORD.ChaNode[name].desc);

export const songOver = (player: Player) =>
  player.until(async () => !(await player.isSeen('mengBan')), 9, 'the song to end');

/** Ends as the last song begins. */
export async function requestAll(player: Player): Promise<void> {
  await ready(player);
  for (const name of Object.keys(RECORD.ChaNode) as Name[]) {
    await songOver(player);
    await request(player, name);
  }
}

export async function winConcert(player: Player): Promise<void> {
  await requestAll(player);
  await won(player);
}
