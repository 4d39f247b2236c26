import { hire } from '../../src/features/businesses/recruit/recruit.steps';
import { goToPlantation } from '../../src/features/gardens/tea/tea.steps';
import { goHome, goToMap, goToPlace } from '../../src/features/places/shared/map/map.steps';
import { IndustryConfigs } from '../../src/rules/businesses/food-street-table';
import type { Player } from '../player';

/** Seconds between two looks at the food street's pile. */
const ROUND_SECONDS = 30;
/** A level of a stall pays for itself in 150 s; none is bought when the goal is nearer than this. */
const PAYBACK_SECONDS = 200;
const TEA_PICKERS = 3;
/** Yuanbao a second, with these pickers. */
const TEA_INCOME = 16;
/** Seconds for which the pickers stay. */
const TEA_SHIFT_SECONDS = TEA_PICKERS * 3600;

interface Stall {
  isLock: boolean;
  earnMoney: number;
}

const goldOf = async (player: Player) => (await player.save()).money as number;
const yuanbaoOf = async (player: Player) => (await player.save()).yuanBao as number;

/** Puts the food street's earnings into its first stall until they bring so much gold. It ends downtown. */
export async function earnGold(player: Player, total: number): Promise<void> {
  const stalls = async () => (await player.save()).industryList as Stall[];
  const first = IndustryConfigs[(await stalls()).findIndex(({ isLock }) => !isLock)]?.IndustryName;
  await goToPlace(player, 'rk_meiShiCheng');
  await player.wait(1);
  while (!(await player.texts()).includes('10')) await player.tap('升级按钮');
  for (;;) {
    await player.tap('No自动收银');
    const lacking = total - (await goldOf(player));
    if (lacking <= 0) break;
    const income = (await stalls()).reduce(
      (sum, stall) => sum + (stall.isLock ? 0 : stall.earnMoney),
      0,
    );
    if (lacking > income * PAYBACK_SECONDS) await player.tap(`${first}/shengjiBtn`);
    await player.wait(ROUND_SECONDS);
  }
  await player.tap('exitRoom');
}

/** In the plantation: hires whoever isn't at work yet. */
async function hirePickers(player: Player): Promise<void> {
  const { unLockTab } = (await player.save()).chaChangZhaoMuData as { unLockTab: number[] };
  await player.tap('ChaChang/zhaoMuNode');
  for (let page = 0; page < TEA_PICKERS; page++) {
    if (!unLockTab.includes(page)) await hire(player, page);
  }
  await player.tap('chaChangZhaoMu/exitRoom');
}

/** Waits at home for the tea plantation until he holds so many yuanbao. It ends in the ancient quarter. */
export async function earnYuanbao(player: Player, total: number): Promise<void> {
  while ((await yuanbaoOf(player)) < total) {
    await goToMap(player, 'GuChangJing');
    await player.until(() => player.isSeen('收益_茶场'));
    await player.wait(0.4);
    await player.tap('收益_茶场');
    const lacking = total - (await yuanbaoOf(player));
    if (lacking <= 0) return;
    await goToPlantation(player);
    await hirePickers(player);
    await player.tap('ChaChang/exitRoom');
    await goHome(player);
    await player.wait(Math.min(Math.ceil(lacking / TEA_INCOME), TEA_SHIFT_SECONDS));
  }
}
