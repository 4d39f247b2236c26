/*
 * Holds the player actions that the car show tests share, from a single knock to the whole
 * solution. The waits in them follow the level's own delays, so they must grow if those do.
 */
import type { Player } from '../../../../../tests/player';
import { find, tapArea } from '../shared/map.steps';
import { type Name, RECORD } from './record';

/**
 * Finds the flaws one after another, each by its item name and the description in the record.
 */
export async function expose(player: Player, ...flaws: Name[]): Promise<void> {
  for (const flaw of flaws) await find(player, flaw, RECORD.ChaNode[flaw].desc);
}

export async function knock(player: Player, times: number): Promise<void> {
  for (let nth = 0; nth < times; nth++) await tapArea(player, 'cheQianGaiTouchArea');
}

export const swapViews = (player: Player) => tapArea(player, 'zhiBoTouchArea');

/**
 * The order matters: most of these finds are unlocked by the step before. One wheel and one lamp
 * are enough, since each stands for its pair. The views are swapped last because the final three
 * flaws lie backstage.
 */
export async function ruinTheMaker(player: Player): Promise<void> {
  await expose(player, 'ZhiBoXiaoJieJie');
  await tapArea(player, 'chuangLianTouchArea1');
  await player.wait(1);
  await expose(player, 'ZhengQiangBingQiLin');
  await tapArea(player, 'zhengJianTouchArea1');
  await player.wait(0.4);
  await tapArea(player, 'zhengJianTouchArea2');
  await expose(player, 'LinShiGong');
  await knock(player, 5);
  // Just over the 2 seconds between the fifth knock and the unlocking of wheels and lamps.
  await player.wait(2.1);
  await expose(player, 'LunGuDuanLie1', 'DiaoLuoDeCheDeng2');
  await player.drag('hongYiNv', 'cheZiTouchArea');
  await expose(player, 'FuJiaShiKuQi');
  // The flooded car unlocks 2 seconds after the crying passenger is found.
  await player.wait(2);
  await expose(player, 'PaoShuiChe');
  await swapViews(player);
  await expose(player, 'ZhiHuChe', 'ShaCheShiLing', 'CheQianBaiHua');
}
