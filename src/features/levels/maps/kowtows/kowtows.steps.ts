/*
 * Moves that several runs of the kowtow level share. payInFull is the whole way to the full sum:
 * it starts the wiping, calls showGoodWill for cupboard, safe and durian, and ends with handOver,
 * which taps the rest.
 */
import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { findAll, tapArea } from '../shared/map.steps';
import { LEFT_OUT, type Name, RECORD } from './record';

export async function kowtow(player: Player, times: number): Promise<void> {
  for (let done = 0; done < times; done++) await tapArea(player, 'debtorTouchArea');
}

/** Opens cupboard and safe, and has him kowtow on the durian. */
export async function showGoodWill(player: Player): Promise<void> {
  // The cupboard and the safe come before any handOver, because the finds inside them stay locked
  // until they are open.
  await tapArea(player, 'guiZiTouchArea');
  await player.drag('gaoGenXieNode', 'baoXianGuiGuan');
  await player.drag('liuLian', 'feiChaDianNode/debtorTouchArea');
  // Just past the impact of the slow kowtow at 0.55 seconds. The find itself comes 1.5 seconds
  // after the drop.
  await player.wait(0.65);
  await player.moment('on the durian');
  await player.see('磕榴莲');
}

/** Hands over all that can be tapped, but for some. */
export const handOver = (player: Player, ...but: Name[]) =>
  findAll(player, RECORD, 'KeLiuLian', ...LEFT_OUT, ...but);

export async function payInFull(player: Player): Promise<void> {
  await ready(player);
  // Wiping goes first, since it needs 2 seconds before the painting beneath can be taken.
  await player.drag('maBu', 'mabuSpine');
  await showGoodWill(player);
  await player.wait(0.5);
  await player.moment('all uncovered');
  await handOver(player);
}
