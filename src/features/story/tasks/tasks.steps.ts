import type { Player } from '../../../../tests/player';

/** The fields of a save record in which that task is under way and no conversation is due. */
export const duringTask = (Id: number) => ({
  firstStepIndex: 1,
  curJuQingUnLockIndex: '',
  curUnLockMainTaskInfo: { Id, StartDay: 1, EndDay: 10001, IsFinish: false },
});

/** Waits for the task panel to slide in, and sends it away. */
export async function dismissTaskPanel(player: Player) {
  await player.until(() => player.isSeen('收起按钮'));
  await player.tap('收起按钮');
  await player.wait(0.5);
}
