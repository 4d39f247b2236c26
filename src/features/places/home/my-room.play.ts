import { expect, playThrough } from '../../../../tests/player';

const save = { firstStepIndex: 1, curJuQingUnLockIndex: '', day: 7 };

playThrough('home again', { save }, async (player) => {
  await player.see('第7天');
  await player.tap('女人');
  await player.see('有你在的地方，就是家。');
  for (const hidden of ['daoyeBtn', 'needGoodNode_nz']) {
    expect(await player.isSeen(hidden)).toBe(false);
  }
});
