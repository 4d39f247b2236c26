import { expect, type Player, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { tapClues } from '../shared/clues.steps';

const START = { level: 'zhongyuanguijia' };

async function goToDoorWith(player: Player, item: string, afterthought?: string) {
  await ready(player);
  await tapClues(player, '黄历/spot', '合影/spot', '三副碗筷/spot', '湿脚印/spot', '字条/spot');
  await player.swipe('柜门', 80, 0);
  await player.until(() => player.isSeen('堂屋/shou'), 9);
  await player.drag('堂屋/擀面杖', '堂屋/shou');
  expect(await player.isSeen('kaimen')).toBe(false);
  await player.drag(`堂屋/${item}`, '堂屋/shou');
  await player.tap('kaimen');
  if (afterthought) await player.drag(`堂屋/${afterthought}`, '堂屋/shou');
  await player.wait(2.5);
}

playThrough('the brush writes them home, even after the jar', START, async (player) => {
  await goToDoorWith(player, '狗血', 'maobi');
  await player.drag('大门/狗血', '门上');
  await player.wait(7);
  await player.drag('大门/maobi', '门上');
  await player.see('门自己开了', 10);
  await player.see('他们为什么回来', 6);
  await tapClues(player, '饺子/spot', '补好的屋顶/spot', '存折/spot', '哥哥/哥哥');
  await won(player, 4);
});

playThrough('the jar alone angers them', START, async (player) => {
  await goToDoorWith(player, '狗血');
  expect(await player.isSeen('大门/maobi')).toBe(false);
  await player.drag('大门/狗血', '门上');
  await player.see('狗血招待', 12);
  await lost(player, 3);
});
