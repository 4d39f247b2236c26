/*
 * Plays the break-up bill to a win and to a loss. The first run uncovers the hidden items and then
 * drags sixteen of them onto their payers' columns; the second tries a wrong column, then the
 * socks.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { type Move, makeMoves } from '../shared/moves.steps';

const START = { level: 'fenshoujiezhang' };
/**
 * Makes one drag per name: with 小帅, '音乐盒 锦旗' starts with ['音乐盒', '小帅支出check'].
 */
const to = (who: string, names: string) =>
  names.split(' ').map((name): Move => [name, `${who}支出check`]);

playThrough('sixteen items settle the bill', START, async (player) => {
  await makeMoves(player, [
    ['礼物盒关'],
    ['衣柜门'],
    ['点购物袋'],
    ['抽屉', 'down'],
    ['剪刀2', '枕头'],
    ...to('小帅', '音乐盒 锦旗 砖戒 炸鸡汉堡 水晶凉鞋 黑丝 520礼物盒打开 银行卡'),
    ...to('小美', '运动鞋 手表 睡衣 剃须刀 猫 西装 ns游戏机 房产证'),
  ]);
  await player.see('房产证+1000000');
  // With the sixteenth item booked, the drag itself must fail.
  await expect(player.drag('化妆品', '小美支出check')).rejects.toThrow();
  await player.see('不想分手了');
  await won(player);
});

playThrough("the other's column takes nothing, and the socks lose", START, async (player) => {
  await makeMoves(player, to('小美', '锦旗'));
  expect(await player.sees('锦旗+11.58')).toBe(false);
  await makeMoves(player, to('小美', '臭袜子'));
  await lost(player, 3);
});
