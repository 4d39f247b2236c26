import { expect, playThrough } from '../../tools/play';

playThrough(
  'a developer gets rich',
  { save: { firstStepIndex: 1, money: 500 } },
  async (player) => {
    await player.tap('closeBtn');
    await player.tap('head');
    await player.tap('GMBtn');
    await player.tap('money');
    await player.wait(0.3);
    for (const key of ['清空', '2', '3', '万', '删除', '确定']) await player.tap(`key ${key}`);
    await player.tap('yuanBao/text');
    await player.wait(0.3);
    for (const key of ['清空', '7', '00']) await player.tap(`key ${key}`);
    // A touch beside the keys ends the typing, and counts.
    await player.tap('IQStr');
    await player.wait(0.3);
    await player.tap('key 000');
    await player.tap('玩法全开/开');
    await player.tap('GM/确定');
    await player.see('数额输入错误！');
    expect(await player.save()).toMatchObject({ money: 23000, yuanBao: 700, userIQ: 50 });
    await player.tap('setting/closeBtn');
    await player.see('2.3万');
  },
);
