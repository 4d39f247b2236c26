/*
 * Makes all ten finds in an order that the level allows. Some steps open the way for later ones:
 * the ticket before the phone, the drawer before its key, the fridge and the open oven before the
 * chicken.
 */
import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { tapArea } from '../shared/map.steps';

/** Taps an area, and then what it has brought to light. */
async function uncover(player: Player, area: string, thing: string): Promise<void> {
  await tapArea(player, area);
  await player.wait(0.8);
  await player.tap(thing);
  await player.wait(0.8);
}

/** Ends with the tenth find. */
export async function cheerHerUp(player: Player): Promise<void> {
  await ready(player);
  await uncover(player, 'dianshiArea', 'chaDianNode/donghuapian');
  await uncover(player, 'bingxiangArea', 'chaDianNode/bingqilin');
  await uncover(player, 'chuangArea', 'chaDianNode/fengzheng');
  await uncover(player, 'youlechangArea', '游乐园门票');
  await uncover(player, 'shoujiArea', '手机放大');
  // The first tap opens the ad, and a second within half a second folds it.
  for (let tap = 0; tap < 3; tap++) await tapArea(player, 'xingqubanArea');
  await tapArea(player, 'guiziArea');
  await player.drag('钥匙', '溜冰鞋');
  await player.tap('chaDianNode/liubingxie');
  await tapArea(player, 'weiboKaiArea');
  await player.drag('烤鸡冰箱', 'feiChaDianNode/weiboKaiArea');
  // Shutting the door starts two seconds of roasting, which pass while the plan is torn.
  await tapArea(player, 'weiboguanArea');
  await tapArea(player, 'jihuaBiaoArea');
  await player.wait(0.6);
  // Ten units more than the tear needs.
  await player.swipe('sizhi', 0, -210, 0.4);
  await player.wait(2);
  await player.tap('kechenbiao');
  await player.tap('chaDianNode/kaojishu');
  await player.wait(1);
  await player.tap('chaDianNode/xiaotiqing');
}
