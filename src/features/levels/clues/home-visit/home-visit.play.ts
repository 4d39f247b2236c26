import { playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { enterLayer, tapClues } from '../shared/clues.steps';

playThrough(
  "three scenes lead to the boy's real home",
  { level: 'laoshijiafang' },
  async (player) => {
    await enterLayer(player, '客厅', 4);
    await player.swipe('口袋', 0, 80);
    await tapClues(player, '吊牌/spot', '台词/spot', '样板间/spot', '黑眼圈');
    await player.see('老师没有走远');
    await enterLayer(player, '巷口', 3);
    await tapClues(player, '招牌/spot', '零钱/spot', '空瓶子/spot', '药包/spot');
    await enterLayer(player, '小屋', 2);
    await player.swipe('被子', 80, 0);
    await player.swipe('枕头', 0, 80);
    await player.drag('钥匙', '锁孔');
    await tapClues(player, '奶奶的腿/spot', '药罐/spot', '奖状/spot', '退学申请/spot', '存折/spot');
    await player.wait(4.4);
    await won(player, 2);
  },
);
