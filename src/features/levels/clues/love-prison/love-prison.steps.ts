import type { Player } from '../../../../../tests/player';
import { findClues } from '../shared/clues.steps';

export async function searchCell(player: Player) {
  await player.see('他怎么了');
  await player.wait(1);
  await findClues(player, { '墙上的正字/spot': '三百天', 脚: '彩色塑料', 眼睛: '提审' });
}

/** From the end of the first layer to the last clue. */
export async function searchFlat(player: Player) {
  await player.see('乱糟糟的家庭', 8);
  await findClues(player, {
    女孩: '拆家',
    '墙上的涂鸦/spot': '通缉令',
    '妈妈的照片/spot': '南极',
    '日历/spot': '红心',
    '没洗的碗/spot': '塌了',
    '脏衣服/spot': '辞职',
    花猫: '白猫',
  });
  await player.see('典狱长', 4);
  await player.see('发生什么了', 5);
  await findClues(player, {
    '黑色塑料袋/spot': '气球',
    '剪开的床单/spot': '彩旗',
    '神秘短信/spot': '靠岸',
    '盖着的东西/spot': '蛋糕',
  });
  await player.see('没打算逃', 4);
  await player.see('心的归属', 5);
  await findClues(player, { '清洁工具/spot': '军功章', 大门: '妈妈回来了' });
}

export async function solveLovePrison(player: Player) {
  await searchCell(player);
  await searchFlat(player);
}
