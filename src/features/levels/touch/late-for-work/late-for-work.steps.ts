import type { Player } from '../../../../../tests/player';
import { type Move, makeMoves } from '../shared/moves.steps';

const BOSS = '老板check';

export const TRICKS = {
  knockOut: [['锤子move', '老板的头']],
  clock: [['表touch'], ['闹钟动画spine']],
  takeAway: [['哗莱士move', BOSS]],
  sack: [['外卖盖子touch'], ['麻袋move', BOSS]],
  beauty: [['外卖员touch', 'up']],
  vent: [['锤子move', 'sceneNode/通风口']],
  sewer: [['下水道盖touch', 'up']],
  powerCut: [['电箱touch'], ['剪刀move', '电线']],
  news: [['电视touch'], ['电视屏幕']],
  card: [
    ['口袋touch', 'up'],
    ['随身物品/洗浴中心', BOSS],
  ],
} satisfies Record<string, Move[]>;

/** Plays up to the start of the tenth trick; the success screen follows. */
export async function sneakEverybodyIn(player: Player): Promise<void> {
  for (const moves of Object.values(TRICKS)) await makeMoves(player, moves, 1.2);
}
