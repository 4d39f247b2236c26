import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { type Move, makeMoves } from '../shared/moves.steps';

const START = { level: 'lingjianfeiji' };
const UNDRESS: Move = ['脱掉的衣服和裤子2', '头顶'];
const toHer = (...names: string[]) => names.map((name): Move => [name, 'checkYifu']);

playThrough('six changes and the dress, right after the comb', START, async (player) => {
  await makeMoves(player, toHer('水桶'));
  await player.see('怎么可能减肥成功');
  await makeMoves(player, [UNDRESS, ...toHer('瑜伽垫卷')]);
  await player.see('没有力气');
  await makeMoves(player, [['剪刀2', '剪掉的窗帘'], ['线团', '布料'], ...toHer('小衣服')]);
  await player.see('我还不配');
  await makeMoves(player, toHer('地上沙袋', '水桶', '瑜伽垫卷'), 3.2);
  await makeMoves(player, [
    ['冰箱门', 'left'],
    ['抽屉', 'down'],
    ...toHer('西蓝花'),
    ['黄瓜', 'toubucheck'],
    ['梳子小', 'toubucheck'],
    ...toHer('小衣服'),
  ]);
  await player.see('这才配的上');
  await won(player, 4);
});

for (const [trap, words] of [
  ['牛肉', '减肥失败了'],
  ['剪刀2', '怎么见人'],
] as const) {
  playThrough(`${trap} at her head loses`, START, async (player) => {
    await makeMoves(player, [UNDRESS, [trap, 'toubucheck']]);
    await player.see(words);
    expect(await player.isSeen('inputBlock')).toBe(true);
    await lost(player, 3);
  });
}
