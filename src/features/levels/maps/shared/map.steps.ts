import type { Player } from '../../../../../tests/player';

/** Taps an item, and waits for its caption. */
export async function find(player: Player, item: string, desc: string): Promise<void> {
  await player.tap(`chaDianNode/${item}`);
  await player.see(desc);
}

export const tapArea = (player: Player, area: string) => player.tap(`feiChaDianNode/${area}`);

/** Pans as far as the map goes, so that one side of it shows. Slowly, or it would be a tap. */
export const lookTo = (player: Player, side: 'left' | 'right') =>
  player.swipe({ x: 0, y: 480 }, side === 'left' ? 280 : -280, 0, 0.4);
