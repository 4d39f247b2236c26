import type { Player } from '../../../../../tests/player';
import { type Move, makeMoves } from '../shared/moves.steps';

const MOVES: readonly Move[] = [
  ['钥匙', 'door0/lock'],
  ['手机', 'door1/lock'],
  ['小狗', 'door2/lock'],
  ['蜜蜂', 'layerNode/男生'],
  ['高跷', 'layerNode/男生'],
  ['拳套', 'layerNode/男生'],
  ['手机2', '窗口'],
  ['手机3', 'door6/lock'],
  ['话筒', '窗口'],
  ['收音机', 'door7/lock'],
  ['抽屉', 'down'],
  ['身份证', 'door8/lock'],
  ['上划男生的脚', 'up'],
];

/** Plays up to the kick at the last door; the success screen follows. */
export async function openTenDoors(player: Player): Promise<void> {
  for (const move of MOVES) await makeMoves(player, [move]);
}
