import type { Player } from '../../../../../tests/player';
import { makeMoves } from '../../shared/moves.steps';
import { findClues } from '../shared/clues.steps';

export async function searchGate(player: Player) {
  await player.tap('领取任务');
  await player.see('阴森森', 8);
  await player.wait(2.5);
  await findClues(player, { '乌鸦/spot': '三只眼睛', '封条/spot': '撕开', '脚印/spot': '热气' });
}

export async function clearYard(player: Player) {
  await player.see('是感染者', 14);
  await player.wait(3.5);
  await makeMoves(player, [
    ['符咒', '感染者'],
    ['手电筒', '女孩'],
    ['背包口', 'up'],
    ['牛肉', '感染者'],
    ['鞋子道具', '感染者'],
    ['砖', '感染者'],
    ['打火机', '感染者'],
  ]);
  await player.see('欢迎光临', 10);
}

export async function searchLab(player: Player) {
  await player.see('机器全都开着', 10);
  await player.wait(3.5);
  await findClues(player, {
    '实验日期/spot': '昨天',
    '培养罐/spot': '白菜',
    '监控/spot': '盯上',
    '实验记录/spot': '工资',
    '绿色药桶/spot': '员工饮料',
    '解药配方/spot': '蓝色',
  });
  await player.see('我是所长', 7);
  await player.wait(3.5);
  await findClues(player, {
    '角色/绿色汁液': '菠菜汁',
    '角色/红眼睛': '熬夜',
    '角色/绿爪子': '美甲',
    '角色/尾巴': '腰带',
    '角色/大门钥匙': '关在这里',
  });
}
