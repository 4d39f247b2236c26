import type { Player } from '../../../../../tests/player';
import { choose } from '../shared/choices.steps';

/** Plays up to the cake; the success screen follows. */
export const courtTheHeiress = (player: Player) => choose(player, '鲜花', '口红', '高脚杯', '蛋糕');
