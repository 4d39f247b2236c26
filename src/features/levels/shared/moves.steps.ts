import type { Player } from '../../../../tests/player';
import { ready } from './level.steps';

const SWIPES = { up: [0, 90], down: [0, -90], left: [-90, 0], right: [90, 0] } as const;

/** A node to tap, or with the direction to swipe it in, or with the node to drag it onto. */
export type Move = readonly [node: string, how?: keyof typeof SWIPES | (string & {})];

/** Makes the moves, and lets each be seen for a moment. */
export async function makeMoves(player: Player, moves: readonly Move[], seconds = 0.8) {
  await ready(player);
  for (const [node, how] of moves) {
    const swipe = SWIPES[how as keyof typeof SWIPES];
    if (swipe) await player.swipe(node, swipe[0], swipe[1]);
    else if (how) await player.drag(node, how);
    else await player.tap(node);
    await player.wait(seconds);
  }
}
