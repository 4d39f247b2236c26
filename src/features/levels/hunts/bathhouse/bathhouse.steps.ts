import type { Player } from '../../../../../tests/player';
import { makeMoves } from '../../shared/moves.steps';
import { findSpots } from '../shared/hunt.steps';

/** Looks at the guest and at all three suspects, up to the verdict. */
export async function questionEverybody(player: Player) {
  await findSpots(player, [
    ['惨白的脸色'],
    ['手机', { reads: '吃饭了没' }],
    ['头部流血'],
    ['指甲的抓痕'],
    ['地上的包包'],
  ]);
  await findSpots(player, [
    ['催债短信', { under: ['包check', 'up'], reads: '必须还' }],
    ['抓痕', { under: ['毛巾check', 'up'] }],
    ['地下的头发'],
  ]);
  await findSpots(player, [
    ['灯的开关'],
    ['细皮带'],
    ['手机聊天', { under: ['背包check', 'up'], reads: '姐妹群' }],
  ]);
  await findSpots(player, [['扳手', { under: ['工具箱check', 'up'] }], ['条纹衣服'], ['钱包']]);
  await player.see('还原真相', 8);
}

export async function findPills(player: Player) {
  await makeMoves(player, [['baobaoCheckEnd', 'right'], ['药瓶']]);
  await player.see('根本没有凶手');
}
