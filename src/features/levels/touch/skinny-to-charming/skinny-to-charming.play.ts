import { expect, playThrough } from '../../../../../tests/player';
import { lost, ready, won } from '../../shared/level.steps';
import { bathe, buildMuscles, dressUp, give, makeACharmer } from './skinny-to-charming.steps';

const start = { level: 'xigounixi' };

playThrough('the weakling becomes a charmer', start, async (player) => {
  await makeACharmer(player);
  await player.drag('蛋白粉', 'renwucheck');
  await player.see('西装猛男');
  await player.wait(4);
  expect(await player.isSeen('结尾人')).toBe(true);
  await won(player, 4.2);
});

playThrough('what comes too soon is refused, and the juice can be last', start, async (player) => {
  await ready(player);
  await give(player, '哑铃', '太重');
  await give(player, '海报', '不是我的菜');
  await give(player, '风扇', '还没洗澡');
  await bathe(player, '太虚');
  await buildMuscles(player);
  await give(player, '哑铃', '还是举不动');
  await bathe(player, '太脏');
  await give(player, '鞋子', '还没洗澡');
  await player.drag('紫月亮', 'yugangcheck');
  await bathe(player, '真舒服');
  await give(player, '鞋子', '不合适');
  await player.drag('renwu1', 'yugangcheck');
  expect(await player.isSeen('renwu1')).toBe(true);
  await dressUp(player);
  await player.wait(12);
  await give(player, '苦瓜汁', '败火');
  await won(player, 11);
});

playThrough('the powder is past its date', start, async (player) => {
  await ready(player);
  await give(player, '蛋白粉', '过期');
  await lost(player, 3.4);
});
