/*
 * Uses the spade and then the quilt to free the locked items, and collects everything but the
 * traps. The quilt has to go on while the plain tub is still there.
 */
import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { findAll } from '../shared/map.steps';
import { RECORD, TRAPS } from './record';

/** Takes the spade to wall, window, toilet and floor. */
export async function wreckHouse(player: Player): Promise<void> {
  for (const target of ['lieFengTouchArea', 'chuangHuTouchArea', 'maTong', 'lanDiBanTouchArea']) {
    await player.drag('chanZi', target);
    // Lets the blow finish. The gold needs a second more after the window breaks, which the next
    // targets provide.
    await player.wait(1.5);
  }
}

export async function collectWages(player: Player): Promise<void> {
  await ready(player);
  await wreckHouse(player);
  await player.drag('beiZi', 'yuGang');
  await player.wait(1);
  await player.moment('wrecked');
  await findAll(player, RECORD, ...TRAPS);
}
