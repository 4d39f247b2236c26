import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { findTheDifferences, saveBoth } from './mother-or-child.steps';

const start = { level: 'baodabaoxiao' };

playThrough('the bell saves both', start, async (player) => {
  await player.see('马上手术');
  await saveBoth(player);
  await player.see('亲自主刀');
  await player.see('谢谢你', 10);
  await player.see('整整齐齐');
  await won(player, 5.4);
});

playThrough('neither the bracelet nor the bell answers too soon', start, async (player) => {
  await ready(player);
  await player.tap('shouTouchNode');
  await player.tap('menTouchNode');
  await player.wait(2);
  expect(await player.sees('银镯子')).toBe(false);
  expect(await player.exists('专家')).toBe(false);
  await player.tap('tishiAd');
  await player.see('婆婆手里有只银镯子，婴儿车上有罐奶粉。');
  await player.tap('查看答案');
  await player.see('门铃');
  await player.wait(1);
});

for (const [button, comment] of [
  ['保大', '当爹的'],
  ['保小', '心真狠'],
] as const) {
  playThrough(`${button} loses, also in the last seconds`, start, async (player) => {
    await findTheDifferences(player);
    await player.see('0:02', 180);
    await player.tap(`btn_${button}`);
    await player.see(comment);
    await lost(player, 2.2);
  });
}
