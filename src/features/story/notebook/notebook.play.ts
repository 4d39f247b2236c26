import { expect, playThrough } from '../../../../tests/player';
import { GuideStage } from '../../../core/save';
import { closeNotebook } from './notebook.steps';

const AT_HOME = { firstStepIndex: GuideStage.Cleaning, curJuQingUnLockIndex: '' };

playThrough('the first act', { save: { ...AT_HOME, treeUnlockIndex: 5 } }, async (player) => {
  await player.tap('记事本');
  await player.wait(1);
  await player.see('内重返豪门，不然老婆跑了');
  expect(await player.isSeen('node5/回忆框1')).toBe(true);
  expect(await player.isSeen('node6/回忆框1')).toBe(false);
  await player.swipe('node7', 0, 600);
  expect(await player.sees('9 神秘藏宝图')).toBe(false);

  await player.tap('node1');
  await player.wait(0.5);
  await player.tap('确 定');
  await player.tap('开启第二章');
  await player.see('8 重返豪门');
  await player.wait(0.6);
  await player.tap({ node: 'boxNode/curtain', y: -500 });
  await player.tap('确 定');
  expect(await player.isSeen('boxNode')).toBe(false);
  await closeNotebook(player);
  await player.tap('记事本');
  await player.see('点击章节查看剧情简介');
});

playThrough(
  'back in the mansion the whole tree can be seen',
  { save: { ...AT_HOME, treeUnlockIndex: 16, isChongFanHaoMen: true } },
  async (player) => {
    await player.tap('记事本');
    await player.wait(1.5);
    expect(await player.texts()).toEqual(expect.arrayContaining(['9 神秘藏宝图', '开启第三章']));
    expect(await player.sees('不然老婆跑了')).toBe(false);
    await player.swipe('node15', 0, 500);
    await player.wait(1);
    await player.tap('母仪天下');
    expect(await player.isSeen('boxNode')).toBe(false);
    await player.swipe('node11', 0, -700);
    await player.wait(2);
    await player.see('1 扫地出门');
  },
);
