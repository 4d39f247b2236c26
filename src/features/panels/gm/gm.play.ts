import { expect, playThrough } from '../../../../tests/player';

const save = { firstStepIndex: 1, money: 500, yuanBao: 30 };

playThrough('a developer gets rich', { save }, async (player) => {
  await player.tap('closeBtn');
  await player.tap('head');
  await player.tap('GMBtn');
  await player.tap('money');
  await player.wait(0.3);
  for (const key of ['清空', '7', '万', '删除']) await player.tap(`key ${key}`);
  // A touch beside the keys ends the typing, and counts.
  await player.tap('IQStr');
  await player.wait(0.3);
  await player.tap('key 000');
  await player.tap('玩法全开/开');
  await player.tap('GM/确定');
  await player.see('数额输入错误！');
  expect(await player.save()).toMatchObject({ money: 7000, yuanBao: 30, userIQ: 50 });
});
