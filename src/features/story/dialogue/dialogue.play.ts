/*
 * Plays the story dialogues as a player meets them: typing pace and locked taps, skipping, a talk
 * that starts under the phone, and a box opened with nothing to say. Expected lines come from
 * `conversation`, so the tests follow the script's wording.
 */
import { expect, playThrough } from '../../../../tests/player';
import { GuideStage } from '../../../core/save';
import { MainTaskIdEnum } from '../../../rules/story/task-ids';
import { exchange, openChat } from '../chats/chats.steps';
import { conversation, pendingIndex, saveAt } from '../script.steps';
import { currentTask } from '../tasks/tasks.steps';
import { readDialogue, skipDialogue } from './dialogue.steps';

playThrough('the first talk in the new home', { save: saveAt('DH_1') }, async (player) => {
  const [first, second] = conversation('DH_1').lines.map(({ contentDesc }) => contentDesc) as [
    string,
    string,
  ];
  await player.see(first);
  expect(await player.isSeen('guideNode')).toBe(true);
  expect(await player.sounds()).toContain(`GameRes/sound/${first}`);
  // The curtain and the box cover the room, so its phone can't be reached during the talk.
  await expect(player.tap('手机')).rejects.toThrow('lies on top');

  // Letters come 0.04 s apart, and taps neither hurry nor skip them.
  await player.tap('对话框');
  expect(await player.isSeen('guideNode')).toBe(false);
  // This tap falls while the second line is being typed and must change nothing. A line of 20
  // letters takes 0.8 s; after 0.55 s it is still incomplete, and the next 0.3 s must complete it.
  await player.tap('对话框');
  await player.wait(second.length * 0.04 - 0.25);
  expect(await player.sees(second)).toBe(false);
  await player.see(second, 0.3);

  await skipDialogue(player);
  expect(await player.sees('跳过剧情')).toBe(false);
  expect(await player.save()).toMatchObject({
    curJuQingUnLockIndex: '',
    curUnLockMainTaskInfo: { Id: MainTaskIdEnum.CleanRoom },
    chatRecordData: { DH_LinShan: [{ indexStr: 'DH_1', isFinish: false }] },
  });
});

playThrough('skipping leads on like reading', { save: saveAt('DH_7') }, async (player) => {
  await skipDialogue(player);
  // Only the finishing line names the next index, so this shows that skipping still finds it.
  expect(await pendingIndex(player)).toBe('WX_8');
  expect(await player.isSeen('手机/unread')).toBe(true);
  expect(await player.sounds()).toContain('CommonRes/sound/手机信息');
});

playThrough(
  'a talk begins beneath the phone, and waits for the player',
  { save: saveAt('WX_2') },
  async (player) => {
    await player.tap('手机');
    await openChat(player, 'WX_CunZhang');
    await exchange(player, conversation('WX_2').lines);
    await player.wait(4);
    await player.tap('EndGame');
    await player.tap('ChatList/exitNode');
    // The mark appears when a line is fully typed, so the first line was written under the phone
    // and then waited for a tap.
    expect(await player.isSeen('下一条')).toBe(true);
    await readDialogue(player);
    expect(await currentTask(player)).toBe('SellBelongings');
  },
);

playThrough(
  'a box without a conversation',
  {
    save: { firstStepIndex: GuideStage.Cleaning, curJuQingUnLockIndex: '' },
    scene: 'JuQingDialog',
  },
  async (player) => {
    // No script belongs to the empty index, so `start` gives up with this tip.
    await player.see('数据错误');
  },
);
