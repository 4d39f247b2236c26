/*
 * Plays a stubbed chat of two lines to check which calls of `showDayChatInfo` start it, and that
 * `onBtnCloseClick` ends the script instead of merely hiding it. The stage and the stubs are
 * cleared after the test.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../../tests/player/headless';
import { Player } from '../../../../../tests/player/player';
import '../../../../app/bundles';
import { User } from '../../../../core/save';
import { openCanvas } from '../../../../core/screens';
import { stage } from '../../../../engine';
import { ChatManager } from '../../../../rules';
import { emptyPage } from '../page';
import { ChatDialog } from './chat-dialog';

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

it('starts the conversation of a day, and writes no more once it is broken off', async () => {
  const player = new Player(new Headless());
  openCanvas();
  User.initiUser_custom();
  const line = { indexStr: 'WX_1', speaker: 'other', isFinish: false };
  vi.spyOn(ChatManager, 'getPersonConfig').mockReturnValue([
    { ...line, id: 0, contentDesc: '在吗', dayIndex: 3, next: [1] },
    { ...line, id: 1, contentDesc: '借点钱', isFinish: true },
  ]);
  const dialog = stage.root.addChild(emptyPage('ChatDialog')).add(ChatDialog);
  dialog.enterDialog('WX_LinXie');
  // Neither call may start anything: the first says that day 3 has been read, and for the second
  // no line has `dayIndex` 2.
  dialog.showDayChatInfo(true, 3);
  dialog.showDayChatInfo(false, 2);
  expect(await player.sees('在吗')).toBe(false);
  dialog.showDayChatInfo(false, 3);
  await player.see('在吗');
  dialog.onBtnCloseClick();
  expect(await player.sees('在吗')).toBe(false);
  // Once the node is active again, hiding can't explain why the second line stays away; only a
  // stopped script can.
  dialog.node.active = true;
  await player.wait(3);
  expect(await player.sees('借点钱')).toBe(false);
});
