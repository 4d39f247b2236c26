/*
 * Shared moves for playing the dressing level: cutting the dress out of the curtain, and dressing
 * the girls in an order that the tray allows.
 */
import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { placeAll } from '../shared/tray.steps';

/**
 * Seventeen names; 连衣裙 is left out because its cell stays hidden until the curtain is cut.
 */
const IN_THE_TRAY =
  '上衣 紧身裤 袜子 凉拖鞋 眼镜 袋子 黑丝 高跟鞋 腿环 口红 短袖 破洞裤 鞋子 帽子 项链 包包 耳机';

export async function cutTheDress(player: Player): Promise<void> {
  await player.drag('剪刀', '窗帘位');
  await player.until(() => player.isSeen('连衣裙'), 3, 'the dress in the tray');
}

/** Plays up to the eighteenth piece; the success screen follows. */
export async function dressAllThree(player: Player): Promise<void> {
  await ready(player);
  await placeAll(player, IN_THE_TRAY.split(' '));
  await cutTheDress(player);
  await placeAll(player, ['连衣裙']);
}
