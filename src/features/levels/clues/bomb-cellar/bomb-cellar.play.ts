import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { choose } from '../shared/clues.steps';
import { defuseBomb, reachBride, searchCellar } from './bomb-cellar.steps';

const START = { level: 'jixiantaosheng' };

playThrough('the knife, then the bomb', START, async (player) => {
  await defuseBomb(player);
  await won(player, 4.5);
});

playThrough('a bomb defused in the last seconds stays defused', START, async (player) => {
  await searchCellar(player);
  await reachBride(player);
  await player.see('00:02', 180);
  await player.tap('拆除炸弹');
  await won(player, 5.5);
  expect(await player.sees('闯关失败')).toBe(false);
});

playThrough('untouched, the time runs out', START, async (player) => {
  await player.see('02:59', 3);
  await player.wait(178);
  expect(await player.sees('闯关失败')).toBe(false);
  await lost(player, 1.5);
});

playThrough('free too late, he hears nothing more of her', START, async (player) => {
  await searchCellar(player);
  await player.see('00:01', 180);
  await player.tap('toolBar/刀');
  await lost(player, 2);
  await player.wait(2);
  expect((await player.sounds()).join()).not.toContain('先别过来');
});

for (const tool of ['铁锤', '打火机']) {
  playThrough(`${tool} backfires`, START, async (player) => {
    await searchCellar(player);
    await player.tap(`toolBar/${tool}`);
    await lost(player, 3.5);
  });
}

for (const option of ['背', '不背']) {
  playThrough(`${option} sets the bomb off`, START, async (player) => {
    await searchCellar(player);
    await reachBride(player);
    await choose(player, option);
    await player.see('爆炸头', 3.5);
    await lost(player, 3.5);
  });
}
