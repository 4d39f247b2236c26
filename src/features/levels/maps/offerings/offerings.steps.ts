/*
 * Provides the moves from which the play-throughs of the offerings map are built. `burnEverything`
 * chains them in the order the map demands: light the basin, uncover what is hidden, then burn.
 */
import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { tapArea } from '../shared/map.steps';
import { NAMES, type Name, RECORD } from './record';

export const dropInBasin = (player: Player, prop: string) => player.drag(prop, 'huoPenTouchArea');

export async function burn(player: Player, name: Name): Promise<void> {
  // The record name and the prop name can differ by more than a capital: ShenBaoPian is dragged as
  // `shenBao`.
  const { bindNodeName, desc } = RECORD.ChaNode[name];
  await dropInBasin(player, bindNodeName);
  await player.see(desc);
}

/** Opens window and wardrobe, and gets the ox's pass. */
export async function uncoverOfferings(player: Player): Promise<void> {
  // The window goes first, because the ox reacts to the film only once it is open.
  await tapArea(player, 'chuangHuTouchArea');
  await tapArea(player, 'yiGuiTouchArea');
  await player.wait(1);
  await player.moment('the ox');
  await player.drag('jiLuPian', 'feiChaDianNode/chuangHuTouchArea');
  await player.wait(1);
  await player.moment('in love');
  // With the wait of 1 s above this makes 2.6 s, enough for the 2 s gaze and the 0.4 s fall of the
  // pass.
  await player.wait(1.6);
}

export async function burnEverything(player: Player): Promise<void> {
  await ready(player);
  await dropInBasin(player, 'daHuoJi');
  await uncoverOfferings(player);
  // Goes through the record in its own order; the drawer stays shut, as it holds just a decoy.
  for (const name of NAMES) await burn(player, name);
}
