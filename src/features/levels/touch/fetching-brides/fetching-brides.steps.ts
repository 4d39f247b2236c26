import type { Player } from '../../../../../tests/player';
import { makeMoves } from '../shared/moves.steps';

/** Longer than the longest trick. */
export const TRICK_SECONDS = 4;

/** Plays up to the tenth bride; the success screen follows. */
export const fetchTheBrides = (player: Player) =>
  makeMoves(
    player,
    [
      ['猴子1', '红绿灯touchArea'],
      ['云朵', '女touchArea'],
      ['nvRenNode_2', '塔吊touchArea'],
      ['钻机', '女touchArea'],
      ['钻机', '围墙touchArea'],
      ['砖头堆', '马路touchArea'],
      ['打气筒', '牛touchArea'],
      ['nvRenNode_5', '牛气球touchArea'],
      ['小男孩touchArea'],
      ['金币', '售货机'],
      ['火箭喷射器', '女touchArea'],
      ['狗', 'boyNode'],
      ['蜘蛛', '女touchArea'],
      ['chuZuCheTouchArea1'],
    ],
    TRICK_SECONDS,
  );
