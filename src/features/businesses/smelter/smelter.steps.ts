import type { Player } from '../../../../tests/player';
import { takeAward } from '../../mini-games/shared/draw-game.steps';
import { goToPlace } from '../../places/shared/map/map.steps';
import { hire } from '../recruit/recruit.steps';

const STAFF_PAGES = 5;

/** From home or any map, once the smelter is leased. */
export async function enterSmelter(player: Player): Promise<void> {
  await goToPlace(player, 'rk_yelianchang');
  await player.until(() => player.exists('WorkPrefab'));
  await player.wait(0.3);
}

export const leaveSmelter = (player: Player) => player.tap('WorkPrefab/exitRoom');

/** Ends task ForgeMap, with the three jades in the bag and the smelter leased. It ends on the map. */
export async function forgeMap(player: Player): Promise<void> {
  await enterSmelter(player);
  await player.tap('仿制藏宝图');
  await takeAward(player);
  await leaveSmelter(player);
}

/** In the smelter: hires on all pages that are still free, for six times the output. */
async function hireAll(player: Player): Promise<void> {
  const { unLockTab } = (await player.save()).yeLianChangZhaoMuData as { unLockTab: number[] };
  if (unLockTab.length === STAFF_PAGES) return;
  await player.tap('WorkPrefab/zhaoMuNode');
  for (let page = 0; page < STAFF_PAGES; page++) {
    if (!unLockTab.includes(page)) await hire(player, page);
  }
  await player.tap('yeLianChangZhaoMu/exitRoom');
}

/** For SmeltYuanbao and EarnGrainMoney: smelts the ore in the bag, by video, until so many yuanbao are held. */
export async function smeltUpTo(player: Player, total: number): Promise<void> {
  await enterSmelter(player);
  for (let held = -1; held < total; ) {
    if (await player.isSeen('hechengJYB/videoBtn')) {
      await hireAll(player);
      await player.tap('自动冶炼');
      await player.see('自动合成剩余：', 10);
    }
    await player.wait(10);
    const before = held;
    held = (await player.save()).yuanBao as number;
    if (held === before) throw new Error(`The ore ran out at ${held} yuanbao`);
  }
  await leaveSmelter(player);
}
