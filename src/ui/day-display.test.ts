/*
 * Checks that a new display is filled in at once, and that several displays together don't repeat
 * a warning about a failed task.
 */
import { expect, it, vi } from 'vitest';
import { Common5 } from '../core/common5';
import { EventMgr, kpd_Event } from '../core/events';
import { User } from '../core/save';
import { PrefabManage } from '../core/screens';
import { Label, stage } from '../engine';
import { MainTaskIdEnum } from '../rules/story/task-ids';
import { dayDisplay } from './day-display';

it('shows day and time also when it is made while the clock stands still', () => {
  User.setDay(3);
  User.setTime(8, 5);
  // The flag holds back only the repeated reading; the one on loading must still happen.
  Common5.isVideoAdStopTime = true;
  const display = stage.root.addChild(dayDisplay());
  Common5.isVideoAdStopTime = false;
  const texts = ['day', 'time'].map((name) => display.child(name).get(Label)?.text);
  expect(texts).toEqual(['第3天', '8:05']);
});

// The displays move the day to 5 and then 6, each checking the task after its own step. An end on
// day 5 still gives one warning, not two.
it.each([
  [4, 0],
  [5, 1],
  [6, 1],
])(
  'with two displays on day 4, a task that ends on day %i gets %i warnings',
  (EndDay, warnings) => {
    stage.clear();
    stage.root.addChildren(dayDisplay(), dayDisplay());
    User.setDay(4);
    User.setCurUnLockMainTaskInfo({ Id: MainTaskIdEnum.CleanRoom, EndDay });
    const tip = vi.spyOn(PrefabManage, 'showTextTips').mockReturnValue();
    EventMgr.emitEvent_custom(kpd_Event.addDay);
    expect([User.getDay(), tip.mock.calls.length]).toEqual([6, warnings]);
    tip.mockRestore();
  },
);
