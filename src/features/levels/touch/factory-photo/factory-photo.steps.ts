import type { Player } from '../../../../../tests/player';
import { makeMoves } from '../shared/moves.steps';

/** Plays up to the thirteenth change; the success screen follows. */
export const fixFactoryPhoto = (player: Player) =>
  makeMoves(player, [
    ['开电闸', 'down'],
    ['横批'],
    ['工作服', '左女身体'],
    ['点击兰花指'],
    ['滑动女生的脸', 'left'],
    ['扣上扣子', 'left'],
    ['右女翰哥衣服', '男工身体'],
    ['口袋', 'up'],
    ['史珍香', '左女身体'],
    ['手套1', '男工的手'],
    ['滑动男生的脸', 'right'],
    ['滑动头发', 'up'],
    ['皮筋2', '右女的头发'],
    ['奶茶', '垃圾桶'],
    ['大螺丝', '右女的手'],
  ]);
