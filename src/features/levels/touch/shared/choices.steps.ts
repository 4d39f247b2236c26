import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';

/** Taps the cards with these captions, each as soon as it is offered. */
export async function choose(player: Player, ...captions: string[]): Promise<void> {
  for (const caption of captions) {
    await player.until(() => player.isSeen(caption), 15, `the card ${caption}`);
    await ready(player);
    await player.wait(0.5);
    await player.tap(caption);
    await player.wait(1.2);
  }
}
