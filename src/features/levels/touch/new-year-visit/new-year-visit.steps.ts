import type { Player } from '../../../../../tests/player';
import { choose } from '../shared/choices.steps';

export const SUNDAY_BEST = [
  '清爽短发',
  '红围巾',
  '呢子大衣',
  '黑西裤',
  '洗面奶',
  '黑皮鞋',
  '金丝眼镜',
];

/** Plays up to the seventh choice; the success screen follows. */
export const dressTheBoyfriend = (player: Player) => choose(player, ...SUNDAY_BEST);
