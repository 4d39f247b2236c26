import type { Player } from '../../../../tests/player';
import { GuideStage } from '../../../core/save';
import { MainTaskIdEnum, type TaskName, taskName } from '../../../rules/story/task-ids';
import { taskRecord } from '../../../rules/story/task-table';

/** The fields of a save record in which that task or none is under way and no conversation is due. */
export const duringTask = (task?: TaskName) => ({
  firstStepIndex: GuideStage.Cleaning,
  curJuQingUnLockIndex: '',
  curUnLockMainTaskInfo: taskRecord(task ? MainTaskIdEnum[task] : 0, 1),
});

/** Waits for the task panel to slide in, and sends it away. */
export async function dismissTaskPanel(player: Player) {
  await player.until(() => player.isSeen('收起按钮'));
  await player.tap('收起按钮');
  await player.wait(0.5);
}

/** The main task that is under way; `MainTask_None` between two. */
export const currentTask = async (player: Player) =>
  taskName((await player.save()).curUnLockMainTaskInfo.Id ?? 0);

/** Waits until that task has begun and its panel has left by itself, however late it is asked. */
export async function awaitTask(player: Player, task: TaskName) {
  await player.until(async () => (await currentTask(player)) === task);
  await player.loaded();
  await player.until(async () => !(await player.exists('收起按钮')));
}
