/*
 * Offers the moves shared by the haunted room's play scripts; openChest expects nine finds before
 * it, since the key comes only after the ninth.
 */
import type { Player } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { find, findAll, tapArea } from '../shared/map.steps';
import { RECORD } from './record';

export const HIDING_PLACES = {
  ChangPao: 'touchArea_yiGui',
  ShuXin: 'touchArea_chouTi',
  QuPu: 'touchArea_zhenTou',
};

export async function openChest(player: Player): Promise<void> {
  // Five seconds leave room for the three that pass between the scholar's call and the key.
  await player.until(() => player.isSeen('yaoshi'), 5, 'the key');
  await player.wait(0.3);
  await player.drag('yaoshi', 'xiangzi_he');
  await find(player, 'JiaZhuang', '嫁妆');
}

export async function winHauntedRoom(player: Player): Promise<void> {
  await ready(player);
  for (const area of Object.values(HIDING_PLACES)) await tapArea(player, area);
  await findAll(player, RECORD, 'JiaZhuang');
  await openChest(player);
  await player.wait(2.5);
  await won(player);
}
