import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { ChaNode } from './lines';

/** Finds the ten differences, and waits until the choice is offered. */
export async function findTheDifferences(player: Player): Promise<void> {
  await ready(player);
  // Slowly, or each would be a tap too.
  await player.swipe('naiFenTouchNode', 0, 70, 0.3);
  await player.swipe('baoFuTouchNode', 0, 70, 0.3);
  await player.swipe('shouTouchNode', 120, 0, 0.3);
  for (const [name, { desc }] of Object.entries(ChaNode)) {
    await player.tap(`chaDianNode/${name}`);
    await player.see(desc);
  }
  await player.until(() => player.isSeen('selectNode'), 20, 'the choice');
}

/** Plays up to the bell; the success screen follows in 18 seconds. */
export async function saveBoth(player: Player): Promise<void> {
  await findTheDifferences(player);
  await player.tap('menTouchNode');
}
