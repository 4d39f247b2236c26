/*
 * Plays the level in three stages that must run in order, since each starts from the screen that
 * the one before leaves. The last function joins them into the whole winning run.
 */
import type { Player } from '../../../../../tests/player';
import { findClues } from '../shared/clues.steps';

/** Up to the choice on the ledge. */
export async function reachLedge(player: Player) {
  await player.see('找出危机的地方');
  await findClues(player, { 左手: '自拍杆', 拖鞋: '青苔', '警告牌/spot': '推歪' });
  await player.until(() => player.isSeen('礁石'), 9, 'the ledge');
  await findClues(player, {
    '礁石/spot': '深蓝',
    '开裂的石头/spot': '撑不了',
    '松动的沙土/spot': '抓不住',
  });
  await player.see('原地等待', 5);
}

/** From the choice to the island's last clue. */
export async function searchIsland(player: Player) {
  await player.tap('跳崖');
  await player.see('找机会求救', 5);
  await findClues(player, {
    腿: '游回去',
    '进水的手机/spot': '螃蟹',
    '救生箱/spot': '信号枪',
    '空水瓶/spot': '刘海',
    '鲨鱼/spot': '食客',
  });
}

export async function signalBoat(player: Player) {
  // The wait gives the boat time to come. A tap that is too early leaves the flare in place, and
  // the success text wouldn't follow.
  await player.wait(5);
  await player.tap('枪');
  await player.see('得救了', 5);
}

export async function escapeFromSea(player: Player) {
  await reachLedge(player);
  await searchIsland(player);
  await signalBoat(player);
}
