/*
 * Plays the developer panel from the player's side: setting currencies, jumping to a conversation
 * and loading the built-in saves. The tests work through taps and then compare the stored save, so
 * they cover the panel together with the rules that it calls. All of them start from the same
 * small save.
 */
import { expect, playThrough } from '../../../../tests/player';
import { GuideStage } from '../../../core/save';
import { MainTaskIdEnum } from '../../../rules/story/task-ids';
import { readDialogue } from '../../story/dialogue/dialogue.steps';
import { currentTask } from '../../story/tasks/tasks.steps';
import { closeDeveloperPanel, openDeveloperPanel } from './gm.steps';

const save = {
  firstStepIndex: GuideStage.Cleaning,
  curJuQingUnLockIndex: '',
  money: 500,
  yuanBao: 30,
};

playThrough('a developer gets rich', { save }, async (player) => {
  await player.tap('head');
  await player.tap('GMBtn');
  await player.tap('money');
  await player.wait(0.3);
  // The box goes from empty to 7, to 70000 and, with the last digit deleted, to 7000.
  for (const key of ['清空', '7', '万', '删除']) await player.tap(`key ${key}`);
  // A touch beside the keys ends the typing, and counts.
  await player.tap('IQStr');
  await player.wait(0.3);
  // Puts three zeros behind the 50 that the box already shows. 50000 is above the limit of 1000,
  // so the IQ is refused and stays 50, while the money in the same confirmation is still booked.
  await player.tap('key 000');
  await player.tap('玩法全开/开');
  await player.tap('GM/确定');
  await player.see('数额输入错误！');
  expect(await player.save()).toMatchObject({ money: 7000, yuanBao: 30, userIQ: 50 });
});

playThrough('a developer jumps in the story', { save }, async (player) => {
  await openDeveloperPanel(player);
  await player.tap('进度GM');
  await player.wheel('storyPage', -8);
  await player.see('12 贵人相助');
  // Row 12 stands for the twelfth entry of the story points, `DH_8`, and the row number is also
  // saved as the first step index.
  await player.tap('任务12/开');
  expect(await player.save()).toMatchObject({ firstStepIndex: 12, curJuQingUnLockIndex: 'DH_8' });
  // Each jump asks for the dialogue box; one opens, with the last conversation.
  await player.tap('任务13/开');
  await player.wait(1);
  await player.tap('任务13/开');
  await player.wait(1);
  await closeDeveloperPanel(player);
  await readDialogue(player);
  expect(await currentTask(player)).toBe('DressWife');
});

for (const [button, Id] of [
  ['跳转至最新剧情任务547(点击完请等待3s)', MainTaskIdEnum.FindBirdTally],
  ['夺回皇位GM/开', MainTaskIdEnum.TakeRoyalPalace],
] as const) {
  playThrough(`a developer loads the save of task ${Id}`, { save }, async (player) => {
    await openDeveloperPanel(player);
    await player.tap('进度GM');
    await player.wheel('storyPage', -60);
    await player.wait(1);
    // Taken after the panel is open, to compare the task once the question has been cancelled.
    const before = await player.save();
    await player.tap(button);
    await player.tap('replaceNode/取消');
    // Longer than the slower of the two delays, 3 seconds, so a load that was started in spite of
    // the cancelling would show up here.
    await player.wait(3.5);
    expect((await player.save()).curUnLockMainTaskInfo).toEqual(before.curUnLockMainTaskInfo);
    await player.tap(button);
    await player.tap('replaceNode/替换');
    await player.wait(3.5);
    // Reopening the main scene has removed the panel, without a tap on its close button.
    expect(await player.texts()).not.toContain('进度GM');
    expect(await player.save()).toMatchObject({
      curUnLockMainTaskInfo: { Id },
      isChongFanHaoMen: true,
      firstStepIndex: GuideStage.Done,
    });
  });
}
