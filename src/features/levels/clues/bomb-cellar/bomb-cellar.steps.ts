/*
 * Plays the level from start to win in two stretches that must run in order: the second begins by
 * tapping a tool on the bar, which comes up only after the first has found the four cellar clues.
 * defuseBomb chains them and ends on the winning tap.
 */
import type { Player } from '../../../../../tests/player';
import { findClues } from '../shared/clues.steps';

/** Up to the tool bar. */
export async function searchCellar(player: Player) {
  await player.see('找出危险的点');
  await player.wait(1);
  await findClues(player, {
    '门上锁链/spot': '忘了扣',
    绳子: '粽子',
    '漏油的桶/spot': '火星',
    '头顶的铁管/spot': '弹回来',
  });
  await player.until(() => player.isSeen('toolBar'), 6);
}

/** From the tool bar to the choice. */
export async function reachBride(player: Player) {
  await player.tap('toolBar/刀');
  await player.see('逃出密室', 2.5);
  await findClues(player, {
    '地上的手机/spot': '备忘录',
    '压力板/spot': '一离开',
    '炸弹/spot': '木箱',
    '钳子/spot': '丢三落四',
  });
  await player.see('是否背起未婚妻', 3.5);
}

export async function defuseBomb(player: Player) {
  await searchCellar(player);
  await reachBride(player);
  await player.tap('拆除炸弹');
  await player.see('赶上婚礼', 2);
}
