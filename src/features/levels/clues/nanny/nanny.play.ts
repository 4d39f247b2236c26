import { playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { enterLayer, tapClues } from '../shared/clues.steps';

playThrough('four scenes unmask the nanny', { level: 'meihuobaomu' }, async (player) => {
  await enterLayer(player, '玄关', 3);
  await tapClues(player, '玄关/猫', '尾巴/spot', '简历/spot', '爪印/spot');
  await player.see('就她了');
  await enterLayer(player, '餐厅', 3);
  await tapClues(player, '全鸡宴/spot', '紫色的汤/spot', '丈夫的脸', '鸡毛/spot');
  await enterLayer(player, '天桥', 2);
  await tapClues(player, '照妖镜/spot', '符纸/spot');
  await enterLayer(player, '卧室', 2);
  await player.swipe('柜门', 80, 0);
  await tapClues(player, '镜中的脸/spot', '鸡骨头/spot', '迷魂香/spot', '账本/spot', '保姆的脸');
  await player.see('馋嘴的狐狸');
  await player.wait(2);
  await won(player, 3);
});
