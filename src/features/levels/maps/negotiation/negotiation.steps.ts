/*
 * Supplies the winning route through the negotiation map, split so that a run can stop at the last
 * find or carry on to the win.
 */
import type { Player } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { findAll, tapArea } from '../shared/map.steps';
import { RECORD } from './record';

/** Ends with the tenth find. */
export async function clearTheAir(player: Player): Promise<void> {
  await ready(player);
  await player.drag('hongshu', 'diner/area');
  await tapArea(player, 'kouqi');
  // Long enough for both releases: anqi is ready about 2.4 s after the drop, kouqi about 1 s after
  // the tap.
  await player.wait(2.5);
  await findAll(player, RECORD);
}

export async function winNegotiation(player: Player): Promise<void> {
  await clearTheAir(player);
  await won(player);
}
