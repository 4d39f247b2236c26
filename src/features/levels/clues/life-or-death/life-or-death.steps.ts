import type { Player } from '../../../../../tests/player';
import { choose, findClues } from '../shared/clues.steps';

/** From the start until the three hands are offered. */
export async function reachTheGame(player: Player) {
  await player.see('没法过了');
  await findClues(player, {
    '口红印/spot': '是谁的',
    '纪念日蛋糕/spot': '半夜',
    '摔裂的婚纱照/spot': '舍得摔',
    '离婚协议/spot': '小狗',
    '陌生的红酒/spot': '头好晕',
  });
  await player.tap('柜子/doors');
  await player.swipe('靠垫', 0, 90);
  await player.wait(0.6);
  await findClues(player, { '私房钱/spot': '背着我', '巨额保单/spot': '害我' });

  await player.see('你没事吧', 15);
  await findClues(player, {
    '锁链/spot': '锁在一起',
    '铁门/spot': '锁眼',
    尖刺: '全是尖刺',
    '他的礼物/spot': '送我',
  });
  await player.swipe('稻草', 0, 90);
  await player.wait(0.6);
  await findClues(player, { '保单背面/spot': '留给我' });
  await player.see('只有赢的那个', 8);
  await player.until(() => player.isSeen('选项：剪刀'), 10, 'the three hands');
}

export async function tieTheGame(player: Player) {
  await reachTheGame(player);
  await choose(player, '剪刀');
}
