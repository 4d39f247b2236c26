import type { Player } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { find, lookTo } from '../shared/map.steps';
import { type Name, RECORD } from './songs';

/** Those that a phone shows only after a pan. */
const AT_THE_EDGE: Partial<Record<Name, 'left' | 'right'>> = { KaFei: 'left', MeiHua: 'right' };

export async function request(player: Player, name: Name): Promise<void> {
  const side = AT_THE_EDGE[name];
  if (side) await lookTo(player, side);
  await find(player, name, RECORD.ChaNode[name].desc);
}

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
