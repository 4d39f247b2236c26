import { playThrough } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { find, findsNothing } from '../shared/map.steps';
import { RECORD } from './record';
import { winWedding } from './wedding.steps';

const START = { level: '523' };

playThrough('the wedding: ten faces are found', START, winWedding);

playThrough('the wedding: two faces have to be uncovered first', START, async (player) => {
  await ready(player);
  for (const item of ['LaoTaiTaiLian', 'MianJu'] as const) {
    // The first tap starts to uncover it, the second comes too early.
    await findsNothing(player, item);
    await findsNothing(player, item);
    await player.wait(1);
    await find(player, item, RECORD.ChaNode[item].desc);
  }
});

playThrough('the wedding: its hints', START, async (player) => {
  await ready(player);
  await player.tap('tishiAd');
  await player.tap('查看答案');
  await player.until(() => player.isSeen('MianJu/markSp'), 5, 'the marked picture');
  await player.wait(0.5);
});
