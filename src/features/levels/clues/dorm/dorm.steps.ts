/*
 * Walks a test player through the three layers in story order, giving for each clue its node and a
 * piece of the line that it brings up. The first function stops at the question, so that the
 * caller can choose whom to accuse.
 */
import type { Player } from '../../../../../tests/player';
import { choose, findClues, passPrologue, placeHeads } from '../shared/clues.steps';

/** From the first prologue to the question of who did it. */
export async function investigate(player: Player) {
  await player.wait(1);
  await passPrologue(player);
  await placeHeads(player, '争吵', 4);
  await findClues(player, {
    遥控器: '十六度',
    毛线帽: '拆了',
    耳罩: '三天',
    吃核桃: '金家伙',
  });

  await passPrologue(player);
  await placeHeads(player, '盘问', 4);
  await findClues(player, { 冰棍: '我的命', 眼罩: '没下床', 吊瓶: '校医院', 眼镜: '看不见' });
  // The bruise is inactive until this swipe, so its clue can't be found earlier.
  await player.swipe('裤腿', 0, 80);
  await findClues(player, { '腿上的淤青/spot': '蚊子' });

  await passPrologue(player);
  await findClues(player, {
    '认罪书/spot': '写错',
    '翻倒的凳子/spot': '摔了',
    '核桃壳/spot': '加过餐',
  });
  await player.tap('柜门');
  await player.wait(0.6);
  await findClues(player, { '镶钻的锤柄/spot': '甩飞' });
  // Only this drop activates 砸痕.
  await player.drag('锤头', '现场/空调');
  await findClues(player, { 砸痕: '严丝合缝' });
  await player.see('是谁砸坏了空调', 3);
}

export async function solveDorm(player: Player) {
  await investigate(player);
  await choose(player, '钱少');
}
