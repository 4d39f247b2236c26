import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';

/** Drops a thing, by default on the man, and waits for his word. */
export async function give(player: Player, thing: string, word: string, area = 'renwucheck') {
  await player.drag(thing, area);
  await player.see(word);
  await player.wait(0.8);
}

export const bathe = (player: Player, word: string) => give(player, 'renwu1', word, 'yugangcheck');

export async function buildMuscles(player: Player): Promise<void> {
  await give(player, '枸杞水', '再来一杯');
  await player.drag('海报', '母鸡');
  await player.until(() => player.isSeen('鸡蛋'), 5, 'the egg');
  await player.wait(0.4);
  await give(player, '鸡蛋', '补蛋白');
  await player.tap('手机');
  await player.wait(0.4);
  await player.tap('陪练放大');
  await player.see('有陪练');
  await player.wait(0.8);
}

export async function dressUp(player: Player): Promise<void> {
  await give(player, '风扇', '发型一吹');
  await give(player, '鞋子', '正合脚');
  await player.swipe('插头', 0, 90);
  await player.wait(0.5);
  await give(player, '西装拖', '有点紧');
}

/** Plays up to the suit; the success screen follows. */
export async function makeACharmer(player: Player): Promise<void> {
  await ready(player);
  await give(player, '苦瓜汁', '败火');
  await buildMuscles(player);
  await player.drag('紫月亮', 'yugangcheck');
  await bathe(player, '真舒服');
  await dressUp(player);
}
