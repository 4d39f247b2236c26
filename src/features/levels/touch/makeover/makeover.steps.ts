import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';

/** Drops a thing, and waits until what it makes can be seen. */
export async function make(player: Player, thing: string, area: string, made: string) {
  await player.drag(thing, area);
  await player.until(() => player.isSeen(made), 5, made);
  await player.wait(0.4);
}

/** Drops a thing on the girl, and waits for her word. */
export async function apply(player: Player, thing: string, area: string, word: string) {
  await player.drag(thing, area);
  await player.see(word);
  await player.wait(0.8);
}

/** All that the dress needs, but for the coach. */
export async function groom(player: Player): Promise<void> {
  await make(player, '花朵1', 'yugangcheck', '玫瑰');
  await apply(player, 'renwu', 'yugangcheck', '玫瑰香');
  await apply(player, '吸尘器', 'shentiCheck', '健身房');
  await make(player, '菜刀', 'yemaoCheck', '腋毛move');
  await make(player, '腋毛move', 'fengrenjiCheck', '假发');
  await apply(player, '假发', 'facecheck', '发型');
  await apply(player, '毛线球', 'tuimaoCheck', '复古风');
  await make(player, '菜刀', 'qiangpiCheck', '石灰move');
  await apply(player, '石灰move', 'facecheck', '粉底');
}

export async function train(player: Player): Promise<void> {
  await make(player, '电视遥控器', 'dianshicheck', '教练check');
  await player.tap('教练check');
  await player.see('教练这么帅');
  await player.wait(1);
}

/** Plays up to the dress; the success screen follows. */
export async function outshineTheBride(player: Player): Promise<void> {
  await ready(player);
  await player.tap('手机');
  await groom(player);
  await train(player);
  await make(player, '剪刀', 'haibaocheck', '裙子move');
  await player.drag('裙子move', 'shentiCheck');
}
