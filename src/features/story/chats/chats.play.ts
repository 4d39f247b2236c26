/*
 * Plays the chats as a player would, by taps on named nodes, and checks both the screen and the
 * save. The first play follows one transfer through refusal, payment and a restart; the second
 * reads the list and leaves a finished chat early; the third opens an empty diary. Each begins
 * from a save of its own, and within a play the steps build on one another.
 */
import { expect, playThrough } from '../../../../tests/player';
import { GateStage } from '../../../core/save';
import { GameType } from '../../../core/screens';
import { MainTaskIdEnum } from '../../../rules/story/task-ids';
import { setAsDeveloper } from '../../panels/gm/gm.steps';
import { goHome, goToMap } from '../../places/shared/map/map.steps';
import { conversation, pendingIndex, saveAt } from '../script.steps';
import { exchange, openChat } from './chats.steps';

/**
 * Spread last into the saves of the first two plays, so these fields win over what saveAt gives.
 */
const BEYOND_THE_GATE = {
  curTaskIndex: 33,
  guWanShiChangIndex: GateStage.Open,
  canInterGameList: [GameType.HuXinGongYuan],
};

const { lines: bribe } = conversation('XG_1');
/**
 * The script ends with the transfer and the partner's thanks, so leaving out two lines stops just
 * before the money.
 */
const beforeTransfer = bribe.slice(0, -2);
const thanks = bribe[bribe.length - 1]?.contentDesc as string;

playThrough(
  'a transfer is paid once',
  { save: { ...saveAt('XG_1'), yuanBao: 4999, ...BEYOND_THE_GATE } },
  async (player) => {
    // Used three times, since the script stays pending until its end and has to be opened again
    // after leaving or restarting.
    const open = async () => {
      await goToMap(player, 'GuChangJing');
      await player.tap('信鸽');
      await openChat(player, 'XG_LinShan');
      await exchange(player, beforeTransfer);
    };
    const leave = async () => {
      await player.tap('ChatDialog/exitNode');
      await player.tap('ChatList/exitNode');
    };
    await open();
    // The save holds 4999, one less than the price, so confirming is refused.
    await player.see('转账 5000');
    await player.tap('answerItem');
    await player.tap('okBtn');
    await player.see('金额不够，无法转账');
    await player.tap('zhuanzhangNode/closeBtn');
    // Closing the panel must bring the answer back, or the player would be stuck.
    await player.see('转账 5000', 1.2);
    await player.tap('answerItem');
    // This time the chat is left while the panel still asks. Nothing has been confirmed, so the
    // transfer is offered again below.
    await leave();

    await setAsDeveloper(player, 'yuanBao', 5000);
    await open();
    await player.see('转账 5000');
    await player.tap('answerItem');
    await player.tap('okBtn');
    await leave();
    // The money is gone at once, 5000 - 5000 = 0, though the script is still the current one.
    expect(await player.save()).toMatchObject({ yuanBao: 0, curJuQingUnLockIndex: 'XG_1' });

    await player.restart();
    await open();
    // No answer is tapped after the restart: the payment is known from the save, and a balance of
    // 0 couldn't cover a second one.
    await player.see('已转账');
    await player.wait(1.7);
    expect(await player.sees(thanks)).toBe(true);
    // The thanks are on the screen before the script counts as read. Its end, with the next main
    // task, follows a moment later.
    expect(await pendingIndex(player)).toBe('XG_1');
    await player.wait(0.35);
    expect(await player.save()).toMatchObject({
      yuanBao: 0,
      curUnLockMainTaskInfo: { Id: MainTaskIdEnum.VisitSon },
    });
  },
);

const read = (...indexes: string[]) => indexes.map((indexStr) => ({ indexStr, isFinish: true }));
/**
 * The one unfinished script, WX_10, is what the list counts as unread. All the chats belong to WX,
 * so the other messenger is empty.
 */
const chatRecordData = {
  WX_LinXie: read('WX_1', 'WX_4', 'WX_6'),
  WX_LiNa: read('WX_7'),
  WX_CunZhang: read('WX_2', 'WX_3', 'WX_5', 'WX_8', 'WX_9'),
  WX_ChuLiang: [{ indexStr: 'WX_10', isFinish: false }],
};

playThrough(
  'the list, and what was written',
  { save: { ...saveAt('WX_10'), chatRecordData, ...BEYOND_THE_GATE } },
  async (player) => {
    await goToMap(player, 'GuChangJing');
    await player.tap('信鸽');
    await player.see('还没有人找你');
    await player.tap('ChatList/exitNode');
    await goHome(player);
    await player.tap('手机');
    await player.see('1条未读');

    // All of a chat's scripts are there at once, the latest in view.
    await openChat(player, 'WX_CunZhang');
    const oldest = conversation('WX_2').lines[0]?.contentDesc as string;
    await player.see(conversation('WX_9').lines.pop()?.contentDesc as string, 0.1);
    expect(await player.sees(oldest)).toBe(false);
    // The layer "EndGame" lies over a chat that has ended. Swipes on it must scroll the chat
    // without counting as the tap that leaves.
    for (let n = 0; n < 14; n++) await player.swipe('EndGame', 0, -500);
    await player.see(oldest);
    await player.wait(2);
    await player.tap('EndGame');

    // Leaving as soon as the last line is there still ends the script.
    await openChat(player, 'WX_ChuLiang');
    await exchange(player, conversation('WX_10').lines);
    expect(await pendingIndex(player)).toBe('WX_10');
    await player.tap('ChatDialog/exitNode');
    expect(await pendingIndex(player)).toBe('WX_11');
    // What it has led to comes with the next look at the phone.
    expect(await player.exists('WX_CunZhang/unread')).toBe(false);
    await player.tap('ChatList/exitNode');
    await player.tap('手机');
    await player.see('1条未读');
    expect(await player.isSeen('WX_CunZhang/unread')).toBe(true);
  },
);

playThrough(
  'the empty diary can be left, and has no button',
  { save: saveAt('WX_1'), scene: 'BiJiBen' },
  async (player) => {
    await player.see('惭悔录');
    await player.tap('BiJiBen/exitNode');
    // The lookup rejects when there is no such node, so this proves the diary removed and not
    // merely hidden.
    await expect(player.isSeen('BiJiBen')).rejects.toThrow('no node');
    expect(await player.exists('忏悔录')).toBe(false);
  },
);
