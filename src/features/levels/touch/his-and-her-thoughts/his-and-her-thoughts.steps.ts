/*
 * Holds the moves that the play tests share, with an optional thought left in the tray.
 */
import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { findInTray, placeAll } from '../shared/tray.steps';

export async function change(player: Player, item: string, thing: string): Promise<void> {
  await player.drag(thing, await findInTray(player, item));
}

const THOUGHTS = '拉屎 游戏 学习资料 美女 锻刀 美食 新闻 化妆品 衣服 搞钱'.split(' ');

export async function readAllBut(player: Player, spared?: string): Promise<void> {
  await ready(player);
  // Both changes come before the placing, because these two thoughts have no shadow to be dropped
  // on until then.
  await change(player, '美女', '丝袜');
  await change(player, '新闻', '西瓜');
  await placeAll(
    player,
    THOUGHTS.filter((thought) => thought !== spared),
  );
}

/** Plays up to the tenth thought; the success screen follows. */
export const readBothMinds = (player: Player) => readAllBut(player);
