import type { Player } from '../../../../../tests/player';
import { type Move, makeMoves } from '../../shared/moves.steps';

/** A clue by its caption: the swipe that uncovers it, and words of its close-up. */
export type Find = readonly [caption: string, how?: { under?: Move; reads?: string }];

/** Waits for a round's empty slots, and finds its clues. */
export async function findSpots(player: Player, finds: readonly Find[]) {
  await player.until(() => player.sees('?'), 12, 'the empty slots');
  for (const [caption, { under, reads } = {}] of finds) {
    if (under) await makeMoves(player, [under], 0.6);
    await player.tap(`mapNode/${caption}`);
    if (reads) {
      await player.see(reads);
      await player.tap('closeUpMask');
    }
    await player.until(() => player.isSeen(`${caption}/markSp`), 2, `the mark of ${caption}`);
    await player.wait(0.8);
  }
}
