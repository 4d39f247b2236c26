import { expect, playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { makeMoves } from '../shared/moves.steps';
import { DRESS, tidyBedroom } from './bedroom-cleaning.steps';

const START = { level: 'dasaowoshi' };

playThrough('eleven chores make a tidy room', START, async (player) => {
  await tidyBedroom(player);
  await player.see('一直这么爱干净');
  await won(player, 3);
});

playThrough('slippers, apron, lid and spray come first', START, async (player) => {
  await makeMoves(player, [['点击被子']]);
  await player.see('光脚可不敢踩');
  await makeMoves(player, [
    ['拖鞋', '女孩身上'],
    ['扫把', '女孩身上'],
  ]);
  await player.see('弄脏我的睡衣');
  await makeMoves(player, [...DRESS.slice(1), ['衣服1', '滚筒'], ['拖把', '女孩身上']]);
  await player.see('干拖拖不掉');
  for (const node of ['点击被子', '扫把', '衣服1', '拖把', '污渍']) {
    expect(await player.isSeen(node)).toBe(true);
  }
});
