/*
 * Wins the level for the tests. Both tap areas come first, because two of the faces can't be found
 * while covered.
 */
import type { Player } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { findAll, tapArea } from '../shared/map.steps';
import { RECORD } from './record';

export async function winWedding(player: Player): Promise<void> {
  await ready(player);
  await tapArea(player, 'xinNiangTouchArea');
  await tapArea(player, 'chouTiTouchArea');
  await findAll(player, RECORD);
  await player.wait(2.5);
  await won(player, 1);
}
