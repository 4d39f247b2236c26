import { expect, playThrough } from '../../../../tests/player';
import { HomeStage } from '../../../core/save';
import { MainTaskIdEnum } from '../../../rules/story/task-ids';
import { TASK_TEXTS } from '../../../rules/story/texts/tasks';
import { openChat } from '../chats/chats.steps';
import { skipDialogue } from '../dialogue/dialogue.steps';
import { saveAt } from '../script.steps';
import { dismissTaskPanel, duringTask } from './tasks.steps';

const SHOPPING = duringTask('BuyBirthTools');

playThrough(
  'the task panel comes and goes',
  { save: { ...SHOPPING, curTaskIndex: 4 } },
  async (player) => {
    await player.tap('任务助手');
    await player.wait(1);
    expect(await player.texts()).toEqual(
      expect.arrayContaining([
        '任务 4',
        '生存待产',
        TASK_TEXTS[MainTaskIdEnum.BuyBirthTools]?.TaskDesc,
      ]),
    );
    await player.wait(2.5);
    expect(await player.sees('任务进度')).toBe(false);

    await player.tap('任务助手');
    await dismissTaskPanel(player);
    expect(await player.sees('任务进度')).toBe(false);
  },
);

playThrough('a second panel covers the first', { save: SHOPPING }, async (player) => {
  await player.tap('任务助手');
  await player.tap('任务助手');
  await player.wait(1);
  await expect(player.tap('收起按钮[0]')).rejects.toThrow('lies on top');
});

for (const [task, isChongFanHaoMen, buyYeLianChang] of [
  ['ReturnToMansion', false, false],
  ['ForgeMap', true, false],
  ['TryForgedMap', true, true],
] as const) {
  playThrough(`the panel mends a record at ${task}`, { save: duringTask(task) }, async (player) => {
    await player.tap('任务助手');
    await player.see('任务进度');
    expect(await player.save()).toMatchObject({
      isChongFanHaoMen,
      userHeTong: { buyYeLianChang },
    });
  });
}

for (const [isFinishTask567, tip] of [
  [false, '当前无任务'],
  [true, '新内容制作中，敬请期待！'],
] as const) {
  const save = { ...duringTask(), isFinishTask567 };
  playThrough(`without a task: ${tip}`, { save }, async (player) => {
    await player.tap('任务助手');
    await player.see(tip);
    expect(await player.sees('任务进度')).toBe(false);
  });
}

playThrough('a failed task gets more time', { scene: 'TaskFailNode' }, async (player) => {
  await player.wait(0.5);
  await player.tap('延时3天');
  await player.until(async () => !(await player.sees('任务失败')));
});

playThrough(
  'a failed task ends the game',
  { scene: 'TaskFailNode', save: SHOPPING, videos: 'closed' },
  async (player) => {
    await player.tap('延时3天');
    await player.see('广告未观看完');
    await player.tap('重新开始');
    await player.see('拖动人物到上方对应人影框');
  },
);

playThrough('a task that starts shows itself', { save: saveAt('DH_1') }, async (player) => {
  await skipDialogue(player);
  await player.see('任务 1');
  await player.see('扫地出门');
});

playThrough('the panel leaves the messages free', { save: saveAt('WX_2') }, async (player) => {
  await player.tap('手机');
  await player.startTask('SellBelongings');
  await player.until(() => player.isSeen('收起按钮'));
  await openChat(player, 'WX_CunZhang');
  await player.see('村长');
});

playThrough(
  'the panel leaves the wish at home free',
  { save: { ...saveAt('DH_8'), roomGoodStatus: HomeStage.BabyGone } },
  async (player) => {
    await skipDialogue(player);
    await player.until(() => player.isSeen('收起按钮'));
    await player.tap('needGoodNode_nz');
    await player.see('当前背包没有该物品');
  },
);
