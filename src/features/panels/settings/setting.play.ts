import { expect, playThrough } from '../../../../tests/player';
import { GuideStage } from '../../../core/save';

const save = { firstStepIndex: GuideStage.Cleaning, curJuQingUnLockIndex: '', money: 500 };

playThrough('another head picture, and a fresh beginning', { save }, async (player) => {
  await player.tap('head');
  await player.tap('icon_2');
  await player.until(async () => !(await player.isSeen('icon_2/adIcon')));
  await player.tap('icon_0');
  await player.tap('icon_2');
  await player.tap('yinXiao');
  expect(await player.isSeen('yinXiao/off')).toBe(true);
  await player.tap('数据存档');
  await player.see('保存数据成功');
  await player.tap('setting/closeBtn');
  expect(await player.pictures()).toContain('heads/headImg3');
  const head = { headImg: 'headImg3', headImgUnlock: ['headImg1', 'headImg3'] };
  expect(await player.save()).toMatchObject(head);

  await player.tap('head');
  await player.tap('重置游戏');
  await expect(player.tap('icon_0')).rejects.toThrow('lies on top');
  await player.tap('取 消');
  await player.tap('重置游戏');
  await player.tap('重 置');
  await player.see('拖动人物到上方对应人影框');
  expect(await player.save()).toMatchObject({
    firstStepIndex: GuideStage.FirstScene,
    money: 0,
    headImg: 'headImg1',
  });
});
