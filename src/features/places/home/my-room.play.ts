import { expect, playThrough } from '../../../../tests/player';

playThrough(
  'home again',
  { save: { firstStepIndex: 1, curJuQingUnLockIndex: '', day: 7 } },
  async (player) => {
    await player.see('故事未完待续……');
    await expect(player.tap('head')).rejects.toThrow('lies on top');
    await player.tap('closeBtn');
    await player.see('第7天');
    await player.tap('女人');
    await player.see('有你在的地方，就是家。');
    await player.tap('记事本');
    await player.tap('重看序幕');
    await player.see('拖动人物到上方对应人影框');
    expect(await player.sees('第7天')).toBe(false);

    await player.tap('返回');
    await player.see('故事未完待续……');
    expect(await player.save()).toMatchObject({ firstStepIndex: 1, day: 7 });
  },
);
