/*
 * Walks a test player through the level. findDangers has to come first, since the phone button
 * appears only with the options it waits for.
 */
import type { Player } from '../../../../../tests/player';
import { findClues } from '../shared/clues.steps';

/** Up to the choice on the roof. */
export async function findDangers(player: Player) {
  await player.see('找出危险之处');
  await player.wait(1);
  // Each key names a spot to tap, and its value is a piece of the line expected in return.
  await findClues(player, {
    '桥面/spot': '天桥',
    '歪斜的塔吊/spot': '要倒了',
    '起火的窗户/spot': '没关火',
    '飞线充电/spot': '火星',
    '堵住的出口/spot': '纸箱',
    打盹: '烧烤',
  });
  // The script waits 3 + 2 seconds here besides changing the layer, hence a limit well above 5.
  await player.until(() => player.isSeen('楼顶/吊钩'), 9, 'the roofs');
  await findClues(player, {
    对面的妈妈: '冲过来',
    女儿: '老师',
    '楼顶/木板/spot': '谁踩谁掉',
    '楼顶/吊钩/spot': '头顶',
    '楼顶/浓烟/spot': '口鼻',
    '楼顶/楼下的大火/spot': '楼梯',
    '楼顶/煤气罐/spot': '越烤越烫',
    '楼顶/手机/spot': '还有电',
  });
  // The options come 3 seconds after the last clue.
  await player.see('呼喊妈妈', 4);
}

export async function callFireBrigade(player: Player) {
  await player.tap('拨打电话');
  await player.see('幸福小区');
}

export async function escapeFromFire(player: Player) {
  await findDangers(player);
  await callFireBrigade(player);
}
