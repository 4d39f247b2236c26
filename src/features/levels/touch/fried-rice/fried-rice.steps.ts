import type { Player } from '../../../../../tests/player';
import { makeMoves } from '../shared/moves.steps';

const SMELLY = [
  '臭米饭打开',
  '臭鸭蛋',
  '酸笋',
  '榴莲',
  '鲱鱼罐头',
  '猪大肠',
  '牛瘪火锅',
  '臭豆腐',
  '鞋垫',
];

/** Plays up to the ninth ingredient; the success screen follows. */
export const frySmellyRice = (player: Player) =>
  makeMoves(player, [
    ['一盒米饭关', 'up'],
    ['垃圾桶', 'left'],
    ['鞋子', 'right'],
    ...SMELLY.map((name) => [name, 'checkGuo'] as const),
  ]);
