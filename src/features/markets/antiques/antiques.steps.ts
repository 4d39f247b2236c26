import type { Player } from '../../../../tests/player';
import type { BagEntry } from '../../../core/save';
import { Good } from '../../../rules/good';
import { getIconValue } from '../../../rules/goods/catalogue';
import { caiPuConfigs } from '../../../rules/goods/tables/antique-market';
import { openFiveStalls, openStalls } from '../../businesses/food-street/food-street.steps';
import { goToPlace } from '../../places/shared/map/map.steps';

const RECIPE_BOOK = 18;

export const offerOf = async (player: Player) =>
  (await player.save()).todayAntiqueIdList as { goodId: number; isBuy: boolean }[];

/** At the stall: buys the piece on that slot, and ends in the appraisal. */
export async function buyPiece(player: Player, slot: number): Promise<void> {
  await player.tap(`layoutView/slot${slot}`);
  await player.see('成交价：');
  await player.wait(0.3);
  await player.tap('去鉴定');
  await player.see('当前价格：');
}

/** One step of the appraisal, after a video if the day's are used up. */
export async function appraise(player: Player): Promise<void> {
  if (await player.isSeen('获取次数')) await player.tap('获取次数');
  await player.until(() => player.isSeen('jiandingLayer/jiandingBtn'));
  await player.tap('jiandingLayer/jiandingBtn');
  await player.wait(2);
}

/** At the stall: puts one recipe into the bag, after a video if the books are sold. */
async function buyRecipe(player: Player): Promise<void> {
  const find = async () =>
    (await offerOf(player)).findIndex(({ goodId, isBuy }) => goodId === RECIPE_BOOK && !isBuy);
  if ((await find()) < 0) {
    await player.tap('刷新古董');
    await player.until(async () => (await find()) >= 0);
    await player.wait(1);
  }
  await buyPiece(player, await find());
  await appraise(player);
  await player.tap('放入背包');
}

/** From a home or a map: buys until the bag holds so many new recipes. It ends downtown. */
async function buyRecipes(player: Player, count: number): Promise<void> {
  const isNew = ({ goodId, goodNum }: BagEntry) =>
    goodNum > 0 && goodId !== Good.CoconutChicken && !!getIconValue(caiPuConfigs, goodId);
  const held = async () => ((await player.save()).bagGoodsList as BagEntry[]).filter(isNew).length;
  await goToPlace(player, 'rk_guWanShiChang');
  await player.until(async () => (await offerOf(player)).length > 0);
  while ((await held()) < count) await buyRecipe(player);
  await player.tap('huxingongyuanLayer/exitRoom');
}

/** Task OpenFiveStalls. The stall whose recipe came with the lease opens first: its reward pays for the others. */
export async function fillFoodStreet(player: Player): Promise<void> {
  await goToPlace(player, 'rk_meiShiCheng');
  await openStalls(player, 1);
  await player.tap('exitRoom');
  await buyRecipes(player, 4);
  await openFiveStalls(player);
}
