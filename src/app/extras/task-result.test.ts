/*
 * Tests the popup's helpers on a real `TaskResult` in a headless game: that each number leads to
 * its text, and that a press counts only while a choice is open.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { Headless } from '../../../tests/player/headless';
import { Player } from '../../../tests/player/player';
import '../bundles';
import { openCanvas } from '../../core/screens';
import { Node, stage } from '../../engine';
import { TaskResult } from '../../features/story/result/TaskResult.screen';
import { initView1, initView2, initView3, onLeftBtnClick, onRightBtnClick } from './task-result';

const player = new Player(new Headless());
let popup: TaskResult;

// Every test gets a popup of its own, as an answer may destroy it.
beforeEach(() => {
  openCanvas();
  popup = stage.root.addChild(new Node('taskResult')).add(TaskResult);
});

afterEach(() => stage.clear());

// The position of a word in the list is the `idTag` it belongs to, from 0 to 10.
it('finds the texts of each scene by its number', async () => {
  const words = [
    '母子平安',
    '孩子被林家抱走',
    '再接再厉',
    '盗取了公司',
    '林邪勃然大怒',
    '楚峰因夜探',
    '冼英和红玉',
    '木兰符',
    '木兰女将逼宫',
    '囚禁孩子',
    '易容成功',
  ];
  for (const [idTag, part] of words.entries()) {
    if ([1, 5, 8].includes(idTag)) initView2(popup, idTag, false);
    else if (idTag === 3) initView3(popup, idTag, true);
    else initView1(popup, idTag, true);
    await player.see(part);
  }
});

// The left answer closes the choice, so the right press after it must not reach the callback. Only
// after the second `open` does it count, and then it also destroys the popup.
it('takes an answer only as long as the choice is open', async () => {
  const calls: string[] = [];
  const open = () => initView2(popup, 5, false, () => calls.push('right'));
  open();
  onLeftBtnClick(popup);
  await player.see('思虑不周');
  onRightBtnClick(popup);
  expect([calls, popup.destroyed]).toEqual([[], false]);
  open();
  onRightBtnClick(popup);
  expect([calls, popup.destroyed]).toEqual([['right'], true]);
});
