import type { Player } from '../../../../../tests/player';
import { makeMoves } from '../shared/moves.steps';

const INGREDIENTS = ['盐巴', '粉条', '五花肉石头', '大葱', '油光', '酱油', '罐头', '木耳', '白菜'];

/** Plays up to the ninth ingredient; the success screen follows. */
export const cookStew = (player: Player) =>
  makeMoves(player, [
    ['衣服', '锅里'],
    ['绷带', 'up'],
    ['水瓢', '石头'],
    ['开门', 'right'],
    ...INGREDIENTS.map((name) => [name, '锅里'] as const),
  ]);
