import { expect, type Player } from '../../../../tests/player';
import { Good } from '../../../rules/good';

// Each step begins in the first home, with its task under way and the task panel gone.

/** The guide admits only the table at first. */
export async function cleanRoom(player: Player): Promise<void> {
  await player.tap('zhuoZiTouchArea');
  await player.see('原来这桌子是木头色的。');
  await player.tap('laJiTouchArea');
  await player.see('扫干净，就是个家了。');
  await player.tap('laoShuTouchArea');
  await player.see('三位，房租到期了！');
  await player.until(() => player.isSeen('shouzhiNode'));
}

/** With a board in the bag. */
export async function repairWindow(player: Player): Promise<void> {
  await player.tap('xiuChuangHuBtn');
  await player.see('风停了。手艺不错嘛。');
}

export async function takeBelongings(player: Player): Promise<void> {
  await player.tap('girlTouchArea');
  await player.see('恭喜获得');
  await player.wait(1);
  await player.tap('放入背包');
  await player.wait(1.2);
}

export async function handTool(player: Player, goodId: number): Promise<void> {
  await player.drag(`icon_${goodId}/spr1`, '帘子');
}

/** With the four tools in the bag. */
export async function deliverBaby(player: Player): Promise<void> {
  await player.tap('开始助产');
  await player.wait(0.5);
  for (const tool of [Good.Medicine, Good.Scissors, Good.Medicine, Good.Gauze, Good.Swaddle])
    await handTool(player, tool);
  await player.see('恭喜，母子平安!');
  await player.tap('btnContinue');
  await player.see('我当爹了！');
}

/** Up to the choice that follows the last trace. */
export async function findTraces(player: Player): Promise<void> {
  await player.tap('寻找孩子');
  await player.wait(0.3);
  await player.tap('婴儿衣服');
  await player.see('宝宝的衣服都被换下了');
  await player.tap('鞋印');
  await player.see('这是谁的脚印');
  await player.tap('抽屉');
  await player.tap('药包');
  await player.wait(1);
  await player.tap('信件放大');
  await player.see('这是留下的信');
  await player.tap('晕的快放大');
  await player.see('这是什么?');
  expect(await player.sees('抢回孩子')).toBe(false);
  await player.tap('硬币', 2);
  await player.see('这里多了两块钱');
  await player.see('经过多番查证，孩子被林家抱走了');
}

export async function searchForChild(player: Player): Promise<void> {
  await findTraces(player);
  await player.tap('忍气吞声');
}
