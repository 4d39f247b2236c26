import { playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { enterLayer, tapClues } from '../shared/clues.steps';

playThrough('four scenes tell where the money went', { level: 'qiziyunver' }, async (player) => {
  await enterLayer(player, '饭桌', 2);
  await tapClues(player, '白水面/spot', '空首饰盒/spot', '创可贴/spot', '止痛药/spot');
  await player.see('女儿的房间');
  await enterLayer(player, '房间', 2);
  await player.swipe('抽屉', 0, -80);
  await tapClues(player, '碎存钱罐/spot', '空琴盒/spot', '剪短的头发', '日记/spot');
  await enterLayer(player, '街头', 3);
  await tapClues(player, '红薯炉/spot', '钱盒/spot', '作业本/spot', '冻红的脸');
  await enterLayer(player, '病房', 3);
  await tapClues(player, '诊断书/spot', '缴费单/spot', '小提琴/spot', '全家福/spot');
  await won(player, 3);
});
