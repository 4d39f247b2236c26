import { type GuideStage, User } from '../../../core/save';
import type { Node } from '../../../engine';
import { BagManager, JuQingManager, type MainTaskIdEnum, TaskManager } from '../../../rules';

/** One row of an area's guide: it points at `target` when all the conditions that it names hold. */
export interface GuideStep {
  target: Node;
  step?: GuideStage;
  task?: MainTaskIdEnum;
  /** The conversation that is due. */
  story?: string;
  /** A good in the bag. */
  good?: number;
  when?(): boolean;
  /** Called as the guide points, for example to bring the target into view. */
  whenShown?(): void;
}

export function isDue({ step, task, story, good, when }: GuideStep): boolean {
  return (
    (step === undefined || step === User.getFirstStepIndex()) &&
    (task === undefined || TaskManager.isCurrentTask(task)) &&
    (story === undefined || story === JuQingManager.getCurJuQingUnLockIndex()) &&
    (good === undefined || BagManager.holds(good)) &&
    (when?.() ?? true)
  );
}
