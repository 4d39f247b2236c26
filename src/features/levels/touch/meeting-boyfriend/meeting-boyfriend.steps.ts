import type { Player } from '../../../../../tests/player';
import { type Move, makeMoves } from '../shared/moves.steps';

const toHer = (...names: string[]) => names.map((name): Move => [name, '她身上']);

export const MAKE_OVER: Move[] = [
  ['开盖', 'right'],
  ['外套脱1', '滚筒'],
  ['外套脱2', '滚筒'],
  ['赶鸡', 'right'],
  ...toHer('洗发水', '假发', '面膜', '绳子', '鸡蛋', '剪刀', '窗帘'),
  ['开柜子', 'left'],
  ['毛线针', '地上的毛'],
  ...toHer('地上丝袜'),
];

/** Plays up to the opening of the door; the success screen follows. */
export const meetBoyfriend = (player: Player) => makeMoves(player, [...MAKE_OVER, ['开门']]);
