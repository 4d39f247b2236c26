import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { dressTheGirl, putOn } from './getting-dressed.steps';

playThrough('sixteen coverings warm the girl', { level: 'chuanyifu' }, async (player) => {
  await player.see('-50℃');
  await dressTheGirl(player);
  expect(await player.texts()).toContain('30℃');
  await player.wait(2.7);
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 0.6);
});

playThrough(
  'the cat keeps its fur until it is out cold',
  { level: 'chuanyifu' },
  async (player) => {
    await ready(player);
    await player.drag('枕头', '柜子');
    await player.drag('锤子', '猫咪');
    expect(await player.isSeen('锤子')).toBe(true);
    expect(await player.texts()).toContain('-50℃');
    expect(await player.isSeen('棉被node')).toBe(false);

    await putOn(player, '宠物衣服node');
    expect(await player.texts()).toContain('-45℃');
    for (let tries = 0; tries < 2; tries++) {
      await player.drag('剪刀', '猫咪');
      expect(await player.isSeen('猫咪2')).toBe(true);
      await player.wait(1);
      expect(await player.isSeen('猫毛')).toBe(false);
    }
  },
);
