import type { Player } from '../../../../../tests/player';
import { type Move, makeMoves } from '../shared/moves.steps';

export const BIRTHS: Move[][] = [
  [['能量饮料', '给老婆']],
  [['颜色不一样的砖块', 'left'], ['点击纸币']],
  [
    ['滑动床单', 'up'],
    ['大锣鼓', '给老公'],
  ],
  [['金镯子', '给老婆']],
  [['螺蛳粉', '给老婆']],
  [['烤地瓜', '给老婆']],
  [['layerNode/老公', '给老婆']],
  [['开门', 'right']],
  [['打开窗帘', 'left'], ['点击窗户']],
  [['拨浪鼓', '给老公']],
];

/** Brings the babies one after another; after the tenth the success screen follows. */
export async function deliver(player: Player, births = BIRTHS): Promise<void> {
  for (const moves of births) {
    await makeMoves(player, moves);
    await player.wait(3.4);
  }
}
