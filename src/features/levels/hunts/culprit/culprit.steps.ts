import type { Player } from '../../../../../tests/player';
import { findSpots } from '../shared/hunt.steps';

/** Searches the flat before and after the deed, up to the choice. */
export async function investigate(player: Player) {
  await findSpots(player, [
    ['断裂皮带'],
    ['保证书', { reads: '第八份' }],
    ['孕检单', { under: ['抱枕check', 'right'], reads: '怀孕八周' }],
    ['脚踝红肿', { under: ['裙摆check', 'up'] }],
    ['要债信息', { reads: '债主彪哥' }],
  ]);
  await player.see('110');
  await findSpots(player, [
    ['快递员'],
    ['老婆'],
    ['碎裂的茶几'],
    ['撕裂的保证书', { reads: '你又犯了' }],
    ['手上伤痕', { under: ['袖子check', 'right'] }],
    ['快递箱'],
  ]);
  await player.see('谁是真凶');
}

export async function convictHusband(player: Player) {
  await player.tap('laogong');
  await findSpots(player, [
    ['快递箱'],
    ['手机短信', { under: ['手机check', 'up'], reads: '一小时以后' }],
  ]);
  await player.see('离婚证');
}

export async function findCulprit(player: Player) {
  await investigate(player);
  await convictHusband(player);
}
