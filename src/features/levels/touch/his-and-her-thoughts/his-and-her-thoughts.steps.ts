import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { findInTray, placeAll } from '../shared/tray.steps';

export async function change(player: Player, item: string, thing: string): Promise<void> {
  await player.drag(thing, await findInTray(player, item));
}

/** Plays up to the tenth thought; the success screen follows. */
export async function readBothMinds(player: Player): Promise<void> {
  await ready(player);
  await change(player, '美女', '丝袜');
  await change(player, '新闻', '西瓜');
  await placeAll(player, '拉屎 游戏 学习资料 美女 锻刀 美食 新闻 化妆品 衣服 搞钱'.split(' '));
}
